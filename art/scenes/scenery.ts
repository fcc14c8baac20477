/*
 * Builds the SVG strings that the scenes are joined from: grounds, props, plants, lamps and far
 * land. The functions return markup and keep nothing between calls, though `gradient` and `haze`
 * take a fresh id from `newId` to tie a definition to its use. A scene joins its pieces, passes
 * what may cross an edge through `wrap`, and puts `haze` outside that, so that one filter covers
 * the copies too. `standing` has to mark a piece before `wrap` sees it; `hills` closes on itself
 * and needs no copies.
 */
import { line } from '../draw/details'
import { dark, figure, lite, newId, oval, pole, rrect, shape, star } from '../draw/draw'
import { drawSymbol } from '../icons/icon'
import { halo } from '../ui/plates'

/** Things that stand, grow and hang in the scenes. All are SVG. */

/** Every layer that scrolls repeats after this width. */
export const SCENE_WIDTH = 1440

/** Tells `wrap` how wide a thing is. What stands clear of the edges needs no copies, which cost much. */
export const standing = (x: number, half: number, svg: string) =>
  x - half > 0 && x + half < SCENE_WIDTH ? `<!--clear-->${svg}<!--/-->` : svg

/** Repeats a picture to both sides, so that what crosses an edge comes in at the other. */
export function wrap(svg: string): string {
  // Drops the marked pieces from the copies, while the original keeps them. The match ends at the
  // first closing mark, so marked pieces must not be nested: the rest of an outer one would stay
  // in the copies.
  const crossing = svg.replace(/<!--clear-->.*?<!--\/-->/gs, '')
  const copy = (x: number) => `<g transform="translate(${x})">${crossing}</g>`
  return svg + copy(-SCENE_WIDTH) + copy(SCENE_WIDTH)
}

/** Ground or sky: colours from `top` down to `bottom`. */
export function gradient(top: number, bottom: number, ...colors: string[]): string {
  const id = newId()
  // Stops are spread evenly: four colours sit at 0, 1/3, 2/3 and 1. At least two are needed, since
  // one would divide 0 by 0.
  const stops = colors.map((color, i) => `<stop offset="${i / (colors.length - 1)}" stop-color="${color}"/>`)
  return (
    `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${top}" y2="${bottom}">${stops.join('')}</linearGradient>` +
    `<rect x="-10" y="${top}" width="${SCENE_WIDTH + 20}" height="${bottom - top}" fill="url(#${id})"/>`
  )
}

/** Mixes a picture with the colour of the air: far things are pale. */
export function haze(svg: string, air: string, amount: number): string {
  const id = newId()
  const keep = 1 - amount
  // Reads `air` as '#rrggbb', so short or named colours do not work here. A channel becomes old *
  // keep + air * amount: with '#b9b4ea' and 0.34, red adds 185 / 255 * 0.34 = 0.247, so black
  // turns to 0.247 and white to 0.907. Alpha stays as it was.
  const [r, g, b] = [1, 3, 5].map(at => (Number.parseInt(air.slice(at, at + 2), 16) / 255) * amount)
  const matrix = `${keep} 0 0 0 ${r} 0 ${keep} 0 0 ${g} 0 0 ${keep} 0 ${b} 0 0 0 1 0`
  return `<filter id="${id}" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB"><feColorMatrix values="${matrix}"/></filter><g filter="url(#${id})">${svg}</g>`
}

/** Things by the road are paler than the fighters before them. */
export const PROPS_HAZE = 0.34

interface PropStyle {
  turn?: number
  color?: string
}

/** A symbol as scenery that stands on (x, y). */
export function prop(
  name: string,
  x: number,
  y: number,
  size: number,
  { turn, color }: PropStyle = {},
): string {
  // `y` is the foot, while the symbol is placed by its middle: size 100 at y 650 is drawn 94 large
  // around 603, and so ends at 650.
  const drawn = drawSymbol(name.includes(':') ? name : `fe:${name}`, {
    x,
    y: y - size * 0.47,
    size: size * 0.94,
    turn,
    color,
    line: 3.4,
  })
  // 0.65 is more than the drawn half of 0.47, which leaves room for a turn and the outline.
  return standing(x, size * 0.65, drawn)
}

