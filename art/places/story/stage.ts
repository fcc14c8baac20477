/*
 * Draws the cardboard theatre itself: the front with its curtain, the sheets for title and story,
 * the hanging lights, the parcel and smaller pieces. Shapes are built as SVG text, joined from
 * back to front, and wrapped by fixed or, where the picture must stretch, by nine. Both tables at
 * the end call their functions while the module loads, so constants and arrow functions must be
 * defined above them. Patterns, gradients and clips get a new id on every call, because several of
 * them end up in one picture and are found by id.
 */
import type { Sprite } from '../../draw/atlas'
import { glint, line, tape } from '../../draw/details'
import { dark, figure, INK, lite, newId, oval, pole, rrect, shape, star } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { fixed, nine } from '../../ui/plates'
import { cutOut } from './paper'

/** The theatre: a cardboard box with a tea towel for a curtain. */

const BOARD = '#dca66c'
const CLOTH = '#f2604f'

/** A tea towel in checks. */
function checks(): { def: string; fill: string } {
  // The front holds three cloths, each with its own pattern. The two half-tile bands are partly
  // transparent, so the square where they cross turns out darker, as in woven checks.
  const id = newId()
  return {
    def: `<pattern id="${id}" width="36" height="36" patternUnits="userSpaceOnUse"><rect width="36" height="36" fill="#fff6e6"/><rect width="18" height="36" fill="${CLOTH}" opacity=".55"/><rect width="36" height="18" fill="${CLOTH}" opacity=".55"/></pattern>`,
    fill: `url(#${id})`,
  }
}

/**
 * Paints a shadow 9 lower, then an outline, then the checked fill with the folds. The stroke of 9
 * is centred on the edge and the fill covers its inner half, so 4.5 of it shows. Folds may run
 * past the cloth, since the clip cuts them off.
 */
function cloth(d: string, folds: string): string {
  const { def, fill } = checks()
  const clip = newId()
  return (
    `${def}<path d="${d}" transform="translate(0 9)" fill="${INK}" opacity=".3"/>` +
    `<path d="${d}" fill="${INK}" stroke="${INK}" stroke-width="9" stroke-linejoin="round"/>` +
    `<clipPath id="${clip}"><path d="${d}"/></clipPath><g clip-path="url(#${clip})"><path d="${d}" fill="${fill}"/>${folds}</g>`
  )
}

/**
 * The peg is drawn round (0, 0), so it turns about its own middle and x, y name that middle.
 */
