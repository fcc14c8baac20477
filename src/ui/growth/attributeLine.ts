import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { AttributeCfgData } from '@/gear/attributes'
import { Attribute } from '@/player/attributes'
import { TEXT } from '@/ui/kit/style'
import { AttributeName } from '@/ui/utils/looks'
import { ListItem } from '@/ui/widgets/listItem'

/** Value type of what is no percentage. */
export const AMOUNT = 1
/** Of what is special about a fighter, and of all that counts in percent. */
const SPECIAL = '#c23a1c'

/** What somebody or something has or adds of one attribute. */
export class AttributeLine extends ListItem<AttributeCfgData> {
  attName!: LocalizationLable
  attValue!: LocalizationCurrency

  show({ attType, attValue, attValueType }: AttributeCfgData) {
    const isAmount = attValueType === AMOUNT
    this.attName.SetLangId(AttributeName[attType])
    if (isAmount) this.attValue.SetAttVal(attValue)
    else this.attValue.SetPercent(attValue / 100)
    const color = isAmount && attType <= Attribute.SPEED ? TEXT : SPECIAL
    for (const { lable } of [this.attName, this.attValue]) lable!.fill = color
  }
}
