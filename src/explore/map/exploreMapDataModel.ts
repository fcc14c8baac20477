/*
 * Keeps the client's copy of the exploration map and turns server answers into events for the
 * pages. A list is changed before the event that tells of it goes out, because the listeners read
 * the data back from here. The whole map comes with SC_ExploreMapInfo; the other answers change
 * parts of it and so need that one to have come first. Points are changed in place, so a page may
 * hold on to a point object and see its later state.
 */
import type { BattleResult } from '@/battle/battleResult'
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { renew } from '@/core/lists'
import { logger } from '@/core/logger'
import type { EventId } from '@/engine/events'
import type { Drop } from '@/net/messages'
import { showRewards } from '@/ui/reward/showRewards'
import * as MSG_EXPLORE from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    ExploreMap: ExploreMapDataModel
  }
}

/** `type` of a map that only the tutorial leads to. */
export const STORY = 1

/** The map that the player explores and what is done on it. */
export class ExploreMapDataModel extends DataModel {
  static readonly event = {
    REFRESH_EXPLORE_MAP_INFO: 'ExploreMap.refresh_explore_map_info' as EventId,
    DELETE_CLOUD_POINT: 'ExploreMap.delete_cloud_point' as EventId<[pos: number]>,
    /** All clouds after a cloud was opened, else the new ones. */
    ADD_CLOUD_POINT: 'ExploreMap.add_cloud_point' as EventId<[tiles: number[]]>,
    DELETE_EVENT_POINT: 'ExploreMap.delete_event_point' as EventId<[pos: number]>,
    /** With `guides` the finger may show them. */
    ADD_EVENT_POINT: 'ExploreMap.add_event_point' as EventId<
      [points: MSG_EXPLORE.ExploreNode[], guides?: boolean]
    >,
    REFRESH_ELITE_POINT: 'ExploreMap.refresh_elite_point' as EventId<[point: MSG_EXPLORE.ExploreEliteNode]>,
    ENTER_POINT: 'ExploreMap.enter_point' as EventId,
    TRIGGER_BATTLE: 'ExploreMap.trigger_battle' as EventId<[result: BattleResult]>,
    TRIGGER_NEXT: 'ExploreMap.trigger_next' as EventId,
    TRIGGER_REWARD: 'ExploreMap.trigger_reward' as EventId<[drop: Drop[]]>,
    PET_REFRESH_IN_BATTLE: 'ExploreMap.pet_refresh_in_battle' as EventId,
    REFRESH_EXPLORATION_PROGRESS: 'ExploreMap.refresh_exploration_progress' as EventId,
    REFRESH_MAINMISSION_STATE: 'ExploreMap.refresh_mainmission_state' as EventId,
    ENERGY_UPDATE: 'ExploreMap.ENERGY_UPDATE' as EventId,
    FINISH_EVENT_POINT: 'exploremap.finish_event_point' as EventId<[event: number]>,
    START_EXPLORE: 'exploremap.start_explore' as EventId,
  }

  /** None before the server told. */
  exploreMapInfo: MSG_EXPLORE.SC_ExploreMapInfo | null = null
  /** Where the player is. */
  enterMapPoint: MSG_EXPLORE.ExploreNode | null = null

