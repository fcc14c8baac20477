import { app } from '@/core/app'

const scales = {
  en: [
    { from: 1e9, unit: 'B' },
    { from: 1e6, unit: 'M' },
    { from: 1e3, unit: 'K' },
  ],
  zh: [
    { from: 1e8, unit: '亿' },
    { from: 1e4, unit: '万' },
  ],
}

/** An amount as it floats over a unit: one decimal from the first unit on. */
export function getNumberString(amount: number) {
  const scale = scales[app.localization.language === 'zh' ? 'zh' : 'en'].find(({ from }) => amount >= from)
  if (!scale) return String(amount)
  return (Math.round((amount / scale.from) * 10) / 10).toFixed(1) + scale.unit
}
