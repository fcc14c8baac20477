import { CastSkill } from './castSkill'

/** Sends projectiles that strike where they land. */
export class FlySkill extends CastSkill {
  async attack() {
    const targets = this.getTargets()
    if (!targets.length) return
    await this.approach(targets)
    const left = await this.castAction()
    let inFlight = this.config.effectNum ? 1 : targets.length
    const split = this.splitOf(targets)
    let total = 0
    this.cast.strike(targets, group => {
      for (const target of group) total += this.execTargetAction(target, split)
      // The caster may have gone home long ago.
      if (--inFlight === 0) this.on_skill_end(targets, total)
    })
    await this.playOut(left)
  }
}
