/*
 * Draws houses with shops, and pale towers for the distance, as SVG markup. `house` fills the wall
 * with windows and a shop front, then lays roof, awning, vines and sign over it in that order.
 * `skyline` is independent of it and much plainer. Both take draws from the caller's generator, so
 * adding a house or changing its size alters whatever is drawn from the same generator afterwards.
 */
import { dark, figure, lite, mix, pole, rrect, shape } from '../draw/draw'
import { drawSymbol } from '../icons/icon'
import { SCENE_WIDTH, standing } from './scenery'

const GLASS = '#8fdcf5'

/**
 * An empty style gives an intact, upright house with a red awning and neither sign nor vines.
 */
interface HouseStyle {
  /** The symbol of the shop on the roof sign. */
  sign?: string
  /**
   * Has an effect only together with `sign`.
   */
  signColor?: string
  awning?: string
  broken?: boolean
  vines?: boolean
  tilt?: number
}

/**
 * One number decides the look: below 0.2 the glass is dark and boarded up, below 0.38 it is bright
 * but still boarded, and from 0.38 on the window is whole and has a sill.
 */
function window(x: number, y: number, wall: string, chance: number): string {
  const ink = dark(wall, 0.6)
  const dead = chance < 0.2
  const glass = `<rect x="${x}" y="${y}" width="34" height="42" rx="5" fill="${dead ? dark(wall, 0.45) : GLASS}" stroke="${ink}" stroke-width="3"/>`
  const gleam = dead
    ? ''
    : `<path d="M${x + 4},${y + 38}L${x + 18},${y + 4}h8L${x + 12},${y + 38}Z" fill="#fff" opacity=".5"/>`
  if (chance >= 0.38) {
    return `${glass}${gleam}<rect x="${x - 4}" y="${y + 40}" width="42" height="7" rx="3" fill="${lite(wall, 0.5)}" stroke="${ink}" stroke-width="2.5"/>`
  }
  // The plank turns around its own middle. A chance of 0.1 gives turns of -8 and 6 degrees, so the
  // boards differ from window to window without further draws.
  const plank = (dy: number, turn: number) =>
    `<rect x="${x - 6}" y="${y + dy}" width="46" height="10" rx="2" transform="rotate(${turn} ${x + 17} ${y + dy + 5})"/>`
  return `${glass}${gleam}<g stroke="${ink}" stroke-width="2.5" fill="#d99a5b">${plank(6, -12 + chance * 40)}${plank(24, 9 - chance * 30)}</g>`
}

function windows(w: number, h: number, wall: string, random: () => number): string {
  const columns = Math.max(2, Math.round(w / 62))
  // The 130 keeps the shop free: from h = 196 on the lowest sill ends at -115 or higher, above the
  // awning at -92. Lower houses still get one row, which comes closer to it. A house of 186 by 300
  // has 3 columns and 2 rows and takes 6 draws.
  const rows = Math.max(1, Math.floor((h - 130) / 66))
  return Array.from({ length: rows * columns }, (_, i) => {
    const x = -w / 2 + (((i % columns) + 0.5) * w) / columns - 17
    return window(x, -h + 34 + Math.floor(i / columns) * 66, wall, random())
  }).join('')
}

/**
 * The shop window is half as wide as the house and so ends at x = 14, while the door starts at w /
 * 2 - 54. Below a width of 136 the door would cover part of the window.
 */
function shopFront(w: number, wall: string): string {
  const ink = dark(wall, 0.6)
  return (
    `<rect x="${-w / 2 + 14}" y="-72" width="${w * 0.5}" height="50" rx="5" fill="${GLASS}" stroke="${ink}" stroke-width="3.5"/>` +
    `<path d="M${-w / 2 + 24},-26L${-w / 2 + 52},-68h16L${-w / 2 + 40},-26Z" fill="#fff" opacity=".5"/>` +
    `<rect x="${w / 2 - 54}" y="-74" width="38" height="80" rx="5" fill="${dark(wall, 0.3)}" stroke="${ink}" stroke-width="3.5"/>` +
    `<circle cx="${w / 2 - 24}" cy="-32" r="3.5" fill="#ffce3a"/>`
  )
}

function awning(w: number, color: string, ink: string): string {
  // Stripes are about 26 wide and then fitted to the width: 200 gives 8 stripes of 192 / 8 = 24.
  const count = Math.round(w / 26)
  const width = (w - 8) / count
  return Array.from({ length: count }, (_, i) => {
    const d = `M${-w / 2 + 4 + i * width},-92h${width}v22a${width / 2},9 0 0 1 ${-width},0Z`
    return `<path d="${d}" fill="${i % 2 ? '#fffaf0' : color}" stroke="${ink}" stroke-width="2.5"/>`
  }).join('')
}

