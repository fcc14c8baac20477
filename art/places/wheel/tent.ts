/*
 * Paints the inside of a circus tent as one SVG string, from the striped roof down to the sand.
 * Stripes fan out from a point above the visible top, using the polar helpers of the tyre module.
 * Two rows of heads stand behind the ring's barrier, the farther one smaller, hazier and drawn
 * first.
 */
import { figure, INK, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { gradient, haze } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { at, point } from './tyre'

/** The tallest phones see so much above the usual tall ones. */
export const ROOF = -200
/** Where the stripes meet. */
const TOP = ROOF - 60

/** The tent, its guests and the ring. */
export function tent(): string {
  const far = 1700
  const stripes = Array.from({ length: 22 }, (_, i) => {
    // Spreads 22 stripes over 4 to 176 degrees, about 7.8 each. Angles grow clockwise from the
    // right, so 90 points straight down.
    const [from, to] = [i / 22, (i + 1) / 22].map(part => 4 + part * 172)
    // Odd stripes stay empty and let the background colour through.
    return i % 2 ? '' : `M360,${TOP}L${point(at(360, TOP, far, from))}L${point(at(360, TOP, far, to))}Z`
  }).join('')
  const guests = [
    'rosa',
    'walker',
    'brick',
    'gobbo',
    'momo',
    'toadie',
    'jet',
    'pigeon',
    'hattie',
    'kai',
    'cheesy',
    'toby',
  ]
  // Stepping by 5 through 12 guests repeats none within a row of nine, since 5 and 12 share no
  // factor; a new list length needs that checked again. An odd shift also moves the row by 44,
  // about half a place, so its heads fill the gaps of the other row.
  const row = (y: number, size: number, shift: number, amount: number) =>
    haze(
      Array.from({ length: 9 }, (_, i) =>
        drawSymbol(`head:${guests[(i * 5 + shift) % guests.length]}`, {
          x: i * 92 - 10 + (shift % 2) * 44,
          y: y + (i % 3) * 6,
          size,
        }),
      ).join(''),
      '#7a3a78',
      amount,
    )
  return (
    `<rect y="${ROOF}" width="720" height="${1560 - ROOF}" fill="#c4486e"/><path d="${stripes}" fill="#f0876f"/>` +
    halo(360, 760, 620, '#ffe9a0', 0.75) +
    '<path d="M-30,300L300,1240H560ZM750,300L420,1240H160Z" fill="#fff8d0" opacity=".17"/>' +
    gradient(ROOF, 260, '#5a2a78b0', '#5a2a7800') +
    `<path d="M0,1090H720V1240H0Z" fill="#6a3a78"/>` +
    row(1078, 96, 0, 0.5) +
    row(1142, 108, 3, 0.3) +
    figure(
      shape('M-20,1196H740V1250H-20Z', '#f25a48', {
        shade: 10,
        light: 6,
        in: Array.from(
          { length: 9 },
          (_, i) => `<path d="M${i * 90 - 20},1190h45v70h-45Z" fill="#fff6e0"/>`,
        ).join(''),
      }),
      5,
    ) +
    gradient(1250, 1560, '#f2c886', '#d99a5e') +
    `<ellipse cx="360" cy="1330" rx="330" ry="44" fill="${INK}" opacity=".2"/>`
  )
}
