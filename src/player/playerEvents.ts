import type { AnyEvent, EventId } from '@/engine/events'
import type { Drop } from '@/net/messages'

/** Events of the player model. Those of the role's fields carry the new value. */
export const playerEvent = {
  /** Gold. */
  MONEY_UPDATE: 1 as EventId<[value: number]>,
  /** Cash. */
  FOOD_UPDATE: 2 as EventId<[value: number]>,
  NAME_UPDATE: 3 as EventId<[name: string]>,
  FF_UPDATE: 4 as EventId<[value: number]>,
  ENERGY_UPDATE: 5 as EventId<[value: number]>,
  SUPPLYBOX_SCORE: 6 as EventId<[value: number]>,
  SUPPLYBOX_CID: 7 as EventId,
  ENDLESS_TIMES: 8 as EventId<[value: number]>,
  HOLY_RECRUIT_SCORE: 9 as EventId<[value: number]>,
  /** A counter refills at another time: its `ReviveType`. */
  RECEIVE_TIME_UPDATE: 'receive_time_update' as EventId<[kind: number]>,
  CHOCOLATE_UPDATE: 10 as EventId<[value: number]>,
  HANDBOOK_SCORE_UPDATE: 11 as EventId<[value: number]>,
  ARENA_TIMES_UPDATE: 12 as EventId<[value: number]>,
  DUP_REWARD_UPDATE: 13 as EventId,
  VIP_EXP_UPDATE: 14 as EventId<[value: number]>,
  VIP_LV_UPDATE: 15 as EventId<[value: number]>,
  VIP_LV_GIFT: 16 as EventId,
  LOTTERY_TICKET_UPDATE: 17 as EventId<[value: number]>,
  LOGIN_PRIZE_UPDATE: 18 as EventId,
  /** A fund was bought. */
  FUND_UPDATE: 19 as EventId<[kind: number]>,
  /** A battle pass was bought. */
  WAR_ORDER_PURCHASED: 20 as EventId<[cid: number]>,
  /** Experience or level of a battle pass. */
  WAR_ORDER_EXP_UPDATE: 21 as EventId<[field: string, value: number]>,
  WAR_ORDER_LV_UPDATE: 22 as EventId<[field: string, value: number]>,
  /** A first-purchase offer was bought. */
  UPDATE_FIRST_RECHARGE: 23 as EventId<[cid: number, drop: Drop[]]>,
  /** The enhanced one was bought, or one of its days drawn. */
  UPDATE_ENHANCED_FIRST_RECHARGE: 231 as EventId<[drop?: Drop[]]>,
  GUILD_COIN: 24 as EventId<[value: number]>,
  GUILD_CONTRIBUTION: 25 as EventId<[value: number]>,
  GUILD_ENTER: 26 as EventId,
  GUILD_EXIT: 27 as EventId,
  HEAD_UPDATE: 28 as EventId<[picture: string]>,
  LOCAL_ARENA_TIMES_UPDATE: 29 as EventId<[value: number]>,
  LUCK_WHEEL_TIME: 30 as EventId<[value: number]>,
}

/** The event that tells of a changed field of the role. */
export const fieldEvents: Partial<Record<string, AnyEvent>> = {
  tre: playerEvent.MONEY_UPDATE,
  mny: playerEvent.FOOD_UPDATE,
  name: playerEvent.NAME_UPDATE,
  ff: playerEvent.FF_UPDATE,
  energy: playerEvent.ENERGY_UPDATE,
  box_score: playerEvent.SUPPLYBOX_SCORE,
  score_cid: playerEvent.SUPPLYBOX_CID,
  endless_times: playerEvent.ENDLESS_TIMES,
  holy_score: playerEvent.HOLY_RECRUIT_SCORE,
  chocolate: playerEvent.CHOCOLATE_UPDATE,
  handbook_score: playerEvent.HANDBOOK_SCORE_UPDATE,
  arena_times: playerEvent.ARENA_TIMES_UPDATE,
  vexp: playerEvent.VIP_EXP_UPDATE,
  vip: playerEvent.VIP_LV_UPDATE,
  vgift: playerEvent.VIP_LV_GIFT,
  lottery_ticket: playerEvent.LOTTERY_TICKET_UPDATE,
  lgmny: playerEvent.GUILD_COIN,
  donation: playerEvent.GUILD_CONTRIBUTION,
  local_arena_times: playerEvent.LOCAL_ARENA_TIMES_UPDATE,
  wheel_times: playerEvent.LUCK_WHEEL_TIME,
}

/** Battle passes are no part of the role record; their updates only pass through. */
export const passEvents: Partial<Record<string, AnyEvent>> = {
  awo_exp: playerEvent.WAR_ORDER_EXP_UPDATE,
  sv_exp: playerEvent.WAR_ORDER_EXP_UPDATE,
  wwo_exp: playerEvent.WAR_ORDER_EXP_UPDATE,
  wlo_exp: playerEvent.WAR_ORDER_EXP_UPDATE,
  awo_lv: playerEvent.WAR_ORDER_LV_UPDATE,
  sv_lv: playerEvent.WAR_ORDER_LV_UPDATE,
  dup_wo_lv: playerEvent.WAR_ORDER_LV_UPDATE,
  el_wo_lv: playerEvent.WAR_ORDER_LV_UPDATE,
  wwo_lv: playerEvent.WAR_ORDER_LV_UPDATE,
  wlo_lv: playerEvent.WAR_ORDER_LV_UPDATE,
}
