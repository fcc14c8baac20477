/*
 * Composes the port as the five layers of a `Scene`. Lighthouse, container, crane and bollard are
 * drawn around the middle of their own foot and then moved into place by a transform; the
 * container serves the stacks as well as the crane's load. Sea, quay and basin are bands that
 * overlap a little, and later markup covers earlier markup. One seeded generator runs through the
 * waves of the far sea and then through the ripples of the basin, so the order of the layers in
 * `harbour` matters.
 */
import { line } from '../draw/details'
import { dark, figure, lite, oval, pole, randoms, rrect, shape } from '../draw/draw'
import type { Scene } from './scene'
import {
  bunting,
  cloud,
  gradient,
  haze,
  lamp,
  PROPS_HAZE,
  prop,
  props,
  SCENE_WIDTH,
  sun,
  tuft,
  wrap,
} from './scenery'

const INK = '#3f4a78'

function lighthouse(x: number, y: number, scale: number): string {
  // The red bands are 80 wide, more than the tower's foot of 60, so they meet its slanted sides at
  // any height.
  const tower = shape('M-30,0L-20,-190H20L30,0Z', '#fff6ee', {
    shade: 0,
    in: '<path d="M-40,-34H40V-76H-40ZM-40,-118H40V-156H-40Z" fill="#f25a48"/><path d="M12,-200H40V0H12Z" fill="#4a2277" opacity=".14"/>',
  })
  // The gallery from -196 to -186 comes after the lamp room and covers the joint with the tower's
  // top at -190.
  const top = [
    shape(rrect(-17, -228, 34, 36, 6), '#ffe88a', { shade: 0 }),
    shape('M-24,-226L0,-254L24,-226Z', '#f25a48', { shade: 5 }),
    shape(rrect(-30, -196, 60, 10, 4), '#8fa2c8', { shade: 3 }),
  ]
  // The rocks come last in the figure, in front of the tower's foot.
  const rocks = shape('M-74,6C-70,-16,-44,-10,-36,-22C-14,-30,18,-30,38,-20C50,-10,76,-14,80,6Z', '#a99fc0', {
    shade: 8,
  })
  return `<g transform="translate(${x} ${y}) scale(${scale})">${figure([tower, top, rocks], 4, INK)}</g>`
}

/**
 * The second path repeats the body's right-hand curve and shades that side, so both curves must
 * change together. With 1090, 560, 420, 150 the island spans 880 to 1300 and its top is at 410;
 * the sea drawn later from 536 on leaves 126 of its 150 visible.
 */
const island = (x: number, y: number, w: number, h: number) =>
  `<path d="M${x - w / 2},${y}C${x - w * 0.3},${y - h * 0.4},${x - w * 0.2},${y - h},${x},${y - h}C${x + w * 0.16},${y - h},${x + w * 0.2},${y - h * 0.5},${x + w / 2},${y}Z" fill="#a9dcd8"/>` +
  `<path d="M${x},${y - h}C${x + w * 0.16},${y - h},${x + w * 0.2},${y - h * 0.5},${x + w / 2},${y}H${x + w * 0.1}C${x + w * 0.12},${y - h * 0.4},${x + w * 0.06},${y - h * 0.7},${x},${y - h}Z" fill="#4a9ab8" opacity=".2"/>`

