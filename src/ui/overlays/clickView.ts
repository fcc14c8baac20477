import { app } from '@/core/app'
import type { Point } from '@/engine/math'
import { SKELETON_COMPLETE, Skeleton } from '@/engine/skeleton/skeleton'
import { addTouchDispatcher, removeTouchDispatcher, TOUCH_END, type TouchDispatcher } from '@/engine/touch'
import { UIView } from '@/ui/uiView'
import { clickEffect } from '@/ui/utils/clickEffect'

/** Sparkles where the player lifts a finger. */
export class ClickView extends UIView {
  private playIdx = 0
  /** Sees every touch, also those that a button takes, and lets all of them pass. */
  private dispatcher: TouchDispatcher = {
    priority: 2,
    dispatchEvent: touch => {
      const { type, point } = touch
      // Whoever takes the touch may want to answer it with an effect of its own.
      if (type === TOUCH_END) this.addTimer(0, 0, () => this.play(point))
      return true
    },
  }

  override onOpen() {
    addTouchDispatcher(this.dispatcher)
  }

  override onClose() {
    removeTouchDispatcher(this.dispatcher)
  }

  private play(point: Point) {
    const isWanted = clickEffect.isclickEffect
    clickEffect.isclickEffect = true
    if (!isWanted || !app.datamodel.Get('Setting').ClickEffectEnable) return
    const { children } = this.node
    const spot = children[this.playIdx++ % children.length]
    const skeleton = spot.getComponentInChildren(Skeleton)
    if (!skeleton) return
    spot.worldPosition = point
    spot.active = true
    skeleton.setAnimation('animation1')
    skeleton.node.once(SKELETON_COMPLETE, () => (spot.active = false))
  }
}
