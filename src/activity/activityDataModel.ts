/*
 * Keeps the player's state for activities that need more than the calendar's rows and packs:
 * lottery, timed offers, free hero, wheel, self-filled packs, limited shops and rankings. Server
 * messages registered in onInit reach private handlers, which replace or patch the stored state
 * and in many cases set badges or emit an event for the screens; the public getters read that
 * state. Once the calendar has taken in its activity info it calls askMore, which requests the
 * wheel, recruitment and shop data. A timer sweeps out expired offers each second.
 */
import { ActivityGroup } from '@/activity/group'
import { Feature } from '@/config/feature'
import { app, tables } from '@/core/app'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import { sdk } from '@/net/sdk'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { playerEvent } from '@/player/playerEvents'
import { CS_RECRUIT_INFO, RecruitType } from '@/shop/recruit/messages'
import { msgID_ActivityRankInfo, type PlayerRank, type SC_ActivityRankInfo } from '@/social/ranking/messages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'
import { systemOpen } from '@/ui/systemOpen'
import { GetServerTime } from '@/ui/utils/time'
import { ActivityCalendar } from './activityCalendar'
import { activityEvent } from './activityEvents'
import * as MSG_ACTIVITY from './messages'
import { dueMilestone } from './rules'

declare module '@/core/dataModel' {
  interface DataModels {
    Activity: ActivityDataModel
  }
}

export type { PushGiftItem } from './messages'

/** What activities rank. */
export enum ActivityRankType {
  ART_RECRUIT = 1,
  ART_BOX = 2,
  ART_INVITE_FRIEND = 3,
}

/**
 * Recruitment state is requested per type, and just for those types whose group is open when
 * askMore runs.
 */
const recruitments: [group: number, type: RecruitType][] = [
  [ActivityGroup.HALLOWEEN_RECRUITING, RecruitType.RT_HALLOWEEN],
  [ActivityGroup.HERO_RECRUITING, RecruitType.RT_HERO_CHALLENGE],
]
/** Groups of the first week that the player visits through one entry. */
const FIRST_WEEK = [
  ActivityGroup.FIRST_WEEK_SALE,
  ActivityGroup.FIRST_WEEK_TOP_UPS,
  ActivityGroup.FIRST_WEEK_STAGES,
  ActivityGroup.FIRST_WEEK_CHOICE,
]

/**
 * Lottery numbers run from 0 to 999.
 */
const LOTTERY_NUMBERS = 1000
const OFFERED = 1
const FREE_HEROES = 3

/** The activities that run, with all that some of them have besides rows and packs. */
export class ActivityDataModel extends ActivityCalendar {
  static readonly event = activityEvent

  /** An offer that waits for a good moment to be shown. */
  static waitingPushGift?: MSG_ACTIVITY.PushGiftItem | null

  lotteryInfo?: MSG_ACTIVITY.SC_LotteryInfo
  /** Numbers that the player holds, and those that he doesn't. */
  activeNumber = new Map<number, MSG_ACTIVITY.LotteryBuyInfo>()
  /**
   * Derived from activeNumber by sortNumbers, in ascending order; it has to be rebuilt whenever a
   * number is gained.
   */
  unActiveNumberList: number[] = []

  pushGiftInfo?: MSG_ACTIVITY.SC_PushGiftInfo
  freeRecruitInfo?: MSG_ACTIVITY.SC_FreeRecruit_info
  /** What the player chose for packs that he fills himself, by pack. */
  optionalGift = new Map<number, MSG_ACTIVITY.GiftItem>()

  /**
   * Here times counts the draws made and cost holds the milestone last claimed. Draws change times
   * and the inner slots in place, while a new wheel info replaces the whole object.
   */
  private wheel = { cid: 0, times: 0, cost: 0, data: [] as MSG_ACTIVITY.InnerRewardInfo[] }
  private limitData: MSG_ACTIVITY.LimitShopInfo[] = []
  private myRankData = new Map<ActivityRankType, { num: number; val: number }>()
  private activityRankData = new Map<ActivityRankType, PlayerRank[]>()
  private timerId = 0

