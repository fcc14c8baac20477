import type { L10n } from '@/config/schema'
import { EventTarget } from '@/engine/events'
import { host } from '@/engine/host'
import { app, tables } from './app'
import { StorageManager } from './storage'
import { format } from './text'

/** The event with which labels follow the language. */
export const CHANGE_LANGUAGE = 'ChangeLanguage'

/** The texts of the game by language and text id. */
export class Localization extends EventTarget {
  /** English at every start, whatever the device speaks. */
  language = 'en'
  private datas = new Map<string, Map<string, string>>()
  private storage = new StorageManager()

  /** `defaultLanguage` is the one of the table's original texts. */
  constructor(readonly defaultLanguage: string = host.language) {
    super()
    this.storage.setUser('Localization')
    this.storage.set('language', this.language)
  }

  /** A missing text shows its id. "empty" needs no text: it shows its first argument. */
  get_text(id: string, ...args: unknown[]) {
    const text = id === 'empty' ? '{0}' : this.find(id)
    return format(text ?? id, ...args)
  }

  has_text(id: string) {
    return this.find(id) !== undefined
  }

  /** What was set goes before the table, of whose 12,000 texts a start needs few. */
  private find(id: string) {
    const { language, defaultLanguage } = this
    const set = this.datas.get(language)?.get(id)
    if (set !== undefined) return set
    const row = tables?.language_ui.find(id)
    if (language === 'en') return row?.enText
    return language === defaultLanguage ? row?.originText : undefined
  }

  setLanguageData(language: string, id: string, text: string) {
    const texts = this.datas.get(language) ?? new Map<string, string>()
    this.datas.set(language, texts.set(id, text))
  }

  setlanguage(code: string) {
    this.language = code
    this.emit(CHANGE_LANGUAGE, code)
  }
}

/** A text with its arguments, resolved each time it is shown. It may be an argument itself. */
export class LocalizationParams {
  langId = ''
  reserveText = ''
  args: unknown[]

  constructor(id?: string | L10n | null, ...args: unknown[]) {
    this.args = args
    if (typeof id === 'string') this.langId = id
    else if (id) this.setText(id)
  }

  setText({ key, text }: L10n) {
    this.langId = key
    this.reserveText = text
  }

  setArgs(...args: unknown[]) {
    this.args = args
  }

  get text() {
    const texts = app.localization
    return this.reserveText && !texts.has_text(this.langId)
      ? format(this.reserveText, ...this.args)
      : texts.get_text(this.langId, ...this.args)
  }

  toString() {
    return this.text
  }
}
