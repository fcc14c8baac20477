import { ConfigUtil } from '@/config/config'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { spentOn } from '@/gear/equipment/rules'
import type { Drop } from '@/net/messages'
import { type AttributeData, attributeList, attributeOf } from '@/player/attributes'
import type { PartnerData } from './partnerData'
import { maxPartnerLevel } from './rules'

const HUNDRED_PERCENT = 10_000

type Stage = Pick<PartnerData, 'lv' | 'quality'>

// ---- levels and breakthroughs

/** The price from a level to the next. */
export const partnerLevelCost = (level: number) => tables.pet_level_cost.get(level)?.upgradeCosts

const breaksOf = (quality: number) => tables.pet_break.getDataList().filter(row => row.quality === quality)

/** The breakthrough that the partner has to do before he can go on. */
export const dueBreak = ({ lv, quality, _break }: Stage & Pick<PartnerData, '_break'>) =>
  (!_break && breaksOf(quality).find(({ breakLevel }) => breakLevel === lv)) || null

export const GetNextLvBreakConfig = (level: number, quality: number) =>
  breaksOf(quality).find(({ breakLevel }) => breakLevel > level) ?? null

/** The last one whose level is reached. */
export const GetPrevBreakConfig = ({ lv, quality }: Stage) =>
  breaksOf(quality).findLast(({ breakLevel }) => breakLevel <= lv) ?? null

/** From which level to which the partner is on the way to his next breakthrough. */
export function breakBand(partner: Stage & Pick<PartnerData, '_break'>) {
  const { lv, quality } = partner
  const to = (dueBreak(partner) ?? GetNextLvBreakConfig(lv, quality))?.breakLevel ?? maxPartnerLevel()
  const from = GetPrevBreakConfig({ quality, lv: Math.min(lv, to - 1) })?.breakLevel ?? 0
  return { from, to }
}

/** What so many levels add. */
export function GetLvUpAttChange(quality: number, levels: number): AttributeData[] {
  const { upattribute, upattValues } = tables.pet_level.get(quality)!
  return attributeList(
    upattribute,
    upattValues.map(value => Math.floor(value) * levels),
  )
}

/** Attributes that the next breakthrough raises, with their new values. */
export function GetNextSectionAttribute(partner: PartnerData): AttributeData[] {
  const row = dueBreak(partner) ?? GetNextLvBreakConfig(partner.lv, partner.quality)
  if (!row) return []
  return attributeList(row.attribute, row.value).map(({ key, val }) => {
    const current = attributeOf(partner.att, key)
    return { key, val: current + Math.floor((val / HUNDRED_PERCENT) * current) }
  })
}

/** The passive skill that exactly this breakthrough opens, 0 for none. */
export function GetSectionEnableSkill({ cid }: Pick<PartnerData, 'cid'>, section: number) {
  const { passiveSkill, passiveSkillUnlockSe } = tables.pet.get(cid)!
  return passiveSkill[passiveSkillUnlockSe.indexOf(section)] ?? 0
}

// ---- stars

/** The row of a partner's stars; its `cardNum` is the price of the next one. */
export const GetStarConfig = ({ star, quality }: Pick<PartnerData, 'star' | 'quality'>) =>
  tables.pet_upstar.getDataList().find(row => row.quality === quality && row.star === star)

/** Undefined for a partner who has them all. */
export function GetNextStarConfig(partner: Pick<PartnerData, 'star' | 'quality'>) {
  const next = GetStarConfig(partner)?.nextStarCid
  return next ? tables.pet_upstar.get(next) : undefined
}

/** The item that pays for a partner's stars. */
export const fragmentOf = (petId: number) => tables.pet.get(petId)!.petUpstarcost[0]

/** Packs of fragments of which the player chooses the partner, one for each quality. */
const CHOICE_PACKS = [goods.purpleShards, goods.orangeShards, goods.redShards, goods.goldShards]

/** The pack that can become these fragments, and their place in it. */
export function packWith(fragment: number) {
  for (const cid of CHOICE_PACKS) {
    const idx = tables.drop_c.get(tables.prop_stencil.get(cid)!.value)?.item.indexOf(fragment) ?? -1
    if (idx >= 0) return { cid, idx }
  }
  return null
}

// ---- a fresh start

/** What a partner's levels, breakthroughs and gear have cost: all of it comes back when he starts anew. */
export function GetRebornCostGoods({ lv, quality, section, equi }: PartnerData): Drop[] {
  const below = (level: number) => Array.from({ length: level - 1 }, (_, i) => i + 1)
  const costs = [
    ...below(lv).map(level => partnerLevelCost(level)!),
    ...breaksOf(quality)
      .filter(row => row.section <= section)
      .map(({ upgradeCosts }) => upgradeCosts),
  ]
  const drops = costs.map(([typ, key, val]) => ({ key, val, typ }))
  return ConfigUtil.pushItem([], [...drops, ...spentOn(equi)])
}
