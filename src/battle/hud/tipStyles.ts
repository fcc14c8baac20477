import { DAMAGE_TYPE } from '../rules/damage'

const { MISS, SKILL, BUFF, CIRE, TRUE_DAMAGE, SHIELD_DAMAGE, CLICK } = DAMAGE_TYPE

type Growth = [scale: number, seconds: number][]

/** A text swells beyond its size before it settles. */
export const pop = (peak: number, size: number): Growth => [
  [peak, 0.15],
  [size, 0.15],
]

/** How amounts float over a unit, with the kinds of hit that each style shows. */
export const damageStyles = [
  {
    name: 'NormalDamageTips',
    font: 'damage',
    size: 0.9,
    growth: pop(3, 1),
    types: [MISS, SKILL, BUFF, BUFF | SKILL],
  },
  {
    name: 'TrueNormalDamageTips',
    font: 'true',
    size: 0.9,
    growth: pop(3, 1),
    types: [TRUE_DAMAGE, TRUE_DAMAGE | SKILL, TRUE_DAMAGE | BUFF],
  },
  {
    name: 'ShieldDamageTips',
    font: 'shield',
    size: 0.9,
    growth: pop(3, 1),
    types: [
      SHIELD_DAMAGE,
      SHIELD_DAMAGE | SKILL,
      SHIELD_DAMAGE | CIRE | SKILL,
      SHIELD_DAMAGE | TRUE_DAMAGE | SKILL,
      SHIELD_DAMAGE | TRUE_DAMAGE | CIRE | SKILL,
    ],
  },
  {
    name: 'ClickDamageTips',
    font: 'click',
    size: 1,
    growth: [[1, 0.3]] as Growth,
    types: [CLICK],
    // Shots come faster than blows, so their amounts float beside those.
    interval: 0.1,
    x: 60,
    y: 6,
  },
  {
    name: 'CireDamageTips',
    font: 'crit',
    size: 0.5,
    growth: pop(4, 2),
    types: [CIRE, CIRE | SKILL],
  },
  {
    name: 'TrueCireDamageTips',
    font: 'true-crit',
    size: 0.5,
    growth: pop(4, 2),
    types: [TRUE_DAMAGE | CIRE, TRUE_DAMAGE | CIRE | SKILL],
  },
]
