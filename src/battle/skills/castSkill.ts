import { Skill } from '../rules/skill'
import type { Controller } from '../units/controller'
import { Cast } from './cast'

/** A skill that is cast on the screen. */
export abstract class CastSkill extends Skill {
  declare readonly owner: Controller
  protected readonly cast: Cast

  constructor(owner: Controller, skillId: number, weaponId: number) {
    super(owner, skillId, weaponId)
    this.cast = new Cast(owner.figure, this.config)
  }

  /** Ends when the unit may go home. */
  abstract attack(): Promise<void>

  override getTargets() {
    return super.getTargets() as Controller[]
  }

  /** Takes its weapon in the hand. */
  Ready() {
    if (this.weapon) this.owner.figure.setWeapon(this.weapon)
    this.owner.figure.rest()
  }

  protected approach(targets: Controller[]) {
    return this.cast.approach(targets.map(({ figure }) => figure))
  }

  /** Plays the cast up to its hit and gives the seconds of it that are left. */
  protected castAction() {
    this.payAnger()
    return this.cast.play()
  }

  /** Waits until the cast has played to its end. */
  protected playOut(seconds: number) {
    return this.owner.figure.asyncUtil.deleyTime(Math.floor(1000 * seconds))
  }
}
