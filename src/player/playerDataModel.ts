/*
 * Holds the role of the logged-in player and keeps it in step with the server. The login hands
 * over the whole record; from then on the handlers registered in `onInit` patch it, refresh the
 * red dots that depend on the change and emit player events. Screens read the record directly or
 * through the query methods, which weigh it against the config tables and the server clock. The
 * refill times of counters are kept beside the role and are asked for again once they are over.
 */
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { GameEvent } from '@/core/gameEvent'
import { addItem } from '@/core/lists'
import { logger } from '@/core/logger'
import * as MSG_LOGIN from '@/net/loginMessages'
import { type Drop, MsgId_Recheck, type SC_Recheck } from '@/net/messages'
import { SDK, sdk } from '@/net/sdk'
import { RedDotConfig } from '@/ui/redDotConfig'
import * as MSG_BAG from './bag/messages'
import * as MSG_BATTLE from './mainLine/messages'
import * as MSG_PLAYER from './messages'
import { updateFirstChargeBadge, updateLoginPrizeBadge, updateTowerBadge } from './playerBadges'
import { fieldEvents, passEvents, playerEvent } from './playerEvents'
import { enhancedFirstCharge, FirstGiftState, firstGiftState, firstScoreReward, nextDupReward } from './rules'

/**
 * Merges into the model registry's types, so that `app.datamodel.Get('Player')` is typed as this
 * class.
 */
declare module '@/core/dataModel' {
  interface DataModels {
    Player: PlayerDataModel
  }
}

/** The fighting force rose. */
export interface FFData {
  /**
   * How much it rose, above 0, while `curFF` is the force after the rise: 1200 to 1500 gives 300
   * and 1500.
   */
  offset: number
  curFF: number
}

/** Counters that refill over time. */
export enum ReviveType {
  /** All of them. */
  INIT = 0,
  ENDLESS_TIMES = 13,
  ENERGY = 21,
}

const LAST_LOGIN_PRIZE = 7
const FIRST_GIFT_DAYS = [1, 2, 3]
const DEFAULT_HEAD = '0'
const FIRST_RELIC_REWARD = 10

/** What the platform wants to know of the role: its names by ours. */
const platformFields = {
  pid: 'pid',
  name: 'player_name',
  mny: 'coin',
  tre: 'diamond',
  vip: 'vip',
  ff: 'ff',
  ct: 'creator_role_time',
} as const
type PlatformField = keyof typeof platformFields

/** The role as the server knows it. Its values change by the server's messages only. */
export class PlayerDataModel extends DataModel {
  static readonly event = playerEvent

  /** Absent until the login. */
  playerData!: MSG_LOGIN.PlayerInfo
  /**
   * Empty until the server answers the request made at login.
   */
  receiveTimeData: MSG_LOGIN.RecoverTimeData[] = []

  override onInit() {
    this.hear(MSG_LOGIN.MsgId_UpdateRole, this.onUpdateRole)
    this.hear(MSG_LOGIN.MsgId_NotifyReceiveTime, this.onRecoverTime)
    this.hear(MSG_LOGIN.MsgId_ReName, this.onRename)
    this.hear(MSG_LOGIN.MsgId_RecoverTime, this.onRecoverTimes)
    this.hear(MsgId_Recheck, this.onRecheck)
    this.hear(MSG_LOGIN.MsgID_ChangeHeadIcon, this.onChangeHead)
    this.hear(MSG_BATTLE.MsgId_DupReward, this.onDupReward)
    this.hear(MSG_BAG.MsgId_GetSupplyBoxScoreReward, this.onScoreReward)
    this.hear(MSG_PLAYER.msgID_VIP_BUY, this.onVipGift)
    this.hear(MSG_PLAYER.MsgId_LoginSignin, this.onLoginPrize)
    this.hear(MSG_PLAYER.MsgId_NotifyFirstCharge, this.onFirstCharge)
    this.hear(MSG_PLAYER.MsgId_NotifyEnhancedFirstRecharge, this.onEnhancedFirstCharge)
    this.hear(MSG_PLAYER.MsgId_FirstGift, this.onFirstGift)
  }

