/*
 * Draws the level reached by achievement points and hands out or previews its prize. `showScore`
 * turns the total into progress within the current level, and a tap on the prize button claims it,
 * previews it or says that none is left. Level and points come from the model, and nothing of them
 * is kept here.
 */
import { tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { SetProgressAndPlayAnimation } from '@/ui/utils/progress'
import { tip } from '@/ui/utils/tip'
import { TaskPage } from './taskPage'

/** Tasks without an end: their points raise a level, and each level has a prize. */
export class AchievementPage extends TaskPage {
  archiveLv!: Label
  /** Points that are still missing, and those of this level. */
  arDistanceLabel!: LocalizationLable
  arScoreLabel!: LocalizationLable
  arProgress!: ProgressBar
  arcRewardBtn!: Button
  reddot!: Node
  /** Shows the next prize to those who can't have it yet. */
  nextArchLvReward!: Node
  Desp!: LocalizationLable
  rewards: GoodItem[] = []

  protected showScore() {
    const { group, model } = this
    const level = model.getCurrentArchiveConfigIdx()
    const prizes = model.GetScoreInfoByGroup(group)?.configs
    if (!prizes) return
    // A prize's score is a total, so the one before is taken off. With prizes at 100 and 250 and
    // 180 points, level index 1 has base 100, score 80 and span 150: the page shows level 2 with
    // 70 missing. The first level starts from 0.
    const base = prizes[level - 1]?.score ?? 0
    const score = model.GetScoreByGroup(group) - base
    const span = prizes[level].score - base
    this.archiveLv.text = String(level + 1)
    if (score < span) this.arDistanceLabel.SetLangId('Task.AchievementDistance', span - score)
    else {
      const isOver = model.isAllRewardAlreadyGet(group)
      this.arDistanceLabel.SetLangId(isOver ? 'Task.allArcAlreadyGet' : 'Task.AchievementReady')
    }
    this.arScoreLabel.SetParams(score, span)
    SetProgressAndPlayAnimation(this.arProgress, score, span)
    const isReady = model.canGetActiveReward(group)
    // Grey marks that there is nothing to claim yet, but the click handler still has an answer for
    // that case: the preview.
    this.arcRewardBtn.gray = !isReady
    this.reddot.active = isReady
  }

  onClickedAchievementActiveReward() {
    const { group, model } = this
    // Asked first, since after the last prize there is no next one to preview.
    if (model.isAllRewardAlreadyGet(group)) tip('Task.allArcAlreadyGet')
    else if (model.canGetActiveReward(group)) this.claimPrize()
    else this.showNextReward()
  }

  onClickCloseRewardPreview() {
    this.nextArchLvReward.active = false
  }

  private showNextReward() {
    const level = this.model.getCurrentArchiveConfigIdx()
    const { dropId } = this.model.GetScoreInfoByGroup(this.group)!.configs[level]
    const { item } = tables.drop_c.get(dropId)!
    this.nextArchLvReward.active = true
    this.Desp.SetParams(level + 1)
    this.rewards.forEach((cell, i) => {
      // Cells beyond the items of the drop are hidden: with two items, the third cell and those
      // after it go.
      cell.node.active = i < item.length
      if (!cell.node.active) return
      cell.setStyle(ITEM_STYLE.NUM)
      cell.setDropID(dropId, i)
    })
  }
}