  override onInit() {
    // Registers the calendar's own handlers; without them activityInfo stays absent and askMore is
    // not reached.
    super.onInit()
    ActivityDataModel.waitingPushGift = null
    this.hear(MSG_ACTIVITY.MsgId_LotteryInfo, this.onLottery)
    this.hear(MSG_ACTIVITY.MsgId_BuyLottery, this.onTickets)
    this.hear(MSG_ACTIVITY.MsgId_PushGiftInfo, this.onPushGifts)
    this.hear(MSG_ACTIVITY.MsgId_NotifyPushGift, this.onPushGift)
    this.hear(MSG_ACTIVITY.MsgId_NotifyBuyPushGift, this.onPushGiftBought)
    this.hear(MSG_ACTIVITY.MsgId_OptionalGiftInfo, this.onChoices)
    this.hear(MSG_ACTIVITY.MsgId_SetOptionalGift, this.onChoice)
    this.hear(MSG_ACTIVITY.MsgID_LimitInfo, this.onLimitShops)
    this.hear(MSG_ACTIVITY.MsgID_LimitTimeBuy, this.onLimitBought)
    this.hear(msgID_ActivityRankInfo, this.onRanks)
    this.hear(MSG_ACTIVITY.MsgId_FreeRecruit_info, this.onFreeRecruit)
    this.hear(MSG_ACTIVITY.MsgId_OpenFreeRecruit, this.onFreeHeroSeen)
    this.hear(MSG_ACTIVITY.MsgId_GetFreeRecruit, this.onFreeHeroTaken)
    this.hear(MSG_ACTIVITY.MsgId_WheelInfo, this.onWheel)
    this.hear(MSG_ACTIVITY.MsgId_WheelDraw, this.onWheelDraw)
    this.hear(MSG_ACTIVITY.MsgID_WheelGetTimeReward, this.onWheelReward)
    app.datamodel.Get('MainLine').on(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO, this.onStage, this)
    this.timerId = app.timer.addTimer(1000, 1000, () => this.dropOldGifts())
  }

  override onRelease() {
    app.timer.delTimer(this.timerId)
  }

  /**
   * The calendar calls this after it has stored the new periods, so the checks below already judge
   * by them. The limited shops are asked for regardless of any group.
   */
  protected override askMore() {
    if (this.hasActivityOpenTime(ActivityGroup.WHEEL)) app.net.ask(new MSG_ACTIVITY.CS_LuckyWheelInfo())
    for (const [group, type] of recruitments) {
      if (this.hasActivityOpenTime(group)) app.net.ask(new CS_RECRUIT_INFO(type))
    }
    app.net.ask(new MSG_ACTIVITY.CS_LimitTimeInfo())
  }

  /** Is there something for the player's first week? */
  checkSevenActivity() {
    const isOpen = FIRST_WEEK.some(group => this.hasActivityOpenTime(group))
    // An unclaimed login prize keeps the entry alive even when none of the groups runs, but
    // nothing counts before the activity info has arrived.
    return !!this.activityInfo && (isOpen || app.datamodel.Get('Player').checkLoginPrize())
  }

  // ---- lottery

  checkLotteryActivity() {
    return sdk.isPay() && !!this.activityInfo && this.hasActivityOpenTime(ActivityGroup.LOTTERY)
  }

  /** Milliseconds until the draw. */
  getLotteryOpenTime() {
    // Without lottery info this is 0, and once the draw time has passed it goes negative, so
    // callers need to handle values below zero.
    return this.lotteryInfo ? this.lotteryInfo.t - GetServerTime() : 0
  }

  hasActiveNumber(num: number) {
    return this.activeNumber.has(num)
  }

  private onLottery(reply: MSG_ACTIVITY.SC_LotteryInfo) {
    // A reply with another state is dropped and leaves the earlier lottery data as it was.
    if (reply.stat !== 1) return
    this.lotteryInfo = reply
    // The map holds the same objects as reply.data, so a count raised through the map shows in the
    // list too.
    this.activeNumber = new Map(reply.data.map(held => [held.num, held]))
    this.sortNumbers(reply)
  }

