/*
 * Draws the parts of a prize wheel as separate SVG strings: the tyre with 16 slots, the rim with
 * its sockets, a jack, a dart as pointer, and the hub. The tyre and rim are separate pictures, so
 * one can turn while the other rests. They fit because both take the radius RIM from here and are
 * drawn round their own middle. at() and point() turn angles into path coordinates and serve the
 * tent as well.
 */
import { bolt, hazard } from '../../draw/details'
import { dark, figure, INK, oval, rrect, shape, star } from '../../draw/draw'
import { UI } from '../../draw/palette'
import { drawSymbol } from '../../icons/icon'
import { halo } from '../../ui/plates'

/** The lucky wheel: a monster truck's wheel on a jack in the ring of a circus tent. */

const SLOTS = 16
/**
 * The inner edge of the slots on the tyre and the outer edge of the rim's disc, so changing it
 * keeps the two pictures matched.
 */
const RIM = 196
const RING = 306
const TYRE = 338

/**
 * Degrees run clockwise because y grows downwards in SVG: 0 is right, 90 the bottom and -90 the
 * top. With centre 350,350 and radius 306, 90 degrees gives 350,656.
 */
export const at = (x: number, y: number, radius: number, degrees: number): [number, number] => {
  const angle = (degrees * Math.PI) / 180
  return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)]
}
/**
 * Writes a place as SVG path text with one decimal. join() without an argument puts a comma
 * between the values: 350.0,656.0.
 */
export const point = (place: [number, number]) => place.map(value => value.toFixed(1)).join()

/** 700 x 700. The golden place at the bottom leads to the rim. */
export function tyre(): string {
  const middle = 350
  const step = 360 / SLOTS
  const knobs = Array.from({ length: 30 }, (_, i) => {
    // Knobs sit 12 degrees apart and widen inwards, from 7.4 degrees at the outside to 10 at the
    // base. The base at radius 316 disappears under the disc of radius 330, which is drawn later.
    const turn = (i * 360) / 30
    return shape(
      `M${[turn - 4.2, turn + 3.2].map((angle, side) => point(at(middle, middle, side ? TYRE + 8 : TYRE + 8, angle))).join('L')}L${point(at(middle, middle, TYRE - 22, turn + 4.6))}L${point(at(middle, middle, TYRE - 22, turn - 5.4))}Z`,
      '#6a6492',
      { shade: 3, light: 2 },
    )
  })
  const segments = Array.from({ length: SLOTS }, (_, i) => {
    // The half step centres slot 0 on 90 degrees: it spans 78.75 to 101.25, at the very bottom,
    // and the others follow clockwise.
    const [from, to] = [90 + step * (i - 0.5), 90 + step * (i + 0.5)]
    // An even number of slots lets the two plain colours alternate all the way round; with an odd
    // number, the last slot would match the golden one's other neighbour.
    const color = i === 0 ? '#ffc22e' : i % 2 ? '#fff4dc' : '#ff8f7a'
    // The path goes out along one side, clockwise along the outer arc, back in and anticlockwise
    // along the inner arc, hence the sweep flags 1 and 0. The large-arc flag stays 0 while a slot
    // is narrower than 180 degrees.
    const d = `M${point(at(middle, middle, RIM, from))}L${point(at(middle, middle, RING, from))}A${RING},${RING} 0 0 1 ${point(at(middle, middle, RING, to))}L${point(at(middle, middle, RIM, to))}A${RIM},${RIM} 0 0 0 ${point(at(middle, middle, RIM, from))}Z`
    return `<path d="${d}" fill="${color}" stroke="${dark('#d9705a', 0.35)}" stroke-width="3"/>`
  }).join('')
  const lamps = Array.from({ length: SLOTS }, (_, i) => {
    // Half a step past a slot's centre is its border, so the lamps sit between slots and cover the
    // seams.
    const [x, y] = at(middle, middle, RING + 2, 90 + step * (i + 0.5))
    return `${halo(x, y, 17, '#fff3a0', 0.9)}<circle cx="${x}" cy="${y}" r="7" fill="#fffbe0" stroke="${INK}" stroke-width="3.5"/>`
  }).join('')
  return (
    figure([knobs, shape(oval(middle, middle, TYRE - 8), '#575080', { shade: 12, light: 6, line: 0 })], 5) +
    `<circle cx="${middle}" cy="${middle}" r="${RING + 7}" fill="${INK}"/>` +
    segments +
    `<circle cx="${middle}" cy="${middle}" r="${RING}" fill="none" stroke="#fff" stroke-opacity=".5" stroke-width="3"/>` +
    `<circle cx="${middle}" cy="${middle}" r="${RING + 2}" fill="none" stroke="#8fa2c8" stroke-width="9"/><circle cx="${middle}" cy="${middle}" r="${RING + 7}" fill="none" stroke="${INK}" stroke-width="3"/>` +
    lamps
  )
}

