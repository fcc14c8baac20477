/*
 * Carries a gift code to the server and brings back what it pays.
 */
import type { Drop, Id, SC_Base } from '@/net/messages'

/** Redeems a gift code. */
export const MsgId_GiftCode = 116009 as Id<SC_GiftCode>
export class CS_GiftCode {
  mi = MsgId_GiftCode
  constructor(public code: string) {}
}
export interface SC_GiftCode extends SC_Base {
  drop: Drop[]
}
