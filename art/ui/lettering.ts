import { readFileSync } from 'node:fs'
import opentype from 'opentype.js'

const file = new URL(
  '../../node_modules/@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff',
  import.meta.url,
)
const font = opentype.parse(new Uint8Array(readFileSync(file)).buffer)

const POINTS = {
  M: ['x', 'y'],
  L: ['x', 'y'],
  Q: ['x1', 'y1', 'x', 'y'],
  C: ['x1', 'y1', 'x2', 'y2', 'x', 'y'],
  Z: [],
}

/** The outline of a text in the display face, from (0, 0) on its base line, as path data; and its width. */
export function lettering(text: string, size: number): { d: string; width: number } {
  const commands = font.getPath(text, 0, 0, size).commands.map(command => {
    const values = command as unknown as Record<string, number>
    return command.type + POINTS[command.type].map(name => values[name].toFixed(1)).join(' ')
  })
  return { d: commands.join(''), width: font.getAdvanceWidth(text, size) }
}
