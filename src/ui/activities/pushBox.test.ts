/*
 * Checks the daily cap of pushed offers and their order on the data models, with `surprise` mocked
 * so that its calls can be counted.
 */
import { expect, test, vi } from 'vitest'
import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { PlayerDataModel } from '@/player/playerDataModel'
import { ServerTimeDataModel } from '@/player/serverTimeDataModel'
import { surprise } from '@/ui/sight/free'
import { UIID } from '@/ui/uiid'
import { WelfareDataModel } from '@/welfare/welfareDataModel'
import { FakeServer, sampleRole } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { CheckOpenPushBox } from './pushBox'

// Vitest lifts this call above the imports, so `pushBox` already receives the mock.
vi.mock('@/ui/sight/free', () => ({ surprise: vi.fn() }))

test('four offers a day are pushed at the player, a waiting gift before all', () => {
  const server = new FakeServer(sampleTables({}))
  app.datamodel.Create(PlayerDataModel, 'Player')
  app.datamodel.Get('Player').initPlayerData(sampleRole())
  app.datamodel.Create(ServerTimeDataModel, 'serverTime')
  app.datamodel.Create(WelfareDataModel, 'WelFare')
  // A fixed pass keeps an offer ready for each call; -1 would open nothing and count nothing.
  vi.spyOn(app.datamodel.Get('WelFare'), 'GetPushBattlePassViewType').mockReturnValue(2)
  ActivityDataModel.waitingPushGift = { typ: 1, cid: 1, t: 0 }
  CheckOpenPushBox()
  ActivityDataModel.waitingPushGift = null
  // The gift was the first of four, so three of these five calls open a pass and the last two stop
  // at the cap.
  for (let i = 0; i < 5; i++) CheckOpenPushBox()
  const opened = vi.mocked(surprise).mock.calls.map(([, screen]) => screen)
  expect(opened).toEqual([UIID.PushGift, UIID.PushBattlePass, UIID.PushBattlePass, UIID.PushBattlePass])
  // The daily message has to set the count back, or the next call would open no fifth screen.
  server.tell(MsgID_ZeroUpdate)
  CheckOpenPushBox()
  expect(surprise).toHaveBeenCalledTimes(5)
})
