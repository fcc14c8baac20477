/*
 * Runs the view of the seven-day event, which has a page of tasks and a page for the battle pass.
 * Opening it locks the days that have not come, chooses a day and then a page; after that the day
 * toggles only change the group that the task list shows. When the activities are refreshed the
 * bottom tabs are checked again, and the view goes back once neither page has anything open.
 */
import { ActivityGroup } from '@/activity/group'
import { app, tables } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { Node } from '@/engine/node'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import type { ActivityGroupComp } from '@/ui/activities/activityGroupComp'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import { WAR_ORDER_TYPE } from '@/welfare/rules'
import { ActivityDataModel } from '../activityDataModel'

/** Groups of the whole week and of its seven days. */
export const DAY_GROUPS = [0, 1, 2, 3, 4, 5, 6, 7].map(day => ActivityGroup.SEVEN_DAYS + day)
const LAST_DAY = 7
/** The activity that bounds the pass. */
const PASS_ACTIVITY = 20000
const { WOT_SEVENDAY } = WAR_ORDER_TYPE

/** Seven days, each with its own tasks, and a battle pass that they fill. */
export class SevenDayMission extends UIView {
  /** The whole week, then its days. */
  days!: ToggleGroup
  /**
   * One for each day but none for the whole week, so index 0 belongs to day 1 and `onOpen` adds 1
   * to reach its group.
   */
  locks: Node[] = []
  /** Tasks and battle pass. */
  bottomTabs!: ToggleGroup
  tasks!: ActivityGroupComp
  pass!: Node
  /** Who shows up for tasks only. */
  hosts!: Node

  private get activity() {
    return app.datamodel.Get('Activity')
  }

  override onOpen(page = 0) {
    const { REFRESH_OPEN_ACTIVITY_ITEM } = ActivityDataModel.event
    this.activity.on(REFRESH_OPEN_ACTIVITY_ITEM, this.checkTabs, this)
    app.gameEvent.on(GameEvent.JUMP_EVENT, this.onJump, this)
    this.locks.forEach((lock, i) => {
      lock.active = !this.activity.hasActivityOpenTime(DAY_GROUPS[i + 1])
    })
    const first = this.firstDay()
    // The toggle is set without telling its handler, so the task group has to be set by hand as
    // well.
    this.days.toggles[first].setIsCheckedWithoutNotify(true)
    this.tasks.group = DAY_GROUPS[first]
    this.checkTabs()
    this.showPage(page === 1 ? 1 : 0)
  }

  chooseDay(_: unknown, index: number) {
    this.tasks.group = DAY_GROUPS[index]
  }

  OnLockBtnClicked(_: unknown, day: number) {
    tip('Activity.LockTip', app.localization.get_text('Activity.ActDay', day))
  }

  onBottomToggleTabChecked(_: unknown, index: number) {
    this.showPage(index)
  }

  onPurchaseWarOrderLv() {
    const welfare = app.datamodel.Get('WelFare')
    if (welfare.IsWarOrderLvMax(WOT_SEVENDAY)) return
    if (!this.activity.hasActivityOpenTime(DAY_GROUPS[LAST_DAY])) return tip('Activity.SevenDayBuyWarOrder')
    // Once the free levels are completed, more can be bought only by an owner of the pass; others
    // get the tip instead of the box.
    if (welfare.IsFreeWarOrderLvCompleted(WOT_SEVENDAY) && !welfare.IsWarOrderOwned(WOT_SEVENDAY)) {
      return tip('Activity.PurchaseWarOrderTip')
    }
    app.ui.Open('FloatBox', UIID.PurchaseWarOrderLvView, false, WOT_SEVENDAY)
  }

  /** Where something waits, else the last day that has come. */
  private firstDay() {
    // The whole week at index 0 counts too. With red dots on days 3 and 5 alone this gives 3.
    const calling = DAY_GROUPS.findIndex(
      group => app.reddot.getAllValue(RedDotConfig.ActivityGroup(group)) > 0,
    )
    if (calling !== -1) return calling
    // -1 (nothing open) and 0 (only the whole week open) both become day 1; with days 1 to 4 open
    // it is 4.
    return Math.max(
      1,
      DAY_GROUPS.findLastIndex(group => this.activity.hasActivityOpenTime(group)),
    )
  }

  private checkTabs() {
    const isOpen = (group: number) => this.activity.hasActivityOpenTime(group)
    const passGroup = tables.operating_activities.get(PASS_ACTIVITY)!.group
    // Must keep the order of the bottom toggles: tasks first, then the pass.
    const open = [DAY_GROUPS.some(isOpen), isOpen(passGroup)]
    this.bottomTabs.toggles.forEach(({ node }, i) => {
      node.active = open[i]
    })
    if (!open.includes(true)) this.Back()
  }

  private showPage(index: number) {
    this.bottomTabs.toggles[index].setIsCheckedWithoutNotify(true)
    this.tasks.node.active = index === 0
    this.hosts.active = index === 0
    this.pass.active = index === 1
  }

  private onJump(group: string) {
    if (group !== 'Box') this.Close()
  }
}
