/*
 * Fills the drone's card from the player's data and the config tables, and opens the drone's
 * growth screen on a tap. The hub calls `show` after changes of level, and `showBadges` alone when
 * only the dots may have changed.
 */
import { app, tables } from '@/core/app'
import { droneBand } from '@/player/drone/rules'
import type { DroneStage } from '@/ui/figures/droneStage'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { setSectionName } from '@/ui/utils/sectionName'
import { HubCard } from './hubCard'

/** The drone, whose level is the limit of everybody's. */
export class DroneCard extends HubCard {
  declare stage: DroneStage

  show() {
    const drone = app.datamodel.Get('Drone').GetDrone()
    const { lv, section, ava } = drone
    const { name, model } = tables.avatar_stencil.get(ava)!
    setSectionName(this.LabelName, name, section)
    // The avatar tells whose numbers these are: damage counts up while it stays the same and
    // appears at once for another.
    this.showNumbers(ava, lv, droneBand(drone), tables.player_level.get(lv)!.clickDmg)
    this.stage.show(tables.model_stencil.get(model)!.model)
    this.showBadges()
  }

  showBadges() {
    this.redDot.active = app.reddot.getValue(RedDotConfig.DroneLvUp()) > 0
  }

  onDroneCardClick() {
    app.ui.Open('Box', UIID.DRONE_GROW, true)
  }
}
