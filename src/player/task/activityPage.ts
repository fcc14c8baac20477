import type { TableRecord } from '@/config/schema'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { RegClick } from '@/ui/utils/content'
import { tip } from '@/ui/utils/tip'
import type { MilepostBar } from '@/ui/widgets/milepostBar'
import { TaskPage } from './taskPage'

/** A prize along the bar of points. */
export class ScorePrize extends View {
  goods!: GoodItem
  score!: Label
  /** Shines while the prize waits. */
  canReward!: Node
  /** Marks a claimed one. */
  rewardGet!: Node

  /** What can't be claimed tells about itself. */
  show(prize: TableRecord<'target_activity_prize_stencil'>, isClaimed: boolean, claim: (() => void) | null) {
    const { goods } = this
    const { NUM, REDDOT } = ITEM_STYLE
    goods.setStyle(claim ? NUM | REDDOT : NUM)
    goods.setDropID(prize.dropId)
    goods.setGray(isClaimed)
    if (claim) RegClick(goods.node, claim)
    else goods.setClick(prize.dropId)
    this.score.text = String(prize.score)
    this.canReward.active = !!claim
    this.rewardGet.active = isClaimed
  }
}

/** Tasks of a day or a week, whose points earn prizes until it ends. */
export class ActivityPage extends TaskPage {
  /** Text id for those who want a prize too early. */
  tooEarly = ''
  score!: LocalizationLable
  progress!: MilepostBar
  prizes: ScorePrize[] = []

  /** For testers: moves the bar and nothing else. */
  onEditEnd({ string }: { string: string }) {
    if (string && Number(string) < 1000) this.progress.value = Number(string)
  }

  protected showScore() {
    const { group, model, prizes, progress } = this
    const score = model.GetScoreByGroup(group)
    this.score.SetParams(score)
    model.GetScoreInfoByGroup(group)?.configs.forEach((prize, i) => {
      const isClaimed = model.IsReceivedReward(group, i)
      const isReady = !isClaimed && score >= prize.score
      prizes[i].show(prize, isClaimed, isReady ? () => this.onClickActiveReward() : null)
      progress.mileposNode[i].value = prize.score
    })
    progress.value = score
  }

  /** The points may be gone: days end while the screen is open. */
  private onClickActiveReward() {
    const { group, model, tooEarly } = this
    if (model.isAllRewardAlreadyGet(group)) tip('Task.allWeekAlreadyGet')
    else if (model.canGetActiveReward(group)) this.claimPrize()
    else tip(tooEarly)
  }
}
