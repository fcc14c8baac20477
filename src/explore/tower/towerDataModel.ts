/*
 * Follows the player's floor in the skyscraper, its chest and the time of the next fight. Replies
 * change the one `tower_info` object in place, and `refresh_tower_info` then decides whether the
 * player moves up. The recommended power of a stage is asked for when its floor is reached, and
 * kept in `ff_data`.
 */
import type { BattleResult } from '@/battle/battleResult'
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import type { EventId } from '@/engine/events'
import type { Drop } from '@/net/messages'
import { CS_FF, MsgId_FF } from '@/player/mainLine/messages'
import * as MSG_TOWER from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    Tower: TowerDataModel
  }
}

/** How high the player has climbed the skyscraper. */
export class TowerDataModel extends DataModel {
  static readonly event = {
    REFRESH_TOWER_INFO: 'refresh_tower_info' as EventId,
    CHALLAGE_TOWER: 'challage_tower' as EventId<[floor: number, result: BattleResult]>,
    /** What a chest held. */
    REWARD_BOX: 'reward_box' as EventId<[drop: Drop[]]>,
    REFRESH_TOWER_RESTORE_TIME: 'refresh_tower_restore_time' as EventId,
    REFRESH_FF: 'refresh_Tower_ff' as EventId,
  }

  /** Where the player stands; none before the server told. */
  tower_info: MSG_TOWER.SC_TowerInfo | null = null
  /** Recommended power by stage. */
  readonly ff_data = new Map<number, number>()

  override onInit() {
    const { event } = TowerDataModel
    this.hear(MSG_TOWER.MsgId_Tower_Info, reply => {
      this.tower_info = reply
      // Moves on before the event, so listeners see the floor to fight now and not one already
      // done with.
      this.refresh_tower_info()
      this.emit(event.REFRESH_TOWER_INFO)
    })
    this.hear(MSG_TOWER.MsgId_Tower_Challage, this.cs_tower_challage)
    this.hear(MSG_TOWER.MsgId_Get_RewardBox, this.cs_get_rewardbox)
    this.hear(MSG_TOWER.MsgId_UpdateTimes, ({ t }) => {
      if (!this.tower_info) return
      this.tower_info.t = t
      this.emit(event.REFRESH_TOWER_RESTORE_TIME)
    })
    this.hear(MsgId_FF, ({ cid, ff }) => {
      this.ff_data.set(cid, ff)
      this.emit(event.REFRESH_FF)
    })
  }

  /** Moves on from a beaten floor, unless its chest waits or nothing lies above. */
  refresh_tower_info() {
    // Needs `tower_info` to be set. A beaten floor with a `dropId` and `draw` 0 stays; once `draw`
    // is 1, the player goes to `next` with both marks back at 0.
    const info = this.tower_info!
    const floor = this.askForPower(info.cid)
    if (!info.pass || !floor.next || (floor.dropId && !info.draw)) return
    Object.assign(info, { cid: floor.next, pass: 0, draw: 0 })
    this.askForPower(info.cid)
  }

  private askForPower(cid: number) {
    const floor = tables.endless_duplication_stencil.get(cid)!
    // A known power isn't asked for again.
    if (!this.ff_data.has(floor.dupcid)) app.net.ask(new CS_FF(floor.dupcid))
    return floor
  }

  private cs_tower_challage({ bd, times, t }: MSG_TOWER.SC_TowerChallage) {
    const info = this.tower_info
    if (!info) return
    // Taken before the player may move on, since the event must name the floor that was fought,
    // not the one above.
    const { cid } = info
    Object.assign(info, { times, t })
    if (bd.rc === 0) {
      info.pass = 1
      this.refresh_tower_info()
    }
    this.emit(TowerDataModel.event.CHALLAGE_TOWER, cid, bd satisfies BattleResult)
  }

  private cs_get_rewardbox({ drop }: { drop: Drop[] }) {
    this.tower_info!.draw = 1
    // The drop is announced while the player still stands on the chest's floor. Only then does he
    // move on, and the last event shows him there.
    this.emit(TowerDataModel.event.REWARD_BOX, drop)
    this.refresh_tower_info()
    this.emit(TowerDataModel.event.REFRESH_TOWER_INFO)
  }
}
