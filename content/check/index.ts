/*
 * Gathers the faults of all tables as lines of text. `check` goes through the tables in
 * `loadOrder`, looking at every row and then at the table as a whole, and adds the rules that span
 * several tables. All steps share one `Data`, which knows the keys of every table, so a row may
 * refer to a table that comes later.
 */
import type { Rows } from '@/config/pack'
import { loadOrder, schema, type TableName } from '@/config/schema'
import type { Fields } from '@/config/schema/types'
import type { Art } from './art'
import { type AnyRow, Data } from './data'
import { unreachable } from './goals'
import { contiguous, ladders, named, parallel, sameLengths } from './lists'
import { memberFaults } from './members'
import { rowRules } from './rows'
import { supplyFaults } from './supply'
import { tableRules } from './tables'

/**
 * A rule may return one fault, a list of them or nothing. Whatever is not a text gets dropped.
 */
type RowRule = (row: AnyRow, data: Data) => unknown

const rowFaults = (table: TableName, row: AnyRow, data: Data, art?: Art) => {
  // Faults of a member start with a dot and those of a row with a colon, so that `tableFaults` can
  // put table and key in front: `pet[3520001]` and `.name: no text nowhere` become one line.
  const members = Object.entries(schema[table] as Fields).flatMap(([member, kind]) =>
    memberFaults(kind, row[member], data, art).map(fault => `.${member}: ${fault}`),
  )
  // Further rules may count on the form of every member.
  if (members.some(fault => /is missing|is not /.test(fault))) return members
  // The first list of a group is the measure for the others. The casts to lists hold because rows
  // with missing or misshapen members have returned above.
  const uneven = (parallel[table] ?? ([] as string[][]))
    .filter(([first, ...others]) =>
      others.some(other => !sameLengths(row[first] as unknown[], row[other] as unknown[])),
    )
    .map(group => `: ${group.join(', ')} differ in length`)
  const rule = rowRules[table] as RowRule | undefined
  const broken = [rule?.(row, data)].flat().filter(fault => typeof fault === 'string')
  return [...members, ...uneven, ...broken.map(fault => `: ${fault}`)]
}

/** Rows that leave out a level of their thing. */
const missingSteps = (table: TableName, data: Data) => {
  const [level, ...thing]: string[] = ladders[table] ?? []
  if (!level) return []
  const reached = new Map<string, number>()
  // Remembers the level it was given, so it must see each row once and in the order of the table.
  // A thing may begin at level 1 or lower. With levels 1, 2, 4, 5 just the 4 is a fault, because
  // the 5 is measured against the 4.
  const isStep = (row: AnyRow) => {
    const name = thing.map(member => row[member]).join()
    const before = reached.get(name)
    reached.set(name, row[level] as number)
    return before === undefined ? (row[level] as number) <= 1 : row[level] === before + 1
  }
  return data
    .list(table)
    .filter(row => !isStep(row))
    .map(row => `${table}[${data.keyOf(table)(row)}].${level}: the one before is missing`)
}

const tableFaults = (table: TableName, data: Data, art?: Art) => {
  const rows = data.list(table)
  const keys = rows.map(data.keyOf(table))
  const seen = new Set<unknown>()
  // `seen.add` returns the set, which is truthy, so a key is noted at its first appearance and
  // kept from the second on. A key that stands there three times is kept twice, hence the `Set`
  // around `repeated` below.
  const repeated = keys.filter(key => seen.has(key) || !seen.add(key))
  const first = contiguous[table]
  // Finds the first gap alone, since all keys after it would be off as well. Keys 1, 2, 4 with a
  // start of 1 give position 2, told as row 4 with the words that 3 should stand here. The start
  // may be 0, so it is compared with `undefined` and not just tested for truth.
  const gap = first === undefined ? -1 : keys.findIndex((key, i) => key !== first + i)
  const missing = (named[table] ?? []).filter(id => !data.has(table, id))
  return [
    ...rows.flatMap((row, i) =>
      rowFaults(table, row, data, art).map(fault => `${table}[${keys[i]}]${fault}`),
    ),
    ...[...new Set(repeated)].map(key => `${table}[${key}]: stands there twice`),
    ...(gap === -1 ? [] : [`${table}[${keys[gap]}]: ${first! + gap} should stand here`]),
    ...missingSteps(table, data),
    ...missing.map(id => `${table}: no row ${id}, which the code asks for`),
  ]
}

/** Everything wrong with the game's data, each with table, row and member. */
export const check = (rows: Rows, art?: Art) => {
  const data = new Data(rows)
  // Only the rules across tables can yield something other than text, so the filter covers them
  // alone.
  return [
    ...loadOrder.flatMap(table => tableFaults(table, data, art)),
    ...[...tableRules.flatMap(rule => rule(rows)), ...supplyFaults(data), ...unreachable(rows)].filter(
      fault => typeof fault === 'string',
    ),
  ]
}
