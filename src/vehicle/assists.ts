import { app } from '@/core/app'
import { assistSkill, isAssistSlotOpen } from './rules'

const vehicle = () => app.datamodel.Get('BaseVehicle')

export const IsArrangeSlotUnlock = (slot: number) =>
  isAssistSlotOpen(slot, app.datamodel.Get('Drone').GetDroneLv(), app.datamodel.Get('MainLine').dup_cid)

/** The next level of an assist skill, the first for one that is not owned; none after the last. */
export const nextAssistLevel = (group: number) =>
  assistSkill(group, (vehicle().GetActiveSkillInBag(group)?.lv ?? 0) + 1)

function isNextLevelPayable(group: number) {
  const row = nextAssistLevel(group)
  if (!row) return false
  const [kind, item, count] = row.upgradeCosts
  return app.datamodel.Get('Bag').GetGoodsNum(item, kind) >= count
}

const isOwned = (group: number) => !!vehicle().GetActiveSkillInBag(group)

export const IsCarSkillMaxLevel = (group: number) => isOwned(group) && !nextAssistLevel(group)
export const IsCarSkillCanActive = (group: number) => !isOwned(group) && isNextLevelPayable(group)
export const IsCarSkillCanLvUp = (group: number) => isOwned(group) && isNextLevelPayable(group)

/** There is an open slot for it. */
export function IsSkillCanEquip(group: number) {
  const slot = vehicle().GetActiveSkillCanEquipSlotPos()
  return IsArrangeSlotUnlock(slot) && isOwned(group) && !vehicle().GetArrangeSkillByGroup(group)
}
