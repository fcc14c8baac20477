// biome-ignore-all format: the keys of a track read as a table
import { burst, type Effect, type Layer } from './layers'

/**
 * A tint for the white pictures: glow, ring, rays, spark and streak. Yellow parts of
 * `pictures.ts`, such as the lightning, write the same value out themselves, so a change here does
 * not reach them.
 */
const GOLD = '#ffe26a'
/**
 * Colours the ring of `touch`, while the sparks round it are gold. The ring has a radius of 56 and
 * grows to 0.75, which is 42, close to the far end of the sparks' reach of 26 to 44.
 */
const SKY = '#8ae8ff'
/**
 * Shared by the glows of `power.open` and `power.close`. The first ends at size 5 by 1.3 with fade
 * 0.8 and the second starts with the same values, so the glow does not jump when one follows the
 * other. A different tint in one of them would show at that moment.
 */
const HEAT = '#ff9a3a'

/** Clouds that cover the tallest screen; every second row is shifted. */
const CLOUDS = Array.from({ length: 18 }, (_, i) => ({
  x: ((i % 3) - 1) * 330 + (Math.floor(i / 3) % 2 ? 90 : -60),
  y: (Math.floor(i / 3) - 2.5) * 300,
}))
/**
 * Calls `moves` once for each cloud with its resting place. The `x` and `y` go to the bone and the
 * keys of `move` are offsets from there, so `0, 0` means at home. `frames` only sets the length;
 * the keys must be written to fit it. `000` ends at home with size 4.2 by 4.6, `001` starts and
 * ends so, and `002` starts so, which lets them follow each other without a jump. `003` has no
 * layers, so `effectBody` hides the clouds of the other three.
 */
const curtain = (frames: number, moves: (x: number, y: number) => Pick<Layer, 'move' | 'size'>) => ({
  frames,
  layers: CLOUDS.map(({ x, y }): Layer => ({ picture: 'cloud', x, y, ...moves(x, y) })),
})

/** Beyond the nearer side of the screen. */
const away = (x: number) => ((x || 1) > 0 ? 1100 : -1100)

/** Places on the birthday cake. */
const CANDLES = [-62, 0, 62]

/** Soup over the fire: the more there is, the wilder it cooks. */
const soup = (step: 1 | 2 | 3 | 4) => ({
  frames: 48,
  loop: true,
  layers: [
    ...[-34, 0, 34].slice(0, step).map((x, i): Layer => ({
      picture: 'flame', x, y: 66, size: [[0, 0.7, 0.6], [12, 0.6, 0.5 + step / 8], [24, 0.75, 0.6], [36, 0.6, 0.45 + step / 8], [48, 0.7, 0.6]], turn: [[0, 0], [24, i % 2 ? 8 : -8], [48, 0]],
    })),
    { picture: 'kettle', size: step < 3 ? [[0, 1, 1]] : [[0, 1, 1], [12, 1.04, 0.96], [24, 0.98, 1.03], [36, 1.04, 0.96], [48, 1, 1]] } satisfies Layer,
    ...Array.from({ length: step * 2 }, (_, i): Layer => {
      // The frame at which this piece leaves the pot; until then it waits at size 0. The starts
      // are spread over the first 40 frames: at step 1 they are 0 and 20, at step 4 they are 0, 5,
      // 10 and so on up to 35. A flight lasts 24 frames but is cut at 47, so the last one of step
      // 4 takes 12, and the piece has faded out before the loop of 48 starts again. No start
      // passes 35, so the end stays after it.
      const at = Math.round((i * 40) / (step * 2))
      // A fixed scatter instead of a random one, so a loop looks the same each time. The values
      // stay from -40 to 39, inside the soup's surface, which is 56 wide to either side. For i =
      // 0, 1, 2, 3 they are -40, -3, 34 and -9. The move adds a quarter of this, so pieces drift
      // outwards as they rise.
      const x = ((i * 37) % 80) - 40
      return {
        picture: i % 2 ? 'chip' : 'puff', x, y: -40,
        move: [[0, 0, 0, 'step'], [at, 0, 0, 'out'], [Math.min(47, at + 24), x / 4, -50 - step * 10]],
        size: [[0, 0, 0, 'step'], [at, 0.5, 0.5], [Math.min(47, at + 24), 1, 1]],
        fade: [[0, 0, 'step'], [at, 1, 'in'], [Math.min(47, at + 24), 0]],
      }
    }),
  ],
})

