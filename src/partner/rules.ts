import { tables } from '@/core/app'
import { getSortValue } from '@/core/lists'
import type { PartnerData } from './partnerData'

export const isInFormation = ({ i = -1 }: PartnerData) => i >= 0

/** Partners of one battle group don't stand together; the one who leaves the slot doesn't count. */
export function canStandIn(slot: number, petId: number, formation: PartnerData[]) {
  const group = tables.pet.get(petId)?.battlegroup
  if (!group || slot < 0) return true
  return !formation.some(({ cid, i }) => i !== slot && tables.pet.get(cid)?.battlegroup === group)
}

/** Passive skills that a partner's breakthroughs have opened. */
export function unlockedPassives(petId: number, section: number) {
  const pet = tables.pet.get(petId)
  return pet?.passiveSkill.filter((skill, k) => skill !== 0 && pet.passiveSkillUnlockSe[k] <= section) ?? []
}

/** The formation first, then the best, then the strongest. */
export const sortByQualityFF = (a: PartnerData, b: PartnerData) =>
  getSortValue([
    { a: a.i, b: b.i, p: 8 },
    { a: a.quality, b: b.quality, p: 4 },
    { a: a.ff, b: b.ff, p: 2 },
    { a: b.cid, b: a.cid, p: 1 },
  ])

export const sortByFormationSlot = (a: PartnerData, b: PartnerData) => (a.i ?? -1) - (b.i ?? -1)

export const maxPartnerLevel = () => tables.pet_level_cost.last.id

export const maxEquipLevel = () => tables.equip_level.last.id

export const maxStar = (quality: number) =>
  Math.max(...tables.pet_upstar.getDataList().map(row => (row.quality === quality ? row.star : 0)))

export const maxSection = (quality: number) =>
  Math.max(...tables.pet_break.getDataList().map(row => (row.quality === quality ? row.section : 0)))
