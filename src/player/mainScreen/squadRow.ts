/*
 * Redraws the squad heads whenever the partner model reports a change of formation, level or skin,
 * or the partner red dot changes. Each trigger leads to the same full redraw, so the handler needs
 * no details of the event.
 */
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { View } from '@/engine/component'
import { PartnerDataModel } from '@/partner/partnerDataModel'
import { RedDotConfig } from '@/ui/redDotConfig'
import type { SquadHead } from './squadHead'

const PARTNER_TAB = 2

/** Who fights, below the field. */
export class SquadRow extends View {
  readonly heads: SquadHead[] = []

  override onEnable() {
    const { FormationUpdate, FormationDone, LevelUP, SkinWear } = PartnerDataModel.event
    const partners = app.datamodel.Get('Partner')
    for (const event of [FormationUpdate, FormationDone, LevelUP, SkinWear]) {
      partners.on(event, this.show, this)
    }
    app.reddot.on(RedDotConfig.PartnerRoot(), this.show, this)
    // Changes made while the row was disabled went unheard, so it catches up here.
    this.show()
  }

  override onDisable() {
    app.datamodel.Get('Partner').targetOff(this)
    app.reddot.targetOff(this)
  }

  openPartners() {
    app.gameEvent.emit(GameEvent.UPDATE_NAVIGATION_BAR, PARTNER_TAB)
  }

  private show() {
    this.heads.forEach((head, slot) => {
      head.show(slot)
    })
  }
}
