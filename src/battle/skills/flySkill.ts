import { tables } from '@/core/app'
import type { Point } from '@/engine/math'
import { flightOf, fly } from '../effects/projectile'
import { TEAM_TYPE } from '../rules/terms'
import type { Controller } from '../units/controller'
import { CastSkill, centerOf } from './castSkill'

/** One cast: its projectiles may land after the caster went home. */
interface Volley {
  targets: Controller[]
  inFlight: number
  damage: number
}

/** Sends projectiles that strike where they land. */
export class FlySkill extends CastSkill {
  async attack() {
    const targets = this.getTargets()
    if (!targets.length) return
    await this.moveTarget(targets)
    const left = await this.castAction()
    const groups = this.config.effectNum ? [targets] : targets.map(target => [target])
    const volley = { targets, inFlight: groups.length, damage: 0 }
    for (const group of groups) this.playAttackEffect(centerOf(group), group, volley)
    await this.playOut(left)
  }

  private playAttackEffect(end: Point, group: Controller[], volley: Volley) {
    const { owner, config } = this
    const flight = flightOf(tables.effect_stencil.get(config.attackEffect)?.name ?? '')
    if (!flight) return
    const battle = owner.owner
    battle.playEffect(owner.getFirePoint(), config.attackEffect, {
      flip: owner.isOf(TEAM_TYPE.RIGHT),
      loop: true,
      onShown: node =>
        fly(node, flight, end, () => {
          const landing = node.worldPosition
          node.destroy()
          battle.playEffect(landing, config.targetEffect)
          for (const unit of group) volley.damage += this.execTargetAction(unit, group.length)
          if (--volley.inFlight === 0) this.on_skill_end(volley.targets, volley.damage)
        }),
    })
  }
}
