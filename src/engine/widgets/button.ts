import { Component } from '../component'
import { director } from '../director'
import { Handlers } from '../handlers'
import { host } from '../host'
import { Picture } from '../pictures/picture'
import { TOUCH_CANCEL, TOUCH_END, TOUCH_START, type Touch } from '../touch'
import { Tween, tween } from '../tween'

/** Calls its handlers when a touch ends on it. */
export class Button extends Component {
  /** Runs what a touch end sets off; the game reports its exceptions. */
  static guard: (work: () => void) => void = work => director.guard(work)
  /** After every touch end, also on a locked button and after an exception. */
  static touchEnded: (button: Button) => void = () => {}

  /** The one whose handlers run because of a touch. */
  static pressed: Button | null = null

  /** Gets the touch. */
  readonly onClick = new Handlers()
  /** Size while a finger is on it. */
  pressScale = 0.94
  /** Makes no sound. */
  disabledAudio = false
  /** The touch also goes to what lies below. */
  passThrough = false
  /** When it came, or came to mean something else. */
  cameAt = 0
  private can = true
  private does = ''
  /** What it waits for. */
  private awaited: object | null = null
  private unlockTimer = 0

  get interactable() {
    return this.can
  }

  set interactable(value: boolean) {
    this.can = value
    if (!value) this.release()
  }

  /** Looks as if it were of no use. It can still be pressed, mostly to hear why. */
  set gray(value: boolean) {
    const picture = this.getComponent(Picture)
    if (picture) picture.gray = value
  }

  get zoom() {
    return this.node.zoom
  }

  set zoom(value: number) {
    this.node.zoom = value
  }

  override onEnable() {
    const { node } = this
    node.on(TOUCH_START, this.touched, this)
    node.on(TOUCH_END, this.ended, this)
    node.on(TOUCH_CANCEL, this.release, this)
    this.cameAt = host.now()
  }

  override onDisable() {
    this.node.targetOff(this)
    this.awaited = null
    this.release()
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

  /** Taps do nothing until the function that it returns was called, or the button was away. */
  wait() {
    const awaited = {}
    this.awaited = awaited
    return () => {
      if (this.awaited === awaited) this.awaited = null
    }
  }

  /** What the next tap does, where that changes. */
  get deed() {
    return this.does
  }

  set deed(value: string) {
    if (value !== this.does) this.cameAt = host.now()
    this.does = value
  }

  /** As if a finger had tapped it. */
  click(touch?: Touch) {
    if (this.can && !this.awaited) this.onClick.emit(touch)
  }

  private touched(touch: Touch) {
    touch.propagationStopped = true
    if (this.passThrough) touch.preventSwallow = true
    if (this.can) this.zoomTo(this.pressScale)
  }

  private ended(touch: Touch) {
    touch.propagationStopped = true
    this.release()
    Button.pressed = this
    Button.guard(() => this.click(touch))
    Button.pressed = null
    Button.touchEnded(this)
  }

  private release() {
    this.zoomTo(1)
  }

  private zoomTo(zoom: number) {
    Tween.stopAll(this)
    if (this.zoom !== zoom) tween<Button>(this).to(0.07, { zoom }).start()
  }
}
