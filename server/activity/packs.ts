/*
 * Sells the packs of the welfare centre and of activities from one table. A pack with an `orderID`
 * is counted in the run of that activity, one without in the player's own daily deals, and
 * `salesOf` picks between the two. Free and paid packs both go through `offer`, which only checks
 * and returns a function that delivers: a free pack calls it at once, a paid one hands it on
 * together with its charge.
 */
import * as MSG_ACTIVITY from '@/activity/messages'
import { PackKind } from '@/activity/packKind'
import { isSoldOut, type Pack } from '@/activity/rules'
import { tables } from '@/core/app'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import * as MSG_WELFARE from '@/welfare/messages'
import { choose } from '../game/drops'
import { on } from '../game/handlers'
import { askedOnce, everyDay } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { sells } from '../shop/pay/purchases'
import { activitiesOf } from './calendar'
import { lastSales, runOf, type Sales } from './runs'

/** When packs are on offer again, by `resetType`; those of activities are when the activity is. */
const resets = [
  () => false,
  () => true,
  ({ week }: { week: boolean }) => week,
  ({ month }: { month: boolean }) => month,
]

/** How often each pack of the welfare centre was bought. */
const dailyDeals = part('packs', () => ({ bought: {} as Record<number, number> }))

everyDay((role, begins) => {
  const { bought } = dailyDeals(role)
  // `resetType` picks the rule by index: 0 keeps the count, 1 drops it each day, 2 when a week
  // begins and 3 when a month does.
  for (const { id, resetType } of tables.activity_buy.getDataList())
    if (resets[resetType](begins)) delete bought[id]
})

/** Nothing when the pack isn't on offer. */
const salesOf = (role: Role, { orderID }: Pack): Sales | undefined =>
  orderID ? runOf(role, orderID) : { bought: dailyDeals(role).bought, choices: {} }

on(MSG_WELFARE.CS_RESTRICTED_MALL_GIFT_INFO, role => ({
  data: tables.activity_buy.getDataList().flatMap(pack => {
    const num = salesOf(role, pack)?.bought[pack.id]
    return num ? [{ cid: pack.id, num }] : []
  }),
}))

askedOnce(new MSG_WELFARE.CS_RESTRICTED_MALL_GIFT_INFO())

// ---- choices

on(MSG_ACTIVITY.CS_OptionalGiftInfo, role => ({
  info: [...activitiesOf(role).keys()].flatMap(oaid =>
    Object.entries(runOf(role, oaid)!.choices).map(([cid, data]) => ({ cid: Number(cid), data })),
  ),
}))

on(MSG_ACTIVITY.CS_SetOptionalGift, (role, { cid, opt_cid, opt_drop_cid }) => {
  const pack = tables.activity_buy.find(cid)
  if (pack?.type !== PackKind.OPTIONAL) return refuse(Code.BadChoice)
  const { choices } = runOf(role, pack.orderID) ?? refuse(Code.EventOver)
  const isSlot = tables.drop_c.get(pack.dropId)!.item.includes(opt_cid)
  // Drops nest here: the pack's drop lists the slots, and each slot is itself a drop that lists
  // the choices. The slot has to be confirmed first, since the lookup of `opt_cid` counts on a row
  // being there.
  if (!isSlot || !tables.drop_c.get(opt_cid)!.item.includes(opt_drop_cid)) refuse(Code.BadChoice)
  choices[cid] = [...(choices[cid] ?? []).filter(slot => slot.opt_cid !== opt_cid), { opt_cid, opt_drop_cid }]
  return { cid, opt_cid, opt_drop_cid }
})

/** What a pack holds; nothing while a slot is empty. */
function contentsOf(role: Role, { type, dropId }: Pack, choices: MSG_ACTIVITY.SelectItem[] = []) {
  if (type !== PackKind.OPTIONAL) return () => role.giveDrop(dropId)
  const picks = tables.drop_c.get(dropId)!.item.map(slot => {
    const choice = choices.find(({ opt_cid }) => opt_cid === slot)
    return choice && choose(slot, tables.drop_c.get(slot)!.item.indexOf(choice.opt_drop_cid), 1)
  })
  const chosen = picks.filter(pick => pick !== undefined)
  // With three slots and two choices the lengths differ, nothing is returned, and `offer` then
  // takes the pack as not to be had.
  if (chosen.length === picks.length) return () => role.give(chosen)
}

// ---- buying

/** Hands a pack over, or does nothing when it can't be had. */
function offer(role: Role, pack: Pack, { bought, choices }: Sales) {
  const { id } = pack
  const give = contentsOf(role, pack, choices[id])
  if (!give || isSoldOut(pack, bought[id] ?? 0)) return
  return () => {
    bought[id] = (bought[id] ?? 0) + 1
    role.push(MSG_WELFARE.msgID_OnGiftPurchased, { cid: id, times: bought[id], drop: give() })
  }
}

on(MSG_WELFARE.CS_GIFT_PURCHASE_FREE, (role, { cid }) => {
  const pack = tables.activity_buy.find(cid)
  if (pack?.rechargeCid !== 0) return refuse(Code.NotClaimable)
  const sales = salesOf(role, pack)
  // An activity that is over, an unfilled slot and a spent limit all end up in this one refusal.
  const deliver = (sales && offer(role, pack, sales)) ?? refuse(Code.BoughtAll)
  deliver()
})

/** An activity may end while its pack is being paid. */
sells(CHARGE_GOODS_TYPE.CGT_ACTIVITY_BUY, (role, id) => {
  const pack = tables.activity_buy.find(id)
  // Once the activity is over `salesOf` gives nothing, so the last sales under its id step in,
  // with the counts and choices that the limit and the contents depend on.
  const sales = pack && (salesOf(role, pack) ?? lastSales(role)[pack.orderID])
  const deliver = sales && offer(role, pack, sales)
  if (pack?.rechargeCid && deliver) return { charge: pack.rechargeCid, deliver }
})
