import { l10n, type Texts } from './rows'

/** A text as it stands beside its row: Chinese, then English. */
export type Words = [zh: string, en: string]

/** Collects the texts of rows while these are made, so that a name is written next to what it names. */
export const wording = () => {
  const texts: Texts = {}
  /** `shipped` is the row's own text where it differs from the one that players read. */
  const say = (key: string, words: Words, shipped = words[1]) => {
    texts[key] = words
    return l10n(key, shipped)
  }
  return { texts, say }
}
