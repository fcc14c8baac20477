import * as goods from '@/config/goods'
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { CS_ChargeTimes, MsgID_OnChargeSuccess } from '@/net/loginMessages'
import { Deed } from '@/player/task/deed'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import { on } from '../../game/handlers'
import { askedOnce } from '../../game/moments'
import { Code, refuse } from '../../game/refusal'
import { part, type Role } from '../../game/role'

/** What was bought for money. */
const purchases = part('purchases', () => ({ times: {} as Record<number, number>, lastDay: 0 }))

/** How often each product was bought. */
on(CS_ChargeTimes, role => ({
  info: Object.entries(purchases(role).times).map(([cid, times]) => ({ cid: Number(cid), times })),
}))
askedOnce(new CS_ChargeTimes())

interface Offer {
  /** Row of `charge_money` that prices it. */
  charge: number
  /** Grants it and tells so. */
  deliver(): void
}

/** Finds an offer by the id of its own row; nothing when it is not for sale. */
type Seller = (role: Role, id: number) => Offer | undefined
const sellers = new Map<CHARGE_GOODS_TYPE, Seller>()

/** Sells a kind of goods. */
export const sells = (kind: CHARGE_GOODS_TYPE, seller: Seller) => {
  sellers.set(kind, seller)
}

/** Some goods name ten times the gold of a top-up at their price. For VIP levels and events the price counts. */
function worthOf({ rmb }: TableRecord<'charge_money'>) {
  const atThisPrice = tables.charge_money.getDataList().filter(row => row.rmb === rmb)
  return Math.min(...atThisPrice.map(({ diamond }) => diamond))
}

/** Somebody paid: grants the goods, if the payment is theirs. */
export function purchase(role: Role, chargeId: number, kind: number, id: number) {
  const offer = sellers.get(kind)?.(role, id)
  const row = tables.charge_money.find(chargeId)
  if (!row || offer?.charge !== chargeId) return refuse(Code.UnknownPurchase)
  offer.deliver()

  const record = purchases(role)
  record.times[chargeId] = (record.times[chargeId] ?? 0) + 1
  if (record.lastDay !== role.record.day) role.did(Deed.TopUpOnDays)
  record.lastDay = role.record.day
  const worth = worthOf(row)
  role.info.vexp += worth
  role.info.vip = tables.vip_stencil.getDataList().findLast(({ count }) => count <= role.info.vexp)!.id
  role.did(Deed.TopUp, worth)
}

sells(CHARGE_GOODS_TYPE.CGT_NORMAL, (role, id) => {
  const row = tables.charge_money.find(id)
  if (row?.type !== 1) return
  return {
    charge: id,
    deliver() {
      const bonus = row.giveDiamond[purchases(role).times[id] ?? 0]
      role.bag.add(goods.gold, row.diamond + (bonus ?? 0))
      if (bonus) role.bag.add(goods.lotteryTicket, row.ticket)
      role.push(MsgID_OnChargeSuccess, { cid: id })
    },
  }
})
