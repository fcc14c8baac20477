import type { Drop, Id, SC_Base } from '@/net/messages'

/** Rows of `shop_stencil`. */
export enum SHOP_TYPE {
  ST_BLACK = 1,
  ST_MYSTERY,
  ST_SKIN,
  ST_BATTERY,
  /** Sells what purchase boxes offer. */
  ST_COMMON,
  ST_GUILD,
}

/** One offer of a shop. */
export interface ShopItemData {
  /** Row of `shop_goods`. */
  gcid: number
  /** How often it can still be bought. */
  num: number
  /** What a purchase names. */
  id: number
  /** Percent of the list price that the player pays; absent for all of it. */
  reb?: number
}

interface Shelves {
  /** Absent while there is nothing to sell. */
  gd?: ShopItemData[]
  /** Server time of the next goods. */
  nrt: number
  num: number
  /** How often the player restocked today. */
  times: number
}

export const MsgId_ShopInfo = 111001 as Id<SC_SHOP_INFO>
export class CS_SHOP_INFO {
  mi = MsgId_ShopInfo
  constructor(public scid: SHOP_TYPE) {}
}
export interface SC_SHOP_INFO extends SC_Base, Shelves {
  scid: SHOP_TYPE
}

export const MsgID_BuyShopItem = 111003 as Id<SC_SHOP_BUY>
export class CS_SHOP_BUY {
  mi = MsgID_BuyShopItem
  constructor(
    public scid: SHOP_TYPE,
    public id: number,
    public times: number,
  ) {}
}
export interface SC_SHOP_BUY extends SC_Base {
  scid: SHOP_TYPE
  id: number
  /** How often it can still be bought. */
  num: number
  drop: Drop[]
}

export const MsgID_RefreshShop = 111005 as Id<SC_SHOP_REFRESH>
export class CS_SHOP_REFRESH {
  mi = MsgID_RefreshShop
  constructor(public scid: SHOP_TYPE) {}
}
export interface SC_SHOP_REFRESH extends SC_Base, Shelves {
  scid: SHOP_TYPE
}