const peg = (x: number, y: number, turn: number, color: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${figure(shape(rrect(-8, -24, 16, 48, 5), color, { shade: 5, light: 3, in: '<path d="M-8,-2H8M0,6V26" stroke="#3b2447" stroke-width="3" opacity=".45"/>' }), 3.6)}</g>`

/** The upper part and the sides, which stretch downwards. */
function front(): Sprite {
  const [w, h, side] = [720, 470, 26]
  const fade = newId()
  // A shadow 70 wide that fades from x1 to x2. On the left it runs from 26 to 96, on the right
  // from 694 back to 624, so the dark end lies at the cardboard on both sides. The coordinates are
  // those of the picture, not of the rectangle.
  const shade = (x1: number, x2: number, x: number) => {
    const id = newId()
    return `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x1}" x2="${x2}" y1="0" y2="0"><stop stop-color="#3b1f58" stop-opacity=".5"/><stop offset="1" stop-color="#3b1f58" stop-opacity="0"/></linearGradient><rect x="${x}" y="90" width="70" height="${h}" fill="url(#${id})"/>`
  }
  // the other way round, so that it stays open
  const hole = `M${w - side},${h + 20}V112Q${w - side},92,${w - side - 20},92H${side + 20}Q${side},92,${side},112V${h + 20}Z`
  // Board and opening share one path; under the default fill rule of SVG their opposite directions
  // cancel out inside the opening. The outer edge lies 20 beyond the picture, which keeps its
  // outline out of sight.
  const board = shape(`M-20,-20H${w + 20}V${h + 20}H-20Z${hole}`, BOARD, { shade: 0, light: 0, line: 0 })
  // the towel hangs in five bows, and gathers at both sides
  const bows = Array.from({ length: 5 }, (_, i) => `q${-72},${i % 2 ? 58 : 66},${-144},0`).join('')
  // Five bows of 144 make exactly 720, which brings the hem back to x = 0 before the path closes.
  // A curve dips half as far as its control point: 66 takes the hem from 118 to 151, and 58 to
  // 147.
  const valance = `M0,74H720V118${bows}Z`
  const folds = Array.from(
    { length: 16 },
    (_, i) =>
      `<path d="M${i * 48 - 6},70q10,40,${i % 2 ? 2 : -4},100" stroke="#8a2340" stroke-width="${i % 3 ? 6 : 10}" opacity=".18" fill="none"/>`,
  ).join('')
  // Draws one side curtain with its band. All x values are written for the left side, and the
  // helper mirrors them for the right one: 96 becomes 624.
  const drape = (way: number) => {
    const x = (value: number) => (way > 0 ? value : w - value)
    const d = `M${x(0)},90H${x(96)}Q${x(98)},250,${x(38)},352Q${x(64)},392,${x(58)},440L${x(0)},446Z`
    // The creases gather as the cloth does: the one that starts at x = 80 comes in to 29.2 at the
    // band, inside the cloth's edge at 38. They end at 450, just past the hem, where the clip
    // trims them.
    const creases = [18, 38, 60, 80]
      .map(
        at =>
          `<path d="M${x(at)},90Q${x(at + 4)},250,${x(at * 0.34 + 2)},350Q${x(at * 0.55)},390,${x(at * 0.5)},450" stroke="#8a2340" stroke-width="6" opacity=".2" fill="none"/>`,
      )
      .join('')
    // The band covers the narrowest part of the curtain, near y = 352. It begins 14 outside the
    // picture, so its outer end is not seen.
    const band = figure(
      shape(rrect(way > 0 ? -14 : w - 44, 338, 58, 24, 10), '#ffce3a', { shade: 6, light: 3 }),
      4,
    )
    // The band is added after the cloth because inside it the clip would cut off whatever stands
    // over the edge.
    return cloth(d, creases) + band
  }
  // The insets leave 4 columns of 720 and 4 rows of 470 to stretch. The curtains end at 446 and
  // their shadows about 9 lower, above the stretched rows; anything longer would be smeared. The
  // valance follows the curtains and the pegs follow the valance, so each covers what it holds.
  return nine(
    w,
    h,
    [358, 464, 358, 2],
    shade(side, side + 70, side) +
      shade(w - side, w - side - 70, w - side - 70) +
      `<linearGradient id="${fade}" x2="0" y2="1"><stop stop-color="#4a2277" stop-opacity=".42"/><stop offset="1" stop-color="#4a2277" stop-opacity="0"/></linearGradient><rect x="0" y="92" width="${w}" height="120" fill="url(#${fade})"/>` +
      figure(board, 4) +
      line(
        `M${side - 5},${h + 20}V112Q${side - 5},87,${side + 20},87H${w - side - 20}Q${w - side + 5},87,${w - side + 5},112V${h + 20}`,
        lite(BOARD, 0.5),
        5,
      ) +
      drape(1) +
      drape(-1) +
      cloth(valance, folds) +
      peg(66, 78, -5, '#6ccb45') +
      peg(654, 80, 6, '#3fa6f5') +
      tape(14, 30, 90, 34, -38, '#f3e3b0') +
      tape(706, 30, 90, 34, 38, '#f3e3b0'),
  )
}

/** The sheet that the name of the page is written on. */
function sign(): Sprite {
  const sheet = shape('M14,12L500,6L506,92L494,98L486,92L470,99L452,93L20,98L8,84Z', '#fff4dc', {
    shade: 7,
    light: 4,
    in: '<path d="M0,84H520" stroke="#f2604f" stroke-width="3" opacity=".35"/>',
  })
  // The shadow repeats the outline of the sheet with a simpler lower edge. When the corners of the
  // sheet move, this path must follow.
  return fixed(
    520,
    112,
    `<g transform="translate(0 5)" opacity=".3"><path d="M14,12L500,6L506,92L452,97L20,98L8,84Z" fill="${INK}"/></g>` +
      figure(sheet, 4.5) +
      tape(36, 16, 74, 26, -24, '#8fd8f0') +
      tape(486, 16, 74, 26, 24, '#8fd8f0'),
  )
}

