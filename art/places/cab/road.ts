/*
 * Paints the view through the windscreen: a road that runs to the horizon, with a bus stop at its
 * side. Positions on the road go through one measure of nearness, which is 0 at the horizon and 1
 * at the lower edge, and both the width of a strip and the drift of its middle follow from it. The
 * scene is then one string, painted from the sky forwards.
 */
import { dark, figure, oval, pole, randoms, rrect, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { skyline } from '../../scenes/houses'
import { bush, cloud, gradient, hills, props, sun, tuft } from '../../scenes/scenery'

/**
 * The cab's still spreads this size and the perspective divides by the same height, so a new
 * height also changes the slant of the road.
 */
export const ROAD = { width: 760, height: 1120 }

/**
 * Land, road and roadside things are placed relative to this height, so they move together with
 * it.
 */
const HORIZON = 690
/**
 * Here the road's middle meets the horizon; by the lower edge it has moved 90 to the right, to
 * 390.
 */
const FAR = 300
const ASPHALT = '#8d84b4'

/** How wide something on the road is at a height: what is near is large. */
const near = (y: number) => (y - HORIZON) / (ROAD.height - HORIZON)

const strip = (from: number, to: number, left: number, right: number, color: string) => {
  // Halfway down, at 905, nearness is 0.5: the middle is at 345 and a side of 484 lies 242 from
  // it. At the horizon both sides fall on 300, so a strip that starts there is a triangle.
  const at = (y: number, side: number) => `${(FAR + 90 * near(y) + side * near(y)).toFixed(1)},${y}`
  return `<path d="M${at(from, left)}L${at(from, right)}L${at(to, right)}L${at(to, left)}Z" fill="${color}"/>`
}

/**
 * Each dash ends at one and a half times its distance from the horizon. The first covers 694 to
 * 696 and the last 940 to 1065, so dashes and gaps grow towards the viewer.
 */
const dashes = [4, 16, 38, 76, 140, 250]
  .map(y => strip(HORIZON + y, HORIZON + y * 1.5, -12, 12, '#fff0c8'))
  .join('')

/** Somebody waits here: the bus has to stop. */
const busStop = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${figure(
    [
      pole('M0,0V-250', '#8fa2c8', 12),
      shape(rrect(-46, -330, 92, 92, 16), '#3fa6f5', {
        shade: 8,
        light: 5,
        in: '<rect x="-38" y="-322" width="76" height="76" rx="10" fill="none" stroke="#fff" stroke-width="4"/>',
      }),
      shape(oval(0, 0, 26, 8), '#6c7ba5', { shade: 3 }),
    ],
    4.5,
  )}${drawSymbol('fe:bus', { x: 0, y: -284, size: 62, line: 0 })}</g>`

/** What the driver sees when the bus stops for somebody. */
export function road(): string {
  // Only the skyline draws from these numbers. The sky reaches down to 710, past the foot of the
  // skyline at 670, so no gap opens behind the houses.
  const random = randoms(5)
  return (
    gradient(0, HORIZON + 20, '#5cc0f4', '#8fd8f8', '#c8eefa', '#fff0cc') +
    sun(560, 330, 190, '#ffe27a', 0.55) +
    cloud(150, 200, 1.1) +
    cloud(600, 130, 0.8) +
    cloud(420, 470, 0.7, 0.8) +
    skyline(HORIZON - 20, '#a9cfe8', random, 230, 13) +
    hills(HORIZON - 20, 26, '#9bd6a0', 1.2, 1140) +
    hills(HORIZON + 14, 14, '#7fca62', 2.8, 1140) +
    props(['evergreen-tree', 70, HORIZON + 20, 130], ['deciduous-tree', 160, HORIZON + 14, 100]) +
    strip(HORIZON, ROAD.height, -560, 560, '#f3d9a8') +
    strip(HORIZON, ROAD.height, -500, 500, dark(ASPHALT, 0.3)) +
    strip(HORIZON, ROAD.height, -484, 484, ASPHALT) +
    dashes +
    bush(60, HORIZON + 120, 0.9, '#5fb84a') +
    tuft(150, HORIZON + 190, 1.1, '#5fb84a') +
    tuft(30, HORIZON + 250, 1.5, '#5fb84a') +
    props(['oil-drum', 590, HORIZON + 66, 84]) +
    busStop(664, HORIZON + 170, 1.05)
  )
}
