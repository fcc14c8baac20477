import type { Row, TableName } from '@/config/schema'

/** The rows of some tables, keyed by table name. */
export type Tables = { [T in TableName]?: Row<T>[] }

/** A text that the rows carry themselves. Its key names the entry of `content/texts/`. */
export const l10n = (key: string, text = '') => ({ key, text })
/** No text. */
export const noText = { key: '0', text: '' }

/** One row for each whole number from `first` to `last`. */
export const range = <T>(first: number, last: number, row: (n: number) => T): T[] =>
  Array.from({ length: last - first + 1 }, (_, i) => row(first + i))

/** Texts of the player's interface by key: Chinese, then English. */
export type Texts = { [key: string]: [zh: string, en: string] }
