import type { AttributeData } from '@/player/attributes'
import type { BagRecord } from '@/player/bag/goods'

export { Attribute, type AttributeData } from '@/player/attributes'

export enum PartnerRace {
  PR_DEFEND = 1,
  PR_FIGHT,
  PR_SHOOT,
  PR_SURVIVE,
}

/** Colours of gems; a partner wears one of each. */
export enum GemType {
  GT_RED = 1,
  GT_BLUE,
  GT_YELLOW,
  GT_GREEN,
  /** End of loops over the colours. */
  GT_TOTAL,
}

export const MAX_EQUIP_NUM = 4
/** Slots are numbered from 0. */
export const MAX_FORMATION_SLOT = 5
export const MAX_SKILL_NUM = 4
export const MAX_QUALITY = 4

/** A piece of equipment; its item changes with its level. */
export interface Equip {
  id: number
  lv: number
  cid: number
}

export interface Medicine {
  cid: number
  /** The `medicine_attr_group` that counts. */
  group: number
  /** One that was rolled and not saved yet, -1 for none. */
  transfer: number
}

/** The skill chosen in a `pet_gene_skill` row. */
export interface GeneSkill {
  cid: number
  idx: number
}

export interface GemStone {
  cid: number
  typ: GemType
}

/** An owned partner. The bag holds the record, the server computes `att`, `levelGain` and `ff`. */
export interface PartnerData extends BagRecord {
  id: number
  ff: number
  att: AttributeData[]
  /** What another level adds, with fractions. */
  levelGain: AttributeData[]
  star: number
  /** Formation slot; -1 or absent outside the formation. */
  i?: number
  lv: number
  quality: number
  /** One piece for each equipment slot. */
  equi: Equip[]
  medicine?: Medicine | null
  /** 1 once the breakthrough due at this level is done. */
  _break: number
  /** The worn relic, 0 for none. */
  holy: number
  /** Breakthroughs done. */
  section: number
  pet_skin: number
  gene_level: number
  gene_skill?: GeneSkill[]
  gem_stone?: GemStone[]
}
