import { tables } from '@/core/app'
import { genOnlyId } from '@/core/ids'
import { logger } from '@/core/logger'
import type { EventTarget } from '@/engine/events'
import { clamp } from '@/engine/math'
import { Attribute, type AttributeData } from '@/player/attributes'
import type { Buff, BuffRow } from './buff'
import { Constant } from './constant'
import { DAMAGE_TYPE, splitHit } from './damage'
import { PSkill } from './passive'
import { Skill } from './skill'
import { type Arena, PlayerState, type TEAM_TYPE, unitEvent } from './terms'

interface SkillChoice {
  skill: Skill
  /** May it be cast now? */
  condition: () => boolean
}

/**
 * What a unit of a battle has, does and suffers. Whoever shows a battle, or writes it down, fills the hooks
 * at the end.
 */
export class Fighter {
  maxAnger: number = Constant.ANGER_FULL
  /** Slot of a partner, place of a monster. */
  LogicIndex = -1
  /** In order of application. */
  readonly buffs: Buff[] = []
  readonly PSkills: PSkill[] = []
  readonly skillList: SkillChoice[] = []
  /** Skills still to cast in the running action. */
  readonly waitSkill: Skill[] = []

  private readonly attrValues = new Map<Attribute, number>()
  private readonly attrTempValue = new Map<number, AttributeData>()
  private readonly stateTempValue = new Map<number, number>()
  private readonly shields = new Map<number, number>()
  private health = 0
  private rage = 0
  private hasFallen = false

  constructor(
    readonly owner: Arena,
    readonly events: EventTarget,
    readonly team: number,
  ) {}

  /** False once the unit has left the battle for good. */
  get isValid() {
    return true
  }

  isOf(side: TEAM_TYPE) {
    return (this.team & side) !== 0
  }

  // ---- attributes, states, shields

  setAttrValue(attribute: Attribute, value: number) {
    this.attrValues.set(attribute, value)
  }

  /** With or without what buffs add for a time. */
  getAttibuteValue(attribute: Attribute, withTemp = true) {
    let value = this.attrValues.get(attribute) ?? 0
    if (withTemp) for (const { key, val } of this.attrTempValue.values()) if (key === attribute) value += val
    return value
  }

  /** Adds to an attribute until the id is given back. */
  setTempAttibuteValue(key: Attribute, val: number) {
    const id = genOnlyId()
    this.attrTempValue.set(id, { key, val })
    return id
  }

  delTempAttibuteValue(id: number) {
    this.attrTempValue.delete(id)
  }

  setState(state: number) {
    const id = genOnlyId()
    this.stateTempValue.set(id, state)
    return id
  }

  delState(id: number) {
    this.stateTempValue.delete(id)
  }

  HasState(state: PlayerState) {
    for (const held of this.stateTempValue.values()) if (held === state) return true
    return false
  }

  addShield(amount: number) {
    const id = genOnlyId()
    this.shields.set(id, amount)
    this.onChangeShieldValue(id, amount)
    return id
  }

  delShield(id: number) {
    if (this.shields.delete(id)) this.onChangeShieldValue(id, null)
  }

  get shieldVal() {
    let sum = 0
    for (const amount of this.shields.values()) sum += amount
    return sum
  }

  /** The oldest shield gives way first. What is left of the damage comes back. */
  offsetShield(damage: number) {
    let left = damage
    for (const [id, amount] of this.shields) {
      const absorbed = Math.min(amount, left)
      this.shields.set(id, amount - absorbed)
      if (absorbed) this.onChangeShieldValue(id, amount - absorbed)
      left -= absorbed
      if (left <= 0) break
    }
    return left
  }

  // ---- health and anger

  get maxHP() {
    return this.getAttibuteValue(Attribute.HP)
  }

  get attackSpeed() {
    return this.getAttibuteValue(Attribute.SPEED)
  }

  get isDeath() {
    return this.health <= 0
  }

  get hp() {
    return this.health
  }

  set hp(value: number) {
    if (Number.isNaN(value)) {
      logger.error('异常值')
      return
    }
    const last = this.health
    this.health = clamp(value, 0, this.maxHP)
    if (this.health === last) return
    this.onChangeHPValue(last)
    this.events.emit(unitEvent.REFRESH_HP, this.health, last)
  }

  get anger() {
    return this.rage
  }

  set anger(value: number) {
    const last = this.rage
    this.rage = clamp(value, 0, this.maxAnger)
    if (this.rage === last) return
    this.onChangeAngerValue()
    this.events.emit(unitEvent.REFRESH_ANGER, this.rage, last)
  }

  get hasMaxAnger() {
    return this.rage >= this.maxAnger
  }

