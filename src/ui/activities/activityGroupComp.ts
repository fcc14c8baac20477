import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import { View } from '@/engine/component'
import { welfareEvent } from '@/welfare/welfareEvents'
import type { GroupClock } from './groupClock'
import type { RenderActivityList } from './renderActivityList'

/** The page of one activity group: its list and the time that it has left. */
export class ActivityGroupComp extends View {
  renderList!: RenderActivityList
  clock: GroupClock | null = null
  private shown = 0

  /** 0 for none. */
  get group() {
    return this.shown
  }

  set group(group: number) {
    const isOther = group !== this.shown
    this.shown = group
    if (!this.isRunning) return
    this.refresh()
    if (isOther) this.renderList.scrollToTop()
  }

  override onEnable() {
    const { datamodel } = app
    datamodel.Get('Activity').on(ActivityDataModel.event.REFRESH_ACTIVITY_INFO, this.refresh, this)
    datamodel.Get('WelFare').on(welfareEvent.BUY_UPDATE, this.refresh, this)
    this.refresh()
  }

  override onDisable() {
    app.datamodel.targetOff(this)
  }

  protected refresh() {
    if (!this.shown) return
    this.renderList.dataList = app.datamodel.Get('Activity').getAllActivity(this.shown)
    if (this.clock) this.clock.group = this.shown
  }
}
