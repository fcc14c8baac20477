import type { EventId } from '@/engine/events'
import { app } from './app'
import { DataModel } from './dataModel'

declare module './dataModel' {
  interface DataModels {
    Setting: SettingDataModel
  }
}

const BATTERY_CD = 'batteryModelCD'
const CLICK_EFFECT = 'clickEffectEnalbe'

/** What the player set for this device. */
export class SettingDataModel extends DataModel {
  static readonly event = { UPDATE_BATTERYCD: 'update_batterycd' as EventId }

  private batteryCD = app.storage.getNumber(BATTERY_CD)
  private clickEffect = app.storage.get(CLICK_EFFECT, 'true') === 'true'

  /** Seconds without a touch before the battery saver opens; 0 for never. */
  get BatteryCD() {
    return this.batteryCD
  }

  set BatteryCD(seconds: number) {
    if (seconds === this.batteryCD) return
    this.batteryCD = seconds
    app.storage.set(BATTERY_CD, seconds)
    this.emit(SettingDataModel.event.UPDATE_BATTERYCD)
  }

  /** Do touches show an effect? */
  get ClickEffectEnable() {
    return this.clickEffect
  }

  set ClickEffectEnable(isOn: boolean) {
    if (isOn === this.clickEffect) return
    this.clickEffect = isOn
    app.storage.set(CLICK_EFFECT, isOn)
  }
}
