import { lite, newId } from '../../draw/draw'
import type { prop } from '../../scenes/scenery'

/** A room of the skyscraper, as its floor shows it and as those see it who fight there. */
export interface RoomStyle {
  wall: string
  ground: string
  /** Second colour of the chequered floor. */
  tile: string
  pattern: 'stripes' | 'dots' | 'tiles'
  /** Symbols that stand at the back wall: name, x, y of the foot, size. */
  things: Parameters<typeof prop>[]
  /** What hangs on the wall, drawn before the things. */
  hung?: string
}

/** Edges of the back wall. */
interface Wall {
  left: number
  right: number
  top: number
  bottom: number
}

/** On the back wall; its pattern repeats after `size`. */
export function wallpaper({ wall, pattern }: RoomStyle, { left, right, top, bottom }: Wall, size: number) {
  const id = newId()
  const light = lite(wall, 0.3)
  const motif = {
    stripes: `<rect width="28" height="56" fill="${light}"/>`,
    dots: `<circle cx="14" cy="14" r="7" fill="${light}"/><circle cx="42" cy="42" r="7" fill="${light}"/>`,
    tiles: `<path d="M0,0H56M0,0V56" stroke="${light}" stroke-width="7"/>`,
  }[pattern]
  return `<pattern id="${id}" width="56" height="56" patternUnits="userSpaceOnUse" patternTransform="scale(${size / 56})">${motif}</pattern><rect x="${left}" y="${top}" width="${right - left}" height="${bottom - top}" fill="url(#${id})" opacity=".6"/>`
}

/** The outline of every second tile. `rows` begin at the back wall; at the front the floor is wider by `spread` on each side. */
export function chequers({ left, right }: Wall, spread: number, columns: number, rows: number[]) {
  const [back] = rows
  const front = rows.at(-1)!
  const at = (column: number, y: number) => {
    const more = (spread * (y - back)) / (front - back)
    return `${(left - more + ((right - left + 2 * more) * column) / columns).toFixed(1)},${y}`
  }
  let d = ''
  for (let row = 0; row < rows.length - 1; row++) {
    for (let column = row % 2; column < columns; column += 2) {
      const [top, bottom] = [rows[row], rows[row + 1]]
      d += `M${at(column, top)}L${at(column + 1, top)}L${at(column + 1, bottom)}L${at(column, bottom)}Z`
    }
  }
  return d
}
