/*
 * Merges the tables of the vehicle modules.
 */
import type { Tables } from '../../rows'
import * as assistSkills from './assistSkills'
import * as cars from './cars'
import * as chips from './chips'

export { texts } from './words'

/**
 * Spreads are shallow: a repeated table name would replace the earlier rows.
 */
export const tables: Tables = {
  ...assistSkills.tables,
  ...cars.tables,
  ...chips.tables,
}
