/*
 * Each function returns a piece of SVG text, which the caller sets into a larger drawing, for
 * instance through `detail` so that it stays out of the common outline. Edges and shadows are
 * derived from the given colour with `dark`, so one colour is enough to restyle a piece.
 * Coordinates are drawing units with y growing downwards. The text depends on the arguments alone,
 * except for warning stripes, which also take a fresh id.
 */
import { dark } from './color'
import { newId } from './draw'
import { INK } from './palette'

/** Small plain SVG details used everywhere. */

export const line = (d: string, color = INK, width = 3, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`

/** A drawing moved to (x, y), and so many times its size. */
export const placed = (x: number, y: number, svg: string, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${svg}</g>`

/** A white reflection. */
export const glint = (x: number, y: number, rx: number, ry: number, angle = 0, opacity = 0.85) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" transform="rotate(${angle} ${x} ${y})" fill="#fff" opacity="${opacity}"/>`

/**
 * The bright circle is smaller and sits higher than the dark one, which leaves a shadow mostly
 * below. With `r` 3 it has radius 2.16 and is raised by 0.6, so 1.44 of dark shows at the bottom
 * and only 0.24 at the top. The slot is centred on the bright circle, not on (x, y).
 */
export const bolt = (x: number, y: number, r = 3, color = '#c9d3e4') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${dark(color, 0.55)}"/>` +
  `<circle cx="${x}" cy="${y - r * 0.2}" r="${r * 0.72}" fill="${color}"/>` +
  `<path d="M${x - r * 0.45},${y + r * 0.2}L${x + r * 0.45},${y - r * 0.6}" stroke="${dark(color, 0.5)}" stroke-width="${r * 0.28}"/>`

/** A torn strip of sticky tape round its middle. */
export function tape(x: number, y: number, w: number, h: number, angle: number, color = '#f3e3b0') {
  // One call draws one tooth, 3 units deep and half of `h` tall. `way` 1 goes down with the tip to
  // the right, and -1 goes up with the tip to the left, so the teeth cut inwards at both ends.
  const torn = (way: number) => `l${3 * way},${(h / 4) * way}l${-3 * way},${(h / 4) * way}`
  // Two teeth make up the full height: with `h` 20 each is 10 tall. The path runs down the left
  // end, along the bottom and up the right end, and `Z` closes the top. It is centred on 0,0 so
  // that the rotation below turns the strip about its middle.
  const d = `M${-w / 2},${-h / 2}${torn(1)}${torn(1)}h${w}${torn(-1)}${torn(-1)}Z`
  // The white line lies at a quarter of the height, exactly where the upper teeth are deepest. Its
  // inset of 4 at both ends keeps it clear of their 3 units.
  return (
    `<g transform="translate(${x} ${y}) rotate(${angle})"><path d="${d}" fill="${color}" stroke="${dark(color, 0.5)}" stroke-width="1.4" stroke-linejoin="round"/>` +
    `<path d="M${-w / 2 + 4},${-h / 4}h${w - 8}" stroke="#fff" stroke-width="2" opacity=".6"/></g>`
  )
}

/** Warning stripes in a rectangle. */
export function hazard(
  x: number,
  y: number,
  w: number,
  h: number,
  color = '#ffce3a',
  stripe = INK,
  step = 12,
) {
  // Ids count for the whole SVG document, so two striped pieces in one picture need different
  // ones, or both would refer to the same clip. An id from `newId` also has the form that `render`
  // renumbers when it looks for equal drawings.
  const clip = newId()
  let d = ''
  // Each stripe leans to the right by `h`, at 45 degrees, and is followed by a gap as wide as
  // itself. Starting at `-h` fills the upper left corner: with `w` 48, `h` 12 and `step` 12,
  // stripes start at -12, 12 and 36, and the first one's top edge runs from 0 to 12. `step` must
  // be above 0, or the loop would not end.
  for (let i = -h; i < w + h; i += step * 2) d += `M${x + i},${y + h}l${h},${-h}h${step}l${-h},${h}Z`
  // The tag is left open because it is used twice: closed at once as the clip, and with a fill as
  // the ground. The clip cuts off the ends of stripes that stick out at the sides.
  const area = `<rect x="${x}" y="${y}" width="${w}" height="${h}"`
  return `<clipPath id="${clip}">${area}/></clipPath><g clip-path="url(#${clip})">${area} fill="${color}"/><path d="${d}" fill="${stripe}"/></g>`
}
