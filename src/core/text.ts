/** Display width, by which names, notices and edit boxes are limited. */
export { textWidth as gblen } from '@/engine/textWidth'

/** Fills `{0}`, `{1}` …; a placeholder without an argument stays. */
export const format = (text: string, ...args: unknown[]) =>
  text.replace(/\{(\d+)\}/g, (placeholder, n) => (args[n] === undefined ? placeholder : String(args[n])))

export const PrefixInteger = (n: number, width: number) => String(n).padStart(width, '0')
