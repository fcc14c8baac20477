import { tables } from '@/core/app'
import type { FirmwareSkill } from '@/vehicle/vehicleData'
import { pick } from '../game/drops'

/** One of several ids that have weights. */
const draw = (options: number[][], random: () => number) =>
  options[
    pick(
      options.map(([, weight]) => weight),
      random,
    )
  ][0]

/** A skill as a kind of chip may have it. None comes twice: requests name a skill of a chip by its id. */
export function drawSkill(cid: number, known: FirmwareSkill[], random: () => number): FirmwareSkill {
  const pool = draw(tables.firmware.get(cid)!.skillPackages, random)
  const { quality, randomSkills } = tables.firmware_skill.get(pool)!
  const others = randomSkills.filter(([skill]) => !known.some(({ cid }) => cid === skill))
  return { quality, cid: draw(others, random) }
}

/** Fills up the skills of a new chip. */
export function learn(cid: number, kept: FirmwareSkill[], random: () => number) {
  const skills = [...kept]
  while (skills.length < tables.firmware.get(cid)!.skillSize) skills.push(drawSkill(cid, skills, random))
  return skills
}
