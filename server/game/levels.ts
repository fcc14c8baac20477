import { priceLevels } from '@/player/levelPlan'
import { Code, refuse } from './refusal'
import type { Role } from './role'

/** Pays for the levels `from` … `to`, for all of them or none. `costs` holds what leads from each level to the next. */
export function payLevels(
  role: Role,
  costs: Map<number, { upgradeCosts: number[] }>,
  from: number,
  to: number,
) {
  const price = priceLevels(level => costs.get(level)?.upgradeCosts, from, to, role.info.mny)
  if (price.CurrencyCid && !price.IsMoneyEnough) refuse(Code.NoCash)
  if (price.NextUpLevel !== to) refuse(Code.TopLevel)
  role.bag.pay([price.CurrencyCid!, price.CostCoinNum])
}
