import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import { Component } from '@/engine/component'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { sdk } from '@/net/sdk'
import { isFree } from '@/ui/free'
import { CheckOpenPushBox } from '@/ui/items/pushBox'
import { UIModule } from '@/ui/uiModule'

/** Offers are pushed at the player only while he looks at the battle and nothing else. */
export class PushBoxes extends Component {
  override onEnable() {
    const { ui, net, datamodel } = app
    ui.on(UIModule.event.ON_CLOSE, this.check, this)
    net.hear(MsgID_ZeroUpdate, this.check, this)
    datamodel.Get('Activity').on(ActivityDataModel.event.REFRESH_PUSH_GIFT_INFO, this.check, this)
    this.addTimer(2000, 0, () => this.check())
  }

  override onDisable() {
    const { ui, net, datamodel } = app
    ui.targetOff(this)
    net.node.targetOff(this)
    datamodel.Get('Activity').targetOff(this)
  }

  private check() {
    if (isFree() && sdk.isPay()) CheckOpenPushBox()
  }
}
