/*
 * Derives both the gift drops and the level rows from one list, in which a row's position is its
 * level, starting at 0. The two exports meet through the drop id, so a level added at the end gets
 * its gift and its row together, while one put in the middle renumbers those after it.
 */
import * as goods from '@/config/goods'
import { all, type Entry } from '../../drops'
import type { Tables } from '../../rows'

/**
 * Per level: experience, cash exchanges, idle profit, attack, damage, health, damage reduction, friends,
 * black market, and the gift's price before and after the discount.
 */
const levels = [
  [0, 10, 0, 0, 0, 0, 0, 50, 1, 0, 0],
  [60, 13, 500, 0, 0, 0, 0, 53, 2, 288, 28],
  [300, 16, 1000, 0, 0, 0, 0, 56, 2, 688, 68],
  [700, 19, 1500, 0, 0, 0, 0, 56, 3, 988, 98],
  [1500, 22, 2000, 100, 100, 1000, 100, 62, 3, 1888, 188],
  [2600, 25, 2500, 200, 200, 2000, 200, 65, 4, 2888, 288],
  [4000, 30, 3000, 350, 300, 3500, 300, 70, 4, 3888, 388],
  [6000, 35, 3500, 400, 400, 4000, 400, 75, 5, 4888, 488],
  [9000, 40, 4000, 450, 500, 4500, 500, 80, 5, 5888, 588],
  [12000, 45, 4500, 500, 600, 5000, 600, 85, 6, 6888, 688],
  [18000, 50, 5000, 550, 700, 5500, 700, 90, 6, 7888, 788],
  [28000, 55, 5500, 600, 800, 6000, 800, 95, 7, 8888, 888],
  [40000, 60, 6000, 650, 900, 6500, 900, 100, 7, 9888, 988],
  [55000, 65, 6500, 700, 1000, 7000, 1000, 105, 8, 10888, 1088],
  [80000, 70, 7000, 750, 1100, 7500, 1100, 110, 8, 11888, 1188],
  [180000, 75, 7500, 800, 1200, 8000, 1200, 115, 9, 12888, 1288],
  [360000, 80, 8000, 850, 1300, 8500, 1300, 120, 9, 13888, 1388],
  [540000, 85, 8500, 900, 1400, 9000, 1400, 125, 10, 14888, 1488],
  [720000, 90, 9000, 950, 1500, 9500, 1500, 130, 11, 15888, 1588],
]

/**
 * Unlike the sign-in days, levels count from 0: level 0 gets 8150800 and level 18 gets 8150818.
 */
const drop = (level: number) => 8150800 + level

/** A better colour begins with fewer, but never with less. */
function shards(level: number): Entry {
  // Level 3 gives 20 purple shards and level 4 gives 25 orange ones, up to 50 at level 9.
  if (level < 10) return [level < 4 ? goods.purpleShards : goods.orangeShards, 5 + 5 * level]
  // The count starts over here: level 10 gives 15 red shards, level 18 gives 55.
  return [goods.redShards, 15 + 5 * (level - 10)]
}

/**
 * Tickets grow by one a level, cash with the square: level 0 gives 1 ticket and 2000 cash, level
 * 18 gives 19 tickets and 2000 * 361 = 722000.
 */
export const drops = levels.map((_, level) =>
  all(drop(level), [goods.recruitTicket, level + 1], [goods.cash, 2000 * (level + 1) ** 2], shards(level)),
)

/**
 * Columns are unpacked by position, and the list is typed as plain number arrays, so the compiler
 * notices neither a swapped nor a missing column. Change the order here and in the list together.
 */
export const tables: Tables = {
  vip_stencil: levels.map(
    (
      [count, exchanges, profit, attack, damage, hp, reduction, friends, blackMarket, fullPrice, price],
      level,
    ) => ({
      id: level,
      count,
      exchangeGold: exchanges,
      profitRaio: profit,
      attackRaio: attack,
      damageAddRaio: damage,
      hpRaio: hp,
      damageReduceRaio: reduction,
      friendsNum: friends,
      black_market: blackMarket,
      extra_reward_drop: drop(level),
      extra_reward_cost: [11, fullPrice, price],
    }),
  ),
}
