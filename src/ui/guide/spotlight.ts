import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { screen } from '@/engine/screen'

/** Share of the control that the hole shows. */
const CUT = 0.8
/** The paper round the hole. */
const EDGE = 14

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
  private control: Node | null = null

  get target() {
    return this.control
  }

  /** None hides it all. */
  set target(control: Node | null) {
    this.control = control
    this.node.active = !!control
    if (!control) return
    this.drone.Url = 'model/drone'
    this.place()
  }

  /** The control may be on its way. */
  place() {
    const { anchorX, anchorY, contentSize, worldMatrix } = this.control!
    const width = contentSize.width * worldMatrix.a * CUT
    const height = contentSize.height * worldMatrix.d * CUT
    const middle = this.control!.toWorld({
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
  }
}
