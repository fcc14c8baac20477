/**
 * Curves that lead from 0 to 1 over the share of time between two key frames; `backOut` passes 1
 * on its way, with about 1.088 at 0.5.
 */
export const easings = {
  linear: (t: number) => t,
  quadIn: (t: number) => t * t,
  quadOut: (t: number) => t * (2 - t),
  circOut: (t: number) => Math.sqrt(1 - (t - 1) * (t - 1)),
  /** Slow at both ends: what hangs, floats or breathes. */
  sineInOut: (t: number) => (1 - Math.cos(Math.PI * t)) / 2,
  backOut: (t: number) => 1 + 2.70158 * (t - 1) ** 3 + 1.70158 * (t - 1) ** 2,
  bounceOut: (t: number) => {
    for (const [until, middle, floor] of BOUNCES) {
      if (t < until) return 7.5625 * (t - middle) ** 2 + floor
    }
    return 1
  },
}

/**
 * Parabolas by end, middle and floor: 0.5 falls in the second and gives about 0.766.
 */
const BOUNCES = [
  [1 / 2.75, 0, 0],
  [2 / 2.75, 1.5 / 2.75, 0.75],
  [2.5 / 2.75, 2.25 / 2.75, 0.9375],
  [Number.POSITIVE_INFINITY, 2.625 / 2.75, 0.984375],
]

export type Easing = keyof typeof easings
