/*
 * Keeps what the server told about the player's boxes, his log and the camps of others, and tells
 * the panels when it changes. Requests go out without callbacks: the answers arrive at the
 * handlers registered in onInit, which update the state, set the badges and then emit an event.
 * Panels read the state through the questions below and redraw on the events. Until the first
 * answer the three parts of the state are undefined, and the questions then answer with no, 0 or
 * an empty line-up.
 */
import { Feature } from '@/config/feature'
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { getSortValue } from '@/core/lists'
import type { EventId } from '@/engine/events'
import { type Id, MsgID_ZeroUpdate, type SC_Base } from '@/net/messages'
import { MAX_FORMATION_SLOT } from '@/partner/partnerData'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'
import { GetServerTime } from '@/ui/utils/time'
import * as MSG_CAMP from './messages'
import { earlyPrice } from './rules'

declare module '@/core/dataModel' {
  interface DataModels {
    camp: CampDataModel
  }
}

/** The boxes that the player holds, his log, and the camps of others. */
export class CampDataModel extends DataModel {
  static readonly event = {
    REFRESH_CAMP_INFO: 'refresh_camp_info' as EventId,
    REFRESH_CAMP_LOG_INFO: 'refresh_camp_log_info' as EventId,
    REFRESH_EXPLORE_CAMP: 'refresh_explore_camp' as EventId,
  }

  // Absent until the server tells them.
  campInfo?: MSG_CAMP.SC_CampInfo
  campLogInfo?: MSG_CAMP.SC_CampLogInfo
  exploreCamp?: MSG_CAMP.SC_ExploreCamp
  /**
   * The one timer that looks for boxes whose time is up.
   */
  private check_timer_id = 0

  override onInit() {
    this.hear(MSG_CAMP.MsgId_CampInfo, this.onInfo)
    this.hear(MSG_CAMP.MsgId_ExploreCamp, this.onExplored)
    this.hear(MSG_CAMP.MsgId_OccupAndArraying, this.refreshAll)
    this.hear(MSG_CAMP.MsgId_CampOccup, this.RefreshCampInfo)
    this.hear(MSG_CAMP.MsgId_ReceiveBox, ({ camp_pid, cid, pet }) => {
      // Removed at once so that the panels don't wait, then everything is asked again, which also
      // brings the new daily count.
      this.remove(box => box.camp_pid === camp_pid && box.cid === cid, pet)
      this.refreshAll()
    })
    this.hear(MSG_CAMP.MsgId_GiveUpBox, ({ camp_pid, pet }) =>
      this.remove(box => box.camp_pid === camp_pid, pet),
    )
    this.hear(MSG_CAMP.MsgId_NotifyOcciup, ({ camp_pid }) => {
      // This message has no list of partners, so pet stays as it was after the removal.
      if (this.holds(camp_pid)) this.remove(box => box.camp_pid === camp_pid)
    })
    this.hear(MSG_CAMP.MsgId_NotifyMyBoxOcciup, ({ data }) => {
      if (!this.campInfo) return
      // Only this part is replaced. The boxes held and the partners on guard stay.
      this.campInfo.data = data
      this.emit(CampDataModel.event.REFRESH_CAMP_INFO)
    })
    this.hear(MsgID_ZeroUpdate, this.refreshAll)
    this.hearLog()
  }

  // ---- asking

  RefreshCampInfo() {
    // While the feature is closed nothing is asked, and campInfo may stay undefined.
    if (systemOpen.Check(Feature.CAMP)) app.net.ask(new MSG_CAMP.CS_CampInfo())
  }

  RefreshExploreCamp() {
    app.net.ask(new MSG_CAMP.CS_ExploreCamp())
  }

  RefreshCampLogInfo() {
    app.net.ask(new MSG_CAMP.CS_CampLogInfo())
  }

  private refreshAll() {
    this.RefreshCampInfo()
    this.RefreshExploreCamp()
  }

  // ---- questions

