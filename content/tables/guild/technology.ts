/*
 * Builds the guild technologies and one row for each of their levels. Both lists are repeated for
 * four jobs, with the same effects and prices but separate ids. Common technologies form a chain
 * in which each names its predecessor, whereas advanced ones carry an empty pre_id. The level rows
 * are then spread out from each technology, with amounts rising evenly and prices rising by a
 * constant factor.
 */
import { CurrencyType } from '@/config/currencyType'
import { medal } from '@/config/goods'
import { attribute } from '../../attributes'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

/** A technology that every job has: raised attributes, amount of its first level, last level. */
interface Technology {
  name: Words
  /**
   * Each of them gets the full amount: with hp and attack listed, both rise by 100 a level.
   */
  attributes: number[]
  amount: number
  /** Medals for the first levels. */
  prices: number[]
  /**
   * At most 100, because the level ids leave a hundred places for each technology.
   */
  maxLevel: number
}

/** Each needs level 10 of the one before it. */
const common: Technology[] = [
  {
    name: ['强身健体', 'Morning Push-Ups'],
    attributes: [attribute.hp],
    amount: 100,
    prices: [20, 30, 50, 80, 120],
    maxLevel: 60,
  },
  {
    name: ['磨刀霍霍', 'Sharper Sticks'],
    attributes: [attribute.attack],
    amount: 50,
    prices: [100],
    maxLevel: 50,
  },
  {
    name: ['加厚外套', 'Thicker Coats'],
    attributes: [attribute.armor],
    amount: 100,
    prices: [50],
    maxLevel: 40,
  },
  {
    name: ['瞄准练习', 'Bottle Shooting'],
    attributes: [attribute.hit],
    amount: 50,
    prices: [60],
    maxLevel: 30,
  },
  {
    name: ['快闪训练', 'Dodgeball Night'],
    attributes: [attribute.dodge],
    amount: 50,
    prices: [60],
    maxLevel: 30,
  },
  {
    name: ['要害图解', 'Where It Hurts'],
    attributes: [attribute.crit],
    amount: 50,
    prices: [80],
    maxLevel: 30,
  },
  {
    name: ['营地伙食', 'Proper Breakfast'],
    attributes: [attribute.hp, attribute.attack],
    amount: 100,
    prices: [80],
    maxLevel: 30,
  },
  {
    name: ['绷带满身', 'Bandage Armour'],
    attributes: [attribute.injuryReduction],
    amount: 30,
    prices: [100],
    maxLevel: 30,
  },
]

/** Open once all common ones of the job are complete. */
const advanced: Technology[] = [
  {
    name: ['重型改装', 'Heavy Modding'],
    attributes: [attribute.attack],
    amount: 100,
    prices: [120],
    maxLevel: 30,
  },
  {
    name: ['铁打的身板', 'Built Like a Bus'],
    attributes: [attribute.hp],
    amount: 150,
    prices: [120],
    maxLevel: 30,
  },
  {
    name: ['会心一击', 'Lucky Elbow'],
    attributes: [attribute.critFactor],
    amount: 100,
    prices: [150],
    maxLevel: 30,
  },
  {
    name: ['破甲锥', 'Can Opener'],
    attributes: [attribute.breakArmor],
    amount: 50,
    prices: [150],
    maxLevel: 30,
  },
  {
    name: ['护具大师', 'Pillow Fortress'],
    attributes: [attribute.meleeResist, attribute.rangeResist],
    amount: 50,
    prices: [180],
    maxLevel: 30,
  },
]

/**
 * First id for each job, with the others counting up from it. Job 1 has 101 to 105, so nine would
 * fit before job 2 begins at 110.
 */
const firstAdvanced = [101, 110, 120, 130]

const technologies = [1, 2, 3, 4].flatMap(job => [
  ...common.map((technology, i) => {
    // The 8 is the length of `common` and has to change with it, or the jobs' ids would overlap or
    // leave gaps. Job 2 has 9 to 16.
    const id = 8 * (job - 1) + i + 1
    // The first of a job needs nothing, so the chain never reaches back into the previous job. The
    // second of job 2 has id 10 and needs [9, 10], technology 9 at level 10.
    return { ...technology, id, job, type: 1, pre_id: i === 0 ? [0, 0] : [id - 1, 10] }
  }),
  ...advanced.map((technology, i) => ({
    ...technology,
    id: firstAdvanced[job - 1] + i,
    job,
    type: 2,
    pre_id: [0, 0],
  })),
])

/** Each further level costs a tenth more. The sixtieth of the first technology costs 17030. */
const RISE = (17030 / 120) ** (1 / 55)
/**
 * Listed prices come first; after them the last one grows by RISE per level and is rounded to
 * tens. Five prices ending in 120 make level 6 cost 130. `prices` must not be empty, as there
 * would be nothing to grow from.
 */
const priceOf = ({ prices }: Technology, level: number) =>
  prices[level - 1] ?? 10 * Math.round((prices.at(-1)! * RISE ** (level - prices.length)) / 10)

export const tables: Tables = {
  legion_skill: technologies
    .map(({ id, name, type, job, pre_id, maxLevel }) => ({
      id,
      name: say(`guild.tech.${id}`, name),
      type,
      job,
      pre_id,
      Icon: '',
      maxLevel,
    }))
    .sort((a, b) => a.id - b.id),

  legion_skill_level: technologies.flatMap(technology => {
    const { id, attributes, amount, maxLevel } = technology
    // Level 60 of technology 1 is 7400059, and technology 2 starts at 7400100. att_val is the
    // amount times the level, not the step from the level before.
    return range(1, maxLevel, level => ({
      id: 7400000 + 100 * (id - 1) + level - 1,
      legionskillid: id,
      level,
      att_type: attributes,
      attValueTypes: attributes.map(() => 0),
      att_val: attributes.map(() => amount * level),
      proptype: [CurrencyType.MEDAL],
      cost_cid: [medal],
      cost_num: [priceOf(technology, level)],
      attValueShow: attributes.map(() => 0),
    }))
  }),
}
