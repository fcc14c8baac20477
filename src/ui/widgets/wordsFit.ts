import { Component } from '@/engine/component'
import type { Label } from '@/engine/pictures/label'

/** A plate that hangs from its upper edge, as high as the words on it. */
export class WordsFit extends Component {
  words: Label | null = null
  /** Room above and below the words. */
  above = 0
  below = 0

  override update() {
    const { node, words, above, below } = this
    const lines = words!.drawnHeight
    words!.node.y = -above - lines / 2
    const height = above + lines + below
    if (node.height !== height) node.height = height
  }
}
