import type { Sprite } from '../../draw/atlas'
import { dark, figure, INK, lite, newId, shape, star } from '../../draw/draw'
import { UI } from '../../draw/palette'
import { drawSymbol } from '../../icons/icon'
import { blend, box, fixed, halo, nine } from '../../ui/plates'
import { TRADERS } from './traders'
import { slat } from './trucks'

/** The wall of a place on the shelves: lit by a lamp of its own, or dark when nothing is left to sell. */
function wall(name: string, lit: boolean, w: number, h: number): string {
  const { room, light } = TRADERS[name]
  const color = lit ? room : '#66608a'
  const id = newId()
  return (
    `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${dark(color, 0.4)}"/><stop offset=".4" stop-color="${color}"/><stop offset="1" stop-color="${lite(color, 0.12)}"/></linearGradient>` +
    `<rect width="${w}" height="${h}" fill="url(#${id})"/>` +
    (lit
      ? `<path d="M${w / 2 - 26},0H${w / 2 + 26}L${w - 14},${h}H14Z" fill="${light}" opacity=".3"/>${halo(w / 2, h * 0.56, w * 0.52, light, 0.8)}`
      : '') +
    `<path d="M1.5,0V${h}M${w - 1.5},0V${h}" stroke="${dark(color, 0.65)}" stroke-width="3"/>`
  )
}

/** A place on the shelf: wall, board with a dark strip for the name, and room where the price hangs. Neighbours join. */
function niche(name: string, lit: boolean, w = 214, h = 190, board = 104): string {
  const { room, wood } = TRADERS[name]
  const plank = lit ? wood : '#a9a3b8'
  return (
    wall(name, lit, w, board) +
    `<rect y="${board - 3}" width="${w}" height="44" fill="${INK}"/><rect y="${board}" width="${w}" height="11" fill="${lite(plank, 0.25)}"/><rect y="${board + 8}" width="${w}" height="4" fill="${dark(plank, 0.3)}"/>` +
    `<rect y="${board + 12}" width="${w}" height="25" fill="#1f102b"/>` +
    `<rect y="${board + 40}" width="${w}" height="${h - board - 40}" fill="${dark(lit ? room : '#66608a', 0.4)}"/><rect y="${board + 40}" width="${w}" height="9" fill="${INK}" opacity=".4"/>`
  )
}

/** Nothing for sale here but a cobweb. */
const emptyNiche = (name: string) =>
  niche(name, false) + drawSymbol('gi:spider-web', { x: 168, y: 44, size: 78, color: '#c9c4dc', line: 0 })

/** A paper price tag on a thick coloured key: the number stays dark on cream whatever the key says. */
function price(color: string, paper: string): Sprite {
  const key = blend(lite(color, 0.28), color)
  return nine(
    96,
    54,
    [30, 26, 26, 26],
    key.def +
      box(0, 0, 96, 54, 16, INK) +
      box(4, 4, 88, 46, 12, dark(color, 0.4)) +
      box(4, 4, 88, 40, 12, key.fill) +
      box(6, 5.5, 84, 10, 8, '#fff', 'opacity=".4"') +
      box(10, 9, 76, 30, 8, dark(color, 0.35)) +
      box(10, 10.5, 76, 28, 8, paper),
  )
}

const burst = (color: string) =>
  fixed(84, 84, figure(shape(star(42, 42, 12, 38, 31), color, { shade: 7, light: 4, line: 0 }), 4))

/** The name of the place between two rows of lamps. */
const marquee = (): string => {
  const lamps = Array.from({ length: 13 }, (_, i) => 22 + i * 26.4)
    .flatMap(x => [10, 66].map(y => [x, y]))
    .concat([
      [12, 38],
      [348, 38],
    ])
  return (
    box(0, 0, 360, 76, 20, INK) +
    box(4, 4, 352, 68, 16, UI.yellow) +
    box(4, 58, 352, 14, 12, '#f0902e') +
    box(17, 17, 326, 42, 10, INK) +
    box(20, 20, 320, 36, 8, '#54306e') +
    lamps
      .map(
        ([x, y]) =>
          `${halo(x, y, 11, '#fffbe0', 0.9)}<circle cx="${x}" cy="${y}" r="4.6" fill="#fffdf0" stroke="#b8641e" stroke-width="1.6"/>`,
      )
      .join('')
  )
}

export const MARKET: Record<string, Sprite> = {
  ...Object.fromEntries(
    Object.keys(TRADERS).map(name => [`niche-${name}`, fixed(214, 190, niche(name, true))]),
  ),
  'niche-off': fixed(214, 190, niche('black', false)),
  'niche-empty': fixed(214, 190, emptyNiche('black')),
  /** A dressing booth. */
  booth: fixed(320, 300, niche('skin', true, 320, 300, 210)),
  /** Affordable, too dear, sold out. */
  price: price(UI.green, '#fffaf0'),
  'price-short': price('#c3b6a6', '#fff4dc'),
  'price-off': price('#9a95ac', '#d6d3e0'),
  burst: burst(UI.red),
  'burst-off': burst('#a9a3b8'),
  marquee: fixed(360, 76, marquee()),
  /** Of the rolling door that hides a delivery. */
  slat: nine(24, 38, 4, `<rect width="24" height="38" fill="${INK}"/>${slat(TRADERS.black.paint, 0, 0, 24)}`),
}
