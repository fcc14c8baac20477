/*
 * Defines the camp's safes, what they hold, and the drop for a beaten neighbour. `drops` has the
 * contents, and `camp_box` points to them by id.
 */
import * as goods from '@/config/goods'
import { all } from '../../drops'
import type { Tables } from '../../rows'
import { say } from './words'

/** For each neighbour who was beaten. */
export const attackDrop = 8000076

/**
 * Matched by position with `names` and the icon numbers below, so a new safe needs an entry in all
 * three.
 */
const safes = [
  all(8000073, [goods.cash, 2000], [goods.can, 20], [goods.relicTicket, 1]),
  all(8000074, [goods.cash, 5000], [goods.mushroom, 20], [goods.relicTicket, 2]),
  all(8000075, [goods.gold, 10], [goods.orangeShards, 3], [goods.luxuryRelicTicket, 1]),
]
export const drops = [...safes, all(attackDrop, [goods.cash, 1500], [goods.can, 10], [goods.mushroom, 5])]

const names: [zh: string, en: string][] = [
  ['普通保险箱', 'Ordinary safe'],
  ['高级保险箱', 'Premium safe'],
  ['顶级保险箱', 'Top safe'],
]

export const tables: Tables = {
  camp_box: names.map((name, i) => ({
    id: 10001 + i,
    dropId: safes[i].id,
    icon: `atlas-Camp:g_yingdi_youxiang${['009', '010', '011'][i]}`,
    initPos: i + 1,
    name: say(`camp.box.${i + 1}`, name),
    dailyDrawLimit: 3,
  })),
}
