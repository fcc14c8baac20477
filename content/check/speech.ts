import { readdirSync, readFileSync } from 'node:fs'
import type { Rows } from '@/config/pack'

/** How layouts and code name a text, whatever it looks like. */
const spoken = [
  /\b(?:langId|title|placeholder|desc_lang_id)=["']([^"'@]+)/g,
  /\b(?:get_text|SetLangId|LocalizationParams)\(\s*'([^']+)/g,
  /\bemit\(\s*GameEvent\.TIPS,\s*'([^']+)/g,
  /(?:\bGameEvent\.MSG_BOX,|\bMessageBox\()\s*\{.*?\},\s*'([^']+)/gs,
]
/** Any quoted "Family.name", unless it stands in a list of events, whose members are in capitals. */
const named = /(?<![A-Z]: )['"`]([A-Za-z]\w*)(\.[^'"`\s]+)/g
const comments = /\/\*.*?\*\/|(?<=^|\s)\/\/[^\n]*/gs

const sources = ['src', 'assets'].flatMap(folder =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(path => /\.tsx?$/.test(path) && !/\.test\./.test(path))
    .map(path => `${folder}/${path}`),
)

/** Texts that the game asks for and nobody has written: players would read their keys. */
export const missingTexts = ({ language_ui }: Rows) => {
  const keys = language_ui.map(({ key }) => key)
  const written = new Set(['empty', ...keys])
  const families = new Set(keys.filter(key => key.includes('.')).map(key => key.split('.')[0]))
  /** Of a text whose name is made while the game runs, only the beginning is known. */
  const isWritten = (name: string) => {
    const [start, made] = name.split('${')
    return made === undefined ? written.has(name) : keys.some(key => key.startsWith(start))
  }
  return sources.flatMap(path => {
    const source = readFileSync(path, 'utf8').replace(comments, '')
    const names = [
      ...spoken.flatMap(form => [...source.matchAll(form)].map(([, name]) => name)),
      ...[...source.matchAll(named)]
        .filter(([, family]) => families.has(family))
        .map(([, family, name]) => family + name),
    ]
    return [...new Set(names)].filter(name => !isWritten(name)).map(name => `${path}: no text ${name}`)
  })
}
