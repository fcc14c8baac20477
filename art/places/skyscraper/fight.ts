/*
 * Draws the inside of a skyscraper room as a fighting arena, in one-point perspective, with the
 * cut edge of the house below it. `hall` takes a `RoomStyle` and stacks the parts from back to
 * front: back wall with window, floor, side walls, ceiling, furniture, lamps, slab and hole.
 * `WALL` and `CUT` fix the geometry that these parts share.
 */
import { glint, hazard, line } from '../../draw/details'
import { dark, figure, INK, lite, mix, newId, shape } from '../../draw/draw'
import { beam, fan, glow } from '../../scenes/arena'
import { cloud, gradient, haze, prop, stars } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { chequers, type RoomStyle, wallpaper } from './room'

/** A room of the skyscraper as those see it who fight there. */

/** Edges of the back wall, and where the floor is cut off. */
const WALL = { left: 66, right: 654, top: 150, bottom: 606 }
/**
 * The last row of tiles and the feet of the side walls end here too. It has to stay below 920, the
 * row before it, or the rows would run backwards. The hole has its own coordinates and doesn't
 * follow.
 */
const CUT = 1052

/** The evening outside. */
function window(): string {
  const [x, y, w, h] = [246, 232, 228, 246]
  const id = newId()
  // The tag is left open on purpose, so that each use can add its own attributes and close it:
  // once as the clip, twice as the frame.
  const pane = `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="8"`
  const view =
    gradient(y, y + h, '#4a3fa0', '#8a62c8', '#f09ab0', '#ffd0a8') +
    stars([
      [284, 268, 7],
      [446, 256, 6],
      [268, 330, 5],
    ]) +
    `${halo(432, 306, 50, '#fffbe0', 0.6)}<circle cx="432" cy="306" r="18" fill="#fffbe6"/>` +
    cloud(280, 462, 0.8, 1, '#f4d0e4') +
    cloud(440, 468, 1, 1, '#f4d0e4')
  // Strokes are centred on the edge, so widths 30 and 21 leave a dark rim of 4.5 units on either
  // side of the pale frame.
  return (
    `<clipPath id="${id}">${pane}/></clipPath><g clip-path="url(#${id})">${view}</g>` +
    `${pane} fill="none" stroke="#5a3a6a" stroke-width="30"/>${pane} fill="none" stroke="#fff1d2" stroke-width="21"/>` +
    glint(276, 290, 7, 26, 24, 0.35)
  )
}

const LAMPS = [176, 544]

function lamp(x: number): string {
  const y = 306
  const shade = shape(`M${x - 44},${y}q8,-46,44,-46q36,0,44,46Z`, '#f25a48', { shade: 8 })
  // The cord ends at 268, eight units below the top of the shade, which is painted after it and
  // hides the end.
  return (
    beam(x, y, x, y + 600, 200, 0.5) +
    line(`M${x},100V${y - 38}`, INK, 7) +
    figure(shade, 4) +
    `${halo(x, y + 6, 70, '#fffbe0', 0.8)}<ellipse cx="${x}" cy="${y + 2}" rx="30" ry="10" fill="#fffef0"/>`
  )
}

/** The cut edge of the house: buttons lie on its bricks. */
function slab(): string {
  const id = newId()
  // The upright joints lie at 22 and 68, half of the 92 unit repeat apart, which staggers the two
  // courses of bricks.
  return (
    `<pattern id="${id}" width="92" height="54" patternUnits="userSpaceOnUse"><path d="M0,1H92M0,28H92M22,1V28M68,28V55" stroke="#7a3f7c" stroke-width="4" opacity=".38"/></pattern>` +
    `<rect x="-10" y="${CUT}" width="740" height="240" fill="#b95f8a"/><rect x="-10" y="${CUT}" width="740" height="240" fill="url(#${id})"/>` +
    `<rect x="-10" y="${CUT + 20}" width="740" height="14" fill="#4a2277" opacity=".3"/>` +
    `<rect x="-10" y="${CUT - 5}" width="740" height="28" fill="${INK}"/><rect x="-10" y="${CUT}" width="740" height="18" fill="#ffe9bf"/><rect x="-10" y="${CUT}" width="740" height="6" fill="#fffbe8"/>` +
    hazard(-10, CUT, 150, 18, '#ffce3a', INK, 15) +
    hazard(580, CUT, 150, 18, '#ffce3a', INK, 15)
  )
}

/** Somebody lives in the wall. */
function hole(): string {
  const id = newId()
  // The radius is half the width, (408 - 312) / 2 = 48, so the top is a true half circle that
  // peaks at 1082.
  const arch = 'M312,1166V1130A48,48 0 0 1 408,1130V1166Z'
  return (
    `<clipPath id="${id}"><path d="${arch}"/></clipPath><path d="${arch}" fill="#3b2447" stroke="#7a3f7c" stroke-width="9"/>` +
    `<g clip-path="url(#${id})">${haze(fan('cheesy', 356, 1166, 0.6, 4, false), '#3b2447', 0.25)}</g>`
  )
}

export function hall(style: RoomStyle): string {
  // Without the default, a style with nothing hung would write "undefined" into the picture.
  const { wall, ground, tile, things, hung = '' } = style
  const { left, right, top, bottom } = WALL
  // `way` is -1 for the left and 1 for the right, and `out` lies beyond the picture. The 190 must
  // equal the spread given to `chequers`, so that wall and tiles meet along one line.
  const side = (way: number, edge: number, out: number) =>
    `<path d="M${edge},${top}V${bottom}L${edge + way * 190},${CUT}H${out}V-200H${edge + way * 100}Z" fill="${dark(wall, 0.2)}"/><path d="M${edge},${top}V${bottom}L${edge + way * 190},${CUT}" fill="none" stroke="${dark(wall, 0.5)}" stroke-width="3.5"/>`
  const back =
    `<rect x="-10" y="-200" width="740" height="${bottom + 200}" fill="${wall}"/>` +
    wallpaper(style, WALL, 56) +
    `<rect x="${left}" y="${bottom - 26}" width="${right - left}" height="26" fill="${lite(wall, 0.62)}"/><path d="M${left},${bottom - 26}H${right}M${left},${bottom}H${right}" stroke="${dark(wall, 0.5)}" stroke-width="3"/>` +
    window() +
    hung
  // The rows of tiles grow from 34 to 132 units towards the viewer, which gives the floor its
  // depth. The ceiling comes after the side walls because it trims their tops.
  return (
    haze(back, wall, 0.16) +
    `<rect x="-10" y="${bottom}" width="740" height="${CUT - bottom}" fill="${ground}"/>` +
    // Pale, so that nobody gets lost on them.
    `<path d="${chequers(WALL, 190, 10, [bottom, 640, 684, 742, 818, 920, CUT])}" fill="${mix(ground, tile, 0.26)}"/>` +
    side(-1, left, -300) +
    side(1, right, 1020) +
    `<path d="M-300,-200H1020L${right},${top}H${left}Z" fill="${dark(wall, 0.55)}"/><path d="M${left},${top}H${right}" stroke="${dark(wall, 0.7)}" stroke-width="4"/>` +
    haze(things.map(thing => prop(...thing)).join(''), wall, 0.26) +
    `<rect x="-10" y="${bottom}" width="740" height="26" fill="#4a2277" opacity=".13"/>` +
    LAMPS.map(lamp).join('') +
    LAMPS.map(x => glow(x, 856, 250, 150, '#fffbe0', 0.75, 0.1)).join('') +
    slab() +
    hole()
  )
}
