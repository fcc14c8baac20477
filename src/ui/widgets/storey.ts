import { screen } from '@/engine/screen'
import { Fitted } from './fitted'

/** A share of the height that bars leave free. Its parent fills that height. */
export class Storey extends Fitted {
  /** Bars of the city. */
  bars = 212
  /** Above the first storey, and how much of a tall phone's extra height goes there. */
  top = 0
  sky = 0
  from = 0
  to = 1

  protected align() {
    const { node, bars, from, to } = this
    const whole = screen.height - bars
    const top = this.top + this.sky * Math.max(0, screen.height - screen.designHeight)
    const free = whole - top
    node.height = free * (to - from)
    node.y = whole / 2 - top - free * from - node.height / 2
  }
}
