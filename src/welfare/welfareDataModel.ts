import { DataModel } from '@/core/dataModel'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { pushBox } from '@/ui/items/pushBox'

declare module '@/core/dataModel' {
  interface DataModels {
    WelFare: WelfareDataModel
  }
}

/** Cards, funds and battle passes of the player. */
export class WelfareDataModel extends DataModel {
  override onInit() {
    this.hear(MsgID_ZeroUpdate, this.beginDay)
    this.beginDay()
  }

  /** The battle pass to advertise next; 0 or less for none. */
  GetPushBattlePassViewType() {
    return -1
  }

  private beginDay() {
    pushBox.pushViewCount = 0
  }
}
