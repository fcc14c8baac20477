import { app, tables } from '@/core/app'
import { getSortValue } from '@/core/lists'
import { BagTabType, type GoodsInfo } from './goods'

/** What can become something else comes first, then what is rare. */
const weights: Partial<Record<BagTabType, (cid: number) => number>> = {
  [BagTabType.BT_FRAGMENT](cid) {
    const isWhole = app.datamodel.Get('Partner').IsChipCanSynthesis(cid)
    return 1000 * Number(isWhole) + 100 * tables.prop_stencil.get(cid)!.quality
  },
  [BagTabType.BT_HOLY](cid) {
    const { quality, star } = tables.holy.get(cid)!
    return 1000 * Number(app.datamodel.Get('Partner').IsBagHolyCanStarUp(cid)) + 100 * quality + 10 * star
  },
}

function compareGems({ data: a }: GoodsInfo, { data: b }: GoodsInfo) {
  const [gemA, gemB] = [a, b].map(({ cid }) => tables.gem_stone.get(cid)!)
  return getSortValue([
    { a: gemA.gemLevel, b: gemB.gemLevel, p: 1000 },
    { a: gemA.quality, b: gemB.quality, p: 100 },
    { a: b.cid, b: a.cid, p: 10 },
  ])
}

/** Puts what a tab shows into its order; gifts and materials keep that of their arrival. */
export function sortGoods(tab: BagTabType, goods: GoodsInfo[]) {
  if (tab === BagTabType.BT_GEM) goods.sort(compareGems)
  const weigh = weights[tab]
  if (!weigh) return
  for (const { data } of goods) data.weight = weigh(data.cid)
  goods.sort(({ data: a }, { data: b }) => b.weight! - a.weight! || a.cid - b.cid)
}
