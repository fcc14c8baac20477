import { Constant } from '@/battle/rules/constant'
import type { Fighter } from '@/battle/rules/fighter'
import { Skill } from '@/battle/rules/skill'
import { clamp } from '@/engine/math'
import { Attribute } from '@/player/attributes'
import type { Combatant } from './combatant'

const { GAME_BASE } = Constant
const { HIT, DODGE, DMG_SHIELD_RESIST, DMG_MELEE_RESIST, DMG_RANGE_RESIST, DMG_ASSIST_RESIST } = Attribute

/** Against each job of the attacker, from 1. */
const RESISTANCES = [DMG_SHIELD_RESIST, DMG_MELEE_RESIST, DMG_RANGE_RESIST, DMG_ASSIST_RESIST]

/** At most so many hits miss, and so much damage is resisted. With more, fights would run out of rounds. */
const MOST_AVOIDED = 5000

/** A skill that may miss, and that hurts those less who are used to the job of its owner. */
export class Strike extends Skill {
  declare readonly owner: Combatant
  private readonly missed = new Set<Fighter>()

  override strike(targets: Fighter[]) {
    this.missed.clear()
    super.strike(targets)
  }

  protected override hitOn(target: Combatant, split: number) {
    const hit = super.hitOn(target, split)
    if (!hit || target.isDeath) return hit
    if (this.misses(target)) {
      this.missed.add(target)
      target.onMissed()
      return null
    }
    const resistance = target.getAttibuteValue(RESISTANCES[this.owner.job - 1])
    return { ...hit, damage: hit.damage * (1 - clamp(resistance, 0, MOST_AVOIDED) / GAME_BASE) }
  }

  private misses(target: Combatant) {
    const chance = target.getAttibuteValue(DODGE) - this.owner.getAttibuteValue(HIT) + GAME_BASE
    return chance > 0 && this.owner.owner.random() * GAME_BASE < Math.min(chance, MOST_AVOIDED)
  }

  /** Whoever was missed gets nothing that comes with the hit. */
  override on_skill_end(targets: Fighter[], totalDamage: number) {
    super.on_skill_end(
      targets.filter(target => !this.missed.has(target)),
      totalDamage,
    )
  }
}
