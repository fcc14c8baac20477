import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { PartnerData } from '@/partner/partnerData'
import { type BagDataType, BagTabType } from '@/player/bag/goods'
import { sortGoods } from '@/player/bag/order'

/** A relic that somebody wears, or a stack of them in the bag. */
export class HolyData {
  readonly cfg: TableRecord<'holy'>

  constructor(
    readonly cid: number,
    readonly num: number,
    readonly owner: PartnerData | null = null,
  ) {
    this.cfg = tables.holy.get(cid)!
  }
}

/** What another star takes. A relic of the bag goes along with its copies. */
export const starPrices = ({ cid, owner, cfg }: HolyData) =>
  cfg.costItems.map((item, k): [cid: number, needed: number, kind: BagDataType] => [
    item,
    cfg.costCounts[k] + Number(!owner && item === cid),
    cfg.costTypes[k],
  ])

/** Is there another star, and enough of what it takes? */
export const canStarUp = (relic: HolyData) =>
  relic.cfg.nextCid > 0 &&
  starPrices(relic).every(
    ([item, needed, kind]) => app.datamodel.Get('Bag').GetGoodsNum(item, kind) >= needed,
  )

const rarest = ({ cfg: a }: HolyData, { cfg: b }: HolyData) => b.quality - a.quality || b.star - a.star

const bagRelics = () => app.datamodel.Get('Bag').GetBagDatasByTab(BagTabType.BT_HOLY) ?? []

/** Those that are worn, then those in the bag; the rarest first. */
export function GetAllHolies() {
  const partners = app.datamodel.Get('Partner').GetPartnerList()
  const worn = partners
    .filter(({ holy }) => holy !== 0)
    .map(partner => new HolyData(partner.holy, 1, partner))
  const others = bagRelics().map(({ data }) => new HolyData(data.cid, data.num))
  return [...worn.sort(rarest), ...others.sort(rarest)]
}

/** In the order of the bag. */
export function GetBagHolies() {
  const relics = bagRelics()
  sortGoods(BagTabType.BT_HOLY, relics)
  return relics.map(({ data }) => new HolyData(data.cid, data.num))
}
