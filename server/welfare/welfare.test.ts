/*
 * Plays through sign-in, gifts, cards, packs, funds and passes as a client would: requests go
 * through a `TestClient`, payments straight to `purchase`. `player` sets up a server with one
 * player and a clock that the tests move by days. Refusals are compared by their code, with 0 for
 * success, so a row of attempts fits in one expectation; their order matters, since each attempt
 * changes what the next one finds.
 */
import { expect, test } from 'vitest'
import * as MSG_ACTIVITY from '@/activity/messages'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { DAY } from '@/core/dates'
import { BagDataType } from '@/player/bag/goods'
import { CS_ProfitInfo, type SC_ProfitInfo } from '@/player/idle/messages'
import { CS_LoginSignin, CS_VIP_BUY, type SC_LoginSignin } from '@/player/messages'
import { Deed } from '@/player/task/deed'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import { CS_GET_ALL_MAIL, type SC_GET_ALL_MAIL } from '@/social/mail/messages'
import * as MSG_WELFARE from '@/welfare/messages'
import { PRIVILEGE_CARD, WAR_ORDER_TYPE } from '@/welfare/rules'
import { carPrizes } from '../../content/tables/vehicle/cars'
import { TestClient, testServer } from '../../testing/server'
import { merge } from '../game/drops'
import { Code, type Refusal } from '../game/refusal'
import { purchase } from '../shop/pay/purchases'
import { gainPassExp, reachPassLevel } from './passes'

const { CGT_PRIVILEGE_CARD, CGT_ACTIVITY_BUY, CGT_FUND_CAN, CGT_WAR_ORDER } = CHARGE_GOODS_TYPE

function player() {
  const { server, clock } = testServer()
  const client = new TestClient(server)
  client.login('ann')
  const role = server.role(client.pid)!
  return {
    ask: client.ask.bind(client) as TestClient['ask'],
    pushed: client.pushed.bind(client) as TestClient['pushed'],
    // Gives the new client, whose pushed messages are those of the page that came back.
    reconnect: () => client.reconnect().client,
    role,
    clock,
    pass(days: number) {
      clock.time += days * DAY
      clock.move(1000)
    },
    /** The code of the refusal, 0 for a purchase. */
    pay(charge: number, kind: CHARGE_GOODS_TYPE, id: number) {
      // `purchase` throws its refusal; turned into a code, it can be listed beside successful
      // payments.
      try {
        server.turn(() => purchase(role, charge, kind, id))
        return 0
      } catch (error) {
        return (error as Refusal).code
      }
    },
  }
}

test('a day is signed once; the calendar begins anew when it is whole and another day has come', () => {
  const { ask, pass } = player()
  const info = () => ask<MSG_WELFARE.SC_SIGNIN_INFO>(new MSG_WELFARE.CS_SIGNIN_INFO())
  const sign = () => ask<MSG_WELFARE.SC_SIGNIN>(new MSG_WELFARE.CS_SIGNIN())
  expect(sign()).toMatchObject({ times: 1, drop: [{ key: goods.recruitTicket, val: 1 }] })
  expect(sign().code).toBe(Code.SignedToday)
  // The first login and 34 more days make 35. Signing up to 30 fills the calendar, and the next
  // look at it takes 30 from both counts: day 5, none signed.
  for (let day = 2; day <= 35; day++) pass(1)
  for (let day = 2; day <= 30; day++) expect(sign().times).toBe(day)
  expect(info()).toMatchObject({ day: 5, times: 0 })
  expect(sign().times).toBe(1)
})

test('the day on which a sleeping page wakes up counts before it asks', () => {
  const { pass, reconnect, role } = player()
  role.connection!.closed()
  pass(1)
  // The login of the new day must be counted before this question is answered, or it would still
  // say 1.
  expect(reconnect().ask(new MSG_WELFARE.CS_SIGNIN_INFO())).toMatchObject({ day: 2 })
})

