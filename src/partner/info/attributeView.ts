import { app } from '@/core/app'
import type { Node } from '@/engine/node'
import { AMOUNT, gemAttributes, geneAttributes } from '@/gear/attributes'
import { Attribute, type PartnerData } from '@/partner/partnerData'
import { AttributeLine } from '@/ui/growth/attributeLine'
import { UIView } from '@/ui/uiView'
import { isPercentage } from '@/ui/utils/amounts'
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

  override onOpen(partner: PartnerData, mode: AttributeViewMode) {
    const amountOf = (key: Attribute) => app.datamodel.Get('Partner').GetAttValue(partner, key)
    const lines = (keys: Attribute[]) =>
      keys.map(key => ({
        attType: key,
        attValue: amountOf(key),
        attValueType: isPercentage(key) ? 0 : AMOUNT,
      }))
    const sums =
      mode === AttributeViewMode.AT_GEM
        ? gemAttributes(partner)
        : mode === AttributeViewMode.AT_GENE
          ? geneAttributes(partner)
          : lines(BASE)
    this.bastAttList.fill(AttributeLine, sums)
    this.nothing.active = !sums.length
    this.specAttList?.fill(AttributeLine, lines(SPECIALS))
  }
}
