/*
 * Lists what a player bought in the running event shops, and sells from them. Both requests use
 * the `bought` counts of the activity's run, so the list shows what a purchase has just written.
 */
import * as MSG_ACTIVITY from '@/activity/messages'
import { tables } from '@/core/app'
import { on } from '../game/handlers'
import { Code, checkCount, refuse } from '../game/refusal'
import { hasClothes } from '../partner/skins'
import { activitiesOf } from './calendar'
import { runOf } from './runs'

on(MSG_ACTIVITY.CS_LimitTimeInfo, role => {
  const goods = tables.limit_time_cfg.getDataList()
  const shops = [...activitiesOf(role)].filter(([cid]) => goods.some(({ oaid }) => oaid === cid))
  return {
    shop: shops.map(([cid, et]) => {
      const { bought } = runOf(role, cid)!
      const sold = goods.filter(({ id, oaid }) => oaid === cid && bought[id])
      return { cid, et, item: sold.map(({ id }) => ({ cid: id, times: bought[id] })) }
    }),
  }
})

on(MSG_ACTIVITY.CS_LimitTimeBuy, (role, { cid, times }) => {
  const offer = tables.limit_time_cfg.find(cid) ?? refuse(Code.NotOnShelf)
  const { bought } = runOf(role, offer.oaid) ?? refuse(Code.ShopClosed)
  const count = checkCount(times)
  // Clothes the player already has count as sold out. Otherwise, with a `buyTime` of 5 and 3
  // bought, 2 are left: asking for 3 is too many, and after 5 the offer is sold out.
  const left = hasClothes(role, offer.rewardId) ? 0 : offer.buyTime - (bought[cid] ?? 0)
  if (count > left) refuse(left ? Code.TooMany : Code.SoldOut)
  role.bag.pay([offer.expendId[0], offer.expendNum[0] * count])
  bought[cid] = (bought[cid] ?? 0) + count
  const { rewardId, rewardNum, rewardType } = offer
  return { cid, times: count, drop: role.give([{ key: rewardId, val: rewardNum * count, typ: rewardType }]) }
})
