/*
 * Plays recruiting through a test client against a test server: long series check chances and
 * guarantees, short ones check who pays for a draw. Each test starts from `recruiter`, which logs
 * in one player and hands out the role and the clock, so tests can fill the bag and move time
 * between requests. The steps within a test build on each other, since tickets, free draws and
 * counters carry over.
 */
import { expect, test } from 'vitest'
import { MsgId_NotifyActivityUpdateData } from '@/activity/messages'
import { seeded } from '@/battle/rules/random'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { addDays, DAY } from '@/core/dates'
import { CS_GetADReward, type SC_GetAD } from '@/shop/ad/messages'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import {
  CS_RECRUIT,
  CS_RECRUIT_INFO,
  CS_WISHING_PARTNER,
  MsgId_RecruitInfo,
  RecruitType,
  type SC_RECRUIT,
  type SC_RECRUIT_INFO,
} from '@/shop/recruit/messages'
import { partnerOf } from '@/shop/recruit/rules'
import { PRIVILEGE_CARD } from '@/welfare/rules'
import { TestClient, testServer } from '../../testing/server'
import { Code } from '../game/refusal'
import { purchase } from './pay/purchases'

const { RT_PARTNER, RT_HOLY_COMMON, RT_HALLOWEEN } = RecruitType
const [PURPLE, RED] = [1, 3]

/** With all tickets, on a server whose chance is always the same. */
function recruiter() {
  const { server, clock } = testServer({ random: seeded(7) })
  const client = new TestClient(server)
  client.login('ann')
  const role = server.role(client.pid)!
  const draw = (id: number, times: number) => client.ask<SC_RECRUIT>(new CS_RECRUIT(id, times))
  return { client, clock, role, draw }
}

/** Draws between one that counts and the next. */
function gaps(draws: boolean[]) {
  // Hits at indexes 2 and 5 give gaps of 3 and 3: the first is counted from -1, as if a hit had
  // come just before the series.
  const hits = draws.flatMap((isHit, i) => (isHit ? i : []))
  return hits.map((at, i) => at - (hits[i - 1] ?? -1))
}

test('many draws keep their chances, and the guarantee and the wish come in time', () => {
  const { client, clock, role, draw } = recruiter()
  const drawMany = (id: number, ticket: number) => {
    role.bag.add(ticket, 6000)
    // 600 requests of ten make 6000 draws, put in one list in the order they came, which `gaps`
    // relies on.
    return Array.from({ length: 600 }, () => draw(id, 10).drop).flat()
  }
  const grades = drawMany(RT_PARTNER, goods.recruitTicket).map(drop => partnerOf(drop)!.quality)
  const share = (grade: number) => grades.filter(one => one === grade).length / grades.length
  // One digit lets the share be off by less than 0.05, two digits further down by less than 0.005.
  expect(share(PURPLE)).toBeCloseTo(0.67, 1)
  expect(share(RED)).toBeCloseTo(0.05, 1)
  // Exactly 10 shows both sides of the guarantee: no wait was longer, and at least one lasted
  // until the sure draw.
  expect(Math.max(...gaps(grades.map(grade => grade > PURPLE)))).toBe(10)

  clock.time += 15 * DAY
  clock.move(1000)
  role.bag.add(goods.eventTicket, 1)
  // The ticket is there, but this event draws only for a role with a wish, and that is checked
  // before anything is paid.
  expect(draw(RT_HALLOWEEN, 1).code).toBe(Code.BadChoice)
  const [wish] = tables.recruit_activity.getDataList()
  // With no draw missed yet, `times` is how many may still miss before the sure one, so one less
  // than the wish's own number.
  expect(client.ask(new CS_WISHING_PARTNER(RT_HALLOWEEN, wish.id))).toMatchObject({
    times: wish.times - 1,
  })
  const found = drawMany(RT_HALLOWEEN, goods.eventTicket)
  // Ten coins for each of the 6000 draws. They come merged into heaps, so they are filtered out
  // before the waits are counted, or they would pass for draws.
  expect(role.bag.count(goods.pumpkinCoin)).toBe(60_000)
  const finds = found.filter(({ key }) => key !== goods.pumpkinCoin)
  const waits = gaps(finds.map(drop => partnerOf(drop)?.id === wish.petCid))
  expect(Math.max(...waits)).toBe(wish.times)
  // at 1.5 %, if the certain ones are counted too
  expect(waits.length / 6000).toBeCloseTo(0.028, 2)
})

