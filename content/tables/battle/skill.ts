import { First, Side } from '@/battle/rules/codes'
import type { Row } from '@/config/schema'
import { noText } from '../../rows'
import { effect } from './effects'

export type Skill = Row<'skill_stencil'>

export const group = { ordinary: 1, costly: 2, passive: 3, bonus: 4 } as const

const damage = { byRatio: 2, none: 3, ignoringArmor: 5 } as const

/** Places in a weapon's list of animations. */
export const actionState = { attack: 1, gather: 2 } as const

/** Who a skill is aimed at, and how many of them. */
const aims = {
  nearest: [Side.ENEMIES, First.NEAREST, 1],
  weakest: [Side.ENEMIES, First.LEAST_HEALTH, 1],
  healthiest: [Side.ENEMIES, First.MOST_HEALTH, 1],
  fiercest: [Side.ENEMIES, First.MOST_ATTACK, 1],
  angriest: [Side.ENEMIES, First.ANGRIEST, 1],
  oneBehind: [Side.ENEMIES, First.BACK_ROW, 1],
  frontRow: [Side.ENEMIES, First.FRONT_ROW, 99],
  backRow: [Side.ENEMIES, First.BACK_ROW, 99],
  twoAnywhere: [Side.ENEMIES, First.ANYBODY, 2],
  threeAnywhere: [Side.ENEMIES, First.ANYBODY, 3],
  enemies: [Side.ENEMIES, First.LEAST_HEALTH, 99],
  allies: [Side.ALLIES, First.LEAST_HEALTH, 99],
  self: [Side.SELF, First.LEAST_HEALTH, 1],
  attacker: [Side.LAST_TARGETS, First.LEAST_HEALTH, 1],
} as const
export type Aim = keyof typeof aims

export const aimAt = (aim: Aim) => {
  const [actionType, selectorType, count] = aims[aim]
  return { actionType, selectorType, count }
}

const projectile = 1
const direct = 2

/** Hurts nobody: its buffs are all there is to it. */
export const harmless = { attackType: damage.none }

/** How a skill is performed. */
export const ways = {
  /** Runs up to the enemy. */
  slash: { skill_type: direct, attack_range: 100, target_effect: effect.slash },
  smash: { skill_type: direct, attack_range: 100, target_effect: effect.smash },
  /** Something flies to each target. */
  shoot: { skill_type: projectile, attack_effect: effect.shot, target_effect: effect.shotHit },
  /** One thing drops between all targets. */
  lob: { skill_type: projectile, attack_effect: effect.lob, target_effect: effect.blast, effect_num: 1 },
  /** Happens to the targets from where the caster stands. */
  zap: { skill_type: direct, cast_effect: effect.cast, target_effect: effect.blast },
  call: { skill_type: direct, cast_effect: effect.cast, ...harmless },
} satisfies Record<string, Partial<Skill>>
export type Way = keyof typeof ways

export const ignoringArmor: Partial<Skill> = { attackType: damage.ignoringArmor }

const plain: Omit<Skill, 'id'> = {
  group: group.ordinary,
  interval_damage: ['0'],
  attack_range: 0,
  cast_action_state: 0,
  skill_type: direct,
  effect_num: 0,
  sing_eff: 0,
  ready_state: 0,
  action_state: actionState.attack,
  deley_cast_time: 0,
  cast_effect: 0,
  attack_effect: 0,
  target_effect: 0,
  hurt_effect: 0,
  end_time: 0,
  buff_id_1: [0],
  buff_ratio_1: [0],
  ...aimAt('nearest'),
  attackType: damage.byRatio,
  hurtRatio: 10000,
  params: [[0]],
  speak: noText,
  desc: noText,
  name: noText,
  hurtRatioSwitch: 0,
  show: 0,
}

export const skill = (id: number, parts: Partial<Skill>): Skill => ({ ...plain, ...parts, id })

/** A buff and its chance in percent. */
export type Chance = readonly [buff: { id: number }, percent: number]

export const firing = (chances: readonly Chance[]): Partial<Skill> =>
  chances.length > 0
    ? { buff_id_1: chances.map(([buff]) => buff.id), buff_ratio_1: chances.map(([, percent]) => percent) }
    : {}