export const props = (...list: [name: string, x: number, y: number, size: number, style?: PropStyle][]) =>
  list.map(args => prop(...args)).join('')

export const cloud = (x: number, y: number, scale: number, opacity = 1, shade = '#cfe9fb') =>
  `<g transform="translate(${x} ${y}) scale(${scale})" opacity="${opacity}">` +
  '<path d="M-70,20A26,26 0 0 1 -52,-22A40,40 0 0 1 18,-38A32,32 0 0 1 62,-12A20,20 0 0 1 70,20Z" fill="#fff"/>' +
  `<path d="M-70,20A26,26 0 0 1 -76,2C-40,16,30,14,84,2A20,20 0 0 1 70,20Z" fill="${shade}"/></g>`

/**
 * `r` is the reach of the glow, not of the disc: 190 gives a disc of 68.4 with a pale core of
 * 55.1.
 */
export const sun = (x: number, y: number, r: number, color: string, glow = 0.5) =>
  halo(x, y, r, color, glow) +
  `<circle cx="${x}" cy="${y}" r="${r * 0.36}" fill="${color}"/><circle cx="${x}" cy="${y}" r="${r * 0.29}" fill="#fff" opacity=".6"/>`

const TUFT =
  'M-16,0C-18,-8,-16,-14,-20,-20C-10,-16,-8,-10,-6,-6C-6,-16,-2,-24,2,-30C4,-20,4,-12,6,-6C8,-12,14,-16,20,-18C16,-12,16,-6,16,0Z'
