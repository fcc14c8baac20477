/*
 * Registers handlers on the vehicle model that copy server replies into its cars and chips and
 * then emit an event, except for the look of a slot and the list of debug counts, which change
 * silently. A fitted chip is recorded twice, as `car_id` on the chip in the bag and as an entry in
 * the car's `info`, and the equip and remove handlers change both records together. They look up
 * everything in the bag before they write, so a reply about a chip that is not there changes
 * nothing.
 */
import { tables } from '@/core/app'
import { deleteItem } from '@/core/lists'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import type { EventId } from '@/engine/events'
import { showRewards } from '@/ui/reward/showRewards'
import * as MSG_VEHICLE from './messages'
import type { FirmwareSkill } from './vehicleData'
import type { VehicleDataModel } from './vehicleDataModel'
import { vehicleEvent } from './vehicleEvents'

/** Keeps the chips current, in the bag and in the slots of cars. */
export function hearFirmware(model: VehicleDataModel) {
  // Only logs a missing chip; the caller has to stop by itself.
  const inBag = (id: number) => {
    const chip = model.GetFirmware(id)
    if (!chip) logger.error(format('背包找不到 固件 id:{0}', id))
    return chip
  }

  // ---- slots
  model.hear(
    MSG_VEHICLE.msgID_EquipFirmware,
    ({ car_id, firmware_id, pos }: MSG_VEHICLE.SC_EQUIP_FIRMWARE) => {
      const car = model.GetCar(car_id)
      const slot = car && model.GetFirmwareByPos(car, pos)
      // `before` is the chip to be pushed out. If the slot is taken but its chip is not in the
      // bag, the handler stops, as only one of the two records could be changed.
      const before = slot && inBag(slot.id)
      if (!car || (slot && !before)) return
      const chip = inBag(firmware_id)
      if (!chip) return
      // Release comes before claim: if both are the same chip, the other order would leave it with
      // `car_id` 0.
      if (before) before.car_id = 0
      chip.car_id = car.id
      const held = { id: chip.id, pos, quality: tables.firmware.get(chip.cid)!.quality }
      car.info ??= []
      // A taken slot is overwritten in place and keeps its index in `car.info`.
      if (slot) Object.assign(slot, held)
      else car.info.push(held)
      model.emit(slot ? vehicleEvent.VE_REPLACE_FIRMWARE : vehicleEvent.VE_EQUIP_FIRMWARE)
    },
  )
  model.hear(MSG_VEHICLE.msgID_RemoveFirmware, ({ car_id, firmware_id }: MSG_VEHICLE.SC_REMOVE_FIRMWARE) => {
    const car = model.GetCar(car_id)
    const slot = car && model.GetFirmWareByID(car, firmware_id)
    // An unknown car ends here too, because `slot` is then missing as well.
    if (!slot) return logger.error(format('基地车的装备固件 未找到固件id:{0}', firmware_id))
    const chip = inBag(firmware_id)
    if (!chip) return
    deleteItem(car.info!, slot)
    chip.car_id = 0
    model.emit(vehicleEvent.VE_REMOVE_FIRMWARE, slot.pos)
  })
  model.hear(
    MSG_VEHICLE.msgID_VehicleFirmareUpdate,
    ({ car_id, info }: MSG_VEHICLE.SC_VEHICLE_FIRMWARE_UPDATE) => {
      const car = model.GetCar(car_id)
      const slot = car && model.GetFirmwareByPos(car, info.pos)
      if (!slot) return logger.error(format('基地车固件更新失败！ 没找到固件位置{0}', info.pos))
      Object.assign(slot, info)
      model.emit(vehicleEvent.VE_UPDATE_FIRMWARE)
    },
  )
  model.hear(MSG_VEHICLE.msgID_VehicleSetSkin, ({ car_id, pos, qual }: MSG_VEHICLE.SC_VEHICLE_SET_SKIN) => {
    const car = model.GetCar(car_id)
    const slot = car && model.GetFirmwareByPos(car, pos)
    // Touches the slot's entry alone, so its quality may from now on differ from that of the chip
    // in it.
    if (slot) slot.quality = qual
  })

  // ---- chips
  model.hear(MSG_VEHICLE.msgID_FirmwareLockSwitch, ({ firmware_id, lock }: MSG_VEHICLE.SC_LOCK_SWITCH) => {
    const chip = model.GetFirmware(firmware_id)
    if (!chip) return
    chip.lock = lock
    model.emit(vehicleEvent.VE_LOCK_CHANGE, lock)
  })
  const composed = (id: number, event: EventId) =>
    model.hear(id, ({ drop }: MSG_VEHICLE.SC_COMPOSE_FIREWARE) => {
      showRewards(drop)
      model.emit(event)
    })
  composed(MSG_VEHICLE.msgID_FirmwareCompose, vehicleEvent.VE_COMPOSE_FIRMWARE)
  composed(MSG_VEHICLE.msgID_FirewareOneKeyCompose, vehicleEvent.VE_ONE_KEY_COMPOSE_FIRMWARE)

  // ---- their skills
  model.hear(
    MSG_VEHICLE.msgID_VehicleFirmwareSkillDebugInfo,
    ({ info }: MSG_VEHICLE.SC_FIRMWARE_SKILL_DEBUG_INFO) => {
      // The map is replaced as a whole: a chip type absent from the reply loses its count.
      model.firmwareSkillDebugData = new Map(info.map(({ cid, refine_times }) => [cid, refine_times]))
    },
  )
  const replaceSkill = (
    { firmware_id, refine_times, sk }: { firmware_id: number; refine_times: number; sk: number },
    skill: FirmwareSkill,
    event: EventId,
  ) => {
    const chip = model.GetFirmware(firmware_id)
    if (!chip) return
    model.firmwareSkillDebugData.set(chip.cid, refine_times)
    // `sk` is the `cid` of the skill that goes, and the new one takes its index. If the chip does
    // not have it, the skills stay as they are, but the count and the event still go through.
    const at = chip.info.findIndex(({ cid }) => cid === sk)
    if (at !== -1) chip.info[at] = skill
    model.emit(event)
  }
  model.hear(MSG_VEHICLE.msgID_VehicleFirmwareSkillDebug, (reply: MSG_VEHICLE.SC_FIRMWARE_SKILL_DEBUG) =>
    replaceSkill(reply, reply.info, vehicleEvent.VE_FIRMWARE_SKILL_DEBUG),
  )
  model.hear(MSG_VEHICLE.msgID_VehicleSkillSelfSelect, (reply: MSG_VEHICLE.SC_FIRMWARE_SKILL_SELF_SELECT) =>
    replaceSkill(reply, reply.skill, vehicleEvent.VE_UPDATA_SELF_SKILL_SELECT),
  )
}
