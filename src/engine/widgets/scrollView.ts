import { Component } from '../component'
import { director } from '../director'
import { Handlers } from '../handlers'
import { between, clamp, type Point } from '../math'
import type { Node } from '../node'
import {
  CAPTURE,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  type Turn,
  WHEEL,
} from '../touch'
import { Tween, tween } from '../tween'

/** A finger that moved this far scrolls; the button under it loses the touch. */
const THRESHOLD = 12
/** What it loses of its speed, as a rate per second: while it runs on, and beyond an end. */
const FRICTION = 4
const BRAKE = 20
/** Units a second. Slower than this it stands still. */
const SLOWEST = 20
/** What it makes up of the way back from beyond an end, as a rate per second. */
const SPRING = 12
const PULL = 0.35
/** What a frame leaves of the speed while the finger stays down. */
const HOLD = 0.8
/** Units a second from which on nobody can aim at what goes by. */
const FAST = 200
/** Seconds in which it follows a turn of the wheel. */
const ROLL = 0.12

/** Moves its content under a finger or by code. Offsets are counted from the content's upper left corner. */
export class ScrollView extends Component {
  content: Node | null = null
  horizontal = false
  vertical = true
  /** Fingers move it; code always can. */
  touchable = true
  readonly onScroll = new Handlers()
  private speed: Point = { x: 0, y: 0 }
  /** Of several that are down, the last one to land or to begin to scroll. */
  private finger: Touch | null = null
  private dragging = false
  /** The way that code lets it go. */
  private way: { part: number; from: Point; goal: Point } | null = null

  get isScrolling() {
    return this.dragging || !!this.way || this.speed.x !== 0 || this.speed.y !== 0
  }

  override onEnable() {
    const { node } = this
    node.on(TOUCH_START + CAPTURE, this.began, this)
    // On the way up, so that of two that stand in each other the inner one scrolls.
    node.on(TOUCH_MOVE, this.moved, this)
    node.on(TOUCH_END + CAPTURE, this.released, this)
    node.on(TOUCH_CANCEL + CAPTURE, this.released, this)
    node.on(WHEEL, this.rolled, this)
  }

  override onDisable() {
    this.node.targetOff(this)
    this.stop()
    this.released()
  }

  getMaxScrollOffset(): Point {
    const { content, node } = this
    if (!content) return { x: 0, y: 0 }
    return {
      x: Math.max(0, content.width - node.width),
      y: Math.max(0, content.height - node.height),
    }
  }

  getScrollOffset(): Point {
    const { content, node } = this
    if (!content) return { x: 0, y: 0 }
    return {
      x: -node.anchorX * node.width - (content.x - content.anchorX * content.width),
      y: content.y + (1 - content.anchorY) * content.height - (1 - node.anchorY) * node.height,
    }
  }

  /** Moves in a given time; offsets beyond the ends are cut. */
  scrollToOffset(offset: Point, seconds = 0) {
    this.stop()
    const goal = this.within(offset)
    if (seconds <= 0) return this.place(goal)
    const from = this.getScrollOffset()
    const way = { part: 0, from, goal }
    this.way = way
    tween(way)
      .to(
        seconds,
        { part: 1 },
        {
          easing: 'quadOut',
          onUpdate: ({ part }) => this.place(between(from, goal, part)),
        },
      )
      .call(() => this.stop())
      .start()
  }

  /** The content grew by so much before what is in sight, which stays where it is. */
  grew(length: number) {
    const axis = this.horizontal ? 'x' : 'y'
    if (this.way) for (const point of [this.way.from, this.way.goal]) point[axis] += length
    const offset = this.getScrollOffset()
    this.place({ ...offset, [axis]: offset[axis] + length })
  }

  scrollToTop(seconds = 0) {
    this.scrollToOffset({ x: this.getScrollOffset().x, y: 0 }, seconds)
  }

  scrollToBottom(seconds = 0) {
    this.scrollToOffset({ x: this.getScrollOffset().x, y: Number.MAX_VALUE }, seconds)
  }

  /** 0 is the bottom, 1 the top. */
  scrollToPercentVertical(part: number, seconds = 0) {
    const max = this.getMaxScrollOffset()
    this.scrollToOffset({ x: this.getScrollOffset().x, y: max.y * (1 - part) }, seconds)
  }

  stop() {
    this.speed = { x: 0, y: 0 }
    this.dragging = false
    if (this.way) Tween.stopAll(this.way)
    this.way = null
  }

