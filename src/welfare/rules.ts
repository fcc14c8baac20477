import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import type { FundTask, WarOrderInfo } from './messages'

/** Pages of the welfare centre, in the order of their tabs. */
export enum WELFATE_TYPE {
  WT_SIGNIN,
  WT_DAILYDEAL,
  WT_SUPER_PRIVILEGES,
  WT_VIP,
  WT_EXCHANGE_GOLD_HERO,
  WT_FUND,
  WT_ARENA_WARORDER,
  WT_DUP_WARORDER,
  WT_TOWER_WARORDER,
  WT_BOSS_WARORDER,
  WT_14DAY_RECHARGE,
  WT_TOTAL,
}

/** Privilege cards: rows of `vip_card`. */
export enum PRIVILEGE_CARD {
  P_MOON_CARD = 1,
  P_LIFE_CARD = 2,
  P_WEEK_CARD = 3,
  P_DAY_CARD = 4,
}

/** Battle passes: rows of `zhan_cfg`. */
export enum WAR_ORDER_TYPE {
  WOT_ARENA = 1,
  WOT_SEVENDAY = 2,
  /** Stages of the main line. */
  WOT_DUP = 3,
  WOT_TOWER = 4,
  WOT_BOSS = 5,
  WOT_WHEEL = 6,
}

/** Growth funds: groups of their tasks in `target_stencil`. */
export enum FUND_TYPE {
  FT_CAN_FUND = 7,
  FT_SPANNER_FUND = 8,
}

export interface FundInfo {
  config: TableRecord<'target_stencil'>
  fundData: FundTask
}

/** A level of a battle pass. */
export type PassLevel = TableRecord<'zhan_prize_cfg'>

/** The levels of a battle pass, lowest first. */
export const levelsOf = (pass: WAR_ORDER_TYPE) =>
  tables.zhan_prize_cfg.getDataList().filter(({ zhanId }) => zhanId === pass)

/** What the gift of a VIP level costs after its discount. */
export const vipGiftPrice = (level: number) => tables.vip_stencil.get(level)!.extraRewardCost[2]

/** How many levels of a pass gold can buy: without the paid track only as far as the free one goes. */
export function levelsForSale(type: WAR_ORDER_TYPE, { stat, lv }: Pick<WarOrderInfo, 'stat' | 'lv'>) {
  const last = levelsOf(type).findLast(({ drop1 }) => stat || drop1)!
  return last.level - lv
}

/** In gold. Each level costs more than the one before. */
export function passLevelsPrice(type: WAR_ORDER_TYPE, bought: number, count: number) {
  const prices = tables.zhan_cfg.get(type)!.costCounts
  const levels = Array.from(
    { length: count },
    (_, k) => prices[Math.min(Math.max(k, bought), prices.length - 1)],
  )
  return levels.reduce((sum, price) => sum + price, 0)
}

/** Row of `charge_money` that sells the can fund. */
export const CAN_FUND_PRICE = 9
