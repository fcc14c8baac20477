import type { L10n } from '@/config/schema'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'

/** A name with the number of breakthroughs behind it, if there were any. */
export function setSectionName(label: LocalizationLable, name: L10n | null, section: number) {
  if (section > 0) label.SetLangId('pView.NameSection', new LocalizationParams(name), section)
  else label.Setl10Text(name)
}
