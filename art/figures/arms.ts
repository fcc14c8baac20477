/*
 * This table ties the name of a fighter's equipment to a way of holding it and to two weapons, one
 * for each kind of attack. The cast stores only that name, so partners with the same arms share
 * one entry and change together. Both imports are types, so the table itself loads nothing at run
 * time.
 */
import type { Hold } from './rig/stance'
import type { WeaponName } from './weapons'

/** What a fighter carries: how it is held, and what it is for the normal attack and for the skill of full anger. */
interface Arms {
  /**
   * One hold serves both attacks, so the two weapons of an entry must suit the same grip. `sign`
   * and `meter`, for example, are both held as `heavy`.
   */
  hold: Hold
  /**
   * Bare hands are written as 'none' and can't be left out, so a forgotten weapon is a type error.
   */
  normal: WeaponName | 'none'
  skill: WeaponName | 'none'
}

/**
 * Take the weapon from the entry, not from its key: `horn` attacks with `syringe` and keeps `horn`
 * for the skill, and `fists` has no weapon at all. `satisfies` checks each entry but keeps the
 * exact keys, which `ArmsName` needs.
 */
export const ARMS = {
  bat: { hold: 'club', normal: 'bat', skill: 'nailbat' },
  wrench: { hold: 'club', normal: 'wrench', skill: 'chainsaw' },
  pan: { hold: 'club', normal: 'pan', skill: 'wok' },
  plunger: { hold: 'club', normal: 'plunger', skill: 'turbo' },
  sword: { hold: 'club', normal: 'sword', skill: 'beam' },
  sign: { hold: 'heavy', normal: 'sign', skill: 'meter' },
  hammer: { hold: 'heavy', normal: 'hammer', skill: 'anvil' },
  axe: { hold: 'heavy', normal: 'axe', skill: 'guitar' },
  pistol: { hold: 'gun', normal: 'pistol', skill: 'soaker' },
  blaster: { hold: 'gun', normal: 'blaster', skill: 'minigun' },
  crossbow: { hold: 'gun', normal: 'crossbow', skill: 'ballista' },
  bazooka: { hold: 'gun', normal: 'bazooka', skill: 'fireworks' },
  can: { hold: 'throw', normal: 'can', skill: 'cake' },
  boomerang: { hold: 'throw', normal: 'boomerang', skill: 'hubcap' },
  horn: { hold: 'magic', normal: 'syringe', skill: 'horn' },
  wand: { hold: 'magic', normal: 'wand', skill: 'lamp' },
  fists: { hold: 'fists', normal: 'none', skill: 'none' },
} satisfies Record<string, Arms>
/**
 * A new entry above extends this type by itself, and removing one makes the partners that still
 * use it fail to compile.
 */
export type ArmsName = keyof typeof ARMS
