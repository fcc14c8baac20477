/*
 * Builds the pictures of a birthday party as SVG strings and hands them over as one atlas. Small
 * builders return the icing, the cake tiers and the candles, and the party scene stacks them on a
 * table; wall, windows and flags get frames of their own. It all runs once when the module loads,
 * so the builders that are constants must stand above the frames that use them.
 */
import { dark, figure, INK, lite, newId, oval, randoms, rrect, shape } from '../draw/draw'
import type { Place } from '../draw/place'
import { bunting, gradient, props, stars } from '../scenes/scenery'
import { blend, box, fixed, halo, nine } from '../ui/plates'

/** Somebody's birthday, late in the evening: whoever strikes a match may wish for something. */

const [WIDTH, HEIGHT] = [664, 560]
/** Of the candles, from the middle; their wicks end at 76. */
const CANDLES = [-62, 0, 62]

/** The wall of the dark room, and the floor of whatever size. */
const wall = () => {
  // The inner box sits 4 inside the ink and its radius is 4 smaller, 22 against 26, so the border
  // stays equally thick round the corners.
  const { def, fill } = blend('#2b2a6a', '#4a3a92')
  return def + box(0, 0, 120, 120, 26, INK) + box(4, 4, 112, 112, 22, fill)
}

/** Icing runs down the side of a tier. */
const drips = (x: number, y: number, w: number, count: number) => {
  const step = w / count
  const drops = Array.from({ length: count }, (_, i) => {
    const [from, to] = [x + i * step, x + (i + 1) * step]
    // The control points hang 30, 39 and 48 below y in turn. Such a curve goes three quarters of
    // the way to them from 16, so the drops end at 26.5, 33.25 and 40.
    return `V${y + 16}C${from},${y + 30 + (i % 3) * 9},${to},${y + 30 + (i % 3) * 9},${to},${y + 16}`
  })
  return shape(`M${x},${y}${drops.join('')}V${y}C${x + w},${y - 16},${x},${y - 16},${x},${y}Z`, '#fff6fa', {
    shade: 4,
    light: 0,
  })
}

function tier(x: number, y: number, w: number, h: number, color: string, count: number) {
  const random = randoms(w)
  const sprinkles = Array.from({ length: count * 2 }, (_, i) => {
    // Each sprinkle draws four numbers in a fixed order: x, y, then the two of its stroke. One
    // more draw in between would move the sprinkles that follow.
    const [cx, cy] = [x + 14 + random() * (w - 28), y + 46 + random() * (h - 62)]
    const tint = ['#ffd23e', '#5fcdbb', '#fff', '#3fa6f5'][i % 4]
    return `<path d="M${cx},${cy}l${8 * random()},${6 - 12 * random()}" stroke="${tint}" stroke-width="5" stroke-linecap="round"/>`
  })
  // The icing comes after the body, so it covers the sprinkles that start highest.
  return [
    shape(rrect(x, y, w, h, 22), color, { shade: 12, light: 0, in: sprinkles.join('') }),
    drips(x, y + 10, w, count),
  ]
}

const candle = (x: number, i: number) => {
  const top = 88
  // The stripes reach 4 past both sides of the wax, which is 20 wide, so no slanted end shows on
  // it.
  const stripes = [0, 1, 2, 3].map(k => `M${x - 14},${top + 22 + k * 20}l28,-14`).join('')
  // The wick runs from 78 to 92 and comes first, so the wax hides its lowest 4.
  return [
    shape(`M${x - 2},${top - 10}h4v14h-4Z`, '#5b3a52', { shade: 0, light: 0, line: 0 }),
    shape(rrect(x - 10, top, 20, 70, 6), ['#5fcdbb', '#ffd23e', '#3fa6f5'][i], {
      shade: 4,
      in: `<path d="${stripes}" stroke="#fff" stroke-width="7"/>`,
    }),
  ]
}

