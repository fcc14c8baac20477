import { CurrencyType } from '@/config/currencyType'
import { can, cash } from '@/config/goods'
import type { Row } from '@/config/schema'
import { attribute } from '../../attributes'
import { range } from '../../rows'
import { breakLevels, maxLevel } from '../items/drone'

const { attack, hp, armor, speed, hit, dodge, crit, critFactor } = attribute
const qualities = [1, 2, 3, 4]
const growing = [attack, armor, hp]

/** Attack, armour and health of a new partner by quality, and what each level adds. */
const strength = [
  { start: [16, 3, 90], level: [6, 1.5, 35] },
  { start: [20, 4, 110], level: [8, 2, 47] },
  { start: [26, 5, 140], level: [11, 2.7, 64] },
  { start: [32, 7, 175], level: [15, 3.6, 88] },
]

export const levels: Row<'pet_level'>[] = strength.map(({ start, level }, i) => ({
  id: i + 1,
  quality: i + 1,
  attribute: [...growing, speed, hit, dodge, crit, critFactor],
  // Partners are faster than the monsters of the main line, so the squad strikes first.
  value: [...start, 100 + 10 * i, 10000, 0, 500 + 200 * i, 5000],
  upattribute: growing,
  upattValues: level,
}))

export const levelCosts: Row<'pet_level_cost'>[] = range(1, maxLevel, id => ({
  id,
  upgradeCosts: [CurrencyType.CASH, cash, Math.round(10 + 0.002 * id ** 2.6)],
}))

/** Raise by each breakthrough in percent, and the cans it takes from a purple partner. */
const breakthroughs: [raise: number, cans: number][] = [
  [10, 40],
  [10, 120],
  [12, 600],
  [14, 1500],
  [16, 2500],
  [18, 3300],
  [20, 4100],
  [22, 5000],
  [24, 6000],
  [26, 7000],
  [28, 8000],
  [30, 9000],
  [30, 10000],
  [30, 11000],
  [30, 12000],
  [30, 13000],
  [30, 15000],
  [30, 17000],
  [30, 19000],
  [30, 21000],
]

export const breaks: Row<'pet_break'>[] = qualities.flatMap(quality =>
  breakLevels.map((breakLevel, i) => {
    const [raise, cans] = breakthroughs[i]
    return {
      id: 100 * quality + i + 1,
      quality,
      section: i + 1,
      breakLevel,
      attribute: growing,
      value: growing.map(() => raise * 100),
      upgradeCosts: [1, can, Math.round(cans * (0.5 + quality / 2))],
    }
  }),
)

/** Breakthrough stages that a partner can hold. */
export const sections = range(0, breakLevels.length, section => section)

const topStar = 40
/** Fragments for the next star: one price for each five stars, then 50 more each time. */
const fragments = (star: number) => {
  if (star === topStar) return 0
  return star < 30 ? [10, 25, 40, 80, 160, 300][Math.floor(star / 5)] : 400 + 50 * (star - 30)
}
const starBonus = (star: number) => {
  if (star === 0) return 0
  return star > 1 && star % 5 === 1 ? 4000 : 1000
}

export const stars: Row<'pet_upstar'>[] = qualities.flatMap((quality, i) =>
  range(0, topStar, star => {
    const id = i * (topStar + 1) + star + 1
    return {
      id,
      quality,
      star,
      nextStarCid: star === topStar ? 0 : id + 1,
      levellimit: 1,
      starlimit: 10000,
      cardNum: [fragments(star)],
      attribute: growing,
      value: growing.map(() => starBonus(star)),
      score: quality,
    }
  }),
)

/** Attack, armour, health and speed of somebody with all levels, stars and breakthroughs, but without gear. */
export function peak(quality: number) {
  const { value, upattValues } = levels[quality - 1]
  const ofQuality = <T extends { quality: number }>(rows: T[]) => rows.filter(row => row.quality === quality)
  const share = ofQuality(stars).reduce((sum, row) => sum + row.value[0] / 10000, 1)
  const raise = ofQuality(breaks).reduce((product, row) => product * (1 + row.value[0] / 10000), 1)
  const grown = upattValues.map((gain, i) => Math.floor((value[i] + gain * (maxLevel - 1)) * share * raise))
  return [...grown, value[3]]
}
