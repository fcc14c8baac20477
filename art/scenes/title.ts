/*
 * Draws the game's name as two rows of tilted letters with two gears behind them. `word` measures
 * the letters and sets them around a middle, `letter` shapes one of them, and `title` stacks the
 * outlines into one SVG string, to be cut to the size in `TITLE`.
 */
import { dark, figure, INK, lite, moved, type Shapes, shape, star } from '../draw/draw'
import { lettering } from '../ui/lettering'

export const TITLE = { width: 640, height: 344 }

/** A letter of sheet metal: a coloured face with light above. */
function letter(text: string, x: number, y: number, size: number, turn: number, color: string): Shapes {
  const { d, width } = lettering(text, size)
  const shine =
    `<rect x="-20" y="${-size}" width="${size * 2}" height="${size * 0.56}" fill="${lite(color, 0.4)}" opacity=".75"/>` +
    `<rect x="-20" y="${-size * 0.16}" width="${size * 2}" height="${size * 0.3}" fill="${dark(color, 0.3)}" opacity=".5"/>`
  return moved(
    `translate(${x} ${y}) rotate(${turn} ${width / 2} ${-size / 3})`,
    shape(d, color, { shade: 0, light: 0, line: 0, in: shine }),
  )
}

function word(
  text: string,
  middle: number,
  y: number,
  size: number,
  colors: string[],
  turns: number[],
): Shapes[] {
  const gap = size * 0.035
  const widths = [...text].map(char => lettering(char, size).width + gap)
  let x = middle - widths.reduce((sum, width) => sum + width, 0) / 2
  // Relies on `map` going from left to right, since `x` moves on after each letter. Odd letters
  // sit 5 lower and even ones 3 higher, for an uneven line.
  return [...text].map((char, i) => {
    const drawn = letter(
      char,
      x,
      y + (i % 2 ? 5 : -3),
      size,
      turns[i % turns.length],
      colors[i % colors.length],
    )
    x += widths[i]
    return drawn
  })
}

/** The lettering of the game's name. */
export function title(): string {
  const upper = word('SCRAP', 320, 158, 168, ['#ffc22e'], [-5, 3, -2, 4, -3])
  const lower = word('SQUAD', 320, 296, 152, ['#ff6a4a'], [3, -4, 2, -2, 5])
  const both = [...upper, ...lower]
  const gear = shape(`${star(0, 0, 9, 42, 31)}M12,0A12,12 0 1 0 -12,0A12,12 0 1 0 12,0Z`, '#a9b8d8', {
    shade: 5,
  })
  // The same letters are painted four times, from the widest outline to none; another order would
  // bury the faces. The first pass lies 10 lower and gives the word its thickness.
  return (
    `<g transform="translate(560 52) rotate(8)">${figure(gear, 7)}</g><g transform="translate(70 214) rotate(-10) scale(.8)">${figure(gear, 7)}</g>` +
    `<g transform="translate(0 10)">${figure(both, 17, INK)}</g>` +
    figure(both, 15, INK) +
    figure(both, 6, '#fff6e0') +
    figure(both, 0)
  )
}
