/** Items that the code itself names. */
export enum ItemId {
  GOLD = 2000000,
  CASH = 2000001,
  /** Breakthroughs take it. */
  CAN = 2001001,
  MUSHROOM = 2001002,
  /** Genes take these two. */
  CELL = 2001020,
  VIRUS = 2001021,
}
