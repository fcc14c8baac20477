import { app } from '@/core/app'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { Jump } from '@/ui/jump'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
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
  private groupTasks: TaskInfo[] = []

  protected abstract showScore(): void

  protected get model() {
    return app.datamodel.Get('Task')
  }

  updateTaskShow() {
    this.groupTasks = this.model.GetTasksByGroup(this.group)
    this.TaskList.numItems = this.groupTasks.length
    this.showScore()
  }

  onTaskRender(node: Node, index: number) {
    node.getComponent(TaskRow)!.show(this.groupTasks[index])
  }

  onClickGoto(touch: Touch) {
    this.node.getComponentInParent(UIView)!.Close()
    Jump.JumpTo(this.taskOf(touch).jumpId)
  }

  onClickReward(touch: Touch) {
    const { id, score } = this.taskOf(touch)
    const tellScore = () => tip(this.earned, score)
    app.net.send(MSG_TASK.MsgId_GetReward, new MSG_TASK.CS_GET_REWARD(id), {
      callback: (_: 0, { code, drop }: MSG_TASK.SC_GET_REWARD) => {
        if (code !== 0) return
        if (drop.length) app.ui.Open('RewardBox', UIID.REWARD_BOX, false, drop, tellScore)
        else tellScore()
        this.updateTaskShow()
      },
    })
  }

  /** The server pays the next prize that the points have earned. */
  protected claimPrize() {
    app.net.send(MSG_TASK.MsgId_GetActiveReward, new MSG_TASK.CS_GET_ACTIVE_REWARD(this.group), {
      callback: (_: 0, { code, drop }: MSG_TASK.SC_GET_ACTIVE_REWARD) => {
        if (code !== 0) return
        app.ui.Open('RewardBox', UIID.REWARD_BOX, false, drop)
        this.showScore()
      },
    })
  }

  private taskOf(touch: Touch) {
    return this.groupTasks[ListItem.of(touch)!.listId].config
  }
}
