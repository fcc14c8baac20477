import * as goods from '@/config/goods'
import { BOSSES, type BossKey } from '../../../art/figures/foes'
import { all } from '../../drops'
import { range, type Tables } from '../../rows'
import { monsterIds } from '../monsters/bestiary'
import { findsInHalfAnHour } from '../stages/loot'
import { stage } from './stage'
import { say } from './words'

const thousand = 1000
const million = 1000 * thousand
const billion = 1000 * million

/** Damage that opens a box, and the stage of the road where squads stand that do as much. */
const marks: [damage: number, stage: number][] = [
  [150 * thousand, 20],
  [1.5 * million, 100],
  [5 * million, 200],
  [15 * million, 360],
  [50 * million, 650],
  [150 * million, 950],
  [300 * million, 1300],
  [600 * million, 1750],
  [1.5 * billion, 2450],
  [3 * billion, 3050],
  [6 * billion, 3650],
  [15 * billion, 4200],
  [30 * billion, 4700],
]

/** All boxes up to this one bring the cash of two hours on such a stage. */
const cashUpTo = (box: number) => (box < 0 ? 0 : 4 * findsInHalfAnHour(marks[box][1]).coins)

const daily = { damages: marks.map(([damage]) => damage), firstDrop: 8411001 }
const challenge = {
  damages: [
    ...[1, 100 * thousand, million, 10 * million, 50 * million, 100 * million, 500 * million],
    ...[billion, 5 * billion, 10 * billion, 50 * billion, 100 * billion, 500 * billion, 1000 * billion],
  ],
  firstDrop: 8411021,
}

/** Boxes of all bosses of a kind: the further the damage, the more they hold. */
export const drops = [
  ...daily.damages.map((_, i) =>
    all(
      daily.firstDrop + i,
      [goods.cash, Math.round((cashUpTo(i) - cashUpTo(i - 1)) / 100) * 100],
      [goods.mushroom, 10 * (i + 1)],
      [goods.gold, 5],
    ),
  ),
  ...challenge.damages.map((_, i) =>
    all(challenge.firstDrop + i, [goods.heroCoin, 10 * (i + 1)], [goods.cash, 2000 * (i + 1)]),
  ),
]

/** Id, activity it belongs to, battle stage and who waits there. */
const bosses: [id: number, activity: number, stage: number, look: BossKey][] = [
  [6800000, 0, 6000050, 'kingcone'],
  [6800001, 0, 6000051, 'dumpster'],
  [6800002, 0, 6000052, 'ratking'],
  [6800003, 0, 6000053, 'vendor'],
  [6810000, 27000, 6000060, 'hulk'],
  [6810001, 27001, 6000061, 'grizzle'],
  [6810002, 27002, 6000062, 'truffle'],
  [6810003, 27003, 6000063, 'sultan'],
  [6820000, 40000, 6000060, 'hulk'],
]

const named = (look: BossKey) => say(`boss.name.${look}`, BOSSES[look].name)
const monsterOf = (look: BossKey) => monsterIds.bosses[Object.keys(BOSSES).indexOf(look)]

export const stages = bosses
  .slice(0, 8)
  .map(([, , id, look]) => stage(id, named(look), [0, 0, monsterOf(look), 0, 0], 100, 'giantTown'))

export const tables: Tables = {
  world_boss: bosses.map(([id, oaid, dupid, look]) => {
    const { damages, firstDrop } = oaid === 0 ? daily : challenge
    return {
      id,
      oaid,
      name: named(look),
      dupid,
      damages,
      rewards: range(0, damages.length - 1, i => firstDrop + i),
    }
  }),
}
