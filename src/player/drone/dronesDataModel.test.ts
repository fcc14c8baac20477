/*
 * Checks the Drone model and its rules without a screen: a fake server tells messages, and the
 * tests read the plans, fields and times that result. Tables and data models are built anew before
 * each test, so no state is shared between them. There are 60 levels and breakthroughs at 20, 40
 * and 80, the last of which lies beyond the top level and so tests the cap.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { FakeServer, listen, sampleRole } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { BagDataModel } from '../bag/bagDataModel'
import { BagDataType } from '../bag/goods'
import { MsgId_BagInfo } from '../bag/messages'
import { PlayerDataModel } from '../playerDataModel'
import { ServerTimeDataModel } from '../serverTimeDataModel'
import { DroneEvent, DronesDataModel } from './dronesDataModel'
import { MsgId_DroneBreakUp, MsgId_DroneInfo, MsgId_DroneLvUp, MsgId_OnBatteryUsed } from './messages'
import { droneBand } from './rules'

const CAN = 2001001
let server: FakeServer
let drone: DronesDataModel

beforeEach(() => {
  // Each level costs 10 cash, each breakthrough 5 cans, which keeps the prices below easy to
  // follow.
  const levels = Array.from({ length: 60 }, (_, i) => ({ id: i + 1, upgradeCosts: [10, 2000001, 10] }))
  const breaks = [20, 40, 80].map((breakLevel, i) => ({ id: i + 1, breakLevel, upgradeCosts: [1, CAN, 5] }))
  server = new FakeServer(sampleTables({ player_level: levels, player_level_break: breaks }))
  app.datamodel.Create(PlayerDataModel, 'Player')
  app.datamodel.Create(ServerTimeDataModel, 'serverTime')
  app.datamodel.Create(BagDataModel, 'Bag')
  app.datamodel.Create(DronesDataModel, 'Drone')
  drone = app.datamodel.Get('Drone')
})

// From level 5, cash 120 would pay for 12 levels but the step is ten for 100; cash 49 would pay
// for four but the step is one. Cash 9 pays for none, yet the plan still names the next level and
// its price. From 17 the breakthrough at 20 stops the step after three levels, and at 60 there is
// no next level. The badge needs a step of at least ten that can be paid.
test.each([
  { lv: 5, _break: 0, mny: 120, to: 15, price: 100, pays: true, badge: true },
  { lv: 5, _break: 0, mny: 49, to: 6, price: 10, pays: true, badge: false },
  { lv: 5, _break: 0, mny: 9, to: 6, price: 10, pays: false, badge: false },
  { lv: 17, _break: 0, mny: 1000, to: 20, price: 30, pays: true, badge: false },
  { lv: 20, _break: 1, mny: 1000, to: 40, price: 200, pays: true, badge: true },
  { lv: 60, _break: 0, mny: 1000, to: undefined, price: 0, pays: false, badge: false },
])('from level $lv with cash $mny', ({ lv, _break, mny, to, price, pays, badge }) => {
  app.datamodel.Get('Player').playerData = sampleRole({ mny })
  server.tell(MsgId_DroneInfo, { lv, _break, section: 0 })
  const plan = drone.GetNextCanLevelUp()
  expect([plan.NextUpLevel, plan.CostCoinNum, plan.IsMoneyEnough]).toEqual([to, price, pays])
  expect(drone.IsDroneCanLvUpTenOrBreakUp()).toBe(badge)
})

test('a breakthrough comes before the next level', () => {
  app.datamodel.Get('Player').playerData = sampleRole({ mny: 1000 })
  server.tell(MsgId_DroneInfo, { lv: 20, _break: 0, section: 0 })
  const due = { isNeedBreakLv: true, BreakItemCid: CAN, CostItemNum: 5 }
  // The bag is still empty, so the plan names the cans but can't be paid until the five arrive.
  expect(drone.GetNextCanLevelUp()).toMatchObject({ ...due, IsItemEnough: false })
  server.tell(MsgId_BagInfo, { typ: BagDataType.BT_GOODS, goods: [{ cid: CAN, num: 5 }] })
  expect(drone.GetNextCanLevelUp()).toMatchObject({ ...due, IsItemEnough: true })

  server.tell(MsgId_DroneBreakUp, { section: 1 })
  // The reply holds only `section`; the model itself sets `break` to 1 and keeps the level.
  expect(drone.GetDrone()).toMatchObject({ lv: 20, break: 1, section: 1 })
  expect(drone.GetNextCanLevelUp().isNeedBreakLv).toBe(false)
  server.tell(MsgId_DroneLvUp, { lv: 21 })
  // `break` belongs to the level just left and starts again at 0, while `section` keeps counting.
  expect(drone.GetDrone()).toMatchObject({ lv: 21, break: 0, section: 1 })
})

// Level 20 ends one band until its breakthrough is done and then begins the next. At 60 the next
// breakthrough would be at 80, so the band is cut off at the top level.
test.each([
  { lv: 7, isDone: 0, band: { from: 0, to: 20 } },
  { lv: 20, isDone: 0, band: { from: 0, to: 20 } },
  { lv: 20, isDone: 1, band: { from: 20, to: 40 } },
  { lv: 60, isDone: 0, band: { from: 40, to: 60 } },
])('the way to the next breakthrough from level $lv, where $isDone is done', ({ lv, isDone, band }) => {
  expect(droneBand({ lv, break: isDone })).toEqual(band)
})

test('a battery runs out by the server clock', () => {
  const heard = listen(drone, { battery: DroneEvent.BATTERY_TIME_UPDATE })
  server.tell(MsgId_OnBatteryUsed, { cid: 2, t: 60_000, active_time: Date.now() })
  vi.setSystemTime(Date.now() + 20_000)
  // 60 seconds less the 20 that have passed leave 40. Another 50 make 70 in total, and the rest
  // stops at 0 instead of going negative.
  expect([heard, drone.GetBatteryRemainTime()]).toEqual([[['battery', 2]], 40_000])
  vi.setSystemTime(Date.now() + 50_000)
  expect(drone.GetBatteryRemainTime()).toBe(0)
  // A state without a battery clears the duration, which then counts as 0.
  server.tell(MsgId_DroneInfo, { lv: 1, _break: 0, section: 0 })
  expect(drone.GetBatteryRemainTime()).toBe(0)
})
