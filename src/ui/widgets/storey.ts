import { Component } from '@/engine/component'
import { RESIZE, screen } from '@/engine/screen'

/** A share of the height that bars leave free. Its parent fills that height. */
export class Storey extends Component {
  /** Bars of the city. */
  bars = 212
  /** Above the first storey, and how much of a tall phone's extra height goes there. */
  top = 0
  sky = 0
  from = 0
  to = 1

  override onEnable() {
    screen.on(RESIZE, this.align, this)
    this.align()
  }

  override onDisable() {
    screen.off(RESIZE, this.align, this)
  }

  private align() {
    const { node, bars, from, to } = this
    const whole = screen.height - bars
    const top = this.top + this.sky * Math.max(0, screen.height - screen.designHeight)
    const free = whole - top
    node.height = free * (to - from)
    node.y = whole / 2 - top - free * from - node.height / 2
  }
}
