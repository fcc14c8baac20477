import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import type { EventId } from '@/engine/events'
import { sdk } from '@/net/sdk'
import * as MSG_BATTLE from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    MainLine: MainLineDataModel
  }
}

/** Where the squad stands in the endless line of stages. Only the server moves it on. */
export class MainLineDataModel extends DataModel {
  static readonly event = {
    /** The current stage is to be begun, a new one or the same again. */
    REFRESH_MAIN_LINE_INFO: 'MainLine.MainLineInfo' as EventId,
    REFRESH_DROP: 'MainLine.refresh_drop' as EventId,
    /** A stage was cleared. */
    NEXT_MAIN_LINE: 'MainLine.next_mainline' as EventId,
  }

  /** The current stage; 0 until the server tells it. */
  dup_cid = 0
  /** Coins as the player sees them fall: so far, in the whole stage, for each monster. */
  drop_coin_num = 0
  drop_all_coin_num = 0
  average_coin = 0

  /** Shots that the player has fired towards the drone's burst. The battle keeps them here, since it is remade often. */
  energyClickCount = 0
  /** Seconds that the burst has lasted. */
  energyElapseTime = 0
  /** Shots that start a burst, and its seconds. */
  readonly maxEnergyTime = 10

  override onInit() {
    // The squad reports them by itself.
    app.net.node.blockWaiting.push(MSG_BATTLE.MsgId_KillMonster, MSG_BATTLE.MsgId_ClickCount)
    this.hear(MSG_BATTLE.MsgId_MainLineInfo, this.sc_MainLineInfo)
    // A refused report begins the stage anew.
    app.net.node.addResponeHandler(MSG_BATTLE.MsgId_KillMonster, this.sc_KillMonster, this)
    this.hear(MSG_BATTLE.MsgId_OfflineDup, this.sc_offline_dup)
  }

  /** A monster died. */
  drop() {
    this.drop_coin_num = Math.min(this.drop_coin_num + this.average_coin, this.drop_all_coin_num)
    this.emit(MainLineDataModel.event.REFRESH_DROP)
  }

  /** Begins to count the coins of the current stage. */
  refresh_drop() {
    const stage = tables.main_dup.get(this.dup_cid)
    const coins = stage?.drop.length ? tables.drop_c.get(stage.drop[0])?.num[0] : undefined
    const monsters = (stage?.groupId ?? []).flatMap(id => tables.monster_group.get(id)?.monsterId ?? [])
    const count = monsters.filter(id => id !== 0).length
    this.drop_coin_num = 0
    this.drop_all_coin_num = coins ?? this.drop_all_coin_num
    this.average_coin = count ? Math.floor(this.drop_all_coin_num / count) : 0
    this.emit(MainLineDataModel.event.REFRESH_DROP)
  }

  private sc_MainLineInfo(reply: MSG_BATTLE.SC_MainLineInfo) {
    this.moveTo(reply.dup)
    this.emit(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO)
    this.refresh_drop()
    app.reddot.updateCoudition()
  }

  private sc_KillMonster(_: 0, reply: MSG_BATTLE.SC_KillMonster) {
    const isCleared = reply.code === 0
    if (isCleared) this.moveTo(reply.cid)
    this.emit(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO)
    if (!isCleared) return
    this.emit(MainLineDataModel.event.NEXT_MAIN_LINE)
    this.refresh_drop()
    app.reddot.updateCoudition()
  }

  private sc_offline_dup({ dup_to }: MSG_BATTLE.SC_OfflineDup) {
    const hasMoved = dup_to !== this.dup_cid
    this.moveTo(dup_to)
    if (hasMoved) {
      this.emit(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO)
      this.refresh_drop()
    }
    app.reddot.updateCoudition()
  }

  private moveTo(stage: number) {
    this.dup_cid = stage
    sdk.UpdateRoleInfo('dup', stage)
  }
}
