import { Component } from '../component'
import { NodeEvent } from '../node'

/** Keeps the node's edges at these distances from its parent's; an edge left out stays free. */
export class Stretch extends Component {
  left: number | null = 0
  right: number | null = 0
  top: number | null = 0
  bottom: number | null = 0

  override onEnable() {
    this.node.parent?.on(NodeEvent.SIZE_CHANGED, this.align, this)
    this.align()
  }

  override onDisable() {
    this.node.parent?.off(NodeEvent.SIZE_CHANGED, this.align, this)
  }

  align() {
    const { node } = this
    const { parent } = node
    if (!parent || !this.isRunning) return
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
