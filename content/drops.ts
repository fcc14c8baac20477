import type { Row } from '@/config/schema'

type Drop = Row<'drop_c'>

/** Code of each currency, by the last two digits of its id. */
const currencies = [11, 10, 12, 17, 18, 13, 27, 30, 29, 28, 21, 31, 32, 33, 34, 35, 36, 37, 38]

/** First id after each kind of item, with the code of that kind. */
const kinds: [end: number, code: number][] = [
  [1100000, 2], // equipment
  [1600000, 3], // relics
  [1610000, 4], // firmware chips
  [1700000, 6], // skin sets
  [1800000, 8], // gems
  [2600000, 1], // goods
  [3600000, 5], // partners
  [3700000, 7], // vehicles
  [9000000, 19], // drops within drops
]

/** What kind of thing an item id is, as drops and prices write it. */
export const typeOf = (item: number) =>
  item >= 2000000 && item < 2000100 ? currencies[item - 2000000] : kinds.find(([end]) => item < end)![1]

const drop = (
  id: number,
  rateType: number,
  entries: readonly (readonly number[])[],
  rate: number[],
): Drop => ({
  id,
  rateType,
  type: entries.map(([item]) => typeOf(item)),
  item: entries.map(([item]) => item),
  num: entries.map(([, num]) => num),
  rate,
})

export type Entry = readonly [item: number, num: number]

/** A drop that gives every entry. */
export const all = (id: number, ...entries: Entry[]) =>
  drop(
    id,
    1,
    entries,
    entries.map(() => 100),
  )

/** A drop that gives one entry, by chance in percent. */
export const oneOf = (id: number, ...entries: (readonly [item: number, num: number, chance: number])[]) =>
  drop(
    id,
    2,
    entries,
    entries.map(([, , chance]) => chance),
  )

/** A drop that gives one entry, each as likely as the others. */
export const anyOf = (id: number, ...entries: Entry[]) =>
  oneOf(id, ...entries.map(([item, num]) => [item, num, 100 / entries.length] as const))

/** A drop of which the player takes one entry. */
export const choice = (id: number, ...entries: Entry[]) => drop(id, 3, entries, [])
