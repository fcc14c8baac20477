import * as goods from '@/config/goods'
import { all } from '../../drops'
import type { Tables } from '../../rows'
import * as arena from './arena'
import * as bosses from './bosses'
import * as technology from './technology'

/** Experience to the next level and room for members, by guild level. */
const levels = [
  [4000, 15],
  [6000, 17],
  [10000, 19],
  [30000, 21],
  [100000, 23],
  [300000, 25],
  [600000, 27],
  [1000000, 29],
  [1500000, 30],
  [0, 30],
]

/** Rewards of a donation in gold and of one by advertisement; the third is the battery box's advertisement. */
const donations = [
  all(8170201, [goods.guildCoin, 100], [goods.medal, 60]),
  all(8170202, [goods.guildCoin, 60], [goods.medal, 40]),
  all(8170203, [goods.batteries[0], 1]),
]

/** For the first who ring the bell, and for all the others. */
export const signInGift = all(8421000, [goods.guildCoin, 50], [goods.medal, 40], [goods.cash, 100])

export { texts } from './words'

/** New drops of this group take ids from 8420000 up to 8429999. */
export const tables: Tables = {
  ...arena.tables,
  ...bosses.tables,
  ...technology.tables,
  drop_c: [...donations, signInGift, ...arena.drops, ...bosses.drops],

  duplication_stencil: bosses.stages,

  legion_const: [
    {
      id: 1,
      create_cost: 1000,
      edit_name_cost: 4000,
      exit_cd: 12,
      donation_times: 3,
      donation_cost: 50,
      donation_reward: 8170201,
      donation_exp: 20,
      adv_times: 1,
      adv_reward: 8170202,
      adv_exp: 20,
      boss_cost: [0, 20, 20, 20],
      shop_reset: 300,
      skill_reset_cost: 20,
    },
  ],
  legion_level: levels.map(([exp, member], i) => ({ level: i + 1, exp, member })),
  pointrace_const: [{ id: 1 }],
  mixfight_hero: [{ id: 1, level: 240, skill: 2 }],
}
