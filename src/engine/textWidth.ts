/** Display width of a text: wide characters and "^" take two columns. */
export function textWidth(text: string) {
  let width = 0
  for (let i = 0; i < text.length; i++) width += text.charCodeAt(i) > 127 || text[i] === '^' ? 2 : 1
  return width
}

/** What a reader takes for one. Browsers that can't tell cut joined emoji into those they are made of. */
export const characters = (text: string) =>
  'Segmenter' in Intl ? Array.from(new Intl.Segmenter().segment(text), ({ segment }) => segment) : [...text]

/** Cuts whole characters from the end, never half an emoji. */
export function cutToWidth(text: string, max: number) {
  if (max < 0 || textWidth(text) <= max) return text
  let width = 0
  let cut = ''
  for (const character of characters(text)) {
    width += textWidth(character)
    if (width > max) break
    cut += character
  }
  return cut
}