/** The table with all that belongs to a party. */
function party(): string {
  const middle = WIDTH / 2
  const folds = Array.from({ length: 12 }, (_, i) => `M${20 + i * 58},352q-10,100,6,220`).join('')
  // The cloth stays 5 inside the frame, which leaves room for its outline.
  const [left, right, bottom] = [5, WIDTH - 5, HEIGHT - 5]
  const hem = `H${left + 20}Q${left},${bottom},${left},${bottom - 20}`
  const cloth = shape(
    `M${left},338H${right}V${bottom - 20}Q${right},${bottom},${right - 20},${bottom}${hem}Z`,
    '#e8596a',
    {
      shade: 0,
      light: 6,
      in: `<path d="${folds}" fill="none" stroke="${dark('#e8596a', 0.25)}" stroke-width="9" opacity=".7"/>`,
    },
  )
  const stand = [
    shape(oval(middle, 352, 168, 20), '#dfe6f6', { shade: 8 }),
    shape(oval(middle, 344, 186, 18), lite('#dfe6f6', 0.4), { shade: 5 }),
  ]
  // Order is depth: balloons behind the cake, gifts before it. Within the cake the candles precede
  // the tiers, so their feet, which end at 158, vanish behind the upper tier that begins at 142.
  return (
    figure(cloth, 4) +
    props(['balloon', 60, 300, 150], ['balloon', 606, 326, 128, { turn: 8 }]) +
    figure([
      stand,
      CANDLES.map((x, i) => candle(middle + x, i)),
      tier(middle - 146, 232, 292, 112, '#ff9ab8', 8),
      tier(middle - 100, 142, 200, 104, '#c98ae8', 6),
    ]) +
    props(
      ['wrapped-gift', 96, 400, 112],
      ['wrapped-gift', 566, 404, 100, { turn: -6 }],
      ['party-popper', 190, 408, 66],
    )
  )
}

/** What a window shows of the night. */
function sky(hasMoon: boolean): string {
  // Two windows are drawn, and each needs its own clip id, or one could refer to the clip of the
  // other.
  const clip = newId()
  const [w, h] = [250, 210]
  return (
    figure(shape(rrect(6, 6, w - 12, h - 12, 26), '#8a6ad0', { shade: 6 })) +
    `<clipPath id="${clip}"><path d="${rrect(20, 20, w - 40, h - 40, 16)}"/></clipPath><g clip-path="url(#${clip})">` +
    gradient(0, h, '#141a4a', '#3a4a9a') +
    (hasMoon
      ? halo(176, 66, 60, '#fff6c0', 0.5) +
        '<circle cx="176" cy="66" r="26" fill="#fff6d0"/><circle cx="188" cy="58" r="24" fill="#26306e"/>'
      : stars([[180, 60, 10]])) +
    stars([
      [60, 50, 8],
      [100, 110, 6],
      [46, 140, 7],
      [204, 130, 6],
    ]) +
    `</g><path d="M${w / 2},18V${h - 18}M18,${h / 2}H${w - 18}" stroke="${INK}" stroke-width="14"/><path d="M${w / 2},18V${h - 18}M18,${h / 2}H${w - 18}" stroke="#a98ae0" stroke-width="7"/>`
  )
}

/**
 * The wall's border of 34 is wider than its corner radius of 26, so the round corners lie wholly
 * within it. The flags start and end 10 outside their frame, which hides the ends.
 */
const frames = {
  wall: nine(120, 120, 34, wall()),
  stars: fixed(250, 210, sky(false)),
  moon: fixed(250, 210, sky(true)),
  flags: fixed(WIDTH, 90, bunting(-10, WIDTH + 10, 8, 44, ['#ffd23e', '#5fcdbb', '#ff8fae', '#3fa6f5'])),
  party: fixed(WIDTH, HEIGHT, party()),
}

export const place: Place = { atlases: { 'atlas-Birthday': { frames, scale: 1.4 } } }
