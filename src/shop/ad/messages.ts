import type { Drop, Id, SC_Base } from '@/net/messages'

/** Clips of one advertisement that the player watched today. */
export interface ADCount {
  cid: number
  times: number
}

export const MsgId_ADInfo = 155001 as Id<SC_ADInfo>
export class CS_ADInfo {
  mi = MsgId_ADInfo
}
export interface SC_ADInfo extends SC_Base {
  data: ADCount[]
}

/** A clip was watched. */
export const MsgId_GetADReward = 155003 as Id<SC_GetAD>
export class CS_GetADReward {
  mi = MsgId_GetADReward
  constructor(public cid: number) {}
}
export interface SC_GetAD extends SC_Base, ADCount {
  /** Absent when the reward is no item. */
  drop?: Drop[]
}
