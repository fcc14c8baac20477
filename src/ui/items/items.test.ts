/*
 * Runs two item counters through real data models and a fake server. One item is a field of the
 * role and the other lies in the bag, so both ways of watching an item are covered.
 */
import { expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { director } from '@/engine/director'
import { instantiate } from '@/engine/layout'
import { Label } from '@/engine/pictures/label'
import { screen } from '@/engine/screen'
import { MsgId_UpdateRole } from '@/net/loginMessages'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { MsgId_BagUpdate } from '@/player/bag/messages'
import { PlayerDataModel } from '@/player/playerDataModel'
import { ServerTimeDataModel } from '@/player/serverTimeDataModel'
import { ItemCount } from '@/ui/kit/cells'
import { FakeServer, sampleRole } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'

const CASH = 2000001
const TICKET = 2001000

test('a counter follows its item, whether the bag or the role holds it', () => {
  const server = new FakeServer(
    sampleTables({ prop_stencil: [{ id: TICKET, name: { key: 'x', text: 'x' }, quality: 1, jump_id: [] }] }),
  )
  app.datamodel.Create(PlayerDataModel, 'Player')
  app.datamodel.Get('Player').initPlayerData(sampleRole({ mny: 5 }))
  app.datamodel.Create(ServerTimeDataModel, 'serverTime')
  app.datamodel.Create(BagDataModel, 'Bag')
  // Counters set an icon when enabled; the stub takes the request without loading pictures.
  app.res = { load: vi.fn() } as never
  const [cash, tickets] = [CASH, TICKET].map(goodID => {
    const node = instantiate(ItemCount({ goodID }))
    screen.scene.addChild(node)
    return node.getComponentInChildren(Label)!
  })
  // The money goes from 5 to 70, so this counter has to roll instead of jumping.
  server.tell(MsgId_UpdateRole, { pvo: { mny: 70 } })
  const typ = BagDataType.BT_GOODS
  // The ticket isn't in the bag yet and arrives as a new entry.
  server.tell(MsgId_BagUpdate, { add: [{ typ, goods: [{ cid: TICKET, num: 3, typ }] }], up: [] })
  // They count up to it.
  for (let i = 0; i < 90; i++) director.step(1000 / 60)
  expect([cash.text, tickets.text]).toEqual(['70', '3'])
})
