/*
 * Adds the percentages of a role's VIP level to its strength and sells the gift of each level for
 * gold. A top-up calls `strengthen`, because the percentages are read from the table by
 * `info.vip`.
 */
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { Attribute } from '@/player/attributes'
import { CS_VIP_BUY } from '@/player/messages'
import { Deed } from '@/player/task/deed'
import { vipGiftPrice } from '@/welfare/rules'
import { on } from '../game/handlers'
import { onDeed } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { strengthen, strengthensBy } from '../partner/strength'

const { ATTACK, HP, HOLY_DAMAGE, INJURY_REDUCTION_RATE } = Attribute

strengthensBy((sum, _, { info }) => {
  const { attackRaio, hpRaio, damageAddRaio, damageReduceRaio } = tables.vip_stencil.get(info.vip)!
  // Attributes and percentages are matched by position, so both lists must keep the same order.
  sum.percent(
    [ATTACK, HP, HOLY_DAMAGE, INJURY_REDUCTION_RATE],
    [attackRaio, hpRaio, damageAddRaio, damageReduceRaio],
  )
})
onDeed((role, deed) => {
  if (deed === Deed.TopUp) strengthen(role)
})

on(CS_VIP_BUY, (role, { vip }) => {
  const { info, bag } = role
  const row = tables.vip_stencil.find(vip) ?? refuse(Code.BadChoice)
  if (vip > info.vip) refuse(Code.VipTooLow)
  if (info.vgift.includes(vip)) refuse(Code.BoughtAll)
  // Pays before the gift is noted: whoever lacks the gold is refused here and can still buy it
  // later.
  bag.pay([goods.gold, vipGiftPrice(vip)])
  info.vgift.push(vip)
  return { vip, drop: role.giveDrop(row.extraRewardDrop) }
})
