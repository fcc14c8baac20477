import type { BattleResult } from '@/battle/battleResult'
import type { Drop, Id, SC_Base } from '@/net/messages'

export const MsgId_ResouceGrabInfo = 131001 as Id<SC_ResouceGrabInfo>
export class CS_ResouceGrabInfo {
  mi = MsgId_ResouceGrabInfo
}
export interface SC_ResouceGrabInfo extends SC_Base {
  /** Stages that the player has cleared. */
  cids: number[]
  /** Tries left today. */
  remain: number
}

export const MsgId_ChallageResouceGrab = 131003 as Id<SC_ChallageResouceGrab>
export class CS_ChallageResouceGrab {
  mi = MsgId_ChallageResouceGrab
  constructor(public cid: number) {}
}
export interface SC_ChallageResouceGrab extends SC_Base {
  bd: BattleResult
  drop: Drop[]
  remain: number
  cid: number
}

/** Takes the loot of a cleared stage without a fight. */
export const MsgId_MopUpResouceGrab = 131005 as Id<SC_MopUpResouceGrab>
export class CS_MopUpResouceGrab {
  mi = MsgId_MopUpResouceGrab
  constructor(public cid: number) {}
}
export interface SC_MopUpResouceGrab extends SC_Base {
  drop: Drop[]
  remain: number
}
