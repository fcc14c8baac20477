/*
 * Builds the sprites of a television screen as SVG strings: the cabinet, the tube over the
 * picture, things that stand on top, keys, trays, calendar leaves and cards. Each drawing stacks
 * boxes and paths from back to front, so a later one covers an earlier one. nine() takes drawings
 * with insets for parts that have to stretch, while fixed() takes those of one size. They all meet
 * in SET, where the colours of COLORS also become part of the sprite names.
 */
import { bolt, glint, line } from '../../draw/details'
import { dark, figure, INK, lite, oval, pole, randoms, rrect, shape } from '../../draw/draw'
import { UI } from '../../draw/palette'
import { drawSymbol } from '../../icons/icon'
import { blend, box, fixed, nine } from '../../ui/plates'

/** The old television: one set, a colour for each channel. */

const COLORS = {
  coral: '#f4785c',
  blue: '#4a8fe8',
  pink: '#f27aa8',
  green: '#5fbf6a',
  violet: '#8f74e0',
  gold: '#f2b13a',
  teal: '#36b5b0',
  orange: '#f28b3c',
}

/**
 * The cabinet is four nested boxes: the outline, a darker base, the lit face and a thin gleam.
 * Base and face start at the same corner, but the face is 143 high and the base 150, so a lip of 7
 * units stays visible below. The radii shrink with the inset (44 at the edge, 39 at 5) to keep the
 * rim evenly wide round the corners. The inset of 56 exceeds the largest radius, so the curves
 * stay out of the parts that stretch.
 */
function body(color: string) {
  // The paint has two halves: def goes into the markup itself, and fill goes into the box that
  // uses it.
  const paint = blend(lite(color, 0.22), color, dark(color, 0.1))
  return nine(
    160,
    160,
    56,
    paint.def +
      box(0, 0, 160, 160, 44, INK) +
      box(5, 5, 150, 150, 39, dark(color, 0.34)) +
      box(5, 5, 150, 143, 39, paint.fill) +
      box(7.5, 7.5, 145, 138, 37, 'none', 'stroke="#fff" stroke-opacity=".45" stroke-width="3"'),
  )
}

/** Lies over the picture: its frame, the shadow of the frame and a gleam in the corner. */
const tube = nine(
  160,
  160,
  60,
  `<path d="M-4,-4H164V164H-4Z${rrect(14, 14, 132, 132, 30)}" fill-rule="evenodd" fill="none"/>` +
    `<path d="${rrect(0, 0, 160, 160, 40)}${rrect(14, 14, 132, 132, 30)}" fill-rule="evenodd" fill="${INK}"/>` +
    `<path d="${rrect(4, 4, 152, 152, 36)}${rrect(10, 10, 140, 140, 32)}" fill-rule="evenodd" fill="#6a5684"/>` +
    `<path d="${rrect(14, 14, 132, 132, 30)}${rrect(14, 22, 132, 126, 30)}" fill-rule="evenodd" fill="${INK}" opacity=".22"/>` +
    line('M26,58V46Q26,27,46,26H56', '#fff', 6, 0.75),
)

/** A leaf of the calendar with a strip for the day. */
const leaf = (strip: string, paper: string, rim: string, edge = 3) =>
  nine(
    100,
    100,
    [20, 36, 20, 22],
    box(0, 4, 100, 96, 16, dark(rim, 0.32)) +
      box(0, 0, 100, 95, 16, rim) +
      box(edge, edge, 100 - 2 * edge, 95 - 2 * edge, 16 - edge, paper) +
      `<path d="M${edge},30V16A${16 - edge},${16 - edge} 0 0 1 16,${edge}H84A${16 - edge},${16 - edge} 0 0 1 ${100 - edge},16V30Z" fill="${strip}"/>` +
      `<path d="M16,${edge + 2}H84" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".4"/>` +
      `<g fill="${dark(strip, 0.5)}"><circle cx="13" cy="16" r="4.5"/><circle cx="87" cy="16" r="4.5"/></g>`,
  )

/** A plastic card with a stripe for the name. */
const card = (color: string) =>
  nine(
    120,
    120,
    [54, 40, 34, 40],
    box(0, 0, 120, 120, 22, INK) +
      box(4, 4, 112, 112, 18, dark(color, 0.25)) +
      box(4, 4, 112, 106, 18, lite(color, 0.72)) +
      `<path d="M4,52V22A18,18 0 0 1 22,4H98A18,18 0 0 1 116,22V52Z" fill="${color}"/><path d="M18,9H102" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".5"/>`,
  )

/**
 * The rods end at y 94, behind the dome, whose curve peaks at about y 86, so their feet don't
 * show. The dome comes after them in the list for that reason, and its flat side lies on the lower
 * edge at 104, where the aerial meets the set.
 */
const ears = fixed(
  140,
  104,
  figure([
    pole('M62,94L16,20', '#aab8d2', 6),
    pole('M78,94L124,26', '#aab8d2', 6),
    shape(oval(16, 18, 9), '#f25a48', { shade: 3 }),
    shape(oval(124, 24, 9), '#f25a48', { shade: 3 }),
    shape('M36,104C36,80,104,80,104,104Z', UI.steel, { shade: 4 }),
  ]),
)