  /**
   * A skill's hit lands in the skill's own time and meets the shields. Buffs and the drone name no skill:
   * their damage counts at once and passes shields by.
   */
  hurt(attacker: Fighter | null, damage: number, type: number, skillId = 0) {
    if (!this.isValid || this.isDeath || this.HasState(PlayerState.PROHIBIT_WOUND)) return
    this.events.emit(unitEvent.PLAYER_HURT, attacker)
    // Whoever heard it may have struck back and killed.
    if (this.isDeath) return
    if (skillId) this.land(attacker, damage, type, skillId)
    else this.takeWhole(attacker, damage, type)
  }

  /** Past the shields. */
  protected takeWhole(attacker: Fighter | null, damage: number, type: number) {
    this.hp -= damage
    this.onDamage(attacker, damage, type)
    this.fallIfDead()
  }

  /** A skill's hit lands in parts. */
  protected land(attacker: Fighter | null, damage: number, type: number, skillId: number) {
    for (const { seconds, amount } of splitHit(damage, skillId)) {
      this.later(seconds, () => this.takePart(attacker, amount, type))
    }
  }

  cure(caster: Fighter, amount: number) {
    if (this.isDeath || this.HasState(PlayerState.PROHIBIT_CURE)) return
    this.hp += amount
    this.onCure(caster, amount)
  }

  protected takePart(attacker: Fighter | null, damage: number, type: number) {
    if (this.isDeath) return
    const left = this.offsetShield(damage)
    const absorbed = damage - left
    this.hp -= left
    if (absorbed > 0) this.onDamage(attacker, Math.floor(absorbed), type | DAMAGE_TYPE.SHIELD_DAMAGE)
    if (left >= 1) this.onDamage(attacker, Math.floor(left), type)
    if (this.fallIfDead() && attacker?.isValid && !attacker.isDeath) {
      attacker.events.emit(unitEvent.KILL_TARGET, this)
    }
  }

  private fallIfDead() {
    if (!this.isDeath || this.hasFallen) return false
    this.hasFallen = true
    this.onDeath()
    return true
  }

  // ---- skills

  SetSkill(skillId: number, weaponId: number, condition = () => true) {
    const skill = this.CreateSkill(skillId, weaponId)
    this.skillList.push({ skill, condition })
    return skill
  }

  SetPSkill(skillId: number) {
    const isThere = tables.skill_stencil.get(skillId) && tables.passive_skill_stencil.get(skillId)
    if (isThere) this.PSkills.push(new PSkill(this, skillId))
  }

  /** The first skill that may be cast now. */
  get nextSkill() {
    return this.skillList.find(({ condition }) => condition())?.skill ?? null
  }

  /** Its turn begins, in every kind of battle: what the action will cast. Passive skills may add to it while it runs. */
  updateWaitSkills() {
    this.waitSkill.length = 0
    const { nextSkill } = this
    if (nextSkill) this.waitSkill.push(nextSkill)
  }

  addWaitSkill(skill: Skill) {
    this.waitSkill.push(skill)
  }

  resetPSkills() {
    for (const skill of this.PSkills) skill.reset()
  }

  clearPSkills() {
    for (const skill of this.PSkills.splice(0)) skill.release()
  }

  clearBuffs() {
    for (const buff of [...this.buffs]) buff.end()
  }

  // ---- hooks

  /** Calls back after so many seconds; a battle without a clock goes on at once. */
  protected later(_seconds: number, callback: () => void) {
    callback()
  }

  /** A skill that this unit can cast. */
  CreateSkill(skillId: number, weaponId: number) {
    return new Skill(this, skillId, weaponId)
  }

  /** Whether a buff that was meant for it never takes hold. */
  shakesOff(_row: BuffRow) {
    return false
  }

  /** Before anybody answers to it. */
  onChangeHPValue(_last: number) {}
  onChangeAngerValue() {}
  /** What is left of one shield, null when it is gone. */
  onChangeShieldValue(_id: number, _left: number | null) {}
  onDamage(_attacker: Fighter | null, _amount: number, _type: number) {}
  onCure(_caster: Fighter, _amount: number) {}
  /** A buff acts. It is on top of others when the unit has more of the same row. */
  onTiggerBuff(_id: number, _row: BuffRow, _isTop: boolean) {}
  onRemoveBuff(_id: number) {}
  /** Gives an id for `del_effect`; only looping effects need to be ended. */
  add_effect(_effectId: number, _loop: boolean) {
    return 0
  }

  del_effect(_id: number) {}

  /** Its passive skills and buffs end, but those that wait for the death still hear of it. */
  onDeath() {
    this.events.emit(unitEvent.PLAYER_DEATH)
    this.clearPSkills()
    this.clearBuffs()
  }
}
