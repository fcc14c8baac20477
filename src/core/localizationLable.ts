import type { L10n } from '@/config/schema'
import { Component } from '@/engine/component'
import { Label } from '@/engine/pictures/label'
import { RichText } from '@/engine/pictures/richText'
import { app } from './app'
import { CHANGE_LANGUAGE, LocalizationParams } from './localization'
import { logger } from './logger'

const GAP = /\{\d\}/

/** Shows a text of the game on the label of its node and follows the language. */
export class LocalizationLable extends Component {
  langId = ''
  args: unknown[] = []
  private shown = new LocalizationParams()

  get lable() {
    return this.node.getComponent(Label) ?? this.node.getComponent(RichText)
  }

  override onEnable() {
    app.localization.on(CHANGE_LANGUAGE, this.refresh, this)
    this.refresh()
  }

  override onDisable() {
    app.localization.targetOff(this)
  }

  GetLangId() {
    return this.langId
  }

  /** Binds a text id, or a text of the tables with its own words to fall back on. */
  SetLangId(text: string | L10n | null | undefined, ...args: unknown[]) {
    if (text === null || text === undefined) {
      logger.error('SetLangID error! LangID is null!')
      return
    }
    this.langId = typeof text === 'string' ? text : text.key
    if (typeof text === 'object') this.params.reserveText = text.text
    this.SetParams(...args)
  }

  Setl10Text(text: L10n | null, ...args: unknown[]) {
    this.SetLangId(text, ...args)
  }

  /** Fills the bound text anew. */
  SetParams(...args: unknown[]) {
    this.args = args
    this.show()
  }

  refresh() {
    if (!this.langId) return
    this.show()
    // What a screen has not filled yet waits for an answer of the server.
    if (!this.args.length && this.lable && GAP.test(this.lable.text)) this.lable.text = ''
  }

  /** Words to fall back on belong to one id and go with it. */
  get params() {
    if (this.shown.langId !== this.langId) this.shown = new LocalizationParams(this.langId)
    return this.shown
  }

  private show() {
    this.params.setArgs(...this.args)
    if (this.lable) this.lable.text = this.params.text
  }
}
