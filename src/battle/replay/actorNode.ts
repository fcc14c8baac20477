import { tables } from '@/core/app'
import { logger } from '@/core/logger'
import type { EventId } from '@/engine/events'
import { clamp } from '@/engine/math'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import { dressCar } from '@/ui/figures/car'
import {
  type ActionBuffAddOrRemoveData,
  type ActionBuffEffect,
  type ActionData,
  type ActionHpData,
  type ActionShieldData,
  ActionType,
  type Character,
} from '../battleResult'
import { type Ground, playEffect } from '../field/ground'
import { getNumberString } from '../numberText'
import { BuffKind, MonsterType } from '../rules/codes'
import { Constant } from '../rules/constant'
import { DAMAGE_TYPE, splitHit } from '../rules/damage'
import { UnitFigure } from '../units/unitFigure'
import { ReplayEvent } from './replayEvent'
import { isLarge, isVehicle, modelOf, rowOf } from './units'

/** The effects of these play once. */
const MOMENTARY = [BuffKind.HEALTH, BuffKind.ANGER]
/** From a giant's crown to the free air before his face, in parts of his height. */
const BESIDE = { x: 0.4, y: 0.28 }
const BELOW = 66
/** How much larger than others' a giant's losses are shown. */
const LOSSES = 1.7

/** A unit that does and suffers what a record says. It computes nothing of the fight. */
export class ActorNode extends UnitFigure {
  declare ground: Ground & { node: Node }
  character!: Character
  /** The top of the screen tells its health, and hits are read beside its head. */
  isGiant = false
  private health = 0
  private rage = 0
  private readonly shields = new Map<number, number>()
  /** Looping effects of buffs by the buffs' ids. */
  private readonly buffEffects = new Map<number, number>()
  /** Rows of its buffs by the buffs' ids. One that begins anew ends first, so each stays a frame longer. */
  private readonly buffRows = new Map<number, number>()

  initialization(character: Character) {
    this.character = character
    this.side = character.tid === 1 ? 1 : 2
    this.health = clamp(character.ch, 0, character.hm)
    this.rage = character.ca
    const type = rowOf(character)?.type ?? MonsterType.DOUBLE
    if (isVehicle(character)) {
      this.node.opacity = 0
      this.showShadow(390, 56)
    } else {
      this.showShadow(isLarge(character) ? 170 : 90)
      if (this.side === 1 || type === MonsterType.DOUBLE) this.addAura()
    }
    this.showModel(modelOf(character), () => this.onSpineLoad())
  }

  get pid() {
    return this.character.pid
  }

  override getHeadPoint() {
    const head = super.getHeadPoint()
    if (!this.isGiant) return head
    const height = head.y - this.node.worldPosition.y
    return { x: head.x - BESIDE.x * height, y: head.y - BESIDE.y * height }
  }

  get maxHp() {
    return this.character.hm
  }

  get isDeath() {
    return this.health <= 0
  }

  get hasMaxAnger() {
    return this.rage >= Constant.ANGER_FULL
  }

  get shieldVal() {
    let sum = 0
    for (const value of this.shields.values()) sum += value
    return sum
  }

  get hp() {
    return this.health
  }

  set hp(value: number) {
    const wasAlive = !this.isDeath
    this.health = clamp(value, 0, this.maxHp)
    this.refresh_headbar()
    if (wasAlive && this.isDeath) this.die()
  }

  get anger() {
    return this.rage
  }

  set anger(value: number) {
    this.rage = value
    this.refresh_headbar()
    this.tell(ReplayEvent.REFRESH_ANGER)
  }

  private tell(event: EventId<[side: number]>) {
    this.ground.node.emit(event, this.character.tid)
  }

  // ---- what it looks like

  private onSpineLoad() {
    const { character, skin } = this
    if (!isVehicle(character)) {
      this.showHeadBar()
      const { hpProgressBar, angerProgressBar } = this.headBar!
      const hasAnger = this.side === 1 || rowOf(character)?.type !== MonsterType.ORDINARY
      hpProgressBar.node.active = !this.isGiant
      angerProgressBar.node.active = hasAnger && !this.isGiant
      if (this.isGiant) {
        this.showBuffsBelow()
        this.headBar!.enlargeAmounts(LOSSES)
      }
      this.refresh_headbar()
    } else if (skin) {
      dressCar(skin, tables.car.get(character.cid)!, character.firmware)
    }
    // It may have fallen before it could be seen.
    if (this.hasFallen) this.lieDown()
    else this.Ready()
  }

  /** A giant's buffs lie at his feet, where there is nothing else to read. */
  private showBuffsBelow() {
    this.update()
    const { x, y } = this.node.worldPosition
    this.headBar!.buff_icons.worldPosition = { x, y: y - BELOW }
  }

