import { Component } from '@/engine/component'
import { List } from './list'

/** A panel that hangs from the top of its parent, as high as the list in it as far as there is room. */
export class ListFit extends Component {
  top = 0
  bottom = 0
  /** Room above and below the list. */
  margin = 0
  /** Height that it keeps when the list is shorter. */
  least = 0
  private list?: List

  override update() {
    const { node, top, bottom, margin, least } = this
    this.list ??= node.getComponentInChildren(List) ?? undefined
    const room = node.parent!.height - top - bottom
    const height = Math.min(room, Math.max(least, margin + (this.list?.fullLength ?? room)))
    if (node.height !== height) node.height = height
    node.y = node.parent!.height / 2 - top - height * (1 - node.anchorY)
  }
}
