/*
 * Joins the tables of all item modules into one object; `prop_stencil` holds the goods first, then
 * the partners' fragments.
 */
import type { Tables } from '../../rows'
import * as currencies from './currencies'
import * as drone from './drone'
import { fragments } from './fragments'
import * as goods from './goods'
import { drops } from './packs'
import * as scoreTracks from './scoreTracks'

export { texts } from './words'

export const tables: Tables = {
  ...currencies.tables,
  ...drone.tables,
  ...scoreTracks.tables,
  drop_c: drops,
  prop_stencil: [...goods.rows, ...fragments],
}
