/*
 * Builds the tasks of the activities and the offers of the black market as rows of one table,
 * operating_activities_prize, with a drop for each row. Task lists are filed by activity id, and
 * goals.ts supplies caption, type and shortcut for each task. Tasks and offers both start from the
 * same default row and override what differs. Rows and rewards stay together in one array until
 * the end, so that the drop made at a place belongs to the row at that place.
 */
import { CurrencyType } from '@/config/currencyType'
import * as goods from '@/config/goods'
import type { Row } from '@/config/schema'
import { all, type Entry } from '../../drops'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { firstWeek } from './firstWeek'
import { goalFields, goalJump } from './goals'
import { activityNames } from './running'
import { steps, type Task } from './task'
import { say } from './words'

type Prize = Row<'operating_activities_prize'>

const recruits = [50, 100, 200, 300, 400]
const chestPoints = [1000, 2000, 4000, 6000, 8000]
const wishPoints = [50, 100, 200, 300, 400]
const sevenDays = range(1, 7, day => day)
/**
 * Also the reward counter for the top-up days: 36000 pays as many recruit tickets as the day's
 * number, but red shards on days 7 and 14, while 36001 pays 2 red shards a day until item 3520305
 * on day 14.
 */
const fourteenDays = range(1, 14, day => day)

/**
 * Rewards grow by place, not by target: the fifth step, 400 recruits, pays 25 tickets and 10
 * orange shards. The same list serves activities 1000 and 1020, so a change reaches both.
 */
const recruiting = steps('recruit', recruits, i => [
  [goods.recruitTicket, 5 * i],
  [goods.orangeShards, 2 * i],
])
const unboxing = steps('chestPoints', chestPoints, i => [
  [goods.chests[2], i],
  [goods.can, 40 * i],
])
const wishing = steps('wishPoints', wishPoints, i => [
  [goods.redShards, 2 * i],
  [goods.gold, 50 * i],
])

/**
 * Used for all seven days of the wheel. The activities 12020 to 12026 ask for 4 finished tasks,
 * the length of this list, so the two have to change together.
 */
const wheelDay: Task[] = [
  { goal: 'logIn', numb: 1, reward: [[goods.dart, 1]] },
  { goal: 'spinWheel', numb: 5, reward: [[goods.dart, 1]] },
  { goal: 'recruit', numb: 5, reward: [[goods.can, 50]] },
  { goal: 'clearStages', numb: 20, reward: [[goods.cash, 5000]] },
]
/**
 * Shared by 40000 and 27000 to 27003. The five steps pay 30, 60, 90, 120 and 150 hero coins, 450
 * in all, and 1 to 5 event tickets.
 */
const heroDamage = steps('hurtBoss', [5e6, 25e6, 100e6, 500e6, 2e9], i => [
  [goods.heroCoin, 30 * i],
  [goods.eventTicket, i],
])

/** Tasks by activity. */
const taskLists: Record<number, Task[]> = {
  // activity centre
  1000: recruiting,
  1020: recruiting,
  1001: unboxing,
  1021: unboxing,
  1004: wishing,
  1042: wishing,
  1100: steps(
    'recruit',
    range(1, 11, i => 100 * i),
    i => [
      [goods.recruitTicket, 5 + i],
      [i === 11 ? goods.redShards : goods.orangeShards, 2 * i],
    ],
  ),
  1203: steps('clearStages', [20, 50, 100, 150, 200], i => [
    [goods.gold, 30 * i],
    [goods.wishMatch, 3 * i],
  ]),

  // lottery
  18001: steps('clearStages', [10, 20, 40, 60, 100], i => [[goods.lotteryTicket, i]]),
  18002: steps('logIn', sevenDays, i => [[goods.lotteryTicket, i]]),

  // first week
  10000: steps('logIn', sevenDays, i => [
    [goods.gold, 50],
    [goods.recruitTicket, i],
  ]),
  ...Object.fromEntries(firstWeek.map((tasks, i) => [10001 + i, tasks])),

  25005: steps('topUp', [60, 300, 680, 1280, 3280, 6480], i => [
    [i < 4 ? goods.orangeShards : goods.redShards, 10 * i],
    [goods.recruitTicket, 5 * i],
  ]),
  25006: steps('reachStage', [20, 50, 80, 120, 160, 200, 300], i => [
    [goods.gold, 30 * i],
    [goods.chests[2], i],
  ]),

  // wheel
  12002: steps('logIn', sevenDays, () => [[goods.dart, 1]]),
  ...Object.fromEntries(sevenDays.map(n => [12009 + n, wheelDay])),
  ...Object.fromEntries(sevenDays.map(n => [12019 + n, steps('finishTasks', [4], () => [[goods.dart, 2]])])),

  // top-ups on fourteen days
  36000: steps('topUpOnDays', fourteenDays, i => [[i % 7 === 0 ? goods.redShards : goods.recruitTicket, i]]),
  36001: steps('topUpOnDays', fourteenDays, i => [[i === 14 ? 3520305 : goods.redShards, i === 14 ? 1 : 2]]),

  // hero challenge
  40000: heroDamage,
  ...Object.fromEntries([0, 1, 2, 3].map(i => [27000 + i, heroDamage])),
  44000: steps('logIn', sevenDays, () => [[goods.eventTicket, 1]]),
  45000: [
    ...steps('clearStages', [20, 60, 120], i => [[goods.championCoin, 20 * i]]),
    ...steps('recruit', [10, 30, 60], i => [[goods.championCoin, 20 * i]]),
  ],
}