/** What moves on screens outside battles, under the animation names that the screens play. */
export const SCREEN_EFFECTS = {
  touch: {
    animation1: {
      frames: 12,
      layers: [
        { picture: 'ring', tint: SKY, glow: true, size: [[0, 0.15, 0.15, 'out'], [9, 0.75, 0.75]], fade: [[0, 1], [4, 0.9, 'in'], [11, 0]] },
        ...burst({ picture: 'spark', tint: GOLD, glow: true }, { count: 5, seed: 91, life: 11, reach: [26, 44], size: 0.4 }),
      ],
    },
  },
  /** Round a reward that appears. */
  reward: {
    '01': {
      frames: 18,
      layers: [
        { picture: 'glow', tint: GOLD, glow: true, size: [[0, 0.6, 0.6, 'out'], [5, 1.6, 1.6], [16, 1.8, 1.8]], fade: [[0, 1], [5, 0.9, 'in'], [16, 0]] },
        { picture: 'rays', tint: GOLD, glow: true, turn: [[0, 0], [18, 40]], size: [[0, 0.4, 0.4, 'out'], [6, 1, 1], [18, 1.1, 1.1]], fade: [[0, 1], [8, 0.8, 'in'], [17, 0]] },
        ...burst({ picture: 'spark', tint: '#ffffff', glow: true }, { count: 6, seed: 92, from: 1, life: 15, reach: [58, 86], size: 0.6 }),
      ],
    },
  },
  /** Three candles burn, are blown out, and the wish goes up. */
  wish: {
    '002': {
      frames: 48,
      layers: [
        { picture: 'glow', tint: GOLD, glow: true, y: -60, size: [[0, 1, 1, 'out'], [20, 6, 6], [32, 7.4, 7.4, 'in'], [38, 1, 1]], fade: [[0, 0], [8, 0.35], [32, 0.45, 'in'], [38, 0]] },
        ...CANDLES.map((x, i): Layer => ({
          picture: 'flame', x, y: -30,
          size: [[0, 0, 0, 'step'], [1 + 4 * i, 0.2, 0.2, 'out'], [6 + 4 * i, 1, 1.25], [18, 0.8, 0.95], [24, 0.95, 1.2], [30, 0.85, 1, 'in'], [34, 1.2, 0.4, 'in'], [36, 0, 0]],
          turn: [[0, 0], [18, i % 2 ? 5 : -5], [24, i % 2 ? -5 : 5], [34, 24]],
        })),
        ...CANDLES.flatMap((x, i) => burst({ picture: 'puff', x, y: -16 }, { count: 2, seed: 96 + i, from: 35, life: 13, angles: [-110, -60], reach: [40, 90], size: 0.4, spin: 0.2 })),
        ...burst({ picture: 'star', y: -40 }, { count: 11, seed: 95, from: 32, life: 16, angles: [-150, -30], reach: [150, 300], size: 1.2, spin: 1 }),
        ...burst({ picture: 'spark', tint: GOLD, glow: true, y: -40 }, { count: 9, seed: 99, from: 32, life: 15, angles: [-170, -10], reach: [120, 260], size: 1.1 }),
      ],
    },
  },
  /** A score point that reaches its counter. */
  score: {
    animation2: {
      frames: 16,
      layers: [
        { picture: 'ring', tint: GOLD, glow: true, size: [[0, 0.2, 0.2, 'out'], [10, 0.9, 0.9]], fade: [[0, 1], [5, 0.8, 'in'], [12, 0]] },
        { picture: 'star', size: [[0, 0.3, 0.3, 'out'], [4, 1.4, 1.4], [8, 1, 1], [12, 1, 1, 'in'], [16, 0, 0]], turn: [[0, -40], [8, 0]] },
      ],
    },
  },
  /** The light of a full pot. */
  fullPot: {
    run01: {
      frames: 60, loop: true,
      layers: [
        { picture: 'rays', tint: GOLD, glow: true, turn: [[0, 0, 'line'], [60, 60]], size: [[0, 1, 1], [30, 1.12, 1.12], [60, 1, 1]], fade: [[0, 0.5], [30, 0.8], [60, 0.5]] },
        { picture: 'glow', tint: GOLD, glow: true, size: [[0, 1.1, 1.1], [30, 1.3, 1.3], [60, 1.1, 1.1]], fade: [[0, 0.6], [30, 0.9], [60, 0.6]] },
      ],
    },
  },
  /** Idle profit on the fire, by quarters. */
  soup: { guo1: soup(1), guo2: soup(2), guo3: soup(3), guo4: soup(4) },
  /** Behind the number when the fighting force rises. */
  power: {
    open: {
      frames: 14,
      layers: [
        { picture: 'glow', tint: HEAT, glow: true, size: [[0, 0.4, 0.1, 'out'], [5, 5.4, 1.5], [14, 5, 1.3]], fade: [[0, 1], [14, 0.8]] },
        { picture: 'streak', tint: GOLD, glow: true, y: -42, size: [[0, 0.2, 1, 'out'], [7, 5.6, 1.4], [14, 5.2, 1]] },
        { picture: 'streak', tint: GOLD, glow: true, y: 42, size: [[0, 0.2, 1, 'out'], [7, 5.6, 1.4], [14, 5.2, 1]] },
        ...burst({ picture: 'star' }, { count: 7, seed: 93, life: 14, angles: [-160, -20], reach: [130, 210], fall: 40, size: 0.7, spin: 1 }),
      ],
    },
    close: {
      frames: 9,
      layers: [
        { picture: 'glow', tint: HEAT, glow: true, size: [[0, 5, 1.3, 'in'], [8, 6, 0.1]], fade: [[0, 0.8, 'in'], [8, 0]] },
        { picture: 'streak', tint: GOLD, glow: true, size: [[0, 5.2, 1.2, 'in'], [8, 7, 0.3]], fade: [[0, 1, 'in'], [8, 0]] },
      ],
    },
  },
  /** A boss is near. */
  warning: {
    '001': {
      frames: 30, loop: true,
      layers: [
        { picture: 'glow', tint: '#ff4a3a', glow: true, size: [[0, 1.6, 1.6], [15, 2.2, 2.2], [30, 1.6, 1.6]], fade: [[0, 0.4], [15, 1], [30, 0.4]] },
        { picture: 'alarm', turn: [[0, -4], [4, 4], [8, -4], [12, 0], [30, -4]], size: [[0, 1, 1], [6, 1.16, 1.16], [15, 1, 1], [30, 1, 1]] },
      ],
    },
  },
  /** Covers a tile of the exploration map. */
  cloud: {
    '01': { frames: 90, loop: true, layers: [{ picture: 'cloud', move: [[0, -5, 0], [45, 5, -4], [90, -5, 0]], size: [[0, 1, 1], [30, 1.03, 0.97], [60, 0.98, 1.03], [90, 1, 1]] }] },
    '02': {
      frames: 18,
      layers: [
        { picture: 'cloud', size: [[0, 1, 1, 'out'], [4, 1.2, 0.85, 'in'], [12, 0.2, 0.2]], fade: [[0, 1], [5, 1, 'in'], [12, 0]] },
        ...burst({ picture: 'puff' }, { count: 8, seed: 94, from: 3, life: 15, reach: [60, 110], spin: 0.2 }),
      ],
    },
  },
  /** Closes over the loading screen, drifts, parts, and is gone. */
  curtain: {
    '000': curtain(10, (x, y) => ({ move: [[0, away(x), y / 3, 'out'], [10, 0, 0]], size: [[0, 3.4, 3.6], [10, 4.2, 4.6]] })),
    '001': {
      ...curtain(60, (x, y) => {
        // Clouds farther from the middle drift farther, and the two halves move in opposite
        // vertical directions. A cloud at (270, 150) gets about (24.5, 10.7), one at (-390, 150)
        // gets about (-35.5, -10.7). The offset is reached at frame 15 and mirrored at 45, with
        // home at 0, 30 and 60, so the loop closes without a jump. The 60 and 200 replace a
        // coordinate of 0, which would otherwise give no drift along that axis.
        const [dx, dy] = [(x || 60) / 11, ((y || 200) / 14) * (x > 0 ? 1 : -1)]
        return { move: [[0, 0, 0], [15, dx, dy], [30, 0, 0], [45, -dx, -dy], [60, 0, 0]], size: [[0, 4.2, 4.6], [15, 4.45, 4.4], [30, 4.2, 4.6], [45, 4.45, 4.4], [60, 4.2, 4.6]] }
      }),
      loop: true,
    },
    '002': curtain(20, (x, y) => ({ move: [[0, 0, 0, 'in'], [20, away(x), y / 3]], size: [[0, 4.2, 4.6], [20, 3.4, 3.6]] })),
    '003': { frames: 30, loop: true, layers: [] },
  },
} satisfies Record<string, Effect>
