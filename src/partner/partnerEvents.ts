import type { EventId } from '@/engine/events'
import type { PartnerData } from './partnerData'

/** Events of the partner model. */
export const partnerEvent = {
  LevelUP: 1 as EventId<[partner: PartnerData]>,
  BreakLvUp: 2 as EventId<[partner: PartnerData]>,
  StarUP: 3 as EventId<[partner: PartnerData]>,
  /** Formation slots changed. */
  FormationUpdate: 4 as EventId,
  /** New partners took their places. */
  FormationDone: 5 as EventId,
  EquipEnhanced: 6 as EventId<[partner: PartnerData]>,
  EquipBreakThough: 7 as EventId<[partner: PartnerData]>,
  EquipReset: 8 as EventId<[partner: PartnerData]>,
  /** Attributes and fighting force. */
  AttUpgrade: 9 as EventId<[partner: PartnerData]>,
  AttUpgradePop: 10 as EventId,
  AttUpgreadUI: 11 as EventId,
  MedicineActivation: 12 as EventId<[partner: PartnerData]>,
  MedicineLvUp: 13 as EventId<[partner: PartnerData]>,
  MedicineConvert: 14 as EventId<[partner: PartnerData]>,
  MedicineAttSave: 15 as EventId<[partner: PartnerData]>,
  /** Who wears the relic, or null and the new relic's item id. */
  HolyStarUp: 16 as EventId<[wearer: PartnerData | null, relic: number | null]>,
  HolyRemove: 17 as EventId<[partner: PartnerData]>,
  HolyWear: 18 as EventId<[partner: PartnerData]>,
  SkinWear: 19 as EventId<[id: number]>,
  GeneLvUp: 20 as EventId<[partner: PartnerData]>,
  GeneSkillAcitve: 21 as EventId<[partner: PartnerData]>,
  GemEquip: 22 as EventId<[partner: PartnerData]>,
  GemRemove: 23 as EventId<[partner: PartnerData]>,
  GemLvUp: 24 as EventId<[partner: PartnerData]>,
}
