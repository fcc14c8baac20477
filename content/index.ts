import { readdirSync } from 'node:fs'
import type { Rows } from '@/config/pack'
import { loadOrder } from '@/config/schema'
import type { Tables, Texts } from './rows'

/** What the files of a folder export; a subject is one file or a folder with an index. */
const modules = async <T>(folder: string): Promise<T[]> => {
  const url = new URL(`./${folder}/`, import.meta.url)
  const files = readdirSync(url, { withFileTypes: true })
    .map(file => (file.isDirectory() ? `${file.name}/index.ts` : file.name))
    .sort()
  return Promise.all(files.map(file => import(/* @vite-ignore */ new URL(file, url).href)))
}

const texts = (await modules<{ texts: Texts }>('texts')).map(module => module.texts)

const groups = (await modules<{ tables: Tables }>('tables')).map(module => module.tables)

const languageRows = texts.flatMap(Object.entries<[string, string]>).map(([key, [zh, en]]) => ({
  key,
  origin_text: zh,
  en_text: en,
  tw_text: '',
  ru_text: '',
}))

/** Every row of the game. Several groups may add to one table, as they do to the drops. */
export const rows = Object.fromEntries(
  loadOrder.map(table => [table, groups.flatMap<unknown>(group => group[table] ?? [])]),
) as unknown as Rows
rows.language_ui.push(...languageRows)
