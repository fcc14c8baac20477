import { tables } from '@/core/app'
import type { PartnerData } from '@/partner/partnerData'
import type { Attribute } from '@/player/attributes'

/** Value type of what is no share. */
export const AMOUNT = 1

/** What several things add to an attribute together. */
export interface AttributeCfgData {
  attType: Attribute
  attValue: number
  /** `AMOUNT`, anything else for hundredths of a percent. */
  attValueType: number
}

/** Skills of this group raise attributes: pairs of attribute and value. */
const RAISING = 4

function add(sums: AttributeCfgData[], attType: Attribute, attValue: number, attValueType: number) {
  const same = sums.find(sum => sum.attType === attType && sum.attValueType === attValueType)
  if (same) same.attValue += attValue
  else sums.push({ attType, attValue, attValueType })
}

/** What a row of gems, relics, looks or medicine adds, from its columns. */
export const bonuses = (types: Attribute[], values: number[], valueTypes: number[]): AttributeCfgData[] =>
  types.map((attType, k) => ({ attType, attValue: values[k], attValueType: valueTypes[k] }))

/** Each attribute once, amounts apart from shares. */
export function sumUp(all: AttributeCfgData[]) {
  const sums: AttributeCfgData[] = []
  for (const { attType, attValue, attValueType } of all) add(sums, attType, attValue, attValueType)
  return sums
}

/** What the gems of a partner add. */
export function GetGemsAttsByPartner({ gem_stone = [] }: PartnerData) {
  const sums: AttributeCfgData[] = []
  for (const { cid } of gem_stone) {
    const { attTypes, attValues, attValueTypes } = tables.gem_stone.get(cid)!
    attTypes.forEach((type, k) => {
      add(sums, type, attValues[k], attValueTypes[k])
    })
  }
  return sums
}

/** What the genes of a partner and the skills chosen with them add. */
export function GetGeneAttsByPartner({ cid, quality, gene_level, gene_skill = [] }: PartnerData) {
  const sums: AttributeCfgData[] = []
  const job = tables.pet.get(cid)?.job
  for (const row of tables.pet_gene.getDataList()) {
    if (row.quality !== quality || row.job !== job || row.level > gene_level) continue
    row.attTypes.forEach((type, k) => {
      add(sums, type, row.attValues[k], 0)
    })
  }
  for (const { cid, idx } of gene_skill) {
    const skill = tables.skill_stencil.get(tables.pet_gene_skill.get(cid)!.skillSelection[idx])
    if (skill?.group === RAISING) for (const [type, value] of skill.params) add(sums, type, value, 0)
  }
  return sums
}
