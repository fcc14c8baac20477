import type { LoadNode } from '@/core/res/loadNode'
import type { Node } from '@/engine/node'
import { SKELETON_COMPLETE, Skeleton } from '@/engine/skeleton/skeleton'
import { UIView } from '@/ui/uiView'

/** The curtain between the loading screen and the game. Nothing can be touched until it has opened. */
export class MaskView extends UIView {
  spine!: LoadNode
  maskNode!: Node

  override start() {
    this.spine.onDone = () => this.play(this.spine.attachNode!.getComponent(Skeleton)!)
    this.spine.Url = 'effect/curtain'
  }

  private play(curtain: Skeleton) {
    this.maskNode.active = true
    curtain.setAnimation('001')
    curtain.addAnimation('002')
    curtain.addAnimation('003', true)
    curtain.node.on(SKELETON_COMPLETE, (name: string) => {
      if (name === '002') this.maskNode.active = false
    })
  }
}
