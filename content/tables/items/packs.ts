import * as goods from '@/config/goods'
import { all, anyOf, choice, type Entry, oneOf } from '../../drops'
import { range } from '../../rows'
import { fragmentsOf } from './fragments'

/** Packs by what is in them. */
export const pack = {
  goldShards: goods.goldShards,
  newFriend: 2001025,
  supplies: 2001026,
  parcel: goods.parcel,
  gems: 2001028,
  chips: 2001029,
  lazyHours: goods.lazyHours,
  toolbox: 2001031,
  relic: 2001032,
} as const

/** Drops that items name, and those that stand in several others. */
export const drop = {
  /** A partner of quality 1 to 3; the recruit pools use the same drops. */
  partners: { 1: 8440001, 2: 8440002, 3: 8440003 },
  /** One fragment of the player's choice, by quality. */
  shards: { 1: 8000121, 2: 8000122, 3: 8000123, 4: 8000124 },
  newFriend: 8000125,
  supplies: 8000126,
  parcel: 8000127,
  gems: 8000128,
  chips: 8000129,
  /** Parts for one of the vehicle's assist skills. */
  toolbox: 8000130,
  /** A red relic of the player's choice. */
  relic: 8000131,
  /** What a supply chest gives, plain to rare. */
  chests: [8000110, 8000111, 8000112, 8000113, 8000114],
} as const

const one = (item: number): Entry => [item, 1]
const gem = (type: number, level: number) => 1700000 + 50 * (type - 1) + level - 1
const colours = range(1, 4, type => type)

const { chests, partners } = drop

type Chance = [item: number, num: number, chance: number]

/** Mostly a little less than `num`, now and then much more: on average just `num`. */
const lot = (item: number, num: number, chance: number): Chance[] => {
  const few = Math.round(0.6 * num)
  return [
    [item, few, 0.6 * chance],
    [item, num, 0.3 * chance],
    [item, 7 * num - 6 * few, 0.1 * chance],
  ]
}

export const drops = [
  ...([1, 2, 3, 4] as const).map(quality => choice(drop.shards[quality], ...fragmentsOf(quality).map(one))),
  choice(drop.newFriend, ...[3520100, 3520104, 3520110, 3520114].map(one)),
  choice(
    drop.supplies,
    [goods.can, 100],
    [goods.wrench, 200],
    [goods.mushroom, 50],
    [goods.vehiclePart, 100],
    [goods.chipDust, 50],
  ),
  oneOf(
    drop.parcel,
    [goods.recruitTicket, 2, 20],
    [goods.can, 50, 20],
    [goods.wrench, 80, 20],
    [goods.mushroom, 20, 15],
    [goods.orangeShards, 2, 15],
    [goods.gold, 100, 10],
  ),
  anyOf(drop.gems, ...colours.flatMap(type => [1, 1, 2].map(level => one(gem(type, level))))),
  choice(drop.toolbox, ...range(2300100, 2300106, (part): Entry => [part, 5])),
  choice(drop.relic, ...range(0, 10, i => one(1520000 + 100 * i))),
  oneOf(drop.chips, [1600000, 1, 60], [1600001, 1, 30], [1600002, 1, 10]),

  // Supply chests
  oneOf(
    chests[0],
    [partners[1], 1, 25],
    ...lot(goods.can, 5, 16),
    ...lot(goods.wrench, 10, 16),
    ...lot(goods.cash, 250, 16),
    ...lot(goods.mushroom, 2, 10),
    [goods.gold, 3, 12],
    [goods.purpleShards, 1, 4],
    [goods.batteries[0], 1, 1],
  ),
  oneOf(
    chests[1],
    [partners[1], 1, 25],
    [partners[2], 1, 8],
    ...lot(goods.can, 20, 20),
    ...lot(goods.wrench, 30, 20),
    ...lot(goods.purpleShards, 3, 15),
    ...lot(goods.mushroom, 10, 12),
  ),
  oneOf(
    chests[2],
    [partners[2], 1, 10],
    ...lot(goods.purpleShards, 5, 25),
    ...lot(goods.orangeShards, 2, 20),
    [pack.gems, 1, 20],
    [pack.parcel, 1, 15],
    [pack.toolbox, 1, 10],
  ),
  oneOf(
    chests[3],
    [partners[2], 1, 15],
    [partners[3], 1, 3],
    ...lot(goods.orangeShards, 5, 22),
    [goods.redShards, 1, 10],
    ...lot(goods.recruitTicket, 3, 15),
    [pack.chips, 1, 20],
    [pack.lazyHours, 1, 15],
  ),
  oneOf(
    chests[4],
    [partners[3], 1, 10],
    ...lot(goods.redShards, 5, 25),
    ...lot(goods.luxuryRelicTicket, 2, 20),
    ...lot(pack.gems, 10, 20),
    ...lot(pack.chips, 5, 20),
    [pack.goldShards, 1, 5],
  ),

  // Rewards of the score tracks
  all(8000101, [goods.chests[1], 1]),
  all(8000102, [goods.chests[2], 1]),
  all(8000103, [goods.chests[3], 1]),
  all(8000104, [goods.chests[4], 1]),
  all(8000105, [goods.luxuryRelicTicket, 1]),
]
