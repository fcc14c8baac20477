/*
 * Raises the `burnThreshold` of the `Dissolve` on its node by 0.01 per update and disables itself
 * once the sum passes 1, after about a hundred updates.
 */
import { logger } from '@/core/logger'
import { Component } from '@/engine/component'
import { Dissolve } from '@/engine/pictures/dissolve'

/** Its figure burns away, a little each frame. */
export class test extends Component {
  static requires = [Dissolve]
  private threshold = 0

  override update() {
    this.threshold += 0.01
    if (this.threshold <= 1) {
      this.getComponent(Dissolve)!.burnThreshold = this.threshold
    } else {
      logger.error('==========')
      this.enabled = false
    }
  }
}
