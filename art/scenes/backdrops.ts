/*
 * Paints the grounds of whole screens as strings of SVG markup, from the lowest layer to the
 * topmost. `BACKDROPS` holds functions, so a picture is built when its entry is called. The stage
 * starts from a `rays` picture and covers its lower part. Screws and nuts get their places from a
 * generator with a fixed seed, while the tower's stars are placed by plain arithmetic.
 */
import { newId, randoms, rrect, star } from '../draw/draw'
import { halo } from '../ui/plates'
import { SCREEN } from './scene'
import { cloud, gradient, stars } from './scenery'

/** What lies behind whole screens. */

const NUT = 'M-12,-7L0,-14L12,-7V7L0,14L-12,7ZM0,-6A6,6 0 1 0 .1,-6Z'

/** Screws, nuts and stars, strewn thinly. */
function strewn(seed: number, count: number, color: string, opacity: number): string {
  const random = randoms(seed)
  return Array.from({ length: count }, (_, i) => {
    // The draws are taken in the order x, y, turn, size; one more draw in between would move all
    // pieces after it.
    const place = `translate(${(random() * SCREEN.width).toFixed()} ${(random() * SCREEN.height).toFixed()}) rotate(${(random() * 360).toFixed()}) scale(${(0.8 + random() * 0.9).toFixed(2)})`
    // The shapes are drawn around 0,0 because `place` moves them. The second subpath of `NUT` is
    // its hole, which needs the evenodd rule; its arc ends at .1 instead of 0, as an arc that ends
    // where it starts draws nothing.
    const d = [NUT, star(0, 0, 5, 14, 7), rrect(-16, -5, 32, 10, 5)][i % 3]
    return `<path transform="${place}" d="${d}" fill="${color}" fill-rule="evenodd" opacity="${opacity}"/>`
  }).join('')
}

/** Sun rays behind a partner, a prize or a new unit, from the middle of the upper half. */
function rays(back: string, ray: string, glow = '#fff6c4'): string {
  const [x, y, far] = [360, 470, 1300]
  const wedges = Array.from({ length: 16 }, (_, i) => {
    // A ray takes half a step and the gap the other half: for i = 0 it runs from 4.5 to 15.75
    // degrees, and the next begins at 27.
    const [from, to] = [i + 0.2, i + 0.7].map(step => (step / 16) * Math.PI * 2)
    const at = (angle: number) =>
      `L${(x + far * Math.cos(angle)).toFixed()},${(y + far * Math.sin(angle)).toFixed()}`
    return `M${x},${y}${at(from)}${at(to)}Z`
  })
  return (
    `<rect width="${SCREEN.width}" height="${SCREEN.height}" fill="${back}"/><path d="${wedges.join('')}" fill="${ray}" opacity=".75"/>` +
    strewn(3, 30, '#fff', 0.16) +
    halo(x, y, 430, glow, 0.85)
  )
}

/** A quiet ground for lists and forms. */
function workshop(): string {
  // The rect finds the pattern by this id, so both must use the same one. Half of the 80 wide tile
  // is filled, which gives stripes as wide as their gaps.
  const id = newId()
  return (
    gradient(0, SCREEN.height, '#6f86c9', '#5a6aa8', '#4a5590') +
    `<pattern id="${id}" width="80" height="80" patternUnits="userSpaceOnUse" patternTransform="rotate(45)"><rect width="40" height="80" fill="#fff" opacity=".05"/></pattern><rect width="${SCREEN.width}" height="${SCREEN.height}" fill="url(#${id})"/>` +
    strewn(9, 36, '#fff', 0.08) +
    halo(360, 300, 480, '#cfe0ff', 0.35)
  )
}

/** The hall of the endless tower: night sky above the clouds. */
function tower(): string {
  // Remainders scatter the stars without a generator: i = 3 gives x 831 % 720 = 111, y 519 and 5 +
  // 9 = 14.
  const places = Array.from({ length: 26 }, (_, i): [number, number, number] => [
    (i * 277) % 720,
    (i * 173) % 620,
    5 + (i % 4) * 3,
  ])
  return (
    gradient(0, SCREEN.height, '#3a3f8f', '#6a5ac0', '#b58ad8', '#ffc9b8') +
    stars(places) +
    halo(560, 170, 130, '#fffbe0', 0.6) +
    '<circle cx="560" cy="170" r="54" fill="#fffbe6"/><circle cx="578" cy="156" r="10" fill="#efe6c8"/><circle cx="544" cy="188" r="7" fill="#efe6c8"/>' +
    [
      cloud(90, 760, 1.6, 0.8, '#d8c8f0'),
      cloud(640, 860, 1.9, 0.85, '#d8c8f0'),
      cloud(240, 1010, 2.2, 0.9, '#d8c8f0'),
      cloud(620, 1160, 2.6, 0.95, '#e8d8f8'),
      cloud(60, 1230, 2.6, 1, '#e8d8f8'),
      cloud(360, 1290, 2.8, 1, '#e8d8f8'),
    ].join('')
  )
}

/** Where supply chests are opened: a stage under a spotlight. */
function stage(): string {
  // The planks fan out from x 360 by 1.9: the one at 0 ends at -324, the one at 360 stays upright,
  // the one at 720 ends at 1044.
  const plank = Array.from(
    { length: 13 },
    (_, i) => `M${i * 60},700L${360 + (i * 60 - 360) * 1.9},1280`,
  ).join('')
  // The floor hides the rays below 700, and the yellow bar from 696 to 706 covers the seam.
  return (
    rays('#7a4fb8', '#9466d0', '#ffd8f0') +
    gradient(700, SCREEN.height, '#a8648a', '#6a3f78') +
    `<path d="${plank}" stroke="#3b2447" stroke-width="4" opacity=".25"/><rect y="696" width="720" height="10" fill="#ffce3a"/>`
  )
}

/** Pictures of "ui/Public/texture/". */
export const BACKDROPS: Record<string, () => string> = {
  growth: () => rays('#27a9b8', '#5ccfc6'),
  'rays-gold': () => rays('#f0a030', '#ffc655', '#fffbe0'),
  'rays-purple': () => rays('#7a5ad0', '#9a7ae6', '#ffe0f8'),
  'rays-red': () => rays('#d0506a', '#ea7a7a', '#fff0c4'),
  /** For a tint. */
  'rays-white': () => rays('#b9aec9', '#dcd3e8', '#ffffff'),
  screen: workshop,
  tower,
  stage,
}
