import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { AMOUNT, type AttributeCfgData } from '@/gear/attributes'
import { Attribute } from '@/player/attributes'
import { TEXT } from '@/ui/kit/style'
import { AttributeIcon, AttributeName, SpecialIcon } from '@/ui/utils/looks'
import { ListItem } from '@/ui/widgets/listItem'

/** The second colour is for what is special about a fighter, and for all that counts in percent. */
const ON_PAPER = [TEXT, '#c23a1c']
const ON_DARK = ['#f0e6a0', '#ff8462']

/** Shows an amount, or a share in percent. */
export function showBonus(label: LocalizationCurrency, { attValue, attValueType }: AttributeCfgData) {
  if (attValueType === AMOUNT) label.SetAttVal(attValue)
  else label.SetPercent(attValue / 100)
}

/** What somebody or something has or adds of one attribute. */
export class AttributeLine extends ListItem<AttributeCfgData> {
  attName!: LocalizationLable
  attValue!: LocalizationCurrency
  /** Not every line has one. */
  attIcon: LoadSpriteAtlas | null = null
  onDark = false

  show(bonus: AttributeCfgData) {
    const { attType, attValueType } = bonus
    this.attName.SetLangId(AttributeName[attType])
    showBonus(this.attValue, bonus)
    if (this.attIcon) this.attIcon.Url = AttributeIcon[attType] ?? SpecialIcon[attType]
    const [plain, special] = this.onDark ? ON_DARK : ON_PAPER
    const color = attValueType === AMOUNT && attType <= Attribute.SPEED ? plain : special
    for (const { lable } of [this.attName, this.attValue]) lable!.fill = color
  }
}
