/*
 * Builds the pool's sprites once, when the module loads, and collects them in ARENA for the atlas
 * and the fight scenes. Some have a fixed size; the basin and the sign are made with nine, which
 * also takes border widths so that they can stretch. The life ring comes as two sprites of equal
 * size, so that a figure can be drawn between them.
 */
import type { Sprite } from '../../draw/atlas'
import { line } from '../../draw/details'
import {
  dark,
  detail,
  figure,
  INK,
  lite,
  newId,
  oval,
  pole,
  rrect,
  type Shapes,
  shape,
} from '../../draw/draw'
import { UI } from '../../draw/palette'
import { blend, box, fixed, halo, nine, plate } from '../../ui/plates'

/** The pool of the arena and what floats in it. */

const WATER = '#4fd0e6'
const CORAL = '#ff6f55'
const CREAM = '#fffaf0'

/** The pool is the list's panel: a white rim, and water that is darker under the upper edge. */
const basin = () => {
  // blend returns a definition and a fill that refers to it, so rim.def has to be in the same
  // sprite as the box that uses rim.fill.
  const rim = blend('#ffffff', '#ffe2c0')
  // The boxes are nested from the outside in, and each inset leaves a visible edge of the box
  // below it. Horizontally the rounded corners end at 44 for the outline and at 20 + 25 = 45 for
  // the water, within the border of 52, so stretching the middle does not bend them.
  return nine(
    160,
    160,
    52,
    rim.def +
      box(0, 6, 160, 154, 44, INK, 'opacity=".25"') +
      box(0, 0, 160, 154, 44, INK) +
      box(5, 5, 150, 144, 39, rim.fill) +
      box(5, 128, 150, 21, 10, '#e0a878', 'opacity=".35"') +
      box(17, 17, 126, 118, 28, dark('#168a92', 0.25)) +
      box(20, 20, 120, 112, 25, WATER) +
      `<path d="M20,50V45A25,25 0 0 1 45,20H115A25,25 0 0 1 140,45V50A25,25 0 0 0 115,34H45A25,25 0 0 0 20,50Z" fill="#168aa8" opacity=".55"/>`,
  )
}

const rope = (width: number) => {
  // A float starts every 17 units and is 15 wide, which leaves gaps of 2. The rope of 636 gets 37
  // floats, the last from 616 to 631. Colours change after three floats, beginning with coral.
  const floats = Array.from({ length: Math.floor(width / 17) }, (_, i) =>
    shape(rrect(i * 17 + 4, 4, 15, 12, 6), Math.floor(i / 3) % 2 ? '#ffffff' : CORAL, {
      shade: 4,
      light: 2,
      line: 0,
    }),
  )
  return fixed(width, 22, figure([pole(`M0,10H${width}`, '#ffffff', 3), floats], 2.2, '#1f6f8c'))
}

const ripple = fixed(
  640,
  70,
  line('M366,56q14,-8,28,0t28,0t28,0M440,44q14,-8,28,0M560,12q14,-8,28,0t28,0', '#ffffff', 5, 0.38),
)

/** A life ring; somebody looks out of it between its far and its near half. */
function ring(color: string, near: boolean): Sprite {
  const [x, y, rx, ry] = [60, 64, 54, 38]
  // The hole is a second outline in the same path. Under SVG's default fill rule it stays open
  // only while it runs against the direction of the outer oval, so keep the sweep flags at 0.
  const hole = `M${x + 28},${y - 8}A28,13 0 1 0 ${x - 28},${y - 8}A28,13 0 1 0 ${x + 28},${y - 8}Z`
  const stripes = [0, 90, 180, 270]
    .map(
      turn =>
        `<path d="M${x},${y}L${x - 17},${y - 90}H${x + 17}Z" transform="rotate(${turn + 45} ${x} ${y})" fill="#fffaf0"/>`,
    )
    .join('')
  const body = figure(shape(oval(x, y, rx, ry) + hole, color, { shade: 9, light: 4, in: stripes }), 4)
  // whoever sits in it is wrapped in a towel
  const towel = `<ellipse cx="${x}" cy="${y - 7}" rx="29" ry="15" fill="#fff3dc"/><path d="M${x - 29},${y - 7}a29,15 0 0 0 58,0a29,9 0 0 1 -58,0Z" fill="#d8b8a8"/>`
  if (!near)
    return fixed(
      120,
      110,
      `<ellipse cx="60" cy="84" rx="56" ry="20" fill="#168aa8" opacity=".35"/>${body}${towel}`,
    )
  // The near half is the same body again, clipped to what lies below y 57, without shadow or
  // towel. Both halves share one frame size and must be placed at the same spot to line up. A new
  // id keeps this clip path apart from others in the same picture.
  const clip = newId()
  return fixed(
    120,
    110,
    `<clipPath id="${clip}"><rect y="${y - 7}" width="120" height="70"/></clipPath><g clip-path="url(#${clip})">${body}</g>`,
  )
}

