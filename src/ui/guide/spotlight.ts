import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import { Tween, tween } from '@/engine/tween'
import type { GuideItem } from './guideItem'

/** Share of the control that the hole shows. */
const CUT = 0.8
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

  /** The control may be on its way, or still unseen. */
  place() {
    const { node: control, isSeen } = this.target!
    if (!isSeen) this.fadeIn()
    const { anchorX, anchorY, contentSize, worldMatrix } = control
    const width = contentSize.width * worldMatrix.a * CUT
    const height = contentSize.height * worldMatrix.d * CUT
    const middle = control.toWorld({
      x: (0.5 - anchorX) * contentSize.width,
      y: (0.5 - anchorY) * contentSize.height,
    })
    for (const node of [this.mask, this.clickBtn, this.edge, this.finger]) node.worldPosition = middle
    for (const node of [this.mask, this.clickBtn]) node.setContentSize(width, height)
    this.edge.setContentSize(width + EDGE, height + EDGE)
    this.background.worldPosition = screen.center
    const isRight = middle.x > 0.75 * screen.width
    const angle = middle.y > 0.4 * screen.height ? (isRight ? 0 : 45) : isRight ? 180 : 135
    this.finger.angle = angle
    this.holder.angle = -angle
    this.finger.scale = isRight ? 1 : Math.min(1, (screen.width - middle.x) / REACH)
  }
}
