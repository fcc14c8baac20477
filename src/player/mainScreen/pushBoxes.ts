import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import { Component } from '@/engine/component'
import { sdk } from '@/net/sdk'
import { CheckOpenPushBox } from '@/ui/activities/pushBox'
import { isCovered, whenFree } from '@/ui/sight/free'
import { UIModule } from '@/ui/uiModule'

/** Offers are pushed at the player when he comes back to the battle, after all that waits for him there. */
export class PushBoxes extends Component {
  override onEnable() {
    const { REFRESH_PUSH_GIFT_INFO, DAY_BEGUN } = ActivityDataModel.event
    app.ui.on(UIModule.event.ON_CLOSE, this.check, this)
    for (const event of [REFRESH_PUSH_GIFT_INFO, DAY_BEGUN]) this.activities.on(event, this.check, this)
    this.addTimer(2000, 0, () => this.check())
  }

  override onDisable() {
    app.ui.targetOff(this)
    this.activities.targetOff(this)
  }

  private get activities() {
    return app.datamodel.Get('Activity')
  }

  private check() {
    if (!isCovered('Background') && sdk.isPay()) whenFree(CheckOpenPushBox)
  }
}
