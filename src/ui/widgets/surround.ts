/*
 * Sizes its node from the content's size plus margins, on enabling and then at every size change
 * until it is disabled.
 */
import { Component } from '@/engine/component'
import { type Node, NodeEvent } from '@/engine/node'

/** Keeps its node so much larger than another one. */
export class Surround extends Component {
  content: Node | null = null
  marginX = 0
  marginY = 0

  override onEnable() {
    this.content?.on(NodeEvent.SIZE_CHANGED, this.fit, this)
    // Catches up with changes that came while nobody listened.
    this.fit()
  }

  override onDisable() {
    this.content?.off(NodeEvent.SIZE_CHANGED, this.fit, this)
  }

  private fit() {
    const { node, content, marginX, marginY } = this
    // Margins count on both sides: a content 100 wide with `marginX` 10 gives 120.
    if (content) node.setContentSize(content.width + 2 * marginX, content.height + 2 * marginY)
  }
}
