/*
 * Paints a wall of pigeonholes and puts doves or parcels into some of them. One loop collects the
 * holes as SVG text and the things as arguments for props, which are drawn after all the holes and
 * the shelf lines. Holes go down the whole height, things only into the first three rows.
 */
import { line } from '../../draw/details'
import { randoms, rrect } from '../../draw/draw'
import { gradient, props } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** The sorting shelf of the post office. Its pigeonholes are taken literally. */

const HEIGHT = 1600
const [COLUMNS, ROW, TOP] = [6, 112, -20]
const WIDTH = 720 / COLUMNS

const PARCELS = [
  'package',
  'envelope',
  'love-letter',
  'newspaper',
  'scroll',
  'ledger',
  'rolled-up-newspaper',
  'package',
]

export function post(): string {
  // Each hole draws its chance before the skips, so empty ones use up a number too; moving that
  // draw would rearrange the parcels.
  const random = randoms(21)
  const holes: string[] = []
  const things: Parameters<typeof props> = []
  for (let row = 0; row * ROW < HEIGHT; row++) {
    for (let column = 0; column < COLUMNS; column++) {
      const [x, y] = [column * WIDTH, TOP + row * ROW]
      holes.push(
        `<path d="${rrect(x + 7, y + 7, WIDTH - 14, ROW - 16, 10)}" fill="#8a4a3c"/><path d="${rrect(x + 7, y + 20, WIDTH - 14, ROW - 29, 10)}" fill="#a85c42"/><path d="${rrect(x + 7, y + ROW - 24, WIDTH - 14, 15, 6)}" fill="#c98052"/>`,
      )
      // A fixed pattern, not chance: row 0 has its dove in column 3, row 1 in columns 0 and 5.
      const pigeon = (row + column * 2) % 5 === 1
      const chance = random()
      // the screen's name stands here
      if (!row && column < 3) continue
      // and here only slivers would show beside the tongue
      if (row > 2) continue
      if (pigeon) things.push(['dove', x + WIDTH / 2, y + ROW - 10, 74])
      else if (chance < 0.7)
        things.push([PARCELS[Math.floor(random() * PARCELS.length)], x + WIDTH / 2, y + ROW - 12, 62])
    }
  }
  const shelf = Array.from({ length: 16 }, (_, i) => `M0,${TOP + i * ROW - 1}H720`).join('')
  return (
    gradient(0, HEIGHT, '#f0b060', '#e89a56', '#d8854e') +
    holes.join('') +
    line(shelf, '#ffd890', 4, 0.7) +
    props(...things) +
    halo(360, 120, 420, '#fff0b0', 0.4)
  )
}
