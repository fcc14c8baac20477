// biome-ignore-all format: the keys of a track read as a table
import type { PointKey, SlotTrack, TurnKey } from '../rig/armature'
import { burst, type Effect, type Layer } from './layers'

/** Drawn in the size of figures, feet at (0, 0): the middle of a body is at -95, its head's top at -205. */
export const CHEST = -95
/**
 * Ten units above the top of the head, as y grows downwards. What circles or hovers over a unit is
 * placed from here.
 */
export const CROWN = -215

/** Shots are aimed at the feet; on their way of 0.2 s they climb to the middle of the body. */
const RISE: PointKey[] = [[0, 0, 0, 'line'], [6, 0, -80]]

/**
 * The exported colours are shared with assists.ts, so a change here also recolours the assist
 * skills that use them.
 */
export const FIRE = '#ffb23a'
/**
 * Also one of the star colours of the fireworks, besides tinting most hits here.
 */
export const GOLD = '#ffe26a'
/** Stays golden on any ground, where light turns white. */
const AMBER = '#ffc22e'
/**
 * Ties together the drone's effects, the shield and `ready`, so these stay one family of colour.
 */
export const ICE = '#8ae8ff'
export const LEAF = '#8af07a'
/**
 * Used for the ring of `buffDown` alone, to set it apart from the FIRE ring of `buffUp`.
 */
const DUSK = '#b08aff'

/**
 * Taken from the track type of the rig, so that a change of the key format there shows up here as
 * a type error.
 */
type Fade = SlotTrack['fade']
/** Grows from one size to another; both may be flat. */
export const grow = (from: number, to: number, frames: number, start = 0): PointKey[] => [[0, 0, 0, 'step'], [start, from, from, 'out'], [start + frames, to, to]]
/**
 * Fully visible until `start`, then fades to nothing at `end`; `start` has to lie before `end`. In
 * `slash`, `vanish(5, 11)` ends one frame before the last turn and size keys at 12, so the blade
 * is gone while it still moves.
 */
export const vanish = (start: number, end: number): Fade => [[0, 1], [start, 1, 'in'], [end, 0]]

/** Two white frames at the moment of the hit. */
export const flash = (y: number, size: number, tint = '#ffffff', at = 0): Layer => ({
  picture: 'glow', tint, glow: true, y,
  size: [[0, 0, 0, 'step'], [at, size * 0.6, size * 0.6, 'out'], [at + 2, size, size], [at + 8, size * 1.2, size * 1.2]],
  fade: [[0, 1], [at + 2, 1, 'in'], [at + 8, 0]],
})
/**
 * A ring that is hidden until `at`, reaches its size after 9 frames and is gone after 10, so an
 * effect needs at least `at + 10` frames to show it whole. `flat` scales the height only: 1 gives
 * a circle round the body, 0.3 an ellipse that seems to lie on the ground. With size 2.4 and
 * `flat` 0.3 the ring grows from 0.2 by 0.06 to 2.4 by 0.72.
 */
export const shockwave = (y: number, size: number, tint: string, at = 0, flat = 1): Layer => ({
  picture: 'ring', tint, glow: true, y,
  size: [[0, 0, 0, 'step'], [at, 0.2, 0.2 * flat, 'out'], [at + 9, size, size * flat]],
  fade: [[0, 1], [at + 3, 1], [at + 10, 0]],
})
/**
 * Has no start parameter: it begins at frame 0 and needs 11 frames. It has no fade either, so the
 * shrinking to zero at the end is what removes it. The size overshoots by a quarter at frame 2 and
 * settles at 5. `turn` is the angle at frame 3, not the first one: -8 gives -22, then -8, then 0.
 */
const pow = (y: number, size: number, turn = 0): Layer => ({
  picture: 'pow', y,
  turn: [[0, turn - 14], [3, turn, 'out'], [10, turn + 8]],
  size: [[0, 0, 0, 'step'], [0, size * 0.4, size * 0.4, 'out'], [2, size * 1.25, size * 1.25], [5, size, size], [8, size, size, 'in'], [11, 0, 0]],
})
/**
 * Two fans that mirror each other about -90 degrees, low over the ground on both sides. They use
 * `seed` and `seed + 1`, so that the halves are not copies of each other. `reach` is the far limit
 * and 60 percent of it the near one: 150 gives 90 to 150.
 */
