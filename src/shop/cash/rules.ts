import { tables } from '@/core/app'

/** Gold that so many exchanges cost after those of today. Whoever exceeds the list pays its last price. */
export function exchangePrice(done: number, count: number) {
  const prices = tables.gold_exchange.getDataList().map(({ costNum }) => costNum)
  const next = Array.from({ length: count }, (_, i) => prices[Math.min(done + i, prices.length - 1)])
  return next.reduce((sum, price) => sum + price, 0)
}

export const exchangesADay = (vip: number) => tables.vip_stencil.get(vip)!.exchangeGold
