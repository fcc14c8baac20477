import { tables } from '@/core/app'
import { DAY, HOUR, midnight } from '@/core/dates'
import { logger } from '@/core/logger'
import type { EnhancedFirstRecharge } from '@/net/loginMessages'
import { CHEST_SCORE } from '@/player/bag/messages'

/** Midnights between two moments. Clock changes make some days longer or shorter, hence the rounding. */
export const daysBetween = (from: number, to: number) => Math.round((midnight(to) - midnight(from)) / DAY)

/** The number of the day on which `now` falls; that of `start` is 1, and so is any before: the clock may have run ahead. */
export const dayNumber = (start: number, now: number) => Math.max(1, daysBetween(start, now) + 1)

/** The main-line reward after the one claimed last; 0 when none is left. */
export function nextDupReward(claimed: number) {
  const rewards = tables.main_dup_reward.getDataList()
  return rewards[rewards.findIndex(({ id }) => id === claimed) + 1]?.id ?? 0
}

/** Where the rewards for a score begin, that of the chests or that of the relics. */
export function firstScoreReward(kind: number) {
  const first = tables.reward_score.getDataList().find(({ type }) => type === kind)
  if (!first) logger.error(`reward_score 获取初始${kind === CHEST_SCORE ? '宝箱' : '圣物'}配置ID异常！！`)
  return first?.id
}

/** The score reward after the one claimed last, or after the first for who claimed none. They go round. */
export function nextScoreReward(claimed: number | undefined) {
  const rewards = tables.reward_score.getDataMap()
  const next = rewards.get(rewards.get(claimed!)?.next ?? 0)
  if (!next) logger.error('配置表 box_reward_score 找不到 id: ', claimed)
  return next
}

/** The first-purchase offer that pays on three days. */
export const enhancedFirstCharge = () => tables.first_recharge.getDataList().find(({ type }) => type === 2)

/** Where a day's reward of the enhanced first purchase stands. */
export enum FirstGiftState {
  NOT_BOUGHT,
  DRAWN,
  READY,
  LATER,
}

/** Day 1 is that of the purchase. */
export function firstGiftState(bought: EnhancedFirstRecharge | undefined, day: number, now: number) {
  if (!bought) return FirstGiftState.NOT_BOUGHT
  if (bought.draw.includes(day)) return FirstGiftState.DRAWN
  return day <= Math.abs(daysBetween(bought.bt, now)) + 1 ? FirstGiftState.READY : FirstGiftState.LATER
}

/** The shortest, when clocks change. */
const SHORT_DAY = 23 * HOUR

/**
 * Players go by their own calendar: has the day begun anywhere on earth? Somebody always sees midnight right after the
 * purchase.
 */
export const isGiftDaySomewhere = ({ bt }: EnhancedFirstRecharge, day: number, now: number) =>
  Math.abs(now - bt) > (day - 2) * SHORT_DAY
