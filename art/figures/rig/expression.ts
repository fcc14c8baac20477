import { HEAD_SLOTS } from '@/ui/figures/slots'
import type { SlotTrack } from './armature'
import { WEAPON_SLOTS, type WeaponSlot } from './body'

type Eyes = '眼' | '眼闭' | '眼气' | '死眼'
type Mouth = '嘴' | '嘴大' | '嘴咬' | '嘴中' | '嘴死'
type Expression = [frame: number, eyes: Eyes, mouth: Mouth]

const shows = (slot: string, [, eyes, mouth]: Expression) =>
  slot === `pifu${mouth}` || slot === `pifu左${eyes}` || slot === `pifu右${eyes}`

/** Tracks of all face slots, so that no animation leaves its face behind in the next one. */
export function face(...expressions: Expression[]): Record<string, SlotTrack> {
  const slots = HEAD_SLOTS.filter(slot => slot !== 'pifu头')
  return Object.fromEntries(
    slots.map(slot => [slot, { show: expressions.map(key => [key[0], shows(slot, key) ? 0 : -1]) }]),
  )
}

/** Shows the weapon of one slot and hides what other slots may still hold. */
export const weaponIn = (slot: WeaponSlot): Record<string, SlotTrack> =>
  Object.fromEntries(
    WEAPON_SLOTS.map(name => [name, { show: [[0, name === slot && slot !== '空插槽' ? 0 : -1]] }]),
  )
