import type { BattleResult } from '@/battle/battleResult'
import type { Drop, Id, SC_Base } from '@/net/messages'

export const MsgId_Tower_Info = 133001 as Id<SC_TowerInfo>
export class CS_TowerInfo {
  mi = MsgId_Tower_Info
}
export interface SC_TowerInfo extends SC_Base {
  /** Floor that the player stands on. */
  cid: number
  /** 1 when it is beaten. */
  pass: number
  /** 1 when its chest is open. */
  draw: number
  /** Fights left, and when the next one comes. */
  times: number
  t: number
}

/** Fights the floor that the player stands on. */
export const MsgId_Tower_Challage = 133003 as Id<SC_TowerChallage>
export class CS_TowerChallage {
  mi = MsgId_Tower_Challage
}
export interface SC_TowerChallage extends SC_Base {
  drop: Drop[]
  bd: BattleResult
  times: number
  t: number
}

/** Opens the chest behind every tenth floor. */
export const MsgId_Get_RewardBox = 133007 as Id<SC_GetRewardBox>
export class CS_GetRewardBox {
  mi = MsgId_Get_RewardBox
}
export interface SC_GetRewardBox extends SC_Base {
  drop: Drop[]
}

/** Unasked: when the next fight comes. */
export const MsgId_UpdateTimes = 133008 as Id<SC_UpdateTimes>
export interface SC_UpdateTimes extends SC_Base {
  t: number
}
