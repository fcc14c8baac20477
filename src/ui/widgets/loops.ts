import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'

const run = <T extends Node>(motion: Tween<T>, loop: boolean) =>
  (loop ? motion.repeatForever() : motion).start()

/** Fades out and in again, over and over. Times are in seconds. */
export class AlphaAnim extends Component {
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
export class RotateAnim extends Component {
  duration = 3.5
  loop = true
  angle = 360

  override start() {
    run(tween(this.node).by(this.duration, { angle: this.angle }), this.loop)
  }
}

/** Grows and shrinks, over and over. */
export class ScaleAnim extends Component {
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

/** Swings to both sides like something that hangs. */
export class SwayAnim extends Component {
  /** From one side to the other. */
  duration = 1.6
  /** Degrees to each side. */
  swing = 3

  override start() {
    const { node, duration, swing } = this
    node.angle = -swing
    const motion = tween(node)
      .to(duration, { angle: swing }, { easing: 'sineInOut' })
      .to(duration, { angle: -swing }, { easing: 'sineInOut' })
    run(motion, true)
  }
}

/** Swells and sinks from where its node stands: quick like a flame, slow like a sleeper. */
export class BreatheAnim extends Component {
  duration = 0.35
  /** Share of its height. */
  swell = 0.06

  override start() {
    const { node, duration, swell } = this
    const { scaleX, scaleY } = node
    const motion = tween(node)
      .to(
        duration,
        { scaleX: scaleX * (1 - swell / 2), scaleY: scaleY * (1 + swell) },
        { easing: 'sineInOut' },
      )
      .to(duration, { scaleX, scaleY }, { easing: 'sineInOut' })
    run(motion, true)
  }
}

/** Rises and sinks like something that floats. */
export class FloatAnim extends Component {
  duration = 1.1
  height = 4

  override start() {
    const { node, duration, height } = this
    const motion = tween(node)
      .by(duration, { y: height }, { easing: 'sineInOut' })
      .by(duration, { y: -height }, { easing: 'sineInOut' })
    run(motion, true)
  }
}

/** Swells a little, over and over: tap me. It rests while it is disabled. */
export class Beckon extends Component {
  private size = 0

  override onEnable() {
    const { node } = this
    this.size ||= node.scale
    const { size } = this
    tween(node)
      .to(0.5, { scale: size * 1.04 }, { easing: 'quadOut' })
      .to(0.5, { scale: size }, { easing: 'quadIn' })
      .delay(0.4)
      .repeatForever()
      .unTimeScale()
      .start()
  }

  override onDisable() {
    Tween.stopAll(this.node)
    this.node.scale = this.size
  }
}

/** Pokes at what lies above it, twice, then rests. */
export class Nudge extends Component {
  override onEnable() {
    tween(this.node)
      .to(0.16, { y: 0 }, { easing: 'quadIn' })
      .to(0.24, { y: -22 }, { easing: 'quadOut' })
      .to(0.16, { y: 0 }, { easing: 'quadIn' })
      .to(0.3, { y: -22 }, { easing: 'quadOut' })
      .delay(0.5)
      .repeatForever()
      .unTimeScale()
      .start()
  }

  override onDisable() {
    Tween.stopAll(this.node)
  }
}

export { AlphaAnim as alphaAnim, RotateAnim as rotateAnim, ScaleAnim as scaleAnim }