test('login prizes and VIP gifts are given once', () => {
  const { ask, pass, role } = player()
  const prizes = () => ask<SC_LoginSignin>(new CS_LoginSignin())
  pass(1)
  expect(prizes()).toMatchObject({ loginprize: [1, 2], drop: [{ val: 10 }, { val: 500_000 }] })
  expect(prizes().code).toBe(Code.NotClaimable)

  const buy = (level: number) => ask(new CS_VIP_BUY(level)).code
  // 28 is just the price of the first gift: the second is refused for want of gold, and that
  // refusal must leave all 28 for the first.
  Object.assign(role.info, { vip: 2, tre: 28 })
  expect([buy(3), buy(2), buy(1), buy(1)]).toEqual([Code.VipTooLow, Code.NoGold, 0, Code.BoughtAll])
  expect(role.info.tre).toBe(0)
})

test('cards pay once a day until the midnight on which they end', () => {
  const { ask, pass, pay, pushed } = player()
  const { P_WEEK_CARD, P_DAY_CARD, P_LIFE_CARD } = PRIVILEGE_CARD
  const claim = (card: number) => ask(new MSG_WELFARE.CS_GET_PRIVILEGE_CARD_REWARD(card)).code
  const take = (card: number) => ask(new MSG_WELFARE.CS_PURCHASE_PRIVILEGE_CARD(card)).code
  // The week card costs money and can't be taken for free. The day card can, but not again while
  // it runs.
  expect([take(P_WEEK_CARD), take(P_DAY_CARD), take(P_DAY_CARD)]).toEqual([
    Code.NotClaimable,
    0,
    Code.CardPaid,
  ])
  expect(claim(P_WEEK_CARD)).toBe(Code.NoCard)
  // The longest time for which idle profit gathers, in minutes.
  const patience = () => ask<SC_ProfitInfo>(new CS_ProfitInfo()).max / 60_000
  expect(patience()).toBe(240)
  expect(pay(16, CGT_PRIVILEGE_CARD, P_WEEK_CARD)).toBe(0)
  // A card without end isn't for sale a second time.
  expect([pay(8, CGT_PRIVILEGE_CARD, P_LIFE_CARD), pay(8, CGT_PRIVILEGE_CARD, P_LIFE_CARD)]).toEqual([
    0,
    Code.UnknownPurchase,
  ])
  // The day card is already held at 240, so the 60 and the 120 come from the two cards just paid
  // for.
  expect(patience()).toBe(240 + 60 + 120)
  // One message for each card that was handed over, in that order; the refused attempts left none.
  expect(pushed(MSG_WELFARE.msgID_PrivilegeCardOwned)).toMatchObject([{ cid: 4 }, { cid: 3 }, { cid: 2 }])
  expect([claim(P_WEEK_CARD), claim(P_WEEK_CARD)]).toEqual([0, Code.CardPaid])
  // On the seventh day the week card still pays, while the day card has ended and may be taken
  // anew.
  pass(6)
  expect([claim(P_WEEK_CARD), take(P_DAY_CARD)]).toEqual([0, 0])
  // Now the midnight has come at which the week card ends.
  pass(1)
  expect([claim(P_WEEK_CARD), claim(P_LIFE_CARD)]).toEqual([Code.NoCard, 0])
})

test('what was paid in another window is known to the page that comes back', () => {
  const { pay, reconnect, role } = player()
  const [card, pack] = [PRIVILEGE_CARD.P_WEEK_CARD, 9320010]
  // Nobody is connected while the payments arrive, so the page can learn of them only when it
  // comes back.
  role.connection!.closed()
  pay(16, CGT_PRIVILEGE_CARD, card)
  pay(tables.activity_buy.get(pack)!.rechargeCid, CGT_ACTIVITY_BUY, pack)
  const page = reconnect()
  expect(page.pushed(MSG_WELFARE.msgID_PrivilegeInfo)).toMatchObject([{ info: [{ cid: card }] }])
  expect(page.pushed(MSG_WELFARE.msgID_RestrictedMallGiftInfo)).toMatchObject([{ data: [{ cid: pack }] }])
})

