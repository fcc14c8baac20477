/*
 * Builds the packs that the player fills and the drops behind them. For each size and slot, a
 * choice drop multiplies the picks of the slot by the size; the pack then contains its three slot
 * drops in place of goods. The amounts are already in the drops, so a pack holds one of each.
 */
import * as goods from '@/config/goods'
import { choice, type Entry } from '../../drops'
import type { Words } from '../../wording'
import { pack as items } from '../items/packs'
import { pack } from './pack'

/** Packs that the player fills: one pick from each of three slots. */
const slots: Entry[][] = [
  [
    [goods.recruitTicket, 1],
    [goods.relicTicket, 2],
    [items.gems, 3],
  ],
  [
    [goods.can, 30],
    [goods.wrench, 60],
    [goods.mushroom, 15],
    [goods.vehiclePart, 20],
  ],
  [
    [goods.purpleShards, 3],
    [goods.orangeShards, 1],
    [goods.batteries[0], 1],
    [goods.chests[1], 2],
  ],
]
const sizes: { topUp: number; size: number; name: Words }[] = [
  { topUp: 0, size: 1, name: ['自选小样', 'Pick a Little'] },
  { topUp: 23, size: 3, name: ['自选小包', 'Lunch Bag'] },
  { topUp: 33, size: 6, name: ['自选背包', 'Backpack'] },
  { topUp: 24, size: 15, name: ['自选行李箱', 'Suitcase'] },
  { topUp: 25, size: 30, name: ['自选后备箱', 'Car Boot'] },
  { topUp: 26, size: 60, name: ['自选集装箱', 'Container'] },
]
/**
 * The first argument is the place in sizes, not the multiplier: Backpack, third in the list, has
 * drops 8435020 to 8435022, and the first offers 6 recruit tickets, 12 relic tickets or 18 gems.
 */
const slotDrop = (size: number, slot: number) => 8435000 + 10 * size + slot
export const slotDrops = sizes.flatMap(({ size }, i) =>
  slots.map((picks, slot) =>
    choice(slotDrop(i, slot), ...picks.map(([item, num]): Entry => [item, num * size])),
  ),
)

export const optionalPacks = sizes.map(({ topUp, name }, i) =>
  pack(9320330 + i, topUp, 1, name, ...slots.map((_, slot): Entry => [slotDrop(i, slot), 1])),
)
