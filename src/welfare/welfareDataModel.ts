/*
 * Keeps what the server says of the player's sign-in, cards, packs and funds, and turns it into
 * red dots and events. beginDay sends the requests, at start and again when MsgID_ZeroUpdate
 * comes; each reply replaces the stored state, and the badges are then worked out from it. Later
 * pushes change single entries of that state. VIP gifts keep no state here: their badges follow
 * the level and gold of the player model, so they are renewed by its events.
 */
import { MsgId_ActivityInfo } from '@/activity/messages'
import { PackKind } from '@/activity/packKind'
import { app, tables } from '@/core/app'
import { DAY } from '@/core/dates'
import { addItem } from '@/core/lists'
import { logger } from '@/core/logger'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { playerEvent } from '@/player/playerEvents'
import { pushBox } from '@/ui/activities/pushBox'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'
import { GetServerTime } from '@/ui/utils/time'
import * as MSG_WELFARE from './messages'
import { FUND_TYPE, type FundInfo, PRIVILEGE_CARD, vipGiftPrice } from './rules'
import { SignInData } from './signInData'
import { WarOrderModel } from './warOrderModel'
import { welfareEvent } from './welfareEvents'

declare module '@/core/dataModel' {
  interface DataModels {
    WelFare: WelfareDataModel
  }
}

/**
 * As the `t` of a card this means that it doesn't run out. It needs its own test, because server
 * time is past -1 at any moment and the card would count as expired.
 */
const NO_END = -1

const cardBadges: Record<PRIVILEGE_CARD, string> = {
  [PRIVILEGE_CARD.P_MOON_CARD]: RedDotConfig.MoonCard(),
  [PRIVILEGE_CARD.P_LIFE_CARD]: RedDotConfig.LifeCard(),
  [PRIVILEGE_CARD.P_WEEK_CARD]: RedDotConfig.WeekCard(),
  [PRIVILEGE_CARD.P_DAY_CARD]: RedDotConfig.DayCard(),
}
/**
 * `satisfies` checks that these are card values, but not that the list is complete. A card left
 * out here would get no badge in onCards and be passed over in IsSkipAD.
 */
const cards = [1, 2, 3, 4] satisfies PRIVILEGE_CARD[]

/** Under this key the device keeps since when a player doesn't want to hear of a fund's task. */
export const fundMuteKey = (task: number) => `FundRed${task}_pid${app.datamodel.Get('Player').playerData.pid}`

/** What the player gets day by day: sign-in, privilege cards, packs, VIP gifts, funds and battle passes. */
export class WelfareDataModel extends WarOrderModel {
  static readonly event = welfareEvent

  /**
   * Undefined until the first sign-in reply, so readers must allow for that.
   */
  private signInData?: SignInData
  /**
   * Empty until the first reply, and until then no card counts as owned.
   */
  private privilegeCardData: MSG_WELFARE.PrivilegeCardInfo[] = []
  /**
   * Also grows on lookup, since GetDailyGiftData adds an entry for a pack that the server didn't
   * list.
   */
  private dailyGiftData: MSG_WELFARE.GiftItemInfo[] = []
  private fundData = new Map<number, MSG_WELFARE.FundTask>()

