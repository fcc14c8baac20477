import { CastSkill } from './castSkill'

/** Strikes its targets itself, at the hit of its cast. */
export class TargetSkill extends CastSkill {
  async attack() {
    const targets = this.getTargets()
    if (!targets.length) return
    await this.cast.pose()
    await this.approach(targets)
    const left = await this.castAction()
    const split = this.splitOf(targets)
    let total = 0
    this.cast.strike(targets, group => {
      for (const target of group) total += this.execTargetAction(target, split)
    })
    // Some strike back and kill.
    if (this.owner.isDeath) return
    await this.playOut(left)
    this.on_skill_end(targets, total)
  }
}
