import { app } from '@/core/app'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import { MsgId_TaskInfo, MsgId_TaskUpdate } from './messages'
import type { TaskPage } from './taskPage'

/** What there is to do today, this week and some time, and what it earns. */
export class TaskAchievementView extends UIView {
  togContainer!: ToggleGroup
  /** In the order of the tabs. */
  pages: TaskPage[] = []

  /** Begins where something waits. */
  override onOpen() {
    const calling = this.pages.findIndex(({ badge }) => app.reddot.getAllValue(badge) > 0)
    this.showPage(Math.max(0, calling))
    app.net.hear(MsgId_TaskInfo, () => this.page.updateTaskShow(), this)
    // The squad fights on.
    app.net.hear(MsgId_TaskUpdate, () => this.page.showProgress(), this)
  }

  private get page() {
    return this.pages.find(({ node }) => node.active)!
  }

  onToggleTabSelected(_: unknown, index: number) {
    this.showPage(index)
  }

  onVideoBoxClicked() {
    tip('Task.VideoBoxReward')
  }

  private showPage(index: number) {
    this.togContainer.toggles[index].setIsCheckedWithoutNotify(true)
    this.pages.forEach(({ node }, i) => {
      node.active = i === index
    })
    this.pages[index].updateTaskShow()
    this.pages[index].TaskList.scrollView.scrollToTop()
  }
}
