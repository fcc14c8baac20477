/*
 * Builds a still picture as one SVG string, painted from back to front: sky, stars, moon, clouds,
 * hazed landmarks, two rows of houses and last the strings. skyline makes both rows from fixed
 * seeds, while roof decides what lies in front of what.
 */
import { line } from '../../draw/details'
import { randoms, rrect } from '../../draw/draw'
import { cloud, gradient, haze, prop, stars } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** Above the roofs after sunset, when everybody has time to talk. Strings run from house to house. */

const HEIGHT = 1600

function skyline(base: number, color: string, lit: string, seed: number, tall: number): string {
  const random = randoms(seed)
  let x = -20
  let svg = ''
  while (x < 740) {
    const w = 70 + random() * 60
    const top = base - tall * (0.45 + random() * 0.55)
    const rows = Math.floor((HEIGHT - top) / 44)
    const windows = Array.from({ length: Math.min(rows, 22) * 2 }, (_, i) =>
      random() < 0.42
        ? `<path d="${rrect(x + 14 + (i % 2) * (w / 2 - 4), top + 24 + Math.floor(i / 2) * 44, 18, 24, 4)}" fill="${lit}"/>`
        : '',
    )
    const roof =
      random() < 0.5
        ? `<path d="M${x - 4},${top + 4}L${x + w / 2},${top - 34}L${x + w + 4},${top + 4}Z" fill="${color}"/>`
        : ''
    // A house is HEIGHT tall from its top down, so it runs past the lower edge and needs no foot.
    // The width w - 5 leaves a gap to its neighbour. Windows follow the wall, or it would cover
    // them.
    svg += `${roof}<path d="${rrect(x, top, w - 5, HEIGHT, 6)}" fill="${color}"/>${windows.join('')}`
    x += w
  }
  return svg
}

export function roof(): string {
  // Fixed steps with a remainder scatter the stars without a random source: x runs 40, 317, 594,
  // then 871 - 720 = 151.
  const places = Array.from({ length: 34 }, (_, i): [number, number, number] => [
    (i * 277 + 40) % 720,
    (i * 131) % 620,
    4 + (i % 4) * 2.5,
  ])
  return (
    gradient(0, HEIGHT, '#0f5a78', '#1b8a94', '#5cc4a8', '#ffd9a0', '#ffb58a') +
    stars(places) +
    halo(560, 260, 150, '#fffbe0', 0.55) +
    '<circle cx="560" cy="260" r="52" fill="#fffbe6"/><circle cx="580" cy="246" r="10" fill="#efe6c8"/><circle cx="544" cy="280" r="7" fill="#efe6c8"/>' +
    cloud(170, 420, 1.3, 0.35, '#bfeee0') +
    cloud(600, 560, 1.6, 0.3, '#bfeee0') +
    haze(prop('ferris-wheel', 560, 860, 240) + prop('tokyo-tower', 180, 880, 240), '#5cc4a8', 0.72) +
    skyline(1000, '#3fa39c', '#ffe9a0', 3, 260) +
    skyline(1180, '#2b7f8c', '#ffe08a', 8, 250) +
    line(
      'M-10,330Q200,420,420,350T740,380M-10,640Q300,740,740,600M-10,900Q260,980,740,880',
      '#0f4a68',
      3.5,
      0.4,
    )
  )
}
