import type { BoneTrack } from './armature'

/** Angles of the arm bones of a stance. */
export type Stance = Record<'armR' | 'foreR' | 'weapon' | 'armL' | 'foreL' | 'offHand', number>
type Point = [x: number, y: number]

const DEGREES = 180 / Math.PI
/** Angles of upper arm and forearm that put the hand at a point seen from the shoulder. */
function reach([x, y]: Point, upper = 21, lower = 17): [number, number] {
  const distance = Math.min(Math.hypot(x, y), upper + lower - 0.5)
  const toHand = Math.atan2(-x, y)
  const shoulder = Math.acos((upper ** 2 + distance ** 2 - lower ** 2) / (2 * upper * distance))
  const elbow = Math.PI - Math.acos((upper ** 2 + lower ** 2 - distance ** 2) / (2 * upper * lower))
  return [(toHand + shoulder) * DEGREES, -elbow * DEGREES]
}
function stance(right: Point, left: Point, weapon: number): Stance {
  const [armR, foreR] = reach(right)
  const [armL, foreL] = reach(left)
  return { armR, foreR, weapon: weapon - armR - foreR, armL, foreL, offHand: -armL - foreL }
}

/** How each kind of weapon is held. Held steeper than 24 degrees a weapon hides the face. */
export const STANCES = {
  club: stance([24, 24], [22, 20], -24),
  gun: stance([30, 13], [26, 18], 0),
  fists: stance([35, 5], [34, 2], 0),
  heavy: stance([18, 30], [14, 28], 26),
  throw: stance([20, 20], [30, 14], -20),
  magic: stance([32, 16], [30, 8], -10),
}
export type Hold = keyof typeof STANCES

/** Bone tracks that keep a stance for a whole animation. */
export const holding = (stance: Stance): Record<string, BoneTrack> =>
  Object.fromEntries(Object.entries(stance).map(([bone, angle]) => [bone, { turn: [[0, angle]] }]))
