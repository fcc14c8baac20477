import type { Id, SC_Base } from '@/net/messages'

export const msgID_Rank_Infos = 120005 as Id<SC_RankingInfos>

/** Leaderboards. */
export enum RANKING_TYPE {
  RT_FF = 2,
  RT_TOWER = 5,
  RT_LEGION = 6,
  RT_WORLD_BOSS = 9,
}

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
}
