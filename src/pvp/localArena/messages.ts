/*
 * Describes the requests and answers of the local arena. Each request carries its message id as
 * `mi`, and each id constant is typed with its answer, so that whoever asks or listens knows the
 * shape that comes back.
 */
import type { Id, SC_Base } from '@/net/messages'
import type {
  ArenaBattle,
  ArenaLog,
  ArenaPlayer,
  ArenaPlayers,
  ArenaStatistics,
  ArenaTimes,
} from '../arena/arenaPlayer'

/**
 * The arena's data model listens under this id and so takes in the answer, whichever view asked.
 */
export const msgID_ArenaInfo = 502101 as Id<SC_ARENA_INFO>
export class CS_ARENA_INFO {
  mi = msgID_ArenaInfo
}
export interface SC_ARENA_INFO extends SC_Base, ArenaTimes {
  /** Whom the player may fight. */
  data: ArenaPlayer[]
  me: ArenaPlayer
  /** Free fights used today. */
  free: number
}

export const MsgID_ArenaChallengeList = 502103 as Id<ArenaPlayers>
export class CS_CHANLLENGE_LIST {
  mi = MsgID_ArenaChallengeList
}

export const msgID_LocalArenaBattle = 502105 as Id<SC_LOCAL_ARENA_BATTLE>
export class CS_LOCAL_ARENA_BATTLE {
  mi = msgID_LocalArenaBattle
  constructor(public t_pid: number) {}
}
export interface SC_LOCAL_ARENA_BATTLE extends ArenaBattle {
  free: number
}

/** Others to fight. */
export const msgID_RefreshChallengeList = 502107 as Id<ArenaPlayers>
/**
 * From this answer the data model takes `data` alone; times, own player and free fights stay as
 * they were.
 */
export class CS_REFRESH_CHANLLENGE_LIST {
  mi = msgID_RefreshChallengeList
}

export const msgID_BattleLog = 502109 as Id<ArenaLog>
export class CS_LOCAL_BATTLE_LOG {
  mi = msgID_BattleLog
}

export const msgID_BattleStatistics = 502111 as Id<ArenaStatistics>
export class CS_BATTLE_STATISTICS {
  mi = msgID_BattleStatistics
  constructor(public rec_id: number) {}
}

export const msgID_Ranking = 502113 as Id<SC_RANKING>
export class CS_RANKING {
  mi = msgID_Ranking
}
export interface SC_RANKING extends ArenaPlayers {
  /** Null for a player without a rank. */
  me: ArenaPlayer | null
}
