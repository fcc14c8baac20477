/** Events of the partner model. They carry the changed partner unless said otherwise. */
export const partnerEvent = {
  LevelUP: 1,
  BreakLvUp: 2,
  StarUP: 3,
  /** Formation slots changed. */
  FormationUpdate: 4,
  /** New partners took their places. */
  FormationDone: 5,
  EquipEnhanced: 6,
  EquipBreakThough: 7,
  EquipReset: 8,
  /** Attributes and fighting force. */
  AttUpgrade: 9,
  AttUpgradePop: 10,
  AttUpgreadUI: 11,
  MedicineActivation: 12,
  MedicineLvUp: 13,
  MedicineConvert: 14,
  MedicineAttSave: 15,
  /** Who wears the relic, or null and the new relic's item id. */
  HolyStarUp: 16,
  HolyRemove: 17,
  HolyWear: 18,
  /** The partner's id. */
  SkinWear: 19,
  GeneLvUp: 20,
  GeneSkillAcitve: 21,
  GemEquip: 22,
  GemRemove: 23,
  GemLvUp: 24,
} as const
