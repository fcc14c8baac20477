/*
 * Keeps the number of clips watched per advertisement and tells listeners about changes. The info
 * message replaces the whole list, a watched clip replaces one entry, and the daily reset asks for
 * the list again.
 */
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import type { EventId } from '@/engine/events'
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
  static readonly event = { REFRESH_AD_COUNT: 'ad.refresh_ad_count' as EventId<[cid: number]> }

  /** Absent until the server tells it. */
  data?: MSG_AD.ADCount[]

  override onInit() {
    this.hear(MSG_AD.MsgId_ADInfo, this.sc_ad_info)
    this.hear(MSG_AD.MsgId_GetADReward, this.sc_get_ad)
    this.hear(MsgID_ZeroUpdate, () => app.net.ask(new MSG_AD.CS_ADInfo()))
  }

  getADCount(cid: number) {
    // No list yet, or no entry for this advertisement, counts as 0.
    return this.data?.find(entry => entry.cid === cid)?.times ?? 0
  }

  private sc_ad_info({ data }: MSG_AD.SC_ADInfo) {
    this.data = data
    // Goes through the table and not through `data`, since an advertisement that is gone from the
    // new list has fallen to 0 and its listeners must hear that too.
    for (const { id } of tables.advertise.getDataList()) this.emit(ADDataModel.event.REFRESH_AD_COUNT, id)
  }

  private sc_get_ad({ cid, times }: MSG_AD.SC_GetAD) {
    this.data = [...(this.data ?? []).filter(entry => entry.cid !== cid), { cid, times }]
    this.emit(ADDataModel.event.REFRESH_AD_COUNT, cid)
  }
}
