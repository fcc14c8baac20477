/*
 * Defines the daily and weekly quests, the achievements, the can fund and the invitations, along
 * with the prizes for the points that quests score. Short tuples are expanded into quests, which
 * end up in one array. Both exports walk that array, and a quest's place in it gives the id of its
 * drop, so rows and drops match only while both use the same order. The point prizes take their
 * drop ids from their own ids instead.
 */
import * as goods from '@/config/goods'
import type { Row } from '@/config/schema'
import { INVITATION_GROUPS, TASK_GROUP } from '@/player/task/messages'
import { all, type Entry } from '../../drops'
import { range, type Tables } from '../../rows'
import { maxLevel } from '../items/drone'
import { pack } from '../items/packs'
import { type GoalName, goalFields, goalJump } from './goals'

const { TG_WEEKLY: weekly, TG_DAILY: daily, TG_ACHIEVEMENT: achievements } = TASK_GROUP
/**
 * Group of the stage quests that pay cans, from 200 at stage 50 to 2000 at stage 1200.
 */
const canFund = 7

/**
 * In a chain, next is the id of the quest that follows; 0 or no value means that none does. A
 * score of 0 is for quests that add no points, as in the can fund and the invitations.
 */
interface Quest {
  id: number
  group: number
  goal: GoalName
  numb: number
  score: number
  reward: Entry
  next?: number
}

/**
 * Ids count up from firstId in the order given, and the reward is worked out from the score alone:
 * a daily quest worth 15 points pays 15 cans, one worth 5 pays 10 gold.
 */
const list = (
  firstId: number,
  group: number,
  quests: [goal: GoalName, numb: number, score: number][],
  reward: (score: number) => Entry,
): Quest[] =>
  quests.map(([goal, numb, score], i) => ({
    id: firstId + i,
    group,
    goal,
    numb,
    score,
    reward: reward(score),
  }))

/** Quests that follow each other. */
const chain = (firstId: number, goal: GoalName, targets: number[]): Quest[] =>
  targets.map((numb, i) => ({
    id: firstId + i,
    group: achievements,
    goal,
    numb,
    score: 10,
    reward: [goods.gold, 20 + 5 * i],
    next: i === targets.length - 1 ? 0 : firstId + i + 1,
  }))

/** Targets from the first to the last, with ever longer steps. */
const targets = (count: number, [from, to]: [number, number], bend: number) =>
  range(0, count - 1, i => from + Math.round(((to - from) * (i / (count - 1)) ** bend) / 50) * 50)

/**
 * Ten targets make a chain of ten quests, which pay 20 gold for the first and 65 for the last.
 */
const slow = [5, 10, 20, 50, 100, 200, 350, 500, 750, 1000]
const quick = [20, 50, 100, 250, 500, 1000, 2000, 4000, 7000, 10000]

/**
 * The achievement chains hold 107 quests of 10 points, 1070 in all, while the last achievement
 * prize asks for 1000; removing more than seven would put it out of reach. Daily quests add up to
 * 120 points for a last prize at 100, weekly ones to 560 for one at 500. The curve gives the stage
 * chain 50, 100, 200 and so on up to 5900, and the drone chain gets maxLevel as an extra last
 * step.
 */
