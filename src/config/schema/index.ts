import { activities } from './activities'
import { battle } from './battle'
import { costs } from './costs'
import { gear } from './gear'
import { guild } from './guild'
import { items } from './items'
import { looks } from './looks'
import { modes } from './modes'
import { monsters } from './monsters'
import type { TableName } from './order'
import { partners } from './partners'
import { shops } from './shops'
import { stages } from './stages'
import { system } from './system'
import type { Fields, RecordOf, RowOf } from './types'
import { vehicle } from './vehicle'
import { welfare } from './welfare'

export { loadOrder, type TableName } from './order'
export type { Figure, FigureData, L10n } from './types'

/** Every table of the game with its fields. */
export const schema = {
  ...activities,
  ...battle,
  ...costs,
  ...gear,
  ...guild,
  ...items,
  ...looks,
  ...modes,
  ...monsters,
  ...partners,
  ...shops,
  ...stages,
  ...system,
  ...vehicle,
  ...welfare,
} satisfies Record<TableName, Fields>

type Schema = typeof schema
/** A row as the data file holds it; content is written in this form. */
export type Row<T extends TableName> = RowOf<Schema[T]>
/** A record as the game reads it. */
export type TableRecord<T extends TableName> = RecordOf<Schema[T]>

/** Tables whose key is another field than `id`. */
export const keyFields = {
  language_ui: 'key',
  msg_lang: 'key',
  texttable_cn: 'key',
  readyEffect: 'action',
  product_stencil: 'productId',
  legion_level: 'level',
  vip_explain: 'type',
  honor_level: 'lev',
} as const satisfies { [T in TableName]?: keyof TableRecord<T> }

/** Tables whose rows are found by two fields together. */
export const pairKeys = {
  pet_break: ['quality', 'breakLevel'],
  legion_skill_level: ['legionskillid', 'level'],
  weapon_star: ['weaponID', 'section'],
} as const satisfies { [T in TableName]?: readonly (keyof TableRecord<T>)[] }
