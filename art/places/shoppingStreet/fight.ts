/*
 * Draws a closed shopping street at night as one SVG string, plus a separate moving piece that
 * climbs out of a manhole in its road. `closingTime` joins its fragments from the far sky to the
 * near road, and each later fragment paints over the earlier ones. The thief is built once, when
 * the module loads, while the street is drawn anew at each call. The two meet through fixed
 * coordinates: the hole is in the street, and the thief is clipped to fit it.
 */
import { line, placed } from '../../draw/details'
import { dark, figure, INK, mix, newId, oval, randoms, shape } from '../../draw/draw'
import type { MovingPiece } from '../../draw/place'
import { drawSymbol } from '../../icons/icon'
import { beam, fan, glow } from '../../scenes/arena'
import { house, skyline } from '../../scenes/houses'
import { gradient, haze, lamp, props, stars } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

const ROAD = '#9488c2'
/** Where the houses end and where the pavement does. */
const [WALLS, KERB] = [600, 660]

/** Bent open from below; whoever lives here looks out. */
function shutter(x: number): string {
  // The lower edge is a curve with its control point at y 520, so it rises to about 543 in the
  // middle while its ends stay at 560 and 572.
  const slats = shape(`M${x - 82},470H${x + 82}V560Q${x + 20},520,${x - 82},572Z`, '#8fa2c8', {
    shade: 5,
    in: line([490, 510, 530, 550].map(y => `M${x - 90},${y}h180`).join(''), dark('#8fa2c8', 0.35), 3.5, 0.8),
  })
  // The dark opening ends at 600, level with `WALLS`. The figure inside comes before the slats, so
  // that they hide whatever reaches above the bent edge.
  return (
    `<rect x="${x - 82}" y="470" width="164" height="130" fill="#3a2a62"/>${halo(x, 590, 90, '#ffd98a', 0.7)}` +
    fan('ratty', x + 26, 590, 0.46, 2, false) +
    figure(slats, 4)
  )
}

const MANHOLE =
  '<ellipse cx="380" cy="1138" rx="88" ry="24" fill="#3b2447"/><ellipse cx="380" cy="1134" rx="78" ry="18" fill="#2a1a44"/>'

/** Comes up for what the others lose. */
function thief(): MovingPiece {
  // The clip's lower edge is the front half of the manhole's inner ellipse: 380 ± 78 gives 458 and
  // 302 at y 1134. Move the one and the other must follow, or the body shows over the rim. Lid and
  // bag lie outside the clip.
  const id = newId()
  const lid = figure(shape(oval(0, 0, 72, 18), '#8fa2c8', { shade: 6, light: 3 }), 4)
  return {
    svg:
      `<clipPath id="${id}"><path d="M200,900H560V1134H458A78,18 0 0 1 302,1134H200Z"/></clipPath><g clip-path="url(#${id})">${fan('cheesy', 376, 1130, 0.74, 4, false)}</g>` +
      `<g transform="translate(384 1050) rotate(9)">${lid}</g>` +
      drawSymbol('fe:money-bag', { x: 444, y: 1112, size: 54, line: 3.4 }),
    area: [290, 1014, 190, 140],
    moves: 'breathes',
  }
}

export const passersby = { thief: thief() }

/** The street after closing time, under the lamps. */
export function closingTime(): string {
  const random = randoms(5)
  // One generator serves the three houses in turn, so what one draws from it shifts the next.
  const shops =
    house(110, WALLS, 232, 286, '#f5cf6a', random, {
      sign: 'money-bag',
      signColor: '#8fe0f5',
      awning: '#3fa6f5',
    }) +
    house(360, WALLS, 232, 246, '#8fd08a', random, {
      sign: 'canned-food',
      signColor: '#fff2b8',
      awning: '#f25a48',
    }) +
    house(612, WALLS, 232, 296, '#f09a7a', random, {
      sign: 'wrench',
      signColor: '#c9d3e4',
      awning: '#b068f2',
    })
  // The joints fan out towards the viewer: the first runs from x 8 to -54, the last from 748 to
  // 806.
  const slabs = Array.from({ length: 11 }, (_, i) => `M${i * 74 + 8},${WALLS}L${i * 86 - 54},${KERB}`).join(
    '',
  )
  const dashes = Array.from(
    { length: 4 },
    (_, i) => `<path d="M${i * 220 - 40},1030h124l-12,18h-126Z" fill="#ffe9a8" opacity=".8"/>`,
  )
  // The right lamp is the left one mirrored, 720 - 58 = 662. The beams are paired likewise: 113 +
  // 607 and 190 + 530 both make 720.
  return (
    gradient(-200, WALLS, '#1f1d60', '#2c2a78', '#5a4bb0', '#a06ac8', '#f09ab0') +
    stars(
      Array.from({ length: 26 }, (_, i): [number, number, number] => [
        (i * 211) % 720,
        ((i * 97) % 420) - 140,
        4 + (i % 4) * 2,
      ]),
    ) +
    haze(placed(-60, 60, skyline(760, '#6a58b8', randoms(4), 330, 15), 0.7), '#b07ad0', 0.3) +
    haze(shops + shutter(360), '#6a58b8', 0.24) +
    gradient(WALLS, KERB, '#c4b2dc', '#a997cc') +
    line(slabs, '#8f7fc0', 3.5, 0.6) +
    `<path d="M-10,${WALLS}H730" stroke="${INK}" stroke-width="4" opacity=".7"/><rect x="-10" y="${KERB}" width="740" height="14" fill="#ecdff4"/><rect x="-10" y="${KERB + 14}" width="740" height="9" fill="${INK}" opacity=".5"/>` +
    gradient(KERB + 20, 1290, mix(ROAD, '#5f5590', 0.3), ROAD, '#5f5590') +
    dashes.join('') +
    lamp(58, KERB) +
    `<g transform="translate(720 0) scale(-1 1)">${lamp(58, KERB)}</g>` +
    [
      [113, 190],
      [607, 530],
    ]
      .map(
        ([x, to]) =>
          beam(x, KERB - 218, to, 880, 240, 0.34) +
          halo(x, KERB - 220, 70, '#fff3b0', 0.8) +
          glow(to, 860, 300, 170, '#ffe3c0', 0.66, 0.05),
      )
      .join('') +
    haze(
      props(['shopping-cart', 330, KERB + 14, 84, { turn: 10 }], ['package', 404, KERB + 10, 54]),
      '#6a58b8',
      0.24,
    ) +
    MANHOLE +
    props(['coin', 494, 1100, 30], ['coin', 268, 1126, 34])
  )
}
