import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'
import { type Tween, tween } from '@/engine/tween'

const run = <T extends Node>(motion: Tween<T>, loop: boolean) =>
  (loop ? motion.repeatForever() : motion).start()

/** Fades out and in again, over and over. Times are in seconds. */
export class alphaAnim extends Component {
  duration1 = 0.5
  duration2 = 1
  /** Pause between two rounds. */
  duration3 = 1
  loop = true
  alphaMin = 0
  alphaMax = 255
  /** This node when left out. */
  target: Node | null = null

  override start() {
    const { duration1, duration2, duration3, alphaMin, alphaMax } = this
    const motion = tween(this.target ?? this.node)
      .to(duration1, { opacity: alphaMin })
      .to(duration2, { opacity: alphaMax })
      .delay(duration3)
    run(motion, this.loop)
  }
}

/** Turns by an angle, over and over. */
export class rotateAnim extends Component {
  duration = 3.5
  loop = true
  angle = 360

  override start() {
    run(tween(this.node).by(this.duration, { angle: this.angle }), this.loop)
  }
}

/** Grows and shrinks, over and over. */
export class scaleAnim extends Component {
  duration = 3.5
  loop = true
  scale = 0.5

  override start() {
    const { duration, scale } = this
    const motion = tween(this.node)
      .by(duration, { scaleX: scale, scaleY: scale })
      .by(duration, { scaleX: -scale, scaleY: -scale })
    run(motion, this.loop)
  }
}
