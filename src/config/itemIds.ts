/** Items that the code itself names. */
export enum ItemId {
  GOLD = 2000000,
  CASH = 2000001,
  GUILD_COIN = 2000003,
  GUILD_MEDAL = 2000004,
  /** Breakthroughs take it. */
  CAN = 2001001,
  /** Breakthroughs of gear take it. */
  MUSHROOM = 2001002,
  WRENCH = 2001003,
  /** Genes take them, and their choices viruses. */
  CELL = 2001020,
  VIRUS = 2001021,
  /** Levels of the vehicle take them. */
  VEHICLE_PART = 2001050,
}
