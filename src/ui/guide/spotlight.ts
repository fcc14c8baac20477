import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import { Tween, tween } from '@/engine/tween'
import { isCheering } from '@/ui/sight/free'
import { type GuideItem, SHOWN } from './guideItem'

/** How far from its middle the hand points at a control, as a share of its size. */
const ASIDE = 0.3
/** The paper round the hole. */
const EDGE = 26
/** Room that the drone takes beside the control when the finger leans. */
const REACH = 270

/** Darkens all but one control. The drone, with a fan's foam finger, points at it. */
export class Spotlight extends View {
  mask!: Node
  /** Dark, and still while the hole moves. */
  background!: Node
  edge!: Node
  /** Lies in the hole. */
  clickBtn!: Node
  finger!: Node
  /** Stays upright however the finger points. */
  holder!: Node
  drone!: LoadNode
  target: GuideItem | null = null

  show(target: GuideItem) {
    this.target = target
    this.drone.Url = 'model/drone'
    this.node.active = true
    this.fadeIn()
    this.place()
  }

  hide() {
    this.target = null
    this.node.active = false
    Tween.stopAll(this.node)
  }

  private fadeIn() {
    Tween.stopAll(this.node)
    this.node.opacity = 0
    tween(this.node).delay(this.target!.delay).to(0.2, { opacity: 255 }).unTimeScale().start()
  }

  /** The control may be on its way, or still unseen. It stays bright while the player enjoys what he has won. */
  place() {
    const { node: control, size, isSeen, isClearBelow } = this.target!.shown
    if (!isSeen || isCheering()) this.fadeIn()
    const { anchorX, anchorY, contentSize, worldMatrix } = control
    const at = (x: number, y: number) =>
      control.toWorld({
        x: (0.5 + x - anchorX) * contentSize.width,
        y: (0.5 + y - anchorY) * contentSize.height,
      })
    const room = size ?? contentSize
    const width = room.width * worldMatrix.a * SHOWN
    const height = room.height * worldMatrix.d * SHOWN
    const middle = at(0, 0)
    for (const node of [this.mask, this.clickBtn, this.edge]) node.worldPosition = middle
    for (const node of [this.mask, this.clickBtn]) node.setContentSize(width, height)
    this.edge.setContentSize(width + EDGE, height + EDGE)
    this.background.worldPosition = screen.center
    const isRight = middle.x > 0.75 * screen.width
    const isHigh = isClearBelow || middle.y > 0.4 * screen.height
    const angle = isHigh ? (isRight ? 0 : 45) : isRight ? 180 : 135
    // It leaves in sight what is written on the control.
    const beside = at(ASIDE, 0)
    const hasRoom = !isRight && beside.x + REACH < screen.width
    this.finger.worldPosition = at(hasRoom ? ASIDE : 0, isHigh ? -ASIDE : ASIDE)
    this.finger.angle = angle
    this.holder.angle = -angle
    this.finger.scale = isRight ? 1 : Math.min(1, (screen.width - middle.x) / REACH)
  }
}
