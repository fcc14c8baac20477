import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { MsgID_ZeroUpdate } from '@/net/messages'
import * as MSG_AD from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    AD: ADDataModel
  }
}

/** How many clips the player has watched today. */
export class ADDataModel extends DataModel {
  /** Another count: the advertisement. */
  static readonly event = { REFRESH_AD_COUNT: 'ad.refresh_ad_count' } as const

  /** Absent until the server tells it. */
  data?: MSG_AD.ADCount[]

  override onInit() {
    const { node } = app.net
    node.addResponeHandler(MSG_AD.MsgId_ADInfo, this.sc_ad_info, this)
    node.addResponeHandler(MSG_AD.MsgId_GetADReward, this.sc_get_ad, this)
    node.addResponeHandler(MsgID_ZeroUpdate, () => app.net.send(MSG_AD.MsgId_ADInfo, new MSG_AD.CS_ADInfo()))
  }

  getADCount(cid: number) {
    return this.data?.find(entry => entry.cid === cid)?.times ?? 0
  }

  private sc_ad_info(_: 0, reply: MSG_AD.SC_ADInfo) {
    if (app.net.checkMSG(reply)) this.data = reply.data
  }

  private sc_get_ad(_: 0, reply: MSG_AD.SC_GetAD) {
    if (!app.net.checkMSG(reply)) return
    const { cid, times } = reply
    this.data = [...(this.data ?? []).filter(entry => entry.cid !== cid), { cid, times }]
    this.emit(ADDataModel.event.REFRESH_AD_COUNT, cid)
  }
}
