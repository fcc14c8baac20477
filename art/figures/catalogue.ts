/*
 * Builds one flat table that maps each prefab name to the skeleton, armature, skin and scale it is
 * made from. Keys of the imported tables become prefab names, so a new entry there appears here
 * without further work. People share an armature and differ by skin, while vehicles and effects
 * use their key as the armature.
 */
import { BATTLE_EFFECTS, type BattleEffect } from './effects/battle'
import { SCREEN_EFFECTS } from './effects/screen'
import { BOSSES, MONSTERS } from './foes'
import { VEHICLES } from './machines/vehicles'
import { LOOKS, PERSON_SCALE } from './models'

/** From what a prefab "model/NAME" or "effect/NAME" is made. */
export interface Figure {
  /** Asset path of the skeleton file. */
  skeleton: string
  armature: string
  skin?: string
  scale?: number
  /** How an effect flies as a projectile: straight in some seconds, or in an arc of some height. */
  flight?: { line: number } | { arc: number }
}

/**
 * Keep the time of `shot` in step with `RISE` in battle.ts, which climbs during the first 6 frames
 * of the flight.
 */
const FLIGHTS: Partial<Record<BattleEffect, Figure['flight']>> = {
  shot: { line: 0.2 },
  droneBullet: { line: 0.1 },
  lob: { arc: 260 },
}
const VEHICLE_SCALE = 0.74

const each = (names: object, kind: string, figure: (name: string) => Figure) =>
  Object.fromEntries(Object.keys(names).map(name => [`${kind}/${name}`, figure(name)]))
/**
 * The first call fixes what a group shares, the second takes the skin: a boss "x" gets armature
 * "brute", skin "x" and scale 0.88.
 */
const person =
  (skeleton: string, armature: string, scale = PERSON_SCALE) =>
  (skin: string): Figure => ({ skeleton, armature, skin, scale })
const chest = (skin: string, skeleton = 'spine/machines'): Figure => ({
  skeleton,
  armature: 'chest',
  skin,
  scale: PERSON_SCALE,
})

/**
 * Each call builds a new object. On equal names the later line wins, so a battle effect would
 * replace a screen effect.
 */
export const catalogue = (): Record<string, Figure> => ({
  ...each(LOOKS.partners, 'model', person('spine/partners', 'human')),
  ...each(LOOKS.heroes, 'model', person('spine/heroes', 'human')),
  ...each(MONSTERS, 'model', person('spine/foes', 'human')),
  ...each(BOSSES, 'model', person('spine/foes', 'brute', 0.88)),
  ...each(VEHICLES, 'model', armature => ({ skeleton: 'spine/machines', armature, scale: VEHICLE_SCALE })),
  'model/recruit_truck': { skeleton: 'spine/machines', armature: 'truck', scale: VEHICLE_SCALE },
  'model/drone': { skeleton: 'spine/machines', armature: 'drone', scale: 0.7 },
  'model/prefab/5chest-001': chest('1', 'spine/chests'),
  'model/chest_wood': chest('wood'),
  'model/chest_iron': chest('iron'),
  ...each(SCREEN_EFFECTS, 'effect', armature => ({ skeleton: 'spine/effects', armature })),
  ...each(BATTLE_EFFECTS, 'effect', armature => ({
    skeleton: 'spine/effects',
    armature,
    flight: FLIGHTS[armature as BattleEffect],
  })),
})
