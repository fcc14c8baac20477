import type { Drop, Id, SC_Base } from '@/net/messages'

/** Server and client compare their clocks. */
export const MsgId_GetServerTime = 100005 as Id<SC_GetServerTime>
export class CS_GetServerTime {
  mi = MsgId_GetServerTime
}
export interface SC_GetServerTime extends SC_Base {
  /** Server time in ms. */
  t: number
  /** When the server opened, in ms. */
  o: number
}

/** Buys the gift of a VIP level. */
export const msgID_VIP_BUY = 111015 as Id<SC_VIP_BUY>
export class CS_VIP_BUY {
  mi = msgID_VIP_BUY
  constructor(public vip: number) {}
}
export interface SC_VIP_BUY extends SC_Base {
  vip: number
  drop: Drop[]
}

/** Claims the prizes of the first seven login days. */
export const MsgId_LoginSignin = 116031 as Id<SC_LoginSignin>
export class CS_LoginSignin {
  mi = MsgId_LoginSignin
}
export interface SC_LoginSignin extends SC_Base {
  /** All days claimed so far. */
  loginprize: number[]
  drop: Drop[]
}

/** A first-purchase offer was bought. */
export const MsgId_NotifyFirstCharge = 122014 as Id<SC_NotifyFirstCharge>
export interface SC_NotifyFirstCharge extends SC_Base {
  cid: number
  drop: Drop[]
}

/** The enhanced first-purchase offer was bought: table id and time in ms. */
export const MsgId_NotifyEnhancedFirstRecharge = 122022 as Id<SC_NotifyEnhancedFirstRecharge>
export interface SC_NotifyEnhancedFirstRecharge extends SC_Base {
  cid: number
  bt: number
}

/** Draws a day's reward of the enhanced first-purchase offer. */
export const MsgId_FirstGift = 122025 as Id<SC_FirstGift>
export class CS_FirstGift {
  mi = MsgId_FirstGift
  constructor(
    public cid: number,
    public day: number,
  ) {}
}
export interface SC_FirstGift extends SC_Base {
  cid: number
  day: number
  drop: Drop[]
}
