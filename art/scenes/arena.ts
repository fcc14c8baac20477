import { placed } from '../draw/details'
import { figure, lite, newId, pole, shape } from '../draw/draw'
import { HEADS } from '../figures/heads'
import { halo } from '../ui/plates'
import { haze } from './scenery'

/**
 * What the arenas of the modes share. The squad stands between x 60 and 300, its enemies between 400 and 670, their
 * feet between y 730 and 980: there the ground is plain. Texts lie over y < 220, buttons over y > 1090, and tall phones
 * crop 80 at each side.
 */

/** Light that lies on the ground. */
export const glow = (x: number, y: number, rx: number, ry: number, color: string, opacity = 0.6, core = 0) =>
  `<g transform="translate(${x} ${y}) scale(1 ${(ry / rx).toFixed(3)})">${halo(0, 0, rx, color, opacity, core)}</g>`

/** Light that falls from a lamp at (x, y) and fades before the ground; `to` is the middle of its lower end. */
export function beam(x: number, y: number, to: number, below: number, half: number, strength: number) {
  const id = newId()
  return (
    `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="#fff8c8" stop-opacity="${strength}"/><stop offset="1" stop-color="#fff8c8" stop-opacity="0"/></linearGradient>` +
    `<path d="M${x - 26},${y}H${x + 26}L${to + half},${below}H${to - half}Z" fill="url(#${id})"/>`
  )
}

const SHIRTS = ['#f25a48', '#ffce3a', '#3fa6f5', '#6ccb45', '#b068f2', '#ff9ab4', '#ffffff']

/** Somebody who watches, from the chest up; `cheers` throws up the arms. */
export function fan(name: string, x: number, y: number, size: number, i: number, cheers = i % 3 === 0) {
  const skin = i % 2 ? '#f2c09a' : '#b5d77a'
  const arms = cheers && pole('M-36,30C-64,12,-74,-24,-70,-52M36,30C64,12,74,-24,70,-52', skin, 18)
  const body = shape('M-48,90C-50,14,-26,0,0,0C26,0,50,14,48,90Z', SHIRTS[(i * 3) % SHIRTS.length], {
    line: 0,
  })
  return placed(x, y, figure([arms, body], 5) + HEADS[name], size)
}

/** People against the light: only hats and hair tell who it is. */
export function silhouettes(names: string[], y: number, size: number, color: string) {
  const step = 760 / names.length
  return names
    .map((name, i) => {
      const someone = fan(name, (i + 0.5) * step - 20, y + (i % 2) * 14, size, i, i % 4 === 1)
      const own = i % 2 ? color : lite(color, 0.08)
      return `<g transform="translate(0 -6)">${haze(someone, lite(color, 0.4), 1)}</g>${haze(someone, own, 1)}`
    })
    .join('')
}
