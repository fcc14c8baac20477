/*
 * Describes what the arena and the server send each other. Each id is cast to an Id of its reply
 * type, and the request class for it stores the same id in mi, which ties a request to the type of
 * its answer. Requests are classes because they are built with new, while replies need no more
 * than a type.
 */
import type { Id, SC_Base } from '@/net/messages'
import type {
  ArenaBattle,
  ArenaLog,
  ArenaPlayer,
  ArenaPlayers,
  ArenaStatistics,
  ArenaTimes,
} from './arenaPlayer'

export const MsgID_ArenaInfo = 502001 as Id<SC_ARENA_INFO>
export class CS_ARENA_INFO {
  mi = MsgID_ArenaInfo
}
export interface SC_ARENA_INFO extends SC_Base, ArenaTimes {
  /** 1 when the player has a group. */
  stat: number
  section: number
  data: ArenaPlayer[]
  me: ArenaPlayer
  /** Free refreshes of the list left today, and paid ones made. */
  free: number
  num: number
  /** Free fights used today. */
  fight_free: number
}

/** Whom the player may fight. */
export const MsgID_ArenaChallengeList = 502003 as Id<ArenaPlayers>
export class CS_CHANLLENGE_LIST {
  mi = MsgID_ArenaChallengeList
}

export const MsgID_ArenaBattle = 502005 as Id<SC_BATTLE>
export class CS_BATTLE {
  mi = MsgID_ArenaBattle
  /**
   * The public parameter becomes a field of the request, so new CS_BATTLE(7) carries t_pid 7
   * beside its mi.
   */
  constructor(public t_pid: number) {}
}
export interface SC_BATTLE extends ArenaBattle {
  /**
   * Same name as in SC_ARENA_INFO, so the count is also known after a fight.
   */
  fight_free: number
}

/** Others to fight. */
export const MsgID_RefreshChallengeList = 502007 as Id<ArenaPlayers>
export class CS_REFRESH_CHANLLENGE_LIST {
  mi = MsgID_RefreshChallengeList
}

export const msgID_BattleLog = 502009 as Id<ArenaLog>
export class CS_BATTLE_Log {
  mi = msgID_BattleLog
}

export const msgID_BattleStatistics = 502011 as Id<ArenaStatistics>
export class CS_BATTLE_STATISTICS {
  mi = msgID_BattleStatistics
  constructor(public rec_id: number) {}
}

export const msgID_Ranking = 502013 as Id<SC_ARENA_RANKING>
export class CS_ARENA_RANKING {
  mi = msgID_Ranking
}
export interface SC_ARENA_RANKING extends ArenaPlayers {
  section: number
  me: ArenaPlayer
}
