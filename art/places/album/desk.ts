/*
 * Builds the backdrop of the album screen as one SVG string, 720 wide and 1700 high. `desk` joins
 * its layers from back to front: gradient, fine grid, coarse grid, halo, then a crayon and a roll,
 * so whatever comes later in the sum covers what came before.
 */
import { line } from '../../draw/details'
import { figure, newId, oval, rrect, shape } from '../../draw/draw'
import { gradient } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/**
 * The gradient and the grid rectangles repeat 1700 as a literal, so change them together.
 */
export const DESK_HEIGHT = 1700

const crayon = (x: number, y: number, turn: number, color: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${figure(
    [
      shape(rrect(-60, -13, 104, 26, 4), color, {
        shade: 6,
        in: line('M-44,-16V16M28,-16V16', '#3b2447', 4, 0.5),
      }),
      shape('M44,-11L66,-4V4L44,11Z', color, { shade: 4 }),
    ],
    4,
  )}</g>`

const roll = (x: number, y: number, color: string) =>
  figure(
    [
      shape(oval(x, y, 46), color, { shade: 9, light: 5, in: line(oval(x, y, 35), '#fff', 6, 0.5) }),
      shape(oval(x, y, 21), '#5a3f78', { shade: 0, light: 0 }),
    ],
    4,
  )

/** A cutting mat on which the sticker album lies. */
export function desk(): string {
  const grid = (step: number, width: number, opacity: number) => {
    const id = newId()
    // Half of each line falls outside its tile and is clipped, so a width of 2 shows as 1. Every
    // fifth fine line meets a coarse one: 5 × 24 = 120.
    return `<pattern id="${id}" width="${step}" height="${step}" patternUnits="userSpaceOnUse"><path d="M0,0H${step}M0,0V${step}" stroke="#d8fff0" stroke-width="${width}"/></pattern><rect width="720" height="1700" fill="url(#${id})" opacity="${opacity}"/>`
  }
  return (
    gradient(0, 1700, '#2fb8a8', '#229a98', '#1d7f8c') +
    grid(24, 2, 0.16) +
    grid(120, 4, 0.3) +
    halo(360, 160, 460, '#e8fff0', 0.4) +
    crayon(340, 44, -13, '#ff7fb0') +
    roll(60, 250, '#ff9a5a')
  )
}