/** The player's own row is an air bed. */
function airbed(w: number, h: number): Sprite {
  // Ribs and folds share the start of 110 and the step of 42, so folds run along both sides of a
  // rib: the second rib spans 194 to 236, where folds 2 and 3 lie. The pillow reaches x 114 and,
  // drawn last, covers the start of the pattern.
  const ribs = Array.from(
    { length: Math.ceil(w / 84) },
    (_, i) => `<rect x="${i * 84 + 110}" width="42" height="${h}" fill="#ffd95e"/>`,
  )
  const folds = Array.from({ length: Math.ceil(w / 42) }, (_, i) => `M${110 + i * 42},8V${h - 18}`)
  return fixed(
    w,
    h,
    figure(
      [
        shape(rrect(8, 6, w - 16, h - 18, 30), '#ffe88a', {
          shade: 11,
          light: 5,
          in: ribs.join('') + line(folds.join(''), '#e0a92e', 2.5, 0.5),
        }),
        shape(rrect(8, 6, 106, h - 18, 28), '#ff9a5c', { shade: 11, light: 5 }),
      ],
      4.5,
    ),
  )
}

/** Where a challenger waits: a bathing cabin with its door open. */
function cabin(color: string): Sprite {
  const [w, h] = [212, 300]
  const stripes = Array.from(
    { length: 6 },
    (_, i) => `<rect x="${16 + i * 36}" width="18" height="${h}" fill="${CREAM}"/>`,
  ).join('')
  const wall = shape(`M16,84L106,26L196,84V292H16Z`, color, { shade: 0, light: 0, in: stripes })
  const roof = shape('M106,4L210,72Q212,86,198,88L106,32L14,88Q0,86,2,72Z', dark(color, 0.12), {
    shade: 7,
    light: 4,
  })
  const door = shape('M46,292V134A60,52 0 0 1 166,134V292Z', '#5b4a8c', {
    shade: 0,
    light: 0,
    in: `${halo(106, 168, 92, '#ffd98a', 0.95, 0.05)}<path d="M46,262H166V300H46Z" fill="#c98458"/><path d="M46,262H166V268H46Z" fill="#3b2447" opacity=".3"/>`,
  })
  const frame = detail(
    line('M46,292V134A60,52 0 0 1 166,134V292', CREAM, 7) +
      `<circle cx="106" cy="60" r="11" fill="${CREAM}" stroke="${dark(color, 0.5)}" stroke-width="3"/>`,
  )
  const step = shape(rrect(26, 282, 160, 16, 5), lite('#d98f62', 0.25), { shade: 5 })
  // The roof comes after the wall to hide its peak, and the step comes last to cover the lower
  // edge of the door. The boardwalk centres cabins by half of this width, 106, so a new width has
  // to be carried over there.
  return fixed(w, h, figure([wall, door, frame, roof, step] as Shapes, 4))
}

/**
 * Scenes look sprites up by these keys as plain strings. A wrong key passes the type check and
 * throws where its svg is read.
 */
export const ARENA: Record<string, Sprite> = {
  basin: basin(),
  rope: rope(636),
  ripple,
  'ring-far': ring(CORAL, false),
  'ring-near': ring(CORAL, true),
  airbed: airbed(680, 112),
  cabin0: cabin('#ff7f66'),
  cabin1: cabin('#2fb9bd'),
  cabin2: cabin('#ffbf3a'),
  /** The sign on the roof. */
  sign: nine(
    140,
    96,
    [56, 46, 56, 34],
    `${figure(
      [
        pole('M20,34V5M120,34V5', '#c9d3e4', 5),
        shape('M21,4L46,11L21,19Z', CORAL, { shade: 3, light: 0 }),
        shape('M119,4L94,11L119,19Z', '#ffce3a', { shade: 3, light: 0 }),
      ],
      3.2,
    )}<g transform="translate(0 22)">${plate(140, 74, 18, UI.yellow, '#3a3160', 4.5, 7)}</g>`,
  ),
}
