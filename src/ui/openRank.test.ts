/*
 * Checks that the ranking box opens on a good reply and not on one with an error code. IsOpen is
 * faked as false, because OpenRank would otherwise return before it asks.
 */
import { expect, test } from 'vitest'
import { app } from '@/core/app'
import { msgID_Rank_Infos, RANKING_TYPE } from '@/social/ranking/messages'
import { FakeServer } from '../../testing/fakeServer'
import { sampleTables } from '../../testing/sampleTables'
import { OpenRank } from './openRank'

test('a leaderboard that the server refuses stays closed', () => {
  const server = new FakeServer(sampleTables({}))
  Object.assign(app.ui, { IsOpen: () => false })
  OpenRank(RANKING_TYPE.RT_FF)
  server.tell(msgID_Rank_Infos, { code: 7 })
  expect(app.ui.Open).not.toHaveBeenCalled()
  OpenRank(RANKING_TYPE.RT_FF)
  server.tell(msgID_Rank_Infos)
  expect(app.ui.Open).toHaveBeenCalledOnce()
})