  override onInit() {
    const { event } = ExploreMapDataModel
    this.hear(MSG_EXPLORE.MsgId_ExploreMapInfo, reply => {
      // The lists of the former answer, empty the first time; `renew` matches them to the new ones
      // by key. A point's key holds its first event besides the tile, so tile 100 with event 5 and
      // tile 100 with event 6 are two different points. `forgetOldPoint` needs a surviving point
      // to stay the same object.
      const { info = [], pet = [] } = this.exploreMapInfo ?? {}
      this.exploreMapInfo = Object.assign(reply, {
        // Without clouds the list may be missing.
        cloud: reply.cloud ?? [],
        info: renew(info, reply.info, ({ pos, event }) => `${pos} ${event.init_event}`),
        pet: renew(pet, reply.pet, ({ petId }) => petId),
      })
      // Comes before the events, since the page reads `enterMapPoint` while it builds.
      this.forgetOldPoint()
      this.emit(event.REFRESH_EXPLORE_MAP_INFO)
      this.emit(event.PET_REFRESH_IN_BATTLE)
      this.emit(event.REFRESH_EXPLORATION_PROGRESS)
      this.emit(event.REFRESH_MAINMISSION_STATE)
      this.emit(event.ENERGY_UPDATE)
    })
    this.hear(MSG_EXPLORE.MsgId_EnterExplorePoint, this.onEnter)
    this.hear(MSG_EXPLORE.MsgId_FinishExplorePoint, this.onFinish)
    this.hear(MSG_EXPLORE.MsgId_OepnCloud, this.onOpenCloud)
    this.hear(MSG_EXPLORE.MsgId_StartExplore, ({ pet }) => {
      this.map.pet = pet
      this.emit(event.START_EXPLORE)
      this.emit(event.PET_REFRESH_IN_BATTLE)
    })
    this.hear(MSG_EXPLORE.MsgId_EliteChallageBoss, ({ pos, bd }) => {
      // With a `pos` the point leaves the list at once, though the pages wait until the fight was
      // watched before they show it.
      if (pos !== undefined) this.removePoint(pos, true)
      this.emit(event.TRIGGER_BATTLE, bd)
    })
    this.hear(MSG_EXPLORE.MsgId_LineUpPet, reply => {
      // Whoever is missing from the answer gets -1, which means no place in the squad.
      for (const pet of this.map.pet) {
        pet.pos = reply.pet.find(({ petId }) => petId === pet.petId)?.pos ?? -1
      }
      this.emit(event.PET_REFRESH_IN_BATTLE)
    })
    this.hear(MSG_EXPLORE.MsgId_RebornPet, ({ petId }) => {
      const pet = this.map.pet.find(one => one.petId === petId)
      if (!pet) return
      pet.hp = pet.mhp
      // The page hands this count to the revival panel.
      this.map.reborn++
      this.emit(event.PET_REFRESH_IN_BATTLE)
    })
    this.hear(MSG_EXPLORE.MsgId_FinishMainMission, () => {
      this.map.dup_reward = 1
      this.emit(event.REFRESH_MAINMISSION_STATE)
    })
  }

  /** 1 while the tutorial has an event point to lead to, -1 when that point is done, else 0. */
  check_open_guide() {
    const map = this.exploreMapInfo
    const row = map && tables.dup_explorer.find(map.dup)
    if (row?.type !== STORY || map!.finish === 1) return 0
    const { dup_cid } = app.datamodel.Get('MainLine')
    // The last row whose stage is reached wins, so the rows must stand in rising order. With rows
    // for stages 3 and 7 and a `dup_cid` of 5, the row for 3 is taken, and its second value is the
    // event that decides between 1 and -1.
    const step = ConfigUtil.get_guide_explore().findLast(([stage]) => stage <= dup_cid)
    if (!step) return 0
    return map!.done.includes(step[1]) ? -1 : 1
  }

  private get map() {
    return this.exploreMapInfo!
  }

  private pointAt(pos: number) {
    return this.map.info.find(point => point.pos === pos)
  }

  /**
   * With `leaves` false the player stays at a point that is gone from the list, so its next event
   * can still follow. Listeners to the removal still find `enterMapPoint` set, as it is cleared
   * after the event. A tile without a point is passed over.
   */
  private removePoint(pos: number, leaves: boolean) {
    const { info } = this.map
    const at = info.findIndex(point => point.pos === pos)
    if (at < 0) return
    const [point] = info.splice(at, 1)
    this.emit(ExploreMapDataModel.event.DELETE_EVENT_POINT, pos)
    if (leaves && this.enterMapPoint === point) this.enterMapPoint = null
  }

  /** What was begun on the map of another day is over: nobody has paid for the points of this one. */
  private forgetOldPoint() {
    const { enterMapPoint } = this
    // Compares objects, not tiles, so only a point that was carried over can match. Entering sets
    // `energy` to 0, so a price that is left marks a point not yet paid.
    this.enterMapPoint = this.map.info.find(point => point === enterMapPoint && !point.energy) ?? null
  }

  private addPoints(points: MSG_EXPLORE.ExploreNode[], guides?: boolean) {
    this.map.info.push(...points)
    this.emit(ExploreMapDataModel.event.ADD_EVENT_POINT, points, guides)
  }

