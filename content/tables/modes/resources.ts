/*
 * Builds three raid places with eight levels each, their opening days and their loot. A level
 * borrows a tower floor from asHardAs as its battle, and the same floor sets the loot: stageLike
 * turns it into a road stage, from which findsInHalfAnHour gives the amounts. drops and tables get
 * their drop ids from the same two helpers, which keeps them in step.
 */
import * as goods from '@/config/goods'
import { all, type Entry } from '../../drops'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { pack } from '../items/packs'
import { findsInHalfAnHour } from '../stages/loot'
import { stageLike } from './tower'
import { say } from './words'

type Finds = ReturnType<typeof findsInHalfAnHour>

/** The last four levels hold more and more of what grows slowly. */
const late = (level: number, item: number, counts = [2, 4, 6, 8]): Entry[] => {
  // Below level 5 the index is negative and gives undefined, so nothing is added, and a count of 0
  // is left out the same way. With [0, 0, 2, 8], level 6 yields nothing and level 7 yields 2.
  const count = counts[level - 5]
  return count ? [[item, count]] : []
}

/** One raid brings what half an hour on the road would, and things that lie nowhere else. */
const places: { name: Words; days: number[]; tips: Words; loot: (finds: Finds, level: number) => Entry[] }[] =
  [
    {
      name: ['银行', 'Bank'],
      days: [1, 4, 7],
      tips: ['周一、周四、周日开放', 'Open Mon. Thu. Sun.'],
      loot: ({ coins }, level) => [[goods.cash, coins], ...late(level, goods.luxuryRelicTicket)],
    },
    {
      name: ['超市', 'Supermarket'],
      days: [2, 5, 7],
      tips: ['周二、周五、周日开放', 'Open Tue. Fri. Sun.'],
      loot: ({ mushrooms }, level) => [
        [goods.can, 4 + 4 * level],
        [goods.mushroom, mushrooms],
        ...late(level, goods.orangeShards),
        ...late(level, goods.cell, [0, 0, 2, 8]),
        ...late(level, goods.virus, [0, 0, 2, 4]),
      ],
    },
    {
      name: ['车库', 'Garage'],
      days: [3, 6, 7],
      tips: ['周三、周六、周日开放', 'Open Wed. Sat. Sun.'],
      loot: ({ wrenches }, level) => [
        [goods.wrench, wrenches],
        [goods.vehiclePart, 5 + 5 * level],
        [pack.toolbox, Math.max(1, level - 3)],
        ...late(level, pack.chips, [2, 4, 8, 16]),
        ...late(level, goods.chipDust, [15, 30, 45, 60]),
      ],
    },
  ]

/** Floors of the skyscraper that are as hard as the eight levels. */
const asHardAs = [6100019, 6100049, 6100099, 6100199, 6100349, 6100549, 6100799, 6101099]

const firstDrop = (level: number) => 8200399 + level
/**
 * Places count from 1 here, because the ten ids before them belong to firstDrop. Place 2 at level
 * 3 is 8200422.
 */
const drop = (place: number, level: number) => 8200399 + 10 * place + level

/**
 * Taking 6099999 off a stage id gives back the floor that stageLike expects: 6100019 is floor 20,
 * which is like road stage 33.
 */
export const drops = range(1, 8, level => [
  all(firstDrop(level), [goods.gold, 20 * level], [goods.recruitTicket, level]),
  ...places.map(({ loot }, i) =>
    all(drop(i + 1, level), ...loot(findsInHalfAnHour(stageLike(asHardAs[level - 1] - 6099999)), level)),
  ),
]).flat()

/**
 * Level ids run on through the places, so the second begins at 9; nextId 0 stops the chain at
 * level 8 before it leads there.
 */
export const tables: Tables = {
  resource_grab_group: places.map(({ name, days, tips }, i) => ({
    id: i + 1,
    openTime: days,
    name: say(`resource.name.${i + 1}`, name),
    tips: say(`resource.tips.${i + 1}`, tips),
  })),
  resource_grab: places.flatMap((_, i) =>
    range(1, 8, level => ({
      id: 8 * i + level,
      dupId: asHardAs[level - 1],
      nextId: level === 8 ? 0 : 8 * i + level + 1,
      name: say(`resource.level.${level}`, [`等级${level}`, `Level ${level}`]),
      groupId: i + 1,
      firstPass: [firstDrop(level)],
      drops: [drop(i + 1, level)],
    })),
  ),
}
