/*
 * Builds the eye pictures for a given look and holds the mouths. Each eye is drawn round its own
 * origin together with its brow, and `eyeParts` then moves it to its side of the face and files it
 * under a slot name. Mouths are constant strings already in head coordinates, near (27, -18):
 * MOUTH is chosen by form for the resting slot, and MOUTHS is keyed by slot name and shared by
 * everyone.
 */
import { glint, line } from '../../draw/details'
import { dark, figure, mix, rrect, shape } from '../../draw/draw'
import type { Look } from './look'

const DARK = '#2b1838'
/**
 * Order matters as well as content: `eyeParts` uses the index to decide which way an angry brow
 * slopes. The far eye is narrowed because the head is turned.
 */
const SIDES = [
  { name: '右', x: 8, y: -44, narrow: 1 }, // the person's right eye is the near one
  { name: '左', x: 42, y: -44, narrow: 0.84 },
]

interface EyeShape {
  /**
   * Draws round (0, 0) without the brow. It gets the whole look since some forms need the skin
   * colour for a lid besides the eye colour.
   */
  open: (look: Look) => string
  /** Height of the brow; wide eyes push it up. */
  brow: number
}
/**
 * The coloured ellipse sits low and the pupil covers its upper part, so the top of the eye stays
 * dark. With ry 13 the colour is centred at 4.55 and reaches 12.09, which leaves a thin dark rim
 * below.
 */
const iris = (color: string, rx: number, ry: number, dy = 0) =>
  `<ellipse cy="${dy}" rx="${rx}" ry="${ry}" fill="${DARK}"/>` +
  `<ellipse cy="${dy + ry * 0.35}" rx="${rx * 0.74}" ry="${ry * 0.58}" fill="${color}"/>` +
  `<ellipse cy="${dy + ry * 0.08}" rx="${rx * 0.47}" ry="${ry * 0.46}" fill="${DARK}"/>`

const EYES = {
  round: {
    brow: 0,
    open: look =>
      iris(look.eyes, 9.5, 13) +
      glint(-3, -5, 3.6, 4.5) +
      glint(3.6, 5.5, 1.8, 2) +
      line('M-11,-8Q0,-19,11.5,-8', DARK, 4.2),
  },
  lashes: {
    brow: -2,
    open: look =>
      iris(look.eyes, 10, 13.5) +
      glint(-3, -5, 4, 5) +
      glint(4, 6, 2.2, 2.4) +
      line('M-13,-5Q-8,-16,2,-16Q10,-15,13,-9', DARK, 4.6) +
      line('M-12,-7L-18,-12M-9,-11L-13,-17', DARK, 3),
  },
  sleepy: {
    brow: 1,
    // A skin-coloured lid hides everything above y -1, so it must follow the iris, which spans y
    // -9 to 13. The glint begins right at the lid's edge and stays whole.
    open: look =>
      iris(look.eyes, 9.5, 11, 2) +
      glint(-3, 2, 3, 3) +
      `<path d="M-14,-1H14V-18H-14Z" fill="${look.skin}"/>${line('M-13,-1Q0,-5,13,-1', DARK, 4.6)}`,
  },
  button: {
    brow: 4,
    open: () => `<ellipse rx="7" ry="9.5" fill="${DARK}"/>${glint(-2, -3.5, 2.4, 3)}`,
  },
  sharp: {
    brow: 2,
    // `iris` can shift only vertically, so a group moves it 2 units to the right, in the direction
    // of the gaze.
    open: look =>
      `<path d="M-14,-1C-8,-11,6,-12,14,-5C11,8,-8,9,-14,-1Z" fill="#fff"/><g transform="translate(2 -1)">${iris(look.eyes, 6.8, 8.5)}</g>` +
      glint(0, -4, 2.4, 2.8) +
      line('M-15,0C-8,-11,6,-13,15,-6', DARK, 4.6),
  },
  wide: {
    brow: -3,
    open: look =>
      `<ellipse rx="12.5" ry="13.5" fill="#fff" stroke="${DARK}" stroke-width="3.6"/><g transform="translate(2 1)">${iris(look.eyes, 6.4, 7.4)}</g>` +
      glint(0, -3, 2.4, 2.8),
  },
  happy: {
    brow: 3,
    open: () => line('M-12,4Q-1,-13,11,4', DARK, 5),
  },
  almond: {
    brow: 3,
    open: look =>
      iris(look.eyes, 8.4, 9, 1) + glint(-2.6, -2, 2.8, 3.2) + line('M-12,0Q-3,-12,8,-8L15,-12', DARK, 4.8),
  },
} satisfies Record<string, EyeShape>
export type EyeForm = keyof typeof EYES

/**
 * Replaces every eye form with the same shape, keeping just the eye and skin colours. With slant
 * -1 the lid falls from (-12, -13) to (12, -4); 1 mirrors it. The skin patch hides the iris above
 * that line, and the thick brow covers the seam.
 */
