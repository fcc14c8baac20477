/*
 * Pairs the requests that change a partner's gear with the shapes of their answers. Each id
 * constant is cast to an `Id` of its answer type and the request class carries that id in `mi`, so
 * the type of the answer travels with the request. The classes hold data and nothing else: their
 * constructor parameters become the fields beside `mi`. The casts exist for the compiler alone, so
 * tying an id to another answer type changes nothing at run time.
 */
import type { Drop, Id, SC_Base } from '@/net/messages'
import type { Equip, GemType, Medicine } from '@/partner/partnerData'

// ---- equipment

/** Levels all pieces of a partner as far as the goods go. */
export const MsgId_EquipEnhancementAll = 106001 as Id<SC_EQUIP_ENHANCEMENT_ALL>
export class CS_ENHANCEMENT_ALL {
  mi = MsgId_EquipEnhancementAll
  constructor(public petId: number) {}
}
export interface SC_EQUIP_ENHANCEMENT_ALL extends SC_Base {
  petId: number
  info: Equip[]
}

export const MsgId_EquipReset = 106003 as Id<SC_EQUIP_RESET>
export class CS_EQUIP_RESET {
  mi = MsgId_EquipReset
  constructor(public petId: number) {}
}
export interface SC_EQUIP_RESET extends SC_Base {
  petId: number
  info: Equip[]
  /** What the levels had cost. */
  drop?: Drop[]
}

export const MsgId_EquipEnhancementSingle = 106005 as Id<SC_ENHANGCEMENT_SINGLE>
export class CS_ENHANCEMENT_SINGLE {
  mi = MsgId_EquipEnhancementSingle
  constructor(
    public petId: number,
    /** Instance id of the piece. */
    public equi: number,
    public lv: number,
  ) {}
}
export interface SC_ENHANGCEMENT_SINGLE extends SC_Base {
  petId: number
  /**
   * A single piece, while the answers to levelling all pieces and to a reset carry an array.
   */
  info: Equip
}

// ---- gems

export const MsgId_GemEquip = 106007 as Id<SC_GEM_EQUIP>
export class CS_GEM_EQUIP {
  mi = MsgId_GemEquip
  constructor(
    public petId: number,
    public cid: number,
  ) {}
}
export interface SC_GEM_EQUIP extends SC_Base {
  petId: number
  typ: GemType
  cid: number
}

export const MsgId_GemRemove = 106009 as Id<SC_GEM_REMOVE>
export class CS_GEM_REMOVE {
  mi = MsgId_GemRemove
  constructor(
    public petId: number,
    public cid: number,
  ) {}
}
export interface SC_GEM_REMOVE extends SC_Base {
  petId: number
  cid: number
}

export const MsgId_GemLvUp = 106011 as Id<SC_GEM_LV_UP>
/**
 * `petId` comes last here, though it comes first in the other requests for gems. All three
 * parameters are plain numbers, so the compiler accepts them in a wrong order.
 */
export class CS_GEM_LV_UP {
  mi = MsgId_GemLvUp
  constructor(
    public cid: number,
    public lv: number,
    public petId: number,
  ) {}
}
export interface SC_GEM_LV_UP extends SC_Base {
  petId: number
  cid: number
  new_cid: number
}

// ---- medicine

export interface SC_MEDICINE extends SC_Base {
  petId: number
  /**
   * All four medicine requests below are typed with this answer, so these two fields alone don't
   * tell which of them was asked.
   */
  medicine: Medicine
}

export const MsgId_MedicineActivation = 105055 as Id<SC_MEDICINE>
export class CS_MedicineActivation {
  mi = MsgId_MedicineActivation
  constructor(public petId: number) {}
}

export const MsgId_MedicineLvUp = 105057 as Id<SC_MEDICINE>
export class CS_MedicineLvUp {
  mi = MsgId_MedicineLvUp
  constructor(
    public petId: number,
    public lock: number,
  ) {}
}

/** Rolls other attributes. */
export const MsgId_MedicineConvert = 105059 as Id<SC_MEDICINE>
export class CS_MedicineConvert {
  mi = MsgId_MedicineConvert
  constructor(public petId: number) {}
}

/** Keeps what was rolled. */
export const MsgId_MedicineAttSave = 105061 as Id<SC_MEDICINE>
export class CS_MedicineAttSave {
  mi = MsgId_MedicineAttSave
  constructor(public petId: number) {}
}

// ---- relics

export const MsgId_Holy_StarUp = 105063 as Id<SC_HOLY_STAR_UP>
/**
 * `holy` is the config id of the relic, the `cid` of a `HolyData`, so it can't tell one copy in a
 * stack from another.
 */
export class CS_HOLY_STAR_UP {
  mi = MsgId_Holy_StarUp
  constructor(
    /** Who wears it; absent for a relic in the bag. */
    public petId: number | undefined,
    public holy: number,
  ) {}
}
export interface SC_HOLY_STAR_UP extends SC_Base {
  petId?: number
  holy: number
  /** For a relic in the bag: what it became. */
  drop?: Drop[]
}

export const MsgId_Holy_Remove = 105065 as Id<SC_HOLY_REMOVE>
export class CS_HOLY_REMOVE {
  mi = MsgId_Holy_Remove
  constructor(public petId: number) {}
}
export interface SC_HOLY_REMOVE extends SC_Base {
  petId: number
  drop: Drop[]
}

export const MsgId_Holy_WEAR = 105067 as Id<SC_HOLY_WEAR>
/**
 * `petId` is the partner who gets the relic and `pet` the one who gives it up. `RelicStage` leaves
 * `pet` undefined for a relic from the bag. Swapping the two would still compile whenever both are
 * known.
 */
export class CS_HOLY_WEAR {
  mi = MsgId_Holy_WEAR
  constructor(
    public petId: number,
    /** Who wears it now, if anyone. */
    public pet: number | undefined,
    public holy: number,
  ) {}
}
export interface SC_HOLY_WEAR extends SC_Base {
  petId: number
  holy: number
  /** Who wore it before. */
  pet?: number
}
