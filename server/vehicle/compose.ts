import { BagDataType } from '@/player/bag/goods'
import * as MSG_VEHICLE from '@/vehicle/messages'
import { GetNextComposeCid, isSpare, MAX_COMPOSE_SIZE, materialFor } from '@/vehicle/rules'
import type { FirmwareData, FirmwareSkill } from '@/vehicle/vehicleData'
import { on } from '../game/handlers'
import { onFind } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { strengthen } from '../partner/strength'
import { carWith } from './cars'
import { chipsOf, chipWith, fit, newChip } from './firmware'

const { BT_FIRMWARE } = BagDataType

/** Makes a better chip out of one and its material. It takes the place of the first in its car. */
function compose(role: Role, source: FirmwareData, material: FirmwareData[], kept: FirmwareSkill[]) {
  const { bag } = role
  const cid = GetNextComposeCid(source.cid)
  const chip = newChip(role, cid, kept)
  bag.addRecord(BT_FIRMWARE, chip)
  onFind.run(role, cid)
  if (source.car_id) {
    const car = carWith(role, source.car_id)
    const { pos } = car.info!.find(({ id }) => id === source.id)!
    const info = fit(role, car, chip, pos)
    // The client knows the new chip before its slot names it, and forgets the old one only then.
    role.pushGoods()
    role.push(MSG_VEHICLE.msgID_VehicleFirmareUpdate, { car_id: car.id, info })
  }
  for (const used of [source, ...material]) bag.removeRecord(BT_FIRMWARE, used)
  role.pushGoods()
  strengthen(role)
  return { firmware_id: chip.id, drop: [{ key: cid, val: 1, typ: BT_FIRMWARE }] }
}

on(MSG_VEHICLE.CS_COMPOSE_FIRMWARE, (role, { cost, skill }) => {
  if (!Array.isArray(cost) || new Set(cost).size !== MAX_COMPOSE_SIZE || cost.length !== MAX_COMPOSE_SIZE)
    refuse(Code.BadCount)
  const chips = cost.map(id => chipWith(role, id))
  const [source, ...material] = chips
  if (!GetNextComposeCid(source.cid)) refuse(Code.TopLevel)
  for (const { cid, car_id, lock } of material) {
    if (cid !== source.cid) refuse(Code.BadChoice)
    if (car_id) refuse(Code.ChipInCar)
    if (lock) refuse(Code.ChipLocked)
  }
  return compose(role, source, material, keptSkills(chips, skill))
})

/** The skills that the new chip shall keep: each is known to one of the chips, and there are no more than one of them has. */
function keptSkills(chips: FirmwareData[], wanted: unknown) {
  if (!Array.isArray(wanted) || new Set(wanted).size !== wanted.length) refuse(Code.BadChoice)
  if (wanted.length > chips[0].info.length) refuse(Code.TooMany)
  const known = chips.flatMap(({ info }) => info)
  return wanted.map(id => known.find(({ cid }) => cid === id) ?? refuse(Code.BadChoice))
}

/** Finds the material by itself, also among weaker chips. */
on(MSG_VEHICLE.CS_ONE_KEY_COMPOSE_FIRMWARE, (role, { firmware_id }) => {
  const source = chipWith(role, firmware_id)
  const spare = chipsOf(role).filter(chip => chip !== source && isSpare(chip))
  return compose(role, source, materialFor(source.cid, spare) ?? refuse(Code.NotEnough), [])
})
