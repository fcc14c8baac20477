import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { AMOUNT, type AttributeCfgData } from '@/gear/attributes'
import { Attribute } from '@/player/attributes'
import { TEXT } from '@/ui/kit/style'
import { AttributeName } from '@/ui/utils/looks'
import { ListItem } from '@/ui/widgets/listItem'

/** Of what is special about a fighter, and of all that counts in percent. */
const SPECIAL = '#c23a1c'

/** Shows an amount, or a share in percent. */
export function showBonus(label: LocalizationCurrency, { attValue, attValueType }: AttributeCfgData) {
  if (attValueType === AMOUNT) label.SetAttVal(attValue)
  else label.SetPercent(attValue / 100)
}

/** What somebody or something has or adds of one attribute. */
export class AttributeLine extends ListItem<AttributeCfgData> {
  attName!: LocalizationLable
  attValue!: LocalizationCurrency

  show(bonus: AttributeCfgData) {
    const { attType, attValueType } = bonus
    this.attName.SetLangId(AttributeName[attType])
    showBonus(this.attValue, bonus)
    const color = attValueType === AMOUNT && attType <= Attribute.SPEED ? TEXT : SPECIAL
    for (const { lable } of [this.attName, this.attValue]) lable!.fill = color
  }
}
