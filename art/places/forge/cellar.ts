/*
 * Composes one tall picture of a museum hall above a cellar. The helpers return SVG text for
 * single parts, and forgeCellar joins them from the back to the front, which lets later layers
 * hide loose ends of earlier ones. SLAB and GROUND are the two levels that nearly everything is
 * measured from, so shifting one of them moves the parts that hang on it.
 */
import { line } from '../../draw/details'
import { figure, mix, newId, oval, pole, randoms, rrect, shape } from '../../draw/draw'
import { cloud, gradient, haze } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { portrait, wall } from '../museum/hall'

/**
 * The still takes its height from here, while the ground gradient below names 1700 itself; both
 * have to change together.
 */
export const CELLAR_HEIGHT = 1700

const LINE = '#7a4a68'
const GOLD = '#f0b040'
const WALL = '#ffd9a6'

/**
 * Here x is the centre and foot the sill. The top is a half circle of radius w / 2, so h must be
 * at least that much. With w 150, h 250 and foot 404 the arch starts at y 229 and peaks at 154.
 */
function archWindow(x: number, foot: number, w: number, h: number): string {
  // The two windows have different outlines, so each needs a clip id of its own; with a shared one
  // both would be cut by the same shape.
  const clip = newId()
  const r = w / 2
  const d = `M${x - r},${foot}V${foot - h + r}A${r},${r} 0 0 1 ${x + r},${foot - h + r}V${foot}Z`
  return (
    `<g>${figure(shape(d, '#fff6e4', { shade: 0 }), 9, '#fff6e4')}</g>` +
    `<clipPath id="${clip}"><path d="${d}"/></clipPath><g clip-path="url(#${clip})">${gradient(foot - h, foot, '#4fc1f2', '#a4e4fa', '#fff4cf')}${cloud(x - 20, foot - h * 0.5, w / 230)}</g>` +
    line(`M${x},${foot}V${foot - h}M${x - r},${foot - h * 0.4}H${x + r}`, '#fff6e4', 7) +
    `<path d="${d}" fill="none" stroke="${LINE}" stroke-width="4"/>` +
    `<path d="M${x - r},${foot}L${x - r - 90},${foot + 420}H${x + r + 10}L${x + r},${foot}Z" fill="#fffbe0" opacity=".2"/>`
  )
}

/** A recess for what is new. */
function alcove(x: number, foot: number, w: number, h: number): string {
  // The arch starts at the same level for every r, which keeps both outlines concentric. A width
  // of 214 gives radii of 107 and 94, and the gold band is 13 wide all round.
  const d = (r: number) =>
    `M${x - r},${foot}V${foot - h + w / 2}A${r},${r} 0 0 1 ${x + r},${foot - h + w / 2}V${foot}Z`
  return (
    figure(shape(d(w / 2), GOLD, { shade: 0, light: 5 }), 3.5, LINE) +
    `<path d="${d(w / 2 - 13)}" fill="#3f86b0" stroke="${LINE}" stroke-width="4"/>` +
    halo(x, foot - h * 0.5, w * 0.46, '#c8f2ff', 0.75)
  )
}

const pillar = (x: number, top: number, foot: number, w = 46) =>
  figure(
    [
      shape(rrect(x - w / 2, top, w, foot - top, 2), '#fff1de', {
        shade: 0,
        in: line([-0.28, 0, 0.28].map(at => `M${x + at * w},${top}V${foot}`).join(''), '#e6c0a0', 5),
      }),
      shape(rrect(x - w / 2 - 10, top - 6, w + 20, 24, 5), '#fff6e8', { shade: 5 }),
      shape(rrect(x - w / 2 - 10, foot - 22, w + 20, 24, 5), '#fff6e8', { shade: 5 }),
    ],
    3,
    '#a8748a',
  )

/** Where the hall ends and the cellar begins, from the top. */
const SLAB = 706
const GROUND = 1330

/**
 * Lays 13 rows of stones with random widths from 74 up to 120. Odd rows begin 48 farther left, so
 * the joints do not line up. The seed is fixed, and each stone takes first its width and then its
 * shade from the sequence.
 */
function stones(): string {
  const random = randoms(8)
  const list: string[] = []
  for (let row = 0; row < 13; row++)
    for (let x = (row % 2) * -48 - 20; x < 740; ) {
      const w = 74 + random() * 46
      const y = SLAB + 70 + row * 46
      // Nearness to the fire: 1 at 360,1120, falling to 0 at a distance of 420, with height
      // counting only 0.8. A stone at 0.5 takes 0.575 of the rose and then 0.23 of the orange;
      // below about 0.32 there is no orange.
      const warm = Math.max(0, 1 - Math.hypot(x + w / 2 - 360, (y - 1120) * 0.8) / 420)
      const rosy = mix(mix('#563a86', '#6a4596', random()), '#e8607e', Math.min(1, warm * 1.15))
      const tone = mix(rosy, '#ffb060', Math.max(0, warm * 1.3 - 0.42))
      list.push(
        `<rect x="${x.toFixed(1)}" y="${y}" width="${(w - 5).toFixed(1)}" height="41" rx="9" fill="${tone}"/><rect x="${(x + 7).toFixed(1)}" y="${y + 4}" width="${(w - 20).toFixed(1)}" height="4" rx="2" fill="#fff" opacity=".16"/>`,
      )
      x += w
    }
  // The dark sheet behind the stones shows through as joints, 5 wide in both directions. It
  // reaches 10 below GROUND, and the last row even farther; the ground painted later covers both.
  return `<rect y="${SLAB}" width="720" height="${GROUND - SLAB + 10}" fill="#3a2560"/>${list.join('')}`
}

