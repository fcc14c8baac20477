const channels = (color: string): number[] =>
  (color.length === 4 ? [...color.slice(1)].map(d => d + d) : color.match(/\w\w/g)!).map(d =>
    Number.parseInt(d, 16),
  )

/** The colour between `a` and `b`: `a` at 0, `b` at 1. */
export function mix(a: string, b: string, t: number): string {
  const end = channels(b)
  const mixed = channels(a).map((value, i) => Math.round(value + (end[i] - value) * t))
  return `#${mixed.map(value => value.toString(16).padStart(2, '0')).join('')}`
}

/** Shadows lean to violet. */
export const dark = (color: string, amount = 0.3) => mix(color, '#4a2277', amount)
/** Lights lean to warm white. */
export const lite = (color: string, amount = 0.3) => mix(color, '#fff8d8', amount)
