import { ConfigUtil } from '@/config/config'
import { DropKind } from '@/config/dropKind'
import { NESTED_DROP } from '@/config/itemTables'
import { tables } from '@/core/app'
import type { Drop } from '@/net/messages'
import { typeOf } from '../../content/drops'
import { Code, refuse } from './refusal'

export const dropOf = (item: number, count: number): Drop => ({ key: item, val: count, typ: typeOf(item) })

/** The index of one of the weights, by chance. */
export function pick(weights: number[], random: () => number) {
  let left = random() * weights.reduce((sum, weight) => sum + weight, 0)
  const hit = weights.findIndex(weight => {
    left -= weight
    return left < 0
  })
  return hit === -1 ? weights.length - 1 : hit
}

/** What a drop yields this time. `random` gives numbers from 0 to below 1. */
export function roll(dropId: number, random: () => number): Drop[] {
  const { rateType, rate, item, type, num } = tables.drop_c.get(dropId)!
  const entry = (i: number): Drop[] =>
    type[i] === NESTED_DROP ? roll(item[i], random) : [{ key: item[i], val: num[i], typ: type[i] }]
  if (rateType === DropKind.CHOICE) throw new Error(`the player chooses from drop ${dropId}`)
  if (rateType !== DropKind.ONE_OF) return item.flatMap((_, i) => (random() * 100 < rate[i] ? entry(i) : []))
  return entry(pick(rate, random))
}

/** So many rolls in one list, each item once. */
export const rollTimes = (dropId: number, times: number, random: () => number) =>
  merge(Array.from({ length: times }, () => roll(dropId, random)).flat())

/** The entry that the player chose. */
export function choose(dropId: number, index: number, times: number): Drop {
  const drop = tables.drop_c.get(dropId)
  if (drop?.rateType !== DropKind.CHOICE || !Number.isInteger(index) || !(index in drop.item))
    refuse(Code.BadChoice)
  return { key: drop.item[index], val: drop.num[index] * times, typ: drop.type[index] }
}

/** Each item once, its counts added up. */
export const merge = (drops: Drop[]) => ConfigUtil.pushItem([], drops)
