import { app } from '@/core/app'

const thousands = [
  { from: 1e9, unit: 'B' },
  { from: 1e6, unit: 'M' },
  { from: 1e3, unit: 'K' },
]
const myriads = [
  { from: 1e8, unit: '亿' },
  { from: 1e4, unit: '万' },
]

/** An amount as it floats over a unit: with one decimal from the first unit on. */
export function getNumberString(amount: number) {
  const scales = ['en', 'ru'].includes(app.localization.language) ? thousands : myriads
  const scale = scales.find(({ from }) => amount >= from)
  return scale ? (Math.round((amount / scale.from) * 10) / 10).toFixed(1) + scale.unit : String(amount)
}
