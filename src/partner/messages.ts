/*
 * Pairs the numeric ids of partner messages with their shapes. A request class carries its id in
 * `mi`, and the same id, cast to `Id` of the reply interface, ties the reply's type to it, so a
 * sender or listener needs no casts. Ids without a request class here belong to messages that are
 * only listened for. The classes hold plain data; the partner model and its reply handlers apply
 * the results.
 */
import type { Drop, Id, SC_Base } from '@/net/messages'
import type { AttributeData } from '@/player/attributes'
import type { PartnerData } from './partnerData'

// ---- formation

export const MsgId_EquipParter = 105003 as Id<SC_EquipPartner>
export class CS_EquipPartner {
  mi = MsgId_EquipParter
  constructor(
    public id: number,
    /** Formation slot, -1 to leave it. */
    public i: number,
  ) {}
}
export interface SC_EquipPartner extends SC_Base {
  /** Every partner that changed, whole. */
  info: PartnerData[]
}

/** Swaps two formation slots. */
export const MsgId_ChangePos = 105023 as Id<SC_ChangePos>
/**
 * Either slot may be empty: the model then just moves the one partner, so with slot 1 empty,
 * swapping 0 and 1 leaves slot 0 empty.
 */
export class CS_ChangePos {
  mi = MsgId_ChangePos
  constructor(
    public idx1: number,
    public idx2: number,
  ) {}
}
export interface SC_ChangePos extends SC_Base {
  idx1: number
  idx2: number
}

// ---- growth

export const MsgId_PartnerLevelUp = 105005 as Id<SC_UpdateLevel>
export class CS_UpdateLevel {
  mi = MsgId_PartnerLevelUp
  constructor(
    public id: number,
    /** Levels to gain. */
    public lv: number,
  ) {}
}
/**
 * The request counts levels to gain, the reply states the level reached: a partner at level 1 who
 * gains 10 gets `lv` 11 back. Adding the reply to the old level would count it twice.
 */
export interface SC_UpdateLevel extends SC_Base {
  id: number
  /** The new level. */
  lv: number
  att: AttributeData[]
}

export const MsgId_PartnerUpStar = 105009 as Id<SC_UpStar>
export class CS_UpStar {
  mi = MsgId_PartnerUpStar
  constructor(public id: number) {}
}
export interface SC_UpStar extends SC_Base {
  id: number
  star: number
  quality: number
  att: AttributeData[]
}

/** A partner's strength changed. */
export const MsgId_PartnerAttUpgrade = 105030 as Id<SC_ATT_UPDATE>
export interface SC_ATT_UPDATE extends SC_Base {
  petId: number
  ff: number
  att: AttributeData[]
  levelGain: AttributeData[]
}

export const MsgId_PartnerBreakLv = 105053 as Id<SC_BREAK_LEVEL>
export class CS_BREAK_LEVEL {
  mi = MsgId_PartnerBreakLv
  constructor(public id: number) {}
}
/**
 * `section` is the new total of breakthroughs, not a step; passive skills unlock by it.
 */
export interface SC_BREAK_LEVEL extends SC_Base {
  id: number
  section: number
  att: AttributeData[]
}

/** Fragments became a partner. */
export const MsgId_SynthesisPartner = 102008 as Id<SC_PARTNER_SYNTHESIS>
export interface SC_PARTNER_SYNTHESIS extends SC_Base {
  cid: number
}

export const MsgId_PartnerSkinWear = 105073 as Id<SC_SKIN_WEAR>
export class CS_SKIN_WEAR {
  mi = MsgId_PartnerSkinWear
  constructor(
    public petId: number,
    public cid: number,
  ) {}
}
export interface SC_SKIN_WEAR extends SC_Base {
  petId: number
  cid: number
}

/** Starts a partner anew and returns what its growth cost. */
export const MsgID_ReBorn = 105045 as Id<SC_PARTNER_REBORN>
/**
 * `id` names the owned partner, not his row in `pet`.
 */
export class CS_PARTNER_REBORN {
  mi = MsgID_ReBorn
  constructor(public id: number) {}
}
export interface SC_PARTNER_REBORN extends SC_Base {
  id: number
  drop: Drop[]
}

// ---- genes

export const MsgID_GeneLvUp = 105075 as Id<SC_GENE_LVUP>
export class CS_GENE_LVUP {
  mi = MsgID_GeneLvUp
  constructor(public petId: number) {}
}
export interface SC_GENE_LVUP extends SC_Base {
  petId: number
  gene_level: number
}

/** Chooses a skill in a row of `pet_gene_skill`. */
export const MsgID_GeneSkillUp = 105077 as Id<SC_GENE_SKILL_UP>
export class CS_GENE_SKILL_UP {
  mi = MsgID_GeneSkillUp
  constructor(
    public petId: number,
    public cid: number,
    public idx: number,
  ) {}
}
/**
 * The reply repeats the whole choice, so it can be applied without remembering the request. A
 * second one for a row that already has a skill changes nothing and raises no event.
 */
export interface SC_GENE_SKILL_UP extends SC_Base {
  petId: number
  cid: number
  idx: number
}

/** Changes that choice. */
export const MsgID_GeneSKillChange = 105079 as Id<SC_GEME_SKILL_CHANGE>
/**
 * Has the same fields as the first choice but its own id, because the handler of a first choice
 * leaves an existing one alone.
 */
export class CS_GENE_SKILL_CHANGE {
  mi = MsgID_GeneSKillChange
  constructor(
    public petId: number,
    public cid: number,
    public idx: number,
  ) {}
}
export interface SC_GEME_SKILL_CHANGE extends SC_Base {
  petId: number
  cid: number
  idx: number
}