/** The folded flap in front with the sheet that the story is written on. */
function flap(): Sprite {
  const [w, h] = [720, 400]
  const id = newId()
  const ink = dark(BOARD, 0.5)
  // The ruled lines are 42 apart, and the red margin stands at x = 78. The card ends at y = 218,
  // which leaves room for the printed marks round y = 258.
  const card = shape(rrect(34, 40, 652, 178, 16), '#fff8e8', {
    shade: 8,
    light: 5,
    in:
      [86, 128, 170].map(y => line(`M34,${y}H686`, '#9cc8f0', 2.5, 0.5)).join('') +
      line('M78,40V218', '#f2604f', 2.5, 0.45),
  })
  const mark = (symbol: string, x: number, turn = 0) =>
    `<g opacity=".5">${drawSymbol(symbol, { x, y: 258, size: 44, color: ink, line: 0, turn })}</g>`
  const board = shape(`M-10,16L730,16V${h + 20}H-10Z`, BOARD, {
    shade: 0,
    light: 7,
    line: 0,
    in: `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".25"/><stop offset=".5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#7a3a50" stop-opacity=".35"/></linearGradient><rect width="${w}" height="${h}" fill="url(#${id})"/>`,
  })
  // 41 teeth of 18 reach x = 738, past the right side. They swing between y = 18 and y = 27, just
  // above the straight line at 29.
  const corrugation = Array.from({ length: 41 }, (_, i) => `M${i * 18},18l9,9l9,-9`).join('')
  // The shadow of the card is the same rectangle moved from y = 40 to y = 48, and must be painted
  // before the card.
  return fixed(
    w,
    h,
    figure(board, 5) +
      line(corrugation, ink, 2.5, 0.45) +
      line('M0,29H720', ink, 2.5, 0.4) +
      mark('gi:plain-arrow', 64, 180) +
      mark('gi:umbrella', 118) +
      mark('gi:wine-glass', 172) +
      `<path d="${rrect(34, 48, 652, 178, 16)}" fill="${INK}" opacity=".25"/>` +
      figure(card, 5) +
      tape(60, 50, 96, 30, -32, '#ffd86a') +
      '',
  )
}

/** Turns the page. */
function next(): Sprite {
  const disc = shape(oval(56, 52, 42), '#6ccb45', { shade: 10, light: 5 })
  const arrow = shape('M44,30L76,52L44,74Z', '#fff', { shade: 5, light: 0, line: 0 })
  return fixed(112, 112, figure(disc, 6) + figure(arrow, 4.5) + glint(42, 22, 10, 5, -28, 0.6))
}

/** What hangs in the sky: something from the kitchen in front of paper rays. */
function light(symbol: string, ray: string, size = 128, turn = 0): Sprite {
  // The longest rays end at y = 246, inside the height of 256. Rays and symbol are cut out
  // separately, so each has its own white edge and the symbol casts a shadow on the rays.
  const rays = figure(
    shape(star(110, 142, 14, 104, 80), ray, { shade: 0, light: 4, line: 0 }),
    3,
    dark(ray, 0.45),
  )
  const thread = figure(pole('M110,4V60', '#fff4dc', 3), 2.5)
  return fixed(
    220,
    256,
    thread + cutOut(rays, 5) + cutOut(drawSymbol(symbol, { x: 110, y: 142, size, turn, line: 4 }), 5),
  )
}

/** Cotton wool on a thread. */
const wool = () =>
  fixed(
    200,
    110,
    figure(
      shape(
        'M26,84C4,80,6,52,28,52C26,28,58,18,72,34C84,8,128,10,134,38C160,28,180,46,172,62C192,70,186,92,166,88C150,102,122,98,112,90C90,104,60,100,50,88C40,94,32,90,26,84Z',
        '#ffffff',
        { shade: 14, light: 0, line: 0 },
      ),
      4,
      '#b7a8d0',
    ),
  )

/** A parcel with something new: its flaps are open. */
function parcel(): Sprite {
  const [w, h] = [520, 340]
  // One flap, mirrored about the middle of the parcel when way is negative: x = 70 becomes 450.
  const flapOf = (way: number) => {
    const x = (value: number) => (way > 0 ? value : w - value)
    return shape(`M${x(70)},92L${x(12)},34L${x(2)},70L${x(56)},128Z`, lite(BOARD, 0.18), {
      shade: 5,
      light: 4,
    })
  }
  const body = shape('M66,90H454L442,326H78Z', BOARD, {
    shade: 16,
    light: 6,
    in: `<path d="M236,90H284V340H236Z" fill="#f3e3b0" opacity=".8"/>`,
  })
  // The label is wider than the box, from 52 to 470 against 66 to 454. It is a figure of its own
  // on top, while the flaps come before the body so that it covers their lower ends.
  const label = shape('M52,150L466,142L470,222L58,230Z', '#fff8e8', { shade: 7, light: 4 })
  return fixed(w, h, figure([flapOf(1), flapOf(-1), body], 5) + figure(label, 4.5))
}

