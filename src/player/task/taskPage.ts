import { app } from '@/core/app'
import { View } from '@/engine/component'
import type { Touch } from '@/engine/touch'
import { Jump } from '@/ui/jump'
import { showRewards } from '@/ui/reward/showRewards'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import * as MSG_TASK from './messages'
import type { TaskInfo } from './taskDataModel'
import { TaskRow } from './taskRow'

/** The tasks of one group. Its kind knows what their points earn. */
export abstract class TaskPage extends View {
  group = 0
  /** Badge path of the group. */
  badge = ''
  /** Text id that tells of new points. */
  earned = ''
  TaskList!: List

  protected abstract showScore(): void

  private tasks: TaskInfo[] = []

  protected get model() {
    return app.datamodel.Get('Task')
  }

  updateTaskShow() {
    this.tasks = this.model.GetTasksByGroup(this.group)
    this.showProgress()
    this.showScore()
  }

  /** Each task stays in its place: a finger may be on its way there. */
  showProgress() {
    this.TaskList.fill(TaskRow, this.tasks)
  }

  onClickGoto(touch: Touch) {
    Jump.leave(this, TaskRow.of(touch).data.config.jumpId)
  }

  onClickReward(touch: Touch) {
    const { id, score } = TaskRow.of(touch).data.config
    const tellScore = () => tip(this.earned, score)
    app.net.ask(new MSG_TASK.CS_GET_REWARD(id), ({ drop }) => {
      showRewards(drop, tellScore, null, true)
      this.updateTaskShow()
    })
  }

  /** The server pays the next prize that the points have earned. */
  protected claimPrize() {
    app.net.ask(new MSG_TASK.CS_GET_ACTIVE_REWARD(this.group), ({ drop }) => {
      showRewards(drop, null, null, true)
      this.showScore()
    })
  }
}
