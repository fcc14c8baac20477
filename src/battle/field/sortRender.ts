import { Component } from '@/engine/component'

/** Keeps its node in front of neighbours that stand higher on the screen, and so farther away. */
export class SortRender extends Component {
  /** Counts as so much higher. */
  priority = 0

  override update() {
    this.node.priority = -(this.node.worldPosition.y + this.priority)
  }
}
