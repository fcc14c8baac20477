import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { Drop } from '@/net/messages'
import { CS_RECRUIT, RecruitType, type SC_RECRUIT } from '@/shop/recruit/messages'
import { itemConfig } from '@/ui/items/goodsRecord'
import { UIID } from '@/ui/uiid'
import { tip } from '@/ui/utils/tip'

/** What the reward box offers to do again: a recruiting, or opening chests of an item id. */
export type Again = CS_RECRUIT | number | null | undefined

const MOST_AT_ONCE = 10
const { RT_PARTNER, RT_HOLY_COMMON, RT_HOLY_LUXURY, RT_HALLOWEEN } = RecruitType

/** Offers of the common shop that sell what a recruiting costs. */
const shopGoodCid: Partial<Record<number, number>> = {
  [RT_PARTNER]: 1300400,
  [RT_HOLY_COMMON]: 1300505,
  [RT_HOLY_LUXURY]: 1300506,
}

const owned = (cid: number) => app.datamodel.Get('Bag').GetGoodsNum(cid)
const costOf = ({ id }: CS_RECRUIT) => tables.recruit.get(id)?.costitem ?? 0

/** How often it can be done now; 0 takes the offer away. */
export function timesAgain(again: NonNullable<Again>): number {
  if (typeof again === 'number') return Math.min(MOST_AT_ONCE, owned(again))
  const { id, times } = again
  if (!tables.recruit.get(id)) return times
  const count = owned(costOf(again))
  if (id === RT_HOLY_COMMON || id === RT_HOLY_LUXURY) return Math.min(MOST_AT_ONCE, count)
  return id === RT_HALLOWEEN && count < times ? 0 : times
}

export const openChestsAgain = (cid: number, opened: (drop: Drop[]) => void) =>
  app.datamodel.Get('Chest').open(cid, Math.min(MOST_AT_ONCE, owned(cid)), opened)

/** Whether gold can pay for draws of an event today. Says why not. */
export function canPayGold(id: number, times: number) {
  const { goldPerCost, goldTenCost } = tables.recruit.get(id)!
  const isAllowed = app.datamodel.Get('Recruit').GetGoldRecruitRemainTime(id) >= times
  const hasGold = owned(goods.gold) >= (times === 1 ? goldPerCost : goldTenCost)
  if (!isAllowed) tip('Activity.InsufficientRecruitTims')
  else if (!hasGold) tellMissing(goods.gold)
  return isAllowed && hasGold
}

const tellMissing = (cid: number) =>
  tip('Public.NotEnoughItem', new LocalizationParams(itemConfig(cid)?.name))

/** Recruits once more as before, or offers to buy what is missing for it. Gold pays again where it did the last time. */
export function recruitAgain(
  { id, times }: CS_RECRUIT,
  onDone: (reply: SC_RECRUIT, request: CS_RECRUIT) => void,
) {
  const request = new CS_RECRUIT(id, times)
  const missing = times - owned(costOf(request))
  const offer = shopGoodCid[id]
  if (missing > 0 && offer) return app.ui.Open('NewPartnerBox', UIID.PurchaseBox, false, offer, missing)
  if (missing > 0 && !app.datamodel.Get('Recruit').TookGold(id)) return tellMissing(costOf(request))
  if (missing > 0 && !canPayGold(id, times)) return
  app.net.ask(request, reply => onDone(reply, request))
}
