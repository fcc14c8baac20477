import { Component } from '../component'
import { director } from '../director'
import { Handlers } from '../handlers'
import { TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch } from '../touch'
import { tween } from '../tween'

const PRESS_TAG = 7001

/** Calls its handlers when a touch ends on it. */
export class Button extends Component {
  /** Runs what a touch end sets off; the game reports its exceptions. */
  static guard: (work: () => void) => void = work => director.guard(work)
  /** After every touch end, also on a locked button and after an exception. */
  static touchEnded: (button: Button) => void = () => {}

  /** Gets the touch. */
  readonly onClick = new Handlers()
  /** Size while a finger is on it. */
  pressScale = 0.94
  /** Makes no sound. */
  disabledAudio = false
  /** The touch also goes to what lies below. */
  passThrough = false
  private can = true
  private unlockTimer = 0
  private restScale = 1
  private pressed = false

  get interactable() {
    return this.can
  }

  set interactable(value: boolean) {
    this.can = value
    if (!value) this.release()
  }

  override onLoad() {
    const { node } = this
    node.on(TOUCH_START, this.touched, this)
    node.on(TOUCH_MOVE, this.moved, this)
    node.on(TOUCH_END, this.ended, this)
    node.on(TOUCH_CANCEL, this.release, this)
  }

  override onDisable() {
    this.release()
  }

  override onDestroy() {
    this.node.targetOff(this)
  }

  /** Locks it, for so many milliseconds or until `enableClick`. Only the last call counts. */
  disableClick(ms = 0) {
    this.delTimer(this.unlockTimer)
    this.interactable = false
    if (ms > 0) this.unlockTimer = this.addTimer(ms, 0, () => this.enableClick())
  }

  enableClick() {
    this.delTimer(this.unlockTimer)
    this.interactable = true
  }

  /** As if a finger had tapped it. */
  click(touch?: Touch) {
    if (this.can) this.onClick.emit(touch)
  }

  private touched(touch: Touch) {
    if (!this.isRunning) return
    touch.propagationStopped = true
    touch.preventSwallow = this.passThrough
    if (!this.can || this.pressed) return
    this.pressed = true
    this.restScale = this.node.scaleX
    this.zoom(this.restScale * this.pressScale)
  }

  private moved(touch: Touch) {
    if (this.isRunning) touch.propagationStopped = true
  }

  private ended(touch: Touch) {
    if (!this.isRunning) return
    touch.propagationStopped = true
    this.release()
    Button.guard(() => this.click(touch))
    Button.touchEnded(this)
  }

  private release() {
    if (!this.pressed) return
    this.pressed = false
    this.zoom(this.restScale)
  }

  private zoom(size: number) {
    if (this.pressScale === 1) return
    const { node } = this
    const sign = Math.sign(node.scaleY) || 1
    tween(node)
      .tag(PRESS_TAG)
      .to(0.07, { scaleX: size, scaleY: Math.abs(size) * sign })
      .start()
  }
}
