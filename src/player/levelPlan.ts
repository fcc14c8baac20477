import { CurrencyType } from '@/config/currencyType'
import { logger } from '@/core/logger'

/** What the next step of growth is and costs: a breakthrough, or as many levels as the cash covers. */
export class UpLevelInfo<BreakRow = unknown> {
  /** Price of the levels. When the cash falls short it ends with the first level that is too dear. */
  CostCoinNum = 0
  CurrencyCid?: number
  IsMoneyEnough = false
  /** The level reached, or the one that is too dear; absent when there is no higher level. */
  NextUpLevel?: number

  /** A breakthrough is due before any level. */
  isNeedBreakLv = false
  BreakItemCid?: number
  CostItemNum = 0
  IsItemEnough = false
  /** The breakthrough that is due or that ends the levels; null when none is ahead. */
  BreakConfig: BreakRow | null = null
}

/** The price from a level to the next: type code, item, count. */
type LevelCost = (level: number) => number[] | undefined

/** Players grow by one of these many levels at once. */
const STEPS = [1, 5, 10, 50]

/** Adds up the levels `from` … `to` as far as the cash goes. `spent` is what levels before them cost. */
export function priceLevels<BreakRow>(costOf: LevelCost, from: number, to: number, cash: number, spent = 0) {
  const info = new UpLevelInfo<BreakRow>()
  let total = spent
  for (let level = from; level < to; level++) {
    const cost = costOf(level)
    if (!cost) break
    const [type, currency, amount] = cost
    info.NextUpLevel = level + 1
    if (type !== CurrencyType.CASH) {
      logger.error('配置消耗异常！')
      break
    }
    total += amount
    info.CurrencyCid = currency
    info.CostCoinNum = total
    info.IsMoneyEnough = cash >= total
    if (!info.IsMoneyEnough) break
  }
  return info
}

/** The largest step that the cash covers, never past `max` or a breakthrough; if it covers none, one level. */
export function planLevels<BreakRow extends { breakLevel: number }>(
  costOf: LevelCost,
  level: number,
  max: number,
  bound: BreakRow | null,
  cash: number,
) {
  const end = Math.min(max, bound?.breakLevel ?? max)
  let plan = new UpLevelInfo<BreakRow>()
  let reached = level
  for (const step of STEPS) {
    const target = Math.min(level + step, end)
    const next = priceLevels<BreakRow>(costOf, reached, target, cash, plan.CostCoinNum)
    if (next.IsMoneyEnough || step === STEPS[0]) plan = next
    if (!next.IsMoneyEnough) break
    reached = target
  }
  plan.BreakConfig = bound
  return plan
}

/** The plan while a breakthrough is due: its price is [type code, item, count]. */
export function planBreak<BreakRow extends { upgradeCosts: number[] }>(
  row: BreakRow,
  countOf: (item: number) => number,
) {
  const info = new UpLevelInfo<BreakRow>()
  const [, item, count] = row.upgradeCosts
  info.isNeedBreakLv = true
  info.BreakItemCid = item
  info.CostItemNum = count
  info.IsItemEnough = countOf(item) >= count
  info.BreakConfig = row
  return info
}
