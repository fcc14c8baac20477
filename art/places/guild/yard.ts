/*
 * Paints a night-time ring as one SVG string, joined from back to front, so whatever comes later
 * in the sum covers what came before. Sky and hazed landmarks go first, then masts, crowd and
 * beams; the ground hides their lower ends, and the ring goes on top. Both crowd rows draw from
 * one shared random function, so an extra call or a swap of the rows changes the numbers the heads
 * get.
 */
import { line } from '../../draw/details'
import { figure, pole, randoms, rrect, shape } from '../../draw/draw'
import { bunting, gradient, haze, prop, stars } from '../../scenes/scenery'

export const YARD_HEIGHT = 1700

/** The yard behind the station, where the guild built a ring out of mattresses, tyres and hoses. */
export function fireYard(): string {
  const random = randoms(12)
  // Spreads count people evenly over 760 units from -20, so that a row fills the picture to both
  // edges. With 17 of them the first stands near x 2 and the last near x 718, before a jitter of
  // up to 9 either way.
  const crowd = (y: number, size: number, color: string, count: number) =>
    Array.from({ length: count }, (_, i) => {
      const x = ((i + 0.5) * 760) / count - 20 + (random() - 0.5) * 18
      const top = y - random() * 14
      // From the right shoulder to 1.2 sizes above the middle of the head; for size 17 that is
      // 11.9 across and 47.6 up.
      const arm = `<path d="M${x + size},${top + size * 1.6}l${size * 0.7},${-size * 2.8}" stroke="${color}" stroke-width="${size * 0.6}" stroke-linecap="round"/>`
      return `<circle cx="${x}" cy="${top}" r="${size}" fill="${color}"/><path d="${rrect(x - size * 1.1, top + size * 0.7, size * 2.2, size * 4, size * 0.8)}" fill="${color}"/>${random() < 0.4 ? arm : ''}`
    }).join('')
  // A beam widens from 28 at the lamp to 260 at y 640: beam(40, 330) runs from 26..54 down to
  // 200..460.
  const beam = (x: number, to: number) =>
    `<path d="M${x - 14},250L${to - 130},640H${to + 130}L${x + 14},250Z" fill="#fff2b0" opacity=".17"/>`
  // The lamp is drawn around 0,0 so that it turns about its own place on the mast. A negative turn
  // swings its lower, bright end to the right, so -28 on the left mast and 28 on the right one
  // both aim inwards.
  const light = (x: number, turn: number) =>
    `<g transform="translate(${x} 240) rotate(${turn})">${figure([shape(rrect(-22, -26, 44, 40, 8), '#5a6a92'), shape('M-26,14H26L20,26H-20Z', '#fff6c0', { shade: 0 })], 4)}</g>`
  const mast = (x: number) => figure(pole(`M${x},230V640`, '#5a4a8a', 10), 3.5, '#2f2060')
  return (
    gradient(0, 640, '#2c2a72', '#4b3a9e', '#8a4fb4', '#f07a98', '#ffb08a') +
    stars([
      [40, 120, 8],
      [150, 92, 6],
      [600, 100, 7],
      [690, 150, 9],
      [90, 280, 6],
      [640, 300, 6],
      [360, 290, 8],
    ]) +
    haze(prop('ferris-wheel', 150, 500, 230) + prop('tokyo-tower', 590, 500, 230), '#8a50b4', 0.6) +
    mast(40) +
    mast(680) +
    figure(pole('M150,200V500M570,200V500', '#6d7fae', 12), 3.5, '#3a2a6a') +
    bunting(40, 680, 300, 34, ['#ffce3a', '#f25a48', '#3fa6f5', '#6ccb45']) +
    crowd(452, 17, '#6a409c', 17) +
    crowd(488, 21, '#55348a', 14) +
    beam(40, 330) +
    beam(680, 390) +
    light(40, -28) +
    light(680, 28) +
    gradient(560, YARD_HEIGHT, '#7a569c', '#4a3584', '#372a6c') +
    ring()
  )
}

/**
 * The mat is seen from above its front edge, so the quilt's nine seams fan out: they are 57.5
 * apart at the back (y 520) and 85 apart at the front (y 700).
 */
function ring(): string {
  const quilt = [
    ...Array.from({ length: 9 }, (_, i) => `M${130 + i * 57.5},520L${20 + i * 85},700`),
    'M108,556H612M78,604H642M50,652H670',
  ].join('')
  const hose = (y: number, color: string) => pole(`M122,${y}Q360,${y + 12},598,${y}`, color, 9)
  // Stacked from the ground up, 17 apart but 18 high, so that no gap shows between them; every
  // second tyre sits 3 to the right. The stacks come after the hoses and hide their ends.
  const tyres = (x: number) =>
    Array.from({ length: 5 }, (_, i) =>
      shape(rrect(x - 20 + (i % 2) * 3, 508 - i * 17, 40, 18, 8), '#5f5a80', { shade: 4, light: 2 }),
    )
  return (
    figure([hose(446, '#f25a48'), hose(474, '#fff1cf'), tyres(120), tyres(600)], 3.5) +
    figure(
      [
        shape('M8,700H712V760H8Z', '#e5493f', {
          shade: 8,
          in: Array.from(
            { length: 12 },
            (_, i) => `<path d="M${i * 62},700h31v60h-31Z" fill="#fff1cf"/>`,
          ).join(''),
        }),
        shape('M122,520H598L716,704H4Z', '#8fd6ee', {
          shade: 0,
          light: 4,
          in:
            line(quilt, '#5aa8cc', 3, 0.55) +
            '<ellipse cx="360" cy="622" rx="190" ry="56" fill="#fff6d8" opacity=".75"/><ellipse cx="360" cy="622" rx="170" ry="48" fill="#ffd24a"/>',
        }),
      ],
      4.5,
    )
  )
}
