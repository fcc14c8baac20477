/*
 * Merges the tables of four modules; if two shared a table name, the later spread would win.
 */
import type { Tables } from '../../rows'
import * as equipment from './equipment'
import * as gems from './gems'
import * as medicine from './medicine'
import * as relics from './relics'

export { texts } from './words'

export const tables: Tables = {
  ...equipment.tables,
  ...gems.tables,
  ...medicine.tables,
  ...relics.tables,
}
