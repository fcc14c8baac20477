/*
 * Draws the trucks of the market in three layers: a back with sky, town and the room, a front with
 * awning and counter, and a tail with bumper and lights. Colours and goods come from TRADERS, so a
 * name that is not a key there fails at once. Back and front count y from the same zero, but the
 * back moves its whole drawing down by MORE_SKY, and the two only fit together if that offset is
 * kept. The slats are also used outside, for a sprite of the rolling door.
 */
import { bolt, hazard, line } from '../../draw/details'
import { dark, figure, INK, lite, newId, rrect, type Shapes, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { gradient, haze, prop, stars } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { TRADERS } from './traders'

/**
 * Together with MORE_SKY this gives 1772, the height at which the back is registered; change them
 * together.
 */
const TRUCK_HEIGHT = 1560
/** Above the usual screen, for tall phones. */
const MORE_SKY = 212
/**
 * The opening through which the room shows. The front is drawn to fit it: the awning hangs over
 * its upper edge, and the counter, from 398 on, covers its lower edge at 408.
 */
const HATCH = { x: 42, y: 146, w: 636, h: 262 }

/** Houses with lit windows behind the roof. */
function town(color: string): string {
  const lit = '#ffe08a'
  return [
    [-10, 96, 70],
    [56, 60, 64],
    [120, 104, 50],
    [470, 74, 66],
    [536, 112, 60],
    [596, 66, 66],
    [662, 100, 70],
  ]
    .map(([x, h, w]) => {
      // Two by two windows, 12 in from either wall. A window is dim when i * 7 + x divides by 3:
      // the house at 120 has its first and last dim. Only zero is tested, so the negative
      // remainders at x = -10 count as lit.
      const windows = [0, 1, 2, 3]
        .map(
          i =>
            `<rect x="${x + 12 + (i % 2) * (w - 36)}" y="${118 - h + (i >> 1) * 24}" width="12" height="14" rx="2" opacity="${(i * 7 + x) % 3 ? 0.9 : 0.15}"/>`,
        )
        .join('')
      // The outermost houses run far down because they show in the gaps beside the truck. The
      // others end at y 140, behind its roof, which starts at 96.
      return `<path d="${rrect(x, 100 - h, w, x < 0 || x > 650 ? 1600 : h + 40, 6)}" fill="${color}"/><g fill="${lit}">${windows}</g>`
    })
    .join('')
}

/** A lamp on a wire with its light. */
const bulb = (x: number, y: number, wire: number, color: string) =>
  halo(x, y + wire + 8, 150, color, 0.75) +
  line(`M${x},${y}v${wire}`, INK, 4) +
  figure(
    [
      shape(`M${x - 16},${y + wire + 4}L${x - 7},${y + wire - 10}h14L${x + 16},${y + wire + 4}Z`, '#5a6a92', {
        shade: 3,
      }),
    ],
    3,
  ) +
  `<circle cx="${x}" cy="${y + wire + 9}" r="8" fill="#fffbe0" stroke="${INK}" stroke-width="3"/>`

/** One board of a rolling door. */
export const slat = (paint: string, x: number, y: number, width: number) =>
  `<rect x="${x}" y="${y}" width="${width}" height="36" fill="${lite(paint, 0.18)}"/>` +
  `<rect x="${x}" y="${y}" width="${width}" height="7" fill="#fff" opacity=".35"/>` +
  `<rect x="${x}" y="${y + 26}" width="${width}" height="10" fill="${dark(paint, 0.4)}" opacity=".45"/>`

/** The rolling door, closed as far as there is nothing to show. */
const shutter = (paint: string, sign: string) =>
  `<rect x="38" y="480" width="644" height="${TRUCK_HEIGHT}" fill="${INK}"/>` +
  Array.from({ length: 29 }, (_, i) => slat(paint, 42, 486 + i * 38, 636)).join('') +
  `<g opacity=".5">${drawSymbol(`gi:${sign}`, { x: 360, y: 1164, size: 150, color: lite(paint, 0.6), line: 0 })}</g>`

const poster = ([head, reward]: [string, string]) =>
  `<g transform="translate(86 246) rotate(-5)">${figure([shape(rrect(-34, -46, 68, 92, 4), '#fbe6b4', { shade: 5 })], 3)}` +
  `${drawSymbol(`head:${head}`, { x: 0, y: -14, size: 58 })}${drawSymbol(`fe:${reward}`, { x: 0, y: 29, size: 24, line: 2 })}` +
  `<circle cx="0" cy="-43" r="4" fill="#f25a48" stroke="${INK}" stroke-width="2"/></g>`

/** Sky, truck and the room in it, 720 x 1772: all that lies behind the keeper and the goods. */
export function truckBack(name: string): string {
  // Here room is the trader's hall, the wall behind the keeper. The trader's own room colour
  // belongs to the goods and is not read here.
  const { sky, town: towers, paint, hall: room, light, wood, stock, sign, wanted } = TRADERS[name]
  const clip = newId()
  const { x, y, w, h } = HATCH
  const board = (at: number) =>
    `<rect x="372" y="${at}" width="320" height="10" fill="${wood}"/><rect x="372" y="${at + 10}" width="320" height="7" fill="${dark(room, 0.5)}" opacity=".6"/>`
  // Called with 2 more than the board's y and adds another 2, so things stand at 254 for the board
  // at 250. The board is drawn after them and covers their lowest edge.
  const things = (row: [string, number, number][], at: number) =>
    row.map(([symbol, left, size]) => prop(symbol, left, at + 2, size)).join('')
  // Ordered from the wall forwards. The boards and the wall's grooves reach beyond the hatch and
  // rely on the clip in the result to cut them off.
  const inside = [
    gradient(y, y + h, dark(room, 0.35), room, lite(room, 0.12)),
    `<g stroke="${dark(room, 0.3)}" stroke-width="3" opacity=".55"><path d="M110,140V420M178,140V420M246,140V420M314,140V420M382,140V420M450,140V420M518,140V420M586,140V420M654,140V420"/></g>`,
    haze(things(stock[0], 252) + board(250) + things(stock[1], 340) + board(338), dark(room, 0.2), 0.16),
    halo(224, 290, 240, lite(room, 0.45), 0.9),
    wanted ? poster(wanted) : '',
    bulb(350, 160, 44, light),
  ].join('')
  const body: Shapes = [
    shape(rrect(14, 96, 692, TRUCK_HEIGHT, 30), paint, {
      shade: 0,
      light: 7,
      line: 0,
      in:
        `<rect y="96" width="720" height="26" fill="#fff" opacity=".14"/>` +
        `<rect x="14" y="96" width="12" height="${TRUCK_HEIGHT}" fill="#fff" opacity=".2"/><rect x="692" y="96" width="14" height="${TRUCK_HEIGHT}" fill="${dark(paint, 0.5)}" opacity=".4"/>`,
    }),
  ]
  // The truck has to follow the town to hide its lower part, and the room comes after the body
  // because nothing is cut out of the paint. The hatch's outline goes last, over the edge of the
  // clip.
  return (
    `<g transform="translate(0 ${MORE_SKY})">` +
    gradient(-MORE_SKY, 130, ...sky) +
    halo(410, -92, 120, '#fffbe0', 0.5) +
    `<circle cx="410" cy="-92" r="36" fill="#fffbe6"/>` +
    stars([
      [30, 24, 7],
      [130, -60, 9],
      [486, 14, 6],
      [220, 18, 5],
      [250, -90, 7],
      [60, -110, 6],
      [408, 4, 4],
    ]) +
    town(towers) +
    figure(body, 5) +
    [34, 686].flatMap(left => [116, 430, 470].map(top => bolt(left, top, 5, lite(paint, 0.2)))).join('') +
    shutter(paint, sign) +
    `<clipPath id="${clip}"><path d="${rrect(x, y, w, h, 16)}"/></clipPath><g clip-path="url(#${clip})">${inside}<rect x="${x}" y="${y}" width="${w}" height="46" fill="${INK}" opacity=".35"/></g>` +
    `<path d="${rrect(x, y, w, h, 16)}" fill="none" stroke="${INK}" stroke-width="6"/></g>`
  )
}

/** Awning and counter, which the keeper stands behind. Goes over the first 460 of the back. */
export function truckFront(name: string): string {
  const { awning, wood, counter, light } = TRADERS[name]
  const count = 13
  const width = 676 / count
  // Each flap is 52 wide and ends in a half ellipse, 15 deep, down to y 183. The odd count lets
  // the awning's own colour begin and end the row.
  const scallops = Array.from({ length: count }, (_, i) =>
    shape(
      `M${22 + i * width},126h${width}v42a${width / 2},15 0 0 1 ${-width},0Z`,
      i % 2 ? '#fff6e0' : awning,
      { shade: 7, light: 0, line: 2 },
    ),
  )
  const lamps = Array.from({ length: 7 }, (_, i) => {
    const x = 60 + i * 100
    return (
      halo(x, 128, 30, light, 0.8) +
      `<circle cx="${x}" cy="128" r="8" fill="#fffbe0" stroke="${INK}" stroke-width="3.5"/>`
    )
  })
  const top = shape(rrect(18, 398, 684, 28, 10), lite(wood, 0.22), { shade: 7, light: 4 })
  // Starts 8 above the lower edge of the top board, which is drawn over it, so no gap can open
  // between them. Its dark band, down to 432, is the shadow under that board.
  const side = shape(rrect(30, 418, 660, 72, 8), wood, {
    shade: 8,
    light: 0,
    in: `<path d="M30,446H690M190,420V446M430,420V446M300,446V490M560,446V490" stroke="${dark(wood, 0.3)}" stroke-width="3.5" opacity=".6" fill="none"/><rect x="30" y="418" width="660" height="14" fill="${dark(wood, 0.6)}" opacity=".4"/>`,
  })
  return (
    figure([shape(rrect(14, 116, 692, 20, 10), dark(awning, 0.2), { shade: 4 }), scallops], 4.5) +
    lamps.join('') +
    figure([side, top], 4.5) +
    counter.map(([symbol, x, size]) => prop(symbol, x, 408, size)).join('')
  )
}

/** Bumper and lights below the goods: 720 x 180; the tabs lie over its lower part. */
export function truckTail(): string {
  // The yellow part leaves 22 of red on both sides. Placed at 20 and 630, the lamps keep the same
  // distance of 20 from either end of the 720.
  const lamp = (x: number) => [
    shape(rrect(x, 6, 70, 34, 12), '#f25a48', { shade: 6, light: 4 }),
    shape(rrect(x + 22, 6, 26, 34, 5), '#ffce3a', { shade: 6, light: 4 }),
  ]
  return figure(
    [
      shape(rrect(4, 4, 712, 60, 14), '#8fa2c8', {
        shade: 0,
        light: 5,
        in: hazard(0, 12, 720, 52, '#ffce3a', INK, 22),
      }),
      lamp(20),
      lamp(630),
    ],
    4.5,
  )
}
