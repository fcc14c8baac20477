/*
 * Builds the reward passes: their settings, a row for every level, the drops behind the rewards
 * and the letters for those that end. A pass is known by its position in the list, counted from 1,
 * and that number goes into drop ids, letter ids and text keys, so new passes belong at the end.
 * Drops and level rows compute the same ids through shared helpers, which keeps them in step. Cars
 * from the vehicle module come in as one-time rewards on the Skyscraper Pass.
 */
import * as goods from '@/config/goods'
import type { Row } from '@/config/schema'
import type { L10n } from '@/config/schema/types'
import { Shortcut } from '@/config/shortcut'
import type { PartnerKey } from '../../../art/figures/cast'
import { all, type Entry } from '../../drops'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { modelOf } from '../monsters/models'
import { carPrizes } from '../vehicle/cars'
import { say } from './words'

/**
 * Settings of one pass, from which all its rows are derived.
 */
interface Pass {
  title: Words
  offer: Words
  /** Every pass gives more of what its own mode needs. */
  own: Entry
  /** The activity whose window bounds the pass, 0 for none. */
  activity: number
  /**
   * 0 for a pass that isn't renewed by days.
   */
  resetDays: number
  topUp: number
  /** Buying the pass lifts it at least to this level. It has to be above the first, whose reward needs another level. */
  headStart: number
  /** What television shows about it. */
  picture: string
  /** The partner in the picture. */
  star: PartnerKey
  jump: Shortcut

  /**
   * Level rows count up from here, so leave room before the next pass: the Skyscraper Pass takes
   * 1300 to 1379 and the Boss Pass starts at 1400.
   */
  firstId: number
  /**
   * Both ends are included, so [0, 30] makes 31 rows.
   */
  levels: [first: number, last: number]
  /** Experience of a level, or the stage or floor that reaches it. */
  exp: (level: number) => number
  /**
   * Without one, the bare level number is shown.
   */
  label?: (level: number) => L10n
  /** The last level with a free reward, where the free track ends early. */
  lastFree?: number
  /** Levels whose free reward is something that comes only once. */
  treasures?: Record<number, number>
}

/**
 * Passes share these keys, which works because the text depends on the level alone.
 */
const plain = (level: number) => say(`pass.level.${level}`, [`${level}`, `${level}`])

const passes: Pass[] = [
  {
    title: ['竞技场战令', 'Arena Pass'],
    offer: ['每场战斗都算数，输赢都一样', 'Every fight counts, won or lost. Take home twice the loot!'],
    own: [goods.arenaTicket, 1],
    activity: 0,
    resetDays: 30,
    topUp: 11,
    headStart: 5,
    picture: 'arena',
    star: 'max',
    jump: Shortcut.ARENA_PASS,
    firstId: 1,
    levels: [0, 30],
    exp: () => 100,
  },
  {
    title: ['七日战令', '7-Day Pass'],
    offer: ['完成七日任务，奖励翻倍', 'Seven days, forty levels, one very full backpack'],
    own: [goods.recruitTicket, 1],
    activity: 20000,
    resetDays: 0,
    topUp: 32,
    headStart: 10,
    picture: 'yard',
    star: 'luna',
    jump: Shortcut.SEVEN_DAY_PASS,
    firstId: 1000,
    levels: [0, 60],
    exp: () => 40,
    lastFree: 40,
  },
  {
    title: ['关卡战令', 'Stage Pass'],
    offer: ['推进关卡即可领取', 'You were going that way anyway. Get paid for it!'],
    own: [goods.can, 60],
    activity: 0,
    resetDays: 0,
    topUp: 36,
    headStart: 2,
    picture: 'road',
    star: 'duke',
    jump: Shortcut.STAGE_PASS,
    firstId: 1200,
    levels: [1, 19],
    // Id of the stage named in the label: level 1 gives 6100099, which is Stage 100, and level 19
    // gives 6100999, Stage 1000.
    exp: level => 6100049 + 50 * level,
    label: level =>
      say(`pass.stage.${50 + 50 * level}`, [`第${50 + 50 * level}关`, `Stage ${50 + 50 * level}`]),
  },
  {
    title: ['摩天楼战令', 'Skyscraper Pass'],
    offer: ['每二十层一份大礼', 'A parcel on every twentieth floor. The lift is still broken.'],
    own: [goods.towerKey, 2],
    activity: 0,
    resetDays: 0,
    topUp: 37,
    headStart: 2,
    picture: 'works',
    star: 'tomas',
    jump: Shortcut.TOWER_PASS,
    firstId: 1300,
    levels: [1, 80],
    // Level 15 gives 6400299, Floor 300, where the first car waits. Car floors must be multiples
    // of 20, or the division below yields a level that no row has.
    exp: level => 6399999 + 20 * level,
    label: level => say(`pass.floor.${20 * level}`, [`${20 * level}层`, `Floor ${20 * level}`]),
    treasures: Object.fromEntries(carPrizes.map(({ floor, car }) => [floor / 20, car])),
  },
  {
    title: ['首领战令', 'Boss Pass'],
    offer: ['打得越多，拿得越多', 'Fight the big one more often, carry more home'],
    own: [goods.mushroom, 20],
    activity: 0,
    resetDays: 30,
    topUp: 38,
    headStart: 5,
    picture: 'news',
    star: 'cleo',
    jump: Shortcut.BOSS_PASS,
    firstId: 1400,
    levels: [0, 40],
    exp: () => 100,
  },
  {
    title: ['转轮战令', 'Wheel Pass'],
    offer: ['转得越多，奖励越多', 'The more you spin, the more you win'],
    own: [goods.dart, 1],
    activity: 12000,
    resetDays: 0,
    topUp: 31,
    headStart: 5,
    picture: 'fair',
    star: 'saki',
    jump: Shortcut.ROAD,
    firstId: 1500,
    levels: [0, 30],
    exp: () => 20,
  },
]

