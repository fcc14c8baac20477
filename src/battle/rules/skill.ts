import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { applyBuff, type Buff } from './buff'
import { Side } from './codes'
import { Constant } from './constant'
import { hitOf } from './damage'
import type { Fighter } from './fighter'
import { below } from './random'
import { select } from './selectors'
import { TEAM_TYPE } from './terms'

export type SkillRow = TableRecord<'skill_stencil'>

/** `group` of a skill. Other groups than the ordinary one cost anger. */
export const SkillGroup = { ORDINARY: 1, COSTLY: 2, PASSIVE: 3 } as const

/** `skillType` of a skill that sends projectiles. */
export const PROJECTILE = 1

/** A skill of a unit: whom it is aimed at, what it does to them, what it gives and costs. */
export class Skill {
  readonly config: SkillRow
  /** The targets of the last choice. */
  _targets: Fighter[] = []
  /** Its casts give no anger. */
  disableAnger = false

  constructor(
    readonly owner: Fighter,
    skillId: number,
    readonly weapon = 0,
  ) {
    const config = tables.skill_stencil.get(skillId)
    if (!config) throw new Error(`There is no skill ${skillId}`)
    this.config = config
  }

  getTargets() {
    const { actionType, selectorType, count } = this.config
    this._targets = this.selectorTargets(actionType, selectorType, count)
    return this._targets
  }

  selectorTargets(kind: number, selectorId: number, count: number) {
    const { owner } = this
    if (kind === Side.SELF) return [owner]
    if (kind === Side.LAST_TARGETS) return this._targets
    if (kind !== Side.ENEMIES && kind !== Side.ALLIES) return []
    const { team1, team2 } = owner.owner
    const team = owner.isOf(TEAM_TYPE.LEFT) === (kind === Side.ENEMIES) ? team2 : team1
    const living = [...team.values()].filter(unit => !unit.isDeath)
    return select(selectorId, owner, living, count)
  }

  /** The cast begins. */
  payAnger() {
    if (this.config.group !== SkillGroup.ORDINARY) this.owner.anger -= Constant.ANGER_FULL
  }

  /** How many share one hit: a projectile of its own hits each target whole. */
  splitOf({ length }: Fighter[]) {
    const { skillType, effectNum } = this.config
    return skillType === PROJECTILE && !effectNum ? 1 : length
  }

  /** Hits all targets at once, for battles that nobody watches. */
  strike(targets: Fighter[]) {
    const split = this.splitOf(targets)
    const total = targets.reduce((sum, target) => sum + this.execTargetAction(target, split), 0)
    // Some strike back and kill; what flies lands all the same.
    if (!this.owner.isDeath || this.config.skillType === PROJECTILE) this.on_skill_end(targets, total)
  }

  /** Strikes one of `split` targets and gives the damage. */
  execTargetAction(target: Fighter, split = 1) {
    if (!target.isValid) return 0
    const hit = this.hitOn(target, split)
    if (!hit) return 0
    target.hurt(this.owner, hit.damage, hit.type, this.config.id)
    target.anger += Constant.STRUCK_ADD_ANGER
    return hit.damage
  }

  /** Null for no hit at all. */
  protected hitOn(target: Fighter, split: number) {
    return hitOf(this.config, this.owner, target, split, this.owner.owner.random)
  }

  on_skill_end(targets: Fighter[], totalDamage: number) {
    if (this.config.group === SkillGroup.ORDINARY && !this.disableAnger) {
      this.owner.anger += Constant.HIT_ADD_ANGER
    }
    this.TriggerBuff(targets, totalDamage)
  }

  /** Hands out the skill's buffs, each by its own chance, and gives the new ones. */
  TriggerBuff(targets: Fighter[], totalDamage = 0): Buff[] {
    const { buffId1, buffRatio1 } = this.config
    return buffId1.flatMap((id, k) => {
      if (below(this.owner.owner.random, 100) >= buffRatio1[k]) return []
      const row = tables.buff_stencil.get(id)
      if (!row) return []
      const { selectTargetType, selectorType, selectCount } = row
      const receivers =
        selectTargetType === Side.LAST_TARGETS
          ? targets
          : this.selectorTargets(selectTargetType, selectorType, selectCount)
      return receivers.flatMap(unit => applyBuff(row, unit, this.owner, totalDamage) ?? [])
    })
  }
}
