import type { Drop, Id, SC_Base } from '@/net/messages'

/** Start and end in server ms; an end of −1 is none. */
export type Period = [start: number, end: number]

// ---- activities

/** How far the player is with one row of `operating_activities_prize`. */
export interface Active {
  cid: number
  tgt: number
  /** 1 once the reward was claimed. */
  rwd: number
  /** How often a row with a price can still be bought. */
  single_buy: number
}

/** An activity begins again, with rows of its own. */
export interface NewRoundActive {
  /** Row of `operating_activities`. */
  cid: number
  /** Counts from 0. */
  round: number
  data: Active[]
  t: Period
}

/** All that runs now: its rows, and window and round by row of `operating_activities`. */
export const MsgId_ActivityInfo = 122001 as Id<SC_ActivityInfo>
export class CS_ActivityInfo {
  mi = MsgId_ActivityInfo
}
export interface SC_ActivityInfo extends SC_Base {
  act: Active[]
  t: Record<string, Period>
  round: Record<string, number>
}

/** The player came further with a row. */
export const MsgId_NotifyActivityUpdateData = 122002 as Id<SC_NotifyActivityUpdateData>
export interface SC_NotifyActivityUpdateData extends SC_Base {
  act: Active
}

/** Claims a row, or buys one that has a price. */
export const MsgId_ActivityGetReward = 122003 as Id<SC_ActivityGetReward>
export class CS_ActivityGetReward {
  mi = MsgId_ActivityGetReward
  constructor(public cid: number) {}
}
export interface SC_ActivityGetReward extends SC_Base {
  cid: number
  drop: Drop[]
  /** The row as it is now; absent when it is gone. */
  act?: Active
  new_round?: NewRoundActive
}

/** Shows in passing how far the player is with a row. */
export const MsgId_NotifyPushActivity = 122020 as Id<SC_NotifyPushActivity>
export interface SC_NotifyPushActivity extends SC_Base {
  cid: number
}

// ---- shops that are there for a while

export interface LimitShopItem {
  /** Row of `limit_time_cfg`. */
  cid: number
  /** How often it was bought. */
  times: number
}

export interface LimitShopInfo {
  /** The shop's activity. */
  cid: number
  et: Period
  item: LimitShopItem[]
}

export const MsgID_LimitInfo = 122009 as Id<SC_LIMItTimeInfo>
export class CS_LimitTimeInfo {
  mi = MsgID_LimitInfo
}
export interface SC_LIMItTimeInfo extends SC_Base {
  shop: (Omit<LimitShopInfo, 'item'> & Partial<Pick<LimitShopInfo, 'item'>>)[]
}

export const MsgID_LimitTimeBuy = 122011 as Id<SC_LimitTimeBuy>
export class CS_LimitTimeBuy {
  mi = MsgID_LimitTimeBuy
  constructor(
    public cid: number,
    public times: number,
  ) {}
}
export interface SC_LimitTimeBuy extends SC_Base {
  cid: number
  /** How many were bought now. */
  times: number
  drop: Drop[]
}

// ---- packs that the player fills himself

export interface SelectItem {
  /** A slot of the pack: one of its drops. */
  opt_cid: number
  /** The item that was chosen from it. */
  opt_drop_cid: number
}

export interface GiftItem {
  /** Row of `activity_buy`. */
  cid: number
  data: SelectItem[]
}

export const MsgId_OptionalGiftInfo = 116021 as Id<SC_OptionalGiftInfo>
export class CS_OptionalGiftInfo {
  mi = MsgId_OptionalGiftInfo
}
export interface SC_OptionalGiftInfo extends SC_Base {
  info: GiftItem[]
}

export const MsgId_SetOptionalGift = 116023 as Id<SC_SetOptionalGift>
export class CS_SetOptionalGift implements SelectItem {
  mi = MsgId_SetOptionalGift
  constructor(
    public cid: number,
    public opt_cid: number,
    public opt_drop_cid: number,
  ) {}
}
export interface SC_SetOptionalGift extends SC_Base, SelectItem {
  cid: number
}

// ---- offers for a short time

export interface PushGiftItem {
  typ: number
  /** Row of `push_gift`. */
  cid: number
  /** Its end in server ms. */
  t: number
}

