import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { View } from '@/engine/component'
import { GuideEvent } from '@/ui/guide/guideEvent'
import type { Battle } from '../battle'
import { surroundings } from '../surroundings'

/** From this stage on everybody knows how to tap. */
const FIRST_WITHOUT = 6100010
const REST = 5000

/** A hand that shows where to tap. It comes back a while after the last tap. */
export class TapHint extends View {
  private timerId = 0

  /** It points at a place of the squad where nobody stands: the last one. */
  Show({ self, team1 }: Battle) {
    const free = self.children.findLast((_, place) => !team1.has(place))
    if (free) this.node.worldPosition = free.worldPosition
    const { gameEvent } = app
    gameEvent.on(GameEvent.CILCK_GUIDE, this.appear, this)
    gameEvent.on(GuideEvent.GUIDE_END, this.appear, this)
    gameEvent.on(GuideEvent.GUIDE_START, this.rest, this)
    this.appear()
  }

  appear() {
    this.delTimer(this.timerId)
    this.show(this.isWanted)
  }

  rest() {
    this.delTimer(this.timerId)
    this.show(false)
    if (this.isWanted) this.timerId = this.addTimer(REST, 0, () => this.appear())
  }

  release() {
    app.gameEvent.targetOff(this)
  }

  private get isWanted() {
    const stage = app.datamodel.Get('MainLine').dup_cid
    return stage > 0 && stage < FIRST_WITHOUT && !surroundings.get_guide_state()
  }

  private show(isShown: boolean) {
    for (const child of this.node.children) child.active = isShown
  }
}
