import type { Drop, Id, SC_Base } from '@/net/messages'

/** How much of something stands in the book, or could. */
export interface ActivedInfo {
  /** A partner, or the first star of a relic. */
  cid: number
  times: number
}

// ---- partners

export const msgID_PartnerInfo = 105047 as Id<SC_PartnersInfo>
export class CS_PartnersInfo {
  mi = msgID_PartnerInfo
}
export interface SC_PartnersInfo extends SC_Base {
  /** The last reward that was claimed. */
  cid: number
  /** Partners with stars that wait for their entry. */
  data: number[]
  /** Steps entered; the first one stands for star 0. */
  info: ActivedInfo[]
}

export const msgID_PartnerUpdate = 105048 as Id<SC_PartnersUpdata>
export interface SC_PartnersUpdata extends SC_Base {
  cid: number
}

export const msgID_PartnerActive = 105049 as Id<SC_PartnerActive>
export class CS_PartnerActive {
  mi = msgID_PartnerActive
  constructor(public cid: number) {}
}
export interface SC_PartnerActive extends SC_Base, ActivedInfo {}

export const msgID_GetScoreReward = 105051 as Id<SC_GetScoreReward>
export class CS_GetScoreReward {
  mi = msgID_GetScoreReward
}
export interface SC_GetScoreReward extends SC_Base {
  cid: number
  drop: Drop[]
}

// ---- relics

export const msgID_HolyBookInfo = 105069 as Id<SC_HolyBookInfo>
export class CS_HolyBookInfo {
  mi = msgID_HolyBookInfo
}
export interface SC_HolyBookInfo extends SC_Base {
  /** Stars reached, of relics with stars that wait for their entry. */
  data: ActivedInfo[]
  /** Stars entered. */
  info: ActivedInfo[]
}

export const msgID_HolyBookUpdate = 105070 as Id<SC_HolyBookUpdate>
export interface SC_HolyBookUpdate extends SC_Base {
  cid: number
  star: number
}

export const msgID_HolyBookActive = 105071 as Id<SC_HolyBookActive>
export class CS_HolyBookActive {
  mi = msgID_HolyBookActive
  constructor(public cid: number) {}
}
export interface SC_HolyBookActive extends SC_Base, ActivedInfo {}

// ---- looks

export const msgID_SkinBookInfo = 105081 as Id<SC_SkinBookInfo>
export class CS_SKinBookInfo {
  mi = msgID_SkinBookInfo
}
export interface SC_SkinBookInfo extends SC_Base {
  data: number[]
  info: number[]
}

export const msgID_SkinBookUpdate = 105082 as Id<SC_SkinBookUpdate>
export interface SC_SkinBookUpdate extends SC_Base {
  cid: number
}

export const msgID_SkinBookActive = 105083 as Id<SC_SkinBookActive>
export class CS_SkinBookActive {
  mi = msgID_SkinBookActive
  constructor(public cid: number) {}
}
export interface SC_SkinBookActive extends SC_Base {
  cid: number
}
