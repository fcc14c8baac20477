import { readFileSync } from 'node:fs'
import opentype from 'opentype.js'

const read = (file: string) => {
  const path = new URL(`../../node_modules/@fontsource/${file}-400-normal.woff`, import.meta.url)
  return opentype.parse(new Uint8Array(readFileSync(path)).buffer)
}

/** The display face, and the parts of the Chinese one that hold the units of large amounts. */
const fonts = [
  'lilita-one/files/lilita-one-latin',
  'zcool-kuaile/files/zcool-kuaile-117',
  'zcool-kuaile/files/zcool-kuaile-113',
].map(read)

const POINTS = {
  M: ['x', 'y'],
  L: ['x', 'y'],
  Q: ['x1', 'y1', 'x', 'y'],
  C: ['x1', 'y1', 'x2', 'y2', 'x', 'y'],
}

/** The outline of a text in the display face, from (0, 0) on its base line, as path data; and its width. */
export function lettering(text: string, size: number): { d: string; width: number } {
  const font = fonts.find(candidate => candidate.hasChar(text[0])) ?? fonts[0]
  const lines = font.getPath(text, 0, 0, size).commands.map(command => {
    if (command.type === 'Z') return ''
    const values = command as unknown as Record<string, number>
    const start = command.type === 'M' ? 'Z' : ''
    return start + command.type + POINTS[command.type].map(name => values[name].toFixed(1)).join(' ')
  })
  // Some letters leave their last line open, which would show as a gap in a stroke.
  return { d: `${lines.join('').slice(1)}Z`, width: font.getAdvanceWidth(text, size) }
}