  override onInit() {
    super.onInit()
    const player = app.datamodel.Get('Player')
    player.on(playerEvent.VIP_LV_UPDATE, this.SetVipGiftReddot, this)
    player.on(playerEvent.MONEY_UPDATE, this.SetVipGiftReddot, this)
    this.hear(MSG_WELFARE.MsgId_SignInInfo, this.onSignInInfo)
    this.hear(MSG_WELFARE.MsgId_SignIn, this.onSigned)
    this.hear(MsgID_ZeroUpdate, this.beginDay)
    this.hear(MSG_WELFARE.msgID_PrivilegeInfo, this.onCards)
    this.hear(MSG_WELFARE.msgID_GetPrivilegeReward, this.onCardReward)
    this.hear(MSG_WELFARE.msgID_PrivilegeCardOwned, this.onCardOwned)
    this.hear(MSG_WELFARE.msgID_RestrictedMallGiftInfo, this.onPacks)
    this.hear(MSG_WELFARE.msgID_OnGiftPurchased, this.onPackBought)
    this.hear(MSG_WELFARE.msgID_FundInfo, this.onFunds)
    this.hear(MSG_WELFARE.msgID_UpdateCanFund, this.onFundTask)
    this.hear(MSG_WELFARE.msgID_UpdateSpannerFund, this.onFundTask)
    this.hear(MSG_WELFARE.msgID_GetFundReward, this.onFundReward)
    this.hear(MSG_WELFARE.msgID_FundPurchasedSuccess, this.onFundBought)
    // The handlers above are registered before these requests go out, so a reply finds its
    // listener.
    this.beginDay()
    this.SetVipGiftReddot()
    // The battle pass request isn't part of beginDay: it goes out each time activity info arrives.
    this.hear(MsgId_ActivityInfo, () => app.net.ask(new MSG_WELFARE.CS_WAR_ORDER_INFO()))
  }

  /**
   * Clears none of the stored state; the old values stay readable until the replies replace them.
   */
  private beginDay() {
    pushBox.pushViewCount = 0
    app.net.ask(new MSG_WELFARE.CS_SIGNIN_INFO())
    app.net.ask(new MSG_WELFARE.CS_PRIVILEGEINFO())
    app.net.ask(new MSG_WELFARE.CS_RESTRICTED_MALL_GIFT_INFO())
    app.net.ask(new MSG_WELFARE.CS_FUND_INFO())
  }

  // ---- sign-in

  GetSignInData() {
    return this.signInData
  }

  private onSignInInfo({ day, times }: MSG_WELFARE.SC_SIGNIN_INFO) {
    this.signInData = new SignInData(day, times)
    app.reddot.setValue(RedDotConfig.Sign(), this.signInData.isWaiting ? 1 : 0)
  }

  private onSigned({ times }: MSG_WELFARE.SC_SIGNIN) {
    if (this.signInData) this.signInData.SignDays = times
    // The badge goes out first. If the request below is sent, its reply lets onSignInInfo light it
    // again.
    app.reddot.setValue(RedDotConfig.Sign(), 0)
    // Others may wait, also in the next calendar.
    if (this.signInData?.isWaiting || times >= SignInData.SIGNIN_CIRCLE)
      app.net.ask(new MSG_WELFARE.CS_SIGNIN_INFO())
  }

  // ---- privilege cards

  GetPrivilegeCardData(card: PRIVILEGE_CARD) {
    return this.privilegeCardData.find(({ cid }) => cid === card)
  }

  /**
   * A card can be bought without an entry or once server time reaches its `t`: with t = 1000 it is
   * owned at 999 and for sale again at 1000.
   */
  IsPrivilegeCardCanBuy(card: PRIVILEGE_CARD) {
    const owned = this.GetPrivilegeCardData(card)
    return !owned || (owned.t !== NO_END && GetServerTime() >= owned.t)
  }

  IsPrivilegeCardOwened(card: PRIVILEGE_CARD) {
    return !this.IsPrivilegeCardCanBuy(card)
  }

  /** Has the card something to claim, or is it free to take? */
  IsPrivilegeCardCanReward(card: PRIVILEGE_CARD) {
    const { rechargeCid, dailyReward } = tables.vip_card.get(card)!
    if (this.IsPrivilegeCardCanBuy(card)) return rechargeCid === 0
    // card_reward is 0 until onCardReward sets it to 1. The `!` holds because a card that can't be
    // bought has an entry.
    return this.GetPrivilegeCardData(card)!.card_reward === 0 && dailyReward !== 0
  }

  /** A card may give what advertisements pay without showing them. */
  IsSkipAD() {
    return cards.some(card => this.IsPrivilegeCardOwened(card) && tables.vip_card.get(card)!.freeAd > 0)
  }

