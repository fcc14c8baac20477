/*
 * Makes the loaded figure hop while two effects play, one behind it and one before it. Subclasses
 * reach the model through `skeleton`, which is undefined until the loader has attached one.
 */
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { Tween, tween } from '@/engine/tween'
import { playEffect } from './playEffect'

const HOP_TAG = 10023

/** Somebody on a podium. */
export class Stage extends View {
  figure!: LoadNode
  /** Light behind the figure and arrows before it, when it cheers. */
  sparks!: LoadNode
  arrows!: LoadNode

  /** The figure leaps for joy. */
  cheer() {
    playEffect(this.sparks, 'effect/reward', '01')
    playEffect(this.arrows, 'effect/buffUp', 'run01')
    const { node } = this.figure
    // A second cheer replaces a hop under way; its steps have absolute targets, so it still ends
    // at scale 1 and y 0.
    Tween.stopAll(node, HOP_TAG)
    // Undoes the parent's scale: at 2.3, a leap of 60 becomes about 26 local units.
    const size = node.parent!.scale
    tween(node)
      .tag(HOP_TAG)
      .to(0.07, { scaleX: 1.16, scaleY: 0.82, y: -14 / size })
      .to(0.13, { scaleX: 0.92, scaleY: 1.12, y: 60 / size }, { easing: 'quadOut' })
      .to(0.16, { scaleX: 1, scaleY: 1, y: 0 }, { easing: 'quadIn' })
      .to(0.07, { scaleX: 1.08, scaleY: 0.92 })
      .to(0.12, { scaleX: 1, scaleY: 1 })
      .unTimeScale()
      .start()
  }

  protected get skeleton() {
    return this.figure.attachNode?.getComponent(Skeleton)
  }
}
