import type { Drop, Id, SC_Base } from '@/net/messages'

export const MsgId_MainLineInfo = 104015 as Id<SC_MainLineInfo>
export class CS_MainLineInfo {
  mi = MsgId_MainLineInfo
}
export interface SC_MainLineInfo extends SC_Base {
  /** The current stage. */
  dup: number
}

/** All waves of a stage are won. */
export const MsgId_KillMonster = 104017 as Id<SC_KillMonster>
export class CS_KillMonster {
  mi = MsgId_KillMonster
  constructor(public cid: number) {}
}
export interface SC_KillMonster extends SC_Base {
  /** The new current stage. */
  cid: number
  drop: Drop[]
}

/** Drone shots that the player fired during a wave. */
export const MsgId_ClickCount = 104019 as Id<SC_ClickCount>
export class CS_ClickCount {
  mi = MsgId_ClickCount
  constructor(public num: number) {}
}
export type SC_ClickCount = SC_Base

/** How strong a squad should be for a stage outside the main line. */
export const MsgId_FF = 104021 as Id<SC_FF>
export class CS_FF {
  mi = MsgId_FF
  constructor(public cid: number) {}
}
export interface SC_FF extends SC_Base {
  cid: number
  ff: number
}

/** Claims the next stage reward. */
export const MsgId_DupReward = 104023 as Id<SC_DupReward>
export class CS_DupReward {
  mi = MsgId_DupReward
}
export interface SC_DupReward extends SC_Base {
  /** The reward claimed last. */
  dup_reward: number
  drop: Drop[]
}

/** What the squad did while the player was away. */
export const MsgId_OfflineDup = 104039 as Id<SC_OfflineDup>
export class CS_OfflineDup {
  mi = MsgId_OfflineDup
}
export interface SC_OfflineDup extends SC_Base {
  /** Stages before and after. */
  dup_from: number
  dup_to: number
  /** Stages cleared. */
  num: number
  drop: Drop[]
}
