/*
 * Gathers the tables of the system modules into one object and adds the two player rows.
 */
import type { Tables } from '../../rows'
import * as blockedWords from './blockedWords'
import * as constants from './constants'
import * as guide from './guide'
import * as jumps from './jumps'
import * as mails from './mails'
import * as resultCodes from './resultCodes'
import * as unlocks from './unlocks'

export { texts } from './words'

/**
 * On a shared table name the later spread wins, so mails hands over its drops separately as
 * drop_c.
 */
export const tables: Tables = {
  ...blockedWords.tables,
  ...constants.tables,
  ...guide.tables,
  ...jumps.tables,
  ...mails.tables,
  ...resultCodes.tables,
  ...unlocks.tables,
  drop_c: mails.drops,

  player_stencil: [1, 2].map(sex => ({
    id: 100 * sex,
    icon: `public_1000:icon_player(${100 * sex + 4})`,
    model: 7002999 + sex,
    scene: 7120000,
    sex,
  })),
}
