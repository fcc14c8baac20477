/*
 * Lets guild members learn technologies, and makes their partners stronger by them. Levels are
 * kept by technology id in guildLife(role).learned, where a missing one counts as 0. Learning and
 * resetting change that record and then call strengthen, while the function given to strengthensBy
 * reads it.
 */
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import * as MSG_GUILD from '@/social/guild/messages'
import {
  guildConstants,
  isOpen,
  type LevelOf,
  priceOf,
  refundOf,
  TechnologyType,
  technologiesOf,
} from '@/social/guild/rules'
import { on } from '../../game/handlers'
import { Code, refuse } from '../../game/refusal'
import type { Role } from '../../game/role'
import { strengthen, strengthensBy } from '../../partner/strength'
import { guildLife, guildOf } from './guilds'

// Whoever learned something knows it also after he has left the guild.

const levelsOf =
  (role: Role): LevelOf =>
  technology =>
    guildLife(role).learned[technology] ?? 0

// A technology helps partners of its own job. The row for its level holds the whole value, so
// lower levels are not added up.
strengthensBy((sum, { cid }, role) => {
  const { job } = tables.pet.get(cid)!
  for (const [id, level] of Object.entries(guildLife(role).learned)) {
    if (tables.legion_skill.get(Number(id))!.job !== job) continue
    const { attType, attVal } = tables.legion_skill_level.getUnionKey(Number(id), level)!
    sum.percent(attType, attVal)
  }
})

on(MSG_GUILD.CS_GUILD_SKILL_INFO, role => ({
  data: Object.entries(guildLife(role).learned).map(([cid, lv]) => ({ cid: Number(cid), lv })),
}))

on(MSG_GUILD.CS_GUILD_UPGRADE_SKILL, (role, { cid }) => {
  // The result is not used; the call keeps out players without a guild.
  guildOf(role)
  const row = tables.legion_skill.find(cid) ?? refuse(Code.NoTechnology)
  const lv = levelsOf(role)(cid) + 1
  if (lv > row.maxLevel) refuse(Code.TopTechnology)
  if (!isOpen(row, levelsOf(role))) {
    refuse(row.type === TechnologyType.TT_COMMON ? Code.TechnologyFirst : Code.BasicsFirst)
  }
  role.bag.pay(...priceOf(cid, lv))
  guildLife(role).learned[cid] = lv
  strengthen(role)
  return { cid, lv }
})

on(MSG_GUILD.CS_GUILD_SKILL_RESET, (role, { job }) => {
  guildOf(role)
  const life = guildLife(role)
  // Worked out before the levels are deleted, as they would all count as 0 afterwards.
  const refund = refundOf(job, levelsOf(role))
  if (!refund.length) refuse(Code.NothingLearned)
  // The first reset is free: resets is still 0 then, and is raised below.
  role.bag.pay([goods.gold, life.resets ? guildConstants().skillResetCost : 0])
  for (const { id } of technologiesOf(job)) delete life.learned[id]
  life.resets++
  strengthen(role)
  // The client looks at what can be learned as soon as the medals are there.
  role.afterReply(() => {
    for (const [cid, num] of refund) role.bag.add(cid, num)
  })
  return { job }
})