test('packs are sold as often as they may be, and optional ones with a pick in every slot', () => {
  const { ask, pass, pay, pushed, role } = player()
  const free = (pack: number) => ask(new MSG_WELFARE.CS_GIFT_PURCHASE_FREE(pack)).code
  const [deal, paidDeal, weekly, ofActivity, optional] = [9320000, 9320001, 9320010, 9320100, 9320330]
  expect([free(deal), free(deal), free(paidDeal)]).toEqual([0, Code.BoughtAll, Code.NotClaimable])
  const buy = (pack: number) => pay(tables.activity_buy.get(pack)!.rechargeCid, CGT_ACTIVITY_BUY, pack)
  expect([buy(weekly), buy(weekly), pay(1, CGT_ACTIVITY_BUY, paidDeal)]).toEqual([
    0,
    Code.UnknownPurchase,
    Code.UnknownPurchase,
  ])
  expect(free(ofActivity)).toBe(0)

  // Without picks the optional pack is refused, even though none was bought yet.
  expect(free(optional)).toBe(Code.BoughtAll)
  // Each item of the pack's drop is itself the id of a drop that lists the choices of one slot.
  const slots = tables.drop_c.get(tables.activity_buy.get(optional)!.dropId)!.item
  const choose = (slot: number, item: number) =>
    ask(new MSG_ACTIVITY.CS_SetOptionalGift(optional, slot, item)).code
  expect(choose(slots[0], goods.redShards)).toBe(Code.BadChoice)
  for (const slot of slots) expect(choose(slot, tables.drop_c.get(slot)!.item[1])).toBe(0)
  // Takes out the messages of the earlier packs, so that the next look finds this purchase alone.
  pushed(MSG_WELFARE.msgID_OnGiftPurchased)
  const wrenches = role.bag.count(goods.wrench)
  expect(free(optional)).toBe(0)
  expect(pushed(MSG_WELFARE.msgID_OnGiftPurchased)).toMatchObject([{ times: 1, drop: [{}, {}, {}] }])
  expect(role.bag.count(goods.wrench)).toBe(wrenches + 60)

  const counts = () =>
    ask<MSG_WELFARE.SC_RESTRICTED_MALL_GIFT_INFO>(new MSG_WELFARE.CS_RESTRICTED_MALL_GIFT_INFO()).data
  expect(counts().map(({ cid }) => cid)).toEqual([deal, weekly, ofActivity, optional])
  // From Monday to Tuesday.
  pass(1)
  // The daily deal is counted afresh on the next day; the others keep their count.
  expect(counts().map(({ cid }) => cid)).toEqual([weekly, ofActivity, optional])
})

test('a fund pays for its tasks once it is owned', () => {
  const { ask, pay, pushed, role } = player()
  const claim = () => ask(new MSG_WELFARE.CS_GET_FUND_REWARD(5150000)).code
  // Done before the fund is owned: the claim is refused for the missing fund, and succeeds after
  // the payment without another deed.
  role.did(Deed.ReachStage, 60)
  expect(claim()).toBe(Code.NoFund)
  expect(pay(9, CGT_FUND_CAN, 9)).toBe(0)
  expect(pushed(MSG_WELFARE.msgID_FundPurchasedSuccess)).toMatchObject([{ typ: 7 }])
  expect([claim(), claim()]).toEqual([0, Code.TaskPaid])
})

