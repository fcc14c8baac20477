import { cash } from '@/config/goods'
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import type { EventId } from '@/engine/events'
import { canStarUp, HolyData } from '@/gear/relics/holyData'
import { hearGear } from '@/gear/replies'
import { type Attribute, attributeOf } from '@/player/attributes'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType, PropType } from '@/player/bag/goods'
import { planBreak, planLevels } from '@/player/levelPlan'
import { hearGrowth } from './growthReplies'
import {
  dueBreak,
  fragmentOf,
  GetNextLvBreakConfig,
  GetNextStarConfig,
  GetRebornCostGoods,
  GetStarConfig,
  partnerLevelCost,
} from './growthRules'
import * as MSG_FORMATION from './messages'
import { MAX_FORMATION_SLOT, type PartnerData, type PartnerRace } from './partnerData'
import { partnerEvent } from './partnerEvents'
import {
  canStandIn,
  isInFormation,
  maxEquipLevel,
  maxPartnerLevel,
  maxSection,
  maxStar,
  sortByFormationSlot,
  sortByQualityFF,
  unlockedPassives,
} from './rules'

declare module '@/core/dataModel' {
  interface DataModels {
    Partner: PartnerDataModel
  }
}

/** Levels that a badge waits for. */
const WORTH_A_BADGE = 10

/** The player's partners. The bag holds their records; only this model changes them. */
export class PartnerDataModel extends DataModel {
  static readonly event = partnerEvent
  static MAX_PARTNER_LV = 0
  static MAX_EQUIP_LV = 0

  override onInit() {
    PartnerDataModel.MAX_PARTNER_LV = maxPartnerLevel()
    PartnerDataModel.MAX_EQUIP_LV = maxEquipLevel()
    this.hear(MSG_FORMATION.MsgId_EquipParter, this.SC_OnPartnerEquiped)
    this.hear(MSG_FORMATION.MsgId_ChangePos, this.SC_OnPartnerChangePos)
    hearGrowth(this)
    hearGear(this)
    app.datamodel.Get('Bag').on(BagDataModel.event.NEW_PARTNER, this.OnNewParterAcquired, this)
  }

  // ---- who there is

  /** The bag's own list. */
  GetPartnerList() {
    return app.datamodel.Get('Bag').GetBagDataByDataType<PartnerData>(BagDataType.BT_PET)
  }

  GetPartnerByID(id: number) {
    return this.GetPartnerList().find(partner => partner.id === id) ?? null
  }

  /** By row of `pet`. */
  GetPartnerByCID(cid: number) {
    return this.GetPartnerList().find(partner => partner.cid === cid) ?? null
  }

  GetPartnerByIndex(index: number) {
    return this.GetPartnerList()[index] ?? null
  }

  IsPartnerOwned(cid: number) {
    return !!this.GetPartnerByCID(cid)
  }

  GetAttValue(partner: PartnerData, attribute: Attribute) {
    return attributeOf(partner.att, attribute)
  }

  /** Passive skills that the partner brings into battle. */
  getPskill(id: number) {
    const partner = this.GetPartnerByID(id)
    return partner ? unlockedPassives(partner.cid, partner.section) : []
  }

  GetMaxStar(quality: number) {
    return maxStar(quality)
  }

  GetMaxSection(quality: number) {
    return maxSection(quality)
  }

  /** Partners of a race, or all, in the order of lists. */
  GetPartnerListFliterByRace(race: PartnerRace | null, withFormation = true) {
    return this.GetPartnerList()
      .filter(partner => withFormation || !isInFormation(partner))
      .filter(({ cid }) => race === null || tables.pet.get(cid)?.job === race)
      .sort(sortByQualityFF)
  }

  // ---- growth

  /** The breakthrough that is due, or the largest step of levels that the player can pay. */
  GetNextCanLevelUp(partner: PartnerData) {
    const due = dueBreak(partner)
    if (due) return planBreak(due, item => app.datamodel.Get('Bag').GetGoodsNum(item))
    const { lv } = partner
    const limit = Math.min(app.datamodel.Get('Drone').GetDroneLv(), GetStarConfig(partner)!.starlimit)
    // At the limit the plan shows what the next levels would cost.
    const max = Math.min(PartnerDataModel.MAX_PARTNER_LV, lv < limit ? limit : Infinity)
    return planLevels(
      partnerLevelCost,
      lv,
      max,
      GetNextLvBreakConfig(lv, partner.quality),
      app.datamodel.Get('Player').playerData.mny,
    )
  }

  /** Is there a breakthrough or a good many levels to be had? */
  IsPartnerCanLvUpOrBreakUp(partner: PartnerData) {
    const { lv, section, star, quality } = partner
    const drone = app.datamodel.Get('Drone').GetDrone()
    const stars = GetStarConfig(partner)
    if (!stars) {
      logger.error(`升星配置表找不到 star: ${star} quality: ${quality}`)
      return false
    }
    if (lv === stars.starlimit || (lv === drone.lv && section === drone.section)) return false
    const plan = this.GetNextCanLevelUp(partner)
    if (plan.isNeedBreakLv) return plan.IsItemEnough
    return plan.IsMoneyEnough && plan.NextUpLevel! - lv >= WORTH_A_BADGE
  }

  IsMaxStar(partner: PartnerData) {
    return !GetNextStarConfig(partner)
  }

  IsPartnerCanStarUp(partner: PartnerData) {
    const { cardNum } = GetStarConfig(partner)!
    return !this.IsMaxStar(partner) && this.fragmentsFor(partner) >= cardNum[0]
  }

