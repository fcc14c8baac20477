import { Component } from '../component'
import { type Node, NodeEvent } from '../node'

/** Keeps the node's edges at these distances from its parent's; an edge left out stays free. */
export class Stretch extends Component {
  left: number | null = 0
  right: number | null = 0
  top: number | null = 0
  bottom: number | null = 0
  private parent: Node | null = null

  override onEnable() {
    this.follow(this.node.parent)
  }

  override onDisable() {
    this.follow(null)
  }

  // The node may have another size, or another parent without having stopped.
  override update() {
    if (this.node.parent === this.parent) this.align()
    else this.follow(this.node.parent)
  }

  private follow(parent: Node | null) {
    this.parent?.off(NodeEvent.SIZE_CHANGED, this.align, this)
    this.parent = parent
    parent?.on(NodeEvent.SIZE_CHANGED, this.align, this)
    this.align()
  }

  private align() {
    const { node, parent } = this
    if (!parent) return
    const { left, right, top, bottom } = this
    const [x, width] = span(left, right, parent.width, node.width)
    const [y, height] = span(bottom, top, parent.height, node.height)
    node.setContentSize(width, height)
    if (x !== null) node.x = x + node.anchorX * width - parent.anchorX * parent.width
    if (y !== null) node.y = y + node.anchorY * height - parent.anchorY * parent.height
  }
}

/** Where the lower edge lies, if anything holds it, and the length. */
function span(low: number | null, high: number | null, whole: number, own: number): [number | null, number] {
  if (low !== null && high !== null) return [low, whole - low - high]
  if (low !== null) return [low, own]
  if (high !== null) return [whole - high - own, own]
  return [null, own]
}
