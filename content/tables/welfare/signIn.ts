/*
 * Turns one list of gifts into drops and the sign-in rows that point at them. A gift's place in
 * the list is its day, so inserting one in the middle moves the later gifts back a day.
 */
import * as goods from '@/config/goods'
import { all, type Entry } from '../../drops'
import type { Tables } from '../../rows'

/** One gift a day. Every seventh day brings gold, the last one is worth staying for. */
const gifts: Entry[] = [
  [goods.recruitTicket, 1],
  [goods.can, 30],
  [goods.wrench, 50],
  [goods.lazyHours, 1],
  [goods.chests[0], 5],
  [goods.batteries[0], 1],
  [goods.gold, 100],

  [goods.lazyHours, 2],
  [goods.mushroom, 20],
  [goods.relicTicket, 2],
  [goods.recruitTicket, 1],
  [goods.chests[1], 3],
  [goods.purpleShards, 5],
  [goods.gold, 150],

  [goods.lazyHours, 3],
  [goods.can, 80],
  [goods.wrench, 120],
  [goods.recruitTicket, 2],
  [goods.chests[2], 2],
  [goods.batteries[1], 1],
  [goods.gold, 200],

  [goods.lazyHours, 4],
  [goods.mushroom, 50],
  [goods.relicTicket, 3],
  [goods.recruitTicket, 2],
  [goods.vehiclePart, 50],
  [goods.orangeShards, 5],
  [goods.gold, 250],

  [goods.luxuryRelicTicket, 1],
  [goods.recruitTicket, 10],
]

/**
 * Days count from 1: day 1 gets 8131000, and day 30, the last in the list, gets 8131029.
 */
const drop = (day: number) => 8130999 + day

/**
 * The index starts at 0, hence the + 1; the rows below must use the same shift to meet these ids.
 */
export const drops = gifts.map((gift, i) => all(drop(i + 1), gift))

export const tables: Tables = {
  sign_prize: gifts.map((_, i) => ({ id: i + 1, drop_id: drop(i + 1) })),
}
