import type { Drop, Id, SC_Base } from '@/net/messages'

export const MsgId_BuyMoneyInfo = 111007 as Id<SC_BUY_MONEY_INFO>
export class CS_BUY_MONEY_INFO {
  mi = MsgId_BuyMoneyInfo
}
export interface SC_BUY_MONEY_INFO extends SC_Base {
  /** Exchanges made today. */
  num: number
  /** What one exchange yields. */
  drop: Drop[]
}

export const MsgId_BuyMoney = 111013 as Id<SC_BUY_MONEY>
export class CS_BUY_MONEY {
  mi = MsgId_BuyMoney
  /** So many exchanges in one go. */
  constructor(public num: number) {}
}
export interface SC_BUY_MONEY extends SC_Base {
  /** Exchanges made today, with these. */
  num: number
  drop: Drop[]
}
