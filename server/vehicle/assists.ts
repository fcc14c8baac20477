/*
 * Buys, raises and places the assist skills of a player's cars. `skills` holds what he owns with
 * its level, `placed` which group lies in which slot. A group has to be owned before it is placed,
 * and neither a group nor a slot may occur twice in `placed`; assistsOf counts on the first.
 */
import * as MSG_VEHICLE from '@/vehicle/messages'
import { assistSkill, isAssistSlotOpen } from '@/vehicle/rules'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { drone } from '../player/drone'
import { mainLine } from '../player/mainLine'
import { cars } from './cars'

const NO_SLOT = -1

const owned = (role: Role, group: number) => cars(role).skills.find(skill => skill.group === group)

/** Pays for a level of an assist skill, if there is one. */
function payLevel(role: Role, group: number, level: number) {
  // The price stands in the row of the level to be reached: going from 3 to 4 reads row 4. No row
  // means that the top is passed.
  const [, item, count] = (assistSkill(group, level) ?? refuse(Code.TopLevel)).upgradeCosts
  role.bag.pay([item, count])
}

on(MSG_VEHICLE.CS_VEHICLE_SKILL_ACTIVE, (role, { group }) => {
  if (!assistSkill(group, 1) || owned(role, group)) refuse(Code.BadChoice)
  payLevel(role, group, 1)
  cars(role).skills.push({ group, lv: 1 })
  return { group }
})

/** Always one level. */
on(MSG_VEHICLE.CS_VEHICLE_SKILL_LV_UP, (role, { group }) => {
  const skill = owned(role, group) ?? refuse(Code.BadChoice)
  payLevel(role, group, skill.lv + 1)
  skill.lv++
  return { group, lv: skill.lv }
})

/** A skill that lies there already takes the slot that this one leaves, or goes out. */
on(MSG_VEHICLE.CS_VEHICLE_SKILL_EQUIP, (role, { group, pos }) => {
  const garage = cars(role)
  if (!owned(role, group)) refuse(Code.BadChoice)
  if (!isAssistSlotOpen(pos, drone(role).lv, mainLine(role).dup)) refuse(Code.Locked)
  const from = garage.placed.find(skill => skill.group === group)?.pos ?? NO_SLOT
  const other = garage.placed.find(skill => skill.pos === pos && skill.group !== group)
  // With A in slot 1 and B in 2, moving A to 2 sends B to 1. If A had no slot, B gets -1: the
  // reply says so, but the next lines keep B out of `placed`.
  const moved = [{ group, pos }, ...(other ? [{ group: other.group, pos: from }] : [])]
  const stay = garage.placed.filter(skill => !moved.some(each => each.group === skill.group))
  garage.placed = [...stay, ...moved.filter(skill => skill.pos !== NO_SLOT)]
  return { info: moved }
})

on(MSG_VEHICLE.CS_VEHICLE_SKILL_REMOVE, (role, { group }) => {
  const garage = cars(role)
  if (!garage.placed.some(skill => skill.group === group)) refuse(Code.BadChoice)
  garage.placed = garage.placed.filter(skill => skill.group !== group)
  return { group }
})
