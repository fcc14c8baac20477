// biome-ignore-all format: the keys of a track read as a table
import type { Animation, BoneTrack, Ease } from './armature'
import { face } from './expression'
import { holding, STANCES, type Stance } from './stance'

/** Keys given as offsets from a stance's angle. */
export const around = (
  angle: number,
  ...keys: [frame: number, offset: number, ease?: Ease][]
): BoneTrack => ({ turn: keys.map(([frame, offset, ease]) => [frame, angle + offset, ease]) })

/**
 * Breathing in a loop of 40 frames: each bone track set here ends on the values it began with, or
 * the figure would jump at the seam. The peaks are staggered, with the chest and right arm at 20,
 * the left arm at 22 and the head at 22 and 24, so the parts do not move as one block. The arms
 * swing 5 degrees from the given stance and the blink lasts from 31 to 34. `holding(stance)` comes
 * first; spread later, it could overwrite the arm tracks.
 */
export const idle = (stance: Stance): Animation => ({
  frames: 40,
  loop: true,
  slots: face([0, '眼', '嘴'], [31, '眼闭', '嘴'], [34, '眼', '嘴']),
  bones: {
    ...holding(stance),
    chest: { size: [[0, 1, 1], [20, 1.025, 0.965], [40, 1, 1]] },
    head: { move: [[0, 0, 0], [22, 0, 2.5], [40, 0, 0]], turn: [[0, -1], [24, 2], [40, -1]] },
    armR: around(stance.armR, [0, 0], [20, 5], [40, 0]),
    armL: around(stance.armL, [0, 0], [22, 5], [40, 0]),
  },
})

/**
 * The moves below borrow these two postures: gun for running, being hurt and dying, club for the
 * rest. Offsets given through `around` follow a change of the stance, absolute angles do not.
 * Looping moves must close: in `run01` the right leg goes from -42 to 44 and back to -42 while the
 * left does the opposite, and the body dips at 0, 8 and 16, once for each step. `die` is meant to
 * stay where it ends: the body reaches -90 degrees at 23 and holds that to frame 30.
 */
const { club, gun } = STANCES

