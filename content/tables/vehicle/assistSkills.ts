import { range, type Tables } from '../../rows'

/** Grade of each skill, and what its last level costs. */
const skills = [
  { quality: 4, top: 200 },
  { quality: 4, top: 200 },
  { quality: 5, top: 300 },
  { quality: 5, top: 300 },
  { quality: 6, top: 350 },
  { quality: 6, top: 350 },
  { quality: 7, top: 350 },
]

/** Price of levels 1 to 5 between the first, always 10, and the last. */
const climb = [0, 0.1, 0.3, 0.6, 1]

export const tables: Tables = {
  car_skill: skills.flatMap(({ quality, top }, i) =>
    range(1, climb.length, level => ({
      id: climb.length * i + level,
      group: i + 1,
      upgradeCosts: [1, 2300100 + i, 10 + Math.round(climb[level - 1] * (top - 10))],
      level,
      skill: 4379000 + 20 * i + level - 1,
      quality,
    })),
  ),

  car_skill_hole: range(1, 4, id => ({ id, openlimit: [1, 6100000 + 500 * id] })),
}
