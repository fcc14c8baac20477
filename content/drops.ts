import { DropKind } from '@/config/dropKind'
import { itemTable, NESTED_DROP, typeCodes } from '@/config/itemTables'
import type { Row } from '@/config/schema'
import { currencies } from './tables/items/currencies'

type Drop = Row<'drop_c'>

/** What kind of thing an item id is, as drops and prices write it. */
export function typeOf(item: number) {
  const table = itemTable(item)
  return table === 'currency' ? currencies[item - 2000000].type : ((table && typeCodes[table]) ?? NESTED_DROP)
}

const drop = (
  id: number,
  rateType: DropKind,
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
    DropKind.EACH,
    entries,
    entries.map(() => 100),
  )

/** A drop that gives one entry, by chance in percent. */
export const oneOf = (id: number, ...entries: (readonly [item: number, num: number, chance: number])[]) =>
  drop(
    id,
    DropKind.ONE_OF,
    entries,
    entries.map(([, , chance]) => chance),
  )

/** A drop that gives one entry, each as likely as the others. */
export const anyOf = (id: number, ...entries: Entry[]) =>
  oneOf(id, ...entries.map(([item, num]) => [item, num, 100 / entries.length] as const))

/** A drop of which the player takes one entry. */
export const choice = (id: number, ...entries: Entry[]) => drop(id, DropKind.CHOICE, entries, [])