  private onTickets({ lottery_ticket, rate }: MSG_ACTIVITY.SC_BuyLottery) {
    const info = this.lotteryInfo
    if (!info) return
    for (const num of lottery_ticket) {
      const held = this.activeNumber.get(num) ?? { num, count: 0 }
      // A number enters the list once, while its count is still 0. For tickets [7, 7] with 7 not
      // held, the first adds an entry with count 1, and the second finds it in the map and makes
      // it 2.
      if (!held.count) info.data.push(held)
      held.count++
      this.activeNumber.set(num, held)
    }
    info.rate = rate
    this.sortNumbers(info)
  }

  private sortNumbers({ data }: MSG_ACTIVITY.SC_LotteryInfo) {
    data.sort((a, b) => a.num - b.num)
    const all = Array.from({ length: LOTTERY_NUMBERS }, (_, num) => num)
    this.unActiveNumberList = all.filter(num => !this.activeNumber.has(num))
    this.emit(activityEvent.REFRESH_LOTTERY_INFO)
  }

  // ---- offers for a short time

  /** The next to end comes first. */
  getTypePushGifts(type: number) {
    const gifts = this.pushGiftInfo?.push_gift ?? []
    // The filter yields a new array, so sorting leaves the stored order alone.
    return gifts.filter(({ typ }) => typ === type).sort((a, b) => a.t - b.t)
  }

  GetEarliestPushGift(type: number) {
    return this.getTypePushGifts(type).at(0)
  }

  /** The first offer of a type that still runs. */
  getTypePushGift(type: number) {
    const now = GetServerTime()
    // Takes the first match in stored order, not the one that ends soonest. An offer whose end
    // equals the current time no longer counts.
    return this.pushGiftInfo?.push_gift.find(({ typ, t }) => typ === type && now < t) ?? null
  }

  /** It was shown, or is over. */
  forgetPushGift() {
    ActivityDataModel.waitingPushGift = null
  }

  private onPushGifts(reply: MSG_ACTIVITY.SC_PushGiftInfo) {
    // Read before the info is replaced. On the first reply it is undefined, which differs as text
    // even from an empty list, so the first reply passes the check below.
    const known = this.pushGiftInfo?.push_gift.map(({ cid }) => cid)
    this.pushGiftInfo = reply
    // After a lost connection they are told again: nobody is shown the same offers for that.
    if (String(known) === String(reply.push_gift.map(({ cid }) => cid))) return
    ActivityDataModel.waitingPushGift = this.GetEarliestPushGift(OFFERED)
    this.emit(activityEvent.REFRESH_PUSH_GIFT_INFO)
  }

  private onPushGift({ push_gift }: MSG_ACTIVITY.SC_NotifyPushGift) {
    const gifts = this.pushGiftInfo?.push_gift
    if (!gifts) return
    const at = gifts.findIndex(({ typ }) => typ === push_gift.typ)
    // One offer per type: a new one replaces the old in its place. If none is found, the index is
    // the list's length, where splice has nothing to remove and so appends.
    gifts.splice(at === -1 ? gifts.length : at, 1, push_gift)
    this.emit(activityEvent.REFRESH_PUSH_GIFT_INFO)
  }

  private onPushGiftBought({ cid, drop }: MSG_ACTIVITY.SC_NotifyBuyPushGift) {
    this.keepGifts(gift => gift.cid !== cid)
    showRewards(drop)
    this.emit(activityEvent.BUY_PUSH_GIFT, cid, drop)
  }

  private dropOldGifts() {
    const now = GetServerTime()
    // An offer stays through the exact millisecond of its end and goes at the first sweep after
    // it.
    this.keepGifts(({ t }) => t >= now)
  }