/** Sold for gold, the first one free: price, how often, contents. */
const backAlley: [name: Words, price: number, times: number, contents: Entry][] = [
  [['免费罐头', 'Dented Tins'], 0, 1, [goods.can, 20]],
  [['受潮的火柴', 'Slightly Damp Matches'], 60, 10, [goods.wishMatch, 1]],
  [['一堆扳手', 'Warm Wrenches'], 50, 10, [goods.wrench, 120]],
  [['二手X卡', 'Pre-loved X-Card'], 80, 2, [goods.recruitTicket, 1]],
  [['紫色拼图', 'Purple Puzzle'], 120, 2, [goods.purpleShards, 8]],
  [['橙色拼图', 'Orange Puzzle'], 200, 2, [goods.orangeShards, 5]],
  [['博物馆后门', 'Museum Back Door'], 300, 1, [goods.luxuryRelicTicket, 2]],
  [['整盒X卡', 'A Whole Box of X-Cards'], 680, 1, [goods.recruitTicket, 10]],
]

/**
 * The defaults of a row. Place 3 of activity 1000 has id 100003, which leaves room for 99 places
 * before the ids reach those of the next activity. The title comes from the activity; the name is
 * a fallback that both kinds of row replace.
 */
const prize = (oaid: number, place: number): Omit<Prize, 'drop_id'> => ({
  id: 100 * oaid + place,
  parent: 0,
  order: place,
  title: activityNames.get(oaid)!,
  name: activityNames.get(oaid)!,
  oaid,
  cost_type: [],
  cost_cid: [],
  cost_val: [],
  type: 0,
  para: 0,
  para2: 0,
  numb: 1,
  single_buy: -1,
  jump_id: 0,
})

/**
 * Object.entries returns whole-number keys in ascending order, however the lists are written
 * above, and as strings, hence the plus sign before oaid. Places run through a whole list, so in
 * 45000 the first recruit task has place 4 although its reward starts again at 20 coins. Both
 * black market activities share the text keys of their offers, which are made from the place
 * alone.
 */
const prizes: { row: Omit<Prize, 'drop_id'>; reward: Entry[] }[] = [
  ...Object.entries(taskLists).flatMap(([oaid, tasks]) =>
    tasks.map(({ goal, numb, reward }, i) => {
      // This overrides the defaults with what the goal asks for; without a shortcut, jump_id stays
      // 0.
      const { caption, type } = goalFields(goal, numb)
      return {
        row: { ...prize(+oaid, i + 1), name: caption, type, numb, jump_id: goalJump(goal) ?? 0 },
        reward,
      }
    }),
  ),
  ...[1002, 1022].flatMap(oaid =>
    backAlley.map(([name, price, times, reward], i) => ({
      row: {
        ...prize(oaid, i + 1),
        name: say(`activity.alley.${i + 1}`, name),
        cost_type: [CurrencyType.GOLD],
        cost_cid: [goods.gold],
        cost_val: [price],
        type: 2001,
        para: 1,
        para2: 11,
        single_buy: times,
      },
      reward: [reward],
    })),
  ),
]

/**
 * The 237 rows take 8430000 to 8430236, below the quest drops that begin at 8431000. Ids follow
 * the place in the array, so a task added to activity 1000 shifts the drops of everything after
 * it.
 */
export const drops = prizes.map(({ reward }, i) => all(8430000 + i, ...reward))

/**
 * Reads the id back from the drop at the same place, so the numbering is written only once;
 * filtering or sorting one array alone would give rows the wrong rewards.
 */
export const tables: Tables = {
  operating_activities_prize: prizes.map(({ row }, i) => ({ ...row, drop_id: drops[i].id })),
}
