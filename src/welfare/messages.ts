import type { Drop, Id, SC_Base } from '@/net/messages'

// ---- daily sign-in

export const MsgId_SignInInfo = 116001 as Id<SC_SIGNIN_INFO>
export class CS_SIGNIN_INFO {
  mi = MsgId_SignInInfo
}
export interface SC_SIGNIN_INFO extends SC_Base {
  /** Days with a login. */
  day: number
  /** Days signed. */
  times: number
}

/** Signs the next day. */
export const MsgId_SignIn = 116003 as Id<SC_SIGNIN>
export class CS_SIGNIN {
  mi = MsgId_SignIn
}
export interface SC_SIGNIN extends SC_Base {
  times: number
  drop: Drop[]
}

// ---- privilege cards

export interface PrivilegeCardInfo {
  /** A `PRIVILEGE_CARD`. */
  cid: number
  /** 1 once today's reward was claimed. */
  card_reward: number
  /** Its end in server ms, −1 for none. */
  t: number
}

export const msgID_PrivilegeInfo = 101041 as Id<SC_PRIVILEGEINFO>
export class CS_PRIVILEGEINFO {
  mi = msgID_PrivilegeInfo
}
export interface SC_PRIVILEGEINFO extends SC_Base {
  info: PrivilegeCardInfo[]
}

export const msgID_GetPrivilegeReward = 101043 as Id<SC_GET_PRIVILEGE_CARD_REWARD>
export class CS_GET_PRIVILEGE_CARD_REWARD {
  mi = msgID_GetPrivilegeReward
  constructor(public cid: number) {}
}
export interface SC_GET_PRIVILEGE_CARD_REWARD extends SC_Base {
  cid: number
  drop: Drop[]
}

/** A card was bought, or a free one taken. */
export const msgID_PrivilegeCardOwned = 122010 as Id<SC_PRIVILEGE_CARD_BUY>
export interface SC_PRIVILEGE_CARD_BUY extends SC_Base {
  cid: number
  drop: Drop[]
}

/** Takes a free card; it comes as a push. */
export const msgID_PurchasePrivilegeCard = 122027 as Id<SC_Base>
export class CS_PURCHASE_PRIVILEGE_CARD {
  mi = msgID_PurchasePrivilegeCard
  constructor(public cid: number) {}
}

// ---- packs

export interface GiftItemInfo {
  /** Row of `activity_buy`. */
  cid: number
  /** How often it was bought or taken. */
  num: number
}

export const msgID_RestrictedMallGiftInfo = 116015 as Id<SC_RESTRICTED_MALL_GIFT_INFO>
export class CS_RESTRICTED_MALL_GIFT_INFO {
  mi = msgID_RestrictedMallGiftInfo
}
export interface SC_RESTRICTED_MALL_GIFT_INFO extends SC_Base {
  data: GiftItemInfo[]
}

/** A pack was bought or taken. */
export const msgID_OnGiftPurchased = 116006 as Id<SC_ON_GIFT_PURCHASED>
export interface SC_ON_GIFT_PURCHASED extends SC_Base {
  cid: number
  /** How often by now. */
  times: number
  drop: Drop[]
}

/** Takes a free pack; it comes as a push. */
export const msgID_GiftPurchaseForFree = 116017 as Id<SC_Base>
export class CS_GIFT_PURCHASE_FREE {
  mi = msgID_GiftPurchaseForFree
  constructor(public cid: number) {}
}

// ---- battle passes

export interface WarOrderInfo {
  /** A `WAR_ORDER_TYPE`. */
  cid: number
  /** Experience within the level. */
  exp: number
  lv: number
  /** 1 once the paid track was bought. */
  stat: number
  /** Rows of `zhan_prize_cfg` whose free reward was claimed. */
  normal: number[]
  /** Those whose paid reward was claimed. */
  advanced: number[]
  /** End of its period in server ms. */
  t: number
  /** Levels bought so far, which set the price of the next. */
  lv_buy_times: number
}

/** As it travels. */
export type WarOrderData = Omit<WarOrderInfo, 'normal' | 'advanced'> &
  Partial<Pick<WarOrderInfo, 'normal' | 'advanced'>>

export const msgID_WarOrderInfo = 154001 as Id<SC_WAR_ORDER_INFO>
export class CS_WAR_ORDER_INFO {
  mi = msgID_WarOrderInfo
}
export interface SC_WAR_ORDER_INFO extends SC_Base {
  data: WarOrderData[]
}

/** The paid track was bought. */
export const msgID_OnWarOrderPurchased = 154002 as Id<SC_ON_WAR_ORDER_PURCHASED>
export interface SC_ON_WAR_ORDER_PURCHASED extends SC_Base {
  cid: number
}

/** Claims all that the pass has reached. */
export const msgID_GetWarOrderReward = 154003 as Id<SC_REWARD_WARORDER>
export class CS_REWARD_WARORDER {
  mi = msgID_GetWarOrderReward
  constructor(public cid: number) {}
}
export interface SC_REWARD_WARORDER extends SC_Base {
  data: WarOrderData
  drop: Drop[]
}

export const msgID_PurchaseWarOrderLv = 154005 as Id<SC_PURCHASE_WARORDER_LV>
export class CS_PURCHASE_WARORDER_LV {
  mi = msgID_PurchaseWarOrderLv
  constructor(
    public cid: number,
    /** Number of levels. */
    public lv: number,
  ) {}
}
export interface SC_PURCHASE_WARORDER_LV extends SC_Base {
  cid: number
  lv_buy_times: number
}

// ---- funds

/** A task that a fund pays for. */
export interface FundTask {
  /** Row of `target_stencil`. */
  cid: number
  tgt: number
  /** 1 once its reward was claimed. */
  rwd: number
}

export const msgID_FundInfo = 108009 as Id<SC_FUND_INFO>
export class CS_FUND_INFO {
  mi = msgID_FundInfo
}
export interface SC_FUND_INFO extends SC_Base {
  data: FundTask[]
}

export const msgID_GetFundReward = 108011 as Id<SC_GET_FUND_REWARD>
export class CS_GET_FUND_REWARD {
  mi = msgID_GetFundReward
  constructor(public cid: number) {}
}
export interface SC_GET_FUND_REWARD extends SC_Base {
  group: number
  cid: number
  drop: Drop[]
}

/** A task of a fund changed; each fund has its own push. */
export const msgID_UpdateCanFund = 108008 as Id<SC_UPDATE_FUND>
export const msgID_UpdateSpannerFund = 108010 as Id<SC_UPDATE_FUND>
export interface SC_UPDATE_FUND extends SC_Base {
  quest: FundTask
}

export const msgID_FundPurchasedSuccess = 122006 as Id<SC_ON_FUND_PURCHASE_SUCCESS>
export interface SC_ON_FUND_PURCHASE_SUCCESS extends SC_Base {
  /** A `FUND_TYPE`. */
  typ: number
}
