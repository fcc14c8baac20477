import { tables } from '@/core/app'
import { BagDataType } from '@/player/bag/goods'
import * as MSG_VEHICLE from '@/vehicle/messages'
import { assistSkill } from '@/vehicle/rules'
import type { ArrangeSkill, VehicleData, VehicleSkill } from '@/vehicle/vehicleData'
import { makes } from '../game/bag'
import { on } from '../game/handlers'
import { part, type Role } from '../game/role'
import { strengthensBy } from '../partner/strength'

makes(BagDataType.BT_VEHICLE, (role, cid): VehicleData => ({ id: role.server.newId(), cid }))

/** Level of all cars, the one in use, and the assist skills. */
export const cars = part('cars', () => ({
  lv: 1,
  use: 0,
  placed: [] as ArrangeSkill[],
  skills: [] as VehicleSkill[],
}))

/** The car in use. */
export const carOf = (role: Role) =>
  role.bag.list<VehicleData>(BagDataType.BT_VEHICLE).find(({ id }) => id === cars(role).use)

/** The assist skills that take turns in battle, each with its slot from 1. */
export function assistsOf(role: Role) {
  const { placed, skills } = cars(role)
  return placed.map(({ group, pos }) => {
    const { lv } = skills.find(skill => skill.group === group)!
    return { pos, row: assistSkill(group, lv)! }
  })
}

strengthensBy((sum, _, role) => {
  const { lv, use } = cars(role)
  if (!use) return
  const { attribute, value, upattribute, upattValues } = tables.car_level.getDataList()[0]
  sum.flat(attribute, value)
  sum.flat(upattribute, upattValues, lv - 1)
})

on(MSG_VEHICLE.CS_VEHICLE_INFO, role => {
  const { lv, use, placed, skills } = cars(role)
  return { lv, use_car: use, info: placed, skill: skills }
})
