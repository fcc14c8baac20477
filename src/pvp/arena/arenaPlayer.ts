import type { BattleResult } from '@/battle/battleResult'
import type { Drop, SC_Base } from '@/net/messages'

// What both arenas tell in the same words.

/** A player as his arena knows him. */
export interface ArenaPlayer {
  /** His rank; 0 for none. */
  idx: number
  pid: number
  lv: number
  ff: number
  name: string
  sid: number
  score: number
  head_pic: string
}

export interface RecordPlayer {
  pid: number
  head_pic: string
  name: string
}

/** A battle of the player. */
export interface ArenaRecord {
  rec_id: number
  /** 1 when he attacked, 2 when he was attacked. */
  typ: number
  /** What it did to his score. */
  score: number
  pvo: RecordPlayer
}

/** One side of a battle, with what it did to the score. The player comes first, also when he lost. */
export interface ArenaBoardInfo extends RecordPlayer {
  score: number
}

export interface ArenaTimes {
  /** End of the season. */
  t: number
  /** Fights count in between; the end also settles the day. */
  start_time: number
  today_reward_time: number
}

export interface ArenaBattle extends SC_Base {
  bd: BattleResult
  board_info: ArenaBoardInfo[]
  drop: Drop[]
}

export interface ArenaPlayers extends SC_Base {
  data: ArenaPlayer[]
}

export interface ArenaLog extends SC_Base {
  /** The last one comes last. */
  data: ArenaRecord[]
}

/** What the statistics of a past battle need. */
export interface ArenaStatistics extends SC_Base, Pick<BattleResult['bd'], 'cs' | 'statistics'> {
  rc: number
}
