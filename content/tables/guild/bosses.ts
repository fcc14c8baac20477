import * as goods from '@/config/goods'
import { all } from '../../drops'
import { range, type Tables } from '../../rows'
import { stage } from '../modes/stage'
import { monsters } from '../monsters/bestiary'
import { levelAt, stageCount } from '../stages/strength'

/** Places in the damage ranking that share a reward, with the reward's size. */
const places: [first: number, last: number, size: number][] = [
  [1, 1, 10],
  [2, 2, 8],
  [3, 3, 7],
  [4, 10, 5],
  [11, 15, 4],
  [16, 20, 3],
  [21, 100, 2],
]

/** Fifty monsters take turns. */
const monster = (boss: number) => {
  const turn = (boss - 1) % 50
  return 3102000 + (turn < 40 ? turn : turn + 2)
}

const names = new Map(monsters.map(({ id, name }) => [id, name]))

const fightDrop = (boss: number) => 8170299 + boss
const rankDrop = (boss: number, place: number) => 8174000 + 10 * (boss - 1) + place

/** Rewards grow by a tenth with every second boss. */
const grown = (amount: number, boss: number) => Math.round(amount * (1 + (boss - 1) / 20))

export const drops = range(1, 200, boss => [
  all(
    fightDrop(boss),
    [goods.guildCoin, grown(20, boss)],
    [goods.medal, grown(10, boss)],
    [goods.cash, grown(500, boss)],
  ),
  ...places.map(([, , size], place) =>
    all(
      rankDrop(boss, place),
      [goods.guildCoin, grown(20 * size, boss)],
      [goods.medal, grown(10 * size, boss)],
      [goods.can, grown(10 * size, boss)],
    ),
  ),
]).flat()

/** The first one suits those who have just unlocked guilds; the last waits at the end of the road. */
const level = (boss: number) => levelAt(Math.min(18 + 10 * boss, stageCount))

/** Attack, armour, health and so on, compared with an ordinary monster: a whole guild needs some days. */
const toughness = [1, 1, 400, 1, 1, 1, 1, 1, 1]

export const stages = range(1, 200, boss => ({
  ...stage(6199999 + boss, names.get(monster(boss))!, [0, 0, monster(boss), 0, 0], level(boss), 'ring'),
  attr_times: [toughness, toughness],
}))

export const tables: Tables = {
  legion_boss: range(1, 200, id => ({
    id,
    name: names.get(monster(id))!,
    monsterID: monster(id),
    dupid: 6199999 + id,
    drop_fight: fightDrop(id),
    rankDesc: places.map(([first, last]) => [first, last]),
    rankReward: places.map((_, place) => rankDrop(id, place)),
  })),
}
