import { app } from '@/core/app'
import { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { type AttributeCfgData, gemAttributes, geneAttributes } from '@/gear/attributes'
import { Attribute, type PartnerData } from '@/partner/partnerData'
import { TEXT } from '@/ui/kit/style'
import { UIView } from '@/ui/uiView'
import { SetAttributeShow } from '@/ui/utils/amounts'
import { AttributeName } from '@/ui/utils/looks'
import type { List } from '@/ui/widgets/list'

/** Whose attributes a box lists; each has a screen of its own. */
export enum AttributeViewMode {
  AT_PARTNER,
  AT_GEM = 2,
  AT_GENE,
}

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.AttributeView]: [partner: PartnerData, mode: AttributeViewMode]
    [UIID.GemAttView]: [partner: PartnerData, mode: AttributeViewMode]
    [UIID.GeneAttView]: [partner: PartnerData, mode: AttributeViewMode]
  }
}

const AMOUNT = 1
const SPECIAL = '#ff4825'

const { ATTACK, HP, ARMOR, SPEED, HIT, DODGE, CRIT, CRIT_FACTOR } = Attribute
const { BREAK_ARMOR_RATE, AVOID_CONTROL_RATE, INJURY_REDUCTION_RATE, HOLY_DAMAGE, ANGER } = Attribute
const BASE = [ATTACK, HP, ARMOR, SPEED]
const SPECIALS = [
  ...[HIT, DODGE, CRIT, CRIT_FACTOR, BREAK_ARMOR_RATE],
  ...[AVOID_CONTROL_RATE, INJURY_REDUCTION_RATE, HOLY_DAMAGE, ANGER],
]

/** Lists attributes: all of a partner, or what its gems or genes add. */
export class AttributeView extends UIView {
  bastAttList!: List
  /** Only in the box of a partner. */
  specAttList: List | null = null
  nothing!: Node
  private partner!: PartnerData
  private sums: AttributeCfgData[] = []

  override onOpen(partner: PartnerData, mode: AttributeViewMode) {
    this.partner = partner
    if (mode === AttributeViewMode.AT_GEM) this.sums = gemAttributes(partner)
    else if (mode === AttributeViewMode.AT_GENE) this.sums = geneAttributes(partner)
    else this.sums = BASE.map(key => ({ attType: key, attValue: this.amountOf(key), attValueType: AMOUNT }))
    this.bastAttList.numItems = this.sums.length
    this.nothing.active = !this.sums.length
    if (this.specAttList) this.specAttList.numItems = SPECIALS.length
  }

  onBaseAttListRenderer(row: Node, index: number) {
    const { attType, attValue, attValueType } = this.sums[index]
    const isAmount = attValueType === AMOUNT
    const value = name(row, attType, isAmount ? TEXT : SPECIAL)
    if (isAmount) value.SetAttVal(attValue)
    else value.SetPercent(attValue / 100)
  }

  onSpecAttListRenderer(row: Node, index: number) {
    const attribute = SPECIALS[index]
    SetAttributeShow(name(row, attribute, SPECIAL), attribute, this.amountOf(attribute))
  }

  private amountOf(attribute: Attribute) {
    return app.datamodel.Get('Partner').GetAttValue(this.partner, attribute)
  }
}

/** Names a row and gives the label of its value. */
function name(row: Node, attribute: Attribute, color: string) {
  row.getChildByPathComponent('attName', LocalizationLable)!.SetLangId(AttributeName[attribute])
  for (const child of ['attName', 'attValue']) row.getChildByPathComponent(child, Label)!.fill = color
  return row.getChildByPathComponent('attValue', LocalizationCurrency)!
}
