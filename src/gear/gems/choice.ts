import { app, tables } from '@/core/app'
import type { PartnerData } from '@/partner/partnerData'
import { BagDataType, type GoodsData } from '@/player/bag/goods'
import { gemsForLevel } from './rules'

const { BT_GEM } = BagDataType

const gemLevel = ({ cid }: Pick<GoodsData, 'cid'>) => tables.gem_stone.get(cid)!.gemLevel

export const GetGemByPartner = ({ gem_stone }: PartnerData, color: number) =>
  gem_stone?.find(({ typ }) => typ === color)

/** Is there a better gem of the colour in the bag? */
export const canGemReplace = (worn: number, color: number) =>
  app.datamodel
    .Get('Bag')
    .GetGemsByType(color)
    .some(gem => gemLevel(gem) > gemLevel({ cid: worn }))

/** Can the bag supply what the next level of a worn gem takes, with merging? */
export const canGemOneKeyLvUp = (worn: number) =>
  gemsForLevel(worn, gem => app.datamodel.Get('Bag').GetGoodDataByCid(gem, BT_GEM)?.num ?? 0) !== null

/** Gems of a colour in the bag, each for itself, the best first. */
export const gemsToChoose = (color: number) =>
  app.datamodel
    .Get('Bag')
    .GetGemsByType(color, false)
    .sort((a, b) => gemLevel(b) - gemLevel(a) || b.cid - a.cid)
