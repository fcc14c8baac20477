/*
 * Re-rolls a single skill of a chip for payment, and trades enough re-rolls for a skill of the
 * player's own choice. The count is kept per role and by the chip's cid, so re-rolls of one chip
 * also earn the choice for another of the same kind. Both requests put the new skill into the
 * place of the old one in chip.info and then call strengthen, because the skills of fitted chips
 * count in the strength of partners.
 */
import { tables } from '@/core/app'
import * as MSG_VEHICLE from '@/vehicle/messages'
import { choicesOf, choosableSkills } from '@/vehicle/rules'
import type { FirmwareData } from '@/vehicle/vehicleData'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import { part } from '../game/role'
import { strengthen } from '../partner/strength'
import { chipWith } from './firmware'
import { drawSkill } from './learn'

/** Re-rolls of skills, by kind of chip. */
const rerolls = part('rerolls', () => ({}) as Record<number, number>)

on(MSG_VEHICLE.CS_FIRMWARE_SKILL_DEBUG_INFO, role => ({
  info: Object.entries(rerolls(role)).map(([cid, times]) => ({ cid: Number(cid), refine_times: times })),
}))

const placeOf = ({ info }: FirmwareData, skill: number) => {
  const place = info.findIndex(({ cid }) => cid === skill)
  return place === -1 ? refuse(Code.BadChoice) : place
}

on(MSG_VEHICLE.CS_FIRMWARE_SKILL_DEBUG, (role, { firmware_id, skill }) => {
  const chip = chipWith(role, firmware_id)
  const place = placeOf(chip, skill)
  const { refineCostItems, refineCostCounts } = tables.firmware.get(chip.cid)!
  role.bag.pay([refineCostItems[0], refineCostCounts[0]])
  const times = rerolls(role)
  times[chip.cid] = (times[chip.cid] ?? 0) + 1
  // Drawn while the old skill still stands in chip.info: drawSkill leaves out what is there, so
  // the old one can't come back.
  const info = drawSkill(chip.cid, chip.info, role.server.random)
  chip.info[place] = info
  strengthen(role)
  return { firmware_id, refine_times: times[chip.cid], info, sk: skill }
})

on(MSG_VEHICLE.CS_FIRMWARE_SKILL_SELF_SELECT, (role, { firmware_id, skill, sk }) => {
  const chip = chipWith(role, firmware_id)
  const place = placeOf(chip, sk)
  const times = rerolls(role)
  if (!choicesOf(chip.cid, times[chip.cid] ?? 0)) refuse(Code.NotClaimable)
  const chosen = choosableSkills(chip).find(({ cid }) => cid === skill) ?? refuse(Code.BadChoice)
  // Takes off only the price of one choice: with 12 counted and refineTimes at 10, 2 stay for the
  // next.
  times[chip.cid] -= tables.firmware.get(chip.cid)!.refineTimes
  chip.info[place] = chosen
  strengthen(role)
  return { firmware_id, skill: chosen, sk, refine_times: times[chip.cid] }
})
