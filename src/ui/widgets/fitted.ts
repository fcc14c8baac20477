import { Component } from '@/engine/component'
import { RESIZE, screen } from '@/engine/screen'

/** Its node depends on the size of the screen. */
export abstract class Fitted extends Component {
  override onEnable() {
    screen.on(RESIZE, this.align, this)
    this.align()
  }

  override onDisable() {
    screen.off(RESIZE, this.align, this)
  }

  protected abstract align(): void
}
