/*
 * Keeps the client's copy of the battle passes in `warOrderData` and answers questions about it:
 * owned, expired, at the top level, with a reward to claim. `onPasses` replaces the whole copy,
 * while later messages and role updates change single records in place and set the badges again
 * where a reward may be affected. The full message also rebuilds the static list of passes to
 * advertise, which GetPushBattlePassViewType reads and endPushTurn moves along. Until it arrives
 * the passes are unknown, count as expired and have no reward to claim.
 */
import { groupOf } from '@/activity/rules'
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { DAY, midnight } from '@/core/dates'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import type { EventId } from '@/engine/events'
import { playerEvent } from '@/player/playerEvents'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'
import { GetServerTime } from '@/ui/utils/time'
import * as MSG_WELFARE from './messages'
import { levelsOf, WAR_ORDER_TYPE } from './rules'
import { welfareEvent } from './welfareEvents'

const { WOT_ARENA, WOT_SEVENDAY, WOT_DUP, WOT_TOWER, WOT_BOSS, WOT_WHEEL } = WAR_ORDER_TYPE

/** Where each pass has its badge. */
const badges: Record<WAR_ORDER_TYPE, string[]> = {
  [WOT_ARENA]: [RedDotConfig.WarOrderArena(), RedDotConfig.ArenaLocalWarOrder()],
  [WOT_SEVENDAY]: [RedDotConfig.SevenDayWarOrder()],
  [WOT_DUP]: [RedDotConfig.WarOrderDup()],
  [WOT_TOWER]: [RedDotConfig.WarOrderTower()],
  [WOT_BOSS]: [RedDotConfig.WorldBossBattlePass(), RedDotConfig.WarOrderBoss()],
  [WOT_WHEEL]: [RedDotConfig.WheelWarOrder()],
}

/** Fields of role updates: the pass that they belong to, and the event that tells of them. */
const levelFields: Partial<Record<string, [pass: WAR_ORDER_TYPE, event: EventId]>> = {
  awo_lv: [WOT_ARENA, welfareEvent.WARORDER_ARENA_LV],
  sv_lv: [WOT_SEVENDAY, welfareEvent.WARORDER_SEVEN_LV],
  dup_wo_lv: [WOT_DUP, welfareEvent.WARORDER_DUP_LV],
  el_wo_lv: [WOT_TOWER, welfareEvent.WARORDER_TOWER_LV],
  wwo_lv: [WOT_BOSS, welfareEvent.WARORDER_BOSS_LV],
  wlo_lv: [WOT_WHEEL, welfareEvent.WARORDER_WHEEL_LV],
}
/**
 * The passes of stages and floors are missing because they have no experience. A field that isn't
 * listed is logged by `onExp` and dropped.
 */
const expFields: typeof levelFields = {
  awo_exp: [WOT_ARENA, welfareEvent.WARORDER_ARENA_EXP],
  sv_exp: [WOT_SEVENDAY, welfareEvent.WARORDER_SEVEN_EXP],
  wwo_exp: [WOT_BOSS, welfareEvent.WARORDER_BOSS_EXP],
  wlo_exp: [WOT_WHEEL, welfareEvent.WARORDER_WHEEL_EXP],
}

/** The wheel's pass is never advertised. */
const advertised = [WOT_ARENA, WOT_SEVENDAY, WOT_DUP, WOT_TOWER, WOT_BOSS]
const VIEWED = 'BattlePassPushBox'

interface Viewed {
  /**
   * Midnight at the start of the day on which the index was stored.
   */
  t: number
  battlePassViewedIdx: number
}

/**
 * The tracks may be absent from the server's data. Here they become empty arrays, so that
 * `includes` and the like need no check later.
 */
const storedPass = (data: MSG_WELFARE.WarOrderData): MSG_WELFARE.WarOrderInfo => ({
  ...data,
  normal: data.normal ?? [],
  advanced: data.advanced ?? [],
})

/** The battle passes: how far each is and what it still has to give. */
export class WarOrderModel extends DataModel {
  /** Passes to advertise, and how many of them were today. */
  static battlePassPushIDs: WAR_ORDER_TYPE[] = []
  /**
   * A position in the list above: the passes before it have had their turn.
   */
  static battlePassViewedIdx = 0

  private warOrderData: MSG_WELFARE.WarOrderInfo[] = []

