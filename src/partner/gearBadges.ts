/*
 * Recomputes badges for the partners in the line-up whenever something they depend on changes.
 * keepGearBadges connects the events of partners, drone, server and bag with five functions, one
 * for each kind of gear, and each of these works out its badges anew from the models through
 * inSlots. Nothing is stored here, so the functions may run in any order and repeatedly. A new
 * source of change needs a subscription, or its badge goes stale.
 */
import * as goods from '@/config/goods'
import { app } from '@/core/app'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import { IsPartnerEquipCanStrengthOrBreakUp } from '@/gear/equipment/enhance'
import { canGemOneKeyLvUp, canGemReplace, GetGemByPartner } from '@/gear/gems/choice'
import { canStartMedicine } from '@/gear/medicine/rules'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { DroneEvent } from '@/player/drone/dronesDataModel'
import { RedDotConfig } from '@/ui/redDotConfig'
import { IsPartnerGeneCanLvUp, IsPartnerGeneSkillCanActive } from './geneRules'
import { MsgID_ReBorn } from './messages'
import { inSlots } from './partnerBadges'
import { type GemStone, GemType } from './partnerData'
import { partnerEvent } from './partnerEvents'

const { BT_GEM, BT_GOODS, BT_HOLY, BT_PET } = BagDataType
const { LevelUP, FormationUpdate, MedicineActivation, GeneLvUp, GeneSkillAcitve } = partnerEvent
const { HolyWear, HolyRemove, HolyStarUp, EquipEnhanced, EquipReset } = partnerEvent
const { GemEquip, GemRemove, GemLvUp } = partnerEvent

/** Keeps the badges current that say whose gear can grow, and who could do with a relic, medicine, genes or gems. */
export function keepGearBadges() {
  const partners = app.datamodel.Get('Partner')
  const bag = app.datamodel.Get('Bag')
  // Every group below includes FormationUpdate, because badges belong to slots and a slot may now
  // hold somebody else.
  for (const event of [FormationUpdate, HolyWear, HolyRemove, HolyStarUp]) partners.on(event, showRelics)
  for (const event of [FormationUpdate, LevelUP, MedicineActivation]) partners.on(event, showMedicine)
  for (const event of [FormationUpdate, LevelUP, GeneLvUp, GeneSkillAcitve]) partners.on(event, showGenes)
  for (const event of [FormationUpdate, EquipEnhanced, EquipReset]) partners.on(event, showPieces)
  for (const event of [DroneEvent.INIT, DroneEvent.LV_UP, DroneEvent.LV_BREAK]) {
    app.datamodel.Get('Drone').on(event, showPieces)
  }
  // A rebirth puts the pieces back to level 1, which changes whether they can be enhanced.
  app.net.hear(MsgID_ReBorn, showPieces)
  for (const event of [FormationUpdate, GemEquip, GemRemove, GemLvUp]) partners.on(event, showGems)
  bag.on(BagDataModel.event.INIT_BAG, (kind: BagDataType) => {
    // Partners and what they could use arrive in any order.
    if (kind === BT_HOLY || kind === BT_PET) showRelics()
    // Medicine depends on partners here but not on goods in the bag, so BT_PET is its one case,
    // and REFRESH_ITEM has none for it.
    if (kind === BT_PET) showMedicine()
    if (kind === BT_GOODS || kind === BT_PET) {
      showGenes()
      showPieces()
    }
    if (kind === BT_GEM || kind === BT_PET) showGems()
  })
  // Goods change often, so the cids narrow the work: cells or viruses concern genes, wrenches or
  // mushrooms concern pieces. A change to other goods recomputes nothing, while any change of
  // relics or gems does.
  bag.on(BagDataModel.event.REFRESH_ITEM, (kind: BagDataType, cids: Set<number>) => {
    if (kind === BT_HOLY) showRelics()
    if (kind === BT_GOODS && (cids.has(goods.cell) || cids.has(goods.virus))) showGenes()
    if (kind === BT_GOODS && (cids.has(goods.wrench) || cids.has(goods.mushroom))) showPieces()
    if (kind === BT_GEM) showGems()
  })
}

function showRelics() {
  // Asked once, since the answer is the same for every slot.
  const hasRelics = app.datamodel.Get('Bag').GetBagDataByDataType(BT_HOLY).length > 0
  const partners = app.datamodel.Get('Partner')
  // Without a relic the badge calls if the bag has one to wear. With one, spare relics do not
  // count by themselves, but a possible star does.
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

function showPieces() {
  inSlots(RedDotConfig.EquipEquip, partner => {
    const isCalling = IsPartnerEquipCanStrengthOrBreakUp(partner)
    logger.warn(format('EquipEquip:{0} value:{1}', partner.i, Number(isCalling)))
    return isCalling
  })
}

const COLORS = [GemType.GT_RED, GemType.GT_BLUE, GemType.GT_YELLOW, GemType.GT_GREEN]

/** An empty socket calls for any gem, a filled one for a better gem or a level. */
function showGems() {
  // Lies parallel to COLORS, so k finds the answer for a colour without searching the bag again
  // for every slot.
  const hasGems = COLORS.map(color => app.datamodel.Get('Bag').GetGemsByType(color).length > 0)
  COLORS.forEach((color, k) => {
    // Binds one kind of badge to the current colour, so that the three rules below need to look at
    // the gem alone.
    const watch = (
      badge: (slot: number, color: number) => string,
      calls: (gem: GemStone | undefined) => boolean,
    ) =>
      inSlots(
        slot => badge(slot, color),
        partner => calls(GetGemByPartner(partner, color)),
      )
    // An empty socket can light this badge alone. A filled one never lights it, but may light both
    // of the others at once.
    watch(RedDotConfig.GemSlot, gem => !gem && hasGems[k])
    watch(RedDotConfig.GemSlotReplace, gem => !!gem && canGemReplace(gem.cid, color))
    watch(RedDotConfig.GemSlotLvUp, gem => !!gem && canGemOneKeyLvUp(gem.cid))
  })
}
