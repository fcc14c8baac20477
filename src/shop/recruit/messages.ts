import type { Drop, Id, SC_Base } from '@/net/messages'

/** Ways to recruit. */
export enum RecruitType {
  RT_PARTNER = 1,
  RT_HOLY_COMMON = 2,
  RT_HOLY_LUXURY = 3,
  RT_HALLOWEEN = 1000,
  RT_HERO_CHALLENGE = 2000,
}

export const MsgId_RecruitInfo = 111011 as Id<SC_RECRUIT_INFO>
export class CS_RECRUIT_INFO {
  mi = MsgId_RecruitInfo
  constructor(public id: RecruitType) {}
}
export interface SC_RECRUIT_INFO extends SC_Base {
  id: RecruitType
  /** Milliseconds until the next free draw. */
  t: number
  /** Draws left to the guaranteed result. */
  times: number
  /** The partner that the player wishes for. */
  cid: number
  gold_cost_remain_times: number
}

export const MsgId_Recruit = 111009 as Id<SC_RECRUIT>
export class CS_RECRUIT {
  mi = MsgId_Recruit
  constructor(
    public id: number = RecruitType.RT_PARTNER,
    /** Number of draws. */
    public times = 1,
  ) {}
}
export interface SC_RECRUIT extends SC_Base {
  id: number
  times: number
  drop: Drop[]
  /** Milliseconds until the next free draw. */
  t: number
  gold_cost_remain_times: number
}

/** A reward that luck multiplied; of its drops the first is shown. */
export interface ExchangeDrop {
  /** Percent. */
  times: number
  data: Drop[]
}
