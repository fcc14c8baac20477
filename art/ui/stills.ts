/*
 * Turns jointed figures into single strings of SVG, each frozen at one frame of an animation.
 * Every path gathers drawings by name and ends in `posed`, which gets the skeleton, the animation,
 * the frame and a function that finds the drawing for a slot. People and monsters share one route
 * through `fighter`; machines call `posed` directly.
 */
import { ARMS } from '../figures/arms'
import { PARTNERS, type PartnerKey } from '../figures/cast'
import { MONSTERS, type MonsterKey } from '../figures/foes'
import { chest, chestDrawings, ROADSIDE_CHESTS } from '../figures/machines/chest'
import { DRONE_PICTURES, drone, droneDrawings } from '../figures/machines/drone'
import { partDrawings, partSlot } from '../figures/machines/parts'
import {
  VEHICLES,
  type VehicleKey,
  vehicle,
  vehicleDrawings,
  wheelDrawing,
} from '../figures/machines/vehicles'
import { monster } from '../figures/monsters/monster'
import { person } from '../figures/people/person'
import { STYLES, WEAPON_ANIMATIONS } from '../figures/rig/attacks'
import { bones, PERSON, SLOTS } from '../figures/rig/body'
import { MOVES } from '../figures/rig/moves'
import { posed } from '../figures/rig/pose'
import { weapons } from '../figures/weapons'

/** Figures as still pictures, for scenes and icons. */

const BODY = { bones: bones(PERSON), slots: SLOTS, animations: { ...MOVES, ...WEAPON_ANIMATIONS } }

interface Pose {
  x: number
  y: number
  scale: number
  /** 'idle', 'attack' or 'skill' of the weapon, or the name of a move. */
  action?: string
  frame?: number
  mirrored?: boolean
}

function fighter(parts: Record<string, string>, arms: keyof typeof ARMS, pose: Pose): string {
  const { x, y, scale, action = 'idle', frame = 8, mirrored } = pose
  const { hold, normal } = ARMS[arms]
  const style = STYLES[hold]
  // A name found in `MOVES` wins. Anything else is taken as a key of the weapon's style, so 'idle'
  // gives the idle animation that suits the way the weapon is held.
  const animation = action in MOVES ? action : style[action as 'idle' | 'attack' | 'skill']
  const weapon = normal === 'none' ? undefined : weapons()[normal]
  // The weapon's slot never falls back to `parts`: with 'none' it gets undefined.
  const drawn = posed(BODY, animation, frame, slot => (slot === style.slot ? weapon : parts[slot]))
  const shadow = '<ellipse rx="62" ry="13" fill="#3b2447" opacity=".3"/>'
  // Mirroring negates only the horizontal scale, so the figure flips about its own x = 0 and still
  // stands at `x`.
  return `<g transform="translate(${x} ${y}) scale(${mirrored ? -scale : scale} ${scale})">${shadow}${drawn}</g>`
}

export const hero = (key: PartnerKey, pose: Pose) =>
  fighter(person(PARTNERS[key].look), PARTNERS[key].arms, pose)
/**
 * `mirrored` comes after the spread and so overrides whatever the pose says.
 */
export const foe = (key: MonsterKey, pose: Pose) =>
  fighter(monster(MONSTERS[key].look), MONSTERS[key].arms, { ...pose, mirrored: true })

/** A vehicle with the armour of one grade, or none. */
export function vehicleStill(key: VehicleKey, grade = 0): string {
  const { body, pictures } = vehicle(VEHICLES[key])
  const drawings: Record<string, string> = {
    ...vehicleDrawings(VEHICLES[key]),
    轮: wheelDrawing(),
    ...partDrawings(),
  }
  const fitted = (['Q', 'C', 'H', 'D'] as const).map(place => partSlot(place, grade))
  // Shows the slots of this grade on copies, so the vehicle's own slots keep their `hidden` flag.
  const slots = body.slots.map(slot => (fitted.includes(slot.name) ? { ...slot, hidden: false } : slot))
  return posed({ ...body, slots }, 'idle01', 3, slot => drawings[pictures[slot]])
}

export function droneStill(): string {
  const drawings = droneDrawings()
  return posed(drone, 'attack01', 2, slot => drawings[DRONE_PICTURES[slot as keyof typeof DRONE_PICTURES]])
}

export function chestStill(kind: string): string {
  const drawings = chestDrawings(ROADSIDE_CHESTS[kind])
  return posed(chest, 'idle1', 0, slot => drawings[slot])
}
