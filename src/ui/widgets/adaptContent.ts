import { Component } from '@/engine/component'
import type { Size } from '@/engine/math'

/** Sizes a node to its content with margins, within limits. A limit of 0 is none. */
export class adaptContent extends Component {
  paddingLeft = 0
  paddingRight = 0
  paddingTop = 0
  paddingBottom = 0
  isConstraint = false
  maxSize: Size = { width: 0, height: 0 }
  minSize: Size = { width: 0, height: 0 }

  setSize(width: number, height: number) {
    this.node.setContentSize(
      this.limit('width', this.paddingLeft + this.paddingRight + width),
      this.limit('height', this.paddingTop + this.paddingBottom + height),
    )
  }

  private limit(side: keyof Size, length: number) {
    if (!this.isConstraint) return length
    return Math.max(Math.min(length, this.maxSize[side] || length), this.minSize[side])
  }
}
