/*
 * Draws the parts of a bus driver's cab as separate sprites, from the frame of the windscreen to
 * the steering wheel and the plates that hold text. Each sprite is a string of layers in which
 * later ones cover earlier ones. Pictures of one size go through fixed, and plates that must fit
 * other sizes go through nine with the borders that hold their corners. The sprites are built once
 * on loading and gathered under the names by which the atlas knows them.
 */
import type { Sprite } from '../../draw/atlas'
import { line } from '../../draw/details'
import { dark, figure, INK, lite, oval, pole, rrect, shape } from '../../draw/draw'
import { UI } from '../../draw/palette'
import { drawSymbol } from '../../icons/icon'
import { blend, box, fixed, nine } from '../../ui/plates'

/** The driver's cab of the bus: whoever wants to talk steps before the windscreen. */

const TRIM = '#2f9c9e'
const RUBBER = '#4a3a60'

/** Roof, pillars and sill round the glass. */
function windscreen(): Sprite {
  const [w, h] = [240, 240]
  // The glass at inset 0 spans 30 to 210 across and 62 to 210 down. A negative inset makes the
  // outline larger. Callers pass a radius of 58 minus the inset, such as 65 for -7 and 48 for 10,
  // which keeps the outlines parallel round the corners.
  const hole = (inset: number, r: number) =>
    rrect(30 + inset, 62 + inset, w - 60 - 2 * inset, h - 92 - 2 * inset, r)
  const { def, fill } = blend(lite(TRIM, 0.25), TRIM, dark(TRIM, 0.25))
  // Both outlines form one path, and the evenodd rule leaves the inner one empty whichever way the
  // two are drawn. With the default rule the glass could be filled in.
  const ring = (outer: string, inner: string, color: string) =>
    `<path d="${outer}${inner}" fill="${color}" fill-rule="evenodd"/>`
  // The corners reach 30 + 58 = 88 in from the sides and the bottom and 62 + 58 = 120 from the
  // top, so borders of 92 and 124 hold them whole. The ink ring runs from inset -7 to 10 and the
  // rubber from -2 to 5, which leaves 5 of ink on either side and hides the edge of the painted
  // frame at 0.
  return nine(
    w,
    h,
    [92, 124, 92, 92],
    def +
      ring(`M0,0H${w}V${h}H0Z`, hole(0, 58), fill) +
      line(`M0,30H${w}`, dark(TRIM, 0.3), 4, 0.6) +
      line(`M0,34H${w}`, '#fff', 3, 0.25) +
      ring(hole(-7, 65), hole(10, 48), INK) +
      ring(hole(-2, 60), hole(5, 53), RUBBER) +
      `<path d="${hole(-5, 63)}" fill="none" stroke="#fff" stroke-width="2.5" opacity=".25"/>`,
  )
}

/** A rear mirror that shows who sits behind. */
const mirror = fixed(
  320,
  130,
  figure([
    pole('M160,0V40', '#8a94b8', 14),
    shape(rrect(12, 30, 296, 92, 40), UI.steel, { shade: 8, light: 5 }),
  ]) +
    `<path d="${rrect(26, 42, 268, 66, 28)}" fill="#bfe6f2" stroke="${INK}" stroke-width="4"/>` +
    `<path d="M60,44L40,106H70L92,44ZM104,44L84,106H92L112,44Z" fill="#fff" opacity=".55"/>`,
)
/** Lies over the heads in the glass. */
const mirrorRim = fixed(
  320,
  130,
  `<path d="M26,108H294V130H26Z" fill="none"/><path d="${rrect(12, 30, 296, 92, 40)}${rrect(26, 42, 268, 66, 28)}" fill="${UI.steel}" fill-rule="evenodd"/>` +
    `<path d="${rrect(26, 42, 268, 66, 28)}" fill="none" stroke="${INK}" stroke-width="4"/><path d="M46,36H274" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".45"/>`,
)

/**
 * The die is drawn round its own centre, and the dots count from there. The rotation applies
 * before the translation, so x and y stay the centre whatever the turn.
 */
