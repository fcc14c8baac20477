/** Display width of a text: wide characters and "^" take two columns. */
export function textWidth(text: string) {
  let width = 0
  for (let i = 0; i < text.length; i++) width += text.charCodeAt(i) > 127 || text[i] === '^' ? 2 : 1
  return width
}

/** Cuts whole characters from the end, never half an emoji. */
export function cutToWidth(text: string, max: number) {
  if (max < 0 || textWidth(text) <= max) return text
  let width = 0
  let cut = ''
  for (const { segment } of new Intl.Segmenter().segment(text)) {
    width += textWidth(segment)
    if (width > max) break
    cut += segment
  }
  return cut
}
