/*
 * Draws a chat made of tin cans: cans for the speakers, bubbles for their words, tabs, and the
 * string with its gutter and ridge. Builders that take a colour make the variants, so one outline
 * serves the coloured cans, another both bubbles and a third both tabs. Parts with a border for
 * stretching go through nine, the rest keep one size. Later layers cover earlier ones within a
 * sprite, and all sprites are built once on loading.
 */
import type { Sprite } from '../../draw/atlas'
import { line } from '../../draw/details'
import { dark, figure, INK, lite, oval, rrect, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { box, fixed, nine } from '../../ui/plates'

/** The tin can exchange: whoever speaks sits in a can, and all cans hang on one string. */

const TIN = '#c3cee2'

/** The front of a can; the speaker's head looks out above it. */
const can = (color: string, symbol: string) =>
  fixed(
    116,
    84,
    figure(
      [
        shape('M8,12Q58,28,108,12L104,70Q58,86,12,70Z', TIN, {
          shade: 9,
          light: 0,
          in:
            `<path d="M4,24Q58,40,112,24V62Q58,78,4,62Z" fill="${color}"/><path d="M4,24Q58,40,112,24V30Q58,46,4,30ZM4,56Q58,72,112,56V62Q58,78,4,62Z" fill="#fff" opacity=".65"/>` +
            `<path d="M14,10L18,76H32L28,14Z" fill="#fff" opacity=".35"/>`,
        }),
        shape('M4,8Q58,24,112,8V17Q58,33,4,17Z', lite(TIN, 0.4), { shade: 3, light: 0 }),
      ],
      4,
    ) + drawSymbol(symbol, { x: 60, y: 50, size: 34, line: 2.4 }),
  )

/**
 * The mouth spans 4 to 112 in a frame 116 wide, the same as the rim of the can's front. The two
 * are separate sprites, so a head fits between them.
 */
const back = fixed(
  116,
  40,
  figure(shape(oval(58, 20, 54, 14), '#6b5a86', { shade: 0, light: 0 }), 4) +
    '<ellipse cx="58" cy="23" rx="46" ry="9" fill="#3b2447" opacity=".6"/>',
)

/** A bubble whose tail points to a can beside it. */
function talk(face: string, own: boolean): Sprite {
  // The tip is at 2 and the root at 24, beyond the bubble's ink edge of 18 to 22, so the two
  // overlap.
  const tail = 'M24,26L2,36L24,50Z'
  // The tail is drawn twice. The first time it has a thick ink stroke and lies under the boxes;
  // the second time it has only the colour of the face and covers the ink edge at its root, so
  // tail and bubble become one outline.
  const svg =
    `<path d="${tail}" fill="${INK}" stroke="${INK}" stroke-width="8" stroke-linejoin="round"/>` +
    box(18, 0, 122, 84, 20, INK) +
    box(22, 4, 114, 75, 16, dark(face, 0.14)) +
    box(22, 4, 114, 71, 16, face) +
    `<path d="${tail}" fill="${face}"/>` +
    box(30, 9, 98, 7, 4, '#fff', 'opacity=".8"')
  // For the own side the drawing is mirrored to 140 - x, which puts the tip at 138, and the outer
  // borders swap with it: 48 lies on the side of the tail, 28 on the other. The border of 54 on
  // top takes in the whole tail, whose root ends at 50, so it keeps its form however tall the
  // bubble gets.
  return nine(
    140,
    84,
    own ? [28, 54, 48, 24] : [48, 54, 28, 24],
    own ? `<g transform="translate(140 0) scale(-1 1)">${svg}</g>` : svg,
  )
}

/** A can on its side, as a tab. */
const tin = (color: string, on: boolean) =>
  nine(
    180,
    78,
    [50, 38, 50, 38],
    figure(
      [
        shape('M24,6H156Q174,38,156,70H24Q6,38,24,6Z', TIN, {
          shade: 9,
          light: 4,
          in: `<rect x="40" y="0" width="100" height="80" fill="${color}"/><rect x="40" y="0" width="6" height="80" fill="#fff" opacity=".7"/><rect x="134" y="0" width="6" height="80" fill="#fff" opacity=".7"/><rect y="12" width="180" height="11" fill="#fff" opacity="${on ? 0.4 : 0.22}"/>`,
        }),
        shape(oval(24, 38, 11, 32), lite(TIN, 0.35), { shade: 3 }),
      ],
      4.5,
    ),
  )

/**
 * The string looks the same at every height, so stretching it leaves no trace. The light core is 4
 * wide with 3 of dark on either side.
 */
const string = nine(
  16,
  60,
  [4, 20, 4, 20],
  '<rect x="3" width="10" height="60" fill="#3b2447"/><rect x="6" width="4" height="60" fill="#fff1cf"/>',
)

/** The ridge where the exchange has its seat. */
const ridge = fixed(
  720,
  220,
  figure(
    shape('M-20,40H740V240H-20Z', '#7a5ac0', {
      shade: 0,
      light: 0,
      in: Array.from({ length: 6 }, (_, row) =>
        Array.from(
          { length: 15 },
          (_, i) =>
            `<path d="M${i * 54 - 40 + (row % 2) * 27},${210 - row * 34}v-30a27,27 0 0 0 0,0h54v30a27,22 0 0 1 -54,0Z" fill="${(i + row) % 4 ? '#8a68d0' : '#9c7ce0'}" stroke="#54389a" stroke-width="3.5"/>`,
        ).join(''),
      ).join(''),
    }),
    5,
  ) +
    figure(
      shape(rrect(-20, 18, 760, 36, 16), '#b294f0', {
        shade: 9,
        light: 5,
        in: line(Array.from({ length: 9 }, (_, i) => `M${i * 90 + 30},16V60`).join(''), '#54389a', 4, 0.5),
      }),
      5,
    ),
)

/** The can that hears everything, with the string that leads up to all others. */
const receiver = fixed(
  100,
  90,
  figure(
    [
      shape('M18,12H70Q84,42,70,72H18Q6,42,18,12Z', TIN, {
        shade: 8,
        in: '<rect x="28" width="34" height="90" fill="#f25a48"/><rect x="28" width="5" height="90" fill="#fff" opacity=".7"/><rect x="57" width="5" height="90" fill="#fff" opacity=".7"/><rect y="20" width="90" height="9" fill="#fff" opacity=".4"/>',
      }),
      shape(oval(70, 42, 9, 30), lite(TIN, 0.35), { shade: 3 }),
    ],
    4,
  ),
)

/** From the long string to the receiver. */
const lead = fixed(
  90,
  190,
  line('M70,4C70,70,10,60,12,120C13,150,26,156,44,156', INK, 10) +
    line('M70,4C70,70,10,60,12,120C13,150,26,156,44,156', '#fff1cf', 4),
)

/** The gutter that the string hangs from. */
const gutter = nine(
  120,
  40,
  [20, 19, 20, 19],
  figure(shape('M-20,6H140V32H-20Z', '#b294f0', { shade: 8, light: 5 }), 4.5),
)

/**
 * The own can and the own bubble differ from the others in colour, and the bubble also in its
 * side. The tabs differ in colour and in the strength of their shine, 0.4 when on and 0.22 when
 * off. On the ridge the tiles are laid from the lowest row upwards, so each row hangs over the top
 * of the one below, and odd rows shift by 27, half a tile.
 */
export const CANS: Record<string, Sprite> = {
  can0: can('#f25a48', 'fe:tomato'),
  can1: can('#3fa6f5', 'fe:fish'),
  can2: can('#6ccb45', 'fe:pear'),
  can3: can('#b068f2', 'fe:grapes'),
  'can-own': can('#ffc22e', 'fe:star'),
  back,
  talk: talk('#fffaf0', false),
  'talk-own': talk('#fff0b0', true),
  'tin-on': tin('#ffb21e', true),
  'tin-off': tin('#4a7fc8', false),
  string,
  ridge,
  receiver,
  lead,
  gutter,
  face: fixed(96, 96, drawSymbol('fe:grinning-face-with-smiling-eyes', { x: 48, y: 48, size: 84 })),
  globe: fixed(96, 96, drawSymbol('fe:globe-showing-americas', { x: 48, y: 48, size: 84 })),
  bird: fixed(64, 64, drawSymbol('fe:baby-chick', { x: 32, y: 32, size: 54 })),
}