  /** Stands with the weapon that suits its anger. */
  Ready() {
    if (this.hasFallen) return
    const { pw, sw } = this.character
    if (!isVehicle(this.character)) this.setWeapon(this.hasMaxAnger ? sw : pw)
    this.rest()
  }

  /** Vehicles drive up for their own actions only. */
  appear(isShown: boolean) {
    tween(this.node)
      .to(0.15, { opacity: isShown ? 255 : 0 })
      .start()
  }

  private refresh_headbar() {
    this.showHealth(this.health, this.shieldVal, this.maxHp)
    this.showAnger(this.rage, Constant.ANGER_FULL)
  }

  private die() {
    this.buffEffects.clear()
    this.hideBuffs()
    this.lieDown()
  }

  private lieDown() {
    this.fall()
    this.skin?.setLookAnim(true)
  }

  // ---- what happens to it

  /** `skillId` comes with the hits of a skill. */
  exec_action(action: ActionData, skillId = 0) {
    if (action.pid !== this.pid) {
      logger.error('执行buff 异常')
      return
    }
    switch (action.at) {
      case ActionType.HP:
        return this.exec_hp_action(action, skillId)
      case ActionType.ANGER:
        this.anger = action.anger
        return
      case ActionType.BUFF:
        return this.exec_buff_add_or_remove_action(action)
      case ActionType.BUFF_EFFECT:
        return this.exec_buff_effect_action(action)
      case ActionType.SHIELD:
        return this.exec_shield_action(action)
    }
  }

  private exec_hp_action({ nhp, shp, e, ta, typ }: ActionHpData, skillId: number) {
    this.hp -= nhp
    if (ta !== undefined && e !== 3) this.anger = ta
    this.tell(ReplayEvent.REFRESH_HP)
    let type = skillId > 0 ? DAMAGE_TYPE.SKILL : DAMAGE_TYPE.BUFF
    if (e === 2) type |= DAMAGE_TYPE.CIRE
    if (typ === 2) type |= DAMAGE_TYPE.TRUE_DAMAGE
    const total = nhp + shp
    const hurtEffect = tables.skill_stencil.get(skillId)?.hurtEffect
    if (hurtEffect) playEffect(this.ground, this.node.worldPosition, hurtEffect)
    if (total === 0) this.miss()
    else if (skillId) this.showParts(total, type, skillId)
    else this.headBar?.damage_tips(getNumberString(total), type)
  }

  /** A hit is felt and read in the parts in which its skill lands. */
  private showParts(total: number, type: number, skillId: number) {
    for (const { seconds, amount } of splitHit(total, skillId)) {
      if (Number.isNaN(seconds + amount)) {
        logger.error('伤害参数异常 技能id: ', skillId)
        return
      }
      this.scheduleOnce(() => {
        this.HurtEffect()
        this.headBar?.damage_tips(getNumberString(Math.floor(amount)), type)
      }, seconds)
    }
  }

  private miss() {
    this.headBar?.damage_tips('miss', DAMAGE_TYPE.MISS)
  }

  private exec_buff_add_or_remove_action({ t, bi, bis = [] }: ActionBuffAddOrRemoveData) {
    if (t === 1 && bi) this.addBuff(bi.cid, bi.sid)
    if (t !== 2) return
    for (const id of bis) {
      this.hideBuff(id)
      const effect = this.buffEffects.get(id)
      if (effect) this.del_effect(effect)
      this.buffEffects.delete(id)
      this.scheduleOnce(() => this.buffRows.delete(id))
    }
  }

  private addBuff(rowId: number, id: number) {
    const row = tables.buff_stencil.get(rowId)
    if (!row || this.hasFallen) return
    // Nobody has to read again what still holds.
    const isSilent = [...this.buffRows.values()].includes(rowId)
    this.buffRows.set(id, rowId)
    this.showBuff(id, row, { isSilent, colour: row.colorid })
    if (!row.buffEffect) return
    const loops = !MOMENTARY.includes(row.actionType)
    const effect = this.add_effect(row.buffEffect, loops)
    if (loops) this.buffEffects.set(id, effect)
  }

  private exec_buff_effect_action({ ed: { e, v, d } }: ActionBuffEffect) {
    if (e === 1) {
      this.hp += v
      if (v > 0) this.headBar?.cure_tips(getNumberString(v))
      else if (v === 0) this.miss()
      else this.headBar?.damage_tips(String(v), DAMAGE_TYPE.SKILL)
    }
    if (e === 2) this.anger = v
    if (d === 1) this.hp = 0
    this.tell(ReplayEvent.REFRESH_HP)
  }

  private exec_shield_action({ typ, shield_id, shp, max_hp }: ActionShieldData) {
    if (typ === 1) this.shields.set(shield_id, max_hp)
    if (typ === 2) this.shields.delete(shield_id)
    if (typ === 3) this.shields.set(shield_id, shp)
    this.refresh_headbar()
  }
}
