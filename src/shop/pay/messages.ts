import type { BattleResult } from '@/battle/battleResult'
import type { Id, SC_Base } from '@/net/messages'

/** Kinds of goods that are sold for money. The server finds the buyer's offer by kind and id. */
export enum CHARGE_GOODS_TYPE {
  CGT_NORMAL = 0,
  CGT_PRIVILEGE_CARD = 2,
  CGT_FIRST_RECHARGE = 3,
  CGT_PUSH_GIFT = 4,
  CGT_ACTIVITY_BUY = 5,
  CGT_FUND_CAN = 7,
  CGT_FUND_SPANNER = 8,
  CGT_WAR_ORDER = 9,
  /** The first top-up that pays on three days. */
  CGT_FIRST_RECHARGE_2 = 10,
}

/** A fight in which the player tries a partner. The reply is its record. */
export const MsgId_TestHero = 130001 as Id<SC_TestHero>
export class CS_TestHero {
  mi = MsgId_TestHero
  constructor(public cid: number) {}
}
export type SC_TestHero = SC_Base & BattleResult