test('passes follow what is played, pay each level once and sell further ones', () => {
  const { ask, pay, pass, role, clock } = player()
  const { WOT_ARENA, WOT_SEVENDAY, WOT_DUP, WOT_WHEEL } = WAR_ORDER_TYPE
  const look = (type: WAR_ORDER_TYPE) =>
    ask<MSG_WELFARE.SC_WAR_ORDER_INFO>(new MSG_WELFARE.CS_WAR_ORDER_INFO()).data[type - 1]
  const claim = (type: WAR_ORDER_TYPE) =>
    ask<MSG_WELFARE.SC_REWARD_WARORDER>(new MSG_WELFARE.CS_REWARD_WARORDER(type))
  const buy = (type: WAR_ORDER_TYPE, levels: number) =>
    ask<MSG_WELFARE.SC_PURCHASE_WARORDER_LV>(new MSG_WELFARE.CS_PURCHASE_WARORDER_LV(type, levels))

  // Six fights at 20 make 120 experience: 100 are spent on the first level and 20 stay.
  role.did(Deed.FightInArena, 6)
  expect(look(WOT_ARENA)).toMatchObject({ lv: 1, exp: 20 })
  // Levels 0 and 1 are reached, hence two rewards; the advanced ones need the paid pass.
  expect(claim(WOT_ARENA).data).toMatchObject({ normal: [1, 2], advanced: [] })
  expect(claim(WOT_ARENA).code).toBe(Code.NotClaimable)
  expect(pay(11, CGT_WAR_ORDER, WOT_ARENA)).toBe(0)
  // The payment lifts the level to 5 and leaves the experience alone.
  expect(look(WOT_ARENA)).toMatchObject({ lv: 5, stat: 1 })
  expect(claim(WOT_ARENA).data).toMatchObject({ normal: [1, 2, 3, 4, 5, 6], advanced: [1, 2, 3, 4, 5, 6] })
  expect(role.info).toMatchObject({ awo_lv: 5, awo_exp: 20 })

  // The price of a level depends on how many were bought before: three cost 30 + 40 + 50, and the
  // fourth 50 again. Bought in two steps they must use up the gold exactly.
  role.info.tre = 30 + 40 + 50 + 50
  expect(buy(WOT_SEVENDAY, 41).code).toBe(Code.TooMany)
  expect(buy(WOT_SEVENDAY, 3).lv_buy_times).toBe(3)
  expect(buy(WOT_SEVENDAY, 1).lv_buy_times).toBe(4)
  expect(role.info.tre).toBe(0)

  // The wheel's event isn't on, so its pass is over; the stage pass runs but has nothing to pay
  // yet.
  expect(claim(WOT_WHEEL).code).toBe(Code.PassOver)
  expect(claim(WOT_DUP).code).toBe(Code.NotClaimable)
  const paid = look(WOT_ARENA)
  pass(30)
  expect(look(WOT_ARENA)).toMatchObject({ lv: 0, stat: 0, normal: [] })
  expect(claim(WOT_SEVENDAY).code).toBe(Code.PassOver)
  // It was the clock that ran ahead.
  clock.setBack(30 * DAY)
  expect(look(WOT_ARENA)).toEqual(paid)
})

