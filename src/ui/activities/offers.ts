import type { Active, SelectItem } from '@/activity/messages'
import { CS_ActivityGetReward } from '@/activity/messages'
import { PackKind } from '@/activity/packKind'
import { groupOf, isClaimable, isSoldOut, type Pack, UNLIMITED } from '@/activity/rules'
import type { L10n } from '@/config/schema'
import { Shortcut } from '@/config/shortcut'
import { app, tables } from '@/core/app'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import * as RECHARGE from '@/shop/pay/recharge'
import { Jump } from '@/ui/jump'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'
import { UIID } from '@/ui/uiid'
import { CS_GIFT_PURCHASE_FREE } from '@/welfare/messages'

/** What an activity lists: rows of its own, and packs. */
export type Offer = Active | Pack

/** The button that an offer shows. */
export type OfferButton = 'claim' | 'buy' | 'go' | 'wait'

/** How an offer looks now. */
export interface OfferShow {
  title: L10n | null
  dropId: number
  /** Its path in the badge tree. */
  badge: string
  /** How far the player is. */
  progress?: [current: number, goal: number]
  /** How often it was bought. */
  limit?: [langId: string, ...numbers: number[]]
  /** Absent once all is taken. */
  button?: OfferButton
  caption: [langId: string, ...args: unknown[]]
  /** Item that it costs. */
  cost?: number
  press?: () => void
  /** A press brings the goods, for nothing. */
  isGift?: boolean
  /** Slots that the player fills himself. */
  slots?: Slot[]
}

export interface Slot {
  /** Drop that he chooses from. */
  drop: number
  choice?: SelectItem
  /** Absent once the pack is taken. */
  choose?: () => void
}

const gift = { button: 'claim', caption: ['Activity.领取'], isGift: true } satisfies Partial<OfferShow>

const take = (cid: number) => () =>
  app.net.ask(new CS_ActivityGetReward(cid), ({ drop }) => showRewards(drop))

export const showOffer = (offer: Offer) => ('tgt' in offer ? showRow(offer) : showPack(offer))

/** All is taken; what a daily event still has can't be had before tomorrow. */
export function isAllTaken(offers: Offer[], isDaily = false) {
  const buttons = offers.map(offer => showOffer(offer).button)
  return buttons.includes(undefined) && buttons.every(button => !button || (isDaily && button === 'wait'))
}

function showRow(row: Active): OfferShow {
  const prize = tables.operating_activities_prize.get(row.cid)!
  const { id, oaid, name, dropId, numb, costCid, costVal, singleBuy, jumpId } = prize
  const badge = RedDotConfig.ActivityItem(groupOf(oaid)!, id)
  const base = { title: name, dropId, badge }
  if (costCid.length) {
    const limit: OfferShow['limit'] = ['Activity.限购', singleBuy - row.single_buy, singleBuy]
    if (row.single_buy <= 0) return { ...base, limit, caption: ['Activity.已领取'] }
    const [price] = costVal
    if (price <= 0) return { ...base, limit, ...gift, press: take(id) }
    return { ...base, limit, button: 'buy', caption: ['empty', price], cost: costCid[0], press: take(id) }
  }
  const progress: OfferShow['progress'] = [Math.min(row.tgt, numb), numb]
  if (row.rwd) return { ...base, progress, caption: ['Activity.已领取'] }
  if (isClaimable(row, prize)) {
    return { ...base, progress, ...gift, press: take(id) }
  }
  if (!jumpId) return { ...base, progress, button: 'wait', caption: ['Activity.未完成'] }
  return { ...base, progress, button: 'go', caption: ['Activity.Goto'], press: () => leave(jumpId) }
}

function leave(jumpId: number) {
  // Its row leads to the street, where nobody sells anything.
  if (jumpId === Shortcut.TOP_UP) app.ui.Open('Box', UIID.ChargeMoneyView, true)
  else Jump.JumpTo(jumpId)
}

function showPack(pack: Pack): OfferShow {
  const { id, name, orderID, dropId, times, rechargeCid } = pack
  const bought = app.datamodel.Get('WelFare').GetDailyGiftData(id).num
  const isTaken = isSoldOut(pack, bought)
  const slots = slotsOf(pack)?.map((slot, i) => ({
    ...slot,
    choose: isTaken ? undefined : () => openChoices(id, i),
  }))
  const base: Omit<OfferShow, 'caption'> = {
    title: name,
    dropId,
    badge: RedDotConfig.ActivityItem(groupOf(orderID)!, id),
    limit: times === UNLIMITED ? ['Unlimited.tips'] : ['Activity.限购', bought, times],
    slots,
  }
  if (isTaken) return { ...base, caption: ['Activity.已领取'] }
  const empty = slots?.findIndex(({ choice }) => !choice) ?? -1
  const button = rechargeCid ? 'buy' : 'claim'
  if (empty !== -1) {
    return { ...base, button, caption: ['Activity.前往选取'], press: slots![empty].choose }
  }
  if (!rechargeCid) {
    const press = () => app.net.ask(new CS_GIFT_PURCHASE_FREE(id))
    return { ...base, ...gift, press }
  }
  return {
    ...base,
    button,
    caption: ['Vip.ChargePrice', RECHARGE.priceOf(rechargeCid)],
    press: () => buyPack(pack),
  }
}

export function buyPack({ id, rechargeCid }: Pack) {
  const { productId } = tables.charge_money.get(rechargeCid)!
  RECHARGE.PaymentBySDK(productId, rechargeCid, CHARGE_GOODS_TYPE.CGT_ACTIVITY_BUY, id)
}

const openChoices = (pack: number, slot: number) =>
  app.ui.Open('FloatBox', UIID.ChoiceGiftBox, true, pack, slot)

/** Nothing for packs that come filled. */
export function slotsOf({ id, type, dropId }: Pack): Slot[] | undefined {
  if (type !== PackKind.OPTIONAL) return
  const choices = app.datamodel.Get('Activity').optionalGift.get(id)?.data ?? []
  return tables.drop_c.get(dropId)!.item.map(drop => ({
    drop,
    choice: choices.find(({ opt_cid }) => opt_cid === drop),
  }))
}
