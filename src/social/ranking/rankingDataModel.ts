/*
 * Remembers the last answer for each leaderboard and the player's own places, both keyed by board.
 * On start it listens for both messages and then asks for the own places; the boards are filled
 * when a screen asks for one. Only the own places raise an event.
 */
import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import type { EventId } from '@/engine/events'
import * as MSG_RANK from './messages'

/**
 * Adds the key to the shared interface, so that `datamodel.Get('Ranking')` has this type.
 */
declare module '@/core/dataModel' {
  interface DataModels {
    Ranking: RankingDataModel
  }
}

type Rank = MSG_RANK.PlayerRank | MSG_RANK.GuildRank
const { RT_TOWER, RT_WORLD_BOSS, RT_LEGION } = MSG_RANK.RANKING_TYPE

/**
 * Only player rows carry `rankBaseInfo`, so its presence tells a player's id from a guild's.
 */
const ownerOf = (rank: Rank) => ('rankBaseInfo' in rank ? rank.rankBaseInfo.pid : rank.id)

/** The leaderboards as they were last seen, and the player's own places. */
export class RankingDataModel extends DataModel {
  static readonly event = { REFRESH_MYRANK: 'refresh_myrank' as EventId }

  private boards = new Map<MSG_RANK.RANKING_TYPE, Rank[]>()
  private myRanks = new Map<MSG_RANK.RANKING_TYPE, MSG_RANK.MyRankInfo>()

  override onInit() {
    // Each answer replaces the board's rows as a whole.
    this.hear(MSG_RANK.msgID_Rank_Infos, ({ id, rankInfo }: MSG_RANK.SC_RankingInfos) => {
      this.boards.set(id, rankInfo)
    })
    this.hear(MSG_RANK.msgID_UpdateMyRank, this.onMyRanks)
    // Without a guild there is no own place to ask for on the guild board.
    const guilds = app.datamodel.Get('Player').HasGuild() ? [RT_LEGION] : []
    app.net.ask(new MSG_RANK.CS_UpdateMyRank([RT_TOWER, RT_WORLD_BOSS, ...guilds]))
  }

  GetRankList(type: MSG_RANK.RANKING_TYPE) {
    return this.boards.get(type)
  }

  /** The own row of a board, or that of the own guild. */
  GetMyRankDetails(type: MSG_RANK.RANKING_TYPE) {
    const { pid, legion } = app.datamodel.Get('Player').playerData
    const own = type === RT_LEGION ? legion : pid
    // An id of 0 means no guild and must not be looked up.
    return own > 0 ? this.boards.get(type)?.find(rank => ownerOf(rank) === own) : undefined
  }

  GetMyRankData(type: MSG_RANK.RANKING_TYPE) {
    return this.myRanks.get(type) ?? null
  }

  private onMyRanks({ data }: MSG_RANK.SC_UpdateMyRank) {
    // Boards that the answer leaves out keep their earlier entry.
    for (const rank of data) this.myRanks.set(rank.id, rank)
    this.emit(RankingDataModel.event.REFRESH_MYRANK)
  }
}
