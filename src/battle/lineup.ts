import { app } from '@/core/app'
import { MAX_ARRANGE_SKILL_COUNT } from '@/vehicle/vehicleData'
import type { Battle } from './battle'

/** Does the player's formation differ from the squad that fights? Levels don't count: they come with the next battle. */
export function isOtherLineup({ team1, mcvController }: Battle) {
  const formation = app.datamodel.Get('Partner').GetPartnersInFormation()
  if (formation.length !== team1.size) return true
  for (const { i, cid, pet_skin } of formation) {
    const unit = team1.get(i!)
    if (unit?.pData.cid !== cid || unit.skinConfig.id !== pet_skin) return true
  }
  if (!mcvController) return false
  for (let slot = 1; slot <= MAX_ARRANGE_SKILL_COUNT; slot++) {
    const skill = app.datamodel.Get('BaseVehicle').GetActiveSkillBySlot(slot)
    const row = mcvController.car_skill_slot.get(slot)
    if (skill?.group !== row?.group || skill?.lv !== row?.level) return true
  }
  return false
}
