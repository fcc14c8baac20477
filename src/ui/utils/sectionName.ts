import type { L10n } from '@/config/schema'
import { tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { PartnerData } from '@/partner/partnerData'
import { PartnerQualityColor } from './quality'

/** A name with the number of breakthroughs behind it, if there were any. */
export function setSectionName(label: LocalizationLable, name: L10n | null, section: number) {
  if (section > 0) label.SetLangId('pView.NameSection', new LocalizationParams(name), section)
  else label.Setl10Text(name)
}

/** The name of a partner, in the colour of his grade. */
export function namePartner(label: LocalizationLable, { cid, section, quality }: PartnerData) {
  setSectionName(label, tables.pet.get(cid)!.name, section)
  label.lable!.fill = PartnerQualityColor[quality]
}
