import type { EventId } from '@/engine/events'

/** Events of the welfare model. */
export const welfareEvent = {
  WARORDER_ARENA_EXP: 1 as EventId,
  WARORDER_ARENA_LV: 2 as EventId,
  /** A pack was bought or taken. */
  BUY_UPDATE: 3 as EventId,
  /** A privilege card was bought or taken. */
  PRIVILEGE_CARD_OWNED: 4 as EventId<[cid: number]>,
  WARORDER_SEVEN_EXP: 5 as EventId,
  WARORDER_SEVEN_LV: 6 as EventId,
  WARORDER_DUP_LV: 7 as EventId,
  WARORDER_TOWER_LV: 8 as EventId,
  WARORDER_BOSS_EXP: 9 as EventId,
  WARORDER_BOSS_LV: 10 as EventId,
  WARORDER_WHEEL_EXP: 11 as EventId,
  WARORDER_WHEEL_LV: 12 as EventId,
}