const dust = (seed: number, reach: number, at = 0, y = -6): Layer[] => [
  ...burst({ picture: 'puff', y }, { count: 3, seed, from: at, life: 16, angles: [-175, -150], reach: [reach * 0.6, reach], size: 0.9, spin: 0.2 }),
  ...burst({ picture: 'puff', y }, { count: 3, seed: seed + 1, from: at, life: 16, angles: [-30, -5], reach: [reach * 0.6, reach], size: 0.9, spin: 0.2 }),
]

/**
 * `size` scales the distances and the large pictures, but not the times, `fall` or the size of the
 * sparks, so a bigger explosion is no slower. With 1.1, as in `blast`, the rocks reach 99 to 176.
 * The smoke has a negative `fall` and the rocks a positive one, so they drift opposite ways. The
 * smoke lasts longest, from frame 3 with a life of 22, which fits into the 30 frames of `blast`.
 * The seeds are fixed, so a second explosion in the same effect would repeat the pattern.
 */
const explosion = (y: number, size: number): Layer[] => [
  flash(y, 2.6 * size, FIRE),
  ...burst({ picture: 'puff', y, tint: '#8a7a98' }, { count: 7, seed: 5, from: 3, life: 22, reach: [60 * size, 100 * size], size: 1.5 * size, spin: 0.15, fall: -30 }),
  ...burst({ picture: 'flame', y }, { upright: true, count: 7, seed: 6, life: 13, reach: [40 * size, 76 * size], size: 1.5 * size }),
  pow(y, 1.5 * size),
  shockwave(y, 2.3 * size, GOLD, 1),
  ...burst({ picture: 'rock', y }, { count: 8, seed: 7, from: 1, life: 22, angles: [-170, -10], reach: [90 * size, 160 * size], fall: 130, spin: 1 }),
  ...burst({ picture: 'spark', tint: GOLD, glow: true, y }, { count: 6, seed: 8, from: 1, life: 12, reach: [90 * size, 140 * size], size: 0.9 }),
]

/** Bobs and turns over the head for ever; `offset` sets the copies apart. */
const orbit = (picture: Layer['picture'], offset: number): Layer => {
  // Angle in radians after `step` eighths of a turn. `offset` is a share of a whole turn, so 1/3
  // puts a copy 120 degrees further on.
  const at = (step: number) => ((step / 8) + offset) * Math.PI * 2
  // Nine keys for eight steps: the last one is a full turn after the first, so the loop closes
  // without a jump. Five frames apart, they end at frame 40, which has to match the length of
  // `stun`. The path is a flat ellipse, and the size follows the same sine to give depth. With
  // offset 0, frame 10 is at (0, 13) in front with size 1.06, and frame 30 at (0, -13) behind with
  // 0.66.
  return {
    picture, y: CROWN,
    move: Array.from({ length: 9 }, (_, i): PointKey => [i * 5, Math.round(Math.cos(at(i)) * 52), Math.round(Math.sin(at(i)) * 13), 'line']),
    size: Array.from({ length: 9 }, (_, i): PointKey => { const near = 0.86 + Math.sin(at(i)) * 0.2; return [i * 5, near, near, 'line'] }),
  }
}
/** Signs that rise in front of the body, one after the other, without a seam. */
export const rising = (picture: Layer['picture'], from: number, to: number, frames: number): Layer[] =>
  [-34, 22, -6, 40].map((x, i): Layer => {
    // Each sign starts an eighth of the length after the one before: in 40 frames at 0, 5, 10 and
    // 15.
    const start = Math.round((i * frames) / 8)
    // From here the sign fades. It must come later than `start + 3`, where the size peaks, or the
    // size keys would be out of order; that needs at least 14 frames in all.
    const middle = start + Math.round(frames / 4)
    // Each sign lives for half the length. The last one starts at three eighths and so ends near
    // seven eighths, at 35 of 40, which leaves nothing visible when a loop begins again.
    const end = start + Math.round(frames / 2)
    // The layer sets no `y`, so `from` and `to` are heights measured from the feet; with `from`
    // above `to` the signs sink, as in `buffDown`. The zero size hides a sign that waits for its
    // start. Callers copy these layers and change them: `ready` adds a tint, and `burn` scales the
    // size keys by 0.45 but keeps their easing.
    return {
      picture, x,
      move: [[0, 0, from], [start, 0, from, 'out'], [end, 0, to]],
      size: [[0, 0, 0, 'step'], [start, 0.3, 0.3, 'out'], [start + 3, 1.15, 1.15], [middle, 0.95, 0.95], [end, 0.8, 0.8]],
      fade: [[0, 1], [middle, 1, 'in'], [end, 0]],
    }
  })
