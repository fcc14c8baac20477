import { app, tables } from '@/core/app'
import type { Attribute } from '@/player/attributes'

/** What a battery does for the battle while it lasts. */
export const battery = {
  /** The row of the one that drives the drone now, or null. */
  get running() {
    const drone = app.datamodel.Get('Drone')
    const { batteryCid } = drone.GetDrone()
    return batteryCid && drone.GetBatteryRemainTime() > 0 ? tables.player_battery.get(batteryCid)! : null
  },

  /** What it adds to an attribute of every partner. */
  bonus(attribute: Attribute) {
    const row = this.running
    const place = row ? row.attribute.indexOf(attribute) : -1
    return row && place >= 0 ? row.value[place] : 0
  },
}