export const tuft = (x: number, y: number, scale: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" d="${TUFT}" fill="${color}" stroke="${dark(color, 0.42)}" stroke-width="2.5" stroke-linejoin="round"/>`

export function bush(x: number, y: number, scale: number, color: string): string {
  const leaves = `<g fill="${lite(color, 0.35)}" opacity=".7"><circle cx="-30" cy="-26" r="5"/><circle cx="12" cy="-34" r="6"/><circle cx="36" cy="-18" r="4"/></g>`
  const outline =
    'M-60,0C-76,-14,-62,-36,-46,-32C-44,-54,-14,-60,-4,-44C10,-62,42,-54,42,-34C62,-38,74,-12,58,0Z'
  return `<g transform="translate(${x} ${y}) scale(${scale})">${figure(shape(outline, color, { shade: 10, light: 5, in: leaves }), 3, dark(color, 0.62))}</g>`
}

export const puddle = (x: number, y: number, w: number, color: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="${w * 0.2}" fill="${dark(color, 0.25)}" opacity=".55"/>` +
  `<ellipse cx="${x}" cy="${y - 2}" rx="${w * 0.95}" ry="${w * 0.18}" fill="${color}"/>` +
  line(`M${x - w * 0.5},${y - w * 0.05}q${w * 0.35},${-w * 0.08},${w * 0.7},0`, '#fff', 4, 0.8)

export const crack = (x: number, y: number, scale: number, color: string) =>
  line(`M${x},${y}l${18 * scale},8 10,-7 ${22 * scale},12 8,-5 ${14 * scale},6`, color, 3, 0.7)

/** Rolling land from edge to edge that fits together when it repeats. */
export function hills(y: number, height: number, color: string, start: number, bottom = 1300): string {
  // 73 points, 20 apart, from 0 to 1440 with both ends. Three and five whole waves fit in the
  // width, so the last height equals the first. Their sum stays within 1.5, so a `height` of 6
  // moves the edge by at most 9.
  const points = Array.from({ length: SCENE_WIDTH / 20 + 1 }, (_, i) => {
    const turn = (i * 20 * Math.PI * 2) / SCENE_WIDTH
    const rise = Math.sin(turn * 3 + start) + 0.5 * Math.sin(turn * 5 + start * 2)
    return `L${i * 20},${(y - height * rise).toFixed(1)}`
  })
  return `<path d="M0,${bottom}${points.join('')}V${bottom}Z" fill="${color}"/>`
}

export function bunting(from: number, to: number, y: number, sag: number, colors: string[]): string {
  // Counts gaps, not flags: 84 to 740 gives 656 / 34, rounded to 19, and so 18 flags with none at
  // the ends.
  const count = Math.round((to - from) / 34)
  const flags = Array.from({ length: count - 1 }, (_, i) => {
    const part = (i + 1) / count
    // Follows the string drawn below: a control point 2 * sag down makes a curve that hangs by 4 *
    // sag * part * (1 - part), which is `sag` in the middle. Change both together, or the flags
    // leave the string.
    const [x, top] = [from + (to - from) * part, y + 4 * sag * part * (1 - part)]
    return `<path d="M${x - 11},${top}h22l-11,24Z" fill="${colors[i % colors.length]}" stroke="#5b4a70" stroke-width="2.5" stroke-linejoin="round"/>`
  })
  return line(`M${from},${y}Q${(from + to) / 2},${y + sag * 2},${to},${y}`, '#5b4a70', 3) + flags.join('')
}

export function lamp(x: number, y: number, color = '#6c7ba5', light = '#fff3b0'): string {
  const parts = [
    pole('M0,0V-210Q0,-236,30,-236H48', color, 9),
    shape('M36,-240H74L80,-226H30Z', color),
    shape(oval(55, -224, 20, 6), light, { shade: 0 }),
    shape(rrect(-12, -14, 24, 16, 5), dark(color, 0.2)),
  ]
  return `<g transform="translate(${x} ${y})">${figure(parts, 3.5, '#453a63')}</g>`
}

export const SNOW = '#f4f8ff'

/** A peak with a white cap. */
export const mountain = (x: number, y: number, w: number, h: number, color: string) =>
  `<path d="M${x - w / 2},${y}L${x - w * 0.08},${y - h}L${x + w * 0.06},${y - h * 0.92}L${x + w / 2},${y}Z" fill="${color}"/>` +
  `<path d="M${x - w * 0.08},${y - h}L${x + w * 0.06},${y - h * 0.92}L${x + w / 2},${y}H${x + w * 0.12}L${x + w * 0.02},${y - h * 0.5}Z" fill="#4a2277" opacity=".14"/>` +
  `<path d="M${x - w * 0.08},${y - h}L${x + w * 0.06},${y - h * 0.92}L${x + w * 0.2},${y - h * 0.62}l${-w * 0.07},${h * 0.05} ${-w * 0.05},${-h * 0.06} ${-w * 0.07},${h * 0.1} ${-w * 0.07},${-h * 0.08} ${-w * 0.08},${h * 0.06} ${-w * 0.08},${-h * 0.03}Z" fill="${SNOW}"/>`

/** A board on two legs with a symbol on it. */
export function billboard(x: number, y: number, symbol: string, color: string, tilt = 0): string {
  const legs = pole('M-34,0V-70M34,0V-70', '#8a94b8', 8)
  const board = shape(rrect(-70, -152, 140, 90, 14), color, {
    shade: 8,
    in: '<rect x="-61" y="-143" width="122" height="72" rx="8" fill="none" stroke="#fff" stroke-width="4" opacity=".8"/>',
  })
  // The turn is about the foot, and the symbol leans with the board as part of the group. A lean
  // of 10 degrees brings a top corner about 95 from `x`, still inside the 100 given to `standing`.
  const sign = `<g transform="translate(${x} ${y}) rotate(${tilt})">${figure([legs, board], 4, '#453a63')}${drawSymbol(symbol, { x: 0, y: -107, size: 62, line: 3.4 })}</g>`
  return standing(x, 100, sign)
}

export const stars = (places: [x: number, y: number, size: number][]) =>
  places
    .map(([x, y, size]) => `<path d="${star(x, y, 4, size, size * 0.28)}" fill="#fff" opacity=".85"/>`)
    .join('')
