/*
 * Runs the player and clock models against a fake server: messages go in, and the tests check the
 * models' answers, the events they send, the red dots and the requests that reach the server. Both
 * models are created anew for each test, after the server and its sample tables. Time is moved by
 * hand, so countdowns and day changes can be checked to the millisecond.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { HOUR } from '@/core/dates'
import { GameEvent } from '@/core/gameEvent'
import { MsgId_NotifyReceiveTime, MsgId_RecoverTime, MsgId_UpdateRole } from '@/net/loginMessages'
import { FakeServer, listen, sampleRole } from '../../testing/fakeServer'
import { sampleTables } from '../../testing/sampleTables'
import { MsgId_GetSupplyBoxScoreReward } from './bag/messages'
import { MsgId_FirstGift, MsgId_GetServerTime, MsgId_NotifyEnhancedFirstRecharge } from './messages'
import { PlayerDataModel, ReviveType } from './playerDataModel'
import { playerEvent } from './playerEvents'
import { ServerTimeDataModel } from './serverTimeDataModel'

let server: FakeServer
let player: PlayerDataModel

beforeEach(() => {
  server = new FakeServer(
    sampleTables({
      login_prize: [{ id: 1 }, { id: 2 }, { id: 3 }],
      first_recharge: [
        { id: 1, type: 1, drop_id: [] },
        { id: 9, type: 2, drop_id: [5, 6, 7] },
      ],
      discrete_data: [{ id: 9000610, data: '10' }],
      main_dup_reward: [{ id: 6100010 }, { id: 6100020 }],
    }),
  )
  app.datamodel.Create(PlayerDataModel, 'Player')
  app.datamodel.Create(ServerTimeDataModel, 'serverTime')
  player = app.datamodel.Get('Player')
})

const update = (pvo: Record<string, unknown>) => server.tell(MsgId_UpdateRole, { pvo })

test('role updates change the fields that the role has and tell them', () => {
  const heard = listen(player, PlayerDataModel.event)
  const forces = listen(app.gameEvent, { rise: GameEvent.UPDATE_FF })
  // There is no role before the login, so this update is dropped: no FOOD_UPDATE of 5 is among the
  // events heard below.
  update({ mny: 5 })
  player.initPlayerData(sampleRole({ ff: 1200, legion: 0, endless_times: 3 }))
  expect(app.reddot.getValue('ExploreListRoot/Tower')).toBe(0)

  // `wlo_exp` is not a field of the role but passes through with its name; `unheardOf` is neither,
  // so it leaves no event and no field.
  update({ mny: 50, ff: 1500, legion: 12, unheardOf: 1, wlo_exp: 30, endless_times: 10 })
  update({ ff: 1400, legion: 0 })
  expect(heard).toEqual([
    ['FOOD_UPDATE', 50],
    ['FF_UPDATE', 1500],
    ['GUILD_ENTER', 12],
    ['WAR_ORDER_EXP_UPDATE', 'wlo_exp', 30],
    ['ENDLESS_TIMES', 10],
    ['FF_UPDATE', 1400],
    ['GUILD_EXIT', 0],
  ])
  // 1200 to 1500 is a rise of 300. The later fall to 1400 sends FF_UPDATE but no UPDATE_FF.
  expect(forces).toEqual([['rise', { offset: 300, curFF: 1500 }]])
  expect(player.playerData).not.toHaveProperty('unheardOf')
  expect(app.reddot.getValue('ExploreListRoot/Tower')).toBe(1)
})

test('the enhanced first purchase pays on the day it is made and on the next two', () => {
  player.initPlayerData(sampleRole())
  server.tell(MsgId_GetServerTime, { t: Date.now(), o: Date.now() })
  const days = () => [1, 2, 3].map(day => player.check_receive_enhanced_first_recharge(day))
  expect([days(), player.checkFirstOpen()]).toEqual([[0, 0, 0], true])

  server.tell(MsgId_NotifyEnhancedFirstRecharge, { cid: 9, bt: Date.now() })
  // Bought today: day 1 is ready (2), days 2 and 3 are still to come (3). Before the purchase each
  // day gave 0.
  expect(days()).toEqual([2, 3, 3])
  vi.setSystemTime(Date.now() + 15 * HOUR)
  server.tell(MsgId_FirstGift, { cid: 9, day: 1, drop: [] })
  // Day 1 is drawn (1), and day 2 is ready after 15 hours, so it does not wait for a full 24.
  expect(days()).toEqual([1, 2, 3])
  expect([1, 2, 3].map(day => app.reddot.getValue(`FirstChargeRoot/Day/${day}`))).toEqual([0, 1, 0])
})

test('a counter that has refilled asks for its next time', () => {
  player.initPlayerData(sampleRole())
  // No counter is known yet, so this finds no row to change and the countdown stays at 0.
  server.tell(MsgId_NotifyReceiveTime, { typ: ReviveType.ENERGY, t: 1 })
  expect(player.get_receive_time_countdown(ReviveType.ENERGY)).toBe(0)
  server.tell(MsgId_RecoverTime, { data: [{ typ: ReviveType.ENERGY, t: Date.now() + HOUR }] })
  expect(player.get_receive_time_countdown(ReviveType.ENERGY)).toBe(HOUR)
  // The one request is that of the login; a countdown that is unknown or still running asks for
  // nothing.
  expect(server.asked(MsgId_RecoverTime)).toHaveLength(1)
  vi.setSystemTime(Date.now() + 2 * HOUR)
  expect(player.get_receive_time_countdown(ReviveType.ENERGY)).toBe(-HOUR)
  expect(server.asked(MsgId_RecoverTime)).toHaveLength(2)
  // Screens look again when they hear of it. This server's clock is behind.
  player.on(playerEvent.RECEIVE_TIME_UPDATE, () => player.get_receive_time_countdown(ReviveType.ENERGY))
  // The same list comes back, so no event goes out. Otherwise the listener above would ask a third
  // time, and so on without end.
  server.tell(MsgId_RecoverTime, { data: player.receiveTimeData })
  expect(server.asked(MsgId_RecoverTime)).toHaveLength(2)
})

test('claims move on to the next reward', () => {
  player.initPlayerData(sampleRole({ loginprize: [1], day: 2 }))
  // Days 1 and 2 are reached and 1 is claimed, which leaves one prize; day 3 does not count yet.
  expect(app.reddot.getValue('SevenDayRoot/3400')).toBe(1)
  server.tell(MsgId_GetSupplyBoxScoreReward, { typ: 23, cid: 4 })
  server.tell(MsgId_GetSupplyBoxScoreReward, { typ: 26, cid: 102 })
  server.tell(MsgId_GetSupplyBoxScoreReward, { typ: 23, cid: 5 })
  // The second claim of kind 23 replaces its 4 by 5, kind 26 keeps its own entry, and kind 1 was
  // never claimed.
  expect([23, 26, 1].map(kind => player.GetCheskBoxScoreCid(kind))).toEqual([5, 102, 0])

  const next = [0, 6100010, 6100020].map(claimed => {
    player.playerData.dup_reward = claimed
    return player.GetCurrentDupReward()
  })
  expect(next).toEqual([6100010, 6100020, 0])
})

test('the server clock goes on between answers and counts calendar days', () => {
  const clock = app.datamodel.Get('serverTime')
  const opened = new Date(2026, 2, 1, 22).getTime()
  server.tell(MsgId_GetServerTime, { t: new Date(2026, 2, 1, 23).getTime(), o: opened })
  // Opened at 22:00 and now 23:00 on the same date: the opening day counts as day 1.
  expect(clock.GetServerOpenDays()).toBe(1)
  vi.advanceTimersByTime(1500)
  // The result is the given time minus the server's now, so a moment in the past is negative.
  expect(clock.GetElapseTime(opened)).toBe(-HOUR - 1500)
  vi.setSystemTime(Date.now() + 2 * HOUR)
  // It is just past 01:00 of the next date, hence day 2, although only three hours have gone by.
  expect(clock.GetServerOpenDays()).toBe(2)
  vi.advanceTimersByTime(3500)
  expect(server.asked(MsgId_GetServerTime)).toHaveLength(2)
})
