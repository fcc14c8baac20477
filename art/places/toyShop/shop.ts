/*
 * Paints two pictures as SVG strings: a toy shop at night with two shelves, and the print for a
 * package. The shop is layered from the wall through the light to the shelves and toys, with
 * helpers for the dotted wallpaper and the shelf. The package print computes its rays and halftone
 * dots from one common centre and scatters stars along both sides.
 */
import { line } from '../../draw/details'
import { dark, figure, newId, randoms, rrect, shape, star } from '../../draw/draw'
import { gradient, props } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** Height of both pictures of the toy shop. */
export const SHOP_HEIGHT = 1700
/** Upper edge of the board on which the squad's boxes stand. */
const BOARD = 460

const dots = (y: number, height: number, color: string, opacity: number) => {
  // The pattern is found by its id, so each call needs a new one; otherwise two dotted areas could
  // share one colour.
  const id = newId()
  return `<pattern id="${id}" width="36" height="36" patternUnits="userSpaceOnUse"><circle cx="18" cy="18" r="3.5" fill="${color}"/></pattern><rect y="${y}" width="720" height="${height}" fill="url(#${id})" opacity="${opacity}"/>`
}

/** A shelf with a rail for price tags along its front. */
function board(y: number): string {
  // The generator is made from y, so shelves at different heights get their own arrangement of
  // tags. Tags start 118 apart with up to 20 of jitter, which leaves at least 98 between starts,
  // and at 62 wide they can't overlap.
  const random = randoms(y)
  const tags = Array.from({ length: 6 }, (_, i) => {
    const x = 26 + i * 118 + random() * 20
    const color = ['#fffaf0', '#ffe14a', '#fffaf0'][i % 3]
    return shape(rrect(x, y + 8, 62, 22, 4), color, {
      shade: 0,
      light: 0,
      in: line(`M${x + 10},${y + 19}h${18 + random() * 20}`, '#f25a48', 5),
    })
  })
  return (
    `<rect y="${y + 30}" width="720" height="44" fill="#2a1050" opacity=".35"/>` +
    figure([shape(rrect(-20, y, 760, 36, 4), '#f2705a', { shade: 8, light: 5 }), tags], 4)
  )
}

/** A toy shop after closing time. Tall phones see the shelf above. */
export function toyShop(): string {
  // A beam widens from 120 to 380 on its way down. The lamps are 240 apart, so neighbouring beams
  // overlap near the shelf and look brighter there.
  const light = (x: number) =>
    `<path d="M${x - 60},-20L${x - 190},${BOARD}H${x + 190}L${x + 60},-20Z" fill="#fff2b0" opacity=".16"/>` +
    halo(x, BOARD - 60, 220, '#ffe9a0', 0.5)
  // The toys follow the upper shelf so that they stand in front of it, and the lower shelf comes
  // last to cover the ends of the beams.
  return (
    gradient(0, SHOP_HEIGHT, '#3b5bb8', '#5a6fd0', '#6a4fb0', '#4a3590') +
    dots(0, SHOP_HEIGHT, '#1f2a70', 0.35) +
    light(120) +
    light(360) +
    light(600) +
    board(238) +
    props(
      ['teddy-bear', 70, 242, 98],
      ['rocket', 172, 242, 92],
      ['yo-yo', 268, 242, 58],
      ['robot', 362, 242, 94],
      ['basketball', 464, 242, 68],
      ['kite', 556, 240, 84],
      ['nesting-dolls', 650, 242, 96],
    ) +
    board(BOARD)
  )
}

/** What is printed on a package: rays, dots and loud stars. */
export function packagePrint(): string {
  // The centre of the rays, the halftone and the gradient; they move together.
  const [x, y] = [360, 640]
  const rays = Array.from({ length: 18 }, (_, i) => {
    // Each of the 18 turns of 20 degrees is half ray, half gap. Ray 0 runs from 0.06 to about 0.23
    // radians, and the 0.06 tilts the whole fan a little.
    const [from, to] = [i, i + 0.5].map(step => (step / 18) * Math.PI * 2 + 0.06)
    // 1500 lies beyond the farthest corner, about 841 away, so the rays' outer ends never show.
    const at = (angle: number) =>
      `L${(x + 1500 * Math.cos(angle)).toFixed()},${(y + 1500 * Math.sin(angle)).toFixed()}`
    return `M${x},${y}${at(from)}${at(to)}Z`
  }).join('')
  const random = randoms(8)
  // halftone: the further from the middle, the larger
  const print = Array.from({ length: 50 * 24 }, (_, i) => {
    // Odd rows shift by 15, about half a column, so the dots interlock. The first dot, at 0,10,
    // has a far of about 1.25 and a radius of 11.3. Below a far of about 0.68 the radius is 1 or
    // less and no dot is written, which keeps the middle clear and the markup short.
    const [column, row] = [i % 24, Math.floor(i / 24)]
    const [cx, cy] = [column * 31 + (row % 2) * 15, row * 27 + 10]
    const far = Math.hypot((cx - x) * 1.25, cy - y) / 620
    const r = Math.min(12, Math.max(0, (far - 0.62) * 18))
    return r > 1 ? `<circle cx="${cx}" cy="${cy}" r="${r.toFixed(1)}"/>` : ''
  }).join('')
  const id = newId()
  const loud = Array.from({ length: 16 }, (_, i) => {
    const size = 12 + random() * 16
    // Odd stars go to the left margin and even ones to the right, which leaves the middle free for
    // what lies on the package.
    const [sx, sy] = [i % 2 ? 30 + random() * 40 : 650 + random() * 40, 60 + i * 82]
    return `<path d="${star(sx, sy, 4, size, size * 0.3)}" fill="#fff8c8" stroke="${dark('#f0506e', 0.3)}" stroke-width="2"/>`
  })
  return (
    `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="840"><stop stop-color="#fff08a"/><stop offset=".3" stop-color="#ffc23a"/><stop offset=".62" stop-color="#ff8a3c"/><stop offset="1" stop-color="#ee4a78"/></radialGradient>` +
    `<rect width="720" height="1400" fill="url(#${id})"/><path d="${rays}" fill="#fff2a0" opacity=".34"/>` +
    `<g fill="#d92f7a" opacity=".42">${print}</g>` +
    loud.join('')
  )
}
