import type { BasePet, Id, SC_Base } from '@/net/messages'

/** Leaderboards. */
export enum RANKING_TYPE {
  RT_FF = 2,
  RT_TOWER = 5,
  RT_LEGION = 6,
  RT_WORLD_BOSS = 9,
}

/** Who holds a place. */
export interface RankingInfo {
  ff: number
  mc: number
  name: string
  pid: number
  lv: number
  /** Fighting power. */
  ffm: number
  pet: BasePet[]
  /** Stage of the main line. */
  dup: number
  head_pic: string
}

export interface PlayerRank {
  /** What the board counts. */
  rankValue: number
  rankBaseInfo: RankingInfo
}

export interface GuildRank {
  legion_name: string
  ff: number
  val: number
  /** Places of flag and sign in their lists. */
  bg: number
  logo: number
  lv: number
  id: number
  rankValue: number
}

export const msgID_Rank_Infos = 120005 as Id<SC_RankingInfos>
export class CS_RankingInfos {
  mi = msgID_Rank_Infos
  constructor(
    public id: RANKING_TYPE,
    /** Number of places asked for. */
    public rankSize: number,
  ) {}
}
export interface SC_RankingInfos extends SC_Base {
  id: RANKING_TYPE
  /** The player's own place, 0 for none, and what he has; of guilds his guild's. */
  num: number
  val: number
  /** Best first; guilds on their board. */
  rankInfo: PlayerRank[] | GuildRank[]
}

export const msgID_ActivityRankInfo = 120007 as Id<SC_ActivityRankInfo>
export class CS_ActivityRankInfo {
  mi = msgID_ActivityRankInfo
  /** Takes an `ActivityRankType`. */
  constructor(public cid: number) {}
}
export interface SC_ActivityRankInfo extends SC_Base {
  cid: number
  /** −1 without a place. */
  num: number
  val: number
  rankInfo: PlayerRank[]
}

/** The player's own place on one board. */
export interface MyRankInfo {
  id: RANKING_TYPE
  num: number
  val: number
}

export const msgID_UpdateMyRank = 120011 as Id<SC_UpdateMyRank>
export class CS_UpdateMyRank {
  mi = msgID_UpdateMyRank
  constructor(public id: RANKING_TYPE[]) {}
}
export interface SC_UpdateMyRank extends SC_Base {
  data: MyRankInfo[]
}
