/*
 * Builds the price tables for things bought repeatedly. Most are lists of prices that gold or
 * limited turns into rows with ids from 1, in the order given, so the position of a price decides
 * which purchase it belongs to.
 */
import { CurrencyType } from '@/config/currencyType'
import { range, type Tables } from '../rows'

/** The price in gold of the first purchase of a day, the second and so on; the last one stays. */
const gold = (...prices: number[]) =>
  prices.map((price, i) => ({ id: i + 1, cost: [CurrencyType.GOLD, price] }))
/**
 * The same rows as gold, each with a limit column of 0.
 */
const limited = (...prices: number[]) => gold(...prices).map(row => ({ ...row, limit: 0 }))
/**
 * Spread into gold or limited: same(50, 6) makes six rows at 50.
 */
const same = (price: number, times: number) => Array<number>(times).fill(price)

/** Thirty steps of five places each; the first row is what a new bag holds. */
const bag = (firstId: number, type: number, size: number, [from, to]: [number, number]) =>
  range(0, 30, times => ({
    id: firstId + times,
    times,
    type,
    cost:
      times === 0
        ? [CurrencyType.GOLD]
        : [CurrencyType.GOLD, from + Math.round((((to - from) / 29) * (times - 1)) / 10) * 10],
    size: size + 5 * times,
  }))

/**
 * Each bag call makes 31 rows, for times 0 to 30, so the three id blocks 1, 32 and 63 follow on
 * without a gap; more steps would make them overlap. In the first, prices run from 20 to 620 in
 * tens: the second step costs 20 + 20 = 40, as 600 / 29 is about 20.7.
 */
export const tables: Tables = {
  elite_buy_cost: limited(50, 100, 200),
  seal_buy_cost: gold(...same(50, 6)),
  lucky_flop_buy_time_cost: gold(...same(120, 6)),
  buy_arena_times_cost: limited(20, 40, 80),
  pet_explore_quickcost: [
    { id: 1, time: 0, cost: 10 },
    { id: 2, time: 30, cost: 20 },
    { id: 3, time: 60, cost: 30 },
    { id: 4, time: 120, cost: 40 },
    { id: 5, time: 240, cost: 50 },
    { id: 6, time: 480, cost: 70 },
  ],
  endless_tower_cost: gold(30, 50, 80, 120, 150),
  online_box_capacity_cost: gold(
    ...[10, 20, 25, 30, 35, 40, 50, 60, 70, 80, 90, 100, 120, 140, 160, 180, 180],
  ).map((row, times) => ({ ...row, times, size: 5 * times })),
  debris_challenge_buy_time_cost: limited(20, 40, 60, 80, 100),
  pointrace_buy_time_cost: gold(50, 80, ...same(100, 8)),
  debris_refresh_cost: limited(...same(20, 12)),
  legion_boss_buy_time_cost: gold(...same(80, 3)),
  bag_capacity_cost: [
    ...bag(1, 2, 80, [20, 620]),
    ...bag(32, 5, 100, [50, 1400]),
    ...bag(63, 7, 150, [20, 620]),
  ],
  world_boss_inspire_cost: gold(...same(80, 5)),
  buy_pet_explore_time: gold(50, 75, 100),
}
