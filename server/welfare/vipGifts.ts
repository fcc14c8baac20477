/*
 * Sells the gift of a VIP level for gold, once for each level that the player has reached.
 */
import { tables } from '@/core/app'
import { CS_VIP_BUY } from '@/player/messages'
import { vipGiftPrice } from '@/welfare/rules'
import * as goods from '../../content/goods'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'

on(CS_VIP_BUY, (role, { vip }) => {
  const { info, bag } = role
  const row = tables.vip_stencil.getDataMap().get(vip) ?? refuse(Code.BadChoice)
  if (vip > info.vip) refuse(Code.VipTooLow)
  if (info.vgift.includes(vip)) refuse(Code.BoughtAll)
  // A refusal for want of gold must come before `vgift` is changed, or the gift would count as
  // bought.
  bag.pay([goods.gold, vipGiftPrice(vip)])
  info.vgift.push(vip)
  return { vip, drop: role.giveDrop(row.extraRewardDrop) }
})
