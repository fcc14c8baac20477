import type { TableName } from './schema'

/** First and last id of the things that each table holds. */
const ranges = [
  [1000000, 1099999, 'equipment'],
  [1200000, 1299999, 'weapon'],
  [2000000, 2000099, 'currency'],
  [2000100, 2599999, 'prop_stencil'],
  [1500000, 1599999, 'holy'],
  [1600000, 1609999, 'firmware'],
  [1700000, 1799998, 'gem_stone'],
  [4000000, 4999999, 'skill_stencil'],
  [3500000, 3599999, 'pet'],
  [3600000, 3600999, 'car'],
  [3100000, 3199998, 'monster_stencil'],
  [7000000, 7999998, 'model_stencil'],
  [1690000, 1691008, 'pet_skin_bag'],
] as const satisfies [number, number, TableName][]

export type ItemTable = (typeof ranges)[number][2]

/** The table that an item-like id belongs to. */
export const itemTable = (id: number): ItemTable | undefined =>
  ranges.find(([first, last]) => id >= first && id <= last)?.[2]

/** What drops, prices and the bag write for the kind of a thing. Each currency has a code of its own. */
export const typeCodes: { [T in ItemTable]?: number } = {
  prop_stencil: 1,
  equipment: 2,
  holy: 3,
  firmware: 4,
  pet: 5,
  pet_skin_bag: 6,
  car: 7,
  gem_stone: 8,
}
/** In a drop: what stands there is a drop itself. */
export const NESTED_DROP = 19