/** Moves that every unit has, whatever it holds; they leave the weapon slots alone. */
export const MOVES: Record<string, Animation> = {
  idle00: idle(club),
  idle01: idle(club),
  run01: {
    frames: 16,
    loop: true,
    slots: face([0, '眼', '嘴中']),
    bones: {
      ...holding(gun),
      body: {
        move: [[0, 0, 3], [4, 0, -9], [8, 0, 3], [12, 0, -9], [16, 0, 3]],
        size: [[0, 1.05, 0.93], [4, 0.97, 1.05], [8, 1.05, 0.93], [12, 0.97, 1.05], [16, 1.05, 0.93]],
      },
      chest: { turn: [[0, 8]] },
      head: {
        turn: [[0, -7], [4, -3], [8, -7], [12, -3], [16, -7]],
        move: [[0, 0, 2], [4, 0, -2], [8, 0, 2], [12, 0, -2], [16, 0, 2]],
      },
      legR: {
        turn: [[0, -42], [8, 44], [16, -42]],
        move: [[0, 0, 0], [8, 0, -2], [12, 0, -9], [16, 0, 0]],
      },
      legL: {
        turn: [[0, 44], [8, -42], [16, 44]],
        move: [[0, 0, -2], [4, 0, -9], [8, 0, 0], [16, 0, -2]],
      },
      armR: around(gun.armR, [0, 16], [8, -12], [16, 16]),
      armL: around(gun.armL, [0, -14], [8, 22], [16, -14]),
    },
  },
  /** The pose before a big skill: crouch, shake, gather strength. */
  idle14: {
    frames: 26,
    events: [[20, 'ready']],
    slots: face([0, '眼闭', '嘴咬'], [12, '眼气', '嘴咬'], [20, '眼气', '嘴大']),
    bones: {
      ...holding(club),
      body: {
        move: [
          [0, 0, 0, 'out'], [6, 0, 8], [9, -2, 8], [11, 2, 8], [13, -2, 8], [15, 2, 8], [17, 0, 10, 'in'],
          [20, 0, -10, 'out'], [26, 0, 0],
        ],
        size: [
          [0, 1, 1, 'out'], [6, 1.1, 0.86], [17, 1.14, 0.82, 'in'], [20, 0.92, 1.12, 'out'], [26, 1, 1],
        ],
      },
      chest: { turn: [[0, 0], [6, 10], [17, 12, 'in'], [20, -10, 'out'], [26, 0]] },
      armR: around(club.armR, [0, 0], [6, 34], [17, 40, 'in'], [20, -40, 'out'], [26, 0]),
      armL: around(club.armL, [0, 0], [6, 44], [17, 50, 'in'], [20, -50, 'out'], [26, 0]),
      legR: {
        turn: [[0, 0], [6, 14], [17, 14], [26, 0]],
        move: [[0, 0, 0], [6, 0, -7], [17, 0, -9, 'in'], [20, 0, 2], [26, 0, 0]],
      },
      legL: {
        turn: [[0, 0], [6, -14], [17, -14], [26, 0]],
        move: [[0, 0, 0], [6, 0, -7], [17, 0, -9, 'in'], [20, 0, 2], [26, 0, 0]],
      },
    },
  },
  hurt: {
    frames: 12,
    slots: face([0, '眼闭', '嘴大'], [9, '眼', '嘴']),
    bones: {
      ...holding(gun),
      body: {
        move: [[0, 0, 0, 'out'], [3, -12, 0], [12, 0, 0]],
        size: [[0, 1, 1, 'out'], [2, 1.1, 0.88], [6, 0.96, 1.04], [12, 1, 1]],
      },
      chest: { turn: [[0, 0, 'out'], [3, -18], [12, 0]] },
      head: { turn: [[0, 0, 'out'], [3, -12], [12, 0]] },
      armR: around(gun.armR, [0, 0, 'out'], [3, 40], [12, 0]),
      armL: around(gun.armL, [0, 0, 'out'], [3, -50], [12, 0]),
    },
  },
  die: {
    frames: 30,
    slots: face([0, '死眼', '嘴大'], [16, '死眼', '嘴死']),
    bones: {
      ...holding(gun),
      body: {
        move: [
          [0, 0, 0, 'out'], [7, -22, -34, 'in'], [15, -34, 22, 'out'], [19, -40, 12, 'in'], [23, -42, 22],
        ],
        turn: [[0, 0, 'out'], [7, -42, 'in'], [15, -92], [19, -84], [23, -90]],
        size: [[0, 1, 1], [15, 0.9, 1.08], [19, 1.02, 0.98], [23, 1, 1]],
      },
      head: { turn: [[0, -10], [15, 10], [19, -6], [23, 4]] },
      armR: { turn: [[0, gun.armR, 'out'], [8, -130], [15, -160], [23, -150]] },
      foreR: { turn: [[0, gun.foreR], [15, -10]] },
      armL: { turn: [[0, gun.armL, 'out'], [8, -90], [15, -30], [23, -60]] },
      foreL: { turn: [[0, gun.foreL], [15, -10]] },
      legR: { turn: [[0, 0], [8, -40], [15, 12], [23, 4]] },
      legL: { turn: [[0, 0], [8, 20], [15, -16], [23, -12]] },
    },
  },
  win: {
    frames: 24,
    loop: true,
    slots: face([0, '眼', '嘴大'], [12, '眼闭', '嘴大'], [20, '眼', '嘴大']),
    bones: {
      ...holding(club),
      body: {
        move: [[0, 0, 6, 'out'], [9, 0, -34, 'in'], [18, 0, 6], [24, 0, 6]],
        size: [
          [0, 1.1, 0.86, 'out'], [5, 0.92, 1.1], [13, 1, 1, 'in'], [18, 1.1, 0.86], [21, 1.06, 0.94],
          [24, 1.1, 0.86],
        ],
      },
      armR: { turn: [[0, 100], [9, 138], [18, 100], [24, 100]] },
      foreR: { turn: [[0, 14]] },
      weapon: { turn: [[0, 120], [9, 100], [18, 120], [24, 120]] },
      armL: { turn: [[0, -84], [9, -112], [18, -84], [24, -84]] },
      foreL: { turn: [[0, -20]] },
      head: { turn: [[0, 4], [9, -8], [18, 4], [24, 4]] },
      legR: { turn: [[0, 0], [9, 24], [18, 0]], move: [[0, 0, -5], [5, 0, 0], [14, 0, 0], [18, 0, -5]] },
      legL: { turn: [[0, 0], [9, -20], [18, 0]], move: [[0, 0, -5], [5, 0, 0], [14, 0, 0], [18, 0, -5]] },
    },
  },
}
