import { tables } from '@/core/app'

/**
 * What has to go into a worn gem so that it gains a level: gems of its own kind, or smaller ones that are merged
 * for it. Null when the bag can't supply them.
 */
export function gemsForLevel(gem: number, owned: (gem: number) => number): Map<number, number> | null {
  const { nextCid, costItem, costCount } = tables.gem_stone.get(gem)!
  if (!nextCid) return null
  const used = new Map<number, number>()
  for (let kind = costItem, missing = costCount; missing > 0; ) {
    const taken = Math.min(missing, owned(kind))
    if (taken) used.set(kind, taken)
    missing -= taken
    if (!missing) break
    const smaller = tables.gem_stone.getDataList().find(row => row.nextCid === kind)
    if (!smaller) return null
    kind = smaller.id
    missing *= smaller.costCount + 1
  }
  return used
}
