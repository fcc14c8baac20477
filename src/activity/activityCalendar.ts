import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { DAY } from '@/core/dates'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { sdk } from '@/net/sdk'
import { afterFight } from '@/ui/fights'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { GetServerTime } from '@/ui/utils/time'
import { welfareEvent } from '@/welfare/welfareEvents'
import { activityEvent } from './activityEvents'
import * as MSG_ACTIVITY from './messages'
import { compareRows, groupOf, isClaimable, isSoldOut, type Pack, type Prize } from './rules'

const NO_END = -1
/** Free packs lead the list, those sold out end it. */
const FREE_FIRST = -50_000
const SOLD_LAST = 100_000
/** Screens of activities that ended close so long after the new day is known, in ms. */
const LAST_LOOK = 1000

/** Which activities run, and how far the player is with their rows and packs. */
export class ActivityCalendar extends DataModel {
  /** Absent until the server tells it. */
  activityInfo?: MSG_ACTIVITY.SC_ActivityInfo
  private openTime = new Map<number, MSG_ACTIVITY.Period>()
  /** What opens now is closed in a moment. */
  isDayBeginning = false
  private round = new Map<number, [current: number, count: number]>()
  private groupByoaid = new Map<number, number>()
  private openTimerId = new Map<number, number>()
  /** Paths that rows and packs have in the badge tree. */
  private badges = new Set<string>()

  override onInit() {
    this.hear(MSG_ACTIVITY.MsgId_ActivityInfo, this.onInfo)
    this.hear(MSG_ACTIVITY.MsgId_ActivityGetReward, this.onReward)
    this.hear(MSG_ACTIVITY.MsgId_NotifyActivityUpdateData, this.onProgress)
    this.hear(MsgID_ZeroUpdate, this.beginDay)
    app.datamodel.Get('WelFare').on(welfareEvent.BUY_UPDATE, this.setPackBadges, this)
  }

  // ---- what runs

  /** Does a group run right now? The whole client asks here. */
  hasActivityOpenTime(group: number) {
    const period = this.openTime.get(group)
    if (!sdk.isPay() || !period) return false
    const [start, end] = period
    const now = GetServerTime()
    return now >= start && (end === NO_END || now < end)
  }

  /** Groups end at midnight: with more than a day left, another day comes. */
  goesOnTomorrow(group: number) {
    const end = this.openTime.get(group)?.[1] ?? 0
    return end === NO_END || end - GetServerTime() > DAY
  }

  /** Start and end of a group in server ms; an end of -1 is none. */
  getActivityOpenTime(group: number) {
    return this.openTime.get(group) ?? null
  }

  getActivityRound(group: number) {
    return this.round.get(group) ?? [0, 1]
  }

  /** The activity that a group shows now, -1 for none. */
  getGroupByOaid(group: number) {
    return this.groupByoaid.get(group) ?? -1
  }

  private open(oaid: number, period: MSG_ACTIVITY.Period, round: number) {
    const activity = tables.operating_activities.get(oaid)
    if (!activity) return
    this.openTime.set(activity.group, period)
    this.round.set(activity.group, [round, activity.round])
    this.groupByoaid.set(activity.group, oaid)
    return activity.group
  }

  private setOpenTimer(group: number, start: number) {
    app.timer.delTimer(this.openTimerId.get(group) ?? 0)
    const wait = start - GetServerTime()
    if (wait <= 0) return
    const tell = () => {
      this.setPackBadges()
      this.emit(activityEvent.REFRESH_OPEN_ACTIVITY_ITEM, group)
    }
    this.openTimerId.set(group, app.timer.addTimer(wait, 0, tell))
  }

  // ---- rows and packs

  getActivityList(group: number, sort = true) {
    const rows = (this.activityInfo?.act ?? []).filter(
      ({ cid }) => groupOf(prizeOf(cid)?.oaid ?? 0) === group,
    )
    return sort ? rows.sort(compareRows) : rows
  }

  getActivityBuyList(group: number, sort = true) {
    const oaid = this.groupByoaid.get(group)
    const packs = tables.activity_buy.getDataList().filter(({ orderID }) => orderID === oaid)
    return sort ? packs.sort((a, b) => placeOf(a) - placeOf(b)) : packs
  }

  getAllActivity(group: number) {
    return [...this.getActivityList(group), ...this.getActivityBuyList(group)]
  }

  // ---- badges