  /** How many of the fragments that raise the partner's stars the player has. */
  fragmentsFor({ cid }: PartnerData) {
    return app.datamodel.Get('Bag').GetGoodsNum(fragmentOf(cid))
  }

  /** Are these the fragments of somebody new, and enough of them? */
  IsChipCanSynthesis(fragmentId: number) {
    const { type, value, value2 } = tables.prop_stencil.get(fragmentId)!
    const isEnough = app.datamodel.Get('Bag').GetGoodsNum(fragmentId) >= value2
    return type === PropType.FRAGMENT && isEnough && !this.IsPartnerOwned(value)
  }

  /** Can a relic of the bag gain a star? */
  IsBagHolyCanStarUp(relicId: number) {
    return canStarUp(new HolyData(relicId, 1))
  }

  /** Can the worn relic gain a star? Whoever wears none could wear one. */
  IsPartnerHolyCanStarUp(partner: PartnerData) {
    return !partner.holy || canStarUp(new HolyData(partner.holy, 1, partner))
  }

  IsPartnerSkinOwned(skinId: number) {
    return this.ownsClothes(tables.pet_skin.get(skinId)!.skinBag)
  }

  /** By row of `pet_skin_bag`. */
  ownsClothes(set: number) {
    const clothes = app.datamodel.Get('Bag').GetBagDataByDataType(BagDataType.BT_SKIN)
    return clothes.some(({ cid }) => cid === set)
  }

  // ---- formation

  IsInFormation(partner: PartnerData) {
    return isInFormation(partner)
  }

  GetPartnersInFormation() {
    return this.GetPartnerList().filter(isInFormation).sort(sortByFormationSlot)
  }

  /** Who makes way first. */
  GetWeakestInFormation() {
    return this.GetPartnersInFormation().sort((a, b) => a.quality - b.quality || a.ff - b.ff)[0]
  }

  /** Does somebody better wait for a place, with cash for as many levels? Nobody makes way who fights alone. */
  IsBetterPartnerWaiting() {
    const weakest = this.GetWeakestInFormation()
    const levels = GetRebornCostGoods(weakest).find(({ key }) => key === cash)?.val ?? 0
    return (
      this.GetPartnersInFormation().length > 1 &&
      levels <= app.datamodel.Get('Player').playerData.mny &&
      this.GetPartnerListFliterByRace(null, false).some(
        ({ cid, quality }) => quality > weakest.quality && this.CanEquipPartner(cid, weakest.i!),
      )
    )
  }

  GetEquipedPartnerBySlot(slot: number) {
    return this.GetPartnerList().find(({ i }) => i === slot) ?? null
  }

  GetAllEmptySlotPos() {
    const slots = Array.from({ length: MAX_FORMATION_SLOT }, (_, slot) => slot)
    return slots.filter(slot => !this.GetEquipedPartnerBySlot(slot))
  }

  GetEmptySlotPos() {
    return this.GetAllEmptySlotPos()[0] ?? null
  }

  /** May a partner stand in the slot beside the others? */
  CanEquipPartner(cid: number, slot: number) {
    return canStandIn(slot, cid, this.GetPartnersInFormation())
  }

  /** The partner's place among those in the formation, from 1. */
  GetPartnerTabIdxInView({ id }: PartnerData) {
    return this.GetPartnersInFormation().findIndex(partner => partner.id === id) + 1 || null
  }

  /** New partners take the empty slots by themselves. */
  private OnNewParterAcquired(partners: PartnerData[]) {
    const slots = this.GetAllEmptySlotPos()
    const places = partners
      .slice(0, slots.length)
      .map(({ id, cid }, k) => ({ id, cid, slot: slots[k] }))
      .filter(({ cid, slot }) => this.CanEquipPartner(cid, slot))
    let waiting = places.length
    const done = () => {
      if (--waiting === 0) this.emit(partnerEvent.FormationDone)
    }
    for (const { id, slot } of places) {
      app.net.ask(new MSG_FORMATION.CS_EquipPartner(id, slot), done, done)
    }
  }

  private SC_OnPartnerEquiped({ info }: MSG_FORMATION.SC_EquipPartner) {
    for (const partner of info) this.UpdatePartner(partner)
    this.emit(partnerEvent.FormationUpdate)
  }

  private SC_OnPartnerChangePos({ idx1, idx2 }: MSG_FORMATION.SC_ChangePos) {
    const first = this.GetEquipedPartnerBySlot(idx1)
    const second = this.GetEquipedPartnerBySlot(idx2)
    if (first) first.i = idx2
    if (second) second.i = idx1
    this.emit(partnerEvent.FormationUpdate)
  }

  // ---- what replies change

  /** Brings the record with the same id up to date. */
  UpdatePartner(partner: PartnerData) {
    const known = this.GetPartnerByID(partner.id)
    if (known) Object.assign(known, partner)
    else logger.error('更新不存在的伙伴！！！')
  }

  /** Changes a partner and tells it, unless `apply` answers false. `missing` goes to the log. */
  change(
    id: number,
    event: EventId<[PartnerData]>,
    apply: (partner: PartnerData) => unknown,
    missing = '未找到伙伴 {0}',
  ) {
    const partner = this.GetPartnerByID(id)
    if (!partner) logger.error(format(missing, id))
    else if (apply(partner) !== false) this.emit(event, partner)
  }
}
