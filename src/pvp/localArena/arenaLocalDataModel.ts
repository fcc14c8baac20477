/*
 * Keeps what the server told about the local arena and derives a badge from it. An info message
 * sets times, players and free fights and then the badge, while a refreshed list replaces just the
 * opponents. The daily reset asks for the info again if the feature is open, and the answer takes
 * the same way in.
 */
import { ConfigUtil } from '@/config/config'
import { Feature } from '@/config/feature'
import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'
import { GetServerTime } from '@/ui/utils/time'
import type { ArenaPlayer } from '../arena/arenaPlayer'
import * as MSG_LOCAL_ARENA from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    ArenaLocal: ArenaLocalDataModel
  }
}

const FREE_FIGHTS = 9000740

/** The arena of the player's own server. */
export class ArenaLocalDataModel extends DataModel {
  /** End of the season. */
  FinishTime = 0
  TodayStartTime = 0
  TodayRewardCD = 0
  /** Whom the player may fight, best first. */
  LocalPlayers: ArenaPlayer[] = []
  /** None before the server told. */
  MySelf: ArenaPlayer | null = null
  /** Free fights left today. */
  FreeChanllengeTime = 0
  private timerId = 0

  override onInit() {
    this.hear(MSG_LOCAL_ARENA.msgID_ArenaInfo, this.onInfo)
    this.hear(MSG_LOCAL_ARENA.msgID_RefreshChallengeList, ({ data }) => this.setPlayers(data))
    this.hear(MsgID_ZeroUpdate, () => {
      if (systemOpen.Check(Feature.LOCAL_ARENA)) app.net.ask(new MSG_LOCAL_ARENA.CS_ARENA_INFO())
    })
  }

  IsLocalArenaTodayInTimeRange() {
    const now = GetServerTime()
    // The start belongs to the range, the end doesn't. With both still 0 this is false.
    return now >= this.TodayStartTime && now < this.TodayRewardCD
  }

  SortPlayers() {
    this.LocalPlayers.sort((a, b) => a.idx - b.idx)
  }

  private setPlayers(players: ArenaPlayer[]) {
    this.LocalPlayers = players
    this.SortPlayers()
  }

  private onInfo({ t, start_time, today_reward_time, data, me, free }: MSG_LOCAL_ARENA.SC_ARENA_INFO) {
    this.FinishTime = t
    this.TodayStartTime = start_time
    this.TodayRewardCD = today_reward_time
    this.setPlayers(data)
    this.MySelf = me
    // The server counts fights used, this field those left: 5 configured and 2 used give 3.
    this.FreeChanllengeTime = ConfigUtil.get_discrete_data_to_numbers(FREE_FIGHTS)[0] - free
    this.showBadge()
  }

  /** The badge keeps to the hours of the arena. */
  private showBadge() {
    const calls = this.FreeChanllengeTime > 0 && this.IsLocalArenaTodayInTimeRange()
    app.reddot.setValue(RedDotConfig.ArenaLocal(), Number(calls))
    // Each call sets its own timer, so the earlier one has to go or they would pile up.
    app.timer.delTimer(this.timerId)
    const now = GetServerTime()
    // Before the start this finds the start, during the hours the end. After both there is none,
    // and the badge stays until the next info.
    const next = [this.TodayStartTime, this.TodayRewardCD].find(time => time > now)
    if (next) this.timerId = app.timer.addTimer(next - now, 0, () => this.showBadge())
  }
}
