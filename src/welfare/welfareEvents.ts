/** Events of the welfare model. */
export const welfareEvent = {
  WARORDER_ARENA_EXP: 1,
  WARORDER_ARENA_LV: 2,
  /** A pack was bought or taken. */
  BUY_UPDATE: 3,
  /** A privilege card was bought or taken: its id. */
  PRIVILEGE_CARD_OWNED: 4,
  WARORDER_SEVEN_EXP: 5,
  WARORDER_SEVEN_LV: 6,
  WARORDER_DUP_LV: 7,
  WARORDER_TOWER_LV: 8,
  WARORDER_BOSS_EXP: 9,
  WARORDER_BOSS_LV: 10,
  WARORDER_WHEEL_EXP: 11,
  WARORDER_WHEEL_LV: 12,
} as const
