import { tables } from '@/core/app'
import * as MSG_PARTER from '@/partner/messages'
import { on, type Reply } from '../game/handlers'
import { payLevels } from '../game/levels'
import { Deed } from '../game/moments'
import { Code, checkCount, refuse } from '../game/refusal'
import { drone } from '../player/drone'
import { partnerOf } from './partners'
import { strengthen } from './strength'

const breaksOf = (quality: number) => tables.pet_break.getDataList().filter(row => row.quality === quality)

on(MSG_PARTER.CS_UpdateLevel, (role, { id, lv }): Reply<MSG_PARTER.SC_UpdateLevel> => {
  const partner = partnerOf(role, id)
  const { quality, star, att } = partner
  const breaks = breaksOf(quality)
  if (!partner._break && breaks.some(({ breakLevel }) => breakLevel === partner.lv)) refuse(Code.BreakFirst)

  const starRow = tables.pet_upstar.getDataList().find(row => row.quality === quality && row.star === star)
  const nextBreak = breaks.find(({ breakLevel }) => breakLevel > partner.lv)?.breakLevel ?? Infinity
  const target = Math.min(partner.lv + checkCount(lv), drone(role).lv, starRow!.starlimit, nextBreak)
  if (target <= partner.lv) refuse(Code.AboveDrone)

  payLevels(role, tables.pet_level_cost.getDataMap(), partner.lv, target)
  role.did(Deed.TrainPartners, target - partner.lv)
  partner.lv = target
  partner._break = 0
  strengthen(role)
  return { id, lv: target, att }
})

on(MSG_PARTER.CS_BREAK_LEVEL, (role, { id }): Reply<MSG_PARTER.SC_BREAK_LEVEL> => {
  const partner = partnerOf(role, id)
  const { att, lv, quality } = partner
  const due = breaksOf(quality).find(({ breakLevel }) => breakLevel === lv)
  if (!due || partner._break) return refuse(Code.NoBreakDue)
  if (partner.section >= drone(role).section) refuse(Code.AboveDrone)
  const [, item, count] = due.upgradeCosts
  role.bag.pay([item, count])
  partner._break = 1
  partner.section = due.section
  strengthen(role)
  return { id, section: due.section, att }
})