  /** Milliseconds until the next energy comes, 0 when none does. */
  get_restore_time() {
    const time = this.campInfo?.next_recover_time
    // onInfo has turned the field into a moment, so the present is subtracted: 1,060,000 at
    // 1,000,000 gives 60,000. A 0 means that nothing is due and must not be subtracted from.
    return time ? time - GetServerTime() : 0
  }

  /** Gold for a box that opens at that time. */
  get_occupied_money(openTime: number) {
    return earlyPrice(openTime - GetServerTime())
  }

  /** The formation by places; nobody when one of them guards a box already. */
  get_default_lineup() {
    // The index is the place and 0 an empty one: a partner with id 42 and i 2 ends up in
    // lineup[2].
    const lineup = Array<number>(MAX_FORMATION_SLOT).fill(0)
    // Without campInfo nobody is known to be on guard, so the formation can't be checked and all
    // places stay empty.
    const partners = this.campInfo ? app.datamodel.Get('Partner').GetPartnersInFormation() : []
    // All or nothing: one partner on guard empties the whole proposal instead of leaving a gap.
    if (partners.some(({ id }) => this.isFielded(id))) return lineup
    for (const { id, i } of partners) lineup[i!] = id
    return lineup
  }

  /** Does the partner guard a box? */
  isFielded(id: number) {
    return !!this.campInfo?.pet.includes(id)
  }

  /** Does the player hold a box of this kind? */
  check_box(cid: number) {
    return !!this.campInfo?.camp_box.some(box => box.cid === cid)
  }

  /** Does the player hold the box of this camp? */
  holds(camp: number) {
    return !!this.campInfo?.camp_box.some(({ camp_pid }) => camp_pid === camp)
  }

  /** How many of a kind the player received today. */
  get_box_count(cid: number) {
    // A kind that is missing from the list has not been received yet and counts as 0.
    return this.campInfo?.camp_daily_draw_box.find(box => box.cid === cid)?.count ?? 0
  }

  check_box_count(cid: number) {
    // With a limit of 2, a count of 1 still allows another box and a count of 2 does not.
    return this.get_box_count(cid) < tables.camp_box.get(cid)!.dailyDrawLimit
  }

  checkLogunRead() {
    return this.campLogInfo?.data.filter(({ stat }) => stat === 0).length ?? 0
  }

  // ---- boxes

  private onInfo(info: MSG_CAMP.SC_CampInfo) {
    // The server sends a duration, which becomes a moment here: 60,000 received at 1,000,000 is
    // kept as 1,060,000. A 0 must stay 0, as get_restore_time takes it for none.
    if (info.next_recover_time > 0) info.next_recover_time += GetServerTime()
    // Has to be read before campInfo is replaced below.
    const isFirst = !this.campInfo
    for (const { camp_pid } of this.campInfo?.camp_box ?? []) {
      // The badges of the old boxes go first, since a box missing from the new info would
      // otherwise keep its badge.
      app.reddot.removeNode(RedDotConfig.CampBoxGet(camp_pid))
    }
    this.campInfo = info
    // check_box_count reads this.campInfo, so the new info must be in place by now.
    const open = tables.camp_box.getDataList().filter(({ id }) => this.check_box_count(id))
    // Invites to scout, once per session's first info: with three kinds still below their limit
    // and two boxes held, the badge goes on.
    if (isFirst && info.camp_box.length < open.length) app.reddot.setValue(RedDotConfig.CampBoxExplore(), 1)
    // Each info starts a timer, so the previous one has to end or they would pile up.
    app.timer.delTimer(this.check_timer_id)
    this.updateBadges()
    this.check_timer_id = app.timer.addTimer(1000, 1000, () => this.updateBadges())
    this.emit(CampDataModel.event.REFRESH_CAMP_INFO)
  }

  private updateBadges() {
    for (const { camp_pid, camp_box_open } of this.campInfo!.camp_box) {
      // A box counts as ready from the very millisecond it opens.
      app.reddot.setValue(RedDotConfig.CampBoxGet(camp_pid), camp_box_open <= GetServerTime() ? 1 : 0)
    }
  }

