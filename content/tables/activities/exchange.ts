/*
 * Builds the rows of limit_time_cfg, the offers that activities exchange for their own coins. Each
 * shop joins an activity and a coin to a list of offers; the lists are then flattened into one row
 * per offer, with typeOf filling in the types of coin and reward.
 */
import * as goods from '@/config/goods'
import { typeOf } from '../../drops'
import type { Tables } from '../../rows'
import { pack } from '../items/packs'

/** Reward, count, price and how often. */
type Offer = [item: number, num: number, price: number, limit: number]

const pumpkinShop: Offer[] = [
  [1690009, 1, 1000, 1],
  [pack.goldShards, 1, 50, 5],
  [goods.redShards, 1, 30, 20],
  [goods.luxuryRelicTicket, 1, 40, 10],
  [goods.recruitTicket, 1, 20, 30],
  [goods.orangeShards, 1, 10, 50],
  [goods.mushroom, 10, 8, 99999],
  [goods.can, 20, 8, 99999],
  [goods.lazyHours, 1, 40, 10],
]
const heroShop: Offer[] = [
  [1690006, 1, 1200, 1],
  [pack.goldShards, 1, 60, 5],
  [goods.redShards, 1, 30, 30],
  [goods.chocolate, 50, 40, 10],
  [goods.luxuryRelicTicket, 1, 40, 10],
  [goods.chipDust, 20, 15, 30],
  [goods.vehiclePart, 20, 10, 50],
  [goods.can, 20, 8, 99999],
  [goods.lazyHours, 1, 40, 10],
]

const championShop: Offer[] = [
  [pack.goldShards, 1, 40, 5],
  [pack.chips, 1, 20, 10],
  [pack.supplies, 1, 10, 20],
]

/**
 * Five activities open two shops each, one per coin, over the same two lists, so a price changed
 * there changes in all five.
 */
const shops: [activity: number, coin: number, offers: Offer[]][] = [
  [26200, goods.pumpkinCoin, pumpkinShop],
  ...[42000, 27200, 27201, 27202, 27203].flatMap((activity): [number, number, Offer[]][] => [
    [activity, goods.heroCoin, heroShop],
    [activity, goods.championCoin, championShop],
  ]),
]

/**
 * Ids count on across the shops: the nine pumpkin offers take 1 to 9, so the hero shop of 42000
 * starts at 10. An offer put in the middle renumbers the rows after it.
 */
export const tables: Tables = {
  limit_time_cfg: shops
    .flatMap(([oaid, coin, offers]) => offers.map(offer => [oaid, coin, ...offer] as const))
    .map(([oaid, coin, item, num, price, limit], i) => ({
      id: i + 1,
      oaid,
      exepend_type: [typeOf(coin)],
      expend_id: [coin],
      expend_num: [price],
      reward_type: typeOf(item),
      reward_id: item,
      reward_num: num,
      buy_time: limit,
    })),
}
