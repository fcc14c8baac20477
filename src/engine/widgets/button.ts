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

  /** So many milliseconds pass before a player sees that a button came or changed. */
  static noticing = 0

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
  /** Whoever taps again means the same again, before he has seen what the last tap did. */
  repeats = false
  private can = true
  /** When it came into sight, or an answer may have changed what it does. */
  private changedAt = 0
  /** It was ready when the finger came down. */
  private isMeant = false
  /** What the next tap does, where that changes. */
  private deed = ''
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
    this.changedAt = host.now()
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
    const since = host.now()
    this.awaited = awaited
    return () => {
      if (this.awaited !== awaited) return
      this.awaited = null
      // Who had to wait may tap again before he sees the answer.
      if (!this.repeats && host.now() - since >= Button.noticing) this.changedAt = host.now()
    }
  }

  /** Tells what the next tap does. Something new is meant only by taps that begin after the player has seen it. */
  does(deed: string) {
    if (deed === this.deed) return
    this.deed = deed
    this.changedAt = host.now()
    this.isMeant = false
  }

  private get isReady() {
    return this.can && !this.awaited
  }

  /** As if a finger had tapped it. */
  click(touch?: Touch) {
    if (this.isReady) this.onClick.emit(touch)
  }

  private touched(touch: Touch) {
    touch.propagationStopped = true
    // What lies below knows whether the player had seen it.
    if (this.passThrough) touch.preventSwallow = true
    else if (host.now() - this.changedAt < Button.noticing) touch.isEarly = true
    this.isMeant = this.repeats || this.isReady
    if (this.can) this.zoomTo(this.pressScale)
  }

  private ended(touch: Touch) {
    touch.propagationStopped = true
    this.release()
    Button.pressed = this
    if (this.isMeant && !touch.isEarly) Button.guard(() => this.click(touch))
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