  override onInit() {
    const player = app.datamodel.Get('Player')
    player.on(playerEvent.WAR_ORDER_EXP_UPDATE, this.onExp, this)
    player.on(playerEvent.WAR_ORDER_LV_UPDATE, this.onLevel, this)
    this.hear(MSG_WELFARE.msgID_WarOrderInfo, this.onPasses)
    this.hear(MSG_WELFARE.msgID_OnWarOrderPurchased, this.onPassBought)
    this.hear(MSG_WELFARE.msgID_GetWarOrderReward, this.onPassReward)
    this.hear(MSG_WELFARE.msgID_PurchaseWarOrderLv, this.onLevelsBought)
  }

  GetWarOrderData(type: WAR_ORDER_TYPE) {
    // Gives the record itself, not a copy, and the handlers below rely on that when they change
    // it. Undefined for a pass that the server hasn't sent.
    return this.warOrderData.find(({ cid }) => cid === type)
  }

  IsWarOrderOwned(type: WAR_ORDER_TYPE) {
    return this.GetWarOrderData(type)?.stat === 1
  }

  /** One that the server doesn't know counts as expired; one that begins anew never does. */
  IsWarOrderExpired(type: WAR_ORDER_TYPE) {
    const pass = this.GetWarOrderData(type)
    const row = tables.zhan_cfg.get(type)
    if (!pass || !row) return true
    // Just a pass that hangs on an activity and has no `resetDays` can run out.
    const isBounded = row.activityId && !row.resetDays
    return !!isBounded && this.GetWarOrderEnd(type) < GetServerTime()
  }

  /** The end of its activity while that runs, else of its own period. */
  GetWarOrderEnd(type: WAR_ORDER_TYPE) {
    const activity = app.datamodel.Get('Activity')
    const group = groupOf(tables.zhan_cfg.get(type)!.activityId)
    const isOpen = group !== undefined && activity.hasActivityOpenTime(group)
    const end = isOpen ? activity.getActivityOpenTime(group)![1] : -1
    // An activity without an end of its own also gives -1 and falls back to the pass's `t`, or to
    // 0 when the pass is unknown.
    return end === -1 ? (this.GetWarOrderData(type)?.t ?? 0) : end
  }

  IsWarOrderLvMax(type: WAR_ORDER_TYPE) {
    const pass = this.GetWarOrderData(type)
    return !!pass && pass.lv >= levelsOf(type).at(-1)!.level
  }

  GetZhanPriceCfgList(type: WAR_ORDER_TYPE) {
    return levelsOf(type)
  }

  /** The level claimed last on a track, -1 for none. */
  GetWarOrderLastRewardLv(type: WAR_ORDER_TYPE, isPaid: boolean) {
    const pass = this.GetWarOrderData(type)
    const claimed = (isPaid ? pass?.advanced : pass?.normal) ?? []
    // `claimed` holds ids of prize rows, not levels. The highest id is taken for the highest
    // level, so ids must rise with the levels within a pass.
    return claimed.length ? tables.zhan_prize_cfg.get(Math.max(...claimed))!.level : -1
  }

  /** Was the last free reward claimed? */
  IsFreeWarOrderLvCompleted(type: WAR_ORDER_TYPE) {
    const pass = this.GetWarOrderData(type)
    const last = levelsOf(type).findLast(({ drop1 }) => drop1)
    // Reaching the level isn't enough, its row must be among the claimed ones. A pass without any
    // free reward is never complete.
    return !!pass && !!last && pass.lv >= last.level && pass.normal.includes(last.id)
  }

  isAllWarOrderRewared(type: WAR_ORDER_TYPE) {
    // Looks at the paid track alone, and just at its last level.
    return levelsOf(type).at(-1)!.level === this.GetWarOrderLastRewardLv(type, true)
  }

  CanWarOrderReward(type: WAR_ORDER_TYPE) {
    const pass = this.GetWarOrderData(type)
    // An expired pass shows no badge, even with rewards left unclaimed.
    if (!pass || this.IsWarOrderExpired(type)) return false
    const isOwned = this.IsWarOrderOwned(type)
    const first = levelsOf(type)[0].level
    const claimed = this.GetWarOrderLastRewardLv(type, isOwned)
    // Where levels begin at 1, nothing claimed counts as 0. Otherwise a free pass still at level 0
    // would pass the test below, since 0 > -1.
    const last = claimed === -1 && first === 1 ? 0 : claimed
    if (isOwned) return last !== pass.lv && pass.lv > Math.max(first, last)
    return !this.IsFreeWarOrderLvCompleted(type) && pass.lv > last
  }

  SetWarOrderReddot(type: WAR_ORDER_TYPE) {
    const value = this.CanWarOrderReward(type) ? 1 : 0
    for (const path of badges[type]) app.reddot.setValue(path, value)
  }

