import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import type { EventId } from '@/engine/events'
import * as MSG_PROFIT from './messages'
import { profitTime } from './rules'

declare module '@/core/dataModel' {
  interface DataModels {
    Profit: ProfitDataModel
  }
}

/** What gathers by itself until the player claims it. */
export class ProfitDataModel extends DataModel {
  static readonly event = { PROFIT_INFO_UPDATE: 'profit_info_update' as EventId }

  /** Absent until the server tells it. */
  profitInfo?: MSG_PROFIT.ProfitInfo

  override onInit() {
    this.hear(MSG_PROFIT.MsgId_ProfitInfo, this.sc_profit_info)
    this.hear(MSG_PROFIT.MsgId_GetProfit, this.sc_get_profit)
  }

  /** Milliseconds of profit that wait. */
  GetProfitTime() {
    return this.profitInfo ? profitTime(this.profitInfo, app.serverData.GetTime()) : 0
  }

  private sc_profit_info(reply: MSG_PROFIT.SC_ProfitInfo) {
    this.profitInfo = reply
    this.emit(ProfitDataModel.event.PROFIT_INFO_UPDATE)
  }

  /** Its drop was paid out; a new gathering begins. */
  private sc_get_profit(reply: MSG_PROFIT.SC_GetProfit) {
    this.profitInfo = { t: reply.t, max: reply.max, drop: [] }
    this.emit(ProfitDataModel.event.PROFIT_INFO_UPDATE)
  }
}
