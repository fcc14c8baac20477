import { pathToFileURL } from 'node:url'
import type { Rows } from '@/config/pack'
import { loadOrder } from '@/config/schema'
import type { Tables, Texts } from './rows'
import { subjects } from './subjects'

const load = <T>(files: string[]): Promise<T[]> =>
  Promise.all(files.map(file => import(/* @vite-ignore */ pathToFileURL(file).href)))

const texts = (await load<{ texts: Texts }>(subjects('texts'))).map(module => module.texts)

const groups = (await load<{ tables: Tables }>(subjects('tables'))).map(module => module.tables)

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
