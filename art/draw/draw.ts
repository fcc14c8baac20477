import { dark, lite } from './color'
import { INK } from './palette'

export { dark, lite, mix } from './color'
export { INK } from './palette'
export { oval, poly, rrect, star } from './path'
export { randoms } from './randoms'

/** A drawn thing in two layers, so that a whole figure can share one dark outline. Both are SVG. */
export interface Shape {
  outline: string
  body: string
}
/** Shapes in drawing order; lists may be nested and may hold nothing. */
export type Shapes = Shape | null | undefined | false | '' | Shapes[]

let lastId = 0
/** A new id for a clip path or gradient. Pictures don't depend on its number. */
export const newId = () => `i${lastId++}`

interface ShapeStyle {
  /** Depth of the shadow along the lower edge. */
  shade?: number
  /** Depth of the light along the upper edge. */
  light?: number
  /** Width of the inner contour. */
  line?: number
  /** SVG inside the shape, below shadow and light. */
  in?: string
  /** SVG inside the shape, above shadow and light. */
  over?: string
}

/** A filled body with soft shading. Light comes from straight above, so a unit can be mirrored. */
export function shape(d: string, fill: string, style: ShapeStyle = {}): Shape {
  const { shade = 6, light = 3, line: width = 2 } = style
  const clip = newId()
  const gradient = newId()
  // everything outside the path, moved up or down, leaves a crescent inside the clip
  const crescent = (dy: number, color: string, opacity: number) =>
    `<path d="M-2000-2000H2000V2000H-2000Z${d}" fill-rule="evenodd" transform="translate(0 ${dy})" fill="${color}" opacity="${opacity}"/>`
  return {
    outline: `<path d="${d}"/>`,
    body: [
      `<linearGradient id="${gradient}" x2="0" y2="1"><stop stop-color="${lite(fill, 0.16)}"/><stop offset="1" stop-color="${dark(fill, 0.03)}"/></linearGradient>`,
      `<clipPath id="${clip}"><path d="${d}"/></clipPath><g clip-path="url(#${clip})">`,
      `<path d="${d}" fill="url(#${gradient})"/>`,
      style.in,
      shade && crescent(-shade, dark(fill, 0.38), 0.5),
      light && crescent(light, lite(fill, 0.75), 0.7),
      style.over,
      '</g>',
      width &&
        `<path d="${d}" fill="none" stroke="${dark(fill, 0.62)}" stroke-width="${width}" stroke-linejoin="round"/>`,
    ]
      .filter(Boolean)
      .join(''),
  }
}

/** A thick line that takes part in the outline: antenna, strap, pole. */
export const pole = (d: string, color: string, width = 5): Shape => ({
  outline: `<path d="${d}" fill="none" stroke-linecap="round" data-width="${width}"/>`,
  body:
    `<path d="${d}" fill="none" stroke="${dark(color, 0.35)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>` +
    `<path d="${d}" transform="translate(0 ${-width * 0.14})" fill="none" stroke="${color}" stroke-width="${width * 0.6}" stroke-linecap="round" stroke-linejoin="round"/>`,
})

/** Plain SVG on top, outside the common outline. */
export const detail = (svg: string): Shape => ({ outline: '', body: svg })

const flat = (shapes: Shapes): Shape[] =>
  Array.isArray(shapes) ? shapes.flatMap(flat) : shapes ? [shapes] : []

/** Shapes under an SVG transform. */
export function moved(transform: string, ...shapes: Shapes[]): Shape {
  const wrap = (svg: string) => `<g transform="${transform}">${svg}</g>`
  const list = flat(shapes)
  return { outline: wrap(list.map(s => s.outline).join('')), body: wrap(list.map(s => s.body).join('')) }
}

/** Joins shapes into one figure: first the common dark outline behind all, then the bodies. */
export function figure(shapes: Shapes, width = 4.5, ink = INK): string {
  const list = flat(shapes)
  const outline = list
    .map(s => s.outline)
    .join('')
    .replace(/data-width="([\d.]+)"/g, (_, pole) => `stroke-width="${Number(pole) + 2 * width}"`)
  return `<g fill="${ink}" stroke="${ink}" stroke-width="${2 * width}" stroke-linejoin="round">${outline}</g>${list.map(s => s.body).join('')}`
}

/** A whole SVG document that shows the given area, `scale` pixels to the unit. */
export const svgDocument = (body: string, x: number, y: number, w: number, h: number, scale = 1) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${w} ${h}" width="${Math.round(w * scale)}" height="${Math.round(h * scale)}">${body}</svg>`
