import type { TableRecord } from '@/config/schema'
import { showFigure } from './showFigure'
import { ACTION_STATE, Figure } from './skin'
import { Stage } from './stage'

/** A partner on the podium. */
export class PartnerStage extends Stage {
  private look = 0

  /** A figure that stays goes on with what it does. */
  show(look: TableRecord<'pet_skin'>) {
    if (look.id === this.look) return
    this.look = look.id
    showFigure(this.figure, look)
  }

  /** Shows what the partner can do. */
  attack() {
    this.body?.play(ACTION_STATE.ATTACK)
    this.body?.addAnimation(ACTION_STATE.IDEL, true)
  }

  override cheer() {
    this.skeleton?.setAnimation('win')
    this.body?.addAnimation(ACTION_STATE.IDEL, true)
    super.cheer()
  }

  private get body() {
    return this.figure.attachNode?.getComponent(Figure)
  }
}
