/*
 * Feeds server messages to the main line model and checks its stage, its coins and the order of
 * its events. The news helper empties the list of heard events at each call, so a check sees just
 * what came since the last one.
 */
import { expect, test } from 'vitest'
import { app } from '@/core/app'
import { FakeServer, listen } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { MainLineDataModel } from './mainLineDataModel'
import { CS_KillMonster, MsgId_KillMonster, MsgId_MainLineInfo, MsgId_OfflineDup } from './messages'

test('the stage moves on with the server and its coins are shared out', () => {
  const server = new FakeServer(
    sampleTables({
      main_dup: [
        { id: 1, drop: [8], groupId: [1, 2] },
        { id: 2, drop: [8], groupId: [3] },
        { id: 3, drop: [], groupId: [] },
      ],
      monster_group: [
        { id: 1, monsterId: [5, 0, 5, 5] },
        { id: 2, monsterId: [5, 5, 5, 5] },
        { id: 3, monsterId: [0, 5] },
      ],
      drop_c: [{ id: 8, num: [100] }],
    }),
  )
  app.datamodel.Create(MainLineDataModel, 'MainLine')
  const mainLine = app.datamodel.Get('MainLine')
  const heard = listen(mainLine, MainLineDataModel.event)
  const tips = listen(app.gameEvent, { tip: 'Tips' })
  const news = () => heard.splice(0).map(([name]) => name)

  server.tell(MsgId_MainLineInfo, { dup: 1 })
  expect(news()).toEqual(['REFRESH_MAIN_LINE_INFO', 'REFRESH_DROP'])
  // Zeros are no monsters, so the two waves of stage 1 have 3 and 4. Its 100 coins make 14 for
  // each of the 7, rounded down, and 98 in all.
  for (let i = 0; i < 7; i++) mainLine.drop()
  expect(mainLine.drop_coin_num).toBe(98)
  // One more would make 112, but the sum stops at the stage's 100.
  mainLine.drop()
  expect(mainLine.drop_coin_num).toBe(100)
  news()

  // A refused stage begins anew; only an outdated one without a tip.
  app.net.ask(new CS_KillMonster(1))
  server.tell(MsgId_KillMonster, { code: 1135, cid: 2 })
  expect([news(), tips.length]).toEqual([['REFRESH_MAIN_LINE_INFO'], 0])
  app.net.ask(new CS_KillMonster(1))
  server.tell(MsgId_KillMonster, { code: 7, cid: 2 })
  expect([news(), tips.length, mainLine.dup_cid]).toEqual([['REFRESH_MAIN_LINE_INFO'], 1, 1])

  server.tell(MsgId_KillMonster, { cid: 2 })
  expect(news()).toEqual(['REFRESH_MAIN_LINE_INFO', 'NEXT_MAIN_LINE', 'REFRESH_DROP'])
  expect([mainLine.dup_cid, mainLine.average_coin]).toEqual([2, 100])

  // An absence that ends on the current stage must not begin it anew.
  server.tell(MsgId_OfflineDup, { dup_from: 2, dup_to: 2 })
  expect(news()).toEqual([])
  // Stage 3 has no monsters, and the share is then 0 instead of a division by zero.
  server.tell(MsgId_OfflineDup, { dup_from: 2, dup_to: 3 })
  expect([news(), mainLine.average_coin]).toEqual([['REFRESH_MAIN_LINE_INFO', 'REFRESH_DROP'], 0])
})
