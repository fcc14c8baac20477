import type { Sprite } from '../draw/atlas'
import { figure, moved, newId, oval, rrect, type Shapes, shape } from '../draw/draw'
import { drawSymbol } from '../icons/icon'
import { fixed, halo } from './plates'

const coin = (x: number, y: number, turn = 0): Shapes =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    shape(oval(0, 0, 13, 10), '#ffcf33', {
      shade: 4,
      light: 2,
      in: '<ellipse rx="7" ry="5" fill="none" stroke="#d98e1e" stroke-width="2.5"/>',
    }),
  )
const note = (x: number, y: number, turn: number): Shapes =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    shape(rrect(-17, -10, 34, 20, 4), '#7bd65c', {
      shade: 4,
      light: 2,
      in: '<circle r="5" fill="#dff7b8"/>',
    }),
  )

/** What lies about where something was earned. */
export const LOOT: Record<string, Sprite> = {
  coin: fixed(34, 28, figure(coin(17, 13), 3)),
  note: fixed(44, 30, figure(note(22, 14, 0), 3)),
}

const HEAPS: Shapes[] = [
  [],
  [coin(52, 46, -8), coin(76, 48, 10)],
  [note(50, 38, -22), coin(78, 38, 8), coin(60, 45), coin(84, 48, 14)],
  [note(44, 30, -30), note(80, 26, 18), coin(62, 24, -6), coin(46, 42), coin(72, 40, 8), coin(88, 45, 16)],
  [
    note(36, 26, -38),
    note(88, 20, 26),
    coin(62, 10, -6),
    coin(44, 20, -12),
    coin(80, 20, 10),
    coin(54, 30),
    coin(74, 34, 8),
    coin(38, 42, -10),
    coin(92, 42, 14),
    coin(64, 46),
  ],
]

/** The pot that collects idle profit, from empty (0) to overflowing (4). */
export function pot(fill: number): Sprite {
  const clip = newId()
  const body = shape('M20,46H108C118,76,108,114,92,118H36C20,114,10,76,20,46Z', '#7d8fc4', {
    shade: 12,
    light: 0,
    in: '<path d="M26,60C24,80,30,98,38,106" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none" opacity=".45"/>',
  })
  const handles = [
    shape('M14,58H2V82H16V74H10V66H15Z', '#5a6a92', { shade: 3 }),
    shape('M114,58H126V82H112V74H118V66H113Z', '#5a6a92', { shade: 3 }),
  ]
  const mouth = figure(shape(oval(64, 46, 50, 13), '#3d3560', { shade: 0, light: 0 }))
  const rim = `<clipPath id="${clip}"><path d="M0,46H128V130H0Z"/></clipPath><g clip-path="url(#${clip})">${figure(shape('M10,42A54,17 0 0 0 118,42V52A54,17 0 0 1 10,52Z', '#a9b8e2', { shade: 3 }))}</g>`
  const glow = fill > 3 ? halo(64, 40, 56, '#ffe05a', 0.9, 0.2) : ''
  const drawn = glow + figure([handles, body]) + mouth + figure(HEAPS[fill], 3) + rim
  return fixed(144, 144, `<g transform="translate(8 16)">${drawn}</g>`)
}

/** Gold on the top-up tiles, from a coin (0) to a vault (5). */
const PILES: [symbol: string, x: number, y: number, size: number][][] = [
  [['fe:coin', 64, 62, 76]],
  [
    ['fe:coin', 44, 50, 66],
    ['fe:coin', 80, 72, 74],
  ],
  [
    ['own:ingots', 64, 50, 96],
    ['fe:coin', 34, 88, 54],
    ['fe:coin', 92, 92, 50],
  ],
  [
    ['own:ingots', 42, 42, 78],
    ['own:ingots', 84, 58, 88],
    ['fe:coin', 36, 92, 54],
  ],
  [
    ['gi:open-treasure-chest', 64, 54, 108],
    ['fe:coin', 28, 98, 46],
    ['own:ingots', 92, 92, 62],
  ],
  [
    ['own:ingots', 98, 40, 62],
    ['gi:strongbox', 58, 52, 92],
    ['own:ingots', 92, 92, 66],
    ['fe:coin', 26, 96, 50],
  ],
]
export const goldPile = (step: number): Sprite =>
  fixed(
    128,
    124,
    PILES[step].map(([name, x, y, size]) => drawSymbol(name, { x, y, size, color: '#ffcf33' })).join(''),
  )
