/*
 * Keeps, for each role, when its cards end and on which day each was last claimed. A card comes by
 * a free request or by a payment, and both go through `hand`, which sets the end and gives the
 * reward for buying. Ended cards stay in the record, so whoever needs the running ones asks
 * `cardsOf`.
 */
import { tables } from '@/core/app'
import { addDays, dayOf } from '@/core/dates'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import { CS_RECRUIT_INFO, RecruitType } from '@/shop/recruit/messages'
import * as MSG_WELFARE from '@/welfare/messages'
import type { PRIVILEGE_CARD } from '@/welfare/rules'
import { on } from '../game/handlers'
import { askedOnce } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { sells } from '../shop/pay/purchases'

/**
 * Stands in the table's `duration` as well as in a card's `end`. Test for it before comparing
 * dates, where it would look long past.
 */
const NO_END = -1

interface Card {
  /** The midnight at which it ends, `NO_END` for never. */
  end: number
  /** The day whose reward was taken. */
  paid: number
}

const cards = part('cards', () => ({}) as Record<number, Card>)

/**
 * The day that begins at `end` is no longer covered: a card that ends at midnight on the 8th runs
 * through the 7th.
 */
const runs = (card: Card | undefined, day: number) =>
  !!card && (card.end === NO_END || dayOf(card.end) > dayOf(day))

/** The rows of all cards that the player has today, or on a day to come. */
export const cardsOf = (role: Role, day = role.record.day) =>
  tables.vip_card.getDataList().filter(({ id }) => runs(cards(role)[id], day))

on(MSG_WELFARE.CS_PRIVILEGEINFO, role => ({
  info: Object.entries(cards(role)).map(([cid, { end, paid }]) => ({
    cid: Number(cid),
    card_reward: paid === role.record.day ? 1 : 0,
    t: end,
  })),
}))

askedOnce(new MSG_WELFARE.CS_PRIVILEGEINFO())
// A card may have a free draw for today.
askedOnce(new CS_RECRUIT_INFO(RecruitType.RT_PARTNER))

on(MSG_WELFARE.CS_GET_PRIVILEGE_CARD_REWARD, (role, { cid }) => {
  const { dailyReward } = cardsOf(role).find(({ id }) => id === cid) ?? refuse(Code.NoCard)
  const card = cards(role)[cid]
  if (!dailyReward) refuse(Code.NotClaimable)
  if (card.paid === role.record.day) refuse(Code.CardPaid)
  card.paid = role.record.day
  return { cid, drop: role.giveDrop(dailyReward) }
})

/** A card that still runs is lengthened. */
function hand(role: Role, cid: PRIVILEGE_CARD) {
  const { duration, buyReward } = tables.vip_card.get(cid)!
  const old = cards(role)[cid]
  // Counts on from the later of today and the old end: seven days bought with three left make ten.
  const from = dayOf(Math.max(role.record.day, old?.end ?? 0))
  // `paid` is carried over, or a renewal would allow a second claim on the same day.
  cards(role)[cid] = { paid: old?.paid ?? 0, end: duration === NO_END ? NO_END : addDays(from, duration) }
  role.push(MSG_WELFARE.msgID_PrivilegeCardOwned, { cid, drop: role.giveDrop(buyReward) })
  role.pushAnswer(new CS_RECRUIT_INFO(RecruitType.RT_PARTNER))
}

on(MSG_WELFARE.CS_PURCHASE_PRIVILEGE_CARD, (role, { cid }) => {
  // An unknown card gives undefined, which isn't 0 either, and is refused here too.
  if (tables.vip_card.find(cid)?.rechargeCid !== 0) refuse(Code.NotClaimable)
  if (runs(cards(role)[cid], role.record.day)) refuse(Code.CardPaid)
  hand(role, cid)
})

sells(CHARGE_GOODS_TYPE.CGT_PRIVILEGE_CARD, (role, cid) => {
  const row = tables.vip_card.find(cid)
  // A card without end can't be sold twice; one that ends may be bought again while it runs.
  if (!row?.rechargeCid || cards(role)[cid]?.end === NO_END) return
  return { charge: row.rechargeCid, deliver: () => hand(role, cid) }
})
