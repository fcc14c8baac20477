import { HEAD_SLOTS } from '@/ui/figures/slots'
import type { Bones, Slot } from './armature'

/** Lengths of a humanoid in drawing units. */
export interface Build {
  hip: number
  legs: number
  chest: number
  wide: number
  neck: number
  upper: number
  lower: number
  height: number
  /** Size of what it holds. */
  weapon: number
}
export const PERSON: Build = {
  hip: 44,
  legs: 14,
  chest: 50,
  wide: 18,
  neck: 58,
  upper: 21,
  lower: 17,
  height: 205,
  weapon: 1,
}
/** Wide trunk, thick arms, short legs; the head sits in the shoulders. */
export const BRUTE: Build = {
  hip: 40,
  legs: 26,
  chest: 70,
  wide: 46,
  neck: 92,
  upper: 34,
  lower: 30,
  height: 230,
  weapon: 1.5,
}

/** Angles are in degrees and turn clockwise; a limb hangs down at 0. */
export const bones = (build: Build): Bones => ({
  root: [null, 0, 0],
  飞行: ['root', 78, -build.hip - 30],
  血条: ['root', 0, -build.height - 22],
  中心点: ['root', 0, -build.height / 2],
  body: ['root', 0, -build.hip],
  legR: ['body', -build.legs, 0],
  legL: ['body', build.legs - 1, 0],
  chest: ['body', 0, 0],
  armR: ['chest', -build.wide, -build.chest],
  foreR: ['armR', 0, build.upper],
  weapon: ['foreR', 0, build.lower, build.weapon],
  armL: ['chest', build.wide + 2, -build.chest],
  foreL: ['armL', 0, build.upper],
  offHand: ['foreL', 0, build.lower],
  head: ['chest', 2, -build.neck],
})

/** The slots that hold a weapon, by the way it is held. "空插槽" is for bare hands and never shows. */
export const WEAPON_SLOTS = ['单手武器', '武器枪', '投掷', '空插槽'] as const
export type WeaponSlot = (typeof WEAPON_SLOTS)[number]

const FAR = { tint: '#d6cee8' }
const face = (name: string): Slot => ({
  name,
  bone: 'head',
  hidden: !['pifu左眼', 'pifu右眼', 'pifu嘴'].includes(name),
})

/** From back to front. */
export const SLOTS: Slot[] = [
  { name: 'tk001', bone: 'chest' },
  { name: 'yifu左臂', bone: 'armL', ...FAR },
  { name: 'yifu左脚', bone: 'legL', ...FAR },
  { name: 'yifu右脚', bone: 'legR' },
  { name: 'yifu躯体', bone: 'chest' },
  { name: 'pifu头', bone: 'head' },
  ...HEAD_SLOTS.filter(name => name !== 'pifu头').map(face),
  { name: '帽子', bone: 'head' },
  { name: 'yifu左手', bone: 'foreL', ...FAR },
  { name: 'yifu左手前', bone: 'offHand' },
  ...WEAPON_SLOTS.map(name => ({ name, bone: 'weapon', free: true, hidden: name === '空插槽' })),
  { name: 'yifu右臂', bone: 'armR' },
  { name: 'yifu右手', bone: 'foreR' },
  { name: 'yifu右手前', bone: 'foreR' },
]
