import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LoadNode } from '@/core/res/loadNode'
import { assets } from '@/engine/assets'
import type { Node } from '@/engine/node'
import { SKELETON_COMPLETE, Skeleton } from '@/engine/skeleton/skeleton'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'

/** How often the closed curtain sways at most before it opens. */
const MOST_SWAYS = 12

/** The curtain between the loading screen and the game. Nothing can be touched until it has opened. */
export class MaskView extends UIView {
  spine!: LoadNode
  maskNode!: Node
  private sways = 0

  override start() {
    this.spine.onDone = () => this.play(this.spine.attachNode!.getComponent(Skeleton)!)
    this.spine.Url = 'effect/curtain'
  }

  private play(curtain: Skeleton) {
    this.maskNode.active = true
    app.gameEvent.emit(GameEvent.CURTAIN)
    curtain.setAnimation('001')
    curtain.node.on(SKELETON_COMPLETE, (name: string) => {
      if (name === '002') this.maskNode.active = false
      if (name !== '001') return
      if (!this.isStageSet && ++this.sways < MOST_SWAYS) return curtain.setAnimation('001')
      performance.mark('fight-visible')
      curtain.setAnimation('002')
      curtain.addAnimation('003', true)
    })
  }

  /** Stands everything behind the curtain? */
  private get isStageSet() {
    return app.ui.IsOpen('Background', UIID.CITY_BATTLE) && !assets.pending
  }
}