  /** The nearest offset that shows only content. */
  private within({ x, y }: Point): Point {
    const max = this.getMaxScrollOffset()
    return { x: clamp(x, 0, max.x), y: clamp(y, 0, max.y) }
  }

  private place(offset: Point) {
    const { content, node } = this
    if (!content) return
    if (this.horizontal) content.x = content.anchorX * content.width - node.anchorX * node.width - offset.x
    if (this.vertical) {
      content.y = offset.y - (1 - content.anchorY) * content.height + (1 - node.anchorY) * node.height
    }
    this.onScroll.emit(this)
  }

  /** A finger that lands on a running list only stops it. */
  private began(touch: Touch) {
    const isRunning = Math.hypot(this.speed.x, this.speed.y) > FAST
    this.stop()
    this.finger = touch
    if (!isRunning || !this.touchable) return
    touch.steal(this.node)
    touch.propagationStopped = true
  }

  private moved(touch: Touch) {
    if (!this.touchable || (touch.owner && touch.owner !== this.node)) return
    const max = this.getMaxScrollOffset()
    if (!this.dragging || !touch.owner) {
      const dx = Math.abs(touch.point.x - touch.start.x)
      const dy = Math.abs(touch.point.y - touch.start.y)
      if (Math.max(this.horizontal ? dx : 0, this.vertical ? dy : 0) < THRESHOLD) return
      // One that has nothing to scroll that way leaves the touch to the one around it. Few swipes are straight.
      const hasRoom = dx > dy ? this.horizontal && max.x > 0 : this.vertical && max.y > 0
      if (!hasRoom && this.node.parent?.getComponentInParent(ScrollView)) return
      this.dragging = true
      this.finger = touch
      touch.steal(this.node)
    }
    if (touch !== this.finger) return
    const scale = this.node.worldMatrix.a || 1
    const step = { x: -touch.delta.x / scale, y: touch.delta.y / scale }
    const offset = this.getScrollOffset()
    this.place({ x: pull(offset.x, step.x, max.x), y: pull(offset.y, step.y, max.y) })
    const dt = director.realDeltaTime || 1 / 60
    this.speed = { x: this.horizontal ? step.x / dt : 0, y: this.vertical ? step.y / dt : 0 }
  }

  /** The wheel of a mouse turns up and down, also where a list runs sideways. */
  private rolled(turn: Turn) {
    if (!this.touchable || this.finger) return
    const { x, y } = turn.step
    const from = this.way?.goal ?? this.getScrollOffset()
    const goal = this.within({
      x: from.x + (this.horizontal ? x || y : 0),
      y: from.y + (this.vertical ? y : 0),
    })
    // At its end it leaves the wheel to the one around it.
    if (goal.x === from.x && goal.y === from.y) return
    turn.isTaken = true
    this.scrollToOffset(goal, ROLL)
  }

  private released(touch = this.finger) {
    if (touch !== this.finger) return
    this.finger = null
    this.dragging = false
  }

  /** Runs on after a swipe and springs back from beyond the ends. */
  override update() {
    const { speed } = this
    if (this.finger) {
      // A finger that rests before it lifts throws nothing.
      speed.x *= HOLD
      speed.y *= HOLD
      return
    }
    if (!this.content || this.way) return
    const offset = this.getScrollOffset()
    const inside = this.within(offset)
    const back = { x: inside.x - offset.x, y: inside.y - offset.y }
    const outside = (this.horizontal && Math.abs(back.x) > 0.5) || (this.vertical && Math.abs(back.y) > 0.5)
    if (!outside && !speed.x && !speed.y) return
    const dt = director.realDeltaTime
    const spring = Math.min(1, dt * SPRING)
    this.place({
      x: offset.x + speed.x * dt + back.x * spring,
      y: offset.y + speed.y * dt + back.y * spring,
    })
    const slow = Math.max(0, 1 - dt * (outside ? BRAKE : FRICTION))
    speed.x = Math.abs(speed.x) < SLOWEST ? 0 : speed.x * slow
    speed.y = Math.abs(speed.y) < SLOWEST ? 0 : speed.y * slow
  }
}

/** Beyond an end the content follows the finger only in part. */
const pull = (offset: number, step: number, max: number) =>
  offset + ((offset < 0 && step < 0) || (offset > max && step > 0) ? step * PULL : step)
