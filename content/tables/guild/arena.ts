/*
 * Works out arena rewards by rank, for five groups across servers and for the local arena.
 * `ladder` turns a list of last ranks into prizes that shrink towards the bottom, once for the day
 * and once for the season. Each prize carries its whole drop: the tables keep just the drop's id,
 * while `drops` hands on the contents under the same id.
 */
import * as goods from '@/config/goods'
import { all } from '../../drops'
import type { Tables } from '../../rows'
import { pack } from '../items/packs'

/** Last rank of each range; the next one starts behind it. */
const five = [1, 2, 3, 4, 5]
/**
 * `daily` and `season` are the first row ids, one id per range. The fourth group fills 60 to 69
 * and 70 to 79 completely, so another range there would collide with the next ids.
 */
const groups = [
  { ranges: [...five, 15, 30, 50], daily: 1, season: 10 },
  { ranges: [...five, 15, 30, 50], daily: 20, season: 30 },
  { ranges: [...five, 10, 30, 60, 100], daily: 40, season: 50 },
  { ranges: [...five, 10, 20, 60, 120, 200], daily: 60, season: 70 },
  {
    ranges: [...five, 10, 20, 40, 60, 80, 100, 120, 200, 500, 1000, 2000],
    daily: 80,
    season: 100,
  },
]
const localRanges = [1, 2, 3, 10, 50, 200, 1000, 99999]

/** From this group on, where cash is plenty, the season brings relics instead. */
const FIRST_WITH_RELICS = 3

const ladder = (
  ranges: number[],
  firstId: number,
  firstDrop: number,
  season: boolean,
  size: number,
  hasRelics = false,
) =>
  ranges.map((over, i) => {
    // With eight ranges and size 1 the first gets the full share and the last an eighth; a season
    // multiplies by five.
    const share = (1 - i / ranges.length) * size * (season ? 5 : 1)
    // At least one of everything: an eighth of a gem pack would otherwise round to 0.
    const amount = (most: number) => Math.max(1, Math.round(most * share))
    return {
      id: firstId + i,
      timeType: season ? 2 : 1,
      start: (ranges[i - 1] ?? 0) + 1,
      over,
      drop: all(
        firstDrop + i,
        [goods.gold, amount(10)],
        hasRelics ? [pack.relic, amount(0.3)] : [goods.cash, amount(5000)],
        season ? [goods.recruitTicket, amount(2)] : [goods.can, amount(40)],
        [pack.gems, amount(1)],
      ),
    }
  })

const prizes = groups.flatMap(({ ranges, daily, season }, i) => {
  const size = 1 + i / 2
  // In the first group the row ids start at 1 but the drops at 8140000.
  return [
    ...ladder(ranges, daily, 8140000 + (i === 0 ? 0 : daily), false, size),
    ...ladder(ranges, season, 8140000 + season, true, size, i + 1 >= FIRST_WITH_RELICS),
  ].map(prize => ({ ...prize, sectionType: i + 1 }))
})
const localPrizes = [
  ...ladder(localRanges, 1, 8420000, false, 0.8),
  ...ladder(localRanges, 11, 8420010, true, 0.8),
]

/** For each won fight: across servers, and at home. */
const wins = [
  all(8140120, [goods.gold, 10], [goods.can, 10]),
  all(8140121, [goods.wrench, 30], [goods.mushroom, 5]),
]

export const drops = [...[...prizes, ...localPrizes].map(prize => prize.drop), ...wins]

export const tables: Tables = {
  arena_prize: prizes.map(({ id, timeType, sectionType, start, over, drop }) => ({
    id,
    timeType,
    sectionType,
    start,
    over,
    box_show: [drop.id],
  })),
  local_arena_prize: localPrizes.map(({ id, timeType, start, over, drop }) => ({
    id,
    timeType,
    start,
    over,
    box_show: [drop.id],
  })),
}