  private onEnter({ pos, total_energy }: MSG_EXPLORE.SC_EnterExplorePoint) {
    const { event } = ExploreMapDataModel
    const point = this.pointAt(pos)
    if (point) {
      // Zeroed before the event, because the page updates the price when it hears of the entry.
      point.energy = 0
      this.enterMapPoint = point
      this.emit(event.ENTER_POINT)
    }
    if (total_energy === undefined) return
    this.map.total_energy = total_energy
    this.emit(event.ENERGY_UPDATE)
  }

  private onFinish(reply: MSG_EXPLORE.SC_FinishExplorePoint) {
    const { event } = ExploreMapDataModel
    const { map } = this
    const { pos, curr_event, cloud, new_main, elite_update, new_normal, drop, bd, data, pet, finish } = reply
    map.done = reply.done
    // Read first: the lines below overwrite the event number or remove the point, and the end of
    // the method still needs the old one.
    const before = this.enterMapPoint?.event.curr_event
    // Looked up before a removal, as the elite update further down still works on it.
    const point = this.pointAt(pos)
    // 0 ends the point, another number is its next event, and a missing one leaves it as it is.
    if (curr_event === 0) this.removePoint(pos, true)
    else if (curr_event && point) point.event.curr_event = curr_event
    // New clouds take the point off the map, but the player doesn't leave it. If it ended above,
    // the second removal finds nothing and does nothing.
    if (cloud) {
      map.cloud.push(...cloud)
      this.emit(event.ADD_CLOUD_POINT, cloud)
      this.removePoint(pos, false)
    }
    if (new_main) this.addPoints([new_main])
    if (elite_update && point) this.updateElite(point as MSG_EXPLORE.ExploreEliteNode, elite_update)
    if (new_normal) this.addPoints(new_normal)
    // At most one of these follows: reward, fight or next step. A point that ended above has
    // already cleared `enterMapPoint`, so no next step is announced for it.
    if (drop) {
      this.emit(event.TRIGGER_REWARD, drop)
      // Whoever left the map before the answer still sees what he found.
      showRewards(drop)
    } else if (bd) this.emit(event.TRIGGER_BATTLE, bd)
    else if (this.enterMapPoint) this.emit(event.TRIGGER_NEXT)
    if (data) {
      map.pet.push(data)
      if (data.pos >= 0) this.emit(event.PET_REFRESH_IN_BATTLE)
    }
    if (pet) {
      for (const { petId, hp } of pet) {
        const hurt = map.pet.find(one => one.petId === petId)
        if (hurt) hurt.hp = hp
      }
      this.emit(event.PET_REFRESH_IN_BATTLE)
    }
    // Compared with undefined, so that a 0 is taken over too.
    if (finish !== undefined) {
      map.finish = finish
      this.emit(event.REFRESH_MAINMISSION_STATE)
    }
    // Comes last, since the page may jump elsewhere and close on it.
    if (before && map.done.includes(before)) this.emit(event.FINISH_EVENT_POINT, before)
  }

  private updateElite(point: MSG_EXPLORE.ExploreEliteNode, update: MSG_EXPLORE.EliteUpdateInfo) {
    if (point.typ !== MSG_EXPLORE.ELITE) logger.error('刷新精英节点数据时当前节点非精英')
    // Merged into the very object that the elite view holds, so the view needs no new reference.
    Object.assign(point, update)
    this.emit(ExploreMapDataModel.event.REFRESH_ELITE_POINT, point)
  }

  private onOpenCloud({ pos, info, cloud }: MSG_EXPLORE.SC_OpenCloud) {
    const { event } = ExploreMapDataModel
    const { map } = this
    const at = map.cloud.indexOf(pos)
    if (at >= 0) {
      map.cloud.splice(at, 1)
      this.emit(event.DELETE_CLOUD_POINT, pos)
    }
    map.open.push(pos)
    this.emit(event.REFRESH_EXPLORATION_PROGRESS)
    if (info) this.addPoints([info], true)
    if (!cloud) return
    map.cloud.push(...cloud)
    // The whole list goes out, old clouds included; the page skips tiles that show one already.
    this.emit(event.ADD_CLOUD_POINT, map.cloud)
  }
}