/** Back of the parcel, behind the springs. */
const parcelBack = () =>
  fixed(
    440,
    140,
    figure(
      [
        shape('M44,84L74,14H366L396,84Z', dark(BOARD, 0.16), { shade: 0, light: 6 }),
        shape('M30,130L52,72H388L410,130Z', dark(BOARD, 0.5), { shade: 0, light: 0, line: 0 }),
      ],
      5,
    ),
  )

/** Throws a new feature out of the parcel. */
function spring(): Sprite {
  // Each turn joins the next. The first front runs from (12, 16) to (78, 29), and its back returns
  // to (12, 42), where the second front begins. The step of 26 and the offsets 13 and 26 must
  // change together.
  const turns = Array.from({ length: 6 }, (_, i) => {
    const y = 16 + i * 26
    return { back: `M78,${y + 13}Q44,${y + 2},12,${y + 26}`, front: `M12,${y}Q44,${y + 26},78,${y + 13}` }
  })
  const wire = (d: string, color: string) => figure(pole(d, color, 10), 4)
  // All backs are painted before all fronts; turn by turn, a back would cover part of the front
  // before it.
  return fixed(
    90,
    200,
    turns.map(({ back }) => wire(back, '#6c7ba5')).join('') +
      turns.map(({ front }) => wire(front, '#b9c6e4')).join(''),
  )
}

const burst = (color: string) =>
  fixed(
    220,
    220,
    cutOut(
      figure(shape(star(110, 106, 14, 100, 80), color, { shade: 8, light: 5, line: 0 }), 4, dark(color, 0.5)),
      6,
    ),
  )

/** A fan's foam hand. It points up; its tip lies at (90, 10). */
function finger(): Sprite {
  const red = '#f25a48'
  const hand = shape(
    'M66,30Q66,8,90,8T114,30V128Q120,118,136,120T152,138Q164,134,172,146T176,178V214Q176,262,130,264H76Q34,262,26,214L10,168Q4,146,24,140T52,158L66,176Z',
    red,
    { shade: 12, light: 7, in: line('M114,128V170M152,142V176', dark(red, 0.35), 5, 0.8) },
  )
  // The cuff starts at 252 and the hand ends at 264. The hand comes later in the list and hides
  // the upper edge of the cuff.
  const cuff = shape(rrect(56, 252, 96, 42, 12), '#fff4dc', { shade: 8, light: 4 })
  const badge = `<path d="${star(98, 210, 5, 30, 14)}" fill="#ffe27a" stroke="${dark(red, 0.45)}" stroke-width="4" stroke-linejoin="round"/>`
  return fixed(190, 304, figure([cuff, hand], 6) + badge + glint(80, 40, 5, 20, 0, 0.55))
}

/** The paper edge of a hole that shows where to tap. */
const hole = () =>
  nine(
    96,
    96,
    34,
    `<path d="${rrect(0, 0, 96, 96, 18)}${rrect(13, 13, 70, 70, 14)}" fill-rule="evenodd" fill="${INK}"/>` +
      `<path d="${rrect(4, 4, 88, 88, 15)}${rrect(12, 12, 72, 72, 14)}" fill-rule="evenodd" fill="#fffaf0"/>` +
      `<path d="${rrect(12, 12, 72, 72, 14)}" fill="none" stroke="#ffc22e" stroke-width="5"/>`,
  )

export const STAGE: Record<string, Sprite> = {
  front: front(),
  sign: sign(),
  flap: flap(),
  next: next(),
  wool: wool(),
  'sun-monday': light('fe:alarm-clock', '#ffd04a'),
}

/** What the first page of the story does without: the other lights, unlocks and lessons. */
export const LATER: Record<string, Sprite> = {
  parcel: parcel(),
  'parcel-back': parcelBack(),
  spring: spring(),
  'burst-yellow': burst('#ffd04a'),
  finger: finger(),
  hole: hole(),
  'moon-cookie': light('fe:cookie', '#b9b4ff', 132, -12),
  'sun-egg': light('fe:cooking', '#ff9a3c', 168, 0),
}
