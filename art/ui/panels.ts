/*
 * Draws the stretchable panels, ribbons, coupons and dialogue boxes of the interface, with a few
 * pictures of fixed size, as SVG strings. Everything is built once, when the module loads, and
 * ends up in one record that is looked up by name. Small helpers return pieces of markup, which
 * are joined in paint order, so a later piece covers an earlier one. The result goes through
 * `nine`, which adds the borders that must not stretch, or through `fixed`, which adds none.
 * Colours that fade come from `blend`, whose definition must stand in the same SVG as the shape
 * that uses it.
 */
import type { Sprite } from '../draw/atlas'
import { bolt, hazard, line } from '../draw/details'
import { dark, detail, figure, INK, lite, oval, rrect, shape } from '../draw/draw'
import { UI } from '../draw/palette'
import { bunting } from '../scenes/scenery'
import { blend, box, fixed, nine, plate } from './plates'

/**
 * Joins one bolt for each place into a single string of markup. The windows are 160 wide and high
 * and put their rivets at 17 and 143, which is 160 - 17, so all four sit inside the 48 border and
 * keep their shape when the window stretches.
 */
const rivets = (...places: [x: number, y: number][]) => places.map(([x, y]) => bolt(x, y, 5.5)).join('')

/** A strip with folded ends; text stands on its middle. */
function ribbon(color: string): Sprite {
  // One folded end, darker than the strip so that it seems to lie behind it. Both ends are drawn
  // before the strip, which hides their inner edges: the left end runs from 2 to 30 and the strip
  // starts at 18, so 12 units are covered. Ends reach down to 50 and the strip only to 44, which
  // leaves the fold showing below.
  const end = (d: string) =>
    `<path d="${d}" fill="${dark(color, 0.4)}" stroke="${INK}" stroke-width="4" stroke-linejoin="round"/>`
  // Blends from a lighter tone at the top to the plain colour at the bottom. `middle.def` has to
  // be put into the markup as well as `middle.fill`, or the fill would point to a gradient that is
  // not there.
  const middle = blend(lite(color, 0.25), color)
  // The side borders of 44 hold the ends and the rounded corners of the strip, so only the columns
  // from 44 to 96 stretch. Upright, 28 and 22 of the 52 are kept, which leaves a band of 2.
  return nine(
    140,
    52,
    [44, 28, 44, 22],
    end('M2,10H30V50H2L13,30Z') +
      end('M138,10H110V50H138L127,30Z') +
      middle.def +
      box(18, 0, 104, 44, 10, INK) +
      box(22, 4, 96, 36, 7, middle.fill) +
      box(25, 6, 90, 9, 5, '#fff', 'opacity=".35"'),
  )
}

/** A talk bubble; its tail points down to the speaker. */
const bubble = (tail: string) =>
  `<path d="${tail}" fill="${INK}" stroke="${INK}" stroke-width="8" stroke-linejoin="round"/>` +
  box(0, 0, 120, 76, 22, INK) +
  box(4, 4, 112, 68, 18, '#fffaf0') +
  `<path d="${tail}" fill="#fffaf0"/>` +
  box(10, 9, 100, 12, 8, '#fff')

/**
 * Makes the shade for one end of a list. Without `flip` it is densest at the top and clear at the
 * bottom; with `flip` it is the other way round.
 */
const shadeDown = (flip: boolean) => {
  // The last two hex digits are the opacity: 66 is 102 of 255, or 40 percent, and 00 is clear.
  // Both stops keep the same colour, so only the opacity changes along the fade.
  const { def, fill } = blend(...(flip ? ['#5b3a5200', '#5b3a5266'] : ['#5b3a5266', '#5b3a5200']))
  // The definition travels in the same string as the rectangle, because the fill finds it by its
  // id.
  return `${def}<rect width="16" height="32" fill="${fill}"/>`
}

/** The two halves of a coupon; along the perforation their corners curve in. */
function coupon(part: 'left' | 'right', edge: string, face: string): Sprite {
  // The two paths mirror each other about x = 60: 18 on the left half answers to 102 on the right.
  // Outer corners are arcs of 16 that bulge out. At the perforation the arcs have a radius of 10
  // and the opposite sweep flag, which makes them bite into the paper. Change both paths together,
  // or the halves no longer match.
  const d =
    part === 'left'
      ? 'M18,2H108a10,10 0 0 0 10,10V72a10,10 0 0 0 -10,10H18a16,16 0 0 1 -16,-16V18a16,16 0 0 1 16,-16Z'
      : 'M12,2H102a16,16 0 0 1 16,16V66a16,16 0 0 1 -16,16H12a10,10 0 0 0 -10,-10V12a10,10 0 0 0 10,-10Z'
  // Half of the stroke falls outside the path. The path keeps 2 away from the sides, so a width of
  // 4 reaches exactly to 0 and 120. At the bottom the shadow ends at 82 + 4 + 2 = 88, the full
  // height; a thicker line would be cut off.
  const stroke = `stroke-width="4" stroke-linejoin="round"`
  // The shadow comes first, 4 lower, then the face, then the light. The light starts at 8 on the
  // left half and at 14 on the right, so on both it stays 14 away from the perforation and 8 from
  // the outer side.
  return nine(
    120,
    88,
    26,
    `<path d="${d}" transform="translate(0 4)" fill="${INK}" stroke="${INK}" ${stroke} opacity=".4"/>` +
      `<path d="${d}" fill="${face}" stroke="${edge}" ${stroke}/>` +
      box(part === 'left' ? 8 : 14, 6, 98, 18, 9, '#fff', 'opacity=".7"'),
  )
}

