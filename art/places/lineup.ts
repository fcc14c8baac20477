/*
 * Draws two pictures as SVG text, a garden with a striped lawn and a picnic on a checked blanket.
 * Both are built back to front by joining strings, so the order of the terms decides what covers
 * what. The stripes and checks are worked out once, when the module loads; the pictures themselves
 * are handed over as functions.
 */
import { line, placed } from '../draw/details'
import { figure, oval, rrect, shape } from '../draw/draw'
import type { Place } from '../draw/place'
import { bunting, bush, cloud, gradient, props, sun, tuft } from '../scenes/scenery'

const HEIGHT = 1560
/** Where the lawn begins. */
const LAWN = 236

const picket = (x: number) =>
  shape(
    `M${x},${LAWN + 14}V${LAWN - 62}L${x + 15},${LAWN - 78}L${x + 30},${LAWN - 62}V${LAWN + 14}Z`,
    '#fff4dc',
    {
      shade: 5,
    },
  )

/**
 * The pickets stand 46 apart, the last from x 696 to 726. Their feet reach 14 below LAWN, so
 * garden has to paint the lawn after the fence to bury them.
 */
const fence = () =>
  figure(
    [
      shape(rrect(-10, LAWN - 46, 740, 13, 4), '#f3dfb6', { shade: 3 }),
      shape(rrect(-10, LAWN - 14, 740, 13, 4), '#f3dfb6', { shade: 3 }),
      ...Array.from({ length: 16 }, (_, i) => picket(6 + i * 46)),
    ],
    3,
    '#8d6a5c',
  )

/** Mown in stripes that come towards the player. */
const stripes = Array.from({ length: 7 }, (_, i) => {
  // A strip widens from 104 at the far end to 260 at the near one, fanning out from x 360. For i =
  // 2 it runs from 204 to 308 above and from -30 to 230 below; odd i leave the grass bare.
  const [top, bottom] = [(i - 3.5) * 104, (i - 3.5) * 260]
  return i % 2 ? '' : `M${360 + top},${LAWN}H${464 + top}L${620 + bottom},${HEIGHT}H${360 + bottom}Z`
}).join('')

/** The squad lines up in front of its house. */
const garden = () =>
  gradient(0, LAWN, '#49b4f2', '#a8e2fa') +
  sun(600, 96, 120, '#fff3a8', 0.8) +
  cloud(120, 128, 0.7) +
  cloud(420, 108, 0.55, 0.9) +
  bush(70, LAWN, 1.3, '#4fae52') +
  bush(300, LAWN, 1.1, '#5cbb58') +
  bush(520, LAWN, 1.4, '#4fae52') +
  bush(690, LAWN, 1.1, '#5cbb58') +
  fence() +
  gradient(LAWN, HEIGHT, '#8fd66a', '#6cc454', '#4fa84a') +
  `<path d="${stripes}" fill="#fff" opacity=".12"/>` +
  line(`M0,${LAWN}H720`, '#3f8a48', 4, 0.6) +
  bunting(-20, 740, 92, 34, ['#f25a48', '#ffc22e', '#3fa6f5', '#6ccb45', '#b068f2']) +
  props(['sunflower', 34, 300, 66], ['tulip', 74, 306, 46], ['open-mailbox-with-raised-flag', 676, 306, 74]) +
  [
    [110, 690],
    [640, 640],
    [330, 560],
    [60, 640],
    [600, 470],
  ]
    .map(([x, y]) => tuft(x, y, 1, '#4fae52'))
    .join('')

/** How far the blanket reaches to each side, at its far edge and at its near one. */
const FAR = 150
const NEAR = 205
const BLANKET = { top: 150, bottom: 276 }
const CHECKS = 8

/** Every other stripe, towards the player and across. */
const checks = Array.from({ length: CHECKS / 2 }, (_, i) => {
  // Turns a count of checks, 0 to 8, into an x from -half to half: 2 gives -75 at the far edge and
  // -102.5 at the near one.
  const [far, near] = [FAR, NEAR].map(half => (at: number) => (at / CHECKS - 0.5) * 2 * half)
  const [from, to] = [2 * i, 2 * i + 1]
  // The power flattens the far rows: half of the checks end at about 207, above the middle at 213.
  const row = (at: number) => BLANKET.top + (BLANKET.bottom - BLANKET.top) * (at / CHECKS) ** 1.15
  return (
    `M${far(from)},${BLANKET.top}H${far(to)}L${near(to)},${BLANKET.bottom}H${near(from)}Z` +
    `M${-NEAR},${row(from)}H${NEAR}V${row(to)}H${-NEAR}Z`
  )
})

const blanket = () =>
  figure(
    shape(`M${-FAR},${BLANKET.top}H${FAR}L${NEAR},${BLANKET.bottom}H${-NEAR}Z`, '#fff4dc', {
      shade: 5,
      in: checks.map(d => `<path d="${d}" fill="#f25a48" opacity=".62"/>`).join(''),
    }),
    4,
    '#8d3a4a',
  )

const PARASOL =
  'M-96,0C-96,-60,-50,-92,0,-92C50,-92,96,-60,96,0Q80,-13,64,0Q48,-13,32,0Q16,-13,0,0Q-16,-13,-32,0Q-48,-13,-64,0Q-80,-13,-96,0Z'
const parasol = () =>
  figure([
    shape(rrect(-4, -6, 8, 92, 3), '#c98a55', { shade: 2 }),
    shape(PARASOL, '#3fa6f5', {
      shade: 8,
      light: 5,
      in: '<path d="M-64,4C-62,-50,-30,-86,0,-92C-14,-80,-32,-50,-32,4ZM64,4C62,-50,30,-86,0,-92C14,-80,32,-50,32,4Z" fill="#fff4dc"/>',
    }),
    shape(oval(0, -94, 6, 6), '#ffc22e'),
  ])

/** Waits below the roster for all who are still to come. */
const picnic = () =>
  placed(350, 0, blanket()) +
  placed(372, 84, parasol(), 1.15) +
  props(
    ['basket', 262, 210, 84],
    ['teapot', 352, 204, 60],
    ['pie', 300, 266, 64],
    ['watermelon', 430, 260, 66],
    ['sandwich', 440, 206, 54],
    ['cat', 612, 268, 112],
    ['soccer-ball', 96, 278, 46],
  ) +
  tuft(40, 240, 1, '#4fae52') +
  tuft(676, 200, 1, '#4fae52')

/**
 * The parasol's knob reaches up to 84 - 100 * 1.15 = -31, so the picnic has to start above 0.
 */
export const place: Place = {
  stills: {
    'ui/Formation/texture/garden': { svg: garden, height: HEIGHT, scale: 1 },
    'ui/Formation/texture/picnic': { svg: picnic, top: -40, height: 340, clear: true },
  },
}
