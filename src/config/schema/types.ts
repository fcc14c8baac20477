import type { Tables } from '../tables'
import type { TableRecord } from './index'
import type { TableName } from './order'

/** A text of the game: `text` is shown when the current language has none under `key`. */
export interface L10n {
  key: string
  text: string
}

/** A speaking figure as the dialogue table stores it. */
export interface FigureData {
  model: number
  anim: number
  weapon_id: number
}

/** A speaking figure as the game reads it. */
export interface Figure {
  model: number
  model_Ref?: TableRecord<'model_stencil'>
  anim: number
  weaponId: number
}

/** An answer or a taunt. */
interface TalkOption {
  text: L10n
}

type Form =
  | 'num'
  | 'text'
  | 'l10n'
  | 'nums'
  | 'texts'
  | 'numLists'
  | 'textLists'
  | 'figure'
  | 'options'
  | 'pairs'
  | 'any'

/** What the numbers or texts of a member name: rows of a table, or something that the data check knows. */
export type Named =
  | TableName
  | 'item' // an item id; its range names the table
  | 'cost' // [type code, item id, count]
  | 'currencyType' // type code of a currency
  | 'limit' // [drone level, main-line stage]
  | 'stage' // a main-line stage, perhaps beyond the last one built
  | 'frame' // "atlas-Name:frame", "" or "0" for none
  | 'texture' // a whole picture
  | 'backdrop' // a whole picture of the battle
  | 'model'
  | 'effect'

/** What a member of a row holds, in the data file and as the game reads it. */
export interface Kind<Stored, Read = Stored> {
  readonly form: Form
  readonly names?: Named
  /** The member may name nothing, with 0 or -1. Lists always may. */
  readonly optional?: boolean
  /** Only the first element, or the first of each inner list, names something. */
  readonly first?: boolean
  /** What the member names is paid; all other items and drops are given. */
  readonly paid?: boolean
  /** Builds what the game reads; other members are taken as they are. */
  readonly read?: (value: never, place: string) => Read
  /** Sets what the value holds of other tables, once all are built. */
  readonly link?: (value: never, tables: Tables) => void
  readonly types?: [Stored, Read]
}

const kind = <Stored>(form: Form): Kind<Stored> => ({ form })

export const num = kind<number>('num')
export const text = kind<string>('text')
export const l10n = kind<L10n | null>('l10n')
export const nums = kind<number[]>('nums')
export const texts = kind<string[]>('texts')
export const numLists = kind<number[][]>('numLists')
export const textLists = kind<string[][]>('textLists')
/** Nothing reads these members, so no form is fixed. */
export const any = kind<unknown>('any')

export const id = (names: TableName): Kind<number> => ({ ...num, names })
export const idOrNone = (names: TableName): Kind<number> => ({ ...num, names, optional: true })
export const ids = (names: TableName): Kind<number[]> => ({ ...nums, names })
/** A row id, then numbers that go with it. */
export const firstId = (names: TableName): Kind<number[]> => ({ ...nums, names, first: true })
export const firstIds = (names: TableName): Kind<number[][]> => ({ ...numLists, names, first: true })
export const textId = (names: TableName): Kind<string> => ({ ...text, names })

export const item: Kind<number> = { ...num, names: 'item' }
export const items: Kind<number[]> = { ...nums, names: 'item' }
export const cost: Kind<number[]> = { ...nums, names: 'cost', paid: true }
export const costs: Kind<number[][]> = { ...numLists, names: 'cost', paid: true }
export const costItem: Kind<number> = { ...item, paid: true }
export const costItems: Kind<number[]> = { ...items, paid: true }
export const costItemLists: Kind<number[][]> = { ...numLists, names: 'item', paid: true }
export const costCurrency: Kind<number[]> = { ...nums, names: 'currencyType', paid: true }
export const limit: Kind<number[]> = { ...nums, names: 'limit' }
export const stage: Kind<number> = { ...num, names: 'stage' }
export const frame: Kind<string> = { ...text, names: 'frame' }
export const frameLists: Kind<string[][]> = { ...textLists, names: 'frame' }
export const texture: Kind<string> = { ...text, names: 'texture' }
export const backdrop: Kind<string> = { ...text, names: 'backdrop' }
export const model: Kind<string> = { ...text, names: 'model' }
export const effect: Kind<string> = { ...text, names: 'effect' }

/** The value of a member that must be there. */
export const member = <T extends object, M extends keyof T & string>(
  row: T,
  name: M,
  place: string,
): T[M] => {
  const value = row[name]
  if (value === undefined) throw new Error(`${place} has no member ${name}`)
  return value
}

export const figure: Kind<FigureData, Figure> = {
  form: 'figure',
  read: (data: FigureData, place) => ({
    model: member(data, 'model', place),
    model_Ref: undefined,
    anim: member(data, 'anim', place),
    weaponId: member(data, 'weapon_id', place),
  }),
  link: (value: Figure, tables) => {
    value.model_Ref = tables.model_stencil.get(value.model)
  },
}

export const options: Kind<TalkOption[]> = {
  form: 'options',
  read: (list: TalkOption[], place) => list.map(option => ({ text: member(option, 'text', place) })),
}

/** Pairs of key and value. */
export const pairs: Kind<[number, number][], Map<number, number>> = {
  form: 'pairs',
  read: (list: [number, number][]) => new Map(list),
}

export type Fields = Record<string, Kind<unknown, unknown>>

/** A row as the data file holds it. */
export type RowOf<F extends Fields> = {
  [M in keyof F]: F[M] extends Kind<infer Stored, unknown> ? Stored : never
}

/** Member name to field name: `buff_effect` is read as `buffEffect`, a name without underscores stays. */
type FieldName<M extends string> = M extends `${infer A}_${infer B}${infer C}`
  ? `${A}${Uppercase<B>}${FieldName<C>}`
  : M

export const fieldName = (member: string) => member.replace(/_(.)/g, (_, c: string) => c.toUpperCase())

/** A record as the game reads it. */
export type RecordOf<F extends Fields> = {
  [M in keyof F & string as FieldName<M>]: F[M] extends Kind<unknown, infer Read> ? Read : never
}
