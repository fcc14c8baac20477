/*
 * Keeps what the server tells about the arena across servers: the season, the day's hours, the
 * player's group and the refreshes and fights left. A full answer replaces everything, while the
 * answers to a refresh or a fight adjust only their own counters. The screens read these fields,
 * so the counters move when the server has answered and not at the tap.
 */
import { ConfigUtil } from '@/config/config'
import { Feature } from '@/config/feature'
import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { systemOpen } from '@/ui/systemOpen'
import { GetServerTime } from '@/ui/utils/time'
import type { ArenaPlayer } from './arenaPlayer'
import * as MSG_ARENA from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    Arena: AreanaDataModel
  }
}

export enum ARENA_GROUP {
  AG_FOOL_BIRD = 1,
  AG_ULTRA,
  AG_ELITE,
  AG_HERO,
  AG_LEGEND,
}

/** Text ids of the groups' names. */
export const ArenaGroupName: Record<ARENA_GROUP, string> = {
  [ARENA_GROUP.AG_FOOL_BIRD]: 'Arena.foolbrid',
  [ARENA_GROUP.AG_ULTRA]: 'Arena.ultra',
  [ARENA_GROUP.AG_ELITE]: 'Arena.elite',
  [ARENA_GROUP.AG_HERO]: 'Arena.hero',
  [ARENA_GROUP.AG_LEGEND]: 'Arena.legend',
}

/**
 * Config entry whose first number is the day's allowance of free fights.
 */
const FREE_FIGHTS = 9000741

/** The player's group. */
export interface ArenaInfo {
  section: ARENA_GROUP
  data: ArenaPlayer[]
  me: ArenaPlayer
}

/** The arena across servers. */
export class AreanaDataModel extends DataModel {
  /** End of the season. */
  SeasonCD = 0
  TodayStartTime = 0
  TodayRewardCD = 0
  /** None without a group. */
  GroupInfo: ArenaInfo | null = null
  /** Free refreshes of the list left today, and paid ones made. */
  FreeTime = 0
  ItemTime = 0
  /** Free fights left today. */
  FightFreeTime = 0

  override onInit() {
    this.hear(MSG_ARENA.MsgID_ArenaInfo, this.onInfo)
    // Free refreshes are used up first; from then on each answer raises the paid count, so
    // FreeTime doesn't fall below zero.
    this.hear(MSG_ARENA.MsgID_RefreshChallengeList, () => {
      if (this.FreeTime > 0) this.FreeTime--
      else this.ItemTime++
    })
    this.hear(MSG_ARENA.MsgID_ArenaBattle, ({ fight_free }) => this.countFights(fight_free))
    this.hear(MsgID_ZeroUpdate, () => {
      // The new day's counters are asked for only if the player has the arena open to him.
      if (systemOpen.Check(Feature.ARENA)) app.net.ask(new MSG_ARENA.CS_ARENA_INFO())
    })
  }

  get HasGroup() {
    return !!this.GroupInfo
  }

  IsCrossServerArenaTodayInTimeRange() {
    const now = GetServerTime()
    // The start belongs to the range, the end doesn't.
    return now >= this.TodayStartTime && now < this.TodayRewardCD
  }

  /** Milliseconds until the season ends. */
  GetArenaCompletedCD() {
    return Math.max(0, this.SeasonCD - GetServerTime())
  }

  private onInfo(reply: MSG_ARENA.SC_ARENA_INFO) {
    const { t, start_time, today_reward_time, stat, section, data, me, free, num, fight_free } = reply
    // Only a stat of 1 means a group. Otherwise the group and both refresh counters are reset, so
    // nothing of an earlier group lingers.
    const hasGroup = stat === 1
    this.SeasonCD = t
    this.TodayStartTime = start_time
    this.TodayRewardCD = today_reward_time
    this.countFights(fight_free)
    this.GroupInfo = hasGroup ? { section, data, me } : null
    this.FreeTime = hasGroup ? free : 0
    this.ItemTime = hasGroup ? num : 0
  }

  private countFights(used: number) {
    // The server sends the fights used, not those left: an allowance of 5 with 2 used leaves 3.
    this.FightFreeTime = ConfigUtil.get_discrete_data_to_numbers(FREE_FIGHTS)[0] - used
  }
}