export const MsgId_PushGiftInfo = 122023 as Id<SC_PushGiftInfo>
export class CS_PushGiftInfo {
  mi = MsgId_PushGiftInfo
}
export interface SC_PushGiftInfo extends SC_Base {
  push_gift: PushGiftItem[]
}

/** A new offer; it takes the place of the last one of its type. */
export const MsgId_NotifyPushGift = 122016 as Id<SC_NotifyPushGift>
export interface SC_NotifyPushGift extends SC_Base {
  push_gift: PushGiftItem
}

export const MsgId_NotifyBuyPushGift = 122018 as Id<SC_NotifyBuyPushGift>
export interface SC_NotifyBuyPushGift extends SC_Base {
  cid: number
  drop: Drop[]
}

// ---- the free hero

export interface FreeRecruitSlot {
  idx: number
  drop: Drop[]
}

export const MsgId_FreeRecruit_info = 104001 as Id<SC_FreeRecruit_info>
export class CS_FreeRecruit_info {
  mi = MsgId_FreeRecruit_info
}
export interface SC_FreeRecruit_info extends SC_Base {
  /** Row of `free_choice_cfg`. */
  cid: number
  /** 1 once the last one was taken. */
  stat: number
  /** The opened slots. */
  data: FreeRecruitSlot[]
}

export const MsgId_OpenFreeRecruit = 104003 as Id<SC_OpenFreeRecruit>
export class CS_OpenFreeRecruit {
  mi = MsgId_OpenFreeRecruit
  constructor(public idx: number) {}
}
export interface SC_OpenFreeRecruit extends SC_Base {
  data: FreeRecruitSlot
}

export const MsgId_GetFreeRecruit = 104005 as Id<SC_GetFreeRecruit>
export class CS_GetFreeRecruit {
  mi = MsgId_GetFreeRecruit
  constructor(public idx: number) {}
}
export interface SC_GetFreeRecruit extends SC_Base {
  idx: number
  /** The next one; the same as before after the last. */
  cid: number
  drop: Drop[]
}

// ---- lottery

export interface LotteryBuyInfo {
  /** 0 to 999. */
  num: number
  /** How many tickets hold it. */
  count: number
}

export const MsgId_LotteryInfo = 113001 as Id<SC_LotteryInfo>
export class CS_LotteryInfo {
  mi = MsgId_LotteryInfo
}
export interface SC_LotteryInfo extends SC_Base {
  /** Number of the draw. */
  issue: number
  /** What can be won. */
  pri: number
  /** The draw, in server ms. */
  t: number
  /** Chance to win, in hundredths of a percent. */
  rate: number
  data: LotteryBuyInfo[]
  /** 1 while it runs. */
  stat: number
}

export const MsgId_BuyLottery = 113003 as Id<SC_BuyLottery>
export class CS_BuyLottery {
  mi = MsgId_BuyLottery
  /** Takes a number of tickets. */
  constructor(public num: number) {}
}
export interface SC_BuyLottery extends SC_Base {
  /** The numbers drawn, each as often as it came. */
  lottery_ticket: number[]
  rate: number
}

// ---- lucky wheel

export interface InnerRewardInfo {
  /** Slot of the inner ring. */
  i: number
  /** How often it can still be hit. */
  times: number
}

export interface WheelReward {
  /** 0 for the inner ring. */
  idx: number
  i: number
}

export const MsgId_WheelInfo = 122029 as Id<SC_LuckWheelInfo>
export class CS_LuckyWheelInfo {
  mi = MsgId_WheelInfo
}
export interface SC_LuckWheelInfo extends SC_Base {
  /** Row of `wheel_award_cfg`. */
  cid: number
  /** Draws so far. */
  times: number
  /** Draws up to which their rewards were claimed. */
  cost: number
  data: InnerRewardInfo[]
}

export const MsgId_WheelDraw = 122031 as Id<SC_WheelDraw>
export class CS_WheelDraw {
  mi = MsgId_WheelDraw
  constructor(public times: number) {}
}
export interface SC_WheelDraw extends SC_Base {
  times: number
  data: WheelReward[]
  drop: Drop[]
}

export const MsgID_WheelGetTimeReward = 122033 as Id<SC_WheelGetTimeReward>
export class CS_WheelGetTimeReward {
  mi = MsgID_WheelGetTimeReward
}
export interface SC_WheelGetTimeReward extends SC_Base {
  /** Draws up to which rewards are claimed now. */
  times: number
  drop: Drop[]
}
