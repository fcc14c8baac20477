/*
 * Draws a fridge in parts, with its freezer, door, handle and magnet, and the tiled wall behind
 * it. The parts are made once while the module loads and go into an atlas, whereas the wall is
 * passed on as a function. Door and handle can stretch; freezer and magnet keep their size.
 */
import type { Sprite } from '../draw/atlas'
import { dark, figure, INK, lite, newId, shape } from '../draw/draw'
import type { Place } from '../draw/place'
import { drawSymbol } from '../icons/icon'
import { gradient } from '../scenes/scenery'
import { blend, box, fixed, nine } from '../ui/plates'

/** The fridge on whose door everybody's tasks hang. */

const MINT = '#5fcdbb'

/** The freezer compartment without its door: somebody lives there. */
function freezer(): Sprite {
  // The compartment takes up 254, but the shell goes on down to 330, so there is plain fridge
  // below the ice.
  const [w, h, whole] = [708, 254, 330]
  const ice = blend('#7fc4ee', '#c4ecfb', '#f2fcff')
  // Pairs of x and length: [40, 34] spans 29 to 51 at the top and ends at y = 58. No icicle hangs
  // between 142 and 610, which leaves the middle open for whoever lives there.
  const icicles = [
    [40, 34],
    [74, 22],
    [142, 16],
    [610, 18],
    [628, 40],
    [662, 24],
  ]
    .map(
      ([x, long]) =>
        `<path d="M${x - 11},22H${x + 11}L${x},${24 + long}Z" fill="#f4fdff" stroke="#6fb0dc" stroke-width="2.5" stroke-linejoin="round"/>`,
    )
    .join('')
  return fixed(
    w,
    whole,
    ice.def +
      figure(
        shape(`M4,${whole}V52Q4,4,52,4H${w - 52}Q${w - 4},4,${w - 4},52V${whole}Z`, MINT, {
          shade: 0,
          light: 6,
        }),
        5,
      ) +
      box(16, 16, w - 32, h - 34, 32, dark(MINT, 0.5)) +
      box(21, 21, w - 42, h - 44, 27, ice.fill) +
      `<path d="M24,${h - 56}Q90,${h - 84},170,${h - 58}T360,${h - 56}T540,${h - 60}T${w - 24},${h - 62}V${h - 50}Q${w - 24},${h - 24},${w - 50},${h - 24}H50Q24,${h - 24},24,${h - 50}Z" fill="#fff"/>` +
      icicles,
  )
}

const door = (): Sprite => {
  const face = blend(lite(MINT, 0.25), MINT)
  // The face is 8 shorter than the darker box beneath it, which shows as a lip along the lower
  // edge. Insets of 50 contain the rounded corners of 30, so only straight parts stretch.
  return nine(
    160,
    160,
    50,
    face.def +
      box(0, 0, 160, 160, 30, INK) +
      box(5, 5, 150, 150, 26, dark(MINT, 0.25)) +
      box(5, 5, 150, 142, 26, face.fill) +
      box(12, 11, 136, 8, 4, '#fff', 'opacity=".5"'),
  )
}

/** A fruit that holds paper. */
const magnet = (symbol: string): Sprite =>
  fixed(
    48,
    48,
    `<circle cx="24" cy="29" r="17" fill="${INK}" opacity=".2"/>${drawSymbol(symbol, { x: 24, y: 23, size: 40, line: 3.4 })}`,
  )

const handle = (): Sprite => {
  // The stretch takes place in the middle 6 columns and 32 rows; the round ends keep their shape.
  return nine(
    26,
    80,
    [10, 24, 10, 24],
    box(2, 8, 24, 72, 11, INK, 'opacity=".25"') +
      box(0, 0, 22, 76, 11, INK) +
      box(4, 4, 14, 68, 7, '#c4d2e8') +
      box(6, 8, 4, 60, 2, '#fff'),
  )
}

const fridge: Record<string, Sprite> = {
  freezer: freezer(),
  'fridge-door': door(),
  'fridge-handle': handle(),
  'magnet-avocado': magnet('fe:avocado'),
}

/**
 * Used for the gradient, the tiles and the height of the still, which have to agree.
 */
const HEIGHT = 1560

/** The wall behind the fridge. */
function kitchen(): string {
  const id = newId()
  return (
    gradient(0, HEIGHT, '#ffb98a', '#f7946c') +
    `<pattern id="${id}" width="72" height="72" patternUnits="userSpaceOnUse"><rect x="3" y="3" width="66" height="66" rx="9" fill="#fff" opacity=".16"/></pattern><rect width="720" height="${HEIGHT}" fill="url(#${id})"/>`
  )
}

/** What has to be done hangs on the fridge. */
export const place: Place = {
  stills: { 'ui/Task/texture/kitchen': { svg: kitchen, height: HEIGHT, scale: 1 } },
  atlases: { 'atlas-Fridge': { frames: fridge, scale: 2 } },
}
