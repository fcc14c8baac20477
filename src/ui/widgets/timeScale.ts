import { Component } from '@/engine/component'
import { director, EVENT_TIME_SCALE_UPDATE } from '@/engine/director'
import { Skeleton } from '@/engine/skeleton/skeleton'

/** Says whether the skeleton of its node keeps its speed while the game runs faster. */
export class TimeScale extends Component {
  ignoreGTimeScale = true

  override onEnable() {
    director.on(EVENT_TIME_SCALE_UPDATE, this.apply, this)
    this.apply()
  }

  override onDisable() {
    director.off(EVENT_TIME_SCALE_UPDATE, this.apply, this)
  }

  private apply() {
    if (this.getComponent(Skeleton)) this.node.ignoreGTimeScale = this.ignoreGTimeScale
  }
}
