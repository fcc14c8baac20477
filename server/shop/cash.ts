/*
 * Sells cash for gold, a limited number of times a day. One exchange brings the cash that an hour
 * of idling would, and the count of today sets both what is left and the price.
 */
import * as goods from '@/config/goods'
import { HOUR } from '@/core/dates'
import { CS_BUY_MONEY, CS_BUY_MONEY_INFO } from '@/shop/cash/messages'
import { exchangePrice, exchangesADay } from '@/shop/cash/rules'
import { on } from '../game/handlers'
import { everyDay } from '../game/moments'
import { checkCount } from '../game/refusal'
import { part, type Role } from '../game/role'
import { findsIn } from '../player/idle/profit'

const exchanges = part('cashMachine', () => ({ today: 0 }))

everyDay(role => {
  exchanges(role).today = 0
})

/** An hour of idle cash each. */
export const cashFor = (role: Role, count: number) =>
  findsIn(role, count * HOUR).filter(({ key }) => key === goods.cash)

on(CS_BUY_MONEY_INFO, role => ({ num: exchanges(role).today, drop: cashFor(role, 1) }))

on(CS_BUY_MONEY, (role, { num }) => {
  const done = exchanges(role)
  // What is left today is the limit, which depends on the VIP level.
  const count = checkCount(num, exchangesADay(role.info.vip) - done.today)
  // The price starts from the exchanges already done, so it is reckoned before `today` grows: with
  // 2 done and 3 wanted it is `exchangePrice(2, 3)`, and then `today` is 5.
  role.bag.pay([goods.gold, exchangePrice(done.today, count)])
  done.today += count
  return { num: done.today, drop: role.give(cashFor(role, count)) }
})
