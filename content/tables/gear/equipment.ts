/*
 * Builds the rows for gear: the pieces, the suit bonuses, and the stats and price of each gear
 * level. The place of a set in `sets` and of a piece in its list make up the piece's id. levelRow
 * works out the same id from a bare level, so a level finds its four pieces without a stored link.
 * The lists of pieces, icons and shares are joined by index alone and must keep one order: weapon,
 * helmet, vest, boots.
 */
import { mushroom, wrench } from '@/config/goods'
import { attribute } from '../../attributes'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { breakLevels, maxLevel } from '../items/drone'
import { say } from './words'

const { attack, hp, armor } = attribute

interface GearSet {
  quality: number
  /**
   * Id of a row in equip_suit. Those ids start at 1, so the 0 of the first set matches none.
   */
  suit: number
  /** Gear turns into the next set after this level. */
  lastLevel: number
  /** For the hands, the head, the body and the feet. */
  pieces: [Words, Words, Words, Words]
}

/**
 * lastLevel has to rise from set to set and end at maxLevel. levelRow takes the first set that
 * still covers the level; a level beyond the last set would get index -1 and piece ids below
 * 1000000.
 */
const sets: GearSet[] = [
  {
    quality: 1,
    suit: 0,
    lastLevel: 100,
    pieces: [
      ['旧球棒', 'Old Bat'],
      ['汤锅', 'Soup Pot'],
      ['纪念T恤', 'Souvenir T-shirt'],
      ['人字拖', 'Flip-flops'],
    ],
  },
  {
    quality: 2,
    suit: 1,
    lastLevel: 200,
    pieces: [
      ['羊角锤', 'Claw Hammer'],
      ['沙拉碗头盔', 'Salad Bowl Helmet'],
      ['救生衣', 'Life Jacket'],
      ['雨靴', 'Puddle Boots'],
    ],
  },
  {
    quality: 3,
    suit: 2,
    lastLevel: 400,
    pieces: [
      ['消防斧', 'Fire Axe'],
      ['矿工头盔', "Miner's Helmet"],
      ['快递背心', 'Delivery Vest'],
      ['幸运球鞋', 'Lucky Sneakers'],
    ],
  },
  {
    quality: 4,
    suit: 3,
    lastLevel: 800,
    pieces: [
      ['射钉枪', 'Nail Gun'],
      ['摩托头盔', 'Scooter Helmet'],
      ['机车皮衣', 'Biker Jacket'],
      ['登山靴', 'Hiking Boots'],
    ],
  },
  {
    quality: 5,
    suit: 4,
    lastLevel: 1200,
    pieces: [
      ['电锯', 'Garden Chainsaw'],
      ['橄榄球头盔', 'Quarterback Helmet'],
      ['路牌胸甲', 'Road Sign Armour'],
      ['钢头靴', 'Steel-toe Boots'],
    ],
  },
  {
    quality: 5,
    suit: 5,
    lastLevel: maxLevel,
    pieces: [
      ['礼花机枪', 'Confetti Minigun'],
      ['机器人脑袋', 'Robot Head'],
      ['冰箱门板甲', 'Fridge Door Plate'],
      ['铁砧靴', 'Anvil Boots'],
    ],
  },
]

const icons = ['weapon', 'helmet', 'vest', 'boots']

/** Attack and health for two and for four pieces. The names that players read, and the rows' own. */
const suits: [name: Words, shipped: string, attack: number, hp: number][] = [
  [['园艺社', 'Garden Club'], 'green suit', 100, 500],
  [['救援队', 'Rescue Crew'], 'blue suit', 400, 2250],
  [['机车帮', 'Biker Gang'], 'purple suit', 1600, 9500],
  [['主场球队', 'Home Team'], 'orange suit', 6400, 38000],
  [['重金属乐队', 'Heavy Metal'], 'red suit', 25600, 155000],
]

/** What each piece gives, as shares of the strength of its level. The first attribute is the main one. */
const shares = [
  [[attack, 1]],
  [[hp, 3]],
  [
    [armor, 0.2],
    [hp, 1.5],
  ],
  [
    [hp, 1.5],
    [armor, 0.1],
  ],
]
/**
 * Both terms are equal at level 100, 200 + 200 = 400. Beyond that the square leads: level 1000 has
 * 2000 + 20000.
 */
const strength = (level: number) => 2 * level + level ** 2 / 50

/** Mushrooms for each breakthrough. */
const mushrooms = [
  60, 300, 1000, 1500, 2000, 2600, 3300, 4100, 5000, 6000, 7000, 8000, 9000, 10000, 11000, 12000, 14000,
  16000, 18000, 20000,
]
/**
 * Level 200 costs 1 + 20 + 10 = 31. The square stops growing at level 2400, so from there ten
 * levels add just one wrench.
 */
const wrenches = (level: number) => Math.round(1 + level / 10 + Math.min(level, 2400) ** 2 / 4000)

const levelRow = (level: number) => {
  const set = sets.findIndex(({ lastLevel }) => level <= lastLevel)
  const band = breakLevels.findIndex(breakLevel => level <= breakLevel)
  const breaks = level === breakLevels[band]
  // A breakthrough level costs mushrooms instead of wrenches. `band` indexes both lists, so each
  // entry of breakLevels needs its price at the same place in `mushrooms`.
  const [item, count] = breaks ? [mushroom, mushrooms[band]] : [wrench, wrenches(level)]
  // Amounts are rounded up so that small shares don't vanish: level 1 has strength 2.02, and the
  // vest's armour of 0.404 becomes 1.
  return {
    id: level,
    equipCid: icons.map((_, part) => 1000000 + 10 * set + part),
    attTypes: shares.map(list => list.map(([type]) => type)),
    attValues: shares.map(list => list.map(([, share]) => Math.ceil(share * strength(level)))),
    costTypes: icons.map(() => [1]),
    costItems: icons.map(() => [item]),
    costCounts: icons.map(() => [count]),
    breaklevel: breakLevels[band],
  }
}

export const tables: Tables = {
  equipment: sets.flatMap(({ quality, suit, pieces }, set) =>
    pieces.map((name, part) => {
      // Must stay the same formula as equipCid in levelRow. The boots of the third set are 1000000
      // + 20 + 3 = 1000023.
      const id = 1000000 + 10 * set + part
      return {
        id,
        icon: `atlas-Weapon:${icons[part]}_${set}`,
        quality,
        suitId: suit,
        part: part + 1,
        name: say(`equip.name.${id}`, name),
      }
    }),
  ),

  equip_suit: suits.map(([name, shipped, attackBonus, hpBonus], i) => ({
    id: i + 1,
    num: [2, 4],
    types: [attack, hp],
    values: [attackBonus, hpBonus],
    name: say(`equip.suit.${i + 1}`, name, shipped),
  })),

  equip_level: range(1, maxLevel, levelRow),
}