const quests: Quest[] = [
  ...list(
    5000000,
    daily,
    [
      ['logIn', 1, 5],
      ['clearStages', 10, 15],
      ['tapDrone', 200, 5],
      ['collectIdleCash', 2, 5],
      ['openChests', 5, 15],
      ['recruit', 1, 15],
      ['trainPartners', 10, 5],
      ['upgradeGear', 10, 5],
      ['fightInTower', 3, 15],
      ['raidDungeons', 3, 15],
      ['fightInArena', 1, 15],
      ['sendGifts', 3, 5],
    ],
    score => (score > 5 ? [goods.can, 15] : [goods.gold, 10]),
  ),
  ...list(
    5050000,
    weekly,
    [
      ['logIn', 5, 25],
      ['clearStages', 100, 65],
      ['recruit', 30, 50],
      ['openChests', 50, 50],
      ['trainPartners', 100, 40],
      ['upgradeGear', 100, 40],
      ['collectIdleCash', 15, 45],
      ['fightInTower', 20, 55],
      ['raidDungeons', 20, 55],
      ['fightInArena', 7, 50],
      ['fightBoss', 5, 50],
      ['drawRelics', 10, 35],
    ],
    score => [goods.gold, score],
  ),
  ...chain(5100000, 'reachStage', targets(33, [50, 5900], 1.3)),
  ...chain(5100100, 'reachDroneLevel', [...targets(13, [50, 2400], 1.5), maxLevel]),
  ...chain(5100200, 'recruit', slow),
  ...chain(5100300, 'openChests', quick),
  ...chain(5100400, 'trainPartners', quick),
  ...chain(5100500, 'upgradeGear', quick),
  ...chain(5100600, 'fightInTower', slow),
  ...chain(5100700, 'drawRelics', slow),

  ...[50, 100, 150, 200, 300, 400, 500, 700, 900, 1200].map(
    (numb, i): Quest => ({
      id: 5150000 + i,
      group: canFund,
      goal: 'reachStage',
      numb,
      score: 0,
      reward: [goods.can, 200 * (i + 1)],
    }),
  ),
  ...(['invite', 'inviteToStage50', 'inviteToStage200'] as const).flatMap((goal, tab) =>
    [1, 3, 5, 10, 20].map(
      (numb, i): Quest => ({
        id: 5200000 + 10 * tab + i,
        group: INVITATION_GROUPS[tab],
        goal,
        numb,
        score: 0,
        reward: [goods.recruitTicket, (tab + 1) * (i + 1)],
      }),
    ),
  ),
]

/** Rewards for the points of a day, a week and of all achievements. */
const scorePrizes: [group: number, firstId: number, prizes: [score: number, ...reward: Entry[]][]][] = [
  [
    daily,
    1,
    [
      [20, [goods.gold, 30]],
      [40, [goods.can, 30]],
      [60, [goods.recruitTicket, 1]],
      [80, [goods.orangeShards, 1]],
      [100, [goods.chests[2], 1]],
    ],
  ],
  [
    weekly,
    11,
    [
      [100, [goods.recruitTicket, 2]],
      [200, [pack.supplies, 2]],
      [300, [goods.chocolate, 50]],
      [400, [pack.chips, 4]],
      [500, [goods.orangeShards, 10]],
    ],
  ],
  [
    achievements,
    101,
    range(1, 20, level => [
      10 * Math.round((level * (level + 20)) / 8),
      [goods.gold, 20 + 20 * level],
      [goods.recruitTicket, 1 + Math.floor(level / 2)],
      [level < 6 ? goods.orangeShards : goods.redShards, 2 + level],
    ]),
  ],
]

/**
 * The 156 quests take 8431000 to 8431155. Point prizes begin at 8431501, so more than 501 quests
 * would collide with them. A quest put in the middle shifts the drop ids of those after it.
 */
const questDrop = (i: number) => 8431000 + i
/**
 * Takes the id of the prize, not its place: the first achievement prize has id 101 and drop
 * 8431601.
 */
const scoreDrop = (id: number) => 8431500 + id

export const drops = [
  ...quests.map(({ reward }, i) => all(questDrop(i), reward)),
  ...scorePrizes.flatMap(([, firstId, prizes]) =>
    prizes.map(([, ...reward], i) => all(scoreDrop(firstId + i), ...reward)),
  ),
]

export const tables: Tables = {
  target_stencil: quests.map(({ id, group, goal, numb, score, next = 0 }, i): Row<'target_stencil'> => {
    // The caption serves as both name and intro, since a quest has no longer text of its own.
    const { caption, type } = goalFields(goal, numb)
    return {
      id,
      next,
      name: caption,
      intro: caption,
      type,
      rec: 0,
      open_id: 0,
      para: 0,
      para2: 0,
      numb,
      drop_id: questDrop(i),
      group,
      icon: '',
      jump_id: goalJump(goal) ?? -1,
      score,
    }
  }),
  target_activity_prize_stencil: scorePrizes.flatMap(([group, firstId, prizes]) =>
    prizes.map(([score], i) => ({ id: firstId + i, score, drop_id: scoreDrop(firstId + i), group })),
  ),
}
