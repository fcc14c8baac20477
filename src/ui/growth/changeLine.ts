import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'

/** A value before and after a step, with the text id of its name. */
export type Change = [langId: string, before: unknown, after: unknown]

/** Shows what a step changes. */
export class ChangeLine extends View {
  what!: LocalizationLable
  before!: LocalizationLable
  after!: LocalizationLable

  show([langId, before, after]: Change) {
    this.what.SetLangId(langId)
    this.before.SetParams(before)
    this.after.SetParams(after)
  }
}
