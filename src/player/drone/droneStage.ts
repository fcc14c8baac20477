/*
 * Shows a drone model that idles in a loop once loaded and, when cheered, attacks once before
 * idling again.
 */
import { Stage } from '@/ui/figures/stage'

/** The drone above its podium. */
export class DroneStage extends Stage {
  show(model: string) {
    this.figure.onDone = () => this.skeleton?.setAnimation('idle01', true)
    this.figure.Url = `model/${model}`
  }

  override cheer() {
    this.skeleton?.setAnimation('attack01')
    this.skeleton?.addAnimation('idle01', true)
    super.cheer()
  }
}
