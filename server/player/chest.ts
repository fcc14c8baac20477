import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import type { Drop } from '@/net/messages'
import { MsgId_OpenSupplieChest } from '@/player/bag/messages'
import { Deed } from '@/player/task/deed'
import { dropOf, roll } from '../game/drops'
import { part, type Role } from '../game/role'

const chests = part('chests', () => ({ opened: [] as number[] }))

/** Lies about a newcomer's first friends, who come out of his first wooden and his first iron chests. */
const firstFinds: Record<number, [item: number, count: number][]> = {
  [goods.chests[0]]: [
    [goods.can, 3],
    [goods.cash, 60],
    [goods.wrench, 6],
    [goods.mushroom, 2],
    [goods.can, 5],
    [goods.gold, 3],
    [goods.cash, 240],
    [goods.wrench, 12],
    [goods.can, 7],
  ],
  [goods.chests[1]]: [
    [goods.can, 20],
    [goods.wrench, 30],
  ],
}

/** One new partner, in the first chest. So friends are met one at a time, and nobody waits for them. */
function welcome(role: Role, chest: number, count: number): Drop[] | null {
  const finds = firstFinds[chest]
  const { opened } = chests(role)
  const strangers = tables.pet
    .getDataList()
    .filter(({ id, quality }) => quality === 1 && role.bag.count(id) === 0)
  if (!finds || opened.includes(chest) || !strangers.length) return null
  opened.push(chest)
  const friend = strangers[Math.floor(role.server.random() * strangers.length)].id
  const things = Array.from({ length: count - 1 }, (_, i) => finds[i % finds.length])
  return [dropOf(friend, 1), ...things.map(([item, count]) => dropOf(item, count))]
}

const kinds: readonly number[] = goods.chests
/** What each kind counts in events, plain to rare. The help of the chests tells it. */
const eventPoints = [5, 10, 30, 80, 200]

export function openChests(role: Role, chest: number, dropId: number, count: number) {
  const { random } = role.server
  role.bag.pay([chest, count])
  const found =
    welcome(role, chest, count) ?? Array.from({ length: count }, () => roll(dropId, random)).flat()
  const drop = role.give(found)
  if (chest !== goods.chests.at(-1)) role.info.box_score += count
  role.did(Deed.OpenChests, count)
  role.did(Deed.ChestPoints, count * eventPoints[kinds.indexOf(chest)])
  role.push(MsgId_OpenSupplieChest, { drop })
}
