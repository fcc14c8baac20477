/*
 * Keeps a player's cars and what they add to his strength. The cars lie in the bag, while the part
 * `cars` holds the level they share, the id of the one in use and the assist skills. Level and car
 * in use count for strength, so the handlers that change them call strengthen afterwards.
 */
import { tables } from '@/core/app'
import { BagDataType } from '@/player/bag/goods'
import * as MSG_VEHICLE from '@/vehicle/messages'
import { assistSkill } from '@/vehicle/rules'
import type { ArrangeSkill, VehicleData, VehicleSkill } from '@/vehicle/vehicleData'
import { makes } from '../game/bag'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { strengthen, strengthensBy } from '../partner/strength'

// Cars of the same cid still differ by id, and `use` holds that id.
makes(BagDataType.BT_VEHICLE, (role, cid): VehicleData => ({ id: role.server.newId(), cid }))

/** Level of all cars, the one in use, and the assist skills. */
export const cars = part('cars', () => ({
  lv: 1,
  use: 0,
  placed: [] as ArrangeSkill[],
  skills: [] as VehicleSkill[],
}))

const carsOf = (role: Role) => role.bag.list<VehicleData>(BagDataType.BT_VEHICLE)

export const carWith = (role: Role, id: number) =>
  carsOf(role).find(car => car.id === id) ?? refuse(Code.NoSuchItem)

/** The car in use. */
export const carOf = (role: Role) => carsOf(role).find(({ id }) => id === cars(role).use)

/** The assist skills that take turns in battle, each with its slot from 1. */
export function assistsOf(role: Role) {
  // Every placed group must be among the skills, or the lookup fails.
  const { placed, skills } = cars(role)
  return placed.map(({ group, pos }) => {
    const { lv } = skills.find(skill => skill.group === group)!
    return { pos, row: assistSkill(group, lv)! }
  })
}

strengthensBy((sum, _, role) => {
  const { lv, use } = cars(role)
  // Until a car is in use, the level adds nothing.
  if (!use) return
  // The first row serves for all levels. The last argument below counts the levels gained: 0 at
  // level 1, 4 at level 5.
  const { attribute, value, upattribute, upattValues } = tables.car_level.getDataList()[0]
  sum.flat(attribute, value)
  sum.flat(upattribute, upattValues, lv - 1)
})

on(MSG_VEHICLE.CS_VEHICLE_INFO, role => {
  const { lv, use, placed, skills } = cars(role)
  return { lv, use_car: use, info: placed, skill: skills }
})

/** Always one level. */
on(MSG_VEHICLE.CS_VEHICLE_LVUP, role => {
  const garage = cars(role)
  const prices = tables.car_level_cost
  // The row of the present level pays for the next one. If the last id is 50, level 49 can still
  // rise and 50 is refused.
  if (garage.lv >= prices.last.id) refuse(Code.TopLevel)
  const [, item, count] = prices.get(garage.lv)!.upgradeCosts
  role.bag.pay([item, count])
  garage.lv++
  strengthen(role)
  return { lv: garage.lv }
})

on(MSG_VEHICLE.CS_VEHICLE_USE, (role, { car_id }) => {
  const { id } = carWith(role, car_id)
  cars(role).use = id
  strengthen(role)
  return { car_id: id }
})
