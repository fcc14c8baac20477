import { tables } from '@/core/app'
import type { Buff } from './buff'
import { Trigger } from './codes'
import { Constant } from './constant'
import type { Fighter } from './fighter'
import { goesOff } from './random'
import { Skill, SkillGroup } from './skill'
import { BATTLE_ROUND_END, BATTLE_ROUND_START, unitEvent } from './terms'

/** `etype`: when its buffs end early. */
const ENDS_ABOVE = 1
const ENDS_BELOW = 2

/** `timesType`: its firings are counted by rounds, not by waves. */
const BY_ROUND = 2

/** A skill that goes off by itself when something happens to its unit. */
export class PSkill {
  private readonly config
  private readonly skill: Skill
  private buff_list: Buff[] = []
  /** Firings in this wave or round. */
  private count = 0
  /** Casts or hits since the last firing. */
  private param_count = 0
  private isFiring = false

  constructor(
    private readonly owner: Fighter,
    skillId: number,
  ) {
    this.config = tables.passive_skill_stencil.get(skillId)!
    this.skill = new Skill(owner, skillId)
    const arena = owner.owner.events
    arena.on(BATTLE_ROUND_START, this.onRoundStart, this)
    arena.on(BATTLE_ROUND_END, () => this.on(Trigger.ROUND_ENDS), this)
    owner.events.on(unitEvent.REFRESH_HP, this.onHealth, this)
    owner.events.on(unitEvent.PLAYER_ATTACK, () => this.countTo(Trigger.EACH_NTH_CAST), this)
    owner.events.on(unitEvent.PLAYER_HURT, this.onHurt, this)
    owner.events.on(unitEvent.PLAYER_DEATH, () => this.on(Trigger.DYING), this)
    owner.events.on(unitEvent.KILL_TARGET, () => this.on(Trigger.KILLING), this)
  }

  /** A wave is won. */
  reset() {
    this.onEnd()
    this.count = 0
    this.param_count = 0
  }

  release() {
    this.owner.owner.events.targetOff(this)
    this.owner.events.targetOff(this)
  }

  private onEnd() {
    for (const buff of this.buff_list.splice(0)) buff.end()
  }

  private on(trigger: Trigger) {
    if (this.config.stype === trigger) this.attack()
  }

  private countTo(trigger: Trigger) {
    if (this.config.stype !== trigger || ++this.param_count < this.config.params[0]) return
    this.param_count = 0
    this.attack()
  }

  private onRoundStart(round: number) {
    const isWaveStart = round === 1
    if (isWaveStart || this.config.timesType === BY_ROUND) this.count = 0
    if (!isWaveStart) return
    this.on(Trigger.WAVE_STARTS)
    this.onHealth(this.owner.hp)
  }

  private onHealth(hp: number) {
    const { etype, params } = this.config
    const share = hp / this.owner.maxHP
    const threshold = params[0] / Constant.GAME_BASE
    if (share < threshold) this.on(Trigger.HEALTH_BELOW)
    if (share > threshold) this.on(Trigger.HEALTH_ABOVE)
    if ((etype === ENDS_ABOVE && share > threshold) || (etype === ENDS_BELOW && share < threshold))
      this.onEnd()
  }

  /** It may answer whoever struck, but not the answer to its own: two such units would never end. */
  private onHurt(attacker: Fighter | null) {
    if (this.isFiring) return
    if (this.config.stype === Trigger.EACH_NTH_HIT) this.skill._targets = attacker ? [attacker] : []
    this.countTo(Trigger.EACH_NTH_HIT)
  }

  private attack() {
    const { times, rate, stype, params } = this.config
    if (this.count >= times || !goesOff(this.owner.owner.random, rate)) return
    this.count++
    this.isFiring = true
    if (stype === Trigger.KILLING) this.castAfterKill(params[0], params[1])
    else this.buff_list.push(...this.skill.TriggerBuff(this.skill.getTargets()))
    this.isFiring = false
  }

  /** One more blow within the running action; skills that can't be cast only hand out their buffs. */
  private castAfterKill(skillId: number, weaponId: number) {
    const skill = this.owner.CreateSkill(skillId, weaponId)
    const { group } = skill.config
    if (group === SkillGroup.ORDINARY || group === SkillGroup.COSTLY) this.owner.addWaitSkill(skill)
    else skill.TriggerBuff(skill.getTargets())
  }
}
