/*
 * Gathers the tables of the activity modules into one object and adds the ranking, login and
 * lottery rows written here. The modules must bring tables of different names, since a later
 * spread replaces an earlier table of the same name. That is why drops are handed over apart from
 * the tables: drop_c joins them into a single list.
 */
import * as goods from '@/config/goods'
import { all } from '../../drops'
import type { Tables } from '../../rows'
import * as exchange from './exchange'
import * as packs from './packs'
import * as quests from './quests'
import * as running from './running'
import * as tasks from './tasks'

export { texts } from './words'

/** Places that share a reward in the activity rankings. */
const brackets = [
  [1],
  [2],
  [3],
  [4],
  [5],
  [6, 10],
  [11, 15],
  [16, 20],
  [21, 30],
  [31, 50],
  [51, 100],
  [101, 150],
  [151, 200],
]
/**
 * The thirteen brackets take 8152000 to 8152012 in order; the award column counts up from here in
 * the same way.
 */
const recruitRanking = 8152000
const otherRankings = 8152100

/**
 * Rewards shrink with the bracket: first place gets 390 gold, 50 red shards and 26 tickets or
 * chests, places 151 to 200 get 30 gold, 2 orange shards and 2 tickets or chests. A fourteenth
 * bracket would come out at zero.
 */
const rankingDrops = [recruitRanking, otherRankings].flatMap(firstDrop =>
  brackets.map((_, i) =>
    all(
      firstDrop + i,
      [goods.gold, 30 * (13 - i)],
      [i < 5 ? goods.redShards : goods.orangeShards, i < 5 ? 50 - 8 * i : 26 - 2 * i],
      [firstDrop === recruitRanking ? goods.recruitTicket : goods.chests[3], 2 * (13 - i)],
    ),
  ),
)

/** What each of the first seven days brings. */
const loginGifts = [
  [goods.chests[0], 10],
  [goods.cash, 500000],
  [goods.recruitTicket, 10],
  [goods.chests[1], 10],
  [goods.gold, 800],
  [goods.mushroom, 1000],
  [2001025, 1],
]

/** New drops of this group take ids from 8430000 up to 8439999. */
export const tables: Tables = {
  ...exchange.tables,
  ...packs.tables,
  ...quests.tables,
  ...running.tables,
  ...tasks.tables,
  drop_c: [...packs.drops, ...quests.drops, ...tasks.drops, ...rankingDrops],

  active_ranking_cfg: [1, 2, 3].map(id => ({
    id,
    ranktype: id,
    rankname: [],
    orderID: id === 3 ? 15001 : 15000,
    params: [0],
    rank: brackets,
    award: brackets.map((_, i) => (id === 1 ? recruitRanking : otherRankings) + i),
  })),
  login_prize: loginGifts.map(([item, num], i) => ({ id: i + 1, box_show: [item], num: [num] })),
  lottery_ticket: [
    {
      id: 1,
      rank: [1, 2, 3],
      bonus_ratio: [7000, 2000, 1000],
      system_add_reward: 2000,
      lottery_draw_time: [20],
      limit_times: 5,
      card_num_interval: [0, 999],
      charge_ratio: 1000,
      ad_reward: 0,
    },
  ],
}
