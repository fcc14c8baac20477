import { CastSkill, centerOf } from './castSkill'

/** Strikes its targets itself, at the hit of its cast. */
export class TargetSkill extends CastSkill {
  async attack() {
    const targets = this.getTargets()
    if (!targets.length) return
    await this.redayState()
    await this.moveTarget(targets)
    const left = await this.castAction()
    this.playTargetEffects(targets)
    let total = 0
    for (const target of targets) total += this.execTargetAction(target, targets.length)
    // Some strike back and kill.
    if (this.owner.isDeath) return
    await this.playOut(left)
    this.on_skill_end(targets, total)
  }

  private playTargetEffects(targets: ReturnType<TargetSkill['getTargets']>) {
    const { effectNum, targetEffect } = this.config
    const points = effectNum ? [centerOf(targets)] : targets.map(({ node }) => node.worldPosition)
    for (const point of points) {
      this.owner.owner.playEffect(point, targetEffect, { flip: this.owner.skin?.flipX })
    }
  }
}