const die = (x: number, y: number, turn: number, dots: [number, number][]) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${figure(
    shape(rrect(-27, -27, 54, 54, 14), '#ff7fa8', {
      shade: 7,
      light: 4,
      in: dots.map(([dx, dy]) => `<circle cx="${dx}" cy="${dy}" r="5.5" fill="#fff"/>`).join(''),
    }),
  )}</g>`
/**
 * The strings come first and end at 96 and 120, a little below the upper edges of the dice, so the
 * dice hide the ends.
 */
const dice = fixed(
  130,
  190,
  line('M65,0L38,96M65,0L92,120', INK, 5) +
    die(38, 112, -12, [
      [-12, -12],
      [0, 0],
      [12, 12],
    ]) +
    die(90, 142, 10, [
      [-12, -12],
      [12, -12],
      [-12, 12],
      [12, 12],
    ]),
)

/** The shelf below the glass, and the radio's panel below it. It runs on to the sides. */
function dashboard(): Sprite {
  const [w, h] = [760, 640]
  // The outline runs 10 past both sides and 20 past the bottom, so that its side and lower edges
  // fall outside the picture and only the upper curve shows.
  const top = `M-10,52C120,14,640,14,770,52V660H-10Z`
  const face = 'M-10,118C120,84,640,84,770,118V660H-10Z'
  // Each point of the seam lies 12 above the matching point of the face's edge, 106 over 118 and
  // 72 over 84. Whoever bends one curve has to bend the other as well.
  const stitches = `<path d="M-10,106C120,72,640,72,770,106" fill="none" stroke="${lite(TRIM, 0.7)}" stroke-width="4" stroke-dasharray="16 12" stroke-linecap="round" opacity=".8"/>`
  return fixed(
    w,
    h,
    figure(shape(top, lite(TRIM, 0.12), { shade: 0, light: 8, in: stitches })) +
      figure(shape(face, dark(TRIM, 0.22), { shade: 0, light: 6, line: 0 }), 3, dark(TRIM, 0.6)),
  )
}

/** It rests on the lower edge of the glass. */
const wiper = fixed(
  300,
  70,
  figure([pole('M14,56L150,24L286,42', '#6c6488', 8), shape(oval(16, 56, 13), UI.steelDark, { shade: 4 })]) +
    line('M150,14L290,32', INK, 9) +
    line('M150,12L290,30', '#8d84a8', 3),
)

/** The small one on the shelf has fallen in love. */
const cactus = fixed(
  120,
  170,
  figure([
    shape('M34,116V66A26,26 0 0 1 86,66V116Z', '#6cba5a', {
      shade: 8,
      light: 5,
      in: line('M48,52V112M60,44V112M72,52V112', '#4d9a48', 3, 0.6),
    }),
    pole('M84,92H92A10,10 0 0 0 102,82V70', '#6cba5a', 15),
    shape('M30,112H90L82,158H38Z', '#ff9a5a', { shade: 8, light: 5 }),
    shape(rrect(24, 104, 72, 18, 7), '#ffb27a', { shade: 4, light: 3 }),
  ]) +
    `<circle cx="50" cy="78" r="5" fill="${INK}"/><circle cx="71" cy="78" r="5" fill="${INK}"/><circle cx="48.500" cy="76" r="1.800" fill="#fff"/><circle cx="69.500" cy="76" r="1.800" fill="#fff"/>` +
    line('M55,87Q60.500,93,66,87', INK, 3.5) +
    '<ellipse cx="42" cy="86" rx="5" ry="3" fill="#ff8aa0"/><ellipse cx="79" cy="86" rx="5" ry="3" fill="#ff8aa0"/>' +
    drawSymbol('fe:cherry-blossom', { x: 62, y: 40, size: 30, line: 3 }),
)

/** A push key of the old radio: an answer. */
function key(): Sprite {
  const { def, fill } = blend('#fffaf0', '#ffe9c4')
  // The brown box ends at 80 and the pale one above it at 70, so a strip of 10 remains below as
  // the thickness of the key.
  return nine(
    96,
    84,
    [30, 34, 30, 34],
    def +
      box(0, 0, 96, 84, 18, INK) +
      box(4, 4, 88, 76, 14, '#c98a4b') +
      box(4, 4, 88, 66, 14, fill) +
      box(9, 8, 78, 12, 7, '#fff', 'opacity=".9"') +
      box(5.5, 5.5, 85, 63, 12.5, 'none', 'stroke="#ffc22e" stroke-width="3" opacity=".9"'),
  )
}

/**
 * The two blue boxes end together at 115 but start at 5 and 9, which leaves a light rim of 4 on
 * top. The corners of the inner well reach at most 36 inwards, less than the border of 40.
 */
const radio = nine(
  120,
  120,
  40,
  box(0, 0, 120, 120, 30, INK) +
    box(5, 5, 110, 110, 25, '#8fa2c8') +
    box(5, 9, 110, 106, 25, UI.steel) +
    box(13, 15, 94, 92, 19, INK) +
    box(16, 19, 88, 86, 17, '#4a3a60'),
)

/** Whoever listens sits at it. */
const wheel = fixed(
  560,
  300,
  figure([
    shape(
      'M280,8A272,272 0 0 1 552,280V300H498V280A218,218 0 0 0 62,280V300H8V280A272,272 0 0 1 280,8Z',
      RUBBER,
      {
        shade: 0,
        light: 8,
        in: `<path d="M180,0H250V80H160ZM310,0H380L400,80H310Z" fill="${UI.yellow}"/>`,
      },
    ),
    shape('M60,262C140,232,190,222,200,196A84,84 0 0 1 360,196C370,222,420,232,500,262V310H60Z', UI.steel, {
      shade: 0,
      light: 7,
    }),
    shape(oval(280, 226, 58), UI.red, { shade: 9, light: 5 }),
  ]) + drawSymbol('fe:postal-horn', { x: 280, y: 224, size: 66, line: 3 }),
)

/** There is more to hear. */
const more = fixed(44, 40, figure(shape('M6,8H38L22,32Z', UI.yellow, { shade: 6, light: 3 }), 4.5))

/** Joins the speaker's words to his mouth. */
const tail = fixed(
  80,
  64,
  `<path d="M8,54L44,8L68,54" fill="${INK}" stroke="${INK}" stroke-width="9" stroke-linejoin="round"/><path d="M12.500,64V56L43.500,16L64,56V64Z" fill="#fffdf6"/>`,
)
/**
 * The face ends 6 above the darker box, which gives the bubble a lower edge. It has the same fill
 * as the tail, so the two look like one piece where they meet.
 */
const speech = nine(
  120,
  110,
  36,
  box(0, 4, 120, 106, 30, INK, 'opacity=".4"') +
    box(0, 0, 120, 106, 30, INK) +
    box(5, 5, 110, 96, 25, '#e9dcc8') +
    box(5, 5, 110, 90, 25, '#fffdf6'),
)

/**
 * The mirror and its rim share the frame of 320 by 130 and the same two outlines. Laid on the same
 * spot they match, with room for heads between them; a change to one outline belongs in both.
 */
export const CAB: Record<string, Sprite> = {
  windscreen: windscreen(),
  mirror,
  'mirror-rim': mirrorRim,
  dice,
  dashboard: dashboard(),
  wiper,
  cactus,
  key: key(),
  radio,
  wheel,
  tail,
  speech,
  more,
}