/** A freight container seen from its side. */
function container(x: number, y: number, color: string, turn = 0): string {
  // The ribs stand at -64 to 66 and stop 6 short of the upper and lower edges of the 152 by 60
  // wall.
  const ribs = Array.from({ length: 11 }, (_, i) => `M${-64 + i * 13},-54V-6`).join('')
  const body = shape(rrect(-76, -60, 152, 60, 5), color, { shade: 7, in: line(ribs, dark(color, 0.22), 4) })
  // Ribs and outline are darker tones of `color`, so one argument recolours the whole container.
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${figure(body, 3.5, dark(color, 0.65))}</g>`
}

/** A gantry crane that lifts a container. */
function crane(x: number, y: number, scale: number, color: string): string {
  const frame = pole(
    'M-60,0L-36,-250M60,0L36,-250M-50,-90H50M-42,-170H42M-50,-90L42,-170M50,-90L-42,-170',
    color,
    12,
  )
  const boom = shape(rrect(-230, -276, 360, 24, 8), color, { shade: 6 })
  // The rope starts at the boom's lower edge, -276 + 24 = -252. The load hangs at -112 with scale
  // .72, so its top is at about -112 - 43 = -155, and the rope's end at -154 disappears behind it.
  // Move rope and load together.
  const rope = pole('M-170,-252V-154', '#8a94b8', 5)
  const cabin = shape(rrect(-24, -306, 60, 44, 8), lite(color, 0.3), {
    shade: 5,
    in: '<rect x="-16" y="-298" width="28" height="20" rx="4" fill="#8fdcf5"/>',
  })
  return `<g transform="translate(${x} ${y}) scale(${scale})">${figure([frame, boom, cabin, rope], 4, INK)}<g transform="translate(-170 -112) scale(.72)">${container(0, 0, '#6ccb9a', 3)}</g></g>`
}

const waves = (y: number, count: number, random: () => number) =>
  Array.from({ length: count }, () => {
    // The draw is squared below, which crowds the waves towards the horizon: 0.5 gives 15 of 60,
    // so about half of them lie in the upper quarter of the sea.
    const [x, dy, w] = [random() * 1380, random(), 24 + random() * 40]
    return line(`M${x},${y + dy * dy * 60}q${w / 4},-7,${w / 2},0t${w / 2},0`, '#d5f6ff', 4, 0.7)
  }).join('')

function bollard(x: number, y: number): string {
  const post = shape('M-15,0V-30C-26,-34,-26,-50,0,-50C26,-50,26,-34,15,-30V0Z', '#5a6a92', { shade: 6 })
  const base = shape(oval(0, 0, 24, 7), '#3d4769', { shade: 2 })
  return `<g transform="translate(${x} ${y})">${figure([base, post], 3.5, '#33305a')}</g>`
}

/** The quay: an edge of stone, weathered planks, and the water in front. */
function ground(random: () => number): string {
  // Seven rows of 48 reach from 660 to 996, where the stone edge begins. The joints shift by 97
  // from row to row so that they don't line up, and the remainder brings those beyond the right
  // end back in on the left.
  const planks = Array.from({ length: 7 }, (_, row) => {
    const y = 660 + row * 48
    const joints = Array.from(
      { length: 6 },
      (_, i) => `M${((i * 240 + row * 97) % SCENE_WIDTH) + 10},${y}v48`,
    ).join('')
    return line(`M0,${y}H${SCENE_WIDTH}${joints}`, '#a8764e', 4, 0.55)
  })
  const nails = Array.from({ length: 36 }, (_, i) => {
    const row = i % 6
    // The factor 1.01 makes the step within a row 242.4 instead of the joints' 240. In row 0 the
    // first nail is 14 right of its joint (24 and 10), the sixth 26 (1236 and 1210). The height
    // 684 is the middle of the first plank.
    const x = (((i * 240) / 6) * 1.01 + row * 97 + 24) % SCENE_WIDTH
    return `<circle cx="${x.toFixed()}" cy="${684 + row * 48}" r="3" fill="#8a5a3c" opacity=".6"/>`
  })
  const slabs = Array.from({ length: 12 }, (_, i) => `M${i * 120 + 30},590v56`).join('')
  // Stones of 82 at a distance of 90 leave gaps of 8, through which the darker band behind them
  // shows.
  const edge = Array.from(
    { length: 16 },
    (_, i) =>
      `<rect x="${i * 90 + 4}" y="1002" width="82" height="40" rx="9" fill="${i % 3 ? '#b3a9c9' : '#c3bad6'}"/>`,
  )
  // Each band begins 4 to 8 above the end of the one before (648 and 652, 996 and 1004, 1046 and
  // 1050), so no slit opens between them. The later one wins, hence the order from top to bottom.
  return (
    gradient(584, 652, '#d9d3e4', '#bfb6d2') +
    line(`${slabs}M0,618H${SCENE_WIDTH}`, '#a79dbf', 3) +
    gradient(648, 1004, '#dca878', '#c48d60') +
    `<rect y="648" width="${SCENE_WIDTH}" height="9" fill="#8a5a3c" opacity=".6"/>` +
    planks.join('') +
    nails.join('') +
    gradient(996, 1050, '#8a7fa8', '#6a6092') +
    edge.join('') +
    gradient(1046, 1290, '#3fa9cf', '#2a82b8') +
    `<rect y="1046" width="${SCENE_WIDTH}" height="10" fill="#d5f6ff" opacity=".75"/>` +
    wrap(
      Array.from({ length: 26 }, () => {
        // From 1076 down the ripples stay clear of the bright water line, which ends at 1056. They
        // are drawn before the props, so the duck and the buoy float on top.
        const [x, y, w] = [random() * 1380, 1076 + random() * 190, 40 + random() * 60]
        return line(`M${x},${y}q${w / 4},-9,${w / 2},0t${w / 2},0`, '#a5e4f8', 5, 0.6)
      }).join('') +
        props(
          ['ring-buoy', 230, 1170, 70],
          ['tropical-fish', 690, 1200, 56],
          ['crab', 1010, 1030, 48],
          ['duck', 1180, 1150, 70],
        ) +
        [
          tuft(180, 1004, 0.6, '#8fd058'),
          tuft(860, 1004, 0.7, '#8fd058'),
          tuft(1350, 1004, 0.6, '#b5e070'),
        ].join(''),
    )
  )
}

/** The old container port, where somebody still feeds the gulls. */
export function harbour(): Scene {
  // The fields below are evaluated in order: the 40 waves in `far` take 120 draws before `ground`
  // gets the generator. Another number of waves therefore also moves the ripples in front of the
  // quay.
  const random = randoms(33)
  const air = '#d0f0f5'
  // The first row is the lowest. A level is 62 higher for boxes of 60 and 22 further right, and
  // neighbours are 160 apart for a width of 152. `stack(560, ...)` with two rows puts boxes at 560
  // and 720 on 590, and the upper one at 582 on 528.
  const stack = (x: number, colors: string[][]) =>
    colors
      .map((row, level) =>
        row.map((color, i) => container(x + i * 160 + level * 22, 590 - level * 62, color)).join(''),
      )
      .join('')
  // In `far` the sea from 536 on is added after islands, ships and lighthouse, so it hides their
  // feet. Crane and stacks stand at 590 to 594, just below the ground's upper edge at 584, which
  // leaves no gap under them.
  return {
    sky:
      gradient(0, 650, '#35b6d6', '#8fe0e6', '#e2f8e8', '#fff3cf') +
      sun(170, 190, 180, '#fff6b8', 0.6) +
      [
        cloud(470, 130, 1.2),
        cloud(250, 330, 0.6, 0.8),
        cloud(630, 290, 0.8, 0.9),
        cloud(60, 70, 0.6, 0.8),
      ].join('') +
      line(
        'M330,220q12,-14,22,0q12,-14,22,0M420,260q9,-11,17,0q9,-11,17,0M520,210q9,-11,17,0q9,-11,17,0',
        '#5b6a98',
        4,
      ),
    far:
      wrap(island(1090, 560, 420, 150) + island(480, 560, 300, 80)) +
      haze(
        wrap(
          lighthouse(250, 545, 1.05) +
            props(['ship', 780, 560, 170], ['sailboat', 540, 556, 100], ['sailboat', 1320, 556, 80]),
        ),
        air,
        0.4,
      ) +
      gradient(536, 610, '#6fd0e6', '#49b4d8') +
      waves(546, 40, random),
    mid: wrap(
      haze(crane(420, 594, 1.12, '#ffb52e') + crane(1180, 594, 1.02, '#f2709a'), air, 0.1) +
        stack(560, [['#f08f5a', '#6fa8e0'], ['#8fcf7a']]) +
        stack(1300, [['#c58ae0', '#f5cf6a'], ['#f08f8f']]) +
        prop('anchor', 900, 590, 150, { turn: 10 }) +
        container(60, 590, '#7cc7c9'),
    ),
    ground: ground(random),
    near: haze(
      wrap(
        lamp(30, 640, '#4f7f9a') +
          lamp(742, 640, '#4f7f9a') +
          bunting(84, 740, 410, 34, ['#fff6ee', '#f25a48', '#3fa6f5', '#ffce3a']) +
          bollard(180, 648) +
          bollard(880, 648) +
          props(
            ['ring-buoy', 290, 646, 74],
            ['gi:wooden-crate', 410, 648, 92, { color: '#d99a5b' }],
            ['gi:wooden-crate', 484, 648, 70, { color: '#c98a4b' }],
            ['oil-drum', 600, 648, 70],
            ['fishing-pole', 676, 646, 90],
            ['swan', 980, 650, 70],
            ['gi:cargo-crate', 1090, 648, 100, { color: '#6fa8e0' }],
            ['lobster', 1200, 648, 62],
            ['oil-drum', 1290, 648, 66],
            ['construction', 1380, 648, 84],
          ),
      ),
      air,
      PROPS_HAZE,
    ),
  }
}
