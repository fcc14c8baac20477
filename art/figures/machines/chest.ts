// biome-ignore-all format: the keys of a track read as a table

import { bolt, glint, line, tape } from '../../draw/details'
import { dark, figure, lite, moved, oval, rrect, shape, star } from '../../draw/draw'
import type { Animation, Body } from '../rig/armature'

/**
 * `wood` paints box and lid, `band` the straps and, lightened, the rim of the lid, and `lock` the
 * clasp.
 */
export interface ChestLook {
  wood: string
  band: string
  lock: string
  /** A star on the lid, for the best ones. */
  star?: boolean
}
/** Skins "1" to "5" are the kinds of supply chest, "0" is a plain parcel. */
export const SUPPLY_CHESTS: Record<string, ChestLook> = {
  0: { wood: '#d8b07a', band: '#f3e3b0', lock: '#f3e3b0' },
  1: { wood: '#b87a44', band: '#8a5a3a', lock: '#aab8d2' },
  2: { wood: '#9fb0d0', band: '#5a6a92', lock: '#ff9a2e' },
  3: { wood: '#3f9ae8', band: '#d6e6f8', lock: '#ffce3a' },
  4: { wood: '#a45ee6', band: '#ffce3a', lock: '#ff7ab0', star: true },
  5: { wood: '#ffc52e', band: '#f0503c', lock: '#7ef0e0', star: true },
}
/** They stand in battles. */
export const ROADSIDE_CHESTS: Record<string, ChestLook> = {
  wood: { wood: '#c98a4b', band: '#6f4a36', lock: '#ffce3a' },
  iron: { wood: '#8fa2c8', band: '#4f5a80', lock: '#ff8a2b' },
}

/**
 * The lid is shifted right by 62 so that its left end lies near (0, 0), the point it turns round.
 * The lid bone at x -62 takes the shift back, so the shut lid sits centred over the box. Change
 * both numbers together, or the lid slides off its hinge.
 */
export const chestDrawings = ({ wood, band, lock, star: starred }: ChestLook): Record<string, string> => {
  // Draws the seam halfway down the given height: y -62 with height 62 puts it at -31. It runs
  // from x -80 to 80, past the box's sides at -62 and 62, and counts on being cut off at the
  // outline.
  const planks = (y: number, h: number) => `<path d="M-80,${y + h / 2}H80" stroke="${dark(wood, 0.3)}" stroke-width="3"/>`
  return {
    箱: figure(shape(rrect(-62, -62, 124, 62, 10), wood, {
      shade: 9,
      in: `${planks(-62, 62)}<path d="M-44,-70H-26V10H-44ZM26,-70H44V10H26Z" fill="${band}"/>${bolt(-35, -48, 4)}${bolt(35, -48, 4)}${bolt(-35, -12, 4)}${bolt(35, -12, 4)}${tape(2, -14, 24, 10, -8)}`,
    }), 5),
    内: figure(shape('M-56,-62C-40,-78,40,-78,56,-62L50,-52H-50Z', '#3b2447', { shade: 0, light: 0, in: '<ellipse cx="0" cy="-56" rx="42" ry="9" fill="#ffe26a"/>' }), 5),
    盖: figure(moved('translate(62 0)', [
      shape('M-64,0V-18C-64,-42,-46,-50,-30,-50H30C46,-50,64,-42,64,-18V0Z', wood, {
        in: `<path d="M-44,-60H-26V10H-44ZM26,-60H44V10H26Z" fill="${band}"/>${glint(-4, -38, 14, 4, 0, 0.5)}`,
      }),
      shape(rrect(-67, -9, 134, 12, 5), lite(band, 0.15)),
      starred && shape(star(0, -28, 5, 15, 7), '#fff6dc', { shade: 3 }),
    ]), 5),
    锁: figure([
      shape(rrect(-14, -14, 28, 30, 8), lock, { shade: 5 }),
      shape(oval(0, -2, 4.5), '#3b2447', { line: 0, shade: 0, light: 0, in: line('M0,0V9', '#3b2447', 4) }),
    ], 4),
  }
}
/**
 * Nine wedges fan out at 20 degree steps from -80 to 80, so the fifth points straight up. Strong
 * and weak ones alternate. They start at (0, 0), so the fan spreads from the light's bone.
 */
const rays = `<g fill="#fff3b0">${Array.from({ length: 9 }, (_, i) => `<path d="M-5,0L-14,-110H14L5,0Z" transform="rotate(${i * 20 - 80})" opacity="${i % 2 ? 0.5 : 0.85}"/>`).join('')}</g>`
/**
 * Takes no colour from a look, so one picture can serve every kind of chest.
 */
export const CHEST_LIGHT = { 光: rays }

/**
 * The closed state: inside and light hidden, lock in place. Box and lid have no keys here because
 * they stay visible in every animation.
 */
const SHUT = { 内: { show: [[0, -1]] }, 光: { show: [[0, -1]] }, 锁: { show: [[0, 0]] } } satisfies Animation['slots']
/**
 * At the given frame the lock vanishes and the inside and the light appear. The light reaches full
 * strength 5 frames later and settles at 0.6 after 18, so for frame 30 that is 35 and 48, and the
 * animation must last at least that long to finish the fade.
 */
const opening = (frame: number): Animation['slots'] => ({
  内: { show: [[0, -1], [frame, 0]] },
  光: { show: [[0, -1], [frame, 0]], fade: [[0, 0], [frame, 0], [frame + 5, 1], [frame + 18, 0.6]] },
  锁: { show: [[0, 0], [frame, -1]] },
})
/**
 * The angle at which the open lid comes to rest, used as a negative turn. The lid swings past it
 * and back first: in `fire1` it goes to -90, then -56, then -64.
 */
