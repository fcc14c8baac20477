/*
 * Shows the offers of one activity group and redraws them whenever activity data or purchases
 * change. Setting the group is the way in: it stores the number and, on a running page, refreshes
 * the list, the line of the onlooker and the clock. Subclasses extend refresh to add their own
 * parts.
 */
import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import { welfareEvent } from '@/welfare/welfareEvents'
import type { GroupClock } from './groupClock'
import { isAllTaken } from './offers'
import type { RenderActivityList } from './renderActivityList'

/** The page of one activity group: its list and the time that it has left. */
export class ActivityGroupComp extends View {
  renderList!: RenderActivityList
  clock: GroupClock | null = null
  /** Of somebody who looks on. */
  saying: LocalizationLable | null = null
  says = ''
  isDaily = false
  private shown = 0

  /** 0 for none. */
  get group() {
    return this.shown
  }

  set group(group: number) {
    const isOther = group !== this.shown
    this.shown = group
    // Before the page runs, the number is only kept. onEnable draws it later.
    if (!this.isRunning) return
    // Only another group opens the list anew. Setting the same one again just refreshes the data.
    if (isOther) this.renderList.activityList.openAnew()
    this.refresh()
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
    const activity = app.datamodel.Get('Activity')
    const offers = activity.getAllActivity(this.shown)
    this.renderList.dataList = offers
    // Matters only for daily pages, where taking everything today may still leave more for
    // tomorrow. Other pages say that all is taken.
    const lastDay = activity.goesOnTomorrow(this.shown) ? 'Activity.comeBack' : 'Activity.allDone'
    const goodbye = this.isDaily ? lastDay : 'Activity.allTaken'
    this.saying?.SetLangId(isAllTaken(offers, this.isDaily) ? goodbye : this.says)
    if (this.clock) this.clock.group = this.shown
  }
}
