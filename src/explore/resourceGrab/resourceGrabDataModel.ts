/*
 * Keeps the cleared stages and the tries left, and answers what is open, cleared or next by
 * combining them with the rules. Replies to fights and sweeps are worked into the stored info, and
 * each such change emits the same refresh event. Until the first info has come those replies are
 * ignored.
 */
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import type { EventId } from '@/engine/events'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { GetServerTime } from '@/ui/utils/time'
import * as MSG_RESOURCE_GRAB from './messages'
import { endOfOpening, nextStage, openWeekday } from './rules'

declare module '@/core/dataModel' {
  interface DataModels {
    ResourceGrab: ResourceGrabDataModel
  }
}

/** The shops that are raided on fixed weekdays. */
export class ResourceGrabDataModel extends DataModel {
  static readonly event = {
    REFRESH_RESOUCE_GRAB_INFO: 'ResourceGrabDataModel.refresh_resouce_grab_info' as EventId,
  }

  /** None before the server told. */
  data: MSG_RESOURCE_GRAB.SC_ResouceGrabInfo | null = null

  override onInit() {
    this.hear(MSG_RESOURCE_GRAB.MsgId_ResouceGrabInfo, reply => {
      this.data = reply
      this.changed()
    })
    this.hear(MSG_RESOURCE_GRAB.MsgId_ChallageResouceGrab, ({ bd, cid, remain }) => {
      if (!this.data) return
      // A reply without `remain` keeps the old count.
      this.data.remain = remain ?? this.data.remain
      // Only a result with `rc` 0 clears the stage, which makes the next one available.
      if (bd.rc === 0) this.data.cids.push(cid)
      this.changed()
    })
    this.hear(MSG_RESOURCE_GRAB.MsgId_MopUpResouceGrab, ({ remain }) => {
      if (!this.data) return
      this.data.remain = remain
      this.changed()
    })
    this.hear(MsgID_ZeroUpdate, () => {
      // Asks anew only if the info was fetched before; otherwise there is nothing to renew.
      if (this.data) app.net.ask(new MSG_RESOURCE_GRAB.CS_ResouceGrabInfo())
    })
  }

  /** The weekday, 1 to 7, of an open group; 0 when it is closed. */
  active_week(group: number, time = 0) {
    // A time of 0 means now, by the server's clock.
    return openWeekday(group, time || GetServerTime())
  }

  has_open(group: number) {
    return this.active_week(group) > 0
  }

  /** −1 for a closed group, −2 for one that never closes. */
  get_end_time(group: number) {
    return endOfOpening(group, GetServerTime())
  }

  has_finish_dup(stage: number) {
    return !!this.data?.cids.includes(stage)
  }

  /** Stages are cleared in order. */
  has_challage_dup(stage: number) {
    const { groupId } = tables.resource_grab.get(stage)!
    // With stages 1, 2, 3 and only 1 cleared, this is true for 2 alone. Before any info the first
    // stage counts as next; when all are cleared, none does.
    return nextStage(groupId, this.data?.cids ?? [])?.id === stage
  }

  private changed() {
    this.emit(ResourceGrabDataModel.event.REFRESH_RESOUCE_GRAB_INFO)
  }
}