function roofSign(symbol: string, color: string, ink: string): string {
  const board = shape(rrect(-44, -44, 88, 62, 12), color, {
    in: '<rect x="-37" y="-37" width="74" height="48" rx="7" fill="none" stroke="#fff" stroke-width="3" opacity=".8"/>',
  })
  // The board spans -44 to 18, so -13 is its middle. The symbol's name is given without the prefix
  // `fe:`.
  return (
    figure([pole('M-20,34V10M20,34V10', '#8a94b8', 6), board], 3.5, ink) +
    drawSymbol(`fe:${symbol}`, { x: 0, y: -13, size: 46, line: 3 })
  )
}

/**
 * The tendrils take up a fixed 120 whatever the width, and the closing line runs on to the left
 * edge.
 */
const vines = (w: number, h: number) =>
  `<path d="M${-w / 2 - 6},${-h - 8}H${w * 0.3}q6,16,-8,16q-2,26,-16,16q-6,34,-20,12q-8,20,-20,2q-10,40,-24,14q-12,18,-20,-4q-14,4,-12,-20Z" fill="#7fc950" stroke="#3f7a4a" stroke-width="3" stroke-linejoin="round"/>`

/** A shop with flats above it, standing on (x, ground). */
export function house(
  x: number,
  ground: number,
  w: number,
  h: number,
  color: string,
  random: () => number,
  style: HouseStyle = {},
): string {
  const ink = dark(color, 0.6)
  const outline = style.broken
    ? `M${-w / 2},0V${-h}L${-w * 0.2},${-h}l12,16 14,-10 10,24 18,-14 12,20L${w / 2},${-h + 60}V0Z`
    : rrect(-w / 2, -h, w, h + 10, 6)
  const side = `<rect x="${w / 2 - 14}" y="${-h}" width="14" height="${h}" fill="${dark(color, 0.2)}" opacity=".5"/>`
  const wall = shape(outline, color, {
    shade: 0,
    light: 5,
    line: 0,
    in: side + windows(w, h, color, random) + shopFront(w, color),
  })
  const roof =
    !style.broken && shape(rrect(-w / 2 - 8, -h - 10, w + 16, 18, 6), lite(color, 0.3), { shade: 5 })
  // The sign's legs end at 34, so -34 sets them right on the roof line. A broken house has no
  // roof, and its sign hangs on the wall below the jagged edge.
  const sign =
    style.sign &&
    `<g transform="translate(${-w * 0.12} ${-h + (style.broken ? 60 : -34)})">${roofSign(style.sign, style.signColor ?? '#ffce3a', ink)}</g>`
  return standing(
    x,
    w,
    `<g transform="translate(${x} ${ground}) rotate(${style.tilt ?? 0})">` +
      figure([wall, roof], 3.5, ink) +
      awning(w, style.awning ?? '#f25a48', ink) +
      (style.vines ? vines(w, h) : '') +
      `${sign ?? ''}</g>`,
  )
}

/** Towers without outline in one pale colour, some of them broken. */
export function skyline(
  y: number,
  color: string,
  random: () => number,
  height: number,
  count: number,
): string {
  const lit = mix(color, '#ffffff', 0.3)
  return Array.from({ length: count }, (_, i) => {
    // A tower strays by up to half of its slot, so the towers keep their order from left to right.
    const x = ((i + random() * 0.5) * SCENE_WIDTH) / count
    const w = 70 + random() * 80
    const h = height * (0.4 + random() * 0.6)
    const top = random() < 0.5 ? `l${w * 0.3},0 8,14 12,-22 10,16 6,-6L${w / 2},${-h + 18}` : `H${w / 2}`
    // `k % 2` is the column and `k >> 1` the floor: k = 5 is the right window of the third floor.
    // A draw is taken even where the window stays out.
    const rows = Array.from({ length: 10 }, (_, k) =>
      random() < 0.7
        ? `<rect x="${-w / 2 + 12 + (k % 2) * (w / 2 - 6)}" y="${-h + 30 + (k >> 1) * 30}" width="${w / 2 - 22}" height="13" rx="3"/>`
        : '',
    )
    return `<g transform="translate(${x} ${y}) rotate(${(random() - 0.5) * 9})"><path d="M${-w / 2},30V${-h}${top}V30Z" fill="${color}"/><g fill="${lit}">${rows.join('')}</g></g>`
  }).join('')
}
