/*
 * Builds the levels of the assist skills and the slots that hold them.
 */
import { range, type Tables } from '../../rows'

/** Parts for the five levels of each kind of skill. */
const simple = [10, 20, 50, 100, 200]
const clever = [10, 30, 80, 160, 300]
const brilliant = [10, 40, 100, 200, 350]

const skills = [
  { quality: 4, prices: simple },
  { quality: 4, prices: simple },
  { quality: 5, prices: clever },
  { quality: 5, prices: clever },
  { quality: 6, prices: brilliant },
  { quality: 6, prices: brilliant },
  { quality: 7, prices: brilliant },
]

/**
 * The second skill at level 1 gets id 6, part 2300101 and skill 4379020. The first slot opens at
 * 6100500, matching the 500 stages in the unlock list.
 */
export const tables: Tables = {
  car_skill: skills.flatMap(({ quality, prices }, i) =>
    prices.map((price, step) => ({
      id: prices.length * i + step + 1,
      group: i + 1,
      upgradeCosts: [1, 2300100 + i, price],
      level: step + 1,
      skill: 4379000 + 20 * i + step,
      quality,
    })),
  ),

  car_skill_hole: range(1, 4, id => ({ id, openlimit: [1, 6100000 + 500 * id] })),
}
