import { Component } from '../component'
import { measure, measureLater } from '../measure'
import { type Node, NodeEvent } from '../node'

type Direction = 'row' | 'column' | 'grid'

const takesRoom = (child: Node) => child.active && child.isValid

/** Lays the node's active children in a row, a column or a grid. Hidden ones take no room. */
export class Arrange extends Component {
  direction: Direction = 'row'
  paddingLeft = 0
  paddingRight = 0
  paddingTop = 0
  paddingBottom = 0
  spacingX = 0
  spacingY = 0
  /** The node takes the size of its content (in a grid: the height). */
  fit = true
  /** Children stand in the middle of a row or column that is longer than they are. */
  centered = false
  /** They share the room that such a row or column has left: before, between and behind them. */
  spread = false
  /** Children as they were last laid out. */
  private placed: Node[] = []
  private busy = false

  override onEnable() {
    this.node.on(NodeEvent.SIZE_CHANGED, this.later, this)
    this.later()
  }

  override onDisable() {
    this.node.off(NodeEvent.SIZE_CHANGED, this.later, this)
    this.watch([])
  }

  // Children come, go, hide and change places without telling: a look at each frame is cheaper than five events.
  override update() {
    let count = 0
    for (const child of this.node.children) {
      if (takesRoom(child) && this.placed[count++] !== child) return this.later()
    }
    if (count !== this.placed.length) this.later()
  }

  /** At once, so that the node's size is right in this frame. */
  updateLayout() {
    this.later()
    measure(this.node)
  }

  private later() {
    if (!this.busy) measureLater(this.node, this.place, true)
  }

  private watch(children: Node[]) {
    for (const child of this.placed) child.off(NodeEvent.SIZE_CHANGED, this.later, this)
    this.placed = children
    for (const child of children) child.on(NodeEvent.SIZE_CHANGED, this.later, this)
  }

  private place = () => {
    if (!this.isValid || !this.enabled) return
    this.busy = true
    const children = this.node.children.filter(takesRoom)
    this.watch(children)
    if (this.direction === 'row') this.line(children, 'width')
    else if (this.direction === 'column') this.line(children, 'height')
    else this.grid(children)
    this.busy = false
  }

  private line(children: Node[], along: 'width' | 'height') {
    const { node } = this
    const row = along === 'width'
    const spacing = row ? this.spacingX : this.spacingY
    const before = row ? this.paddingLeft : this.paddingTop
    const after = row ? this.paddingRight : this.paddingBottom
    const sizes = children.map(c => c[along] * Math.abs(row ? c.scaleX : c.scaleY))
    const length = sizes.reduce((sum, s) => sum + s, 0) + spacing * Math.max(0, children.length - 1)
    if (this.fit) node[along] = length + before + after
    const room = node[along] - length
    const gap = this.spread && !this.fit ? room / (children.length + 1) : 0
    let at = gap || (this.centered && !this.fit ? room / 2 : before)
    children.forEach((child, i) => {
      if (row) child.x = at + child.anchorX * sizes[i] - node.anchorX * node.width
      else child.y = (1 - node.anchorY) * node.height - at - (1 - child.anchorY) * sizes[i]
      at += sizes[i] + spacing + gap
    })
  }

  private grid(children: Node[]) {
    const { node } = this
    const right = node.width - this.paddingRight
    let x = this.paddingLeft
    let y = this.paddingTop
    let rowHeight = 0
    const places = children.map(child => {
      const width = child.width * Math.abs(child.scaleX)
      const height = child.height * Math.abs(child.scaleY)
      if (x > this.paddingLeft && x + width > right + 0.5) {
        x = this.paddingLeft
        y += rowHeight + this.spacingY
        rowHeight = 0
      }
      const place = { x: x + child.anchorX * width, y: y + (1 - child.anchorY) * height }
      x += width + this.spacingX
      rowHeight = Math.max(rowHeight, height)
      return place
    })
    if (this.fit) node.height = y + rowHeight + this.paddingBottom
    children.forEach((child, i) => {
      child.setPosition(
        places[i].x - node.anchorX * node.width,
        (1 - node.anchorY) * node.height - places[i].y,
      )
    })
  }
}
