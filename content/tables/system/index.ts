import type { Tables } from '../../rows'
import * as blockedWords from './blockedWords'
import * as constants from './constants'
import * as guide from './guide'
import * as jumps from './jumps'
import * as mails from './mails'
import * as resultCodes from './resultCodes'
import * as unlocks from './unlocks'

export { texts } from './words'

export const tables: Tables = {
  ...blockedWords.tables,
  ...constants.tables,
  ...guide.tables,
  ...jumps.tables,
  ...mails.tables,
  ...resultCodes.tables,
  ...unlocks.tables,
  drop_c: mails.drops,
}
