import { range, type Tables } from '../../rows'
import * as cards from './cards'
import * as passes from './passes'
import * as signIn from './signIn'
import * as vip from './vip'

export { texts } from './words'

/** New drops of this group take ids from 8450000 up to 8459999. */
export const tables: Tables = {
  ...signIn.tables,
  ...vip.tables,
  ...cards.tables,
  ...passes.tables,
  drop_c: [...signIn.drops, ...vip.drops, ...cards.drops, ...passes.drops],

  plv_prize: [...range(0, 6, i => 20 + 5 * i), ...range(6, 43, i => 10 * i)].map((plv, i) => ({
    id: i + 1,
    plv,
    box_show: [0],
    num: [0],
  })),
  recharge_rebate_prize: [60, 300, 680, 1280, 3280, 6480].map((tre, i) => ({
    id: i + 1,
    tre,
    box_show: [2000000],
    num: [tre],
  })),
}
