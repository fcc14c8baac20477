import { app } from '@/core/app'
import { LevelButton } from '@/ui/growth/levelButton'
import { GuideItem } from '@/ui/guide/guideItem'

/** Cash that is worth a lesson. Nobody is led to spend the rest of it coin by coin. */
export const IDLE_CASH = 300

const lessonOf = (button: LevelButton) => button.getComponent(GuideItem)!

/** Shows the level button of whoever lags behind. Nobody outgrows the drone, so its turn comes last. */
export class LevelAdvice extends GuideItem {
  override get shown() {
    const buttons = this.node.getComponentsInChildren(LevelButton).filter(({ isRunning }) => isRunning)
    const useful = buttons.filter(button => lessonOf(button).hasValid).sort((a, b) => a.level - b.level)
    return lessonOf(useful[0] ?? buttons[0])
  }

  override get hasValid() {
    return app.datamodel.Get('Player').playerData.mny >= IDLE_CASH && this.shown.hasValid
  }
}
