import type { Drop, SC_Base } from '@/net/messages'

export enum SHOP_TYPE {
  ST_BLACK = 1,
  ST_MYSTERY,
  ST_SKIN,
  ST_BATTERY,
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

/** What others ask of the shop model. */
export interface ShopOffers {
  /** The first offer that sells the item. */
  GetShopItemData(shop: SHOP_TYPE, itemCid: number): ShopItemData | null | undefined
}

export const MsgID_BuyShopItem = 111003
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
  num: number
  drop: Drop[]
}
