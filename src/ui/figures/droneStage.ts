import { Stage } from './stage'

/** The drone above its podium. */
export class DroneStage extends Stage {
  /** A drone that stays goes on with what it does. */
  show(model: string) {
    const url = `model/${model}`
    if (this.figure.Url === url) return
    this.figure.onDone = () => this.skeleton?.setAnimation('idle01', true)
    this.figure.Url = url
  }

  override cheer() {
    this.skeleton?.setAnimation('attack01')
    this.skeleton?.addAnimation('idle01', true)
    super.cheer()
  }
}