/** Free and paid rewards take turns in fives. */
const rewards = ([item, num]: Entry): Entry[] => [
  [item, num],
  [goods.wrench, 30],
  [goods.can, 20],
  [goods.mushroom, 10],
  [goods.gold, 20],

  [item, 3 * num],
  [goods.lazyHours, 3],
  [goods.recruitTicket, 2],
  [goods.gold, 80],
  [goods.orangeShards, 2],
]
/**
 * The reward repeats every five levels. Level 7 of pass 1 has remainder 2 and gets 8450012, the 20
 * cans; its paid counterpart is 5 higher, 8450017, the two recruit tickets.
 */
const usualDrop = (pass: number, level: number) => 8450000 + 10 * pass + (level % 5)
/**
 * Pass 4 at level 15 gets 8450415. Levels must stay below 100 to keep out of the next pass's
 * range, and a tenth pass would bring the usual drops into the treasures of the first.
 */
const treasureDrop = (pass: number, level: number) => 8450000 + 100 * pass + level

/**
 * Ten usual drops per pass, five free and then five paid, in the order of the rewards list, plus
 * one for each treasure.
 */
export const drops = passes.flatMap(({ own, treasures = {} }, i) => [
  ...rewards(own).map((reward, k) => all(usualDrop(i + 1, 0) + k, reward)),
  ...Object.entries(treasures).map(([level, item]) => all(treasureDrop(i + 1, +level), [item, 1])),
])

/** Brings what a pass that is over still had to give. */
const letterOf = (pass: number) => 9430600 + pass
/**
 * Passes with neither a window nor a reset, such as the Stage Pass, never end and need no letter.
 */
const ends = ({ activity, resetDays }: Pass) => !!activity || !!resetDays

/**
 * The free track runs to the last level unless lastFree cuts it short.
 */
const levelRows = (
  { firstId, levels, exp, label = plain, lastFree = levels[1], treasures = {} }: Pass,
  pass: number,
): Row<'zhan_prize_cfg'>[] => {
  // A treasure replaces the usual free reward and is checked first, so it would count even beyond
  // lastFree. The 7-Day Pass gets 0 from level 41 on.
  const freeDrop = (level: number) => {
    if (level in treasures) return treasureDrop(pass, level)
    return level <= lastFree ? usualDrop(pass, level) : 0
  }
  // Ids start at firstId whether the levels begin at 0 or 1. The paid reward stays the usual one
  // on treasure levels too.
  return range(...levels, level => ({
    id: firstId + level - levels[0],
    level,
    zhanId: pass,
    exp: exp(level),
    drop1: freeDrop(level),
    drop2: usualDrop(pass, level) + 5,
    showlv: label(level),
  }))
}

/**
 * The title and offer belong to one pass each, while desp2 and the letter's body use a single key
 * for all.
 */
export const tables: Tables = {
  zhan_cfg: passes.map((pass, i) => ({
    id: i + 1,
    activityId: pass.activity,
    resetDays: pass.resetDays,
    days: pass.resetDays,
    mail: ends(pass) ? letterOf(i + 1) : 0,
    recharge: pass.topUp,
    chargeLevel: pass.headStart,
    costCounts: [30, 40, 50],
    title: say(`pass.title.${i + 1}`, pass.title),
    desp1: say(`pass.offer.${i + 1}`, pass.offer),
    desp2: say('pass.offer', ['购买后立即领取进阶奖励', 'Buy the pass and claim these at once']),
    back: `atlas-Show-${pass.picture}:picture`,
    model: modelOf('partners', pass.star),
    jump: pass.jump,
  })),
  zhan_prize_cfg: passes.flatMap((pass, i) => levelRows(pass, i + 1)),
  mail_stencil: passes.flatMap((pass, i) => {
    // The same test as for the mail field above, so each letter id named there has its row here.
    if (!ends(pass)) return []
    const [zh, en] = pass.title
    return {
      id: letterOf(i + 1),
      tit: say(`pass.rest.${i + 1}`, [`${zh}：剩下的奖励`, `${en}: the rest of it`]),
      cont: say('pass.rest', [
        '这一期已经结束。这些奖励你一直可以领取，现在都给你送来了。',
        'This pass is over. These rewards were yours to claim all along, so here they are.',
      ]),
      dropId: 0,
    }
  }),
}