  /**
   * Shared by purchase and expiry. It returns early when every offer stays, so the sweep each
   * second emits nothing without a change. The waiting offer is held apart from the list and must
   * pass the same test, or a bought or expired one could still be shown.
   */
  private keepGifts(isKept: (gift: MSG_ACTIVITY.PushGiftItem) => boolean) {
    const info = this.pushGiftInfo
    if (!info || info.push_gift.every(isKept)) return
    info.push_gift = info.push_gift.filter(isKept)
    const { waitingPushGift } = ActivityDataModel
    if (waitingPushGift && !isKept(waitingPushGift)) this.forgetPushGift()
    this.emit(activityEvent.REFRESH_PUSH_GIFT_INFO)
  }

  // ---- the free hero

  private onStage() {
    // Asked again at each stage update until an answer is stored, provided the feature is open by
    // then.
    if (!this.freeRecruitInfo && systemOpen.Check(Feature.FREE_RECRUIT)) {
      app.net.ask(new MSG_ACTIVITY.CS_FreeRecruit_info())
    }
    this.updateFreeRecruitBadge()
  }

  private updateFreeRecruitBadge() {
    const info = this.freeRecruitInfo
    const { dup_cid } = app.datamodel.Get('MainLine')
    if (!info || !dup_cid) return
    // Without a config row the stage is infinite, so this condition cannot be met by any progress.
    const stage = tables.free_choice_cfg.get(info.cid)?.dup ?? Number.POSITIVE_INFINITY
    // With state 0 the badge is lit while fewer than three heroes were seen, whatever the stage.
    // With 2 seen it is on; with 3 it waits until dup_cid reaches the configured stage.
    const isWaiting = info.stat === 0 && (info.data.length < FREE_HEROES || dup_cid >= stage)
    app.reddot.setValue(RedDotConfig.FreeRecruit(), isWaiting ? 1 : 0)
  }

  private onFreeRecruit(reply: MSG_ACTIVITY.SC_FreeRecruit_info) {
    this.freeRecruitInfo = reply
    this.updateFreeRecruitBadge()
    this.emit(activityEvent.REFRESH_FREE_RECRUIT_INFO)
  }

  private onFreeHeroSeen({ data }: MSG_ACTIVITY.SC_OpenFreeRecruit) {
    const info = this.freeRecruitInfo
    // Passing a copy through onFreeRecruit updates the badge and tells the screens in the same way
    // as a full reply.
    if (info) this.onFreeRecruit({ ...info, data: [...info.data, data] })
  }

  /** After the last one the next is the same. */
  private onFreeHeroTaken({ cid }: MSG_ACTIVITY.SC_GetFreeRecruit) {
    const info = this.freeRecruitInfo
    // An unchanged cid sets the state to 1, which puts the badge out. A new cid keeps the state
    // and empties the seen heroes, so the count starts over.
    if (info) this.onFreeRecruit({ ...info, cid, data: [], stat: info.cid === cid ? 1 : info.stat })
  }

  // ---- lucky wheel

  GetLuckWheelCid() {
    return this.wheel.cid
  }

  GetLuckWheelDrawTime() {
    return this.wheel.times
  }

  GetLuckWheelRewardTime() {
    return this.wheel.cost
  }

  GetLuckWheelInnerRemainTimes(slot: number) {
    const inner = this.wheel.data.find(({ i }) => i === slot)
    // An unknown slot is logged and gives undefined, not 0.
    if (!inner) logger.error(format("luck wheel inner data can't find idx:{0}", slot))
    return inner?.times
  }

  private onWheel({ cid, times, cost, data }: MSG_ACTIVITY.SC_LuckWheelInfo) {
    this.wheel = { cid, times, cost, data }
    const player = app.datamodel.Get('Player')
    // The wheel info can come more than once; dropping the earlier subscription first keeps the
    // badge update from being registered twice.
    player.targetOff(this)
    player.on(playerEvent.LUCK_WHEEL_TIME, this.updateWheelBadges, this)
    this.updateWheelBadges()
  }

