/*
 * Handles the four ways in which a partner's growth changes: levels, breakthroughs, stars and
 * rebirth. Levels stop at a breakthrough until it is paid for, and the drone limits both. Each
 * handler checks, settles the cost or refund, changes the partner and then calls strengthen.
 * Rebirth notes the levels reached, so that levelling up again doesn't count for tasks twice.
 */
import { tables } from '@/core/app'
import {
  dueBreak,
  fragmentOf,
  GetNextLvBreakConfig,
  GetRebornCostGoods,
  GetStarConfig,
} from '@/partner/growthRules'
import * as MSG_PARTER from '@/partner/messages'
import { Deed } from '@/player/task/deed'
import { on } from '../game/handlers'
import { payLevels } from '../game/levels'
import { onFind } from '../game/moments'
import { Code, checkCount, refuse } from '../game/refusal'
import { setPieceLevel } from '../gear/equipment'
import { drone } from '../player/drone'
import { newLevels, noteGrowth } from './grownTo'
import { partnerOf } from './partners'
import { strengthen } from './strength'

// The attributes in these replies are those from before.

on(MSG_PARTER.CS_UpdateLevel, (role, { id, lv }) => {
  const partner = partnerOf(role, id)
  // measure puts a new list into partner.att and leaves the old one alone, so this reference keeps
  // the earlier values.
  const { att } = partner
  if (dueBreak(partner)) refuse(Code.BreakFirst)

  const end = GetNextLvBreakConfig(partner.lv, partner.quality)?.breakLevel ?? Infinity
  // The lowest limit wins: from level 95, asking for 10 with the drone at 200, a star limit of 150
  // and a breakthrough at 100 gives 100.
  const target = Math.min(partner.lv + checkCount(lv), drone(role).lv, GetStarConfig(partner)!.starlimit, end)
  if (target <= partner.lv) refuse(Code.AboveDrone)

  payLevels(role, tables.pet_level_cost.getDataMap(), partner.lv, target)
  // Counted before partner.lv changes, or the difference would be 0. After a rebirth at 50, going
  // from 1 to 60 counts as 10.
  const gained = newLevels(role, partner, target)
  if (gained) role.did(Deed.TrainPartners, gained)
  partner.lv = target
  partner._break = 0
  strengthen(role)
  return { id, lv: target, att }
})

on(MSG_PARTER.CS_BREAK_LEVEL, (role, { id }) => {
  const partner = partnerOf(role, id)
  const { att } = partner
  const due = dueBreak(partner)
  if (!due) return refuse(Code.NoBreakDue)
  // The drone has to be ahead: a partner in section 3 needs a drone in section 4 or higher.
  if (partner.section >= drone(role).section) refuse(Code.AboveDrone)
  const [, item, count] = due.upgradeCosts
  role.bag.pay([item, count])
  partner._break = 1
  partner.section = due.section
  strengthen(role)
  return { id, section: due.section, att }
})

on(MSG_PARTER.CS_UpStar, (role, { id }) => {
  const partner = partnerOf(role, id)
  const { att, cid, quality } = partner
  const { nextStarCid, cardNum } = GetStarConfig(partner)!
  if (!nextStarCid) refuse(Code.TopStar)
  role.bag.pay([fragmentOf(cid), cardNum[0]])
  partner.star++
  onFind.run(role, cid)
  strengthen(role)
  return { id, star: partner.star, quality, att }
})

on(MSG_PARTER.CS_PARTNER_REBORN, (role, { id }) => {
  const partner = partnerOf(role, id)
  const drop = role.give(GetRebornCostGoods(partner))
  // Noted before the reset below, while partner and gear still have their levels.
  for (const grown of [partner, ...partner.equi]) noteGrowth(role, grown)
  Object.assign(partner, { lv: 1, section: 0, _break: 0 })
  for (const piece of partner.equi) setPieceLevel(piece, 1)
  strengthen(role)
  return { id, drop }
})
