import { beforeEach, expect, test, vi } from 'vitest'
import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import { director } from '@/engine/director'
import { instantiate } from '@/engine/layout'
import { Label } from '@/engine/pictures/label'
import { screen } from '@/engine/screen'
import { MsgId_UpdateRole } from '@/net/loginMessages'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { MsgId_BagUpdate } from '@/player/bag/messages'
import { PlayerDataModel } from '@/player/playerDataModel'
import { ServerTimeDataModel } from '@/player/serverTimeDataModel'
import { msgID_Rank_Infos, RANKING_TYPE } from '@/social/ranking/messages'
import { ItemCount } from '@/ui/kit/cells'
import { surprise } from '@/ui/sight/free'
import { UIID } from '@/ui/uiid'
import { WelfareDataModel } from '@/welfare/welfareDataModel'
import { FakeServer, sampleRole } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { OpenRank } from './openRank'
import { CheckOpenPushBox } from './pushBox'

vi.mock('@/ui/sight/free', () => ({ surprise: vi.fn() }))

const CASH = 2000001
const TICKET = 2001000
let server: FakeServer

beforeEach(() => {
  server = new FakeServer(
    sampleTables({ prop_stencil: [{ id: TICKET, name: { key: 'x', text: 'x' }, quality: 1, jump_id: [] }] }),
  )
  app.datamodel.Create(PlayerDataModel, 'Player')
  app.datamodel.Get('Player').initPlayerData(sampleRole({ mny: 5 }))
  app.datamodel.Create(ServerTimeDataModel, 'serverTime')
  app.datamodel.Create(BagDataModel, 'Bag')
})

test('a counter follows its item, whether the bag or the role holds it', () => {
  app.res = { load: vi.fn() } as never
  const [cash, tickets] = [CASH, TICKET].map(goodID => {
    const node = instantiate(ItemCount({ goodID }))
    screen.scene.addChild(node)
    return node.getComponentInChildren(Label)!
  })
  server.tell(MsgId_UpdateRole, { pvo: { mny: 70 } })
  const typ = BagDataType.BT_GOODS
  server.tell(MsgId_BagUpdate, { add: [{ typ, goods: [{ cid: TICKET, num: 3, typ }] }], up: [] })
  // They count up to it.
  for (let i = 0; i < 90; i++) director.step(1000 / 60)
  expect([cash.text, tickets.text]).toEqual(['70', '3'])
})

test('a leaderboard that the server refuses stays closed', () => {
  Object.assign(app.ui, { IsOpen: () => false })
  OpenRank(RANKING_TYPE.RT_FF)
  server.tell(msgID_Rank_Infos, { code: 7 })
  expect(app.ui.Open).not.toHaveBeenCalled()
  OpenRank(RANKING_TYPE.RT_FF)
  server.tell(msgID_Rank_Infos)
  expect(app.ui.Open).toHaveBeenCalledOnce()
})

test('four offers a day are pushed at the player, a waiting gift before all', () => {
  app.datamodel.Create(WelfareDataModel, 'WelFare')
  vi.spyOn(app.datamodel.Get('WelFare'), 'GetPushBattlePassViewType').mockReturnValue(2)
  ActivityDataModel.waitingPushGift = { typ: 1, cid: 1, t: 0 }
  CheckOpenPushBox()
  ActivityDataModel.waitingPushGift = null
  for (let i = 0; i < 5; i++) CheckOpenPushBox()
  const opened = vi.mocked(surprise).mock.calls.map(([, screen]) => screen)
  expect(opened).toEqual([UIID.PushGift, UIID.PushBattlePass, UIID.PushBattlePass, UIID.PushBattlePass])
  server.tell(MsgID_ZeroUpdate)
  CheckOpenPushBox()
  expect(surprise).toHaveBeenCalledTimes(5)
})
