/*
 * Listening makes the node a target for touches, and as `preventSwallow` stays false, the search
 * for further nodes ends here.
 */
import { Component } from '../component'
import { TOUCH_START, type Touch } from '../touch'

/** Keeps touches from everything below the node. */
export class BlockInput extends Component {
  override onEnable() {
    this.node.on(TOUCH_START, this.take, this)
  }

  override onDisable() {
    this.node.off(TOUCH_START, this.take, this)
  }

  private take(touch: Touch) {
    // Parents don't hear of the start either.
    touch.propagationStopped = true
  }
}
