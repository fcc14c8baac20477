/** Median and 95th percentile. */
export function spread(values: number[], digits: number) {
  const sorted = [...values].sort((a, b) => a - b)
  // Nearest rank: of ten values, 0.5 picks the 5th and 0.95 the 10th.
  const at = (part: number) => sorted[Math.ceil(part * sorted.length) - 1].toFixed(digits)
  return `${at(0.5)} / ${at(0.95)}`
}
