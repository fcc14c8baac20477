import { app, tables } from '@/core/app'
import { DronesDataModel } from '@/player/drone/dronesDataModel'
import type { DroneStage } from '@/ui/figures/droneStage'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { setSectionName } from '@/ui/utils/sectionName'
import { HubCard } from './hubCard'

/** The drone, whose level is the limit of everybody's. */
export class DroneCard extends HubCard {
  declare stage: DroneStage

  show() {
    const drones = app.datamodel.Get('Drone')
    const { lv, section, ava } = drones.GetDrone()
    const { name, model } = tables.avatar_stencil.get(ava)!
    setSectionName(this.LabelName, name, section)
    const { MAX_DRONE_LV } = DronesDataModel
    const last = tables.player_level_break.find(section)?.breakLevel ?? 0
    // Breakthroughs may lie beyond the highest level, where the bar is full.
    const from = lv === MAX_DRONE_LV ? 0 : last
    const to = Math.min(drones.GetNextCanLevelUp().BreakConfig?.breakLevel ?? MAX_DRONE_LV, MAX_DRONE_LV)
    this.showNumbers(ava, lv, { from, to }, tables.player_level.get(lv)!.clickDmg)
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
