/** Items that the code itself names. */
export enum ItemId {
  GOLD = 2000000,
  CASH = 2000001,
  /** Breakthroughs take it. */
  CAN = 2001001,
}
