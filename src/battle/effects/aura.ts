/*
 * Loads a single effect onto its own node and hides it until anger is full. Then run00 leads into
 * the looping run01, and when the anger drops, run02 plays before the node hides again.
 */
import { tables } from '@/core/app'
import { LoadNode } from '@/core/res/loadNode'
import { Component } from '@/engine/component'
import { Skeleton } from '@/engine/skeleton/skeleton'

const ANGER_EFFECT = 7302000

/** Glows at the feet of a unit whose anger is full. */
export class Aura extends Component {
  private isFull = false

  override attached() {
    const loader = this.node.addComponent(LoadNode)
    loader.ignoreGTimeScale = false
    loader.Url = `effect/${tables.effect_stencil.get(ANGER_EFFECT)?.name}`
    this.node.active = false
  }

  glow(isFull: boolean) {
    // Repeated reports of the same state stop here, so the loop of run01 isn't started anew.
    if (this.isFull === isFull) return
    this.isFull = isFull
    const { node } = this
    const skeleton = node.getComponentInChildren(Skeleton)
    if (isFull) {
      node.active = true
      skeleton?.setAnimation('run00')
      skeleton?.addAnimation('run01', true)
      return
    }
    const end = skeleton?.setAnimation('run02')
    // Without a skeleton no animation can complete, so the node is hidden straight away.
    if (!end) node.active = false
    else end.onComplete = () => (node.active = false)
  }

  /** Goes out at once. */
  end() {
    this.isFull = false
    this.node.active = false
  }
}
