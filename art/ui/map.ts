import type { Sprite } from '../draw/atlas'
import { line } from '../draw/details'
import { dark, figure, newId, oval, randoms, shape } from '../draw/draw'
import { drawSymbol } from '../icons/icon'
import { fixed } from './plates'

/** The exploration map: its tiles, and what stands on them. */

const TILE = 96
/** Tiles reach a little over their neighbours, so that no gap shows between them. */
const OVER = 1
const random = randoms(5)

function ground(color: string, inside: string): string {
  const clip = newId()
  const side = TILE + 2 * OVER
  const square = `<rect x="${-OVER}" y="${-OVER}" width="${side}" height="${side}"`
  return `<clipPath id="${clip}">${square}/></clipPath><g clip-path="url(#${clip})">${square} fill="${color}"/>${inside}</g>`
}
const specks = (color: string, count = 9) =>
  Array.from({ length: count }, () => {
    const [x, y, r] = [6 + random() * 84, 6 + random() * 84, 3 + random() * 4]
    return `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.6}" fill="${color}" opacity=".55"/>`
  }).join('')
const standing = (symbol: string, size: number) =>
  `<ellipse cx="48" cy="82" rx="${size * 0.36}" ry="9" fill="#3b2447" opacity=".22"/>${drawSymbol(symbol, { x: 48, y: 88 - size * 0.47, size: size * 0.94 })}`

const grass = () => ground('#9bd65c', specks('#7fbf48') + specks('#c0ea84', 5))
const sand = () => ground('#f5d48c', specks('#e0b468') + specks('#fff0c0', 5))

/** The ground, in the order in which maps number it. */
const GROUND = {
  grass: grass(),
  grass2: grass(),
  flowers: grass() + standing('fe:blossom', 40),
  tree: grass() + standing('fe:deciduous-tree', 90),
  fir: grass() + standing('fe:evergreen-tree', 90),
  rock: grass() + standing('fe:rock', 62),
  house: grass() + standing('fe:derelict-house', 90),
  pump: grass() + standing('fe:fuel-pump', 74),
  sand: sand(),
  cactus: sand() + standing('fe:cactus', 80),
  palm: sand() + standing('fe:palm-tree', 88),
  moai: sand() + standing('fe:moai', 80),
  water: ground(
    '#5cc6ee',
    line('M10,28q10,-8,20,0t20,0M44,66q10,-8,20,0t20,0', '#c9f2ff', 5, 0.9) + specks('#45aedb', 4),
  ),
  pavement: ground('#d9d3e4', line('M0,0H96M0,48H96M48,0V48M24,48V96M72,48V96', '#b9b0cc', 4)),
  tower: ground('#d9d3e4', '') + standing('fe:office-building', 88),
  wheel: grass() + standing('fe:ferris-wheel', 92),
}

/** The atlas "map/tiles": frames "1", "2" … */
export const TILES = Object.fromEntries(
  Object.values(GROUND).map((svg, i) => {
    const side = TILE + 2 * OVER
    return [i + 1, fixed(side, side, `<g transform="translate(${OVER} ${OVER})">${svg}</g>`)]
  }),
)

/** A point of the map: a round sign on a pin. */
const point = (symbol: string, color: string): Sprite =>
  fixed(
    96,
    110,
    `<ellipse cx="48" cy="101" rx="20" ry="6" fill="#3b2447" opacity=".28"/>` +
      figure(
        [
          shape('M34,74L48,100L62,74Z', dark(color, 0.15), { shade: 0, light: 0 }),
          shape(oval(48, 44, 36), color, { shade: 8, light: 4 }),
        ],
        4.5,
      ) +
      `<circle cx="48" cy="43" r="27" fill="#fff8e6"/>${drawSymbol(symbol, { x: 48, y: 43, size: 44, line: 2.8 })}`,
  )

const [TALK, FIGHT, PRIZE, FRIEND, ELITE] = ['#3fa6f5', '#f25a48', '#ffc22e', '#6ccb45', '#b068f2']

const POINTS: [symbol: string, color: string][] = [
  ['fe:speech-balloon', TALK],
  ['fe:crossed-swords', FIGHT],
  ['fe:wrapped-gift', PRIZE],
  ['fe:handshake', FRIEND],
  ['head:hulk', ELITE],
  ['fe:red-question-mark', TALK],
  ['fe:scroll', TALK],
  ['fe:radio', TALK],
  ['fe:telephone-receiver', TALK],
  ['fe:magnifying-glass-tilted-left', TALK],
  ['fe:skull', FIGHT],
  ['fe:bomb', FIGHT],
  ['fe:robot', FIGHT],
  ['fe:alien-monster', FIGHT],
  ['fe:package', PRIZE],
  ['fe:canned-food', PRIZE],
  ['fe:toolbox', PRIZE],
  ['fe:money-bag', PRIZE],
  ['fe:backpack', PRIZE],
  ['fe:key', PRIZE],
  ['fe:camping', FRIEND],
  ['fe:hospital', FRIEND],
  ['head:gus', FRIEND],
  ['fe:crown', ELITE],
]

const CLOUD = 'M14,78A22,22 0 0 1 10,38A30,30 0 0 1 56,14A28,28 0 0 1 106,30A26,26 0 0 1 104,78Z'

export const MAP: Record<string, Sprite> = {
  ...Object.fromEntries(
    POINTS.map(([symbol, color], i) => [`task${String(i + 1).padStart(3, '0')}`, point(symbol, color)]),
  ),
  home: fixed(
    120,
    120,
    `<ellipse cx="60" cy="102" rx="50" ry="12" fill="#3b2447" opacity=".25"/>${drawSymbol('fe:camping', { x: 60, y: 58, size: 104 })}`,
  ),
  cloud: fixed(120, 92, figure(shape(CLOUD, '#ffffff', { shade: 12, light: 0, line: 0 }), 3.5, '#9fb4dc')),
}
