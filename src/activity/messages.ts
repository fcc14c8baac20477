import type { Id, SC_Base } from '@/net/messages'

/** How far the player is with one row of `operating_activities_prize`. */
export interface Active {
  cid: number
  tgt: number
  /** 1 once the reward was claimed. */
  rwd: number
  /** How often a row with a price can still be bought. */
  single_buy: number
}

/** The player came further with a row. */
export const MsgId_NotifyPushActivity = 122020 as Id<SC_NotifyPushActivity>
export interface SC_NotifyPushActivity extends SC_Base {
  cid: number
}
