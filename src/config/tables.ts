import type { Column, PackedTable } from './pack'
import { keyFields, loadOrder, pairKeys, schema, type TableName, type TableRecord } from './schema'
import { type Fields, fieldName, type Kind, member } from './schema/types'
import { stepReader } from './steps'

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

const columnReader =
  ([values, places]: Column) =>
  (row: number) =>
    values[places ? places[row] : Math.min(row, values.length - 1)]

/** The members of a table's records, with what reads the column of each. */
const fieldsOf = (table: TableName, [, columns, inSteps]: PackedTable) =>
  Object.entries<Kind<unknown, unknown>>(schema[table] as Fields).map(([name, { read, link }]) => {
    const steps = inSteps[name]
    const valueAt = steps ? stepReader(steps) : columnReader(member(columns, name, table))
    return { name, field: fieldName(name), read, link, valueAt }
  })
type Field = ReturnType<typeof fieldsOf>[number]

/** Each table has a class of its own for its records, so that a record tells where it is from. */
const recordClass = <T extends TableName>(table: T): RecordClass<T> => {
  const className = recordNames[table] ?? `${table}_attr`
  const classes = {
    [className]: class {
      [field: string]: unknown
      constructor(fields: Field[], row: number) {
        for (const field of fields) {
          const value = field.valueAt(row)
          this[field.field] = field.read
            ? field.read(value as never, `${table}[${row}].${field.name}`)
            : value
        }
      }
    },
  }
  return classes[className] as unknown as RecordClass<T>
}

/** Reads its data when somebody asks for it, and builds each record then: most of them nobody needs today. */
abstract class Table<T extends TableName> {
  private readonly recordClass: RecordClass<T>
  private opened?: { fields: Field[]; records: TableRecord<T>[] }
  private _dataList?: TableRecord<T>[]

  constructor(
    readonly name: T,
    private readonly read: () => PackedTable,
    private readonly tables: Tables,
  ) {
    this.recordClass = recordClass(name)
  }

  /** Reads the data before somebody waits for it. */
  prepare() {
    this.open()
  }

  protected open() {
    if (!this.opened) {
      const packed = this.read()
      this.opened = { fields: fieldsOf(this.name, packed), records: new Array(packed[0]) }
    }
    return this.opened
  }

  protected record(row: number) {
    const { fields, records } = this.open()
    if (!records[row]) {
      const record = new this.recordClass(fields, row)
      records[row] = record
      for (const { field, link } of fields) {
        link?.(record[field as keyof TableRecord<T>] as never, this.tables)
      }
    }
    return records[row]
  }

  /** The table's own list in file order, not a copy. */
  getDataList() {
    this._dataList ??= Array.from(this.open().records, (_, row) => this.record(row))
    return this._dataList
  }

  get last() {
    return this.record(this.open().records.length - 1)
  }

  /** Is this a record of this table? */
  owns(record: unknown): record is TableRecord<T> {
    return record instanceof this.recordClass
  }

  protected miss(key: unknown) {
    console.error(`${this.name} not find: ${key}`)
  }
}

/** A table whose rows are found by one key. Of rows with the same key it finds the last. */
class KeyTable<T extends TableName> extends Table<T> {
  private rows?: Map<Key<T>, number>
  private _dataMap?: Map<Key<T>, TableRecord<T>>

  override prepare() {
    this.places()
  }

  private places() {
    if (!this.rows) {
      const { fields, records } = this.open()
      const key = fieldName(keyFields[this.name as keyof KeyFields] ?? 'id')
      const { valueAt } = fields.find(({ field }) => field === key)!
      this.rows = new Map()
      for (let row = 0; row < records.length; row++) this.rows.set(valueAt(row) as Key<T>, row)
    }
    return this.rows
  }

  /** The record of a key that need not have one. */
  find(key: Key<T>) {
    const row = this.places().get(key)
    return row === undefined ? undefined : this.record(row)
  }

  get(key: Key<T>) {
    const record = this.find(key)
    if (!record) this.miss(key)
    return record
  }

  getDataMap() {
    this._dataMap ??= new Map([...this.places()].map(([key, row]) => [key, this.record(row)]))
    return this._dataMap
  }
}

const unionKey = (a: unknown, b: unknown) => `union_${JSON.stringify(a)}_${JSON.stringify(b)}`

/** A table whose rows are found by two fields together. */
class PairKeyTable<T extends PairKeyed> extends Table<T> {
  private _dataMap?: Map<string, TableRecord<T>>

  override prepare() {
    this.pairs()
  }

  private pairs() {
    const [first, second] = pairKeys[this.name] as unknown as (keyof TableRecord<T>)[]
    this._dataMap ??= new Map(this.getDataList().map(row => [unionKey(row[first], row[second]), row]))
    return this._dataMap
  }

  getUnionKey(a: number, b: number) {
    const key = unionKey(a, b)
    const record = this.pairs().get(key)
    if (!record) this.miss(key)
    return record
  }

  /** The record at a position of the list. */
  get(index: number): TableRecord<T> | undefined {
    return this.getDataList()[index]
  }
}

type TableSet = { readonly [T in TableName]: T extends PairKeyed ? PairKeyTable<T> : KeyTable<T> }

/** Gives what reads a data asset, or null when there is none of that name. */
type TableLoader = (asset: string) => (() => PackedTable) | null

/** The asset that holds the rows of a table. */
export const assetName = (table: TableName) => `cfg_${table === 'readyEffect' ? 'readyeffect' : table}`

export interface Tables extends TableSet {}

/** All static rules of the game, one property for each table. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor makes a property for every table
export class Tables {
  constructor(load: TableLoader) {
    const tables = loadOrder.map(name => {
      const read = load(assetName(name))
      if (!read) throw new Error(`The data bundle has no ${assetName(name)}`)
      const table = name in pairKeys ? PairKeyTable<PairKeyed> : KeyTable<TableName>
      return [name, new table(name as PairKeyed, read, this)]
    })
    Object.assign(this, Object.fromEntries(tables))
  }
}