  private onCards({ info }: MSG_WELFARE.SC_PRIVILEGEINFO) {
    this.privilegeCardData = info
    // Goes through the fixed list and not through `info`, so a card without an entry gets its
    // badge set too: lit if it is free, off otherwise.
    for (const card of cards) {
      app.reddot.setValue(cardBadges[card], this.IsPrivilegeCardCanReward(card) ? 1 : 0)
    }
  }

  private onCardReward({ cid }: MSG_WELFARE.SC_GET_PRIVILEGE_CARD_REWARD) {
    const card = this.GetPrivilegeCardData(cid)
    if (card) card.card_reward = 1
    app.reddot.setValue(cardBadges[cid as PRIVILEGE_CARD], 0)
  }

  private onCardOwned({ cid, drop }: MSG_WELFARE.SC_PRIVILEGE_CARD_BUY) {
    showRewards(drop)
    // The event waits for the callback of a new request, because a newly bought card counts as not
    // owned until privilegeCardData is replaced.
    app.net.ask(new MSG_WELFARE.CS_PRIVILEGEINFO(), () => this.emit(welfareEvent.PRIVILEGE_CARD_OWNED, cid))
  }

  // ---- packs

  /** How often a pack was bought or taken. */
  GetDailyGiftData(id: number) {
    const known = this.dailyGiftData.find(({ cid }) => cid === id)
    if (known) return known
    // The new entry is stored, not just returned, so that onPackBought can write its count into it
    // and later lookups find it.
    const pack = { cid: id, num: 0 }
    this.dailyGiftData.push(pack)
    return pack
  }

  private onPacks({ data }: MSG_WELFARE.SC_RESTRICTED_MALL_GIFT_INFO) {
    // Must come before the badges, which read their counts from this list.
    this.dailyGiftData = data
    for (const { id, rechargeCid, type } of tables.activity_buy.getDataList()) {
      if (!rechargeCid && type === PackKind.DAILY_DEAL) this.setPackBadge(id)
    }
    this.emit(welfareEvent.BUY_UPDATE)
  }

  private onPackBought({ cid, times, drop }: MSG_WELFARE.SC_ON_GIFT_PURCHASED) {
    showRewards(drop)
    this.GetDailyGiftData(cid).num = times
    // The strict 0 also keeps out a pack without a table row, for which setPackBadge would fail.
    if (tables.activity_buy.get(cid)?.rechargeCid === 0) this.setPackBadge(cid)
    this.emit(welfareEvent.BUY_UPDATE)
  }

  /**
   * Lit while fewer were taken than the row allows: with times = 2, counts 0 and 1 light it and 2
   * puts it out. The id must have a table row.
   */
  private setPackBadge(id: number) {
    const isLeft = this.GetDailyGiftData(id).num < tables.activity_buy.get(id)!.times
    app.reddot.setValue(RedDotConfig.DailyGiftForFree(id), isLeft ? 1 : 0)
  }

  // ---- VIP gifts

  /** Marks the gifts that the player's gold is enough for. */
  SetVipGiftReddot() {
    const player = app.datamodel.Get('Player')
    const { vip, tre } = player.playerData
    // Level 0 has a gift too, so vip 2 checks levels 0, 1 and 2. Gold equal to the price is
    // enough: 300 lights a gift for 300, 299 doesn't.
    for (let level = 0; level <= vip; level++) {
      if (player.IsVIPGiftPurchased(level)) continue
      app.reddot.setValue(RedDotConfig.VipLv(level), tre >= vipGiftPrice(level) ? 1 : 0)
    }
  }

  // ---- funds

