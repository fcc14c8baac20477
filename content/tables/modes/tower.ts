import { MonsterType } from '@/battle/rules/codes'
import * as goods from '@/config/goods'
import { all } from '../../drops'
import { range, type Tables } from '../../rows'
import { pack } from '../items/packs'
import { monsterIds, monsters } from '../monsters/bestiary'
import { levelAt } from '../stages/strength'
import { stage } from './stage'
import { say } from './words'

/** As many floors as the tower's pass has rewards for. */
const floors = 1600

const block = (floor: number) => Math.ceil(floor / 10)
const floorDrop = (floor: number) => 8410000 + block(floor)
const chestDrop = (floor: number) => 8119999 + block(floor)

/** Rewards of a block of ten floors: of each floor, and of the chest behind the tenth. */
export const drops = range(1, floors / 10, i => [
  all(floorDrop(10 * i), [goods.cash, Math.round(10 * i ** 1.5) * 10], [goods.can, 5 + Math.floor(i / 4)]),
  all(
    chestDrop(10 * i),
    [goods.gold, 20],
    [pack.gems, 1],
    [goods.mushroom, 10 + 2 * i],
    [i % 5 === 0 ? goods.recruitTicket : goods.relicTicket, i % 5 === 0 ? 5 : 1],
  ),
]).flat()

/** Partners whom the tower has talked into staying. */
const doubles = monsters.filter(({ type }) => type === MonsterType.DOUBLE).map(({ id }) => id)
const pick = (list: number[], i: number) => list[i % list.length]

/** Small groups at first, five from the third floor of a block on; a boss on the tenth, a double on the fifth. */
const guards = (floor: number) => {
  const { ordinary, bosses } = monsterIds
  const place = ((floor - 1) % 10) + 1
  const count = place < 3 ? place + 2 : 5
  const kind = (i: number) => pick(ordinary, block(floor) + place + i * i)
  if (place === 10) return [kind(0), kind(1), pick(bosses, block(floor)), 0, 0]
  if (place === 5) return [kind(0), kind(1), pick(doubles, block(floor)), kind(3), 0]
  return range(0, 4, i => (i < count ? kind(i) : 0))
}

/** The stage of the road that is as hard as a floor. The upper floors keep a squad busy for half a year. */
export const stageLike = (floor: number) => 8 + 1.25 * floor + 700 * (Math.max(0, floor - 400) / 700) ** 3

/** The skyscraper's rooms take turns. */
const room = (floor: number) => `room${[1, 3, 2, 4][floor % 4]}`

export const stages = range(1, floors, floor =>
  stage(
    6099999 + floor,
    say(`tower.floor.${floor}`, [`第${floor}层`, `Floor ${floor}`]),
    guards(floor),
    levelAt(stageLike(floor)),
    room(floor),
    [floorDrop(floor)],
  ),
)

export const tables: Tables = {
  endless_duplication_stencil: range(1, floors, floor => ({
    id: 6399999 + floor,
    next: floor === floors ? 0 : 6400000 + floor,
    floorCount: floor,
    group: block(floor),
    floor: ((floor - 1) % 10) + 1,
    dupcid: 6099999 + floor,
    dropId: floor % 10 === 0 ? chestDrop(floor) : 0,
  })),
}