const angry = (look: Look, slant: 1 | -1) =>
  iris(look.eyes, 9.5, 11, 2) +
  glint(-3, 0, 3, 3) +
  `<path d="M${-12 * slant},-4L${12 * slant},-13V-17H${-12 * slant}Z" fill="${look.skin}"/>` +
  line(`M${-12 * slant},-4L${11 * slant},-13`, DARK, 5.5)

/** The eight eye slots: open, shut, angry and knocked out, right and left. */
export function eyeParts(look: Look): Record<string, string> {
  const { open, brow } = EYES[look.eye]
  const browLine = (d: string) => line(d, dark(look.hairColor, 0.4), look.bushy ? 8 : 4.5)
  const parts: Record<string, string> = {}
  for (const [i, { name, x, y, narrow }] of SIDES.entries()) {
    // Scaling applies before the move, so the eye narrows about its own centre: x 10 on the far
    // side lands at 10 × 0.84 + 42 = 50.4.
    const place = (svg: string) => `<g transform="translate(${x} ${y}) scale(${narrow} 1)">${svg}</g>`
    // `brow` shifts the whole arc, and negative is up: `wide` with -3 starts at y -25, `happy`
    // with 3 at y -19.
    parts[`pifu${name}眼`] = place(open(look) + browLine(`M-10,${brow - 22}Q0,${brow - 28},10,${brow - 23}`))
    // Shut eyes look alike for all forms, with the brow at a fixed height.
    parts[`pifu${name}眼闭`] = place(line('M-10,0Q0,9,10,0', DARK, 4.4) + browLine('M-10,-20Q0,-25,10,-21'))
    // The near eye gets -1 and the far one 1, so both brows drop towards the nose.
    parts[`pifu${name}眼气`] = place(angry(look, i ? 1 : -1))
    // The slot names are not built uniformly: here the state comes before the last character, not
    // after it.
    parts[`pifu${name}死眼`] = place(line('M-8,-8L8,8M8,-8L-8,8', DARK, 5))
  }
  return parts
}

const LIP = '#5a2438'
/**
 * Also used by `gap`, where the line is drawn after the two teeth and crosses them near y -16.
 */
const SMILE = 'M17,-20Q27,-11,36,-21'

/** A mouth at rest. */
export const MOUTH = {
  smile: line(SMILE, LIP, 4),
  smirk: line('M18,-16Q32,-12,40,-25', LIP, 4),
  flat: line('M19,-17Q27,-19,36,-18', LIP, 4),
  pout: line('M21,-15Q27,-22,33,-15', LIP, 4),
  grin: figure(
    shape('M13,-25Q27,-21,40,-26Q39,-9,27,-9Q15,-9,13,-25Z', '#fff', {
      shade: 3,
      light: 0,
      in: line('M14,-17Q27,-14,40,-18', '#b9a9c4', 2),
    }),
    1.8,
  ),
  gap:
    figure([shape(rrect(21, -19, 6, 9, 2), '#fff'), shape(rrect(28, -19, 6, 9, 2), '#fff')], 1.5) +
    line(SMILE, LIP, 4),
  fang:
    `<path d="M27,-15L38,-19L34,-5Z" fill="#fff" stroke="${LIP}" stroke-width="1.6"/>` +
    line('M15,-20Q28,-11,40,-22', LIP, 4),
  lips: figure(
    shape('M17,-19Q22,-25,27,-21Q32,-25,37,-20Q28,-8,17,-19Z', '#e0506a', {
      shade: 2,
      in: line('M18,-19Q27,-16,36,-20', '#8a2a44', 2),
    }),
    1.2,
  ),
}
export type MouthForm = keyof typeof MOUTH

/** The other mouth slots, the same for all people. */
export const MOUTHS: Record<string, string> = {
  pifu嘴大: figure(
    shape('M12,-26Q27,-30,42,-26Q40,-6,27,-6Q14,-6,12,-26Z', '#7a1f3a', {
      shade: 0,
      light: 0,
      in: '<ellipse cx="27" cy="-7" rx="10" ry="7" fill="#ff7d8a"/><path d="M10,-30H44V-22Q27,-19,10,-22Z" fill="#fff"/>',
    }),
    1.5,
  ),
  pifu嘴咬: figure(
    shape(rrect(14, -26, 26, 13, 5), '#fff', {
      shade: 3,
      in: line('M14,-19.5H40M22,-26V-13M31,-26V-13', '#b9a9c4', 2),
    }),
    2,
  ),
  pifu嘴中:
    '<ellipse cx="27" cy="-18" rx="6" ry="7" fill="#7a1f3a" stroke="#5a2438" stroke-width="2.5"/><ellipse cx="27" cy="-14" rx="4" ry="3" fill="#ff7d8a"/>',
  pifu嘴死: `${line('M13,-18Q19,-25,25,-18T38,-18', '#5a2438', 4)}<path d="M26,-16Q27,-4,33,-6Q38,-8,36,-18Z" fill="#ff7d8a" stroke="#5a2438" stroke-width="2"/>`,
}

/**
 * Mixing from the skin keeps the cheeks in tune with any skin colour.
 */
export const blush = (skin: string) => mix(skin, '#ff5a5a', 0.42)
