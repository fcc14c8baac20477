/*
 * Reaching a stage adds offers with an end time to the player's own list and tells the client of
 * each at once. A request for the list gets those still open and not bought. A purchase is checked
 * against the same list and then recorded, which hides the offer and refuses it from then on.
 */
import * as MSG_ACTIVITY from '@/activity/messages'
import { tables } from '@/core/app'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import { on } from '../game/handlers'
import { Deed, onDeed } from '../game/moments'
import { part } from '../game/role'
import { mainLine } from '../player/mainLine'
import { sells } from '../shop/pay/purchases'

const MINUTE = 60_000

/** Offers for reaching a stage, each made once. */
const offers = part('pushGifts', () => ({ made: [] as MSG_ACTIVITY.PushGiftItem[], bought: [] as number[] }))

onDeed((role, deed) => {
  if (deed !== Deed.ReachStage) return
  const { made } = offers(role)
  const { dup } = mainLine(role)
  for (const { id, type, para, time } of tables.push_gift.getDataList()) {
    // A row with para 30 is passed over while dup is 29. Ended offers stay in the list, so none is
    // made twice.
    if (para > dup || made.some(({ cid }) => cid === id)) continue
    // With time 30 the offer ends at now + 1,800,000 milliseconds.
    const push_gift = { typ: type, cid: id, t: role.server.now + time * MINUTE }
    made.push(push_gift)
    role.push(MSG_ACTIVITY.MsgId_NotifyPushGift, { push_gift })
  }
})

/** A new offer takes the place of the last one of its type. */
on(MSG_ACTIVITY.CS_PushGiftInfo, role => {
  const { made, bought } = offers(role)
  // New offers go to the end of the list, so the last match is the newest.
  const isLast = ({ typ, cid }: MSG_ACTIVITY.PushGiftItem) =>
    made.findLast(gift => gift.typ === typ)!.cid === cid
  const push_gift = made.filter(
    gift => isLast(gift) && gift.t > role.server.now && !bought.includes(gift.cid),
  )
  return { push_gift }
})

/** An offer may end while it is being paid. */
sells(CHARGE_GOODS_TYPE.CGT_PUSH_GIFT, (role, cid) => {
  const { made, bought } = offers(role)
  if (bought.includes(cid) || !made.some(gift => gift.cid === cid)) return
  const { rechargeCid, dropId } = tables.push_gift.get(cid)!
  return {
    charge: rechargeCid,
    deliver() {
      bought.push(cid)
      role.push(MSG_ACTIVITY.MsgId_NotifyBuyPushGift, { cid, drop: role.giveDrop(dropId) })
    },
  }
})