/**
 * The straight upper edge of the drum runs from 12 to 288 at y = 36. The top is an oval around
 * (150, 36) with a half width of 138, so it spans the same 12 to 288 and covers that edge. It must
 * therefore follow the drum in the list.
 */
const podium = figure([
  shape('M12,36V60C12,80,74,90,150,90C226,90,288,80,288,60V36Z', UI.steel, {
    shade: 0,
    light: 0,
    in: hazard(0, 52, 300, 22, '#ffce3a', INK, 15),
  }),
  shape(oval(150, 36, 138, 28), UI.steelLight, { shade: 0, light: 4 }),
  detail('<ellipse cx="150" cy="36" rx="104" ry="19" fill="#fff" opacity=".25"/>'),
])

/**
 * A border has to be wide enough for whatever must not stretch. In `bubble` the tail lies between
 * 34 and 58, and with its outline reaches 62, so the left border is 64; the bottom border of 46
 * starts at 50, above the tail. Entries that stand in for each other, such as `row` and `row-on`
 * or `coupon` and `coupon-on`, share size and borders, so a swap does not shift the layout. In
 * `picture-frame` the even-odd rule turns the inner outline into a hole through which the picture
 * shows.
 */
export const PANELS: Record<string, Sprite> = {
  window: nine(
    160,
    160,
    48,
    plate(160, 160, 34, UI.steel, UI.cream, 5, 12) + rivets([17, 17], [143, 17], [17, 143], [143, 143]),
  ),
  /** A window for rewards and good news. */
  'window-gold': nine(
    160,
    160,
    48,
    plate(160, 160, 34, UI.yellow, UI.cream, 5, 12) + rivets([17, 17], [143, 17], [17, 143], [143, 143]),
  ),
  /** A dark glass box over the scenery. */
  glass: nine(
    80,
    80,
    26,
    box(0, 0, 80, 80, 20, INK, 'opacity=".72"') +
      box(2, 2, 76, 76, 18, 'none', 'stroke="#fff" stroke-opacity=".16" stroke-width="2.5"'),
  ),
  inner: nine(
    80,
    80,
    24,
    box(0, 0, 80, 80, 18, dark(UI.cardDark, 0.12)) +
      box(2.5, 2.5, 75, 75, 16, UI.card) +
      `<path d="M4,26V18A14,14 0 0 1 18,4H62A14,14 0 0 1 76,18V26A14,14 0 0 0 62,10H18A14,14 0 0 0 4,26Z" fill="${UI.cardDark}" opacity=".55"/>`,
  ),
  row: nine(
    120,
    88,
    26,
    box(0, 3, 120, 85, 20, dark(UI.cardDark, 0.3)) +
      box(0, 0, 120, 84, 20, UI.row) +
      box(2, 2, 116, 80, 18, 'none', `stroke="${UI.cardDark}" stroke-width="3"`) +
      box(6, 6, 108, 22, 12, '#fff', 'opacity=".8"'),
  ),
  /** The chosen or own row of a list. */
  'row-on': nine(
    120,
    88,
    26,
    box(0, 3, 120, 85, 20, dark(UI.yellow, 0.4)) +
      box(0, 0, 120, 84, 20, '#fff0b8') +
      box(2, 2, 116, 80, 18, 'none', `stroke="${UI.yellow}" stroke-width="4"`) +
      box(6, 6, 108, 22, 12, '#fff', 'opacity=".7"'),
  ),
  /** What an event offers, and the part of it that is torn off. */
  coupon: coupon('left', UI.cardDark, UI.row),
  stub: coupon('right', UI.cardDark, UI.row),
  'coupon-on': coupon('left', UI.yellow, '#fff0b8'),
  'stub-on': coupon('right', UI.yellow, '#ffe48a'),
  /** A panel for the coupons of an event, for a tint. */
  panel: nine(
    120,
    120,
    40,
    box(0, 0, 120, 120, 30, INK) +
      box(5, 5, 110, 110, 25, '#f2ecf8') +
      box(7, 7, 106, 106, 23, 'none', 'stroke="#fff" stroke-width="3"') +
      box(14, 14, 92, 92, 17, '#d8d0e6') +
      box(14, 14, 92, 10, 8, '#a99cc4', 'opacity=".6"'),
  ),
  /** White, for a tint. */
  card: nine(80, 80, 24, box(0, 0, 80, 80, 18, '#c9c2d2') + box(0, 0, 80, 76, 18, '#fff')),
  title: nine(
    200,
    76,
    [62, 37, 62, 37],
    plate(200, 76, 22, UI.yellow, UI.yellow, 5, 0) +
      box(11, 11, 178, 54, 13, 'none', `stroke="${INK}" stroke-width="3.5"`) +
      bolt(24, 38, 5) +
      bolt(176, 38, 5),
  ),
  'ribbon-red': ribbon(UI.red),
  'ribbon-blue': ribbon(UI.blue),
  'ribbon-green': ribbon(UI.green),
  'ribbon-grey': ribbon(UI.grey),
  /** For a tint. */
  'ribbon-white': ribbon('#ffffff'),
  capsule: nine(
    96,
    44,
    [22, 21, 22, 21],
    box(0, 0, 96, 44, 22, INK) +
      box(4, 4, 88, 36, 18, '#5d4a78') +
      box(4, 4, 88, 16, 9, '#47345f') +
      box(5, 5, 86, 34, 17, 'none', 'stroke="#fff" stroke-opacity=".14" stroke-width="2"'),
  ),
  tag: nine(60, 36, 17, box(0, 0, 60, 36, 14, INK, 'opacity=".62"')),
  input: nine(
    96,
    56,
    20,
    box(0, 0, 96, 56, 16, INK) +
      box(4, 4, 88, 48, 12, UI.row) +
      box(4, 4, 88, 10, 6, UI.cardDark, 'opacity=".5"'),
  ),
  bubble: nine(120, 96, [64, 26, 28, 46], bubble('M34,70H58L38,90Z')),
  /** Three ways to say a line in a dialogue: spoken, shouted, thought. */
  dialogue: nine(160, 160, [48, 48, 48, 48], plate(160, 160, 34, UI.steelLight, '#fffaf0', 5, 8)),
  dialogue01: nine(
    160,
    160,
    [48, 48, 48, 48],
    plate(160, 160, 20, UI.red, '#fff0e2', 5, 8) +
      box(17, 17, 126, 126, 6, 'none', `stroke="${UI.yellow}" stroke-width="5"`),
  ),
  dialogue02: nine(160, 160, [62, 62, 62, 62], plate(160, 160, 60, UI.blue, '#eef8ff', 5, 8)),
  /** Lies over the ends of a list that scrolls on. */
  'shade-top': nine(16, 32, [4, 2, 4, 2], shadeDown(false)),
  'shade-bottom': nine(16, 32, [4, 2, 4, 2], shadeDown(true)),
  separator: nine(
    60,
    8,
    [10, 2, 10, 2],
    box(0, 0, 60, 8, 4, UI.cardDark, 'opacity=".7"') + box(0, 4, 60, 4, 2, '#fff', 'opacity=".7"'),
  ),
  /** A plain white pixel: colour it for shades and bars. */
  white: nine(8, 8, 2, '<rect width="8" height="8" fill="#fff"/>'),
  'nav-bar': nine(
    120,
    132,
    [20, 40, 20, 20],
    `<rect width="120" height="132" fill="${INK}"/><rect y="5" width="120" height="127" fill="${UI.steel}"/>` +
      `<rect y="5" width="120" height="4" fill="#fff" opacity=".35"/><rect y="9" width="120" height="10" fill="${UI.steelLight}"/>` +
      `<rect y="19" width="120" height="3" fill="${UI.steelDark}"/><rect y="96" width="120" height="36" fill="${UI.steelDark}" opacity=".35"/>`,
  ),
  /** Lies over a picture in a window and rounds its corners. */
  'picture-frame': nine(
    80,
    80,
    26,
    `<path d="M0,0H80V80H0Z${rrect(3, 3, 74, 74, 18)}" fill-rule="evenodd" fill="${UI.cream}"/>` +
      box(3, 3, 74, 74, 18, 'none', `stroke="${INK}" stroke-width="5"`) +
      box(7, 7, 66, 66, 14, 'none', 'stroke="#fff" stroke-opacity=".45" stroke-width="3"'),
  ),
  podium: fixed(300, 96, podium),
  shadow: fixed(120, 28, `<ellipse cx="60" cy="14" rx="58" ry="12" fill="${INK}" opacity=".3"/>`),
  /** Flags across the whole screen, for a tint. */
  garland: fixed(720, 120, bunting(-10, 730, 8, 40, ['#ffffff', '#d8cfe4'])),
  /** An empty place in a list. */
  'cell-add': fixed(
    96,
    96,
    box(0, 0, 96, 96, 20, dark(UI.cardDark, 0.35)) +
      box(4, 4, 88, 88, 16, '#e8cca0') +
      line('M48,34V62M34,48H62', '#fff6e0', 8, 0.8),
  ),
}