test('the monthly card has one more free recruit each day, as long as it runs', () => {
  const { client, clock, role, draw } = recruiter()
  const draws = () => {
    // Without tickets only a free draw can succeed, so a code of 0 means that it cost nothing.
    role.bag.pay([goods.recruitTicket, role.bag.count(goods.recruitTicket)])
    return [draw(RT_PARTNER, 1).code, draw(RT_PARTNER, 1).code]
  }
  expect(draws()).toEqual([0, Code.NotEnough])
  role.server.turn(() => purchase(role, 7, CHARGE_GOODS_TYPE.CGT_PRIVILEGE_CARD, PRIVILEGE_CARD.P_MOON_CARD))
  // The daily free draw was just used, so a wait of 0 can only come from the card.
  expect(client.pushed<SC_RECRUIT_INFO>(MsgId_RecruitInfo)).toMatchObject([{ id: RT_PARTNER, t: 0 }])
  expect(draws()).toEqual([0, Code.NotEnough])
  const untilMidnight = addDays(role.record.day, 1) - clock.time
  // Pages whose clock is a little ahead don't call it free before it is.
  expect(client.ask(new CS_RECRUIT_INFO(RT_PARTNER))).toMatchObject({ t: untilMidnight + 5000 })
  // After midnight the card gives its draw again. Thirty days later only the ordinary daily one is
  // left; a card still running would make the second draw free too.
  for (const wait of [untilMidnight, 30 * DAY]) {
    clock.time += wait
    clock.move(1000)
    expect(draws()).toEqual([0, Code.NotEnough])
  }
})

test('a draw costs a ticket, is free once a day, and events take gold when tickets are missing', () => {
  const { client, clock, role, draw } = recruiter()
  const { info, bag } = role
  bag.pay([goods.recruitTicket, bag.count(goods.recruitTicket)])
  expect(draw(RT_PARTNER, 1)).toMatchObject({ code: 0, t: DAY, drop: [expect.anything()] })
  expect(draw(RT_PARTNER, 1).code).toBe(Code.NotEnough)
  // Zero, a fraction and more than the most draws at once are refused.
  for (const times of [0, 1.5, 11]) expect(draw(RT_PARTNER, times).code).toBeGreaterThan(0)
  // By a clock that is a little ahead it is free again.
  clock.time += DAY - 3000
  // Three seconds early is within the five that `pay` allows. The next free draw is then a day off
  // again, so the second fails.
  expect([draw(RT_PARTNER, 1).code, draw(RT_PARTNER, 1).code]).toEqual([0, Code.NotEnough])

  bag.add(goods.relicTicket, 7)
  // Only a single draw can be free, so seven take all seven tickets though the daily one is
  // unused. Each adds a point to `holy_score`.
  expect([draw(RT_HOLY_COMMON, 7).drop.length, info.holy_score]).toEqual([7, 7])
  expect(bag.count(goods.relicTicket)).toBe(0)
  // What a clip pays counts as any other draw.
  const [recruit, relic] = [2, 3]
  client.pushed(MsgId_NotifyActivityUpdateData)
  expect(client.ask<SC_GetAD>(new CS_GetADReward(recruit)).drop).toHaveLength(1)
  expect(client.pushed(MsgId_NotifyActivityUpdateData)).not.toEqual([])
  client.ask(new CS_GetADReward(relic))
  expect(info.holy_score).toBe(8)

  expect(draw(RT_HALLOWEEN, 1).code).toBe(Code.EventOver)
  clock.time += 15 * DAY
  clock.move(1000)
  client.ask(new CS_WISHING_PARTNER(RT_HALLOWEEN, 1000))
  info.tre = 10_000
  bag.add(goods.eventTicket, 3)
  // Three tickets don't cover ten draws, so gold pays for the whole lot and the tickets stay. Each
  // ten costs 3000, and the day's limit of 20 leaves 10, then 0.
  expect(draw(RT_HALLOWEEN, 10)).toMatchObject({ code: 0, gold_cost_remain_times: 10 })
  expect([info.tre, bag.count(goods.eventTicket)]).toEqual([7000, 3])
  expect(draw(RT_HALLOWEEN, 10).gold_cost_remain_times).toBe(0)
  // 20 draws in gold plus 10 would pass the limit. That is refused before paying, so the gold
  // stays at 4000.
  expect(draw(RT_HALLOWEEN, 10).code).toBe(Code.TooMany)
  expect(info.tre).toBe(4000)
})
