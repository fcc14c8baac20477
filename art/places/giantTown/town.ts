/*
 * Makes the SVG for two bits of town scenery: a fan of light beams round a point, and a row of
 * houses painted in list order.
 */
import { placed } from '../../draw/details'
import { randoms } from '../../draw/draw'
import { house } from '../../scenes/houses'

export function rays(x: number, y: number, color: string): string {
  // Each of the 18 steps is 20 degrees wide and lit for half of it: the beam for i = 0 runs from
  // 2.4 to 12.4 degrees.
  const d = Array.from({ length: 18 }, (_, i) => {
    const at = (step: number) => {
      const angle = (step / 18) * Math.PI * 2
      return `L${(x + 1200 * Math.cos(angle)).toFixed()},${(y + 1200 * Math.sin(angle)).toFixed()}`
    }
    return `M${x},${y}${at(i + 0.12)}${at(i + 0.62)}Z`
  })
  return `<path d="${d.join('')}" fill="${color}" opacity=".32"/>`
}

export type Houses = [
  x: number,
  ground: number,
  scale: number,
  w: number,
  h: number,
  color: string,
  style?: Parameters<typeof house>[6],
][]

/** Houses stand in the scene's own drawing width, away from its edges. */
export const row = (list: Houses, seed: number) => {
  // The whole list shares one generator, so a house added in front can change the random details
  // of those after it.
  const random = randoms(seed)
  return list
    .map(([x, ground, scale, w, h, color, style]) =>
      placed(x, ground, house(0, 0, w, h, color, random, style), scale),
    )
    .join('')
}
