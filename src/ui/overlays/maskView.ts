import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LoadNode } from '@/core/res/loadNode'
import { isComplete, QUIET } from '@/engine/coming'
import { host } from '@/engine/host'
import type { Node } from '@/engine/node'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { awaited } from '@/ui/sight/taps'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'

/** Milliseconds that the curtain stays closed at most. */
const LONGEST = 10_000
/** Milliseconds that the title waits for it. Later it would close in front of somebody who plays. */
const PATIENCE = 6000

/** The curtain between the loading screen and the game. Nothing can be touched until it has opened. */
export class MaskView extends UIView {
  override opensComplete = false
  spine!: LoadNode
  maskNode!: Node
  private curtain: Skeleton | null = null
  private closedAt = 0
  private quiet = 0

  override start() {
    const goWithout = this.addTimer(PATIENCE, 0, () => {
      this.spine.Url = null
      app.gameEvent.emit(GameEvent.CURTAIN)
      this.showStage()
    })
    this.spine.onDone = async ({ attachNode }) => {
      const curtain = attachNode!.getComponent(Skeleton)!
      // Until then the title stays.
      await curtain.prepare()
      if (!curtain.isValid) return
      this.delTimer(goWithout)
      this.close(curtain)
    }
    this.spine.Url = 'effect/curtain'
  }

  override update() {
    if (!this.curtain) return
    this.quiet = this.isStageSet ? this.quiet + 1 : 0
    if (this.quiet >= QUIET || host.now() - this.closedAt > LONGEST) this.open(this.curtain)
  }

  /** The clouds of the loading screen give way to these. */
  private close(curtain: Skeleton) {
    this.maskNode.active = true
    this.curtain = curtain
    this.closedAt = host.now()
    curtain.setAnimation('001', true)
    app.gameEvent.emit(GameEvent.CURTAIN)
  }

  private open(curtain: Skeleton) {
    this.curtain = null
    this.showStage()
    const parting = curtain.setAnimation('002')
    if (parting) parting.onComplete = () => (this.maskNode.active = false)
    curtain.addAnimation('003', true)
  }

  private showStage() {
    performance.mark('fight-visible')
    app.gameEvent.emit(GameEvent.CURTAIN_OPENS)
  }

  /** Stands everything behind the curtain? */
  private get isStageSet() {
    return app.ui.IsOpen('Background', UIID.CITY_BATTLE) && isComplete() && !awaited().length
  }
}