/** What stands on the set; tall phones have room for it. */
const top = fixed(
  660,
  120,
  drawSymbol('fe:potted-plant', { x: 46, y: 76, size: 84, line: 3.6 }) +
    drawSymbol('fe:black-cat', { x: 140, y: 72, size: 96, line: 3.6 }) +
    drawSymbol('fe:radio', { x: 400, y: 84, size: 82, line: 3.6 }) +
    drawSymbol('own:cone', { x: 508, y: 76, size: 84, color: '#ff8a2b', line: 3.6 }) +
    drawSymbol('fe:cactus', { x: 610, y: 80, size: 76, line: 3.6 }),
)

/** What shows between two channels. */
function snow(): string {
  // One generator feeds all dots, with four calls for each: x, y, width and shade. An extra call
  // in between would hand different numbers to each dot that follows.
  const random = randoms(8)
  const dots = Array.from({ length: 420 }, () => {
    // Only the starting corner is held within 176 by 88. A dot that starts at 174 and is 6 wide
    // ends at 180, past the edge of the picture.
    const [x, y, w] = [random() * 176, random() * 88, 2 + random() * 9]
    return `<rect x="${x.toFixed(1)}" y="${y.toFixed(1)}" width="${w.toFixed(1)}" height="3" fill="${random() < 0.5 ? '#fff' : '#5a5070'}"/>`
  })
  // The grey ground has to come first. The 420 dots average about 6.5 by 3 units, which covers
  // roughly half of the area at most, so grey stays visible as a third tone.
  return `<rect width="176" height="88" fill="#a9a3ba"/>${dots.join('')}`
}

/**
 * A new entry in COLORS brings its own body sprite: coral becomes body-coral. Cards are made just
 * for the four names listed, and "as const" keeps those names literal so that COLORS[name]
 * type-checks. Since spreads and plain keys share one object, a later key of the same name would
 * replace an earlier one. The current leaf has a rim of 5 instead of 3, so its inner corner radius
 * drops from 13 to 11.
 */
export const SET = {
  ...Object.fromEntries(Object.entries(COLORS).map(([name, color]) => [`body-${name}`, body(color)])),
  snow: fixed(176, 88, snow()),
  tube,
  ears,
  top,
  /** The keys below the picture choose the channel. */
  key: nine(
    80,
    80,
    26,
    box(0, 0, 80, 80, 20, INK) +
      box(4, 4, 72, 72, 16, dark(UI.cardDark, 0.16)) +
      box(4, 4, 72, 65, 16, UI.cream) +
      box(9, 8, 62, 12, 8, '#fff', 'opacity=".7"'),
  ),
  'key-on': nine(
    80,
    80,
    26,
    box(0, 0, 80, 80, 20, INK) +
      box(4, 4, 72, 72, 16, dark(UI.yellow, 0.3)) +
      box(4, 4, 72, 66, 16, UI.yellow) +
      box(9, 8, 62, 16, 9, '#fff', 'opacity=".45"'),
  ),
  /** What the cabinet holds below the picture. */
  tray: nine(
    80,
    80,
    30,
    box(0, 0, 80, 80, 28, INK) +
      box(4, 4, 72, 72, 24, UI.cream) +
      box(4, 4, 72, 12, 10, UI.cardDark, 'opacity=".4"'),
  ),
  /** The name of the programme, across the lower edge of the picture. */
  caption: nine(
    120,
    74,
    [30, 42, 30, 28],
    `<path d="M16,0H120L104,74H0Z" fill="${INK}"/><path d="M19.5,4.5H114.5L101,69.5H5.5Z" fill="#fffaf0"/>` +
      `<path d="M19.5,4.5H114.5L107,41H12Z" fill="${UI.red}"/><path d="M19.5,4.5H114.5L113,12H18Z" fill="#fff" opacity=".35"/>`,
  ),
  /** Holds the main button of a page; what scrolls goes below it. */
  foot: nine(
    80,
    80,
    [30, 24, 30, 30],
    `<path d="M0,0H80V14H0Z" fill="${INK}" opacity=".12"/><path d="M0,10H80V50A26,26 0 0 1 54,76H26A26,26 0 0 1 0,50Z" fill="${UI.card}"/>` +
      `<path d="M0,10H80V14H0Z" fill="${UI.cardDark}"/><path d="M0,14H80V17H0Z" fill="#fff" opacity=".6"/>`,
  ),
  'leaf-past': leaf('#cdb892', '#efe0bd', '#d3bd92'),
  'leaf-now': leaf('#f4785c', '#fff3b8', '#ffb01e', 5),
  'leaf-next': leaf('#5fa9ec', '#fffaf0', '#c9b48e'),
  ...Object.fromEntries(
    (['green', 'blue', 'violet', 'gold'] as const).map(name => [`card-${name}`, card(COLORS[name])]),
  ),
  'score-board': nine(
    160,
    120,
    40,
    box(0, 0, 160, 120, 22, INK) +
      box(5, 5, 150, 110, 18, UI.steelLight) +
      box(14, 14, 132, 92, 11, INK) +
      box(17, 17, 126, 86, 9, '#43305e') +
      [10, 150].flatMap(x => [10, 110].map(y => bolt(x, y, 3.5))).join('') +
      glint(32, 26, 10, 3, 0, 0.3),
  ),
}
