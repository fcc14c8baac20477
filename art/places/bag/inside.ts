/*
 * Paints two pictures that lie one over the other: the sky outside, and the lining with a hole
 * through which that sky is seen. `MOUTH` ties it together, since the same path cuts the hole and
 * carries the canvas, the zip and their shadow. `index.ts` passes `outside` and `lining` on as
 * functions, so they run only after the module has loaded. `stitches` also serves the pieces of
 * the rucksack.
 */
import { line } from '../../draw/details'
import { dark, figure, lite, newId, rrect, shape } from '../../draw/draw'
import { bunting, cloud, gradient, haze, mountain, sun } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** The inside of a rucksack, seen from its bottom: above is the open zip, and who looks in. */

/** The lining begins above the screen, for tall phones move it down. */
export const LINING = { top: -160, height: 1780 }
/**
 * The opening ends at y = 276, so the picture reaches well below its rim.
 */
export const OUTSIDE_HEIGHT = 480

const SKIN = '#e8a878'
const CANVAS = '#e5493f'
const CLOTH = '#b3395a'

/** Where the zip is open. */
const MOUTH =
  'M360,-150C600,-150,742,-40,716,96C694,216,540,276,360,276C180,276,26,216,4,96C-22,-40,120,-150,360,-150Z'

/** What is outside: a bright day. */
export const outside = () =>
  gradient(0, OUTSIDE_HEIGHT, '#35aef0', '#8fdcfa', '#e2f8fb') +
  sun(600, 110, 190, '#fff3a8', 0.8) +
  cloud(110, 150, 1.15) +
  cloud(640, 232, 0.9, 0.95) +
  haze(mountain(170, 420, 460, 230, '#8aa8d8') + mountain(560, 420, 520, 230, '#9ab4e0'), '#cfeefa', 0.5) +
  bunting(-10, 730, 84, 26, ['#f25a48', '#ffce3a', '#3fa6f5', '#6ccb45'])

/** Fingers that hold the bag open; the thumb is outside. */
function hand(x: number, y: number, turn: number): string {
  // A finger hangs from y = -22, and its nail sits 12 above the tip whatever the length.
  const finger = (at: number, length: number) =>
    shape(rrect(at, -22, 25, length, 12), SKIN, {
      shade: 5,
      light: 3,
      over: `<ellipse cx="${at + 12.5}" cy="${length - 34}" rx="7" ry="6" fill="${lite(SKIN, 0.5)}"/>`,
    })
  // Four fingers, each 25 wide and 25 apart, stand side by side without a gap.
  const fingers = [finger(-50, 54), finger(-25, 63), finger(0, 62), finger(25, 52)]
  return `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="${rrect(-52, -8, 106, 60, 14)}" fill="#3b1030" opacity=".35"/>${figure(fingers, 4.5)}</g>`
}

/** Checked cloth, quilted. */
function cloth(): string {
  const id = newId()
  // The bright lines at 22 and 82 keep clear of the tile's edges, so none is cut where tiles meet.
  const check = `<pattern id="${id}" width="120" height="120" patternUnits="userSpaceOnUse"><rect width="120" height="120" fill="${CLOTH}"/><path d="M0,0H44V120H0ZM0,0V44H120V0Z" fill="#7a1f56" opacity=".3"/><path d="M82,0V120M0,82H120" stroke="#ffb45a" stroke-width="5" opacity=".34"/><path d="M22,0V120M0,22H120" stroke="#ff8fa0" stroke-width="2.500" opacity=".3"/></pattern>`
  return `${check}<rect y="${LINING.top}" width="720" height="${LINING.height}" fill="url(#${id})"/>`
}

export function lining(): string {
  const clip = newId()
  // The outer frame goes 20 beyond the lining on each side. With `evenodd` a point inside `MOUTH`
  // lies within both outlines and drops out, which makes the hole.
  const all = `M-20,${LINING.top - 20}H740V${LINING.top + LINING.height + 20}H-20Z`
  const deep = newId()
  // The rings must go from wide to narrow, as each leaves only a border of the one before: 66
  // under 57 shows 4.5 on either side. They are not clipped, so half their width hangs over the
  // hole. The hands come last, to grip over the zip.
  return (
    `<clipPath id="${clip}"><path d="${all}${MOUTH}" clip-rule="evenodd"/></clipPath>` +
    `<linearGradient id="${deep}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="240" y2="1300"><stop stop-color="#4a1050" stop-opacity="0"/><stop offset="1" stop-color="#3a0f4c" stop-opacity=".62"/></linearGradient>` +
    `<g clip-path="url(#${clip})">${cloth()}<rect y="${LINING.top}" width="720" height="${LINING.height}" fill="url(#${deep})"/>` +
    `${halo(360, 300, 620, '#ffd98a', 0.62)}</g>` +
    // canvas round the opening, then the zip
    `<path d="${MOUTH}" fill="none" stroke="#2a0a30" stroke-width="78" opacity=".3" transform="translate(0 14)" clip-path="url(#${clip})"/>` +
    ring('#3b2447', 66) +
    ring(dark(CANVAS, 0.18), 57) +
    ring(CANVAS, 44) +
    ring('#3b2447', 27) +
    ring('#a8743a', 19) +
    `<path d="${MOUTH}" fill="none" stroke="#ffd24a" stroke-width="18" stroke-dasharray="11 6"/>` +
    `<path d="${MOUTH}" fill="none" stroke="#fff3b8" stroke-width="5" stroke-dasharray="11 6" transform="translate(0 -4)"/>` +
    hand(150, 246, 17) +
    hand(570, 246, -17)
  )
}

const ring = (color: string, width: number) =>
  `<path d="${MOUTH}" fill="none" stroke="${color}" stroke-width="${width}"/>`

/** A seam. */
export const stitches = (d: string, color = '#ffe2b8', width = 3) =>
  line(d, color, width).replace('fill="none"', 'fill="none" stroke-dasharray="9 8"')
