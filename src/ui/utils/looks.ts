/*
 * Maps numbers for races, attributes, skills, places and guilds to atlas pictures or language ids.
 * The tables are filled once on loading and callers index them directly. Those typed `Lookup` have
 * the game's own numbers as keys, while the guild lists count from 0.
 */
import { Attribute } from '@/player/attributes'

/**
 * The type promises a value for every number, but an absent key gives undefined at run time, so a
 * caller needs a known key or a check.
 */
type Lookup<T = string> = Readonly<Record<number, T>>

/**
 * These four are shared by `RaceImageURL` and `AttributeIcon`: another path for DEFEND changes
 * races 0 and 1 and the shield resistance together.
 */
const DEFEND = 'atlas-Icons:g_xiaotubiao_fangyuzhuanjing'
const FIGHT = 'atlas-Icons:g_xiaotubiao_gedouzhuanjing'
const SHOOT = 'atlas-Icons:g_xiaotubiao_shejizhuanjing'
const SURVIVE = 'atlas-Icons:g_xiaotubiao_shechunuzhuanjing'

/** By race of a partner, 0 for none. */
export const RaceImageURL: Lookup = { 0: DEFEND, 1: DEFEND, 2: FIGHT, 3: SHOOT, 4: SURVIVE }
/**
 * Language ids for a label. Race 0 has a picture above but no entry here.
 */
export const RaceText: Lookup = { 1: 'pView.Defend', 2: 'pView.Fight', 3: 'pView.Shoot', 4: 'PView.Survive' }

/**
 * Each attribute named here has its picture in just one of `AttributeIcon` and `SpecialIcon`.
 */
export const AttributeName: Lookup = {
  [Attribute.ATTACK]: 'pView.Attack',
  [Attribute.HP]: 'pView.Hp',
  [Attribute.ARMOR]: 'pView.Defence',
  [Attribute.SPEED]: 'pView.Speed',
  [Attribute.HIT]: 'pView.Hit',
  [Attribute.DODGE]: 'pView.Dodge',
  [Attribute.CRIT]: 'pView.Crit',
  [Attribute.CRIT_FACTOR]: 'pView.CritFactor',
  [Attribute.BREAK_ARMOR_RATE]: 'pView.BreakArmor',
  [Attribute.AVOID_CONTROL_RATE]: 'pView.AvoidControl',
  [Attribute.INJURY_REDUCTION_RATE]: 'pView.InjuryReduction',
  [Attribute.HOLY_DAMAGE]: 'pView.HolyDamage',
  [Attribute.ANGER]: 'pView.Anger',
  [Attribute.DMG_SHIELD_RESIST]: 'pView.ShieldResist',
  [Attribute.DMG_MELEE_RESIST]: 'pView.MeleeResist',
  [Attribute.DMG_RANGE_RESIST]: 'pView.RangeResist',
  [Attribute.DMG_ASSIST_RESIST]: 'pView.AssistResist',
}

/** A resistance wears the sign of the race that it holds off. */
export const AttributeIcon: Lookup = {
  [Attribute.ATTACK]: 'atlas-Icons:g_xioatubiao_gongji',
  [Attribute.HP]: 'atlas-Icons:g_xioatubiao_shenming',
  [Attribute.ARMOR]: 'atlas-Icons:g_xioatubiao_fangyu',
  [Attribute.SPEED]: 'atlas-Icons:g_xioatubiao_sudu',
  [Attribute.DMG_SHIELD_RESIST]: DEFEND,
  [Attribute.DMG_MELEE_RESIST]: FIGHT,
  [Attribute.DMG_RANGE_RESIST]: SHOOT,
  [Attribute.DMG_ASSIST_RESIST]: SURVIVE,
}

/** Signs of what is special about a fighter: only the box with all of his attributes has room for them. */
export const SpecialIcon: Lookup = {
  [Attribute.HIT]: 'atlas-Icons:skill_aim',
  [Attribute.DODGE]: 'atlas-Icons:skill_haste',
  [Attribute.CRIT]: 'atlas-Icons:skill_blast',
  [Attribute.CRIT_FACTOR]: 'atlas-Icons:skill_smash',
  [Attribute.BREAK_ARMOR_RATE]: 'atlas-Icons:skill_throw',
  [Attribute.AVOID_CONTROL_RATE]: 'atlas-Icons:skill_stun',
  [Attribute.INJURY_REDUCTION_RATE]: 'atlas-Icons:skill_shield_all',
  [Attribute.HOLY_DAMAGE]: 'atlas-Icons:skill_luck',
  [Attribute.ANGER]: 'atlas-Icons:skill_rage',
}

/** Active and passive skills. */
export const SkillTypeIcon: Lookup = {
  1: 'atlas-Icons:g_xiaotubiao_jinengzhu',
  2: 'atlas-Icons:g_xiaotubiao_jinengbei',
}

/** Medals of the first three places. */
export const TopThreeImgURL: Lookup = {
  1: 'atlas-Public:g_xingxiangmu_haoyou004',
  2: 'atlas-Public:g_xingxiangmu_haoyou005',
  3: 'atlas-Public:g_xingxiangmu_haoyou006',
}

/**
 * The order matters: index 0 gives picture 004 and index 6 gives 001, so sorting the list would
 * change what an index shows.
 */
export const GuildBkImgURL: readonly string[] = [
  'atlas-GuildIcon:qizhidiban004',
  'atlas-GuildIcon:qizhidiban002',
  'atlas-GuildIcon:qizhidiban003',
  'atlas-GuildIcon:qizhidiban007',
  'atlas-GuildIcon:qizhidiban005',
  'atlas-GuildIcon:qizhidiban006',
  'atlas-GuildIcon:qizhidiban001',
  'atlas-GuildIcon:qizhidiban008',
  'atlas-GuildIcon:qizhidiban09',
]

/**
 * Numbers run one ahead of the index: index 0 gives qizhitubiao001. The two zeros are fixed, so a
 * 10 would become 0010.
 */
export const GuildIconImgURL: readonly string[] = [1, 2, 3, 4, 5, 6, 7, 8, 9].map(
  i => `atlas-GuildIcon:qizhitubiao00${i}`,
)
