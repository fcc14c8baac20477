import { tables } from '@/core/app'
import { bonuses } from '@/gear/attributes'
import { BagDataType } from '@/player/bag/goods'
import * as MSG_VEHICLE from '@/vehicle/messages'
import type { FirmwareData, FirmwareSkill, VehicleData } from '@/vehicle/vehicleData'
import { makes } from '../game/bag'
import { pick } from '../game/drops'
import { on } from '../game/handlers'
import { part, type Role } from '../game/role'
import { strengthensBy } from '../partner/strength'

const { BT_FIRMWARE } = BagDataType

/** One of several ids that have weights. */
function draw(options: number[][], random: () => number) {
  const weights = options.map(([, weight]) => weight)
  return options[pick(weights, random)][0]
}

/** A skill as a kind of chip may have it. */
function drawSkill(cid: number, random: () => number): FirmwareSkill {
  const pool = draw(tables.firmware.get(cid)!.skillPackages, random)
  const { quality, randomSkills } = tables.firmware_skill.get(pool)!
  return { quality, cid: draw(randomSkills, random) }
}

makes(BT_FIRMWARE, ({ server }, cid): FirmwareData => {
  const { skillSize } = tables.firmware.get(cid)!
  const info = Array.from({ length: skillSize }, () => drawSkill(cid, server.random))
  return { id: server.newId(), cid, car_id: 0, lock: 0, info }
})

/** Puts a free chip into an empty slot. */
export function fit(car: VehicleData, chip: FirmwareData, pos: number) {
  chip.car_id = car.id
  car.info ??= []
  car.info.push({ id: chip.id, pos, quality: tables.firmware.get(chip.cid)!.quality })
}

export const chipsOf = (role: Role) => role.bag.list<FirmwareData>(BT_FIRMWARE)

/** Chips help in every car, not only in the one in use. */
strengthensBy((sum, _, role) => {
  for (const { cid, car_id } of chipsOf(role)) {
    if (!car_id) continue
    const { attTypes, attValues, attValueTypes } = tables.firmware.get(cid)!
    sum.add(bonuses(attTypes, attValues, attValueTypes))
  }
})

/** Re-rolls of skills, by kind of chip. */
const rerolls = part('rerolls', () => ({}) as Record<number, number>)

on(MSG_VEHICLE.CS_FIRMWARE_SKILL_DEBUG_INFO, role => ({
  info: Object.entries(rerolls(role)).map(([cid, times]) => ({ cid: Number(cid), refine_times: times })),
}))
