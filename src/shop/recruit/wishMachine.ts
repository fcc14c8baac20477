import { tables } from '@/core/app'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import { showFigure } from '@/ui/figures/showFigure'
import { GetSkinConfig } from '@/ui/utils/heads'

/** Seconds of a bite, and how many it takes. */
const BITE = 0.4
const BITES = 3

/** Something with a large mouth. Whoever is wished for stands in it, until it closes for a draw. */
export class WishMachine extends View {
  head!: Node
  /** What shows while the mouth is open. */
  open: Node[] = []
  /** What shows while it chews. */
  shut: Node[] = []
  wish!: LoadNode
  /** Stands there while nobody is wished for. */
  question!: Node
  private partner = 0

  /** Row of `pet`; 0 for nobody. */
  show(partner: number) {
    this.question.active = !partner
    if (partner === this.partner) return
    this.partner = partner
    const look = partner ? GetSkinConfig(partner) : undefined
    if (!look || !tables.model_stencil.get(look.model)) this.wish.Url = null
    else showFigure(this.wish, look)
    const { node } = this.wish
    Tween.stopAll(node)
    node.scale = 0.6
    tween(node).to(0.2, { scale: 1 }, { easing: 'backOut' }).unTimeScale().start()
  }

  rest() {
    Tween.stopAll(this.head)
    this.head.scale = 1
    this.setMouth(true)
  }

  /** Chews on all who are inside; `done` hears when it is about to spit. */
  chew(done: () => void) {
    this.setMouth(false)
    const motion = tween(this.head)
    for (let i = 0; i < BITES; i++) {
      motion
        .to(BITE / 2, { scaleX: 1.08, scaleY: 0.95 }, { easing: 'quadOut' })
        .to(BITE / 2, { scaleX: 0.98, scaleY: 1.04 }, { easing: 'quadIn' })
    }
    motion.call(done).unTimeScale().start()
  }

  private setMouth(isOpen: boolean) {
    for (const node of this.open) node.active = isOpen
    for (const node of this.shut) node.active = !isOpen
  }
}
