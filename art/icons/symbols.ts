import { readFileSync } from 'node:fs'

interface IconSet {
  width?: number
  icons: Record<string, { body: string; width?: number }>
  aliases?: Record<string, { parent: string }>
}
const load = (name: string): IconSet =>
  JSON.parse(
    readFileSync(new URL(`../../node_modules/@iconify-json/${name}/icons.json`, import.meta.url), 'utf8'),
  )

const SETS: Record<string, IconSet> = { fe: load('fluent-emoji-flat'), gi: load('game-icons') }

/** The tin of the set holds tomatoes. In ours there are beans. */
function canBeans({ icons }: IconSet) {
  const tin = icons['canned-food'].body.split('<path').slice(0, 4).join('<path')
  const beans = `<g transform="translate(6.2 6.1) scale(.6)">${icons.beans.body}</g>`
  icons['canned-food'] = { body: `${tin}${beans}</g>` }
}
canBeans(SETS.fe)

/** The SVG of a symbol and the side of its square. */
export function symbol(name: string): { body: string; size: number } {
  const [set, id] = name.split(':')
  const { icons, aliases, width = 16 } = SETS[set]
  const found = icons[id] ?? icons[aliases?.[id]?.parent ?? '']
  if (!found) throw new Error(`There is no symbol "${name}"`)
  return { body: found.body, size: found.width ?? width }
}
