import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'
import { ProgressBar } from '@/engine/widgets/progressBar'

/** A marker and the value that it stands for. */
export interface MilepostNode {
  target: Node
  value: number
}

/** Makes a node below the bar one of its markers. */
export class Milepost extends Component {
  value = 0
}

/**
 * Fills a bar so that it ends at the marker whose value is reached, however the markers stand. A marker shows its
 * child "on" once it is reached.
 */
export class MilepostBar extends Component {
  static requires = [ProgressBar]

  mileposNode: MilepostNode[] = []
  /** The marker that the fill is on its way to. */
  index = 0

  /** Markers of the layout count when nobody else named some. */
  override onLoad() {
    if (this.mileposNode.length) return
    this.mileposNode = this.node
      .getComponentsInChildren(Milepost)
      .map(({ node, value }) => ({ target: node, value }))
  }

  set value(value: number) {
    const bar = this.getComponent(ProgressBar)!
    const posts = this.mileposNode.sort((a, b) => a.value - b.value)
    if (!bar.bar?.parent || !posts.length) return
    for (const post of posts) {
      const light = post.target.getChildByName('on')
      if (light) light.active = value >= post.value
    }
    const space = bar.bar.parent
    const left = bar.bar.x - bar.totalLength * bar.bar.anchorX
    const placeOf = ({ target, value }: MilepostNode) => ({
      x: space.toLocal(target.worldPosition).x - left,
      value,
    })
    const reached = posts.findLastIndex(post => value >= post.value)
    this.index = Math.min(reached + 1, posts.length - 1)
    const from = this.index ? placeOf(posts[this.index - 1]) : { x: 0, value: 0 }
    const to = placeOf(posts[this.index])
    const length = from.x + ((to.x - from.x) * (value - from.value)) / (to.value - from.value)
    bar.progress = length / bar.totalLength
  }
}
