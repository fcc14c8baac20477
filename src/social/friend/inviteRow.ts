/*
 * Draws one invitation task: its text, how far it has come, its prizes, and either the claim
 * button or the go button.
 */
import { ConfigUtil } from '@/config/config'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { TaskInfo } from '@/player/task/taskDataModel'
import type { GoodItem } from '@/ui/items/goodItem'
import { ListItem } from '@/ui/widgets/listItem'

/** What the friends that the player brings are worth. */
export class InviteRow extends ListItem<TaskInfo> {
  intro!: LocalizationLable
  bar!: ProgressBar
  progress!: LocalizationCurrency
  prizes: GoodItem[] = []
  claimBtn!: Button
  claimBadge!: Node
  goBtn!: Node

  show({ config, taskData }: TaskInfo) {
    const isDone = taskData.tgt >= config.numb
    const isClaimed = taskData.rwd === 1
    this.intro.Setl10Text(config.intro)
    // With numb 5, a tgt of 3 gives 0.6 and a tgt of 7 gives 1.4; nothing here holds it at 1.
    this.bar.progress = taskData.tgt / config.numb
    this.progress.SetProgressNumber(taskData.tgt, config.numb)
    const drops = ConfigUtil.get_drop_items([config.dropId])
    // The cells are fixed in number: spare ones are hidden, and drops beyond the last cell aren't
    // shown.
    this.prizes.forEach((cell, i) => {
      cell.node.active = i < drops.length
      if (drops[i]) cell.show(drops[i])
    })
    this.claimBtn.node.active = isDone
    // Claiming only grays the button; it is isDone that decides whether it's there.
    this.claimBtn.gray = isClaimed
    this.claimBadge.active = !isClaimed
    this.goBtn.active = !isDone
  }
}
