/*
 * Builds a `Tables` from partial rows: each row is filled up with blanks and packed when its asset
 * is asked for, so a test reads packed data.
 */
import { packTable } from '@/config/pack'
import { loadOrder, type Row, schema, type TableName } from '@/config/schema'
import type { Fields, Kind } from '@/config/schema/types'
import { assetName, Tables } from '@/config/tables'

type Samples = { [T in TableName]?: Partial<Row<T>>[] }

const blank = ({ form }: Kind<unknown>) =>
  form === 'pairs' || form === 'options' ? [] : form === 'figure' ? { model: 0, anim: 0, weapon_id: 0 } : null

/** A small table set for tests, whose rows name only the members that matter. */
export const sampleTables = (samples: Samples) => {
  const assets = new Map(
    loadOrder.map(table => {
      const blanks = Object.entries(schema[table] as Fields).map(([member, kind]) => [member, blank(kind)])
      // The sample is spread last, so its members win over the blanks. A table without samples
      // still packs, with no rows.
      const rows = (samples[table] ?? []).map(row => ({ ...Object.fromEntries(blanks), ...row }))
      return [assetName(table), () => packTable(table, rows)]
    }),
  )
  return new Tables(asset => assets.get(asset) ?? null)
}