/**
 * The height is always 0.3 of the width, which lays the ring flat on the ground. `frames / 2` is
 * not rounded, so an even number keeps the keys on whole frames, and it must be more than 6 for
 * the fade keys to stay in order.
 */
export const groundRing = (tint: string, frames: number): Layer => ({
  picture: 'ring', tint, glow: true, y: -4,
  size: [[0, 0.4, 0.12, 'out'], [frames / 2, 1.4, 0.42], [frames, 1.5, 0.45]],
  fade: [[0, 0], [3, 1], [frames / 2, 0.8, 'in'], [frames, 0]],
})
/**
 * Three keys for each turn, because a step of 120 degrees is less than half a turn and leaves no
 * doubt about the direction. The even "line" steps and an end on a multiple of 360 keep a loop
 * smooth. `spinning(24, 2)` gives seven keys, one every 4 frames, from 0 to 720 degrees.
 */
const spinning = (frames: number, turns = 1): TurnKey[] =>
  Array.from({ length: turns * 3 + 1 }, (_, i) => [Math.round((i * frames) / turns / 3), i * 120, 'line'])

/** What hits, helps and flies in a battle. Every effect has "run01". */
export const BATTLE_EFFECTS = {
  slash: {
    run01: {
      frames: 18,
      layers: [
        flash(CHEST, 1.6),
        { picture: 'slash', y: CHEST, turn: [[0, -70, 'out'], [4, 6, 'out'], [12, 22]], size: [[0, 0.5, 1.1, 'out'], [3, 1.7, 1.5], [12, 1.8, 1.3]], fade: vanish(5, 11) },
        { picture: 'slash', tint: GOLD, glow: true, y: CHEST, turn: [[0, -80, 'out'], [5, -4], [12, 14]], size: [[0, 0.4, 0.9, 'out'], [4, 1.4, 1.2], [12, 1.5, 1]], fade: vanish(4, 10) },
        ...burst({ picture: 'spark', tint: GOLD, glow: true, y: CHEST }, { count: 5, seed: 1, from: 2, life: 12, angles: [-70, 60], reach: [60, 110], size: 0.8 }),
        ...burst({ picture: 'chip', y: CHEST }, { count: 4, seed: 2, from: 2, life: 15, angles: [-100, 20], reach: [60, 110], fall: 70, spin: 1 }),
      ],
    },
  },
  smash: {
    run01: {
      frames: 26,
      layers: [
        { ...shockwave(-4, 2.4, GOLD, 0, 0.3) },
        ...dust(11, 120),
        flash(CHEST + 20, 2.2, GOLD),
        pow(CHEST + 10, 1.35, 6),
        ...burst({ picture: 'star', y: CHEST }, { count: 5, seed: 12, from: 2, life: 18, angles: [-165, -15], reach: [90, 130], fall: 50, size: 0.9, spin: 0.5 }),
        ...burst({ picture: 'rock' }, { count: 7, seed: 13, life: 20, angles: [-160, -20], reach: [90, 170], fall: 120, spin: 1 }),
      ],
    },
  },
  shot: {
    run01: {
      frames: 30, loop: true,
      layers: [
        { picture: 'glow', tint: FIRE, glow: true, move: RISE, size: [[0, 0.9, 0.5], [15, 1, 0.6], [30, 0.9, 0.5]] },
        { picture: 'streak', tint: GOLD, glow: true, x: -58, move: RISE, size: [[0, 0.2, 1.4, 'out'], [4, 1.5, 1.4], [30, 1.5, 1.4]] },
        { picture: 'shell', move: RISE, size: [[0, 1.6, 0.7, 'out'], [3, 1.1, 1], [30, 1.1, 1]] },
      ],
    },
  },
  lob: {
    run01: {
      frames: 24, loop: true,
      layers: [
        { picture: 'glow', tint: FIRE, glow: true, size: [[0, 0.7, 0.7], [6, 0.9, 0.9], [12, 0.7, 0.7], [18, 0.9, 0.9], [24, 0.7, 0.7]] },
        { picture: 'bomb', turn: spinning(24, 2), size: [[0, 1.25, 1.25]] },
      ],
    },
  },
  droneBullet: {
    run01: {
      frames: 30, loop: true,
      layers: [
        { picture: 'glow', tint: ICE, glow: true, size: [[0, 0.7, 0.36]] },
        { picture: 'streak', tint: ICE, glow: true, x: -26, size: [[0, 0.2, 1.6, 'out'], [3, 1, 1.6], [30, 1, 1.6]] },
        { picture: 'spark', tint: '#ffffff', glow: true, size: [[0, 1, 0.7]] },
      ],
    },
  },
  shotHit: {
    run01: {
      frames: 16,
      layers: [
        flash(CHEST, 1.5, GOLD),
        pow(CHEST, 0.85, -8),
        shockwave(CHEST, 1.2, GOLD, 1),
        ...burst({ picture: 'chip', y: CHEST }, { count: 5, seed: 21, from: 1, life: 13, angles: [-170, 10], reach: [60, 100], fall: 60, spin: 1 }),
        ...burst({ picture: 'puff', y: CHEST }, { count: 3, seed: 22, from: 3, life: 12, reach: [30, 50], size: 0.7, spin: 0.1 }),
      ],
    },
  },
  blast: { run01: { frames: 30, layers: [...dust(31, 150, 2), ...explosion(CHEST + 25, 1.1)] } },
  /** Small and quick: up to nine of them come in a second. */
  droneHit: {
    run01: {
      frames: 10,
      layers: [
        flash(0, 0.9, ICE),
        { picture: 'spark', tint: '#ffffff', glow: true, turn: [[0, 20], [8, 50]], size: grow(0.6, 1.5, 5), fade: vanish(3, 8) },
        ...burst({ picture: 'streak', tint: ICE, glow: true }, { count: 5, seed: 41, life: 8, reach: [34, 52], size: 0.4 }),
      ],
    },
  },
  heal: {
    run01: {
      frames: 40,
      layers: [
        groundRing(LEAF, 40),
        { picture: 'glow', tint: LEAF, glow: true, y: CHEST, size: [[0, 1, 1.4], [14, 1.7, 2.2], [40, 1.4, 2.4]], fade: [[0, 0], [6, 0.7], [20, 0.5], [38, 0]] },
        ...rising('plus', -30, -190, 40),
        ...burst({ picture: 'spark', tint: LEAF, glow: true, y: -30 }, { count: 6, seed: 51, from: 6, life: 28, angles: [-125, -55], reach: [90, 190], size: 0.6 }),
      ],
    },
  },
  /** Several may lie over each other, so it is clear as glass. */
  shield: {
    run01: {
      frames: 48, loop: true,
      layers: [
        { picture: 'glow', tint: ICE, glow: true, y: CHEST - 6, size: [[0, 1.9, 2]], fade: [[0, 0.06], [24, 0.2], [48, 0.06]] },
        { picture: 'bubble', y: CHEST - 6, size: [[0, 1.16, 1.24], [24, 1.2, 1.2], [48, 1.16, 1.24]], fade: [[0, 0.8], [24, 1], [48, 0.8]] },
      ],
    },
  },
  buffUp: { run01: { frames: 40, layers: [groundRing(FIRE, 40), ...rising('up', -30, -200, 40)] } },
  buffDown: { run01: { frames: 40, layers: [groundRing(DUSK, 40), ...rising('down', -190, -40, 40).map((layer): Layer => ({ ...layer, turn: [[0, 180]] }))] } },
  stun: { run01: { frames: 40, loop: true, layers: [{ picture: 'swirl', tint: GOLD, glow: true, y: CROWN, size: [[0, 0.75, 0.7], [20, 0.8, 0.78], [40, 0.75, 0.7]], fade: [[0, 0.6]] }, ...[0, 1 / 3, 2 / 3].map(offset => orbit('star', offset))] } },
  burn: {
    run01: {
      frames: 24, loop: true,
      layers: [
        { picture: 'glow', tint: FIRE, glow: true, y: -50, size: [[0, 1.2, 1.1], [12, 1.4, 1.3], [24, 1.2, 1.1]], fade: [[0, 0.5], [12, 0.8], [24, 0.5]] },
        ...[-34, 30, 0].map((x, i): Layer => ({
          picture: 'flame', x, y: i === 2 ? -24 : -36,
          turn: [[0, -6 + i * 4], [12, 6 - i * 4], [24, -6 + i * 4]],
          size: [[0, 1, 1.2 - i * 0.1], [6, 1.1, 0.95], [12, 0.95, 1.25], [18, 1.08, 1], [24, 1, 1.2 - i * 0.1]],
        })),
        ...rising('flame', -60, -170, 24).map(layer => ({ ...layer, size: layer.size?.map(([f, x, y, e]): PointKey => [f, x * 0.45, y * 0.45, e]) })),
      ],
    },
  },
  /** Light gathers, then rays burst from the caster. */
  cast: {
    run01: {
      frames: 24,
      layers: [
        { picture: 'rays', tint: GOLD, glow: true, y: CHEST, turn: [[0, 0], [24, 50]], size: [[0, 0.4, 0.4, 'out'], [8, 1.9, 1.9], [24, 2.1, 2.1]], fade: [[0, 0], [4, 1], [10, 0.9, 'in'], [22, 0]] },
        { ...shockwave(-4, 2, GOLD, 0, 0.3) },
        flash(CHEST, 2, GOLD, 1),
        ...burst({ picture: 'spark', tint: '#ffffff', glow: true, y: CHEST }, { count: 7, seed: 61, from: 2, life: 18, angles: [-170, -10], reach: [90, 150], size: 0.8 }),
      ],
    },
  },
  /** Lies behind the feet of a unit whose anger is full: comes up, glows, goes out; "run03" is the drone's flash. */
  angerFull: {
    run00: {
      frames: 14,
      layers: [
        shockwave(-4, 1.9, GOLD, 0, 0.3),
        flash(-20, 1.6, GOLD),
        ...burst({ picture: 'star', y: -10 }, { upright: true, count: 6, seed: 71, life: 14, angles: [-170, -10], reach: [70, 110], size: 0.5 }),
      ],
    },
    run01: {
      frames: 30, loop: true,
      layers: [
        { picture: 'glow', tint: AMBER, y: -16, size: [[0, 1.7, 0.9], [15, 1.9, 1.05], [30, 1.7, 0.9]], fade: [[0, 0.6], [15, 0.95], [30, 0.6]] },
        { picture: 'ring', tint: AMBER, y: -4, size: [[0, 1.15, 0.36], [15, 1.22, 0.39], [30, 1.15, 0.36]], fade: [[0, 0.85], [15, 1], [30, 0.85]] },
        { picture: 'ring', tint: AMBER, y: -4, size: [[0, 1.1, 0.34, 'out'], [30, 1.7, 0.52]], fade: [[0, 0.7], [28, 0], [30, 0]] },
      ],
    },
    run02: {
      frames: 12,
      layers: [{ picture: 'ring', tint: GOLD, glow: true, y: -4, size: [[0, 1.15, 0.36, 'in'], [12, 0.2, 0.06]], fade: vanish(4, 11) }],
    },
    run03: {
      frames: 24,
      layers: [
        { picture: 'rays', tint: ICE, glow: true, turn: [[0, 0], [24, 60]], size: [[0, 0.4, 0.4, 'out'], [8, 1.7, 1.7], [24, 1.9, 1.9]], fade: [[0, 0], [3, 1], [12, 0.8, 'in'], [22, 0]] },
        flash(0, 2.2, ICE),
        shockwave(0, 2, ICE, 2),
        ...burst({ picture: 'lightning' }, { upright: true, count: 5, seed: 72, from: 2, life: 14, reach: [70, 100], size: 0.6 }),
      ],
    },
  },
  ready: {
    run01: {
      frames: 30, loop: true,
      layers: [
        { picture: 'ring', tint: ICE, glow: true, y: -4, size: [[0, 1.7, 0.5, 'in'], [30, 0.3, 0.1]], fade: [[0, 0], [8, 1], [26, 1], [30, 0]] },
        { picture: 'glow', tint: ICE, glow: true, y: CHEST, size: [[0, 1.5, 1.9], [15, 1.8, 2.2], [30, 1.5, 1.9]], fade: [[0, 0.35], [15, 0.65], [30, 0.35]] },
        ...rising('spark', -10, -180, 30).map((layer): Layer => ({ ...layer, tint: ICE, glow: true })),
      ],
    },
  },
} satisfies Record<string, Effect>