  /** Takes the role of the login. */
  initPlayerData(role: MSG_LOGIN.PlayerInfo) {
    // Set before all else, because `tellPlatform` and `adoptAvatar` below read the role from here.
    // The same object, not a copy, is handed to the protocol.
    this.playerData = role
    app.user_storage.setUser(`${role.pid}0.1`)
    Object.assign(app.net.Protocol, { key: role.key, role })
    updateLoginPrizeBadge(role)
    this.askRecoverTimes()
    updateTowerBadge(role)
    updateFirstChargeBadge(role)
    for (const field of Object.keys(platformFields) as PlatformField[]) this.tellPlatform(field)
    // The platform may not know the picture yet; then the adoption waits for its event, once.
    if (sdk.getAvatarUrl()) this.adoptAvatar()
    else sdk.once(SDK.event.AVATAR, this.adoptAvatar, this)
  }

  HasGuild() {
    // A `legion` of 0 means that the role is in no guild.
    return this.playerData.legion > 0
  }

  IsVIPGiftPurchased(level: number) {
    // The list may be absent until something is bought, which counts as not purchased.
    return !!this.playerData.vgift?.includes(level)
  }

  IsFundOwned(kind: number) {
    return !!this.playerData.fund?.includes(kind)
  }

  // ---- rewards

  /** Is the last of the login prizes still to be had? */
  checkLoginPrize() {
    return !this.playerData.loginprize?.includes(LAST_LOGIN_PRIZE)
  }

  /** The next first-purchase offer, 0 when all are bought. */
  getFirstChargeId() {
    const bought = this.playerData.first_recharge ?? []
    // Table order decides which offer is next. Rows of another type are skipped, so with offers 1
    // (type 1) and 9 (type 2) the result is 0 as soon as 1 is bought.
    const offer = tables.first_recharge
      .getDataList()
      .find(({ id, type }) => type === 1 && !bought.includes(id))
    return offer?.id ?? 0
  }

  /** Has the enhanced first purchase still something to give? */
  check_enhanced_first_recharge() {
    const offer = enhancedFirstCharge()
    if (!offer) return false
    const bought = this.enhancedPurchase()
    // An offer not yet bought still has everything to give. After the purchase each drop stands
    // for one draw: with three drops, two draws give true and three give false.
    return !bought || bought.draw.length < offer.dropId.length
  }

  /**
   * Judged by the server's clock, not the device's, so `app.serverData` must exist before this is
   * called.
   */
  check_receive_enhanced_first_recharge(day: number) {
    return firstGiftState(this.enhancedPurchase(), day, app.serverData.GetTime())
  }

  /** Is the first purchase on offer? */
  checkFirstOpen() {
    // Where the platform takes no payments, nothing is on offer, whatever the role has bought.
    if (!sdk.isPay()) return false
    // Days count as open until they are drawn. That includes an enhanced offer that was never
    // bought, as its days are not DRAWN either.
    return (
      this.getFirstChargeId() !== 0 ||
      FIRST_GIFT_DAYS.some(day => this.check_receive_enhanced_first_recharge(day) !== FirstGiftState.DRAWN)
    )
  }

  update_enhanced_first_recharge_reddot() {
    // The city asks for it once there is a clock.
    if (!app.serverData) return
    // Each day has its own dot, and only a day that can be drawn now lights it; drawn days and
    // days to come show 0.
    for (const day of FIRST_GIFT_DAYS) {
      const isReady = this.check_receive_enhanced_first_recharge(day) === FirstGiftState.READY
      app.reddot.setValue(RedDotConfig.FirstChargeDayTab(day), isReady ? 1 : 0)
    }
  }

  /** The score reward claimed last, 0 for none. */
  GetCheskBoxScoreCid(kind: number) {
    // `key` is the kind and `val` the reward. `onScoreReward` overwrites the entry of a kind, so
    // the one found is the latest claim.
    return this.playerData.score_cid?.find(({ key }) => key === kind)?.val ?? 0
  }

  GetSupplyBoxDefaultCid() {
    return firstScoreReward(MSG_BAG.CHEST_SCORE)
  }

  /** The next main-line reward, 0 when all are claimed. */
  GetCurrentDupReward() {
    return nextDupReward(this.playerData.dup_reward)
  }

  // ---- counters that refill

  /** When the next one is there, in server ms; 0 when unknown. */
  get_receive_time(kind: ReviveType) {
    return this.receiveTimeData.find(({ typ }) => typ === kind)?.t ?? 0
  }

  /** Milliseconds until then. Once they are over, the server is asked for the next time. */
  get_receive_time_countdown(kind: ReviveType) {
    const time = this.get_receive_time(kind)
    // Unknown is not the same as over: it gives 0 and sends no request.
    if (time <= 0) return 0
    const left = app.serverData.GetElapseTime(time)
    // Each call after the time is over asks again, so a screen that polls this keeps asking until
    // a later time arrives.
    if (left <= 0) this.askRecoverTimes()
    // Not cut off at 0: one hour too late gives -3600000, and callers must expect negative values.
    return left
  }

