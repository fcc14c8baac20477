import type { Sprite } from '../draw/atlas'
import { dark, INK, lite, newId, rrect } from '../draw/draw'

/** The surfaces that panels, buttons and cells are built from. All are SVG. */

export const fixed = (width: number, height: number, svg: string): Sprite => ({ width, height, svg })

/** A picture whose middle stretches. `border` is left, top, right, bottom, or one width for all sides. */
export function nine(
  width: number,
  height: number,
  border: number | [number, number, number, number],
  svg: string,
): Sprite {
  const [left, top, right, bottom] = typeof border === 'number' ? Array<number>(4).fill(border) : border
  return { width, height, svg, borders: { left, top, right, bottom } }
}

export const box = (x: number, y: number, w: number, h: number, r: number, fill: string, extra = '') =>
  `<path d="${rrect(x, y, w, h, r)}" fill="${fill}" ${extra}/>`

/** A vertical blend, as its definition and the fill that uses it. */
export function blend(...colors: string[]): { def: string; fill: string } {
  const id = newId()
  const stops = colors.map((color, i) => `<stop offset="${i / (colors.length - 1)}" stop-color="${color}"/>`)
  return {
    def: `<linearGradient id="${id}" x2="0" y2="1">${stops.join('')}</linearGradient>`,
    fill: `url(#${id})`,
  }
}

/** A soft light: `color` in the middle, nothing at the edge. */
export function halo(x: number, y: number, r: number, color: string, opacity = 1, core = 0): string {
  const id = newId()
  return (
    `<radialGradient id="${id}"><stop offset="${core}" stop-color="${color}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>` +
    `<circle cx="${x}" cy="${y}" r="${r}" fill="url(#${id})"/>`
  )
}

/** An outlined plate: ink edge, coloured rim, lighter face, thin light along the rim. */
export function plate(
  w: number,
  h: number,
  r: number,
  rim: string,
  face: string,
  edge = 4,
  width = 8,
): string {
  const rimBlend = blend(lite(rim, 0.25), dark(rim, 0.12))
  const faceBlend = blend(lite(face, 0.2), face)
  const inset = edge + width
  return [
    rimBlend.def,
    faceBlend.def,
    box(0, 0, w, h, r, INK),
    box(edge, edge, w - 2 * edge, h - 2 * edge, r - edge, rimBlend.fill),
    box(
      edge + 1.5,
      edge + 1.5,
      w - 2 * edge - 3,
      h - 2 * edge - 3,
      r - edge - 1,
      'none',
      'stroke="#fff" stroke-opacity=".35" stroke-width="2"',
    ),
    width &&
      box(inset - 2.5, inset - 2.5, w - 2 * inset + 5, h - 2 * inset + 5, r - inset + 2.5, dark(rim, 0.5)),
    box(inset, inset, w - 2 * inset, h - 2 * inset, r - inset, faceBlend.fill),
  ]
    .filter(Boolean)
    .join('')
}
