/*
 * Collects daily deals, activity shelves, skins and optional packs into one list and turns it into
 * the rows of activity_buy and the drops they point to. The sources first get the same shape, with
 * type, activity and reset type added to each pack. Free packs on the shelves without a sample are
 * then filtered out, and what is left feeds both exports, so a row and its drop come from the same
 * pack.
 */
import { PackKind } from '@/activity/packKind'
import * as goods from '@/config/goods'
import type { Row } from '@/config/schema'
import { all, type Entry } from '../../drops'
import type { Tables } from '../../rows'
import type { Words } from '../../wording'
import { dailyDeals } from './dailyDeals'
import { optionalPacks, slotDrops } from './optionalPacks'
import { type Pack, pack } from './pack'
import { say } from './words'

/** Shops of activities sell more of one thing at each price; the first pack is a free sample. */
const prices: { topUp: number; times: number; size: number; gold: number; name: Words }[] = [
  { topUp: 0, times: 1, size: 1, gold: 10, name: ['免费试吃', 'Free Sample'] },
  { topUp: 23, times: 5, size: 4, gold: 60, name: ['小份', 'Snack Size'] },
  { topUp: 24, times: 5, size: 20, gold: 300, name: ['中份', 'Family Size'] },
  { topUp: 25, times: 5, size: 45, gold: 680, name: ['大份', 'Party Size'] },
  { topUp: 26, times: 5, size: 100, gold: 1280, name: ['超大份', 'Apocalypse Size'] },
]
/** No badge leads to their shelves, so nobody would find a free pack there. */
const withoutSample = [1012, 1032, 25000, 25001, 25002, 25003, 25004]
/** Activity, what it sells, and how much of it a sample holds; a quarter is still one. */
const shelves: [activity: number, item: number, num: number][] = [
  [1010, goods.recruitTicket, 1],
  [1030, goods.recruitTicket, 1],
  [1011, goods.chests[2], 2],
  [1031, goods.chests[2], 2],
  [1012, goods.wishMatch, 1],
  [1032, goods.wishMatch, 1],
  [18003, goods.lotteryTicket, 1],
  [25000, goods.can, 30],
  [25001, goods.wrench, 60],
  [25002, goods.mushroom, 15],
  [25003, goods.relicTicket, 1],
  [25004, goods.orangeShards, 1],
  [12001, goods.dart, 1],
  [26100, goods.eventTicket, 0.25],
  [41000, goods.eventTicket, 0.25],
  [27100, goods.eventTicket, 0.25],
  [27101, goods.eventTicket, 0.25],
  [27102, goods.eventTicket, 0.25],
  [27103, goods.eventTicket, 0.25],
]

/** Looks, sold alone in the skin shop and as the prize of an event; dearer ones bring more along. */
const skin = (id: number, set: number, topUp: number, name: Words, shards: number, gold: number) =>
  pack(id, topUp, 1, name, [set, 1], [goods.redShards, shards], [goods.gold, gold])
const witch: Words = ['女巫套装', 'Which Witch']
const wardrobe = [
  skin(9320300, 1690006, 40, ['将军套装', 'At Ease, General'], 20, 1280),
  skin(9320301, 1690007, 41, ['僵尸套装', 'Dead Casual'], 10, 680),
  skin(9320302, 1690008, 42, ['机甲套装', 'Heavy Metal'], 10, 680),
  skin(9320303, 1690009, 43, witch, 5, 300),
]
/**
 * The same set as the last look of the wardrobe, under another id and top-up. The text key is made
 * from the id, so each has its own key although the words are shared.
 */
const eventSkin = skin(9320310, 1690009, 22, witch, 5, 300)

const ofActivity = (orderID: number, type = PackKind.ACTIVITY) => ({ type, orderID, reset_type: 0 })

/**
 * Shelf packs take their id from the places of shelf and price: the second price of the third
 * shelf is 9320121. There is room for twenty shelves before the skins begin at 9320300, and a
 * shelf put in the middle renumbers those after it. Amounts round up, so event tickets at 0.25
 * come to 1, 1, 5, 12 and 25.
 */
const allPacks: (Pack & Pick<Row<'activity_buy'>, 'type' | 'orderID' | 'reset_type'>)[] = [
  ...dailyDeals.flatMap((tab, i) =>
    tab.map(deal => ({ ...deal, type: PackKind.DAILY_DEAL, orderID: 0, reset_type: i + 1 })),
  ),
  ...shelves.flatMap(([activity, item, num], shelf) =>
    prices.map(({ topUp, times, size, gold, name }, i) => ({
      id: 9320100 + 10 * shelf + i,
      name: say(`pack.size.${i}`, name),
      topUp,
      times,
      contents: [
        [item, Math.ceil(num * size)],
        [goods.gold, gold],
      ] satisfies Entry[],
      ...ofActivity(activity),
    })),
  ),
  ...wardrobe.map(look => ({ ...look, ...ofActivity(13000) })),
  { ...eventSkin, ...ofActivity(26400) },
  ...optionalPacks.map(pack => ({ ...pack, ...ofActivity(35000, PackKind.OPTIONAL) })),
]
/**
 * Filtering comes after the ids are given, so the paid packs of a shelf keep theirs. Free daily
 * deals stay, because their orderID 0 is not in the list.
 */
const packs = allPacks.filter(({ topUp, orderID }) => topUp || !withoutSample.includes(orderID))

/**
 * Pack 9320121 gets drop 8434121. Pack ids have to stay below 9321000, or these drops would run
 * into the slot drops from 8435000.
 */
const drop = (id: number) => id - 9320000 + 8434000

export const drops = [...slotDrops, ...packs.map(({ id, contents }) => all(drop(id), ...contents))]

/**
 * The day column follows reset_type: 1 for the daily tab, 7 for the weekly one, 0 for the monthly
 * one and for packs outside the daily deals.
 */
export const tables: Tables = {
  activity_buy: packs.map(({ id, name, type, orderID, times, topUp, reset_type }) => ({
    id,
    name,
    type,
    orderID,
    times,
    recharge_cid: topUp,
    drop_id: drop(id),
    reset_type,
    day: [0, 1, 7, 0][reset_type],
  })),
}