  private askRecoverTimes() {
    app.net.ask(new MSG_LOGIN.CS_RecoverTime())
  }

  /** Whoever hears of it asks again when a time is over, and a server whose clock is behind has no other one yet. */
  private onRecoverTimes({ data }: MSG_LOGIN.SC_ReceiveTime) {
    // Compares by content, the order of the rows included, and has to happen before the old list
    // is replaced in the next step.
    const isKnown = JSON.stringify(data) === JSON.stringify(this.receiveTimeData)
    this.receiveTimeData = data
    // INIT stands for all counters, since the list is not searched for the ones that changed.
    if (!isKnown) this.emit(playerEvent.RECEIVE_TIME_UPDATE, ReviveType.INIT)
  }

  private onRecoverTime({ typ, t }: MSG_LOGIN.SC_NotifyReceiveTime) {
    // Changes only counters that are already listed. A kind that is not there is neither added nor
    // announced.
    for (const counter of this.receiveTimeData) {
      if (counter.typ !== typ) continue
      counter.t = t
      this.emit(playerEvent.RECEIVE_TIME_UPDATE, typ)
    }
  }

  // ---- the role's fields

  private onUpdateRole({ pvo }: MSG_LOGIN.SC_UpdateRole) {
    // An update ahead of the login can be dropped, because the login brings the whole record.
    if (!this.playerData) return
    // Fields are applied one by one in the order of the message, so a listener to the event of an
    // early field still sees the old values of later ones.
    for (const [field, value] of Object.entries(pvo)) this.update(field, value)
  }

  private update(field: string, value: unknown) {
    const role = this.playerData as PlayerInfoFields
    // The record itself, not its type, decides what belongs to the role. Other fields are never
    // stored: those of battle passes are passed on with their name, the rest are only logged.
    if (!Object.hasOwn(role, field)) {
      const event = passEvents[field]
      if (event) this.emit(event, field, value)
      else logger.error('属性未定义: ', field)
      return
    }
    // Read before the overwrite, since the rise in force is the difference of the two. The new
    // value is then stored before any event or badge, because those read it from the record.
    const old = role[field]
    role[field] = value
    if (field === 'ff') this.tellForce(Number(value) - Number(old))
    if (field === 'score_cid') checkScores(value as MSG_LOGIN.NumMap[])
    // Joining and leaving a guild share one field, so the value picks the event: 12 gives
    // GUILD_ENTER, 0 gives GUILD_EXIT.
    const event = field === 'legion' ? guildEvent(value) : fieldEvents[field]
    if (event) this.emit(event, value)
    if (field === 'day') updateLoginPrizeBadge(this.playerData)
    if (field === 'endless_times') updateTowerBadge(this.playerData)
    if (field === 'first_recharge' || field === 'enhanced_first_recharge') this.firstChargeChanged()
    if (field in platformFields) this.tellPlatform(field as PlatformField)
  }

  private tellForce(offset: number) {
    // Only a rise is announced this way; a fall or an equal value still sends FF_UPDATE.
    if (offset <= 0) return
    app.gameEvent.emit(GameEvent.UPDATE_FF, { offset, curFF: this.playerData.ff } satisfies FFData)
  }

  private tellPlatform(field: PlatformField) {
    sdk.UpdateRoleInfo(platformFields[field], this.playerData[field])
  }

  private onRecheck(reply: SC_Recheck) {
    if (!this.playerData) return
    // A reply without a key keeps the present one, and the protocol is then set to whichever key
    // the role holds.
    if (reply.key) this.playerData.key = reply.key
    app.net.Protocol.key = this.playerData.key
  }

  private onRename({ change_name_free, change_name_times, name }: MSG_LOGIN.SC_ReName) {
    // Picks out the three fields so that nothing else of the reply ends up in the role.
    Object.assign(this.playerData, { change_name_free, change_name_times, name })
    this.emit(playerEvent.NAME_UPDATE, name)
  }

  /** The platform's picture replaces the default head and an older picture, never a chosen partner. */
  private adoptAvatar() {
    const avatar = sdk.getAvatarUrl()
    const { head_pic } = this.playerData
    if (!avatar || avatar === head_pic) return
    // A head of '0' or one with 'http' in it may be replaced; a partner's id such as '1001' stops
    // here.
    if (head_pic !== DEFAULT_HEAD && !head_pic.includes('http')) return
    // Only asks. The record changes when the server's answer reaches `onChangeHead`.
    app.net.ask(new MSG_LOGIN.CS_ChangeHead(avatar))
  }

