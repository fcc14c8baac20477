import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { GetScienceNum } from '@/core/numberFormats'
import { View } from '@/engine/component'
import { AMOUNT } from '@/gear/attributes'
import { AttributeName } from '@/ui/utils/looks'

/** A value before and after a step, with the text id of its name. */
export type Change = [langId: string, before: unknown, after: unknown]

/** Rows of gems, relics … that say what they add. */
type Adding = Record<'attTypes' | 'attValues' | 'attValueTypes', number[]>

/** What one thing adds, and what its better one does. */
export function bonusChanges(before: Adding, after: Adding) {
  const value = ({ attValues, attValueTypes }: Adding, k: number) =>
    attValueTypes[k] === AMOUNT
      ? GetScienceNum(attValues[k])
      : new LocalizationParams('Public.AddPercent', attValues[k] / 100)
  return before.attTypes.map((type, k): Change => [AttributeName[type], value(before, k), value(after, k)])
}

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
