/*
 * Shows how far the spins of the present round have come and which prizes wait or were taken. All
 * of it follows from two running totals, the spins made and the spins already paid for; a round is
 * as long as all steps together. A tap on a waiting prize goes to `onClaim`, which the owner sets.
 */
import type { TableRecord } from '@/config/schema'
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { GoodItem } from '@/ui/items/goodItem'
import { RegClick } from '@/ui/utils/content'
import { showPrize } from './tyre'

/** Prizes for many spins. They begin anew after the last one. */
export class Milestones extends View {
  drawTimeLoc!: LocalizationLable
  drawProgress!: ProgressBar
  drawRewardGoods: GoodItem[] = []
  scoreTxt: LocalizationCurrency[] = []
  canReward: Node[] = []
  alreadyRewarded: Node[] = []
  onClaim: () => void = () => {}

  SetProgressItem({ rewardQualify }: TableRecord<'wheel_award_cfg'>) {
    const activity = app.datamodel.Get('Activity')
    const [drawn, paid] = [activity.GetLuckWheelDrawTime(), activity.GetLuckWheelRewardTime()]
    const length = rewardQualify.reduce((sum, [, step]) => sum + step, 0)
    const round = Math.floor(paid / length)
    const isBehind = Math.floor(drawn / length) > round
    // A finished round stays full until its last prize is taken. With steps 10, 20, 20, drawn 60
    // and paid 30, the bar reads 50/50; once paid is 50, it reads 10/50.
    const shown = isBehind ? length : drawn > length ? drawn % length : drawn
    this.drawTimeLoc.SetParams(shown, length)
    this.drawProgress.progress = shown / length
    let sum = 0
    rewardQualify.forEach(([drop, step], i) => {
      sum += step
      // Counted over all rounds, like `drawn` and `paid`; the label shows the sum within the
      // round. In round 1 of 50 spins the first goal is 60, labelled 10.
      const goal = round * length + sum
      const item = this.drawRewardGoods[i]
      showPrize(item, drop)
      this.scoreTxt[i].SetCurrencyNum(sum)
      this.canReward[i].active = drawn >= goal && goal > paid
      this.alreadyRewarded[i].active = drawn >= goal && goal <= paid
      if (this.canReward[i].active) RegClick(item.node, () => this.onClaim())
    })
  }
}
