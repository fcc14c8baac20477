import type { Sprite } from '../../draw/atlas'
import { figure, newId, oval, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { haze } from '../../scenes/scenery'
import { fixed } from '../../ui/plates'

/** The clouds of the exploration map: a quiet sea of them, and the sleepers along its shore. */

const LINE = '#7d83c4'
const LID = '#5c5aa0'

/** Heaps of the sea. Each stands on the lower middle of its tile and hides a part of those behind it. */
const HEAPS = [
  'M-64,34C-78,22,-72,2,-56,0C-58,-22,-30,-34,-16,-22C-4,-40,30,-38,36,-18C56,-24,74,-2,62,14C76,22,70,38,58,42H-56Z',
  'M-62,38C-78,28,-74,8,-58,6C-62,-10,-42,-24,-28,-14C-18,-36,16,-42,26,-22C44,-32,66,-12,58,4C76,8,74,34,60,42H-54Z',
  'M-64,36C-76,24,-70,8,-58,6C-54,-18,-34,-22,-22,-14C-10,-28,12,-30,20,-16C34,-28,60,-16,56,2C74,8,74,30,62,42H-56Z',
]
const SEA = { width: 156, height: 92 }
const TALL = 190

/** Light from above, middle, low, edge: in the morning sun far away, between, and near. */
const LIGHTS = [
  ['#fff9ee', '#ffe9da', '#f6cfd2', '#e8b4c0'],
  ['#fff6f8', '#f4e2f2', '#dcc4e8', '#c4a8d8'],
  ['#f0eaff', '#d6cff6', '#b3abe4', '#9b96d4'],
]

function heap(d: string, [top, middle, low, edge]: string[]): string {
  const id = newId()
  const clip = newId()
  return (
    `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".45" stop-color="${middle}"/><stop offset="1" stop-color="${low}"/></linearGradient>` +
    `<clipPath id="${clip}"><path d="${d}"/></clipPath>` +
    `<path d="${d}" fill="url(#${id})" stroke="${edge}" stroke-width="2.6"/>` +
    `<g clip-path="url(#${clip})"><path d="M-2000-2000H2000V2000H-2000Z${d}" fill-rule="evenodd" transform="translate(0 5)" fill="#fff" opacity=".85"/></g>`
  )
}

const seaTile = (d: string, light: string[], inside = '', height = SEA.height): Sprite =>
  fixed(
    SEA.width,
    height,
    `${inside}<g transform="translate(${SEA.width / 2} ${height - 46})">${heap(d, light)}</g>`,
  )

/** What looks out of the sea and makes curious: symbol, size, light, lean. */
const PEAKS: [symbol: string, size: number, light: number, turn?: number][] = [
  ['fe:ferris-wheel', 132, 1],
  ['fe:sauropod', 128, 1],
  ['fe:tokyo-tower', 136, 0, 4],
  ['fe:moai', 92, 2, -6],
]

/** The tile set "map/clouds": three heaps for each light, then those with something behind them. */
export const SEA_TILES: Record<string, Sprite> = Object.fromEntries(
  [
    ...LIGHTS.flatMap(light => HEAPS.map(d => seaTile(d, light))),
    ...PEAKS.map(([symbol, size, light, turn], i) => {
      const place = { x: SEA.width / 2, y: TALL - 50 - size / 2, size, turn, line: 3.2 }
      return seaTile(HEAPS[i % 3], LIGHTS[light], haze(drawSymbol(symbol, place), '#fff0ee', 0.22), TALL)
    }),
  ].map((sprite, i) => [i + 1, sprite]),
)

const BODY =
  'M-46,30C-62,28,-62,4,-46,0C-50,-22,-24,-36,-10,-24C2,-42,34,-34,34,-14C54,-16,62,10,48,20C48,30,38,32,32,30Z'

const eye = (x: number, open: boolean) =>
  open
    ? `<ellipse cx="${x}" cy="1" rx="5" ry="6.5" fill="#3b2447"/><circle cx="${x - 1.5}" cy="-1.5" r="2" fill="#fff"/>`
    : `<path d="M${x - 7},0q7,7,14,0" fill="none" stroke="${LID}" stroke-width="3.6" stroke-linecap="round"/>`

/** A sleeper: eyes left and right open or closed. */
function sleeper(left: boolean, right: boolean, mouth: string): string {
  const face =
    `<ellipse cx="-25" cy="11" rx="7" ry="4.5" fill="#ff9ab4" opacity=".75"/><ellipse cx="23" cy="11" rx="7" ry="4.5" fill="#ff9ab4" opacity=".75"/>` +
    eye(-14, left) +
    eye(12, right) +
    mouth
  return figure(shape(BODY, '#ffffff', { shade: 10, light: 0, line: 0 }), 3.6, LINE) + face
}

const snore = `<ellipse cx="-1" cy="12" rx="3.6" ry="4.4" fill="${LID}"/>`
const smile = `<path d="M-6,10q5,5,10,0" fill="none" stroke="${LID}" stroke-width="3" stroke-linecap="round"/>`
const gasp = figure(shape(oval(-1, 14, 5, 6.5), '#8a3f6a', { shade: 0, light: 0, line: 0 }), 1)

const cloud = (svg: string): Sprite =>
  fixed(
    124,
    92,
    `<ellipse cx="62" cy="80" rx="42" ry="8" fill="#3b2447" opacity=".2"/><g transform="translate(62 44)">${svg}</g>`,
  )

/** Asleep, smiling in its dreams, peeping at the player, woken by a tap. */
export const CLOUDS: Record<string, Sprite> = {
  cloud: cloud(sleeper(false, false, snore)),
  'cloud-dream': cloud(sleeper(false, false, smile)),
  'cloud-peep': cloud(sleeper(false, true, smile)),
  'cloud-awake': cloud(sleeper(true, true, gasp)),
}
