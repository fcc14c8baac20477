/*
 * Builds a hundred gift packs, each tied to a stage id, by cycling through the offers, and turns
 * them into both table rows and the drops that hold their contents. The pack's id joins the two
 * through drop.
 */
import * as goods from '@/config/goods'
import { Shortcut } from '@/config/shortcut'
import { all, type Entry } from '../../drops'
import { range, type Tables } from '../../rows'
import { say } from './words'

/** Prices and contents take turns, cheap ones first. Who is further on needs more supplies. */
const offers: { topUp: number; minutes: number; supplies?: Entry[]; treats: Entry[] }[] = [
  {
    topUp: 39,
    minutes: 30,
    supplies: [[goods.can, 20]],
    treats: [[goods.recruitTicket, 1]],
  },
  {
    topUp: 23,
    minutes: 240,
    supplies: [[goods.can, 100]],
    treats: [
      [goods.lazyHours, 1],
      [goods.gold, 60],
    ],
  },
  {
    topUp: 33,
    minutes: 240,
    supplies: [
      [goods.wrench, 200],
      [goods.mushroom, 50],
    ],
    treats: [[goods.gold, 120]],
  },
  {
    topUp: 24,
    minutes: 480,
    treats: [
      [goods.recruitTicket, 10],
      [goods.orangeShards, 10],
      [goods.gold, 300],
    ],
  },
  {
    topUp: 25,
    minutes: 480,
    supplies: [[goods.can, 400]],
    treats: [
      [goods.relicTicket, 15],
      [goods.gold, 680],
    ],
  },
  {
    topUp: 26,
    minutes: 720,
    treats: [
      [goods.redShards, 20],
      [goods.recruitTicket, 20],
      [goods.gold, 1280],
    ],
  },
]

/**
 * Pack 1 belongs to 6100049, pack 2 to 6100099, and from there each is 100 further on. Size is 1
 * up to pack 40, 2 up to pack 80, then 3.
 */
const gifts = range(0, 99, i => ({
  ...offers[i % offers.length],
  id: i + 1,
  stage: i === 0 ? 6100049 : 6099999 + 100 * i,
  size: 1 + Math.floor(i / 40),
}))

const drop = (id: number) => 8440200 + id

/**
 * Only supplies grow with size. Pack 41 takes the fifth offer at size 2: 800 cans, but still 15
 * relic tickets and 680 gold.
 */
export const drops = gifts.map(({ id, supplies = [], treats, size }) =>
  all(drop(id), ...supplies.map(([item, num]): Entry => [item, num * size]), ...treats),
)

export const tables: Tables = {
  push_gift: gifts.map(({ id, stage, minutes, topUp }) => ({
    id,
    name: say(`push.gift.name.${id}`, [`关卡礼包${id}`, `Trail Pack ${id}`]),
    type: 1,
    para: stage,
    time: minutes,
    recharge_cid: topUp,
    drop_id: drop(id),
    jump_id: Shortcut.LIMITED_PACKS,
  })),
}
