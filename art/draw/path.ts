/** SVG path data of common outlines. */
const round = (value: number) => Math.round(value * 10) / 10

/**
 * The path starts after the upper left corner and runs clockwise, with a quarter arc at each
 * corner.
 */
export function rrect(x: number, y: number, w: number, h: number, radius: number): string {
  // A radius above half of a side would make the straight parts negative. For 40 by 10 with radius
  // 8 it becomes 5, `down` is 0 and the ends are half circles.
  const r = Math.min(radius, w / 2, h / 2)
  const across = round(w - 2 * r)
  const down = round(h - 2 * r)
  const corner = (dx: number, dy: number) => `a${r},${r} 0 0 1 ${dx},${dy}`
  return `M${round(x + r)},${round(y)}h${across}${corner(r, r)}v${down}${corner(-r, r)}h${-across}${corner(-r, -r)}v${-down}${corner(r, -r)}Z`
}

/**
 * Two half arcs are needed, because SVG draws nothing for an arc that ends where it starts.
 */
export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${round(x - rx)},${round(y)}a${rx},${ry} 0 1 1 ${2 * rx},0a${rx},${ry} 0 1 1 ${-2 * rx},0Z`

/**
 * `join()` without an argument puts a comma between x and y, and `L` then separates the points.
 */
export const poly = (...points: [x: number, y: number][]) =>
  `M${points.map(point => point.map(round).join()).join('L')}Z`

/** A star with `points` tips; `inner` is the radius of the notches, `turn` in degrees. */
export function star(x: number, y: number, points: number, outer: number, inner: number, turn = -90): string {
  return poly(
    ...Array.from({ length: points * 2 }, (_, i): [number, number] => {
      // Tips and notches alternate, so the step is half of the angle between two tips. With 5
      // points the angles are -90, -54, -18 and so on; -90 points up because y grows downwards.
      const angle = ((turn + (i * 180) / points) * Math.PI) / 180
      // Even steps are tips, so the first point, at `turn`, is a tip.
      const radius = i % 2 ? inner : outer
      return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius]
    }),
  )
}