  /** The player holds some boxes no longer. */
  private remove(isGone: (box: MSG_CAMP.CampOccupyBox) => boolean, pet?: number[]) {
    const info = this.campInfo
    if (!info) return
    // Badges are found through the boxes, so this must happen before the list is filtered.
    for (const { camp_pid } of info.camp_box.filter(isGone)) {
      app.reddot.removeNode(RedDotConfig.CampBoxGet(camp_pid))
    }
    info.camp_box = info.camp_box.filter(box => !isGone(box))
    info.pet = pet ?? info.pet
    this.emit(CampDataModel.event.REFRESH_CAMP_INFO)
  }

  private onExplored(camps: MSG_CAMP.SC_ExploreCamp) {
    this.exploreCamp = camps
    // Sorts the array in place by stat first and t second, the weight p deciding which key
    // prevails. The ranking keeps the server's order.
    camps.friend_info.sort((a, b) =>
      getSortValue([
        { a: a.stat, b: b.stat, p: 5000 },
        { a: a.t, b: b.t, p: 1000 },
      ]),
    )
    this.emit(CampDataModel.event.REFRESH_EXPLORE_CAMP)
  }

  // ---- the log

  private hearLog() {
    this.hear(MSG_CAMP.MsgId_CampLogInfo, log => {
      this.campLogInfo = log
      // Works on campLogInfo, so the log has to be assigned first.
      this.sortLog()
      this.logChanged()
    })
    this.whenLogged(MSG_CAMP.MsgId_CampLogDesc, (log, { rec_id }) => {
      // Asking for the details of an entry also makes it read here, so it moves behind the unread
      // ones.
      this.read(log, [rec_id])
      this.sortLog()
    })
    this.whenLogged(MSG_CAMP.MsgId_CampLogDel, (log, { rec_id }) => this.forget(log, [rec_id]))
    this.whenLogged(MSG_CAMP.MsgId_CampLogOneDel, (log, { data }) => this.forget(log, data))
    // Those that were read keep their places until something else changes.
    this.whenLogged(MSG_CAMP.MsgId_CampLogOneRead, (log, { data }) => this.read(log, data))
    this.whenLogged(MSG_CAMP.MsgId_NotifyAddLog, (log, { data }) => {
      log.data.push(data)
      this.sortLog()
    })
  }

  /**
   * Registers a change to the log that is already loaded. Messages that come before it are
   * dropped, and after a change the badge and the panels are brought up to date in one place.
   */
  private whenLogged<Reply extends SC_Base>(
    id: Id<Reply>,
    change: (log: MSG_CAMP.SC_CampLogInfo, reply: Reply) => void,
  ) {
    this.hear(id, reply => {
      if (!this.campLogInfo) return
      change(this.campLogInfo, reply)
      this.logChanged()
    })
  }

  private read({ data }: MSG_CAMP.SC_CampLogInfo, ids: number[]) {
    // Changes the entries themselves, so rows that hold them see the new stat too.
    for (const entry of data) if (ids.includes(entry.rec_id)) entry.stat = 1
  }

  private forget(log: MSG_CAMP.SC_CampLogInfo, ids: number[]) {
    log.data = log.data.filter(({ rec_id }) => !ids.includes(rec_id))
    this.sortLog()
  }

  /** Unread entries first, each group from the newest on. */
  sortLog() {
    this.campLogInfo?.data.sort((a, b) =>
      getSortValue([
        { a: a.stat === 0, b: b.stat === 0, p: 5000 },
        { a: a.t, b: b.t, p: 1000 },
      ]),
    )
  }

  private logChanged() {
    // The badge carries the number of unread entries, so it becomes 0 with the last one read.
    app.reddot.setValue(RedDotConfig.CampLogRoot(), this.checkLogunRead())
    this.emit(CampDataModel.event.REFRESH_CAMP_LOG_INFO)
  }
}
