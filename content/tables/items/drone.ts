import { can, cash } from '@/config/goods'
import { range, type Tables } from '../../rows'

/** Drone, partners and their gear grow up to this level. */
export const maxLevel = 6000

/** Prices of some levels; between them the price grows evenly. Some breakthroughs make the next levels cheaper. */
const prices: [level: number, cash: number][] = [
  [1, 20],
  [25, 70],
  [50, 160],
  [75, 320],
  [100, 560],
  [593, 46692],
  [600, 46575],
  [632, 66907],
  [1400, 700000],
  [2401, 4000000],
  [maxLevel + 1, 15000000],
]

/** The price changes every 25 levels, from level 450 on every 13, and after the breakthrough of level 600. */
const priceStep = (level: number) => {
  if (level < 450) return Math.max(1, 25 * Math.floor(level / 25))
  const step = 450 + 13 * Math.floor((level - 450) / 13)
  return step < 600 && level >= 600 ? 600 : step
}

const price = (level: number) => {
  const step = priceStep(level)
  const next = prices.findIndex(([to]) => to > step)
  const [from, low] = prices.at(next - 1)!
  if (from === step) return low
  const [to, high] = prices[next]
  return Math.round(low * (high / low) ** (Math.log(step / from) / Math.log(to / from)))
}

const attack = (level: number) => 8 + 2 * level

/** Level that ends a stage of the drone, the bonus of the stage in hundredths of a percent, and the food it takes. */
const breakthroughs: [level: number, bonus: number, cans: number][] = [
  [100, 1000, 50],
  [200, 2000, 200],
  [400, 3400, 400],
  [600, 5200, 800],
  [800, 7400, 2000],
  [1000, 10000, 4000],
  [1200, 13000, 6000],
  [1400, 16400, 8500],
  [1600, 20200, 11000],
  [1800, 24400, 13500],
  [2100, 29000, 17500],
  [2400, 34000, 22500],
  [2800, 39400, 27500],
  [3200, 45200, 35000],
  [3600, 51400, 42500],
  [4000, 58000, 50000],
  [4500, 65000, 60000],
  [5000, 72400, 70000],
  [5500, 80200, 82500],
  [6000, 88400, 95000],
  [6500, 97000, 110000],
  [7000, 106000, 125000],
  [7500, 115400, 142500],
  [8000, 125200, 160000],
  [8500, 135400, 180000],
  [9000, 146000, 200000],
  [9500, 157000, 222500],
  [10000, 168400, 245000],
]

/** Level at which each breakthrough within reach is due. */
export const breakLevels = breakthroughs.map(([level]) => level).filter(level => level <= maxLevel)

export const tables: Tables = {
  player_level: range(1, maxLevel, level => ({
    id: level,
    upgradeCosts: [10, cash, price(level)],
    attribute: [1, 3, 2],
    value: [attack(level), Math.floor(0.3 * attack(level)), 6 * attack(level)],
    clickDmg: 2 + Math.round((977 / 635) * (level - 1)),
  })),

  player_level_break: breakthroughs.map(([breakLevel, bonus, cans], i) => ({
    id: i + 1,
    breakLevel,
    section: i + 1,
    attribute: [1, 3, 2],
    value: [bonus, bonus, bonus],
    upgradeCosts: [1, can, cans],
  })),
}
