/*
 * Checks what events pay out and what they sell: rankings, the lottery, rewards left unclaimed,
 * and prices. Each test starts a server of its own, moves its clock past the moment in question
 * and then reads the player's letters or the answers to his requests. The later tests also change
 * the time zone in between, because days, weeks and runs begin at local midnight.
 */
import { afterEach, expect, test, vi } from 'vitest'
import * as MSG_ACTIVITY from '@/activity/messages'
import { isClaimable } from '@/activity/rules'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { DAY, HOUR } from '@/core/dates'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import type { Drop, Message } from '@/net/messages'
import { Deed } from '@/player/task/deed'
import { CS_TASK_INFO, type SC_TASK_INFO } from '@/player/task/messages'
import { CS_ARENA_INFO, type SC_ARENA_INFO } from '@/pvp/localArena/messages'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import { CS_GET_ALL_MAIL, type SC_GET_ALL_MAIL } from '@/social/mail/messages'
import { CS_ActivityRankInfo, type SC_ActivityRankInfo } from '@/social/ranking/messages'
import { CS_PURCHASE_PRIVILEGE_CARD, CS_WAR_ORDER_INFO, type SC_WAR_ORDER_INFO } from '@/welfare/messages'
import { PRIVILEGE_CARD, WAR_ORDER_TYPE } from '@/welfare/rules'
import { TestClient, testServer } from '../../testing/server'
import { merge } from '../game/drops'
import { purchase } from '../shop/pay/purchases'

// The zone is a variable of the whole process, so a test that sets it would otherwise pass it on
// to the next one.
afterEach(() => {
  vi.unstubAllEnvs()
})

/**
 * Templates by which the letters of a mailbox are told apart. The lottery and the leftovers send
 * theirs with the same numbers, which have to change together with these.
 */
const RANKING = 9430500
const LOTTERY = 9430501
const LEFTOVERS = 9430502
const SEASON = 9430103

const lettersOf = (client: TestClient, template: number) =>
  client.ask<SC_GET_ALL_MAIL>(new CS_GET_ALL_MAIL()).mail.filter(({ cid }) => cid === template)

test('rankings count from their first day and pay everybody at their end, also those who are away', () => {
  const { server, clock } = testServer()
  const [ann, bob] = ['ann', 'bob'].map(name => {
    const client = new TestClient(server)
    client.login(name)
    return client
  })
  const did = (client: TestClient, times: number) => server.role(client.pid)!.did(Deed.Recruit, times)
  // For a moment the clock runs ahead, to a day with the same rankings.
  clock.time += 29 * DAY
  clock.move(1000)
  clock.setBack(29 * DAY)
  // It is day 0 again, and the calendar starts 15000 on day 1. These 5000 must not count, so Ann
  // stands at 500 below and not at 5500.
  did(ann, 5000)
  clock.time += DAY
  clock.move(1000)
  did(ann, 500)
  did(bob, 400)
  const look = () => ann.ask<SC_ActivityRankInfo>(new CS_ActivityRankInfo(1))
  expect(look()).toMatchObject({ num: 1, val: 500 })
  expect(look().rankInfo.length).toBeGreaterThan(30)
  // The busiest computer player does 40 a day, and what he did while the clock ran ahead is not done yet.
  clock.time += 3 * DAY
  clock.move(1000)
  expect(look().rankInfo[2].rankValue).toBeGreaterThan(120)
  // The third place is the first behind Ann and Bob. Its value has to fall again with the clock,
  // from above 120 to below 80.
  clock.setBack(3 * DAY)
  clock.move(1000)
  expect(look().rankInfo[2].rankValue).toBeLessThan(80)

  bob.reconnect('not his key')
  // This goes from day 1 to day 7, just past the last day of the ranking. Bob comes back only
  // after that and still finds his letter.
  clock.time += 6 * DAY
  clock.move(1000)
  expect(lettersOf(ann, RANKING)).toMatchObject([
    { para: [1], drop: [{ key: goods.gold, val: 390 }, {}, {}] },
  ])
  const back = new TestClient(server)
  back.login('bob')
  expect(lettersOf(back, RANKING)).toMatchObject([{ para: [2] }])
})

