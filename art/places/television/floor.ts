import { dark, lite } from '../../draw/draw'
import { gradient } from '../../scenes/scenery'

/**
 * What television shows behind its presenters. The floor is the lower edge, 640; low phones see what lies below 300.
 * The presenter stands before x < 260, the caption lies over x > 270 below 560.
 */

export const FLOOR = 606

export const floor = (color: string) =>
  gradient(FLOOR, 650, lite(color, 0.2), dark(color, 0.1)) +
  `<rect y="${FLOOR}" width="720" height="6" fill="${dark(color, 0.4)}" opacity=".6"/>`

/** Rays in a sky. */
export const wedge = (x: number, y: number, count: number, color: string, opacity: number) => {
  const at = (step: number) => {
    const angle = (step / count) * Math.PI * 2
    return `L${(x + 1000 * Math.cos(angle)).toFixed()},${(y + 1000 * Math.sin(angle)).toFixed()}`
  }
  const d = Array.from({ length: count }, (_, i) => `M${x},${y}${at(i)}${at(i + 0.5)}Z`).join('')
  return `<path d="${d}" fill="${color}" opacity="${opacity}"/>`
}
