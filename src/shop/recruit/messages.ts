import type { Drop, Id, SC_Base } from '@/net/messages'

/** Ways to recruit. */
export enum RecruitType {
  RT_PARTNER = 1,
  RT_HOLY_COMMON = 2,
  RT_HOLY_LUXURY = 3,
  RT_HALLOWEEN = 1000,
  RT_HERO_CHALLENGE = 2000,
}

/** In one request. */
export const MOST_DRAWS = 10

export const MsgId_RecruitInfo = 111011 as Id<SC_RECRUIT_INFO>
export class CS_RECRUIT_INFO {
  mi = MsgId_RecruitInfo
  constructor(public id: RecruitType) {}
}
export interface SC_RECRUIT_INFO extends SC_Base {
  id: RecruitType
  /** Milliseconds until the next free draw. */
  t: number
  /** Draws left to the guaranteed result; 0 for the next one. */
  times: number
  /** Row of `recruit_activity`: whom the player wishes for. 0 for nobody. */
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

export const MsgId_WishingPartner = 111017 as Id<SC_WISHING_PARTNER>
export class CS_WISHING_PARTNER {
  mi = MsgId_WishingPartner
  constructor(
    public id: RecruitType,
    /** Row of `recruit_activity`. */
    public cid: number,
  ) {}
}
export interface SC_WISHING_PARTNER extends SC_Base {
  id: RecruitType
  cid: number
  /** Draws left to the new wish. */
  times: number
}

/** A reward that luck multiplied; of its drops the first is shown. */
export interface ExchangeDrop {
  /** Percent. */
  times: number
  data: Drop[]
}
