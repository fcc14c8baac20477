import { loadOrder, type Row, schema, type TableName } from './schema'
import { member } from './schema/types'
import { type Steps, stepReader, stepsOf } from './steps'
import { assetName, Tables } from './tables'

/** The rows of every table as the game's data is written. */
export type Rows = { [T in TableName]: Row<T>[] }

/** One value alone stands in every row. With places, equal values come only once, and each row names the place of its own. */
export type Column = [values: unknown[], places?: number[]]
/** What a data asset holds. */
export type PackedTable = [rows: number, columns: Record<string, Column>, inSteps: Record<string, Steps>]

const lengthOf = (value: unknown) => JSON.stringify(value).length

const packColumn = (all: unknown[]): Column => {
  const texts = all.map(value => JSON.stringify(value))
  const different = new Map(texts.map((text, i) => [text, all[i]]))
  const values = [...different.values()]
  if (values.length <= 1) return [values]
  const places = new Map([...different.keys()].map((text, place) => [text, place]))
  const packed: Column = [values, texts.map(text => places.get(text)!)]
  return lengthOf(packed) * 2 < lengthOf(all) ? packed : [all]
}

/** The steps of a column, if they lead exactly to its values. */
function packSteps(all: unknown[]) {
  const steps = stepsOf(all as Parameters<typeof stepsOf>[0])
  const valueAt = stepReader(steps)
  return JSON.stringify(all.map((_, row) => valueAt(row))) === JSON.stringify(all) ? steps : null
}

/** Writes a table column by column: players wait for 60,000 rows, which so are small and soon read. */
export const packTable = (table: TableName, rows: object[]): PackedTable => {
  const columns: PackedTable[1] = {}
  const inSteps: PackedTable[2] = {}
  for (const name of Object.keys(schema[table])) {
    const all = rows.map((row, i) => member(row as Record<string, unknown>, name, `${table}[${i}]`))
    const column = packColumn(all)
    const steps = packSteps(all)
    if (steps && lengthOf(steps) < lengthOf(column)) inSteps[name] = steps
    else columns[name] = column
  }
  return [rows.length, columns, inSteps]
}

/** The file in which all tables travel. Each has a line of its own behind its name, so that it can be read alone. */
export const packTables = (tables: Rows) =>
  new TextEncoder().encode(
    loadOrder
      .map(table => `${assetName(table)} ${JSON.stringify(packTable(table, tables[table]))}\n`)
      .join(''),
  )

const [SPACE, LINE_END] = new TextEncoder().encode(' \n')

/** What reads each data asset of that file. */
export function unpackTables(file: Uint8Array) {
  const tables = new Map<string, () => PackedTable>()
  const text = (from: number, to: number) => new TextDecoder().decode(file.subarray(from, to))
  let line = 0
  for (let end = file.indexOf(LINE_END); end >= 0; end = file.indexOf(LINE_END, line)) {
    const start = file.indexOf(SPACE, line)
    tables.set(text(line, start), () => JSON.parse(text(start, end)))
    line = end + 1
  }
  return tables
}

/** The table set of a file, for whoever reads it without the game's asset loader. */
export function openTables(file: Uint8Array) {
  const tables = unpackTables(file)
  return new Tables(asset => tables.get(asset) ?? null)
}