test('the lottery draws once a day and tells everybody of the next draw', () => {
  const { server, clock } = testServer()
  const [ann, bob, cid] = ['ann', 'bob', 'cid'].map(name => {
    const client = new TestClient(server)
    client.login(name)
    return client
  })
  const look = () => ann.ask<MSG_ACTIVITY.SC_LotteryInfo>(new MSG_ACTIVITY.CS_LotteryInfo())
  expect(look().stat).toBe(0)
  clock.time += 7 * DAY
  clock.move(1000)
  expect(look()).toMatchObject({ stat: 1, issue: 1, pri: 2000, rate: 0, data: [] })

  const role = server.role(ann.pid)!
  role.bag.add(goods.lotteryTicket, 9000)
  for (let i = 0; i < 9; i++) ann.ask(new MSG_ACTIVITY.CS_BuyLottery(1000))
  const { data, rate, t } = look()
  expect(data.reduce((sum, { count }) => sum + count, 0)).toBe(9000)
  // The chance is in hundredths of a percent, so this is 100 %. It is a rounded value: a miss is
  // still possible, only too unlikely to show.
  expect(rate).toBe(10_000)
  expect(role.info.lottery_ticket).toBe(0)

  // Takes away what was pushed so far, because the check after the draw expects exactly one
  // message.
  ann.pushed(MSG_ACTIVITY.MsgId_LotteryInfo)
  cid.leave()
  // A draw is due as soon as the clock reaches `t`, not only after it.
  clock.time = t
  // Whoever asks first has it drawn.
  bob.ask(new MSG_ACTIVITY.CS_LotteryInfo())
  clock.move(1000)
  const next = [{ issue: 2, rate: 0, data: [] }]
  expect(ann.pushed(MSG_ACTIVITY.MsgId_LotteryInfo)).toMatchObject(next)
  expect(cid.reconnect().client.pushed(MSG_ACTIVITY.MsgId_LotteryInfo)).toMatchObject(next)
  const won = lettersOf(ann, LOTTERY).flatMap(({ drop = [] }) => drop)
  // With so many tickets a number is missing once in a thousand times.
  expect(won.length).toBeGreaterThan(1)
  // Each of the two issues put 2000 into the pool. Prizes are rounded down and only what is paid
  // leaves the pool, so winnings and remainder still add up to 4000.
  expect(won.reduce((sum, { val }) => sum + val, look().pri)).toBe(4000)

  // The evening after the last draw.
  clock.time = t + 6 * DAY
  clock.move(1000)
  // No further draw fits into the event, hence `t` is 0, but the event itself lasts until
  // midnight, hence `stat` is still 1.
  expect(ann.pushed(MSG_ACTIVITY.MsgId_LotteryInfo)).toMatchObject([{ stat: 1, t: 0, data: [] }])
})

const byItem = (drops: Drop[]) => merge(drops).sort((a, b) => a.key - b.key)

/** Whatever waits in running events. */
function claimAll(client: TestClient): Drop[] {
  const ask = (request: Message) => client.ask<{ drop?: Drop[] }>(request).drop ?? []
  const { act } = client.ask<MSG_ACTIVITY.SC_ActivityInfo>(new MSG_ACTIVITY.CS_ActivityInfo())
  const due = act.filter(row => {
    const prize = tables.operating_activities_prize.get(row.cid)!
    // Rows with a cost are exchanges. They are left out, since nobody has earned them by playing.
    return !prize.costCid.length && isClaimable(row, prize)
  })
  const drops = due.flatMap(({ cid }) => ask(new MSG_ACTIVITY.CS_ActivityGetReward(cid)))
  // Claiming the last reward of a round can open the next one with rewards already due, so this
  // repeats until a pass finds none. Only then is the wheel asked, once.
  return due.length ? [...drops, ...claimAll(client)] : ask(new MSG_ACTIVITY.CS_WheelGetTimeReward())
}

