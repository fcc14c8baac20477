import { tables } from '@/core/app'
import type { Point } from '@/engine/math'
import { ACTION_STATE } from '@/ui/figures/skin'
import { EffectLayer, showEffect } from '../effects/effects'
import { flightOf, fly } from '../effects/projectile'
import { playEffect } from '../field/ground'
import { PROJECTILE, type SkillRow } from '../rules/skill'
import type { UnitFigure } from '../units/unitFigure'

/** The caster stands a little nearer than whom it strikes, and so in front; a giant behind, or he would hide him. */
const NEARER = 10

/** How a skill is seen, step by step. What it does to its targets is up to the caller. */
export class Cast {
  constructor(
    readonly actor: UnitFigure,
    readonly row: SkillRow,
  ) {}

  /** A pose that announces the blow. */
  async pose() {
    const pose = this.row.readyState && this.actor.skin?.play(this.row.readyState)
    if (pose) await this.actor.moment(pose)
  }

  /** Goes up to its target, or to where it strikes at several. */
  async approach(targets: UnitFigure[], seconds = 0.2) {
    const { actor } = this
    const isForItself = targets.length === 1 && targets[0] === actor
    if (!this.row.attackRange || isForItself) return
    const { x, y } = this.strikingPoint(targets)
    const isGiant = actor.node.scale > 1
    const line = isGiant ? Math.max(y, actor.BornPoint.y) + NEARER : y - NEARER
    actor.Move({ x, y: line }, { turn: false, run: false, seconds })
    await actor.asyncUtil.check(() => !actor.isMoving)
  }

  /** Plays up to the hit and gives the seconds of the animation that are left. */
  async play() {
    const { actor, row } = this
    if (row.speak && row.speak.key !== '0') actor.tlak(row.speak)
    this.playCastEffect()
    const cast = actor.skin?.play(row.actionState)
    if (!cast) return 0
    actor.skin!.addAnimation(ACTION_STATE.IDEL, true, 0)
    return actor.moment(cast)
  }

  /**
   * The hit is seen on each target, or once for all. `hit` gets those it strikes: at once, or when a projectile
   * lands, which may be after the caster went home.
   */
  strike<Target extends { figure: UnitFigure }>(targets: Target[], hit: (group: Target[]) => void) {
    const { actor, row } = this
    const { ground } = actor
    const flip = actor.side !== 1
    for (const group of row.effectNum ? [targets] : targets.map(target => [target])) {
      const end = this.centerOf(group.map(({ figure }) => figure))
      if (row.skillType !== PROJECTILE) {
        playEffect(ground, end, row.targetEffect, { flip })
        hit(group)
        continue
      }
      const flight = flightOf(tables.effect_stencil.get(row.attackEffect)?.name ?? '')
      if (!flight) {
        hit(group)
        continue
      }
      const onShown = (node: UnitFigure['node']) =>
        fly(node, flight, end, () => {
          const landing = node.worldPosition
          node.destroy()
          playEffect(ground, landing, row.targetEffect)
          hit(group)
        })
      // A hit that can't be seen still counts.
      const onMissing = () => hit(group)
      playEffect(ground, actor.getFirePoint(), row.attackEffect, { flip, loop: true, onShown, onMissing })
    }
  }

  /** The middle between figures; without any, the actor's own place. */
  private centerOf(figures: UnitFigure[]): Point {
    const points = (figures.length ? figures : [this.actor]).map(({ node }) => node.worldPosition)
    const mean = (key: keyof Point) => points.reduce((sum, point) => sum + point[key], 0) / points.length
    return { x: mean('x'), y: mean('y') }
  }

  private strikingPoint(targets: UnitFigure[]) {
    const { actor, row } = this
    const range = row.attackRange
    if (targets.length === 1) {
      const [target] = targets
      // Giants need more room, whoever of the two it is.
      return target.getRightPos(range * Math.max(actor.node.scale, target.node.scale))
    }
    if (range < 0) return this.centerOf(targets)
    const { attack_point_01, attack_point_02 } = actor.ground
    return (actor.side === 1 ? attack_point_01 : attack_point_02).worldPosition
  }

  private playCastEffect() {
    const { actor } = this
    showEffect(this.row.castEffect, false, (node, { top }) => {
      if (!actor.isValid || !actor.skin) return false
      const { ground, skin } = actor
      if (top === EffectLayer.TOP) {
        ground.effect_draw.addChild(node)
        node.worldPosition = skin.node.worldPosition
        if (skin.flipX) node.scaleX *= -1
        return true
      }
      const castPoint = skin.flipX ? ground.castPoint02 : ground.castPoint01
      const place = top === EffectLayer.CAST_POINT ? castPoint : skin.node
      place.addChild(node)
      node.setPosition(0, 0)
      return true
    })
  }
}
