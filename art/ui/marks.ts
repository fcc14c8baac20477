/*
 * Draws the small marks laid over other parts of the interface: badges, glows, rays, arrows,
 * pointers and single symbols. Simple ones wrap a named symbol in a square canvas, while light
 * effects are built from gradients that fade to nothing, so that they have no hard edge. The table
 * is merged into KIT beside the panels, buttons, bars and cells; names share one space there, and
 * a later part replaces an earlier one of the same name.
 */
import type { Sprite } from '../draw/atlas'
import { tape } from '../draw/details'
import { figure, INK, newId, oval, poly, shape, star } from '../draw/draw'
import { UI } from '../draw/palette'
import { drawSymbol } from '../icons/icon'
import { fixed, halo } from './plates'

/**
 * The symbol is centred and takes 82% of the canvas, which leaves a margin for its outline: at
 * size 56 it is about 46 wide, with 5 free on each side. The marks drawn from 'gi:' pass a colour,
 * those from 'fe:' leave it out.
 */
const symbol = (name: string, size: number, color?: string): Sprite =>
  fixed(size, size, drawSymbol(name, { x: size / 2, y: size / 2, size: size * 0.82, color, line: 3.4 }))

/** Light rays round a prize; turn them slowly. */
function rays(size: number, count: number, light = '#fff8d0', color = '#ffe27a', end = '#ffd23a'): string {
  const middle = size / 2
  // The gradient is measured in canvas units, not by the box of the path, so its centre stays on
  // the middle of the canvas and it reaches zero opacity exactly at the radius where the wedges
  // end.
  const fade = newId()
  const wedges = Array.from({ length: count }, (_, i) => {
    // Gives a point on the outer circle, where part is a fraction of one step. A wedge goes from 0
    // to 0.5, so light and gap are equally wide: with 14 rays a step is about 25.7 degrees and
    // each ray takes about 12.9 of them. The wedges are joined into the data of a single path and
    // share one fill.
    const at = (part: number): [number, number] => {
      const angle = ((i + part) / count) * Math.PI * 2
      return [middle + middle * Math.cos(angle), middle + middle * Math.sin(angle)]
    }
    return poly([middle, middle], at(0), at(0.5))
  }).join('')
  return (
    `<radialGradient id="${fade}" gradientUnits="userSpaceOnUse" cx="${middle}" cy="${middle}" r="${middle}"><stop stop-color="${light}"/><stop offset=".5" stop-color="${color}" stop-opacity=".7"/><stop offset="1" stop-color="${end}" stop-opacity="0"/></radialGradient>` +
    `<path d="${wedges}" fill="url(#${fade})"/>`
  )
}

/**
 * A beam of light from above, 10 wide at the top and 70 at y 100. Setting x2 to 0 and y2 to 1
 * makes the gradient run downwards instead of across, so the beam fades out towards its foot.
 */
function cone(): string {
  const id = newId()
  return (
    `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".85"/><stop offset="1" stop-color="#fff6c4" stop-opacity="0"/></linearGradient>` +
    `<path d="M35,0H45L75,100H5Z" fill="url(#${id})"/>`
  )
}

/**
 * Marks that stand for opposites keep one canvas, so either can take the other's place: 'down' is
 * 'up' mirrored in the 36 high square, with y 5 becoming 31 and 19 becoming 17. In 'hand-ring' the
 * ink stroke is 11 wide and the yellow one over it 6, which leaves 2.5 of ink inside and outside
 * the ring.
 */
export const MARKS: Record<string, Sprite> = {
  badge: fixed(
    40,
    40,
    `<circle cx="20" cy="20" r="19" fill="${INK}"/><circle cx="20" cy="20" r="16" fill="#fff"/>` +
      figure(
        shape(oval(20, 20, 13), '#ff4a3d', {
          shade: 4,
          light: 0,
          line: 0,
          in: '<ellipse cx="15" cy="14" rx="5" ry="3" fill="#fff" opacity=".8" transform="rotate(-30 15 14)"/>',
        }),
        0,
      ),
  ),
  glow: fixed(96, 96, halo(48, 48, 48, '#ffffff', 0.95)),
  'glow-gold': fixed(96, 96, halo(48, 48, 48, '#ffd84a', 0.95)),
  rays: fixed(180, 180, rays(180, 14)),
  'rays-white': fixed(180, 180, rays(180, 14, '#ffffff', '#ffffff', '#ffffff')),
  'light-spot': fixed(80, 100, cone()),
  sparkle: fixed(
    40,
    40,
    `<path d="${star(20, 20, 4, 19, 4.5)}" fill="#fff"/>${halo(20, 20, 12, '#fff6b0', 0.8)}`,
  ),
  /** Shows a new player where to tap. */
  hand: fixed(
    110,
    110,
    drawSymbol('fe:backhand-index-pointing-up', { x: 55, y: 55, size: 96, turn: -28, line: 4 }),
  ),
  'hand-ring': fixed(
    96,
    96,
    `<circle cx="48" cy="48" r="40" fill="none" stroke="${INK}" stroke-width="11"/><circle cx="48" cy="48" r="40" fill="none" stroke="#ffe45a" stroke-width="6"/>`,
  ),
  tape: fixed(90, 34, tape(45, 17, 80, 24, -3)),
  lock: symbol('fe:locked', 56),
  check: fixed(
    64,
    56,
    figure(shape('M6,28L16,17L26,27L48,6L58,16L26,48Z', UI.green, { shade: 5, line: 0 }), 4.5),
  ),
  up: fixed(36, 36, figure(shape('M18,5L32,19H24V31H12V19H4Z', UI.green, { shade: 3, line: 0 }), 3)),
  down: fixed(36, 36, figure(shape('M18,31L32,17H24V5H12V17H4Z', UI.red, { shade: 3, line: 0 }), 3)),
  clock: symbol('fe:alarm-clock', 56),
  power: symbol('fe:crossed-swords', 56),
  crown: symbol('fe:crown', 56),
  heart: symbol('fe:red-heart', 48),
  sound: symbol('fe:speaker-high-volume', 56),
  music: symbol('fe:musical-note', 56),
  edit: symbol('fe:pencil', 52),
  link: symbol('fe:link', 52),
  search: symbol('fe:magnifying-glass-tilted-left', 52),
  trash: symbol('fe:wastebasket', 52),
  video: symbol('fe:clapper-board', 56),
  skip: fixed(
    60,
    48,
    figure(
      [
        shape('M6,8L28,24L6,40Z', '#fff', { shade: 4, line: 0 }),
        shape('M28,8L50,24L28,40Z', '#fff', { shade: 4, line: 0 }),
      ],
      4,
    ),
  ),
  auto: symbol('gi:clockwise-rotation', 56, '#fff1cf'),
  wifi: symbol('gi:wifi-router', 48, UI.blue),
}