test.each([
  ['several rounds of an event', 0],
  ['the wheel', 21],
])('what was earned in %s and not claimed comes by mail, however long the player is away', (_, day) => {
  const { server, clock } = testServer()
  clock.time += day * DAY
  const play = (name: string) => {
    const client = new TestClient(server)
    client.login(name)
    // As each page does.
    client.ask(new MSG_ACTIVITY.CS_ActivityInfo())
    const role = server.role(client.pid)!
    server.turn(() => {
      role.did(Deed.Recruit, 950)
      role.did(Deed.ClearStages, 20)
    })
    role.info.wheel_times = 10
    client.ask(new MSG_ACTIVITY.CS_WheelDraw(10))
    return client
  }
  // One player claims everything by hand, which gives the amount to expect. The other two do the
  // same deeds and claim nothing.
  const claimed = byItem(claimAll(play('quick')))
  const [stays, leaves] = ['stays', 'leaves'].map(play)
  leaves.leave()
  clock.time += 30 * DAY
  clock.move(2000)
  const back = new TestClient(server)
  back.login('leaves')
  clock.move(2000)
  for (const client of [stays, back]) {
    const letters = lettersOf(client, LEFTOVERS)
    expect(letters.map(({ drop }) => byItem(drop!))).toEqual([claimed])
  }
})

test('what was earned on the wheel while the clock ran ahead comes by mail', () => {
  const { server, clock } = testServer()
  clock.time += 49 * DAY
  const ann = new TestClient(server)
  ann.login('ann')
  server.role(ann.pid)!.info.wheel_times = 10
  ann.ask(new MSG_ACTIVITY.CS_WheelDraw(10))
  // Day 49 is the 21st day of the second four weeks, and 28 days earlier is the 21st of the first.
  // The same activities run on both, but as different runs: the wheel starts at 0 here, and the
  // later run is settled by letter.
  clock.setBack(28 * DAY)
  expect(ann.ask(new MSG_ACTIVITY.CS_LuckyWheelInfo())).toMatchObject({ code: 0, times: 0 })
  clock.move(2000)
  const [{ drop }] = lettersOf(ann, LEFTOVERS)
  // Ten for the milestone, one for a task.
  expect(drop).toContainEqual({ key: goods.recruitTicket, val: 11, typ: 1 })
})

test('what events sell is paid for', () => {
  const { server } = testServer()
  const ann = new TestClient(server)
  ann.login('ann')
  const { bag } = server.role(ann.pid)!
  const swap = tables.operating_activities_prize.getDataList().find(({ costVal: [cost] }) => cost > 0)!
  const [offer] = tables.limit_time_cfg.getDataList()
  const sales = [
    { day: 7, request: new MSG_ACTIVITY.CS_ActivityGetReward(swap.id), price: [swap.costCid, swap.costVal] },
    {
      day: 14,
      request: new MSG_ACTIVITY.CS_LimitTimeBuy(offer.id, 1),
      price: [offer.expendId, offer.expendNum],
    },
  ]
  for (const { day, request, price } of sales) {
    const [[cid], [num]] = price
    ann.ask(new CS_GM_COMMAND(['setAge', String(day)]))
    expect(ann.ask(request).code).not.toBe(0)
    // Exactly the price goes into the bag, so a count of 0 afterwards shows that all of it was
    // taken.
    server.turn(() => bag.add(cid, num))
    expect([ann.ask(request).code, bag.count(cid)]).toEqual([0, 0])
  }
})

test('an event that an update has removed keeps nobody out', () => {
  const { server, clock } = testServer()
  const ann = new TestClient(server)
  ann.login('ann')
  server.turn(() => {
    const { parts } = server.role(ann.pid)!.record
    const runs = parts.activities as Record<number, object>
    // Copies a real run to an id that the calendar doesn't have, as if its activity had been
    // dropped from the tables.
    runs[99999] = { ...Object.values(runs)[0] }
  })
  ann.leave()
  clock.time += DAY
  expect(new TestClient(server).login('ann').pid).toBe(ann.pid)
})

