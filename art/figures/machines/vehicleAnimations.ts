// biome-ignore-all format: the keys of a track read as a table
import type { Animation, BoneTrack, PointKey } from '../rig/armature'

/** A key turns the short way, so a full turn needs keys between. */
const rolling = (frames: number, turns: number): BoneTrack => ({
  turn: Array.from({ length: turns * 3 + 1 }, (_, i) => [Math.round((i * frames) / turns / 3), i * 120, 'line']),
})
const roll = (wheels: string[], frames: number, turns = 1) =>
  Object.fromEntries(wheels.map(wheel => [wheel, rolling(frames, turns)]))

/** The engine shakes the body by so many units. */
const purr = (frames: number, height: number): Animation => ({
  frames,
  loop: true,
  bones: {
    body: {
      move: [[0, 0, 0], [frames / 2, 0, -height], [frames, 0, 0]],
      size: [[0, 1, 1], [frames / 2, 1, 1.008], [frames, 1, 1]],
    },
  },
})

const BUMPS = [8, 16, 24, 32, 40, 48]

/** The vehicle of the player. `wheels` are the names of the wheels' bones. */
export const vehicleAnimations = (wheels: string[]): Record<string, Animation> => ({
  idle01: purr(12, 2),
  idle04: purr(12, 2),
  /** Drives over bumps and loses something at each. */
  idle05: {
    frames: 60,
    events: BUMPS.map(frame => [frame, 'drop']),
    bones: {
      body: {
        move: [[0, 0, 0], ...BUMPS.flatMap((frame): PointKey[] => [[frame, 0, 0], [frame + 4, 0, -12]]), [56, 6, 0], [60, 0, 0]],
        turn: [[0, -3], [8, 1.5], [16, -1.5], [24, 1.5], [32, -1.5], [40, 1.5], [50, 3], [60, 0]],
      },
      ...roll(wheels, 60, 3),
    },
  },
  run01: {
    frames: 24,
    loop: true,
    bones: {
      body: { move: [[0, 0, 0], [6, 0, -5], [12, 0, 0], [18, 0, -3], [24, 0, 0]], turn: [[0, -0.6], [12, 0.8], [24, -0.6]] },
      ...roll(wheels, 24),
    },
  },
  /** The recoil throws the whole car back. */
  attack01: {
    frames: 28,
    events: [[5, 'fire']],
    bones: {
      body: {
        move: [[0, 0, 0, 'out'], [5, 6, 2, 'out'], [8, -16, 2], [16, 3, 0], [28, 0, 0]],
        turn: [[0, 0], [5, 1, 'out'], [8, -3.5], [16, 0.8], [28, 0]],
        size: [[0, 1, 1], [5, 1.03, 0.95, 'in'], [8, 0.96, 1.04], [15, 1.01, 0.99], [28, 1, 1]],
      },
    },
  },
})

/** The truck that brings recruits. */
export const truckAnimations = (wheels: string[]): Record<string, Animation> => ({
  idle02: purr(16, 3),
  /** Now and then something inside bangs against the roof. */
  idle03: {
    frames: 60,
    loop: true,
    bones: {
      body: {
        move: [[0, 0, 0], [16, 0, -2], [32, 0, 0], [36, 0, -9, 'in'], [41, 0, 0], [60, 0, 0]],
        turn: [[0, 0], [32, 0], [36, -2], [42, 1], [48, 0], [60, 0]],
        size: [[0, 1, 1], [32, 1, 1], [41, 1.03, 0.95], [48, 1, 1], [60, 1, 1]],
      },
    },
  },
  /** Shakes harder and harder, jumps, and someone steps out. */
  idle01: {
    frames: 45,
    events: [[30, 'open']],
    bones: {
      body: {
        move: [
          [0, 0, 0], [4, -4, 0], [8, 4, -2], [12, -5, 0], [16, 5, -3], [20, 0, 4, 'out'], [25, 0, -40, 'in'],
          [30, 0, 6, 'out'], [36, 0, -5], [45, 0, 0],
        ],
        turn: [[0, 0], [4, -2], [8, 2], [12, -2.5], [16, 2.5], [20, 0], [25, -3], [30, 1], [45, 0]],
        size: [[0, 1, 1], [20, 1.06, 0.9, 'in'], [25, 0.96, 1.06], [30, 1.1, 0.86, 'out'], [37, 0.98, 1.03], [45, 1, 1]],
      },
    },
  },
  idle06: purr(20, 2),
  /** Arrives from the left and brakes. */
  idle07: {
    frames: 48,
    events: [[40, '01']],
    bones: {
      root: { move: [[0, -700, 0, 'out'], [30, 24, 0], [40, 0, 0]] },
      body: {
        turn: [[0, -2], [20, 0], [28, 4, 'out'], [36, -1.5], [44, 0]],
        size: [[0, 1.04, 0.97], [28, 0.95, 1.05], [36, 1.02, 0.98], [44, 1, 1]],
      },
      ...roll(wheels, 30, 4),
    },
  },
})
