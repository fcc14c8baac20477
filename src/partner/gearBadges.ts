import { ItemId } from '@/config/itemIds'
import { app } from '@/core/app'
import { canStartMedicine } from '@/gear/medicine/rules'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { RedDotConfig } from '@/ui/redDotConfig'
import { IsPartnerGeneCanLvUp, IsPartnerGeneSkillCanActive } from './geneRules'
import { inSlots } from './partnerBadges'
import { partnerEvent } from './partnerEvents'

const { BT_GOODS, BT_HOLY, BT_PET } = BagDataType
const { LevelUP, FormationUpdate, MedicineActivation, GeneLvUp, GeneSkillAcitve } = partnerEvent
const { HolyWear, HolyRemove, HolyStarUp } = partnerEvent

/** Keeps the badges current that say who could do with a relic, with medicine or with genes. */
export function keepGearBadges() {
  const partners = app.datamodel.Get('Partner')
  const bag = app.datamodel.Get('Bag')
  for (const event of [FormationUpdate, HolyWear, HolyRemove, HolyStarUp]) partners.on(event, showRelics)
  for (const event of [FormationUpdate, LevelUP, MedicineActivation]) partners.on(event, showMedicine)
  for (const event of [FormationUpdate, LevelUP, GeneLvUp, GeneSkillAcitve]) partners.on(event, showGenes)
  bag.on(BagDataModel.event.INIT_BAG, (kind: BagDataType) => {
    // Partners and what they could use arrive in any order.
    if (kind === BT_HOLY || kind === BT_PET) showRelics()
    if (kind === BT_PET) showMedicine()
    if (kind === BT_GOODS || kind === BT_PET) showGenes()
  })
  bag.on(BagDataModel.event.REFRESH_ITEM, (kind: BagDataType, cids: Set<number>) => {
    if (kind === BT_HOLY) showRelics()
    if (kind === BT_GOODS && (cids.has(ItemId.CELL) || cids.has(ItemId.VIRUS))) showGenes()
  })
}

function showRelics() {
  const hasRelics = app.datamodel.Get('Bag').GetBagDataByDataType(BT_HOLY).length > 0
  const partners = app.datamodel.Get('Partner')
  inSlots(RedDotConfig.EquipHoly, partner =>
    partner.holy ? partners.IsPartnerHolyCanStarUp(partner) : hasRelics,
  )
}

function showMedicine() {
  inSlots(RedDotConfig.EquipMedicine, canStartMedicine)
}

function showGenes() {
  inSlots(RedDotConfig.GeneLvUp, IsPartnerGeneCanLvUp)
  inSlots(RedDotConfig.GeneSkillAcitve, IsPartnerGeneSkillCanActive)
}