test('what a pass still had comes by mail when it is over, however long the player was away', () => {
  const { server, clock } = testServer()
  const { WOT_BOSS } = WAR_ORDER_TYPE
  // Reaches no level, and so must get no letter at the end.
  const peaceful = new TestClient(server)
  peaceful.login('fights nobody')
  // Brings a player's pass up either by paying for it or by ten boss fights, which bring 500
  // experience.
  const pass = (name: string, isBought: boolean) => {
    const client = new TestClient(server)
    client.login(name)
    const role = server.role(client.pid)!
    if (isBought) server.turn(() => purchase(role, 38, CGT_WAR_ORDER, WOT_BOSS))
    else server.turn(() => role.did(Deed.FightBoss, 10))
    return client
  }
  const claim = (client: TestClient) =>
    client.ask<MSG_WELFARE.SC_REWARD_WARORDER>(new MSG_WELFARE.CS_REWARD_WARORDER(WOT_BOSS)).drop
  // Letters of this pass alone, each as its drop and whether it was sent within the last day.
  const letters = (client: TestClient) =>
    client
      .ask<SC_GET_ALL_MAIL>(new CS_GET_ALL_MAIL())
      .mail.filter(({ cid }) => cid === tables.zhan_cfg.get(WOT_BOSS)!.mail)
      .map(({ drop, t }) => [drop, clock.time - t < DAY])

  for (const isBought of [true, false]) {
    // Whoever claims in time shows what the letters to the other two must hold.
    const reward = claim(pass(`quick ${isBought}`, isBought))
    const [stayed, left] = ['stays', 'leaves'].map(name => pass(`${name} ${isBought}`, isBought))
    left.leave()
    clock.time += 30 * DAY
    clock.move(2000)
    expect(letters(stayed)).toEqual([[reward, true]])
    // Others look at him, months before he comes back.
    server.turn(() => server.role(left.pid))
    clock.time += 50 * DAY
    const back = new TestClient(server)
    back.login(`leaves ${isBought}`)
    expect(letters(back)).toEqual([[reward, true]])
  }
  expect(letters(peaceful)).toEqual([])
})

test('what is paid a moment after its event ended brings as much as in time', () => {
  const { WOT_SEVENDAY } = WAR_ORDER_TYPE
  const { recharge, mail } = tables.zhan_cfg.get(WOT_SEVENDAY)!
  const pack = tables.activity_buy.getDataList().find(row => row.orderID === 25000 && row.rechargeCid)!
  // Takes the same steps twice, with the payment before or after the end of the event, and gives
  // all that the pass sent by mail.
  const letters = (isLate: boolean) => {
    const { ask, pass, pay, role } = player()
    // As each page does.
    ask(new MSG_ACTIVITY.CS_ActivityInfo())
    role.server.turn(() => gainPassExp(role, WOT_SEVENDAY, 2000))
    if (isLate) pass(30)
    const buy = () => pay(recharge, CGT_WAR_ORDER, WOT_SEVENDAY)
    // The second payment is refused in both cases: a late one marks the pass of the last period as
    // paid.
    expect([buy(), buy()]).toEqual([0, Code.UnknownPurchase])
    expect(pay(pack.rechargeCid, CGT_ACTIVITY_BUY, pack.id)).toBe(0)
    // Paid in time but not claimed, so everything comes by letter here too.
    if (!isLate) pass(30)
    const { mail: all } = ask<SC_GET_ALL_MAIL>(new CS_GET_ALL_MAIL())
    // A late payment spreads the rewards over two letters, the free ones at the end and the paid
    // ones after it. Merged and sorted, they can be compared with the single letter.
    return merge(all.flatMap(({ cid, drop = [] }) => (cid === mail ? drop : []))).sort(
      (a, b) => a.key - b.key,
    )
  }
  expect(letters(true)).toEqual(letters(false))
})

test('the Skyscraper Pass holds a car, also for those who took its level before', () => {
  const { ask, role } = player()
  const { server, bag } = role
  const [{ car, floor }] = carPrizes
  server.turn(() => reachPassLevel(role, WAR_ORDER_TYPE.WOT_TOWER, 6399999 + floor))
  const { drop } = ask<MSG_WELFARE.SC_REWARD_WARORDER>(
    new MSG_WELFARE.CS_REWARD_WARORDER(WAR_ORDER_TYPE.WOT_TOWER),
  )
  expect(drop).toContainEqual({ key: car, val: 1, typ: BagDataType.BT_VEHICLE })

  const record = bag.list(BagDataType.BT_VEHICLE).find(({ cid }) => cid === car)!
  // Without the car, but with the level still marked as claimed, the role looks like one that took
  // the reward before a car was in it.
  server.turn(() => bag.removeRecord(BagDataType.BT_VEHICLE, record))
  // The first login brings the car, and the second must not bring another.
  for (let login = 0; login < 2; login++) new TestClient(server).login('ann')
  expect(bag.count(car)).toBe(1)
})
