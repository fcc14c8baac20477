/*
 * Flips a state by tap and slides a knob to the matching end of a track. Touches on the switch
 * lead to `setSwitchState`, which stores the state and lets `UpdateState` set the light and move
 * the knob. The knob's node then gets an open or close event, by which a `SwitchFlag` on it can
 * change its picture. Handlers of `clickEvents` hear of taps only, not of states set by code.
 */
import { playSound } from '@/core/sounds'
import { Component } from '@/engine/component'
import type { EventId } from '@/engine/events'
import { Handlers } from '@/engine/handlers'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch } from '@/engine/touch'
import { Tween, tween } from '@/engine/tween'
import { Button } from '@/engine/widgets/button'

/** The axis, and the end that means "on". */
export enum SwitchType {
  HORIZONTAL_OPEN_LEFT,
  HORIZONTAL_OPEN_RIGHT,
  VERTICAL_OPEN_TOP,
  VERTICAL_OPEN_DOWN,
}

export enum SwitchFlagTransition {
  NONE,
  SPRITE,
}

/** The knob of a switch. */
export class SwitchFlag extends Component {
  static readonly event = { OPEN: 'SwitchFlag_Open' as EventId, CLOSE: 'SwitchFlag_Close' as EventId }

  transition = SwitchFlagTransition.NONE
  openSprite = ''
  closeSprite = ''

  override attached() {
    this.node.on(SwitchFlag.event.OPEN, () => this.show(this.openSprite), this)
    this.node.on(SwitchFlag.event.CLOSE, () => this.show(this.closeSprite), this)
  }

  private show(image: string) {
    const sprite = this.getComponent(Sprite)
    if (sprite && this.transition === SwitchFlagTransition.SPRITE) sprite.image = image
  }
}

/** A last movement longer than this was a swipe, no tap. */
const TAP_LIMIT = 15

/** A switch whose knob slides to one end of a track. */
export class SwitchButton extends Component {
  switchType = SwitchType.HORIZONTAL_OPEN_LEFT
  switchRegion: Node | null = null
  switchFlag: SwitchFlag | null = null
  /** Shown while it is on. */
  light: Node | null = null
  /** The whole knob stays inside the track. */
  affectedBySize = true
  /** Seconds that the knob takes. */
  moveSpeed = 0.1
  /** After a tap: the touch and this switch. */
  readonly clickEvents = new Handlers()
  private movement = 0
  private _switchState = false

  get switchState() {
    return this._switchState
  }

  set switchState(on: boolean) {
    // Assigning moves the knob at once, and does nothing when the state stays the same.
    if (on !== this._switchState) this.setSwitchState(on, true)
  }

  /**
   * Unlike the setter, it updates even for an unchanged state, and slides unless told otherwise.
   */
  setSwitchState(on: boolean, instant = false) {
    this._switchState = on
    this.UpdateState(instant)
  }

  override onEnable() {
    this.node.on(TOUCH_START, this.touched, this)
    this.node.on(TOUCH_MOVE, this.moved, this)
    this.node.on(TOUCH_END, this.ended, this)
    // Puts the knob in its place without a slide, whatever the state became while the switch was
    // disabled.
    this.UpdateState(true)
  }

  override onDisable() {
    this.node.targetOff(this)
  }

  /** Brings the knob to the end of the current state. */
  UpdateState(instant = false) {
    if (this.light) this.light.active = this._switchState
    const flag = this.switchFlag?.node
    if (!flag) return
    const goal = this.goal(flag)
    const event = this._switchState ? SwitchFlag.event.OPEN : SwitchFlag.event.CLOSE
    // An earlier slide may still be heading for the other end and would pull against this one.
    Tween.stopAll(flag)
    if (instant) {
      flag.worldPosition = goal
      flag.emit(event)
      return
    }
    // The event waits for the end of the slide, so the knob's picture changes on arrival, while
    // the light has changed already.
    tween(flag)
      .to(this.moveSpeed, { worldPosition: goal })
      .call(() => flag.emit(event))
      .unTimeScale()
      .start()
  }

  private goal(flag: Node) {
    const region = this.switchRegion ?? this.node
    const { x, y } = region.worldPosition
    // A knob counted as having no size puts its anchor point right on the track's edge, so half of
    // a centred knob sticks out.
    const knob = this.affectedBySize ? flag : { width: 0, height: 0, anchorX: 0, anchorY: 0 }
    // With both anchors at 0.5, a track 80 wide at x 100 and a knob 20 wide give left 100 − 40 +
    // 10 = 70 and right 100 + 40 − 10 = 130.
    const left = x - region.width * region.anchorX + knob.width * knob.anchorX
    const right = x + region.width * (1 - region.anchorX) - knob.width * (1 - knob.anchorX)
    const top = y + region.height * (1 - region.anchorY) - knob.height * (1 - knob.anchorY)
    const bottom = y - region.height * region.anchorY + knob.height * knob.anchorY
    // Each pair holds the place for "on" first, then the one for "off".
    const ends = {
      [SwitchType.HORIZONTAL_OPEN_LEFT]: [
        { x: left, y },
        { x: right, y },
      ],
      [SwitchType.HORIZONTAL_OPEN_RIGHT]: [
        { x: right, y },
        { x: left, y },
      ],
      [SwitchType.VERTICAL_OPEN_TOP]: [
        { x, y: top },
        { x, y: bottom },
      ],
      [SwitchType.VERTICAL_OPEN_DOWN]: [
        { x, y: bottom },
        { x, y: top },
      ],
    }[this.switchType]
    return this._switchState ? ends[0] : ends[1]
  }

  private touched(touch: Touch) {
    touch.propagationStopped = true
    this.movement = 0
  }

  private moved({ delta }: Touch) {
    // Replaces the former value instead of adding to it; a last step of (9, −8) counts as 17,
    // which is over the limit.
    this.movement = Math.abs(delta.x) + Math.abs(delta.y)
  }

  private ended(touch: Touch) {
    touch.propagationStopped = true
    if (this.movement > TAP_LIMIT) return
    this.setSwitchState(!this._switchState)
    // The state has flipped by now, so handlers read the new one from the switch they are given,
    // though the knob may still be sliding.
    Button.guard(() => this.clickEvents.emit(touch, this))
    playSound('button')
  }
}
