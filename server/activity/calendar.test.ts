/*
 * Runs the activity calendar against a test server whose clock the tests set themselves. One test
 * walks day by day through the plan and checks which groups are open together, one follows a
 * single event through its tasks, its next round, its end and its return, and one begins with a
 * clock that ran ahead.
 */
import { expect, test } from 'vitest'
import * as MSG_ACTIVITY from '@/activity/messages'
import { groupOf } from '@/activity/rules'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { DAY, midnight } from '@/core/dates'
import { Deed } from '@/player/task/deed'
import { TestClient, testServer } from '../../testing/server'
import { Code } from '../game/refusal'
import { activitiesOf, eventsOn } from './calendar'

/** A player on a server of his own, whose clock can jump to a day at noon. */
function newcomer() {
  const { server, clock } = testServer()
  const client = new TestClient(server)
  client.login('ann')
  const began = clock.time
  return {
    client,
    role: server.role(client.pid)!,
    goTo(day: number) {
      clock.time = began + day * DAY
      clock.move(2000)
      return server.role(client.pid)!
    },
  }
}

test('any day has something, and what belongs together runs together', () => {
  const { goTo } = newcomer()
  const together = [
    [8, 9, 10],
    [3500, 3501, 3502, 3503],
    [4400, 4401, 4402, 4404, 6003, 6005],
    [5000, 5001, 5002],
  ]
  const buttons = [2000, 1000, 5000, 20, 11, 3500, 4400]
  const seen = new Set<number>()
  // The plan has five stretches of 28 days, 140 in all, so 150 days pass through each of them and
  // into the repetition of the first.
  for (let day = 0; day < 150; day++) {
    const running = [...activitiesOf(goTo(day))]
    const groups = running.map(([oaid]) => groupOf(oaid)!)
    for (const group of groups) seen.add(group)
    const isOpen = (group: number) => groups.includes(group)
    const coins = tables.limit_time_cfg
      .getDataList()
      .filter(({ oaid }) => running.some(([activity]) => activity === oaid))
      .flatMap(({ expendId }) => expendId)
    const centre = groups.filter(group => group <= 11)
    // Each entry is either false or the name of a fault. Keeping the day in front makes a failure
    // readable: [12, 'half an event'] against the expected [12].
    const faults = [
      new Set(groups).size < groups.length && 'two activities of one group',
      !centre.length && 'an empty event centre',
      together.some(set => set.some(isOpen) && !set.every(isOpen)) && 'half an event',
      isOpen(20) && !(isOpen(3) && isOpen(4)) && 'a ranking without its shops',
      isOpen(3000) !== [3001, 3002, 3003, 3004].some(isOpen) &&
        day > 0 &&
        day < 10 &&
        'a sale without shelves',
      isOpen(2000) !== day < 10 && 'the first week',
      isOpen(6005) && !coins.includes(goods.championCoin) && 'coins that no shop takes',
      !(isOpen(4600) && isOpen(4601)) && 'top-ups of fourteen days',
      // The free hero has one more.
      buttons.filter(isOpen).length > 5 && 'too many buttons',
    ]
    expect([day, ...faults.filter(Boolean)]).toEqual([day])
  }
  // The check in the other direction: a group in the table that never came up during the walk
  // fails here, as when a new row isn't put into the plan.
  const all = tables.operating_activities.getDataList().map(({ group }) => group)
  expect(all.filter(group => !seen.has(group))).toEqual([])
})

test('what a player does counts for the tasks that run, each reward is claimed once, and rounds follow', () => {
  const { client, role, goTo } = newcomer()
  const info = () => client.ask<MSG_ACTIVITY.SC_ActivityInfo>(new MSG_ACTIVITY.CS_ActivityInfo())
  const row = (cid: number) => info().act.find(act => act.cid === cid)
  const claim = (cid: number) =>
    client.ask<MSG_ACTIVITY.SC_ActivityGetReward>(new MSG_ACTIVITY.CS_ActivityGetReward(cid))
  const recruit = (times: number) => {
    role.did(Deed.Recruit, times)
    role.tell()
  }
  // The two rows skipped here are claimed below as second.id + 1 and second.id + 2, so these ids
  // must follow one another.
  const [first, second, , , last] = tables.operating_activities_prize
    .getDataList()
    .filter(({ oaid }) => oaid === 1000)

  expect(row(1000001)).toMatchObject({ tgt: 1, rwd: 0 })
  info()
  recruit(first.numb - 1)
  expect(claim(first.id).code).toBe(Code.EventUnfinished)
  recruit(1)
  const moved = client.pushed<MSG_ACTIVITY.SC_NotifyActivityUpdateData>(
    MSG_ACTIVITY.MsgId_NotifyActivityUpdateData,
  )
  expect(moved.map(({ act }) => act)).toContainEqual({
    cid: first.id,
    tgt: first.numb,
    rwd: 0,
    single_buy: -1,
  })
  const tickets = role.bag.count(goods.recruitTicket)
  expect(claim(first.id)).toMatchObject({ code: 0, act: { cid: first.id, rwd: 1 } })
  expect(role.bag.count(goods.recruitTicket)).toBe(tickets + 5)
  expect(claim(first.id).code).toBe(Code.EventPaid)

  // With first.numb done before, this goes beyond what the last task needs. The next round then
  // opens with 50 counted and the reward unclaimed again.
  recruit(last.numb)
  for (const cid of [second.id, second.id + 1, second.id + 2]) expect(claim(cid).new_round).toBeUndefined()
  expect(claim(last.id).new_round).toMatchObject({ cid: 1000, round: 1 })
  expect(row(first.id)).toMatchObject({ tgt: 50, rwd: 0 })

  // Activity 1000 runs on days 0 to 6, so it is over on day 7. On day 28 the next four weeks bring
  // it back with nothing counted.
  goTo(7)
  expect(claim(first.id).code).toBe(Code.EventOver)
  goTo(28)
  expect(row(first.id)).toMatchObject({ tgt: 0, rwd: 0 })
})

test('a world and a player that began while the clock ran ahead have their first week from when it is right', () => {
  const { server, clock } = testServer()
  const client = new TestClient(server)
  client.login('ann')
  // The starts were recorded 32 days ahead of this time. `daysSince` turns that into 0 and not
  // -32, a day that no run of the plan covers.
  clock.time -= 32 * DAY
  const firstWeek = () => activitiesOf(server.role(client.pid)!).get(10000)
  const ofAll = () => eventsOn(midnight(server.now), server).get(1000)
  const begun = firstWeek()
  expect(ofAll()?.[0]).toBe(begun?.[0])
  expect(begun?.[0]).toBe(midnight(clock.time))
  // If a start that lies ahead were merely read as today, the period would slide along with each
  // day. It has to stay where it was.
  clock.time += 3 * DAY
  expect(firstWeek()).toEqual(begun)
  expect(ofAll()?.[0]).toBe(begun?.[0])
  clock.time += 7 * DAY
  expect(firstWeek()).toBeUndefined()
})
