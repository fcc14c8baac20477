import type { Drop, Id, SC_Base } from '@/net/messages'

/** What has gathered since the last claim. */
export interface ProfitInfo {
  /** Start of the gathering in server ms. */
  t: number
  /** The longest time that counts, in ms. */
  max: number
  drop: Drop[]
}

export const MsgId_ProfitInfo = 109001 as Id<SC_ProfitInfo>
export class CS_ProfitInfo {
  mi = MsgId_ProfitInfo
}
export interface SC_ProfitInfo extends SC_Base, ProfitInfo {}

/** Claims it. The reply's `drop` is what was claimed. */
export const MsgId_GetProfit = 109003 as Id<SC_GetProfit>
export class CS_GetProfit {
  mi = MsgId_GetProfit
}
export interface SC_GetProfit extends SC_Base, ProfitInfo {}
