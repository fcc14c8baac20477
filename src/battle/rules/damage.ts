import { tables } from '@/core/app'
import { Attribute } from '@/player/attributes'
import { Constant, LEAST_HIT } from './constant'
import type { Fighter } from './fighter'
import type { Random } from './random'
import type { SkillRow } from './skill'

const { GAME_BASE } = Constant

/** Bits that say what a hit is. */
export enum DAMAGE_TYPE {
  MISS = 0,
  SKILL = 1,
  BUFF = 2,
  CIRE = 4,
  /** Armour did not count. */
  TRUE_DAMAGE = 8,
  /** What shields absorbed. */
  SHIELD_DAMAGE = 16,
  /** A shot of the drone. */
  CLICK = 32,
}

interface Mode {
  /** The skill's own ratio counts. */
  byRatio: boolean
  ignoresArmor?: boolean
  /** All targets share one hit. */
  isShared?: boolean
}

const ORDINARY: Mode = { byRatio: true }
/** By `attackType`; those that are not listed are ordinary, those without a mode hurt nobody. */
const modes: Record<number, Mode | null> = {
  1: { byRatio: false },
  3: null,
  5: { byRatio: true, ignoresArmor: true },
  6: { byRatio: true, ignoresArmor: true },
  7: { byRatio: true, isShared: true },
  8: { byRatio: true, isShared: true },
  9: null,
}

/** What armour leaves of an attack. */
export const throughArmor = (attacker: Fighter, target: Fighter) =>
  attacker.getAttibuteValue(Attribute.ATTACK) -
  target.getAttibuteValue(Attribute.ARMOR) *
    (1 - attacker.getAttibuteValue(Attribute.BREAK_ARMOR_RATE) / GAME_BASE)

/** The damage of one hit that lands on one of `split` targets, or null for a skill that hurts nobody. */
export function hitOf(skill: SkillRow, attacker: Fighter, target: Fighter, split: number, random: Random) {
  const mode = skill.attackType in modes ? modes[skill.attackType] : ORDINARY
  if (!mode) return null
  const attack = attacker.getAttibuteValue(Attribute.ATTACK)
  let type = DAMAGE_TYPE.SKILL | (mode.ignoresArmor ? DAMAGE_TYPE.TRUE_DAMAGE : 0)
  let ratio = mode.byRatio ? skill.hurtRatio : GAME_BASE
  if (skill.hurtRatioSwitch) ratio += attacker.getAttibuteValue(Attribute.DAMAGE_RATIO)
  if (mode.isShared) ratio /= split

  let damage = ((mode.ignoresArmor ? attack : throughArmor(attacker, target)) * ratio) / GAME_BASE
  if (random() * GAME_BASE <= attacker.getAttibuteValue(Attribute.CRIT)) {
    damage *= 1 + attacker.getAttibuteValue(Attribute.CRIT_FACTOR) / GAME_BASE
    type |= DAMAGE_TYPE.CIRE
  }
  damage *= 1 - target.getAttibuteValue(Attribute.INJURY_REDUCTION_RATE) / GAME_BASE
  damage *= 1 + attacker.getAttibuteValue(Attribute.HOLY_DAMAGE) / GAME_BASE
  return { damage: Math.max(damage, attack * LEAST_HIT), type }
}

/** When the parts of a skill's hit land. The last one takes what the others leave. */
export function splitHit(damage: number, skillId: number) {
  const times = tables.skill_stencil.get(skillId)?.intervalDamage ?? ['0']
  let left = damage
  return times.map((text, i) => {
    const [seconds, share] = text.split(':').map(Number)
    const amount = i === times.length - 1 ? left : Math.floor(damage * share)
    left -= amount
    return { seconds, amount }
  })
}
