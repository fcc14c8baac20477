/*
 * Puts both kinds of first top-up on sale and pays out the days of the second. A row of type 1
 * gives its drop as soon as it is paid; a row of type 2 only gets a record in
 * `enhanced_first_recharge`, from which the claim handler later pays day by day. A seller that
 * returns nothing makes `purchase` refuse, so no row is sold twice to a role.
 */
import { tables } from '@/core/app'
import type { EnhancedFirstRecharge } from '@/net/loginMessages'
import * as MSG_PLAYER from '@/player/messages'
import { isGiftDaySomewhere } from '@/player/rules'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import { on } from '../../game/handlers'
import { Code, checkCount, refuse } from '../../game/refusal'
import { sells } from './purchases'

sells(CHARGE_GOODS_TYPE.CGT_FIRST_RECHARGE, (role, id) => {
  const row = tables.first_recharge.find(id)
  if (row?.type !== 1 || role.info.first_recharge.includes(id)) return
  return {
    charge: row.rechargeCid,
    deliver() {
      const drop = role.giveDrop(row.dropId[0])
      role.info.first_recharge.push(id)
      role.push(MSG_PLAYER.MsgId_NotifyFirstCharge, { cid: id, drop })
    },
  }
})

/** Pays on three days, each claimed by itself. */
sells(CHARGE_GOODS_TYPE.CGT_FIRST_RECHARGE_2, (role, id) => {
  const row = tables.first_recharge.find(id)
  const bought = role.info.enhanced_first_recharge
  if (row?.type !== 2 || bought.some(({ cid }) => cid === id)) return
  return {
    charge: row.rechargeCid,
    deliver() {
      const offer: EnhancedFirstRecharge = { cid: id, draw: [], bt: role.server.now }
      bought.push(offer)
      role.push(MSG_PLAYER.MsgId_NotifyEnhancedFirstRecharge, { cid: id, bt: offer.bt })
    },
  }
})

on(MSG_PLAYER.CS_FirstGift, (role, { cid, day }) => {
  const bought = role.info.enhanced_first_recharge.find(offer => offer.cid === cid)
  // Days count from 1 and drops from 0: day 3 takes `dropId[2]`. An unknown row or a day without a
  // drop is a bad choice.
  const dropId = tables.first_recharge.find(cid)?.dropId[checkCount(day) - 1] ?? refuse(Code.BadChoice)
  if (!bought || bought.draw.includes(day) || !isGiftDaySomewhere(bought, day, role.server.now))
    return refuse(Code.NotClaimable)
  bought.draw.push(day)
  return { cid, day, drop: role.giveDrop(dropId) }
})