  /** Those that can be claimed come first, those that were claimed last. */
  GetFundsByGroup(group: FUND_TYPE): FundInfo[] {
    const funds: FundInfo[] = []
    for (const fundData of this.fundData.values()) {
      const config = tables.target_stencil.get(fundData.cid)
      if (!config) {
        logger.error('target_stenicl can not find: ', fundData.cid)
        // A task without a row has no known group, so the whole answer is empty, whichever group
        // was asked for.
        return []
      }
      if (config.group === group) funds.push({ config, fundData })
    }
    // The table id decides only between equal places. Tasks 5 (claimed), 3 (not reached) and 8 (to
    // be claimed) come out as 8, 3, 5.
    return funds.sort((a, b) => placeOf(a) - placeOf(b) || a.config.id - b.config.id)
  }

  /** What all tasks of a fund pay together. */
  GetFundCanRewardTotal(group: FUND_TYPE) {
    // Counts the first number of each drop, for claimed tasks as well; without tasks the total is
    // 0.
    const rewards = this.GetFundsByGroup(group).map(({ config }) => tables.drop_c.get(config.dropId)!.num[0])
    return rewards.reduce((sum, reward) => sum + reward, 0)
  }

  /** Only tasks of the can fund have badges. Who doesn't own it can silence them for a day. */
  SetFundReddot(fundData: MSG_WELFARE.FundTask) {
    const config = tables.target_stencil.get(fundData.cid)
    if (config?.group !== FUND_TYPE.FT_CAN_FUND) return
    const isOwned = app.datamodel.Get('Player').IsFundOwned(FUND_TYPE.FT_CAN_FUND)
    // The stored mute is read only for a player without the fund, so it loses its effect once he
    // owns it.
    const mute = isOwned ? undefined : app.storage.getJson<{ t: number }>(fundMuteKey(fundData.cid))
    // At exactly `t` plus DAY the mute is over. Without a stored entry nothing is muted.
    const isMuted = !!mute && GetServerTime() - mute.t < DAY
    const isShown = placeOf({ config, fundData }) === 0 && !isMuted
    app.reddot.setValue(RedDotConfig.CanFundCid(fundData.cid), isShown ? 1 : 0)
  }

  private onFunds({ data }: MSG_WELFARE.SC_FUND_INFO) {
    this.fundData = new Map(data.map(task => [task.cid, task]))
    for (const task of data) this.SetFundReddot(task)
  }

  private onFundTask({ quest }: MSG_WELFARE.SC_UPDATE_FUND) {
    // Stored whoever owns the fund, so that lists and totals stay current; only the badge below
    // depends on owning it.
    this.fundData.set(quest.cid, quest)
    const fund = tables.target_stencil.get(quest.cid)?.group ?? 0
    if (app.datamodel.Get('Player').IsFundOwned(fund)) this.SetFundReddot(quest)
  }

  private onFundReward({ cid }: MSG_WELFARE.SC_GET_FUND_REWARD) {
    const task = this.fundData.get(cid)
    if (!task) return
    // Changes the stored entry itself, so placeOf gives 2 from here on and the badge goes out.
    task.rwd = 1
    this.SetFundReddot(task)
  }

  /** The role may hold it already. Whoever silenced a task sees its badge now. */
  private onFundBought({ typ }: MSG_WELFARE.SC_ON_FUND_PURCHASE_SUCCESS) {
    const player = app.datamodel.Get('Player')
    player.playerData.fund ??= []
    // Ownership is noted before the badges are set, since SetFundReddot asks for it to decide
    // whether a mute counts. The event comes last, when both are done.
    addItem(player.playerData.fund, typ)
    for (const task of this.fundData.values()) this.SetFundReddot(task)
    player.emit(playerEvent.FUND_UPDATE, typ)
  }
}

/**
 * 0 can be claimed, 1 isn't reached yet, 2 is claimed. `rwd` is tested first, because a claimed
 * task has reached its target too. With numb = 10, tgt 9 gives 1 and tgt 10 gives 0. SetFundReddot
 * relies on 0 for its badge.
 */
const placeOf = ({ config, fundData: { rwd, tgt } }: FundInfo) => (rwd ? 2 : tgt >= config.numb ? 0 : 1)