test('another time zone ends no pass and pays nothing twice', () => {
  vi.stubEnv('TZ', 'Asia/Shanghai')
  const { server, clock } = testServer()
  const ann = new TestClient(server)
  ann.login('ann')
  ann.ask(new CS_ARENA_INFO())
  const role = server.role(ann.pid)!
  server.turn(() => {
    role.did(Deed.ReachStage, 300)
    purchase(role, 38, CHARGE_GOODS_TYPE.CGT_WAR_ORDER, WAR_ORDER_TYPE.WOT_BOSS)
  })
  const taken = () =>
    ann
      .ask<MSG_ACTIVITY.SC_ActivityInfo>(new MSG_ACTIVITY.CS_ActivityInfo())
      .act.filter(({ rwd }) => rwd)
      .map(({ cid }) => cid)
  claimAll(ann)
  const before = taken()
  // With nothing claimed, the comparison in the loop would hold for any answer.
  expect(before).not.toEqual([])
  // Each zone lies further west, so midnight comes hours later and the start of a run moves with
  // it. That stays below the two days within which `isSameRun` takes two starts for one run.
  for (const zone of ['UTC', 'America/Los_Angeles']) {
    vi.stubEnv('TZ', zone)
    clock.time += DAY
    clock.move(2000)
    const { data } = ann.ask<SC_WAR_ORDER_INFO>(new CS_WAR_ORDER_INFO())
    expect(data.find(({ cid }) => cid === WAR_ORDER_TYPE.WOT_BOSS)!.stat).toBe(1)
    expect(taken()).toEqual(expect.arrayContaining(before))
  }
  // Sunday's end comes later than in the zones before.
  for (let hour = 0; hour < 6 * 24; hour++) {
    server.turn(() => role.did(Deed.Recruit))
    clock.time += HOUR
    clock.move(1000)
  }
  for (const prize of [RANKING, SEASON]) expect(lettersOf(ann, prize)).toHaveLength(1)
  // From the second to the ninth of March.
  expect(server.role(ann.pid)!.info.day).toBe(8)

  const takeCard = () => ann.ask(new CS_PURCHASE_PRIVILEGE_CARD(PRIVILEGE_CARD.P_DAY_CARD)).code
  const codes = [takeCard()]
  // It is still the ninth in Los Angeles but already the tenth in UTC, so the card of the new day
  // can be taken as well.
  vi.stubEnv('TZ', 'UTC')
  expect([...codes, takeCard()]).toEqual([0, 0])
})

test('where clocks skip a midnight, each day and each week still comes once', () => {
  vi.stubEnv('TZ', 'Asia/Beirut')
  const { server, clock } = testServer()
  const visit = (day: string) => {
    // A time without a zone is read as local time, here that of Beirut.
    clock.time = Date.parse(`${day}T12:00`)
    const ann = new TestClient(server)
    ann.login('ann')
    const { quest } = ann.ask<SC_TASK_INFO>(new CS_TASK_INFO())
    const logins = quest.find(({ cid }) => cid === 5050000)!.tgt
    const { code } = ann.ask(new CS_PURCHASE_PRIVILEGE_CARD(PRIVILEGE_CARD.P_DAY_CARD))
    // The three values stand for three kinds of period: logins counted within the week, a card
    // that can be had once a day, and the end of the arena's week.
    return [logins, code, ann.ask<SC_ARENA_INFO>(new CS_ARENA_INFO()).t]
  }
  // Both are Mondays at local midnight. Sunday's visit must still belong to the old week and
  // Monday's to the new one, where logins start at 1 again.
  const [end, next] = ['2026-03-30T00:00', '2026-04-06T00:00'].map(Date.parse)
  // Sunday, the 29th, begins at one o'clock.
  expect(['2026-03-23', '2026-03-29', '2026-03-30'].map(visit)).toEqual([
    [1, 0, end],
    [2, 0, end],
    [1, 0, next],
  ])
})
