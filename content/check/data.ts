/*
 * Wraps the rows of all tables for the checks and answers which keys exist. The keys are gathered
 * once in the constructor, so rows changed later would not be noticed.
 */
import type { Rows } from '@/config/pack'
import { keyFields, loadOrder, pairKeys, type Row, schema, type TableName } from '@/config/schema'
import { fieldName } from '@/config/schema/types'

export type AnyRow = Record<string, unknown>

/** The member or members that tell the rows of a table apart. */
const keyMembers = (table: TableName) => {
  // A pair of key fields goes before a single one, and a table with neither uses `id`.
  const pair: readonly string[] | undefined = pairKeys[table as keyof typeof pairKeys]
  const fields = pair ?? [keyFields[table as keyof typeof keyFields] ?? 'id']
  return Object.keys(schema[table]).filter(member => fields.includes(fieldName(member)))
}

/** All rows with what the check asks of them. */
export class Data {
  private readonly keys: Map<TableName, Set<unknown>>
  readonly drops: Map<number, Row<'drop_c'>>

  constructor(readonly rows: Rows) {
    // `list` and `keyOf` work here already, because `rows` is assigned before the constructor's
    // body runs.
    this.keys = new Map(loadOrder.map(table => [table, new Set(this.list(table).map(this.keyOf(table)))]))
    this.drops = new Map(rows.drop_c.map(drop => [drop.id, drop]))
  }

  list(table: TableName): AnyRow[] {
    return this.rows[table] as AnyRow[]
  }

  keyOf(table: TableName) {
    const members = keyMembers(table)
    // A single key keeps its type, so `has` must be asked with a number for a number. Two members
    // become one text, such as `3, 7`.
    return (row: AnyRow) =>
      members.length === 1 ? row[members[0]] : members.map(member => row[member]).join(', ')
  }

  hasText(key: string) {
    return this.has('language_ui', key)
  }

  has(table: TableName, key: unknown) {
    return this.keys.get(table)!.has(key)
  }
}