  private updateWheelBadges() {
    const { wheel_times } = app.datamodel.Get('Player').playerData
    // Both badges follow the tickets in hand: with 9 the single draw is lit and the tenfold one is
    // not, with 10 both are.
    app.reddot.setValue(RedDotConfig.WheelOnce(), wheel_times >= 1 ? 1 : 0)
    app.reddot.setValue(RedDotConfig.WheelTen(), wheel_times >= 10 ? 1 : 0)
    const steps = tables.wheel_award_cfg.get(this.wheel.cid)?.rewardQualify.map(([, step]) => step) ?? []
    const isDue = dueMilestone(steps, this.wheel.cost, this.wheel.times) !== undefined
    // This badge is just switched on here; onWheelReward puts it out after a claim.
    if (isDue) app.reddot.setValue(RedDotConfig.WheelTimeReward(), 1)
  }

  private onWheelDraw({ times, data }: MSG_ACTIVITY.SC_WheelDraw) {
    this.wheel.times += times
    for (const { idx, i } of data) {
      // Results with an idx other than 0 leave the inner slots alone. A slot that was hit twice in
      // one draw loses two.
      const inner = idx === 0 && this.wheel.data.find(slot => slot.i === i)
      if (inner) inner.times--
    }
    // The tickets were taken before this was told.
    this.updateWheelBadges()
  }

  private onWheelReward({ times }: MSG_ACTIVITY.SC_WheelGetTimeReward) {
    this.wheel.cost = times
    app.reddot.setValue(RedDotConfig.WheelTimeReward(), 0)
  }

  // ---- packs that the player fills himself

  private onChoices({ info }: MSG_ACTIVITY.SC_OptionalGiftInfo) {
    // Merged by pack: choices for packs that this message doesn't name stay.
    for (const gift of info) this.optionalGift.set(gift.cid, gift)
    this.emit(activityEvent.REFRESH_ACTIVITY_INFO)
  }

  private onChoice({ cid, opt_cid, opt_drop_cid }: MSG_ACTIVITY.SC_SetOptionalGift) {
    const gift = this.optionalGift.get(cid) ?? { cid, data: [] }
    this.optionalGift.set(cid, gift)
    const choice = gift.data.find(slot => slot.opt_cid === opt_cid)
    // A slot that was chosen before is overwritten, so each opt_cid keeps one entry per pack.
    if (choice) choice.opt_drop_cid = opt_drop_cid
    else gift.data.push({ opt_cid, opt_drop_cid })
    this.emit(activityEvent.REFRESH_ACTIVITY_INFO)
  }

  // ---- shops that are there for a while

  GetLimitShopInfo(oaid: number) {
    return this.limitData.find(({ cid }) => cid === oaid)
  }

  GetLimitBuyItem(id: number) {
    return this.limitData.flatMap(({ item }) => item).find(({ cid }) => cid === id) ?? null
  }

  private onLimitShops({ shop }: MSG_ACTIVITY.SC_LIMItTimeInfo) {
    // The item list may be absent in the message; the empty default gives later lookups and first
    // purchases a list to work on.
    this.limitData = shop.map(({ cid, et, item = [] }) => ({ cid, et, item }))
  }

  private onLimitBought({ cid, times, drop }: MSG_ACTIVITY.SC_LimitTimeBuy) {
    const known = this.GetLimitBuyItem(cid)
    // The lookup returns the stored object, so the sum lands in the shop itself: 2 bought before
    // and 3 now make 5. A first purchase has no entry yet and is added to the shop that its config
    // row names.
    if (known) known.times += times
    else this.GetLimitShopInfo(tables.limit_time_cfg.get(cid)?.oaid ?? 0)?.item.push({ cid, times })
    showRewards(drop)
    // After a first purchase the event carries undefined, because the item was not known before.
    this.emit(activityEvent.REFRESH_LIMIT_BUY_ITEM, known ?? undefined)
  }

  // ---- rankings

  /** The player's own place, -1 without one, and what he has. */
  GetMyActivityRank(type: ActivityRankType) {
    return this.myRankData.get(type)
  }

  /** Best first. */
  GetActivityRankList(type: ActivityRankType) {
    return this.activityRankData.get(type)
  }

  private onRanks({ cid, num, val, rankInfo }: SC_ActivityRankInfo) {
    // Own place and list are stored under the same type and replaced together, so both come from
    // one reply.
    this.myRankData.set(cid, { num, val })
    this.activityRankData.set(cid, rankInfo)
  }
}
