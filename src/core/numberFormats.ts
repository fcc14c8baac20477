import { MINUTE } from '@/core/dates'
import { app } from './app'
import { LocalizationParams } from './localization'

const shortForms = {
  zh: [
    { from: 1e12, unit: 1e12, id: 'public.zNum' },
    { from: 1e8, unit: 1e8, id: 'public.yNum' },
    { from: 1e5, unit: 1e4, id: 'public.wNum' },
  ],
  en: [
    { from: 1e9, unit: 1e9, id: 'public.bNum' },
    { from: 1e6, unit: 1e6, id: 'public.mNum' },
    { from: 1e3, unit: 1e3, id: 'public.kNum' },
  ],
}

/** A number as the player reads it: 12345 is "12.34K". */
export function GetScienceNum(n: number) {
  const forms = shortForms[app.localization.language === 'zh' ? 'zh' : 'en']
  const form = forms.find(({ from }) => n >= from)
  return form
    ? new LocalizationParams(form.id, GetFourNunberShow(n / form.unit))
    : new LocalizationParams('empty', n)
}

/** At most four digits, cut and never rounded. */
export function GetFourNunberShow(x: number) {
  if (x >= 1000) return String(Math.floor(x))
  return cut(x, 4 - String(Math.trunc(x)).length)
}

/** One decimal, cut. Rounded, it loses the decimal when it needs more than four characters. */
export function getOneFloatNumber(x: number, rounded = false) {
  if (!rounded) return cut(x, 1)
  const text = String(Number(x.toFixed(1)))
  return text.length > 4 ? String(Math.trunc(x)) : text
}

/** Works on the digits: a product such as 1.001 × 1000 falls short of its whole number. */
function cut(x: number, decimals: number) {
  const text = String(x)
  const point = text.indexOf('.')
  return point === -1 ? text : String(Number(text.slice(0, point + 1 + decimals)))
}

const ages = [
  { unit: 'm', id: 'public.minute', size: 60 },
  { unit: 'h', id: 'public.hour', size: 24 },
  { unit: 'D', id: 'public.day', size: 30 },
  { unit: 'M', id: 'public.moon', size: 12 },
]

/** How long ago something was, at most the cap: "24:h" never shows more than 24 hours. */
export function get_how_long_ago(ms: number, cap = '24:h') {
  const [most, unit] = cap.split(':')
  let count = Math.max(1, Math.floor(ms / MINUTE))
  for (const age of ages) {
    if (count < age.size) return new LocalizationParams(age.id, count)
    if (age.unit === unit) return new LocalizationParams(age.id, Math.min(Number(most), count))
    count = Math.floor(count / age.size)
  }
  return new LocalizationParams('public.year', count)
}