/**
 * The tubes start at y 746, behind the floor that covers 705 to 789, and leave through the sides
 * at x -10 and 740. They have to be painted before the floor, or their upper ends would show.
 */
function tubes(): string {
  const run = (d: string, color: string, w: number) => figure(pole(d, color, w), 3.5, '#33205a')
  return (
    run(`M70,${SLAB + 40}V${SLAB + 250}C70,${SLAB + 290},40,${SLAB + 290},-10,${SLAB + 290}`, '#6fb8b0', 22) +
    run(
      `M654,${SLAB + 40}V${SLAB + 190}C654,${SLAB + 230},690,${SLAB + 230},740,${SLAB + 230}`,
      '#8fa2c8',
      22,
    ) +
    run(
      `M610,${SLAB + 40}V${SLAB + 300}C610,${SLAB + 340},650,${SLAB + 340},740,${SLAB + 340}`,
      '#d08a5a',
      18,
    )
  )
}

/**
 * Hung at SLAB + 120 the cord begins at y 792, just under the floor.
 */
const bulb = (x: number, y: number) =>
  halo(x, y + 20, 110, '#ffe9a0', 0.55) +
  figure(
    [
      pole(`M${x},${y - 34}V${y - 10}`, '#3d5a6a', 4),
      shape(`M${x - 26},${y + 6}C${x - 24},${y - 16},${x + 24},${y - 16},${x + 26},${y + 6}Z`, '#f2c23a', {
        shade: 4,
      }),
      shape(oval(x, y + 12, 12), '#fffbd0', { shade: 0 }),
    ],
    3.5,
    '#33205a',
  )

/** Daylight and art above, fire below. */
export function forgeCellar(): string {
  const boards = Array.from({ length: 9 }, (_, i) => `M${i * 90 - 12},${SLAB}l-14,22`).join('')
  // A round glow pressed flat to lie on the ground: the centre at 1400 lands on 1020 + 1400 * 0.3
  // = 1440, and the radius of 470 becomes 141 in height. The joints are drawn over it.
  const ground =
    gradient(GROUND, 1700, '#7a5aa6', '#5a4290', '#43307a') +
    `<g transform="translate(0 1020) scale(1 .3)">${halo(360, 1400, 470, '#ffb45a', 0.95)}</g>` +
    line(
      'M-10,1384C140,1376,260,1384,380,1380S620,1376,730,1384M-10,1460C160,1452,300,1462,460,1456S640,1452,730,1460M-10,1560H730M120,1384L70,1460M560,1382L610,1458M300,1460L270,1560M470,1456L520,1560',
      '#38246a',
      4,
      0.55,
    )
  // The light from the windows falls to y 824, far below the hall; the stones painted next cut it
  // off at SLAB. The floor follows the tubes, and the ground comes after stones and tubes to close
  // the lower edge.
  return (
    wall(SLAB, SLAB - 74) +
    archWindow(150, 404, 150, 250) +
    archWindow(570, 404, 150, 250) +
    portrait(360, 310, 112, 130, 'hulk', '#7cc4d8') +
    alcove(360, SLAB - 12, 214, 206) +
    haze(pillar(30, 90, SLAB - 2) + pillar(690, 90, SLAB - 2), WALL, 0.1) +
    `<rect y="${SLAB - 12}" width="720" height="14" fill="#e04a56"/><rect y="${SLAB - 14}" width="720" height="3" fill="${LINE}"/>` +
    stones() +
    halo(360, 1110, 400, '#ffc06a', 0.45) +
    tubes() +
    // the floor between the two
    `<rect y="${SLAB - 1}" width="720" height="84" fill="#3b2447"/>${gradient(SLAB + 3, SLAB + 24, '#f0b878', '#d99a5b')}<path d="${boards}" stroke="#9a5f3a" stroke-width="4"/>${gradient(SLAB + 28, SLAB + 79, '#8a6a9a', '#6a4f80')}` +
    Array.from(
      { length: 12 },
      (_, i) =>
        `<circle cx="${30 + i * 60}" cy="${SLAB + 54}" r="5" fill="#4a3562"/><circle cx="${30 + i * 60}" cy="${SLAB + 53}" r="3.4" fill="#c9b8d8"/>`,
    ).join('') +
    `<rect y="${SLAB + 83}" width="720" height="26" fill="#24104a" opacity=".45"/>` +
    bulb(138, SLAB + 120) +
    ground +
    portrait(50, 1176, 62, 72, 'toaster', '#8fd0e0')
  )
}
