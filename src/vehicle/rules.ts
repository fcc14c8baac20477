import { tables } from '@/core/app'
import type { FirmwareData, FirmwareSkill } from './vehicleData'

// ---- chips

/** Chips that one composition takes, the one to improve among them. */
export const MAX_COMPOSE_SIZE = 5

/** What several chips of a kind make; 0 for the best. */
export const GetNextComposeCid = (cid: number) => tables.firmware.get(cid)?.nextCid ?? 0

/** In no car and not locked: may be combined. */
export const isSpare = ({ car_id, lock }: FirmwareData) => !car_id && !lock

/**
 * The spare chips that turn one of this kind into the next. Where its kind runs short, weaker ones are combined on
 * the way. Null when there are too few.
 */
export function materialFor(cid: number, spare: FirmwareData[]) {
  const take = (kind: number, count: number): FirmwareData[] | null => {
    const own = spare.filter(chip => chip.cid === kind).slice(0, count)
    const missing = count - own.length
    if (!missing) return own
    const weaker = tables.firmware.getDataList().find(({ nextCid }) => nextCid === kind)
    const others = weaker && take(weaker.id, missing * weaker.combineCostCount)
    return others ? [...own, ...others] : null
  }
  return GetNextComposeCid(cid) ? take(cid, tables.firmware.get(cid)!.combineCostCount - 1) : null
}

/** Free choices of a skill that so many re-rolls of a kind of chip have earned. */
export const choicesOf = (cid: number, rerolls: number) =>
  Math.floor(rerolls / tables.firmware.get(cid)!.refineTimes)

/** What a free choice offers: the best skills of this kind of chip that the chip lacks, the latest first. */
export function choosableSkills({ cid, info }: FirmwareData): FirmwareSkill[] {
  const pools = tables.firmware.get(cid)!.skillPackages.map(([pool]) => tables.firmware_skill.get(pool)!)
  const best = Math.max(...pools.map(({ quality }) => quality))
  return pools
    .filter(({ quality }) => quality === best)
    .flatMap(({ randomSkills }) => randomSkills.map(([skill]) => ({ cid: skill, quality: best })))
    .filter(skill => !info.some(known => known.cid === skill.cid))
    .sort((a, b) => b.cid - a.cid)
}

// ---- assist skills

/** The row of an assist skill at a level. */
export const assistSkill = (group: number, level: number) =>
  tables.car_skill.getDataList().find(row => row.group === group && row.level === level)

/** Whether an assist skill may lie in a slot, 1 to 4, at this level of the drone and on this stage. */
export function isAssistSlotOpen(slot: number, droneLevel: number, stage: number) {
  const limit = tables.car_skill_hole.find(slot)?.openlimit
  return !!limit && droneLevel >= limit[0] && stage >= limit[1]
}
