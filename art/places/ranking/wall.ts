/*
 * Paints the diner's wall as one tall picture: striped paper down to RAIL, a chequered field of
 * tiles below it, then the rail, two lamps and some food standing on top. The rail is painted
 * after the tiles, so its outline stays whole.
 */
import { line } from '../../draw/details'
import { dark, rrect } from '../../draw/draw'
import { gradient, props } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

const HEIGHT = 1600
/** Where the tiles begin. */
const RAIL = 600
const TILE = 72

/** Wallpaper above, tiles below, and lamps that mean well. */
export function diner(): string {
  const stripes = Array.from(
    { length: 10 },
    (_, i) => `<path d="M${i * 72},0h36V${RAIL}h-36Z" fill="#fff" opacity=".2"/>`,
  )
  // Fourteen rows of 72 from 634 end at 1642, past the picture's height of 1600; thirteen would
  // stop at 1570. Each tile is 68 wide, and the red below shows through the gaps of 4.
  const tiles = Array.from({ length: 10 * 14 }, (_, i) => {
    const [column, row] = [i % 10, Math.floor(i / 10)]
    const color = (column + row) % 2 ? '#fff2dc' : '#f47a68'
    return `<path d="${rrect(column * TILE + 2, RAIL + 34 + row * TILE + 2, TILE - 4, TILE - 4, 8)}" fill="${color}"/>`
  })
  const lamp = (x: number) =>
    halo(x, 120, 210, '#fff3b0', 0.55) +
    line(`M${x},0V54`, dark('#2f9c9e', 0.5), 6) +
    `<path d="M${x - 46},100Q${x - 40},50,${x},50T${x + 46},100Z" fill="#f25a48" stroke="#3b2447" stroke-width="5" stroke-linejoin="round"/>`
  return (
    gradient(0, RAIL, '#3fbfb4', '#57cdb8') +
    stripes.join('') +
    `<rect y="${RAIL}" width="720" height="${HEIGHT - RAIL}" fill="#c9564e"/>` +
    tiles.join('') +
    `<rect y="${RAIL}" width="720" height="34" fill="#ffce5a" stroke="#3b2447" stroke-width="5"/>` +
    lamp(110) +
    lamp(610) +
    props(['hot-dog', 70, RAIL + 4, 74], ['soft-ice-cream', 650, RAIL + 4, 78])
  )
}
