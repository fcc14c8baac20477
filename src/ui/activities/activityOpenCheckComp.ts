import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'

/** Shows a node while an activity runs. It stands beside that node: a hidden one hears nothing. */
export class ActivityOpenCheckComp extends Component {
  owner: Node | null = null
  groupId = 0

  override onEnable() {
    const { REFRESH_ACTIVITY_INFO } = ActivityDataModel.event
    app.datamodel.Get('Activity').on(REFRESH_ACTIVITY_INFO, this.CheckAcitivityOpen, this)
    this.CheckAcitivityOpen()
  }

  override onDisable() {
    app.datamodel.Get('Activity').targetOff(this)
  }

  CheckAcitivityOpen() {
    const isOpen = this.IsOpen()
    if (this.owner) this.owner.active = isOpen
    return isOpen
  }

  IsOpen() {
    return app.datamodel.Get('Activity').hasActivityOpenTime(this.groupId)
  }
}
