/*
 * Draws the frames that items, gear, partners and fragments lie in, coloured by grade. Each
 * function takes a grade that counts from 1, looks up its colour, derives lighter and darker tones
 * from it and stacks them into one SVG picture. Square cells and partner cards share the same lit
 * face, while gear and fragments bring their own outline and glow. The functions are used directly
 * for frames with names fixed by the game, and the table at the end offers the square cells by
 * colour name for the kit.
 */
import type { Sprite } from '../draw/atlas'
import { bolt, line } from '../draw/details'
import { dark, figure, INK, lite, mix, newId, rrect, shape } from '../draw/draw'
import { GRADE, GRADE_COLORS } from '../draw/palette'
import { blend, box, fixed, nine, plate } from './plates'

/** A lit face in the grade's own hue. */
function face(color: string, x: number, y: number, w: number, h: number, r: number): string {
  // The fill finds its gradient by id, so every face takes a new one; with a shared id, faces in
  // the same SVG document could pick up each other's colours. The white gloss is cut off by a
  // slanting line from 74% of the height on the left edge to 78% of the width on the top edge.
  const light = newId()
  return (
    `<radialGradient id="${light}" cx=".5" cy=".42" r=".62"><stop stop-color="${lite(color, 0.82)}"/><stop offset="1" stop-color="${mix(color, '#ffffff', 0.16)}"/></radialGradient>` +
    box(x, y, w, h, r, `url(#${light})`) +
    `<path d="M${x},${y + h * 0.74}V${y + r}A${r},${r} 0 0 1 ${x + r},${y}H${x + w * 0.78}Z" fill="#fff" opacity=".22"/>` +
    box(x, y, w, h, r, 'none', `stroke="${dark(color, 0.3)}" stroke-opacity=".5" stroke-width="2"`)
  )
}

/** Red and gold things have pale clasps at the corners. */
const clasps = (color: string) =>
  [0, 90, 180, 270]
    .map(turn => {
      // One bracket for the upper left corner, turned by quarter turns about (48, 48). It fits
      // only a canvas of 96 by 96, whose middle that is. The ink line is 12 wide and the pale one
      // 6.5, so 2.75 of ink shows on each side.
      const d = 'M7,27V21A14,14 0 0 1 21,7H27'
      return `<g transform="rotate(${turn} 48 48)">${line(d, INK, 12)}${line(d, lite(color, 0.62), 6.5)}</g>`
    })
    .join('')

/**
 * Counted from 1 and inclusive: grade 6 and those above it get clasps on item cells and pale gold
 * rivets on gear cells.
 */
const FIRST_CLASPED_GRADE = 6

/** The square frame of any item. */
export const itemCell = (grade: number): Sprite => {
  // Grades start at 1 and the colours at index 0, hence the minus one; a grade of 0 would find no
  // colour. The clasps come last, so that they lie over both the plate and the face.
  const color = GRADE_COLORS[grade - 1]
  const frame = plate(96, 96, 20, color, mix(color, '#fffaf0', 0.5), 4, 6) + face(color, 10, 10, 76, 76, 11)
  return fixed(96, 96, frame + (grade >= FIRST_CLASPED_GRADE ? clasps(color) : ''))
}

/** Equipment lies in a riveted frame with cut corners. */
export const gearCell = (grade: number): Sprite => {
  const color = GRADE_COLORS[grade - 1]
  // Builds a square with its corners cut off. With inset 4 and corner 15 the edges lie at 4 and
  // 92, and the top one runs from x 19 to x 77 before the slope goes down to (92, 19).
  const octagon = (inset: number, corner: number) => {
    const [a, b] = [inset, 96 - inset]
    return `M${a + corner},${a}H${b - corner}L${b},${a + corner}V${b - corner}L${b - corner},${b}H${a + corner}L${a},${b - corner}V${a + corner}Z`
  }
  const light = newId()
  const inside =
    `<radialGradient id="${light}" cx=".5" cy=".42" r=".62"><stop stop-color="${lite(color, 0.82)}"/><stop offset="1" stop-color="${mix(color, '#ffffff', 0.1)}"/></radialGradient>` +
    `<path d="${octagon(12, 13)}" fill="url(#${light})" stroke="${dark(color, 0.45)}" stroke-width="3"/>`
  // The rivets sit 17 from each edge, on the coloured rim: at (17, 17) the sum of x and y is 34,
  // between the outer cut at 23 and the inner one at 37. Changing the insets or corners of the
  // octagons means moving them as well.
  const rivets = [
    [17, 17],
    [79, 17],
    [17, 79],
    [79, 79],
  ].map(([x, y]) => bolt(x, y, 4.6, grade >= FIRST_CLASPED_GRADE ? '#fff0b8' : '#dfe6f3'))
  return fixed(
    96,
    96,
    figure(shape(octagon(4, 15), color, { shade: 5, line: 0, in: inside }), 4) + rivets.join(''),
  )
}

/** The tall card of a partner: room for the figure, a dark strip for the name below. */
export const partnerCard = (grade: number): Sprite => {
  const color = GRADE_COLORS[grade - 1]
  // The strip fills the foot of the face, from y 126 to y 158, where the face ends because it
  // starts at 10 and is 148 high. Its lower corners use the face's radius of 13, so they don't
  // stick out.
  const strip = blend(dark(color, 0.35), dark(color, 0.5))
  return fixed(
    120,
    168,
    plate(120, 168, 22, color, color, 4, 6) +
      face(color, 10, 10, 100, 148, 13) +
      strip.def +
      `<path d="M10,126H110V145A13,13 0 0 1 97,158H23A13,13 0 0 1 10,145Z" fill="${strip.fill}"/><path d="M10,126H110" stroke="#fff" stroke-opacity=".5" stroke-width="2.5"/>`,
  )
}

/**
 * The body is a square from 14 to 82. The curves bulge outwards at the top and right, to y 5 and x
 * 91, and inwards at the bottom and left.
 */
const PUZZLE =
  'M14,14H36C30,2,66,2,60,14H82V36C94,30,94,66,82,60V82H60C66,70,30,70,36,82H14V60C26,66,26,30,14,36Z'

/** Fragments lie on a puzzle piece. */
export const fragmentCell = (grade: number): Sprite => {
  const color = GRADE_COLORS[grade - 1]
  const light = newId()
  const inside = `<radialGradient id="${light}" cx=".5" cy=".45" r=".5"><stop stop-color="${lite(color, 0.8)}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient><rect width="96" height="96" fill="url(#${light})"/>`
  return fixed(96, 96, figure(shape(PUZZLE, color, { shade: 7, light: 4, line: 0, in: inside }), 4.5))
}

/**
 * The position of a name in GRADE decides its grade, so the order there must match that of
 * GRADE_COLORS. In 'cell-on' the ink stroke covers 0 to 12 from the edge and the yellow one 3 to
 * 9, which leaves 3 of ink on both sides of the ring.
 */
export const CELLS: Record<string, Sprite> = {
  /** The cells by colour, for layouts that always show the same grade. */
  ...Object.fromEntries(Object.keys(GRADE).map((name, i) => [`cell-${name}`, itemCell(i + 1)])),
  /** Lies round the chosen cell. */
  'cell-on': nine(
    110,
    110,
    32,
    `<path d="${rrect(6, 6, 98, 98, 24)}" fill="none" stroke="${INK}" stroke-width="12"/>` +
      `<path d="${rrect(6, 6, 98, 98, 24)}" fill="none" stroke="#ffe45a" stroke-width="6"/>`,
  ),
}
