import { all, type Entry } from '../../drops'
import * as goods from '../../goods'
import { range, type Tables } from '../../rows'
import { say } from './words'

/** Prices and contents take turns, cheap ones first; later gifts hold more. */
const offers: { topUp: number; minutes: number; contents: Entry[] }[] = [
  {
    topUp: 39,
    minutes: 30,
    contents: [
      [goods.recruitTicket, 2],
      [goods.cash, 2000],
    ],
  },
  {
    topUp: 23,
    minutes: 240,
    contents: [
      [goods.can, 100],
      [goods.cash, 5000],
      [goods.gold, 60],
    ],
  },
  {
    topUp: 33,
    minutes: 240,
    contents: [
      [goods.wrench, 200],
      [goods.mushroom, 50],
      [goods.gold, 120],
    ],
  },
  {
    topUp: 24,
    minutes: 480,
    contents: [
      [goods.recruitTicket, 10],
      [goods.orangeShards, 10],
      [goods.gold, 300],
    ],
  },
  {
    topUp: 25,
    minutes: 480,
    contents: [
      [goods.relicTicket, 15],
      [goods.can, 400],
      [goods.gold, 680],
    ],
  },
  {
    topUp: 26,
    minutes: 720,
    contents: [
      [goods.redShards, 20],
      [goods.recruitTicket, 20],
      [goods.gold, 1280],
    ],
  },
]

const gifts = range(0, 99, i => ({
  ...offers[i % offers.length],
  id: i + 1,
  stage: i === 0 ? 6100049 : 6099999 + 100 * i,
  size: 1 + Math.floor(i / 10),
}))

const drop = (id: number) => 8440200 + id

export const drops = gifts.map(({ id, contents, size }) =>
  all(drop(id), ...contents.map(([item, num]): Entry => [item, num * size])),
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
    jump_id: 19,
  })),
}
