import { Component } from '@/engine/component'
import { Handlers } from '@/engine/handlers'
import { TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch } from '@/engine/touch'

/** Presses again and again while a finger holds the node. A short tap ends with a count of 0. */
export class ButtonLongPress extends Component {
  static readonly EventType = {
    PRESS: 'ButtonLongPress.press',
    CANCEL: 'ButtonLongPress.cancel',
    END: 'ButtonLongPress.end',
  } as const

  /** Milliseconds before the first press and between presses. */
  longPressStartTime = 200
  longPressIntervalTime = 100
  /** All get the node and the number of presses. */
  readonly onPress = new Handlers()
  readonly onCancel = new Handlers()
  readonly onEnd = new Handlers()
  /** Presses since the finger came down. */
  count = 0
  private isHeld = false
  private timerId = 0
  private pressId = 0

  override onEnable() {
    const { node } = this
    node.on(TOUCH_START, this.touched, this)
    node.on(TOUCH_MOVE, this.moved, this)
    node.on(TOUCH_END, this.ended, this)
    node.on(TOUCH_CANCEL, this.cancelled, this)
  }

  override onDisable() {
    this.node.targetOff(this)
    this.release()
  }

  private touched() {
    this.release()
    this.isHeld = true
    this.count = 0
    this.timerId = this.addTimer(this.longPressStartTime, this.longPressIntervalTime, () => this.look())
  }

  /** On a busy phone a finger is heard to leave late, but before the next frame: until then it may be gone already. */
  private look() {
    this.delTimer(this.pressId)
    this.pressId = this.addTimer(0, 0, () => this.press())
  }

  private press() {
    this.count++
    this.node.emit(ButtonLongPress.EventType.PRESS, this.count)
    this.onPress.emit(this.node, this.count)
  }

  private moved({ point }: Touch) {
    if (!this.node.contains(point)) this.cancelled()
  }

  private cancelled() {
    this.finish(this.onCancel, ButtonLongPress.EventType.CANCEL)
  }

  private ended() {
    this.finish(this.onEnd, ButtonLongPress.EventType.END)
  }

  private finish(handlers: Handlers, event: string) {
    if (!this.isHeld) return
    this.release()
    handlers.emit(this.node, this.count)
    this.node.emit(event, this.count)
  }

  private release() {
    this.delTimer(this.timerId)
    this.delTimer(this.pressId)
    this.isHeld = false
  }
}
