import { Component } from '@/engine/component'
import type { Point } from '@/engine/math'
import { Tween, tween } from '@/engine/tween'
import { whenSeen } from '../sight/whenSeen'

const ENTRANCE_TAG = 10021

/** From where a piece of a screen comes whenever it is shown. */
type EntranceWay = 'pop' | 'up' | 'down' | 'left' | 'right' | 'fade'

const WAY = { pop: [0, 0], fade: [0, 0], up: [0, -1], down: [0, 1], left: [1, 0], right: [-1, 0] } as const

/** Lets its node come in whenever the player gets to see it. */
export class Entrance extends Component {
  way: EntranceWay = 'pop'
  /** Seconds until it begins. */
  delay = 0
  distance = 60
  private place?: Point

  override onEnable() {
    this.place ??= this.node.position
    whenSeen(this, () => this.come(this.place!))
  }

  private come({ x, y }: Point) {
    const { node, way, delay, distance } = this
    Tween.stopAll(node, ENTRANCE_TAG)
    const [dx, dy] = WAY[way]
    node.opacity = 0
    node.setPosition(x + dx * distance, y + dy * distance)
    if (way === 'pop') node.scale = 0.8
    const come = tween(node).tag(ENTRANCE_TAG).delay(delay)
    if (way === 'pop') come.to(0.24, { scale: 1 }, { easing: 'backOut' })
    else come.to(0.22, { x, y }, { easing: 'quadOut' })
    come.unTimeScale().start()
    tween(node).tag(ENTRANCE_TAG).delay(delay).to(0.12, { opacity: 255 }).unTimeScale().start()
  }
}
