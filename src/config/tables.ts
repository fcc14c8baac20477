import type { PackedTable } from './pack'
import { keyFields, loadOrder, pairKeys, schema, type TableName, type TableRecord } from './schema'
import { type Fields, fieldName, type Kind, member } from './schema/types'

type KeyFields = typeof keyFields
type PairKeyed = keyof typeof pairKeys
type Key<T extends TableName> = T extends keyof KeyFields
  ? TableRecord<T>[KeyFields[T] & keyof TableRecord<T>]
  : number
type RecordClass<T extends TableName> = new (fields: Field[], row: number) => TableRecord<T>

const recordNames: { [T in TableName]?: string } = {
  language_ui: 'language_attr',
  talk_stencil: 'talk_attr',
  dup_monster_talk: 'monster_talk_attr',
  product_stencil: 'product_attr',
}

/** The members of a table's records, with the column of each. */
const fieldsOf = (table: TableName, [, columns]: PackedTable) =>
  Object.entries<Kind<unknown, unknown>>(schema[table] as Fields).map(([name, { read }]) => {
    const [values, places] = member(columns, name, table)
    return { name, field: fieldName(name), read, values, places, last: values.length - 1 }
  })
type Field = ReturnType<typeof fieldsOf>[number]

/** Each table has a class of its own for its records, so that a record tells where it is from. */
const recordClass = <T extends TableName>(table: T): RecordClass<T> => {
  const className = recordNames[table] ?? `${table}_attr`
  const classes = {
    [className]: class {
      [field: string]: unknown
      constructor(fields: Field[], row: number) {
        for (const { name, field, read, values, places, last } of fields) {
          const value = values[places ? places[row] : Math.min(row, last)]
          this[field] = read ? read(value as never, `${table}[${row}].${name}`) : value
        }
      }
    },
  }
  return classes[className] as unknown as RecordClass<T>
}

abstract class Table<T extends TableName> {
  protected readonly _dataList: TableRecord<T>[]
  private readonly recordClass: RecordClass<T>

  constructor(
    readonly name: T,
    packed: PackedTable,
  ) {
    const Record = recordClass(name)
    const fields = fieldsOf(name, packed)
    this.recordClass = Record
    this._dataList = Array.from({ length: packed[0] }, (_, row) => new Record(fields, row))
  }

  /** The table's own list in file order, not a copy. */
  getDataList() {
    return this._dataList
  }

  /** Is this a record of this table? */
  owns(record: unknown): record is TableRecord<T> {
    return record instanceof this.recordClass
  }

  resolve(tables: Tables) {
    for (const [name, { link }] of Object.entries(schema[this.name] as Fields)) {
      if (!link) continue
      const field = fieldName(name) as keyof TableRecord<T>
      for (const record of this._dataList) link(record[field] as never, tables)
    }
  }

  protected miss(key: unknown) {
    console.error(`${this.name} not find: ${key}`)
  }
}

/** A table whose rows are found by one key. Of rows with the same key it finds the last. */
class KeyTable<T extends TableName> extends Table<T> {
  private readonly _dataMap: Map<Key<T>, TableRecord<T>>

  constructor(name: T, packed: PackedTable) {
    super(name, packed)
    const key = (keyFields[name as keyof KeyFields] ?? 'id') as keyof TableRecord<T>
    this._dataMap = new Map(this._dataList.map(record => [record[key] as Key<T>, record]))
  }

  get(key: Key<T>) {
    const record = this._dataMap.get(key)
    if (!record) this.miss(key)
    return record
  }

  getDataMap() {
    return this._dataMap
  }
}

const unionKey = (a: unknown, b: unknown) => `union_${JSON.stringify(a)}_${JSON.stringify(b)}`

/** A table whose rows are found by two fields together. */
class PairKeyTable<T extends PairKeyed> extends Table<T> {
  private readonly _dataMap: Map<string, TableRecord<T>>

  constructor(name: T, packed: PackedTable) {
    super(name, packed)
    const [a, b] = pairKeys[name] as unknown as (keyof TableRecord<T>)[]
    this._dataMap = new Map(this._dataList.map(record => [unionKey(record[a], record[b]), record]))
  }

  getUnionKey(a: number, b: number) {
    const key = unionKey(a, b)
    const record = this._dataMap.get(key)
    if (!record) this.miss(key)
    return record
  }

  /** The record at a position of the list. */
  get(index: number): TableRecord<T> | undefined {
    return this._dataList[index]
  }
}

type TableSet = { readonly [T in TableName]: T extends PairKeyed ? PairKeyTable<T> : KeyTable<T> }

/** Gives what a data asset holds, or null when there is none of that name. */
export type TableLoader = (asset: string) => PackedTable | null

/** The asset that holds the rows of a table. */
export const assetName = (table: TableName) => `cfg_${table === 'readyEffect' ? 'readyeffect' : table}`

export interface Tables extends TableSet {}

/** All static rules of the game, one property for each table. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor makes a property for every table
export class Tables {
  constructor(load: TableLoader) {
    const tables = loadOrder.map(name => {
      const packed = load(assetName(name))
      if (!packed) throw new Error(`The data bundle has no ${assetName(name)}`)
      return name in pairKeys ? new PairKeyTable(name as PairKeyed, packed) : new KeyTable(name, packed)
    })
    Object.assign(this, Object.fromEntries(tables.map(table => [table.name, table])))
    for (const table of tables) table.resolve(this)
  }
}