/** 420 x 420: the rim with room for six prizes where the wheel nuts sit. It stays when the tyre turns. */
export function rim(): string {
  const middle = 210
  // The first socket is at the top. Neighbouring centres are 122 apart, the same as the radius, so
  // circles of radius 56 leave a gap of 10. The bolts start 30 degrees later and so fall between
  // the sockets.
  const sockets = Array.from({ length: 6 }, (_, i) => at(middle, middle, 122, -90 + i * 60))
  return (
    figure(shape(oval(middle, middle, RIM), '#8fa2c8', { shade: 12, light: 6, line: 0 }), 5) +
    `<circle cx="${middle}" cy="${middle}" r="${RIM - 14}" fill="#5a6a92"/><circle cx="${middle}" cy="${middle}" r="${RIM - 20}" fill="#6f80aa"/>` +
    halo(middle, middle, 170, '#dfe8ff', 0.55) +
    sockets
      .map(
        ([x, y]) =>
          `<circle cx="${x}" cy="${y}" r="56" fill="${dark('#5a6a92', 0.3)}" opacity=".55"/><circle cx="${x}" cy="${y + 2}" r="53" fill="#8fa2c8" opacity=".35"/>`,
      )
      .join('') +
    Array.from({ length: 6 }, (_, i) => bolt(...at(middle, middle, 176, -60 + i * 60), 8, '#e4ecfa')).join(
      '',
    ) +
    figure(shape(oval(middle, middle, 54), '#ffc22e', { shade: 9, light: 5 }), 4.5)
  )
}

/** 300 x 170: the jack that holds the wheel up. */
export function jack(): string {
  // The neck reaches down to 130 and the base starts at 118, so the base, listed later, covers the
  // joint.
  return figure(
    [
      shape('M92,130L128,40H172L208,130Z', '#8fa2c8', { shade: 8, light: 4 }),
      shape(rrect(20, 118, 260, 36, 14), '#f25a48', {
        shade: 6,
        light: 4,
        in: hazard(20, 134, 260, 22, '#ffce3a', INK, 14),
      }),
      shape(oval(52, 152, 14), '#5a6a92', { shade: 4 }),
      shape(oval(248, 152, 14), '#5a6a92', { shade: 4 }),
    ],
    5,
  )
}

/** 90 x 150: spins are paid with darts, and a dart marks what was won. */
export function pointer(): string {
  // The tip points up. The grip is listed last because it overlaps both the needle above and the
  // tail below.
  return figure(
    [
      shape('M45,92L80,112V146L45,128L10,146V112Z', '#f25a48', { shade: 8, light: 4 }),
      shape('M45,6L54,44H36Z', '#e4ecfa', { shade: 3 }),
      shape(rrect(32, 40, 26, 62, 9), '#ffc22e', {
        shade: 5,
        light: 3,
        in: '<path d="M30,56H62M30,68H62M30,80H62" stroke="#b8641e" stroke-width="4"/>',
      }),
    ],
    5,
  )
}

/** The nut in the middle, and the place on the tyre that leads there. */
export const hub = () =>
  figure(shape(star(46, 46, 6, 42, 36.4, 0), UI.red, { shade: 7, light: 4 }), 4) +
  drawSymbol('fe:glowing-star', { x: 46, y: 45, size: 56, line: 3 })
