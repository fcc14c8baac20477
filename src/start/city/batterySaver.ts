/*
 * Counts down the idle time set by the player and opens the saver's screen at its end. Everything
 * leads to `arm`, which starts the countdown afresh: `start`, a finished touch, a changed setting
 * and the closing of the saver itself. `stop` undoes what `start` registered.
 */
import { app } from '@/core/app'
import { SettingDataModel } from '@/core/settingDataModel'
import { addTouchDispatcher, removeTouchDispatcher, TOUCH_END, type TouchDispatcher } from '@/engine/touch'
import { UIID } from '@/ui/uiid'
import { UIModule } from '@/ui/uiModule'

/** Opens the battery saver when nobody has touched the screen for as long as the player wants. */
export class BatterySaver {
  private timerId = 0
  private dispatcher: TouchDispatcher = {
    priority: 2,
    dispatchEvent: ({ type }) => {
      if (type === TOUCH_END) this.arm()
      return true
    },
  }

  start() {
    addTouchDispatcher(this.dispatcher)
    app.datamodel.Get('Setting').on(SettingDataModel.event.UPDATE_BATTERYCD, this.arm, this)
    app.ui.on(UIModule.event.ON_CLOSE, this.onClosed, this)
    this.arm()
  }

  stop() {
    removeTouchDispatcher(this.dispatcher)
    app.datamodel.Get('Setting').targetOff(this)
    app.ui.targetOff(this)
    app.timer.delTimer(this.timerId)
  }

  private arm() {
    const { timer, datamodel } = app
    // The old timer goes first, so no more than one countdown runs.
    timer.delTimer(this.timerId)
    const seconds = datamodel.Get('Setting').BatteryCD
    // A setting of 0 turns the saver off; the old timer is already gone by then.
    if (!seconds) return
    this.timerId = timer.addTimer(seconds * 1000, 0, () => app.ui.Open('ECO', UIID.ECOView, true))
  }

  private onClosed(_group: string, path: string) {
    // The countdown is spent once the saver has opened, so its closing starts the next. Other
    // screens do not matter.
    if (path === UIID.ECOView) this.arm()
  }
}
