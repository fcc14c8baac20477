/*
 * Holds the garden's points and the one being played, and turns server replies into events for the
 * views. Lookups hand out the stored objects themselves, so `enterMapPoint` is normally the same
 * object as its entry in the list, and a change to one shows in the other. State is written before
 * an event is emitted, so listeners can read the model right away.
 */
import type { BattleResult } from '@/battle/battleResult'
import { DataModel } from '@/core/dataModel'
import { renew } from '@/core/lists'
import type { EventId } from '@/engine/events'
import type { Drop } from '@/net/messages'
import * as MSG_PET_EXPLORE from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    petExploreMap: PetExploreMapDataModel
  }
}

/** Where the partners stand when they are off duty, and what happens to them there. */
export class PetExploreMapDataModel extends DataModel {
  static readonly event = {
    REFRESH_PET_EXPLORE_INFO: 'PetExploreMap.refresh_pet_explore_info' as EventId,
    ENTER_PET_EXPLORE_POINT: 'PetExploreMap.enter_pet_explore_point' as EventId,
    REFRESH_PET_EXPLORE_POINT: 'PetExploreMap.refresh_pet_explore_point' as EventId<[pos: number]>,
    TRIGGER_BATTLE: 'PetExploreMap.trigger_battle' as EventId<[result: BattleResult]>,
    TRIGGER_NEXT: 'PetExploreMap.trigger_next' as EventId,
    TRIGGER_REWARD: 'PetExploreMap.trigger_reward' as EventId<[drop: Drop[]]>,
  }

  /** None before the server told. */
  petExploreMapInfo: MSG_PET_EXPLORE.SC_PetExploreInfo | null = null
  /** The point that is being played. */
  enterMapPoint: MSG_PET_EXPLORE.PetExplorePoint | null = null

  override onInit() {
    const { event } = PetExploreMapDataModel
    this.hear(MSG_PET_EXPLORE.MsgId_PetExploreInfo, reply => {
      const { data = [] } = this.petExploreMapInfo ?? {}
      // Old and new points are matched by partner, not by position. Before the first reply the old
      // list is empty.
      this.petExploreMapInfo = { ...reply, data: renew(data, reply.data, ({ pet }) => pet) }
      this.emit(event.REFRESH_PET_EXPLORE_INFO)
    })
    this.hear(MSG_PET_EXPLORE.MsgId_EnterPetExplorePoint, ({ pos, curr_event }) => {
      this.enterMapPoint = this.getPosInfo(pos)
      // A position that isn't in the list leaves no point in play, and nobody is told.
      if (!this.enterMapPoint) return
      this.enterMapPoint.event = { curr_event }
      this.emit(event.ENTER_PET_EXPLORE_POINT)
    })
    this.hear(MSG_PET_EXPLORE.MsgId_FinishPetExplorePoint, this.onFinish)
    this.hear(MSG_PET_EXPLORE.MsgId_ChangePetExplorePoint, ({ idx1, idx2 }) => {
      // Both points are looked up before either is moved. Otherwise the second search could find
      // the one that has just arrived at `idx2`.
      const [one, two] = [idx1, idx2].map(pos => this.getPosInfo(pos))
      if (one) one.pos = idx2
      if (two) two.pos = idx1
      // Both positions are announced even if one is empty: after a move from 1 to 10, place 1 has
      // to be cleared too.
      for (const pos of [idx1, idx2]) this.emit(event.REFRESH_PET_EXPLORE_POINT, pos)
    })
  }

  getPosInfo(pos: number) {
    return this.petExploreMapInfo?.data.find(point => point.pos === pos) ?? null
  }

  /**
   * Emits at most one follow-up: a fight comes before a drop, and a drop before the next step.
   * When `curr_event` comes back as 0 the point is no longer in play, so without fight or drop
   * nothing follows.
   */
  private onFinish({ pos, curr_event, bd, drop }: MSG_PET_EXPLORE.SC_FinishPetExplorePoint) {
    const { event } = PetExploreMapDataModel
    const point = this.getPosInfo(pos)
    if (point) point.event = { curr_event }
    // Must come after the new `curr_event` is stored, because it reads that value through the
    // shared object.
    if (!this.enterMapPoint?.event?.curr_event) this.enterMapPoint = null
    this.emit(event.REFRESH_PET_EXPLORE_POINT, pos)
    if (bd) this.emit(event.TRIGGER_BATTLE, bd)
    else if (drop) this.emit(event.TRIGGER_REWARD, drop)
    else if (this.enterMapPoint) this.emit(event.TRIGGER_NEXT)
  }
}
