import { loadOrder, type Row, schema, type TableName } from './schema'
import { member } from './schema/types'
import { assetName, Tables } from './tables'

/** The rows of every table as the game's data is written. */
export type Rows = { [T in TableName]: Row<T>[] }

/** Number of rows, and the values of each member down the table; one value alone stands in every row. */
type PackedTable = [rows: number, columns: Record<string, unknown[]>]
export type PackedTables = Record<string, PackedTable>

const packColumn = (rows: object[], name: string, table: string) => {
  const column = rows.map((row, i) => member(row as Record<string, unknown>, name, `${table}[${i}]`))
  const first = JSON.stringify(column[0])
  return column.every(value => JSON.stringify(value) === first) ? column.slice(0, 1) : column
}

/** Writes tables column by column: a small file that compresses well. */
export const packTables = (tables: Rows): PackedTables =>
  Object.fromEntries(
    loadOrder.map(table => {
      const rows = tables[table]
      const columns = Object.keys(schema[table]).map(name => [name, packColumn(rows, name, table)])
      return [assetName(table), [rows.length, Object.fromEntries(columns)]]
    }),
  )

/** The rows of each data asset, by its name. Filled column by column: players wait for 34,000 rows. */
export const unpackTables = (packed: PackedTables) =>
  new Map(
    Object.entries(packed).map(([asset, [count, columns]]) => {
      const rows = Array.from({ length: count }, (): Record<string, unknown> => ({}))
      for (const [name, values] of Object.entries(columns)) {
        for (let i = 0; i < count; i++) rows[i][name] = values.length === 1 ? values[0] : values[i]
      }
      return [asset, rows]
    }),
  )

/** The table set of a packed file, for whoever reads it without the game's asset loader. */
export const openTables = (packed: PackedTables) => {
  const assets = unpackTables(packed)
  return new Tables(asset => assets.get(asset) ?? null)
}