  getReddotValue(row: MSG_ACTIVITY.Active, prize: Prize) {
    if (!this.hasActivityOpenTime(groupOf(prize.oaid) ?? 0)) return 0
    const isWaiting = prize.costCid.length
      ? prize.costVal[0] <= 0 && row.single_buy > 0
      : isClaimable(row, prize)
    return isWaiting ? 1 : 0
  }

  private setPackBadges() {
    for (const group of this.groupByoaid.keys()) {
      const isOpen = this.hasActivityOpenTime(group)
      for (const pack of this.getActivityBuyList(group, false)) {
        const isWaiting = isOpen && !pack.rechargeCid && bought(pack) < pack.times
        this.setBadge(group, pack.id, isWaiting ? 1 : 0)
      }
    }
  }

  private setRowBadge(row: MSG_ACTIVITY.Active) {
    const prize = prizeOf(row.cid)
    if (!prize) return
    const group = groupOf(prize.oaid)
    if (group === undefined) {
      logger.error(format('operating_activities can not find oaid:{0}', prize.oaid))
      return
    }
    this.setBadge(group, row.cid, this.getReddotValue(row, prize))
  }

  private setBadge(group: number, item: number, value: number) {
    const path = RedDotConfig.ActivityItem(group, item)
    this.badges.add(path)
    app.reddot.setValue(path, value)
  }

  // ---- what the server says

  private onInfo(reply: MSG_ACTIVITY.SC_ActivityInfo) {
    this.activityInfo = reply
    const activities = Object.keys(reply.t).map(Number)
    // Of two activities in one group the later one counts.
    for (const oaid of activities.sort((a, b) => a - b)) {
      const group = this.open(oaid, reply.t[oaid], reply.round[oaid])
      if (group !== undefined) this.setOpenTimer(group, reply.t[oaid][0])
    }
    const before = this.badges
    this.badges = new Set()
    for (const row of reply.act) this.setRowBadge(row)
    this.setPackBadges()
    for (const path of before) if (!this.badges.has(path)) app.reddot.removeNode(path)
    this.askMore()
    this.emit(activityEvent.REFRESH_ACTIVITY_INFO)
  }

  /** Some activities have a state of their own. */
  protected askMore() {}

  private onReward({ cid, act, new_round }: MSG_ACTIVITY.SC_ActivityGetReward) {
    const info = this.activityInfo
    if (!info) return
    const at = info.act.findIndex(row => row.cid === cid)
    app.reddot.removeNode(RedDotConfig.ActivityItem(groupOf(prizeOf(cid)?.oaid ?? 0) ?? 0, cid))
    if (at !== -1) {
      info.act.splice(at, 1, ...(act ? [act] : []))
      if (act) this.setRowBadge(act)
    }
    if (new_round) this.beginRound(info, new_round)
    this.emit(activityEvent.REFRESH_ACTIVITY_INFO)
  }

  private beginRound(
    info: MSG_ACTIVITY.SC_ActivityInfo,
    { cid, round, data, t }: MSG_ACTIVITY.NewRoundActive,
  ) {
    info.act = [...info.act.filter(row => prizeOf(row.cid)?.oaid !== cid), ...data]
    info.round[cid] = round
    info.t[cid] = t
    this.open(cid, t, round)
  }

  private onProgress({ act }: MSG_ACTIVITY.SC_NotifyActivityUpdateData) {
    const info = this.activityInfo
    if (!info) return
    const at = info.act.findIndex(({ cid }) => cid === act.cid)
    if (at !== -1) {
      info.act[at] = act
      this.setRowBadge(act)
    }
    this.emit(activityEvent.REFRESH_ACTIVITY_INFO)
  }

  private beginDay() {
    this.isDayBeginning = true
    const close = () => app.timer.addTimer(LAST_LOOK, 0, () => afterFight(() => this.closeYesterday()))
    app.net.ask(new MSG_ACTIVITY.CS_ActivityInfo(), close, close)
  }

  /** A newcomer sees the story only once, and what still gets ready was not seen at all. */
  private closeYesterday() {
    if (app.ui.hasGroupOpen('Box') && !app.ui.IsOpen('Box', UIID.StoryView)) app.ui.Close('Box')
    this.isDayBeginning = false
    this.emit(activityEvent.DAY_BEGUN)
  }
}

const prizeOf = (cid: number) => tables.operating_activities_prize.find(cid)

const bought = ({ id }: Pack) => app.datamodel.Get('WelFare').GetDailyGiftData(id).num

const placeOf = (pack: Pack) =>
  pack.id + (isSoldOut(pack, bought(pack)) ? SOLD_LAST : 0) + (pack.rechargeCid ? 0 : FREE_FIRST)
