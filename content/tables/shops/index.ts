import { AdKind } from '@/shop/ad/kind'
import { range, type Tables } from '../../rows'
import * as firstTopUp from './firstTopUp'
import * as pushGifts from './pushGifts'
import * as recruiting from './recruiting'
import * as shops from './shops'
import * as topUps from './topUps'
import * as wheel from './wheel'

/** Id, kind, its parameter, views a day, whether a new day resets them. */
const advertisements = [
  [1, AdKind.IDLE_PROFIT, 120, 3, 1],
  [2, AdKind.GOODS, 8000006, 1, 1],
  [3, AdKind.GOODS, 8000069, 1, 1],
  [4, AdKind.CASH, 1, 1, 1],
  [5, AdKind.LONGER_IDLE, 30, 4, 0],
  [6, AdKind.GOODS, 8170202, 1, 1],
  [7, AdKind.GOODS, 8170203, 1, 1],
  [8, AdKind.GOODS, 8170203, 1, 1],
]

/** The free pick of a partner opens at these stages: twice early, then every 200 stages. */
const freePickStages = [6100049, 6100099, ...range(0, 29, i => 6100199 + 200 * i)]

export { texts } from './words'

/** New drops of this group take ids from 8440000 up to 8449999. */
export const tables: Tables = {
  ...firstTopUp.tables,
  ...pushGifts.tables,
  ...recruiting.tables,
  ...shops.tables,
  ...topUps.tables,
  ...wheel.tables,
  drop_c: [...firstTopUp.drops, ...pushGifts.drops, ...recruiting.drops, ...wheel.drops],

  advertise: advertisements.map(([id, type, param, times, refresh]) => ({
    id,
    type,
    param,
    times,
    refresh,
    ad_id: `ad-unit/${id.toString(16).padStart(16, '0')}`,
  })),
  free_choice_cfg: freePickStages.map((dup, i) => ({ id: i + 1, dup })),
  gold_exchange: range(1, 100, id => ({ id, cost_num: id <= 3 ? 0 : 30, price_num: 3600 })),
  avatar_shop: range(0, 8, i => ({ id: 9300000 + i, avatar_cid: 7003000 + i, recharge_cid: 11 + i })),
  home_scene_shop: [
    { id: 9310000, home_scene_cid: 7120000, recharge_cid: 1 },
    { id: 9310001, home_scene_cid: 7120010, recharge_cid: 2 },
  ],
}