  private onChangeHead({ head_pic }: MSG_LOGIN.SC_ChangeHead) {
    this.playerData.head_pic = head_pic
    this.emit(playerEvent.HEAD_UPDATE, head_pic)
  }

  // ---- claims and purchases: the role may hold already what they tell

  private onDupReward(reply: MSG_BATTLE.SC_DupReward) {
    this.playerData.dup_reward = reply.dup_reward
    this.emit(playerEvent.DUP_REWARD_UPDATE)
  }

  private onScoreReward(reply: MSG_BAG.SC_GET_SUPPLY_SCORE_REWARD) {
    // A role without any claim may lack the list, so it is created before it is searched.
    this.playerData.score_cid ??= []
    const claimed = this.playerData.score_cid
    const last = claimed.find(({ key }) => key === reply.typ)
    if (last) last.val = reply.cid
    else claimed.push({ key: reply.typ, val: reply.cid })
    this.emit(playerEvent.SUPPLYBOX_CID)
  }

  private onVipGift(reply: MSG_PLAYER.SC_VIP_BUY) {
    this.playerData.vgift ??= []
    addItem(this.playerData.vgift, reply.vip)
    app.reddot.setValue(RedDotConfig.VipLv(reply.vip), 0)
  }

  private onLoginPrize(reply: MSG_PLAYER.SC_LoginSignin) {
    // The reply lists all claimed days, so it replaces the old list instead of being added to it.
    this.playerData.loginprize = reply.loginprize
    updateLoginPrizeBadge(this.playerData)
    this.emit(playerEvent.LOGIN_PRIZE_UPDATE)
  }

  private onFirstCharge(reply: MSG_PLAYER.SC_NotifyFirstCharge) {
    this.playerData.first_recharge ??= []
    addItem(this.playerData.first_recharge, reply.cid)
    // The drops are not stored here; they only travel with the event for whoever shows them.
    this.emit(playerEvent.UPDATE_FIRST_RECHARGE, reply.cid, reply.drop)
  }

  private onEnhancedFirstCharge({ cid, bt }: MSG_PLAYER.SC_NotifyEnhancedFirstRecharge) {
    this.playerData.enhanced_first_recharge ??= []
    const bought = this.playerData.enhanced_first_recharge
    // A purchase already known is left alone, as a fresh entry would start with no drawn days.
    if (!bought.some(offer => offer.cid === cid)) bought.push({ cid, bt, draw: [] })
    this.firstChargeChanged()
  }

  private onFirstGift({ cid, day, drop }: MSG_PLAYER.SC_FirstGift) {
    const offer = this.playerData.enhanced_first_recharge?.find(offer => offer.cid === cid)
    // Without a matching purchase no day is noted, but the drops are still announced below.
    if (offer) addItem(offer.draw, day)
    this.firstChargeChanged(drop)
  }

  /**
   * Shared by purchase, draw and role update. Only a draw passes `drop`, so listeners must cope
   * without it. The red dots are set first and are up to date when the event arrives.
   */
  private firstChargeChanged(drop?: Drop[]) {
    updateFirstChargeBadge(this.playerData)
    this.update_enhanced_first_recharge_reddot()
    this.emit(playerEvent.UPDATE_ENHANCED_FIRST_RECHARGE, drop)
  }

  /**
   * Undefined as long as the enhanced offer is not bought, which `check_enhanced_first_recharge`
   * and `firstGiftState` both have to handle.
   */
  private enhancedPurchase() {
    const id = enhancedFirstCharge()?.id
    return this.playerData.enhanced_first_recharge?.find(({ cid }) => cid === id)
  }
}

/** A reward of the relic draws can't be the last one of the chests. */
function checkScores(claimed: MSG_LOGIN.NumMap[]) {
  // Only logs the mix-up; the list is stored and announced as it came.
  if (claimed.some(({ key, val }) => key === MSG_BAG.CHEST_SCORE && val === FIRST_RELIC_REWARD)) {
    logger.error('sc_update_role 领取的积分宝箱编号等于10!')
  }
}

/**
 * Lets `update` reach fields by names that are known only at run time.
 */
type PlayerInfoFields = MSG_LOGIN.PlayerInfo & Record<string, unknown>

const guildEvent = (guild: unknown) => (guild ? playerEvent.GUILD_ENTER : playerEvent.GUILD_EXIT)
