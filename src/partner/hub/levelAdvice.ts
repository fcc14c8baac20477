import { GuideItem } from '@/ui/guide/guideItem'
import { HubCard } from './hubCard'

const lessonOf = (card: HubCard) => card.BtnUpLv.getComponent(GuideItem)!

/** Shows the level button of whoever lags behind. Nobody outgrows the drone, so its turn comes last. */
export class LevelAdvice extends GuideItem {
  /** A few levels are worth no lesson. */
  private get called() {
    const cards = this.node.getComponentsInChildren(HubCard).filter(({ redDot }) => redDot.activeInHierarchy)
    return cards.sort((a, b) => a.BtnUpLv.level - b.BtnUpLv.level)
  }

  override get shown() {
    const [card = this.node.getComponentInChildren(HubCard)!] = this.called
    return lessonOf(card)
  }

  override get hasValid() {
    return this.called.length > 0
  }
}
