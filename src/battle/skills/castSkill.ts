import type { Point } from '@/engine/math'
import { ACTION_STATE } from '@/ui/figures/skin'
import { EffectLayer, showEffect } from '../effects/effects'
import { Skill } from '../rules/skill'
import { TEAM_TYPE } from '../rules/terms'
import type { Controller } from '../units/controller'

/** The caster stands a little nearer than whom it strikes, and so in front. */
const NEARER = 10

/** The middle between units. */
export function centerOf(units: Controller[]): Point {
  const points = units.map(({ node }) => node.worldPosition)
  const mean = (key: keyof Point) => points.reduce((sum, point) => sum + point[key], 0) / points.length
  return { x: mean('x'), y: mean('y') }
}

/** A skill as it is performed on the screen. */
export abstract class CastSkill extends Skill {
  declare readonly owner: Controller

  /** Ends when the unit may go home. */
  abstract attack(): Promise<void>

  override getTargets() {
    return super.getTargets() as Controller[]
  }

  /** Takes its weapon in the hand. */
  Ready() {
    if (this.weapon) this.owner.setWeapon(this.weapon)
    this.owner.rest()
  }

  /** A pose that announces the blow. */
  protected async redayState() {
    const pose = this.config.readyState && this.owner.skin?.play(this.config.readyState)
    if (pose) await this.owner.moment(pose)
  }

  /** Goes up to its target, or to where it strikes at several. */
  protected async moveTarget(targets: Controller[]) {
    const { attackRange } = this.config
    const { owner } = this
    if (!attackRange) return
    const { x, y } = this.strikingPoint(targets, attackRange)
    owner.Move({ x, y: y - NEARER }, { turn: false, run: false, seconds: 0.2 })
    await owner.asyncUtil.check(() => !owner.isMoving)
  }

  /** Plays the cast up to its hit and gives the seconds of it that are left. */
  protected async castAction() {
    const { owner, config } = this
    this.payAnger()
    if (config.speak && config.speak.key !== '0') owner.tlak(config.speak)
    this.playCastEffect()
    const cast = owner.skin?.play(config.actionState)
    if (!cast) return 0
    owner.skin!.addAnimation(ACTION_STATE.IDEL, true, 0)
    return owner.moment(cast)
  }

  /** Waits until the cast has played to its end. */
  protected playOut(seconds: number) {
    return this.owner.asyncUtil.deleyTime(Math.floor(1000 * seconds))
  }

  private strikingPoint(targets: Controller[], range: number) {
    if (targets.length === 1) return targets[0].getRightPos(range)
    if (range < 0) return centerOf(targets)
    const { attack_point_01, attack_point_02 } = this.owner.owner
    return (this.owner.isOf(TEAM_TYPE.LEFT) ? attack_point_01 : attack_point_02).worldPosition
  }

  private playCastEffect() {
    const { owner } = this
    showEffect(this.config.castEffect, false, (node, { top }) => {
      if (!owner.isValid || !owner.skin) return false
      const battle = owner.owner
      if (top === EffectLayer.TOP) {
        battle.effect_draw.addChild(node)
        node.worldPosition = owner.skin.node.worldPosition
        if (owner.skin.flipX) node.scaleX *= -1
        return true
      }
      const castPoint = owner.skin.flipX ? battle.castPoint02 : battle.castPoint01
      const place = top === EffectLayer.CAST_POINT ? castPoint : owner.skin.node
      place.addChild(node)
      node.setPosition(0, 0)
      return true
    })
  }
}
