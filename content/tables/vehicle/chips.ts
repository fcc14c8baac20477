/*
 * Defines the chips that go into a vehicle and the pools from which their skills are drawn. The
 * list runs from the weakest chip to the strongest, and position alone sets id, quality and the
 * chip that each merges into. Chips name pools by number, and those numbers are the ids of the
 * firmware_skill rows built from the pool sizes. Reordering either list therefore changes what
 * existing ids mean.
 */
import { chipDust } from '@/config/goods'
import { attribute } from '../../attributes'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

const { attack, hp, armor } = attribute

/**
 * One grade of chip. Leaving out reroll means that it can't be re-rolled, and all refine fields
 * become 0.
 */
interface Chip {
  name: Words
  desc: Words
  /**
   * Sprite name without the atlas, which is put in front when the row is built.
   */
  icon: string
  /** Attack, armour and health, then the same as hundredths of a percent. */
  values: [number, number, number, number, number, number]
  /**
   * Number of skills on the chip. With 0 the pools stay empty, as for the Toaster Chip.
   */
  skills: number
  /** Pools of the skill draw with weights that add up to 10000. */
  pools: [pool: number, weight: number][]
  /** Dust for one re-roll, and the re-rolls that earn a free choice. */
  reroll?: [dust: number, times: number]
}

/** Five of a kind make one of the next. */
const chips: Chip[] = [
  {
    name: ['烤面包机芯片', 'Toaster Chip'],
    desc: ['原本负责把面包烤焦。', 'Used to burn toast. Now it burns rubber.'],
    icon: 'chip_green',
    values: [40, 8, 240, 100, 100, 100],
    skills: 0,
    pools: [],
  },
  {
    name: ['游戏机芯片', 'Game Console Chip'],
    desc: ['一共有三条命。', 'Comes with three lives and a cheat code.'],
    icon: 'chip_blue',
    values: [120, 24, 720, 200, 200, 200],
    skills: 2,
    pools: [[1, 10000]],
    reroll: [20, 10],
  },
  {
    name: ['洗衣机芯片', 'Washing Machine Chip'],
    desc: ['转速惊人，偶尔吃掉一只袜子。', 'Spins like mad. Eats a sock now and then.'],
    icon: 'chip_purple',
    values: [360, 72, 2160, 400, 400, 400],
    skills: 2,
    pools: [
      [1, 7000],
      [2, 3000],
    ],
    reroll: [50, 20],
  },
  {
    name: ['赛车芯片', 'Race Car Chip'],
    desc: ['只会左转，但转得飞快。', 'Only turns left, but does it very fast.'],
    icon: 'chip_orange',
    values: [1080, 216, 6480, 700, 700, 700],
    skills: 2,
    pools: [
      [1, 3000],
      [2, 5000],
      [3, 2000],
    ],
    reroll: [200, 40],
  },
  {
    name: ['火箭芯片', 'Rocket Chip'],
    desc: ['去过月球，嫌太安静。', 'Has been to the moon. Found it too quiet.'],
    icon: 'chip_red',
    values: [3240, 648, 19440, 1100, 1100, 1100],
    skills: 2,
    pools: [
      [2, 3000],
      [3, 5000],
      [4, 2000],
    ],
    reroll: [400, 80],
  },
  {
    name: ['外星芯片', 'Alien Chip'],
    desc: ['说明书是一道闪光。', 'The manual is a flash of light. Works a treat, though.'],
    icon: 'chip_gold',
    values: [9720, 1944, 58320, 1600, 1600, 1600],
    skills: 3,
    pools: [
      [3, 3000],
      [4, 5000],
      [5, 2000],
    ],
    reroll: [600, 160],
  },
]

/** Skills in each pool. */
const pools = [22, 30, 30, 30, 30]

/**
 * The Game Console Chip, at position 1, gets id 1600001, quality 3 and nextCid 1600002; the last
 * chip gets nextCid 0. The three lists of attributes, values and value types are read side by
 * side, so they must keep the same order and length. Inside the first callback, pools means the
 * chip's own pools and hides the list of sizes. That list is used for firmware_skill: pool 1 holds
 * skills 4374000 to 4374021, all with weight 100 and so equally likely. Pool ids lie 100 apart,
 * which caps a pool at 100 skills.
 */
export const tables: Tables = {
  firmware: chips.map(({ name, desc, icon, values, skills, pools, reroll }, i) => ({
    id: 1600000 + i,
    name: say(`firmware.name.${1600000 + i}`, name),
    desc: say(`firmware.desc.${1600000 + i}`, desc),
    quality: i + 2,
    nextCid: i + 1 < chips.length ? 1600001 + i : 0,
    attTypes: [attack, armor, hp, attack, armor, hp],
    attValues: values,
    attValueTypes: [1, 1, 1, 0, 0, 0],
    combineCostCount: 5,
    skillSize: skills,
    skillPackages: pools.length > 0 ? pools : [[0]],
    refineCostTypes: [reroll ? 1 : 0],
    refineCostItems: [reroll ? chipDust : 0],
    refineCostCounts: [reroll?.[0] ?? 0],
    refineTimes: reroll?.[1] ?? 0,
    icon: `atlas-Icons:${icon}`,
  })),

  firmware_skill: pools.map((size, i) => ({
    id: i + 1,
    quality: i + 3,
    randomSkills: range(0, size - 1, skill => [4374000 + 100 * i + skill, 100]),
  })),
}
