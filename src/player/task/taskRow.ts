/*
 * Fills one row of a task list from a task's config and progress. Of the button to go there, the
 * button to claim and the received mark, show picks by progress: with a goal of 5, 3 shows the
 * first, an unclaimed 5 the second, a claimed 5 the third.
 */
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { ListItem } from '@/ui/widgets/listItem'
import { isClaimable } from './taskBadges'
import type { TaskInfo } from './taskDataModel'

const NO_JUMP = -1

/** A task with what it earns and the button that is due. */
export class TaskRow extends ListItem<TaskInfo> {
  taskDesp!: LocalizationLable
  ProgressBar!: ProgressBar
  progress!: LocalizationCurrency
  /** Activity points. */
  score!: LocalizationLable
  /** What an achievement earns besides. */
  GoodsItem: GoodItem | null = null
  btnGoto!: Button
  btnReward!: Node
  received!: Node

  /**
   * Sets each state both ways instead of only switching things on, so a row can be filled again
   * with another task.
   */
  show({ config, taskData }: TaskInfo) {
    const { tgt, rwd } = taskData
    const { intro, numb, score, jumpId } = config
    this.taskDesp.Setl10Text(intro)
    this.ProgressBar.progress = tgt / numb
    this.progress.SetProgressNumber(tgt, numb)
    this.score.SetParams(score)
    this.btnGoto.node.active = tgt < numb
    // A task that leads nowhere keeps its button, but grey and without effect.
    this.btnGoto.interactable = jumpId !== NO_JUMP
    this.btnGoto.gray = jumpId === NO_JUMP
    this.btnReward.active = isClaimable(taskData)
    this.received.active = rwd === 1
    // Only the achievement layout binds an item cell; in the other row the field stays null.
    if (this.GoodsItem) this.showGoods(this.GoodsItem, config)
  }

  private showGoods(cell: GoodItem, { id, dropId }: TaskInfo['config']) {
    // A dropId of 0 hides the cell and logs the task's id, and the rest of the row still shows.
    cell.node.active = dropId > 0
    if (!dropId) return logger.error('配置错误, 掉落物品ID为0: ', id)
    cell.setStyle(ITEM_STYLE.NUM)
    cell.setDropID(dropId)
    cell.setClick(dropId)
  }
}
