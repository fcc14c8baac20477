/*
 * Fills the attribute boxes. The mode given on opening chooses a function from a table, which
 * gathers the attributes of a partner, its gems, its genes or all vehicles as entries of one
 * shape. These go into the list, which then grows to fit them.
 */
import { app } from '@/core/app'
import { AMOUNT, type AttributeCfgData, GetGemsAttsByPartner, GetGeneAttsByPartner } from '@/gear/attributes'
import { Attribute, type PartnerData } from '@/partner/partnerData'
import { AttributeLine } from '@/ui/growth/attributeLine'
import { UIView } from '@/ui/uiView'
import { isPercentage } from '@/ui/utils/amounts'
import type { List } from '@/ui/widgets/list'
import { GetAllVehicleAttibute } from '@/vehicle/attributes'
import { AttributeViewMode } from './attributeViewMode'

/**
 * Ties each screen to the arguments of `onOpen`. Vehicles belong to nobody, so their screen passes
 * null and must come with the vehicle mode: the other modes read the partner.
 */
declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.AttributeView]: [partner: PartnerData, mode: AttributeViewMode]
    [UIID.VehicleAttributeView]: [nobody: null, mode: AttributeViewMode]
    [UIID.GemAttView]: [partner: PartnerData, mode: AttributeViewMode]
    [UIID.GeneAttView]: [partner: PartnerData, mode: AttributeViewMode]
  }
}

const { ATTACK, HP, ARMOR, SPEED, HIT, DODGE, CRIT, CRIT_FACTOR } = Attribute
const { BREAK_ARMOR_RATE, AVOID_CONTROL_RATE, INJURY_REDUCTION_RATE, HOLY_DAMAGE, ANGER } = Attribute
/**
 * The order here is the order on the screen.
 */
const BASE = [ATTACK, HP, ARMOR, SPEED]
const SPECIALS = [
  ...[HIT, DODGE, CRIT, CRIT_FACTOR, BREAK_ARMOR_RATE],
  ...[AVOID_CONTROL_RATE, INJURY_REDUCTION_RATE, HOLY_DAMAGE, ANGER],
]

/** Lists attributes: all of a partner, what its gems or genes add, or what the vehicles give to everybody. */
export class AttributeView extends UIView {
  bastAttList!: List
  /** Only in the box of a partner. */
  specAttList: List | null = null

  override onOpen(partner: PartnerData | null, mode: AttributeViewMode) {
    showAll(this.bastAttList, sumsOf[mode](partner!))
    if (this.specAttList) showAll(this.specAttList, linesOf(partner!, SPECIALS))
  }
}

/** Without any, the list has room to say so. */
const LEAST = 80

function showAll(list: List, sums: AttributeCfgData[]) {
  list.fill(AttributeLine, sums)
  // Has to follow `fill`, since the length depends on the entries. A length of 40 gives a height
  // of 80, one of 300 stays 300.
  list.node.height = Math.max(LEAST, list.fullLength)
}

const linesOf = (partner: PartnerData, keys: Attribute[]) =>
  keys.map(key => ({
    attType: key,
    attValue: app.datamodel.Get('Partner').GetAttValue(partner, key),
    attValueType: isPercentage(key) ? 0 : AMOUNT,
  }))

/**
 * As a Record over the enum it must have an entry for each mode, or it does not compile.
 */
const sumsOf: Record<AttributeViewMode, (partner: PartnerData) => AttributeCfgData[]> = {
  [AttributeViewMode.AT_PARTNER]: partner => linesOf(partner, BASE),
  [AttributeViewMode.AT_VEHICLE]: GetAllVehicleAttibute,
  [AttributeViewMode.AT_GEM]: GetGemsAttsByPartner,
  [AttributeViewMode.AT_GENE]: GetGeneAttsByPartner,
}