const OPEN_LID = 64

/**
 * A slow breath with the lid held shut. It serves as both `idle1` and `idel01`, so a change shows
 * in both.
 */
const still: Animation = {
  frames: 60, loop: true, slots: SHUT,
  bones: { body: { size: [[0, 1, 1], [30, 1.015, 0.98], [60, 1, 1]] }, lid: { turn: [[0, 0]] } },
}
/**
 * Shakes until frame 15, crouches there, hops to y -20 at frame 20 and squashes on landing at 25.
 * The rest up to 36 is the pause between two hops, and the last keys equal the first so that the
 * loop closes.
 */
const eager: Animation = {
  frames: 36, loop: true, slots: SHUT,
  bones: {
    body: {
      turn: [[0, 0], [3, -5], [6, 5], [9, -5], [12, 4], [15, 0], [36, 0]],
      move: [[0, 0, 0], [15, 0, 0, 'out'], [20, 0, -20, 'in'], [25, 0, 0], [36, 0, 0]],
      size: [[0, 1, 1], [15, 1.08, 0.9], [20, 0.95, 1.07], [25, 1.1, 0.88], [31, 1, 1], [36, 1, 1]],
    },
    lid: { turn: [[0, 0], [18, 0], [21, 12], [25, 0], [36, 0]] },
  },
}

/**
 * The bones 飞行, 血条 and 中心点 hang on the root, so they stay put while the body hops and squashes.
 * The slots run from back to front: light, lid, inside, box, lock, which lets the front of the box
 * cover the inside and the lid's lower edge. In `fire1` the event, `opening(30)` and the lid's big
 * swing share frame 30 and must move together. In `die` the hidden light has to come after the
 * spread, or the light of `opening` would win.
 */
export const chest: Body = {
  bones: {
    root: [null, 0, 0],
    飞行: ['root', 60, -60],
    血条: ['root', 0, -134],
    中心点: ['root', 0, -55],
    body: ['root', 0, 0],
    lid: ['body', -62, -60],
    light: ['body', 0, -56],
    lock: ['body', 0, -56],
  },
  slots: [
    { name: '光', bone: 'light', hidden: true, glow: true },
    { name: '盖', bone: 'lid' },
    { name: '内', bone: 'body', hidden: true },
    { name: '箱', bone: 'body' },
    { name: '锁', bone: 'lock' },
    { name: '空插槽', bone: 'root', free: true, hidden: true },
  ],
  animations: {
    idle1: still,
    idle2: eager,
    /** Falls from above and settles. */
    idle3: {
      frames: 26, slots: SHUT,
      bones: {
        body: {
          move: [[0, 0, -420, 'in'], [9, 0, 0, 'out'], [14, 0, -26, 'in'], [19, 0, 0]],
          size: [[0, 0.92, 1.1], [9, 1.22, 0.74, 'out'], [14, 0.96, 1.05], [19, 1.08, 0.9], [26, 1, 1]],
        },
        lid: { turn: [[0, 0], [9, 0, 'out'], [12, 16, 'in'], [16, 0]] },
      },
    },
    /** Shakes harder and harder, swells and bursts open. */
    fire1: {
      frames: 52, events: [[30, 'open']], slots: opening(30),
      bones: {
        body: {
          turn: [[0, 0], [4, -3], [8, 3], [12, -5], [15, 5], [18, -7], [21, 7], [24, -8], [27, 0], [52, 0]],
          move: [[0, 0, 0], [27, 0, 4, 'in'], [30, 0, -14, 'out'], [36, 0, -8, 'in'], [40, 0, 0]],
          size: [[0, 1, 1], [12, 1.03, 0.97], [27, 1.24, 0.72, 'in'], [30, 0.84, 1.24, 'out'], [37, 1.08, 0.93], [45, 1, 1]],
        },
        lid: { turn: [[0, 0], [27, 0, 'in'], [30, -OPEN_LID - 26, 'out'], [37, -OPEN_LID + 8], [44, -OPEN_LID]] },
      },
    },
    /** Stays open. */
    die: {
      frames: 20, slots: { ...opening(2), 光: { show: [[0, -1]] } },
      bones: {
        body: { size: [[0, 1.1, 0.86], [5, 0.94, 1.08], [12, 1, 1]] },
        lid: { turn: [[0, 0, 'out'], [6, -OPEN_LID - 20], [13, -OPEN_LID + 6], [20, -OPEN_LID]] },
      },
    },
    // what every fighter has, for the chests that stand in a battle
    idel01: still,
    run01: {
      frames: 16, loop: true, slots: SHUT,
      bones: { body: { move: [[0, 0, 0, 'out'], [7, 0, -24, 'in'], [13, 0, 0], [16, 0, 0]], size: [[0, 1.1, 0.88], [5, 0.95, 1.07], [13, 1, 1], [16, 1.1, 0.88]] }, lid: { turn: [[0, 0]] } },
    },
    attack01: {
      frames: 26, events: [[10, 'hit']], slots: SHUT,
      bones: {
        body: { move: [[0, 0, 0], [6, -12, 0, 'in'], [10, 26, -16, 'out'], [15, 20, 0], [26, 0, 0]], turn: [[0, 0], [6, -10, 'in'], [10, 16], [16, 0]], size: [[0, 1, 1], [6, 1.1, 0.86], [10, 0.94, 1.06], [15, 1.08, 0.9], [26, 1, 1]] },
        lid: { turn: [[0, 0], [6, -34, 'in'], [10, 0], [26, 0]] },
      },
    },
  },
}
