import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { host } from '@/engine/host'
import { MsgID_ZeroUpdate } from '@/net/messages'
import * as MSG_TIME from './messages'
import { dayNumber } from './rules'

declare module '@/core/dataModel' {
  interface DataModels {
    serverTime: ServerTimeDataModel
  }
}

const SYNC_INTERVAL = 5000

/** The server's clock, which counts on between the server's answers. */
export class ServerTimeDataModel extends DataModel {
  /** Server time in ms when it last came, and the local clock at that moment. */
  uptime = host.date()
  incrementTime = this.uptime
  server_open_time = 0
  initServerTime = false
  private timerId = 0

  override onInit() {
    app.net.node.blockWaiting.push(MSG_TIME.MsgId_GetServerTime)
    this.hear(MSG_TIME.MsgId_GetServerTime, this.onServerTime)
    // After a slow answer this clock is late: it would hide what begins with the day.
    this.hear(MsgID_ZeroUpdate, this.ask)
    this.ask()
  }

  GetTime() {
    return this.uptime + host.date() - this.incrementTime
  }

  /** Milliseconds left until a server time; negative once it has passed. */
  GetElapseTime(time: number) {
    return time - this.GetTime()
  }

  /** Days that the server has been open, the first included. */
  GetServerOpenDays() {
    return dayNumber(this.server_open_time, this.GetTime())
  }

  GetCreateRoleDays() {
    return dayNumber(app.datamodel.Get('Player').playerData.ct, this.GetTime())
  }

  private ask() {
    app.net.ask(new MSG_TIME.CS_GetServerTime())
  }

  private onServerTime({ t, o }: MSG_TIME.SC_GetServerTime) {
    if (!this.initServerTime) this.server_open_time = o
    this.initServerTime = true
    this.uptime = t
    this.incrementTime = host.date()
    app.timer.delTimer(this.timerId)
    this.timerId = app.timer.addTimer(SYNC_INTERVAL, 0, () => this.ask())
  }
}