  /** The pass to advertise next, -1 for none. Each has its turn once a day. */
  GetPushBattlePassViewType(): WAR_ORDER_TYPE | -1 {
    // With passes 1, 3 and 5 in the list and an index of 1, the search starts at 3, and if that
    // was bought meanwhile it gives 5.
    const { battlePassPushIDs, battlePassViewedIdx } = WarOrderModel
    // It may have been bought, or be over, since the list was made.
    return battlePassPushIDs.slice(battlePassViewedIdx).find(type => this.isForSale(type)) ?? -1
  }

  /** This pass has had its turn. */
  endPushTurn(type: WAR_ORDER_TYPE) {
    // In that example, ending the turn of 5 sets the index to 3, so the pass that was skipped
    // counts as done too.
    const battlePassViewedIdx = WarOrderModel.battlePassPushIDs.indexOf(type) + 1
    WarOrderModel.battlePassViewedIdx = battlePassViewedIdx
    // Midnight is stored instead of the present moment, so that the turns begin anew with the date
    // and not 24 hours later.
    app.storage.set(VIEWED, { t: midnight(GetServerTime()), battlePassViewedIdx } satisfies Viewed)
  }

  private isForSale(type: WAR_ORDER_TYPE) {
    return !this.IsWarOrderExpired(type) && !this.IsWarOrderOwned(type)
  }

  private InitWarOrderGigtPush() {
    const viewed = app.storage.getJson<Viewed>(VIEWED)
    const isToday = !!viewed && GetServerTime() - viewed.t < DAY
    WarOrderModel.battlePassViewedIdx = isToday ? viewed.battlePassViewedIdx : 0
    WarOrderModel.battlePassPushIDs = advertised.filter(type => {
      // Every advertised pass needs a row in `zhan_cfg` whose `jump` leads to a row in
      // `jumpto_ui`; there is no fallback.
      const feature = tables.jumpto_ui.get(tables.zhan_cfg.get(type)!.jump)!.openlimit
      return systemOpen.Check(feature) && this.isForSale(type)
    })
  }

  // ---- what the server says

  private onPasses({ data }: MSG_WELFARE.SC_WAR_ORDER_INFO) {
    // Must come first: the badges and the list to advertise are both worked out from it.
    this.warOrderData = data.map(storedPass)
    for (const { cid } of data) this.SetWarOrderReddot(cid)
    this.InitWarOrderGigtPush()
  }

  private onPassBought({ cid }: MSG_WELFARE.SC_ON_WAR_ORDER_PURCHASED) {
    const pass = this.GetWarOrderData(cid)
    // Set before the event, so that listeners already find the pass owned. The event goes out
    // through the player's model, not through this one.
    if (pass) pass.stat = 1
    app.datamodel.Get('Player').emit(playerEvent.WAR_ORDER_PURCHASED, cid)
    this.SetWarOrderReddot(cid)
  }

  private onPassReward({ data }: MSG_WELFARE.SC_REWARD_WARORDER) {
    const pass = this.GetWarOrderData(data.cid)
    const { advanced, exp, normal, stat, lv } = storedPass(data)
    // Copies just these fields, so the end time `t` and `lv_buy_times` keep their values.
    if (pass) Object.assign(pass, { advanced, exp, normal, stat, lv })
    this.SetWarOrderReddot(data.cid)
  }

  private onLevelsBought({ cid, lv_buy_times }: MSG_WELFARE.SC_PURCHASE_WARORDER_LV) {
    const pass = this.GetWarOrderData(cid)
    // The message brings the number of purchases. The new level itself is set by `onLevel`.
    if (pass) pass.lv_buy_times = lv_buy_times
  }

  private onLevel(field: string, value: number) {
    const [type, event] = levelFields[field] ?? []
    // Pass numbers start at 1, so a missing type can't be confused with a real pass.
    if (!type) return logger.error(`未处理的 战令等级更新 key${field}`)
    const pass = this.GetWarOrderData(type)
    if (!pass) return
    // Written before the event, so that listeners read the new level.
    pass.lv = value
    this.emit(event!)
    this.SetWarOrderReddot(type)
  }

  private onExp(field: string, value: number) {
    const [type, event] = expFields[field] ?? []
    if (!type) return logger.error(`未处理的 战令经验更新 key${field}`)
    const pass = this.GetWarOrderData(type)
    if (!pass) return logger.error(format("War Order Update Failed!! can't find Type:{0}", field))
    pass.exp = value
    // No badge is set here, because rewards depend on the level and not on experience.
    this.emit(event!)
  }
}
