import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'

export const GUILD_NAME_MAX_LEN = 16
export const GUILD_SUMMARY_MAX_LEN = 84
export const MAX_VICE_NUM = 2
/** Who left a guild waits so long before he joins another. */
export const REJOIN_AFTER = 43_200_000

export const guildConstants = () => tables.legion_const.get(1)!

/** How many members a guild of this level has room for. */
export const roomOf = ({ lv }: { lv: number }) => tables.legion_level.get(lv)!.member

/** `leftAt` is 0 for those who need not wait. The clock may have run ahead then. */
export const mayJoin = (leftAt: number, now: number) => leftAt === 0 || Math.abs(now - leftAt) > REJOIN_AFTER

/** Gold for the next fight with the boss, after so many today. */
export function fightPrice(fights: number) {
  const { bossCost } = guildConstants()
  return bossCost[fights] ?? bossCost.at(-1)!
}

// ---- technology

export enum TechnologyType {
  TT_COMMON = 1,
  TT_ADVANCE = 2,
}

type Technology = TableRecord<'legion_skill'>

/** The player's level in a technology, 0 for none. */
export type LevelOf = (technology: number) => number

/** Those of a job, in their order. */
export const technologiesOf = (job: number, type?: TechnologyType) =>
  tables.legion_skill
    .getDataList()
    .filter(row => row.job === job && (type === undefined || row.type === type))
    .sort((a, b) => a.id - b.id)

/** Has the player learned what must come first? */
export function isOpen({ type, job, preId: [before, level] }: Technology, levelOf: LevelOf) {
  if (type === TechnologyType.TT_COMMON) return !before || !level || levelOf(before) >= level
  return technologiesOf(job, TechnologyType.TT_COMMON).every(({ id, maxLevel }) => levelOf(id) >= maxLevel)
}

/** What it takes to reach a level. */
export function priceOf(technology: number, level: number) {
  const row = tables.legion_skill_level.getUnionKey(technology, level)
  return row?.costCid.map((cid, i): [cid: number, num: number] => [cid, row.costNum[i]]) ?? []
}

/** What the player once paid for the technologies of a job, each item once. */
export function refundOf(job: number, levelOf: LevelOf) {
  const sums = new Map<number, number>()
  for (const { id } of technologiesOf(job)) {
    for (let level = 1; level <= levelOf(id); level++) {
      for (const [cid, num] of priceOf(id, level)) sums.set(cid, (sums.get(cid) ?? 0) + num)
    }
  }
  return [...sums]
}
