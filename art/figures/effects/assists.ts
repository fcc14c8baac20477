// biome-ignore-all format: the keys of a track read as a table
import type { PointKey } from '../rig/armature'
import { CHEST, CROWN, FIRE, flash, GOLD, groundRing, ICE, LEAF, rising, shockwave } from './battle'
import { burst, type Effect, type Layer } from './layers'

/**
 * The place of a colour in this list matters, not only its value. `flower` makes one burst for
 * each, adds the index to the seed and widens the reach with it: the first colour reaches 70 to
 * 110, the fifth 126 to 182. The fireworks below start their flowers at seeds 101, 111 and 121, so
 * five colours take 101 to 105, 111 to 115 and 121 to 125. With more than ten colours those ranges
 * would overlap and flowers would share seeds.
 */
const SPARKS = ['#ff6a8a', GOLD, '#7ad8ff', '#9af07a', '#d08aff']

/** A ball of coloured stars that opens, then rains down. */
const flower = (x: number, y: number, at: number, seed: number): Layer[] => [
  { ...flash(y, 2, '#ffffff', at), x },
  ...SPARKS.flatMap((tint, i) =>
    burst({ picture: 'spark', tint, x, y }, { count: 5, seed: seed + i, from: at, life: 26, reach: [70 + i * 14, 110 + i * 18], size: 1.15, fall: 46 }),
  ),
]

/** Hits a unit from above, goes out and hits again. */
const bolt = (x: number, at: number, turn: number): Layer => ({
  picture: 'lightning', x, y: CHEST - 50, turn: [[0, turn]],
  size: [[0, 0, 0, 'step'], [at, 1.5, 2.6, 'step'], [at + 3, 0, 0, 'step'], [at + 5, 1.3, 2.4, 'out'], [at + 10, 1.1, 2.2]],
  fade: [[0, 1], [at + 6, 1, 'in'], [at + 11, 0]],
})

/**
 * Size keys of something that pops open, holds and collapses. The zero key with "step" hides it
 * until `at`, then width overshoots by a quarter and settles while height follows later, which
 * gives the wobble. For `swell(0, 0.95)` the width goes 0.2, 1.19 at frame 4, 0.95 from frame 8 to
 * 26, and 0.285 at frame 34. The last key is at `at + 34`, so in the 40 frames of the airbag `at`
 * can be 6 at most.
 */
const swell = (at: number, size: number): PointKey[] => [[0, 0, 0, 'step'], [at, 0.2, 0.2, 'out'], [at + 4, size * 1.25, size], [at + 8, size, size * 1.1], [at + 26, size, size, 'in'], [at + 34, size * 0.3, 0.1]]

/** What the vehicle does for the squad: each assist skill is known by its look. */
export const ASSIST_EFFECTS = {
  rocket: {
    run01: {
      frames: 24, loop: true,
      layers: [
        { picture: 'glow', tint: FIRE, glow: true, x: -40, size: [[0, 0.9, 0.6], [12, 1.2, 0.7], [24, 0.9, 0.6]] },
        { picture: 'flame', x: -58, turn: [[0, -90]], size: [[0, 0.9, 1.2], [6, 0.7, 0.9], [12, 0.9, 1.3], [18, 0.7, 0.9], [24, 0.9, 1.2]] },
        { picture: 'rocket', size: [[0, 1.4, 1.4]] },
      ],
    },
  },
  fireworks: { run01: { frames: 48, layers: [...flower(0, -250, 0, 101), ...flower(-130, -190, 7, 111), ...flower(120, -210, 13, 121)] } },
  airbag: {
    run01: {
      frames: 40,
      layers: [
        shockwave(-4, 1.8, ICE, 2, 0.3),
        { picture: 'airbag', y: -44, size: swell(0, 0.95) },
        ...burst({ picture: 'puff', y: -20 }, { count: 6, seed: 131, from: 3, life: 18, angles: [-180, 0], reach: [80, 120], size: 0.8, spin: 0.2 }),
      ],
    },
  },
  zapped: {
    run01: {
      frames: 26,
      layers: [
        flash(CHEST, 2.4, ICE),
        bolt(-16, 0, 8),
        bolt(20, 5, -10),
        shockwave(-4, 1.8, GOLD, 2, 0.3),
        ...burst({ picture: 'spark', tint: GOLD, glow: true, y: CHEST }, { count: 8, seed: 141, from: 3, life: 18, reach: [70, 130], size: 0.9 }),
      ],
    },
  },
  honk: { run01: { frames: 40, layers: [groundRing(GOLD, 40), ...[0, 6, 12].map(at => shockwave(CHEST, 1.9, GOLD, at)), ...rising('note', -60, -230, 40)] } },
  smog: {
    run01: {
      frames: 44,
      // Round the legs, and thin: who coughs stays in sight.
      layers: [-54, 50, -4].map((x, i): Layer => ({
        picture: 'fumes', x, y: -34 + i * 8,
        move: [[0, -90, 10, 'out'], [16, 0, 0], [44, 24, -30]],
        size: [[0, 0.3, 0.3, 'out'], [12, 0.9, 0.8], [22, 1, 0.85], [44, 0.8, 0.8]],
        fade: [[0, 0.7], [20, 0.7, 'in'], [43, 0]],
      })),
    },
  },
  radar: {
    run01: {
      frames: 40,
      layers: [
        ...[0, 10].map(at => shockwave(-4, 2.1, LEAF, at, 0.32)),
        { picture: 'aim', y: CROWN - 20, turn: [[0, -120, 'out'], [14, 0]], size: [[0, 2.2, 2.2, 'out'], [14, 0.9, 0.9], [18, 1.1, 1.1], [22, 0.9, 0.9]], fade: [[0, 0], [6, 1], [30, 1, 'in'], [39, 0]] },
      ],
    },
  },
} satisfies Record<string, Effect>
