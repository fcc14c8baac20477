/*
 * Makes chips, finds them in the bag, puts them into cars and adds up what they give. A fitted
 * chip is linked from two sides: its car_id names the car, and a slot in car.info names the chip.
 * fit and the request to remove a chip change both sides together, and a car_id of 0 means that
 * the chip is free. Bonuses are read from car_id, so whoever calls fit has to call strengthen
 * afterwards.
 */
import { tables } from '@/core/app'
import { type AttributeCfgData, sumUp } from '@/gear/attributes'
import { Attribute } from '@/player/attributes'
import { BagDataType } from '@/player/bag/goods'
import { chipBonuses } from '@/vehicle/attributes'
import * as MSG_VEHICLE from '@/vehicle/messages'
import {
  type FirmwareData,
  type FirmwareSkill,
  MOST_CHIP_TOUGHNESS,
  type VehicleData,
} from '@/vehicle/vehicleData'
import { makes } from '../game/bag'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { plain } from '../game/watched'
import { strengthen, strengthensBy } from '../partner/strength'
import { carWith } from './cars'
import { learn } from './learn'

const { BT_FIRMWARE } = BagDataType

export const newChip = ({ server }: Role, cid: number, kept: FirmwareSkill[] = []): FirmwareData => ({
  id: server.newId(),
  cid,
  car_id: 0,
  lock: 0,
  info: learn(cid, kept, server.random),
})
makes(BT_FIRMWARE, newChip)

export const chipsOf = (role: Role) => role.bag.list<FirmwareData>(BT_FIRMWARE)

export const chipWith = (role: Role, id: number) =>
  chipsOf(role).find(chip => chip.id === id) ?? refuse(Code.NoSuchItem)

const qualityOf = ({ cid }: FirmwareData) => tables.firmware.get(cid)!.quality

/** What the skills of chips raise, each skill once in the whole garage. */
function skillBonuses(chips: readonly { info: readonly FirmwareSkill[] }[]): AttributeCfgData[] {
  // Two chips with the same skill give one entry here, so the second adds nothing.
  const skills = new Set(chips.flatMap(({ info }) => info.map(({ cid }) => cid)))
  const all = [...skills].flatMap(id => tables.skill_stencil.get(id)!.params)
  const sums = sumUp(all.map(([attType, attValue]) => ({ attType, attValue, attValueType: 0 })))
  const reduction = sums.find(({ attType }) => attType === Attribute.INJURY_REDUCTION_RATE)
  // The limit holds for the sum, not for a single skill: with a limit of 1500, skills of 900 and
  // 1000 give 1500.
  if (reduction) reduction.attValue = Math.min(reduction.attValue, MOST_CHIP_TOUGHNESS)
  return sums
}

/** Chips help in every car, not only in the one in use. */
strengthensBy((sum, _, role) => {
  const chips = plain(chipsOf(role)).filter(({ car_id }) => car_id)
  for (const { cid } of chips) sum.add(chipBonuses(cid))
  sum.add(skillBonuses(chips))
})

/** Puts a free chip into a slot, which shows it; what was there is free. */
export function fit(role: Role, car: VehicleData, chip: FirmwareData, pos: number) {
  // A car that never held a chip may have no list yet.
  car.info ??= []
  const before = car.info.find(slot => slot.pos === pos)
  if (before) chipWith(role, before.id).car_id = 0
  chip.car_id = car.id
  const slot = { id: chip.id, pos, quality: qualityOf(chip) }
  // With nothing there before, the filter keeps every slot. The new slot starts with the chip's
  // own quality, so a look chosen for the former chip is gone.
  car.info = [...car.info.filter(other => other !== before), slot]
  return slot
}

on(MSG_VEHICLE.CS_EQUIP_FIRMWARE, (role, { car_id, firmware_id, pos }) => {
  const car = carWith(role, car_id)
  const chip = chipWith(role, firmware_id)
  if (chip.car_id) refuse(Code.ChipInCar)
  // Slots count from 1 up to and including holeSize: with 2 holes, 0, 3 and 1.5 are refused.
  if (!Number.isInteger(pos) || pos < 1 || pos > tables.car.get(car.cid)!.holeSize) refuse(Code.BadChoice)
  fit(role, car, chip, pos)
  strengthen(role)
  return { car_id, firmware_id, pos }
})

on(MSG_VEHICLE.CS_REMOVE_FIRMWARE, (role, { firmware_id }) => {
  const chip = chipWith(role, firmware_id)
  if (!chip.car_id) refuse(Code.NotNow)
  const car = carWith(role, chip.car_id)
  // The list exists, since a chip gets its car_id in fit, which makes the list first.
  car.info = car.info!.filter(({ id }) => id !== chip.id)
  chip.car_id = 0
  strengthen(role)
  return { car_id: car.id, firmware_id }
})

on(MSG_VEHICLE.CS_LOCK_SWITCH, (role, { firmware_id }) => {
  const chip = chipWith(role, firmware_id)
  chip.lock = 1 - chip.lock
  return { firmware_id, lock: chip.lock }
})

on(MSG_VEHICLE.CS_VEHICLE_SET_SKIN, (role, { car_id, pos, qual }) => {
  const slot = carWith(role, car_id).info?.find(each => each.pos === pos) ?? refuse(Code.BadChoice)
  if (!Number.isInteger(qual) || qual < 1) refuse(Code.BadChoice)
  if (qual > qualityOf(chipWith(role, slot.id))) refuse(Code.Locked)
  // Changes only what the slot shows, up to the chip's real quality. The bonuses above come from
  // the chip itself, so strengthen isn't needed.
  slot.quality = qual
  return { car_id, pos, qual }
})
