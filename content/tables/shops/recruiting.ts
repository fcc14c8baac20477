import * as goods from '@/config/goods'
import { all, anyOf, type Entry, oneOf } from '../../drops'
import { range, type Tables } from '../../rows'

const one = (id: number): Entry => [id, 1]

const partners = {
  purple: anyOf(8440001, ...range(3520001, 3520015, one)),
  orange: anyOf(8440002, ...range(3520100, 3520115, one)),
  red: anyOf(8440003, ...range(3520200, 3520220, one)),
}
const chains = (first: number, count: number) => range(0, count - 1, i => one(first + 100 * i))
const relics = {
  purple: anyOf(8440011, ...chains(1500000, 3)),
  orange: anyOf(8440012, ...chains(1510000, 15)),
  red: anyOf(8440013, ...chains(1520000, 11)),
}
const extras = anyOf(
  8440021,
  [goods.can, 20],
  [goods.wrench, 40],
  [goods.mushroom, 10],
  [goods.cash, 2000],
  [goods.chests[1], 1],
)
const { purple, orange, red } = partners

/** Whom a box of the free pick holds; the next drop is what else is in it. */
export const FREE_PICK = 8440031

/** What an event shows beside the wish partner. */
const eventPrizes = (coin: number): Entry[] => [
  [goods.redShards, 5],
  [coin, 10],
  [goods.luxuryRelicTicket, 1],
  [goods.can, 50],
]
const eventFind = oneOf(
  8440022,
  [purple.id, 1, 35],
  [orange.id, 1, 28],
  [red.id, 1, 5],
  [goods.redShards, 5, 4],
  [goods.luxuryRelicTicket, 1, 8],
  [goods.can, 50, 20],
)
/** The find comes first: with luck it is the wish partner. */
const eventPool = (id: number, coin: number) => all(id, [eventFind.id, 1], [coin, 10])

export const drops = [
  ...Object.values(partners),
  ...Object.values(relics),
  extras,
  eventFind,
  // the partner recruit, and what it gives at least once in ten draws
  oneOf(8000006, [purple.id, 1, 68], [orange.id, 1, 27], [red.id, 1, 5]),
  oneOf(8000052, [orange.id, 1, 80], [red.id, 1, 20]),
  // the common and the luxury relic draw
  oneOf(8000069, [relics.purple.id, 1, 35], [relics.orange.id, 1, 5], [extras.id, 1, 60]),
  oneOf(8000070, [relics.purple.id, 1, 85], [relics.orange.id, 1, 15]),
  oneOf(8000071, [relics.purple.id, 1, 55], [relics.orange.id, 1, 40], [relics.red.id, 1, 5]),
  oneOf(8000072, [relics.orange.id, 1, 80], [relics.red.id, 1, 20]),
  // a box of the free pick: somebody good with luggage
  oneOf(FREE_PICK, [orange.id, 1, 75], [red.id, 1, 25]),
  all(FREE_PICK + 1, [goods.can, 50], [goods.wrench, 50], [goods.recruitTicket, 2]),
  // wishes and events
  oneOf(8205220, [orange.id, 1, 20], [red.id, 1, 4], [goods.orangeShards, 2, 26], [extras.id, 1, 50]),
  eventPool(8205600, goods.pumpkinCoin),
  eventPool(8205700, goods.heroCoin),
  all(8300100, ...eventPrizes(goods.pumpkinCoin)),
  all(8300190, ...eventPrizes(goods.heroCoin)),
]

const pool = {
  caption_lang: 9200004,
  oaid: 0,
  costnum: 1,
  costnum10: 10,
  goldPerCost: 0,
  goldTenCost: 0,
  goldLimitTime: -1,
  normalRate: 10000,
  dropId20: 0,
  time: 0,
  propPool: 0,
  img: '',
}
const event = {
  ...pool,
  caption_lang: 0,
  goldPerCost: 350,
  goldTenCost: 3000,
  goldLimitTime: 20,
  normalRate: 9850,
}

/** Wish partners of the two events: partner and draws until it is certain. */
const wishes: Record<number, [partner: number, draws: number][]> = {
  1000: [
    [3520216, 50],
    [3520200, 40],
    [3520212, 40],
    [3520220, 40],
  ],
  2000: [3520207, 3520208, 3520205, 3520206, 3520209, 3520210, 3520216].map(partner => [partner, 50]),
}

export const tables: Tables = {
  recruit: [
    {
      ...pool,
      id: 1,
      caption_lang: 9200003,
      costitem: 2001000,
      probable_id: 8000006,
      dropId20: 8000052,
      time: 10,
    },
    { ...pool, id: 2, costitem: 2001012, probable_id: 8000069, dropId20: 8000070, time: 10 },
    { ...pool, id: 3, costitem: 2001013, probable_id: 8000071, dropId20: 8000072, time: 10 },
    { ...pool, id: 4, oaid: 1003, costitem: 2001034, probable_id: 8205220 },
    { ...pool, id: 5, oaid: 1027, costitem: 2001034, probable_id: 8205220 },
    { ...event, id: 1000, oaid: 26300, costitem: 2001052, probable_id: 8205600, propPool: 8300100 },
    { ...event, id: 2000, oaid: 43000, costitem: 2001052, probable_id: 8205700, propPool: 8300190 },
  ],
  recruit_activity: Object.entries(wishes).flatMap(([pool, partners]) =>
    partners.map(([petCid, times], i) => ({ id: +pool + i, recruit_id: +pool, petCid, times })),
  ),
}
