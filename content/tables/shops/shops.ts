/*
 * Describes the shops and what each one sells. A shop row is a set of shared defaults plus its own
 * restocking values, and its goods come from short lists that sell expands into full rows. Goods
 * point to their shop by its id, so the first argument of sell has to match a row of shop_stencil.
 * One shop may have several lists, for instance when it takes two currencies.
 */
import { CurrencyType } from '@/config/currencyType'
import * as goods from '@/config/goods'
import type { Row } from '@/config/schema'
import { typeOf } from '../../drops'
import { range, type Tables } from '../../rows'

/**
 * Defaults for a shop row, spread first so that a shop can override them. There is none for
 * refresh_time, so each shop sets its own. The spread is shallow: shops that keep
 * refresh_cost_value share one array.
 */
const shop = {
  refresh_cost_type: CurrencyType.GOLD,
  refresh_cost_cid: 0,
  refresh_cost_value: [0],
  refresh_times: 0,
  size: -1,
  function_open: 0,
  buy_time: -1,
}

/** Goods of a shop: how often a player may buy them before it restocks, and with whom they take turns on the shelf. */
type Offer = [item: number, num: number, price: number, limit: number, turns?: number]

/**
 * An id is firstId plus the place in the list, so inserting an offer in the middle renumbers those
 * after it, and a list must end before the next one's firstId. The cash list of shop 1 fills
 * 1300110 to 1300113 and the next starts at 1300114, so it has no room to grow. The limit goes
 * into both times_period and buy_limit, and offers without turns get group 0. Of the currency only
 * its type reaches the row.
 */
const sell = (shop_cid: number, currency: number, firstId: number, offers: Offer[]): Row<'shop_goods'>[] =>
  offers.map(([item_cid, item_num, price, times_period, group = 0], i) => ({
    id: firstId + i,
    main_level: 0,
    shop_cid,
    item_type: typeOf(item_cid),
    item_cid,
    item_num,
    times_period,
    buy_limit: times_period,
    price_type: [typeOf(currency)],
    exchange_cid: 0,
    price_value: [[price]],
    rate: 100,
    group,
  }))

/**
 * Relic and luxury relic tickets stand twice in shop 5, as 1300405 and 1300406 and again as
 * 1300505 and 1300506, so a new price has to go into both lists. The mythic relics of the guild
 * shop take ids 1300708 to 1300718 and all share group 1.
 */
export const tables: Tables = {
  shop_stencil: [
    { ...shop, id: 1, refresh_time: [0, 12], refresh_cost_value: [0, 100], refresh_times: 2 },
    { ...shop, id: 2, refresh_time: [0] },
    { ...shop, id: 3, refresh_time: [-1], size: 12 },
    { ...shop, id: 4, refresh_time: [-1] },
    { ...shop, id: 5, refresh_time: [-1] },
    { ...shop, id: 6, refresh_time: [1], size: 12 },
    { ...shop, id: 7, refresh_time: [1], size: 12 },
  ],

  shop_goods: [
    // black market
    ...sell(1, goods.gold, 1300100, [
      [goods.recruitTicket, 1, 80, 2],
      [goods.can, 100, 90, 2, 1],
      [goods.wrench, 200, 90, 2, 2],
      [goods.purpleShards, 5, 100, 1, 3],
      [goods.orangeShards, 3, 180, 1, 3],
      [goods.relicTicket, 2, 100, 2, 4],
      [goods.chocolate, 20, 100, 3],
      [goods.chests[2], 1, 60, 3, 5],
    ]),
    ...sell(1, goods.cash, 1300110, [
      [goods.can, 20, 2400, 2, 6],
      [goods.mushroom, 10, 3600, 2, 6],
      [goods.wrench, 40, 4000, 2, 7],
      [goods.chests[0], 3, 1500, 2, 7],
    ]),
    ...sell(1, goods.gold, 1300114, [
      [goods.redShards, 1, 240, 1, 3],
      [goods.luxuryRelicTicket, 1, 160, 1, 4],
      [goods.mushroom, 40, 90, 2, 1],
      [goods.cell, 30, 110, 2, 8],
      [goods.vehiclePart, 60, 90, 2, 2],
      [goods.chipDust, 30, 100, 2, 8],
      [goods.batteries[1], 1, 35, 2, 9],
      [goods.chests[3], 1, 120, 1, 5],
      [goods.parcel, 3, 180, 2, 9],
      [goods.towerKey, 5, 40, 2],
    ]),
    // mystery shop
    ...sell(2, goods.chocolate, 1300200, [
      [goods.recruitTicket, 1, 15, 5],
      [goods.orangeShards, 1, 12, 10],
      [goods.redShards, 1, 40, 5],
      [goods.luxuryRelicTicket, 1, 35, 3],
      [goods.vehiclePart, 50, 10, 5],
      [goods.chipDust, 20, 10, 5],
      [goods.cell, 20, 15, 5],
      [goods.batteries[1], 1, 10, 3],
    ]),
    // skin shop
    ...sell(3, goods.chocolate, 1300300, [
      [1690006, 1, 880, 1],
      [1690007, 1, 880, 1],
      [1690008, 1, 1280, 1],
      [1690009, 1, 1280, 1],
    ]),
    // everything that a purchase box sells
    ...sell(5, goods.gold, 1300400, [
      [goods.recruitTicket, 1, 100, 9999],
      [goods.can, 1, 1, 9999],
      [goods.mushroom, 1, 3, 9999],
      [goods.wrench, 1, 1, 9999],
      [goods.towerKey, 1, 10, 9999],
      [goods.relicTicket, 1, 60, 9999],
      [goods.luxuryRelicTicket, 1, 200, 9999],
      [goods.arenaTicket, 1, 30, 9999],
      [goods.campEnergy, 1, 5, 9999],
      [goods.cell, 1, 5, 9999],
      [goods.virus, 1, 10, 9999],
      [goods.localArenaTicket, 1, 20, 9999],
    ]),
    ...sell(5, goods.gold, 1300505, [
      [goods.relicTicket, 1, 60, 9999],
      [goods.luxuryRelicTicket, 1, 200, 9999],
    ]),
    // battery shop
    ...sell(4, goods.gold, 1300600, [
      [goods.batteries[0], 1, 20, 9999],
      [goods.batteries[1], 1, 50, 9999],
      [goods.batteries[2], 1, 100, 9999],
    ]),
    // guild shop
    ...sell(6, goods.guildCoin, 1300700, [
      [goods.recruitTicket, 1, 150, 3],
      [goods.purpleShards, 1, 30, 10],
      [goods.orangeShards, 1, 80, 5],
      [1500000, 1, 120, 5],
      [1510000, 1, 600, 1],
      [goods.mushroom, 20, 50, 5],
      [goods.vehiclePart, 20, 60, 5],
      [goods.towerKey, 2, 30, 5],
      // a mythic relic, each day another one
      ...range(0, 10, (i): Offer => [1520000 + 100 * i, 1, 3000, 1, 1]),
    ]),
  ],
}
