/*
 * Turns the server's messages about assist skills into changes of the model's two lists, then
 * tells listeners through an event. skillInfo holds the active skills with their levels, while
 * arrangeSkills holds which group sits at which pos. The lists change before the event goes out,
 * so listeners read the new state.
 */
import { deleteItem } from '@/core/lists'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import * as MSG_VEHICLE from './messages'
import type { VehicleDataModel } from './vehicleDataModel'
import { vehicleEvent } from './vehicleEvents'

/** Takes the skill out of its slot. */
const NO_SLOT = -1

/** Keeps the assist skills current. */
export function hearAssistSkills(model: VehicleDataModel) {
  model.hear(MSG_VEHICLE.msgID_VehicleSkillActive, ({ group }: MSG_VEHICLE.SC_VEHICLE_SKILLL_ACTIVE) => {
    model.skillInfo.push({ group, lv: 1 })
    model.emit(vehicleEvent.VE_SKILL_ACTIVED, group)
  })
  model.hear(MSG_VEHICLE.msgID_VehicleSkillLvUp, ({ group, lv }: MSG_VEHICLE.SC_VEHICLE_SKILL_LV_UP) => {
    const skill = model.GetActiveSkillInBag(group)
    if (!skill) return
    skill.lv = lv
    model.emit(vehicleEvent.VE_SKILL_LVUP, skill)
  })
  model.hear(MSG_VEHICLE.msgID_VehicleSkillRemove, ({ group }: MSG_VEHICLE.SC_VEHICLE_SKILL_REMOVE) => {
    const placed = model.GetArrangeSkillByGroup(group)
    if (!placed) return logger.error(format('基地车主动技能背包没找到技能 group:{0}', group))
    deleteItem(model.arrangeSkills, placed)
    model.emit(vehicleEvent.VE_SKILL_REMOVE, group)
  })
  model.hear(MSG_VEHICLE.msgID_VehicleSkillEquip, ({ info }: MSG_VEHICLE.SC_VEHICLE_SKILL_EQUIP) => {
    // A group already placed is moved rather than added again. For example, group 7 with pos 2 is
    // placed there, and a later entry with pos -1 takes it out.
    for (const { group, pos } of info) {
      const placed = model.GetArrangeSkillByGroup(group)
      if (pos === NO_SLOT) {
        if (placed) deleteItem(model.arrangeSkills, placed)
      } else if (placed) placed.pos = pos
      else model.arrangeSkills.push({ group, pos })
    }
    model.emit(vehicleEvent.VE_SKILL_EQUIPED)
  })
}
