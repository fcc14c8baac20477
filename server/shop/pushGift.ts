import * as MSG_ACTIVITY from '@/activity/messages'
import { tables } from '@/core/app'
import { MINUTE } from '@/core/dates'
import { Deed } from '@/player/task/deed'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import { on } from '../game/handlers'
import { askedOnce, onDeed } from '../game/moments'
import { part } from '../game/role'
import { mainLine } from '../player/mainLine'
import { sells } from './pay/purchases'

/** Offers for a cleared stage, each made once. */
export const offers = part('pushGifts', () => ({
  made: [] as MSG_ACTIVITY.PushGiftItem[],
  bought: [] as number[],
}))

onDeed((role, deed) => {
  if (deed !== Deed.ReachStage) return
  const { made } = offers(role)
  const { dup } = mainLine(role)
  const before = made.length
  for (const { id, type, para, time } of tables.push_gift.getDataList()) {
    if (para >= dup || made.some(({ cid }) => cid === id)) continue
    made.push({ typ: type, cid: id, t: role.server.now + time * MINUTE })
  }
  // Told one by one, a new offer would take the place of another.
  if (made.length > before) role.pushAnswer(new MSG_ACTIVITY.CS_PushGiftInfo())
})

/** The one that ends first comes first. */
on(MSG_ACTIVITY.CS_PushGiftInfo, role => {
  const { made, bought } = offers(role)
  const open = made.filter(({ t, cid }) => t > role.server.now && !bought.includes(cid))
  return { push_gift: open.sort((a, b) => a.t - b.t) }
})

askedOnce(new MSG_ACTIVITY.CS_PushGiftInfo())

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
