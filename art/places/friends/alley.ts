/*
 * Paints a tall alley from the back to the front: sky, pale distant houses, a warm glow, then the
 * two near walls with a pole and plants. The near walls get their brick patterns from separate
 * seeds, so changing one leaves the other as it was.
 */
import { line } from '../../draw/details'
import { dark, figure, lite, pole, randoms, rrect, shape } from '../../draw/draw'
import { cloud, gradient, haze, props, sun } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** Washing day between two houses, on a bright morning. Lines run from the windows on the left to the wall on the right. */

const HEIGHT = 1600

/**
 * The outline goes 40 beyond the top and bottom of the picture, so only its upright edges are
 * seen.
 */
function wall(x: number, w: number, color: string, seed: number): string {
  const random = randoms(seed)
  // Each patch takes left, top and number of bricks from the sequence, in this order. There are 2
  // to 4 bricks, two to a row, with the next row 15 lower.
  const bricks = Array.from({ length: 34 }, () => {
    const left = x + random() * (w - 20)
    const top = random() * HEIGHT
    return Array.from(
      { length: 2 + Math.floor(random() * 3) },
      (_, i) =>
        `<rect x="${left + (i % 2) * 20 - 6}" y="${top + Math.floor(i / 2) * 15}" width="34" height="12" rx="3" fill="${dark(color, 0.16)}"/>`,
    ).join('')
  })
  return figure(
    shape(`M${x},-40H${x + w}V${HEIGHT + 40}H${x}Z`, color, { shade: 0, light: 0, in: bricks.join('') }),
    4,
    '#5c3a66',
  )
}

/** Houses at the end of the alley, pale with distance. */
function farHouses(): string {
  const house = (x: number, top: number, w: number, color: string) => {
    // Eight rows of two windows. The left one is lit in rows 0, 3 and 6, the right one in rows 1,
    // 4 and 7.
    const windows = Array.from({ length: 16 }, (_, i) => {
      const [column, row] = [i % 2, Math.floor(i / 2)]
      return `<rect x="${x + w * (column ? 0.58 : 0.16)}" y="${top + 44 + row * 96}" width="${w * 0.26}" height="52" rx="6" fill="${row % 3 === column ? '#fff3c0' : '#a8cdf0'}" stroke="#fff" stroke-width="5"/>`
    })
    return (
      `<path d="${rrect(x, top, w, HEIGHT, 8)}" fill="${color}"/><path d="${rrect(x - 8, top - 8, w + 16, 24, 8)}" fill="${lite(color, 0.4)}"/>` +
      windows.join('')
    )
  }
  // The control point lies 36 below the ends, so the line sags by 18 in the middle. The clothes
  // hang level at y + 15, with lengths of 30, 38 and 46 in turn.
  const tiny = (x: number, y: number, colors: string[]) =>
    line(`M170,${y}Q410,${y + 36},650,${y}`, '#8a7aa8', 3) +
    colors
      .map((color, i) => `<path d="M${x + i * 44},${y + 15}h32v${30 + (i % 3) * 8}h-32Z" fill="${color}"/>`)
      .join('')
  // The middle house comes last and overlaps its neighbours by 5 on each side, so no sky shows
  // between them. One haze over the group keeps them equally pale.
  return haze(
    house(190, 330, 150, '#f6a8a0') +
      house(480, 290, 170, '#b9a0e8') +
      house(335, 420, 150, '#8fd8c0') +
      tiny(240, 380, ['#ff8a7a', '#fff', '#5fb0f0']) +
      tiny(420, 520, ['#ffd24a', '#fff', '#ff8a7a', '#7fd06a']),
    '#fff0d8',
    0.56,
  )
}

/**
 * The near walls leave a gap from x 168 to 654, and the small washing lines from 170 to 650 fit
 * into it. The right wall must follow the far houses, because it covers the ledge that reaches
 * 658.
 */
export function alley(): string {
  return (
    gradient(0, HEIGHT, '#5ec4f4', '#b4e6fa', '#fff0cc', '#ffe0b8') +
    sun(410, 190, 190, '#fff3a8', 0.85) +
    cloud(270, 130, 0.8) +
    cloud(580, 240, 0.7, 0.9) +
    farHouses() +
    halo(410, 620, 420, '#fff6dc', 0.5) +
    wall(-20, 188, '#ffb98f', 4) +
    wall(654, 100, '#8fb0ea', 9) +
    figure(pole(`M178,-20V${HEIGHT}`, '#6d86c4', 11), 3.5) +
    props(['herb', 690, 240, 70], ['herb', 704, 700, 60], ['herb', 696, 1120, 66])
  )
}
