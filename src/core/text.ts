/** Fills `{0}`, `{1}` …; a placeholder without an argument stays. */
export const format = (text: string, ...args: unknown[]) =>
  text.replace(/\{(\d+)\}/g, (placeholder, n) => (args[n] === undefined ? placeholder : String(args[n])))

/** Display width of a text unit: wide characters and "^" take two columns. */
export const unitWidth = (unit: string) => (unit.charCodeAt(0) > 127 || unit === '^' ? 2 : 1)

/** Display width, by which names, notices and edit boxes are limited. */
export function gblen(text: string) {
  let width = 0
  for (let i = 0; i < text.length; i++) width += unitWidth(text[i])
  return width
}

export const PrefixInteger = (n: number, width: number) => String(n).padStart(width, '0')
