/*
 * Checks the leaderboards from the server's ordering to the screen. The first two tests talk to a
 * test server directly through clients, while the later ones start a whole player and look at the
 * `Ranking` model and the open board. Places are changed inside `server.turn`, and the client
 * learns of them by asking again.
 */
import { expect, test } from 'vitest'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import { clearBoard, rank } from '../../../server/social/places'
import { newPlayer } from '../../../testing/player'
import { TestClient, testServer } from '../../../testing/server'
import * as MSG_RANK from './messages'

const { RT_FF, RT_TOWER } = MSG_RANK.RANKING_TYPE

test('whoever has more stands higher; of equals, whoever was there first', () => {
  const { server } = testServer()
  const [ann, bob, cat] = ['ann', 'bob', 'cat'].map(name => {
    const client = new TestClient(server)
    client.login(name)
    return client
  })
  const names = [ann, bob, cat].map(({ pid }) => pid)
  // Emptied first, so that the places below depend on these three players alone.
  server.turn(() => clearBoard(server, RT_TOWER))
  // Floors are given in the order ann, bob, cat and are entered one after the other, which decides
  // ties.
  const climb = (...floors: number[]) =>
    server.turn(() => {
      floors.forEach((floor, i) => {
        rank(server, RT_TOWER, names[i], floor)
      })
    })
  // Bob asks for two places. The result is his own place, his value, and who holds the two places
  // as indexes into `names`.
  const see = () => {
    const board = bob.ask<MSG_RANK.SC_RankingInfos>(new MSG_RANK.CS_RankingInfos(RT_TOWER, 2))
    const places = board.rankInfo as MSG_RANK.PlayerRank[]
    return [board.num, board.val, places.map(({ rankBaseInfo }) => names.indexOf(rankBaseInfo.pid))]
  }
  // Bob and cat tie at 5, but bob is entered first, so he is 1st and the list reads bob, cat.
  climb(3, 5, 5)
  expect(see()).toEqual([1, 5, [1, 2]])
  // Ann reaches 6 before cat does. Bob is 3rd and is told so, although only two rows were asked
  // for.
  climb(6, 5, 6)
  expect(see()).toEqual([3, 5, [0, 2]])
  // With 0 ann drops out of the first two: cat leads with 6 and bob follows with 5.
  climb(0, 5, 6)
  expect(see()).toEqual([2, 5, [2, 1]])
  server.turn(() => clearBoard(server, RT_TOWER))
  expect(see()).toEqual([0, 0, []])
})

test('a full board tells also those without a place what they have', () => {
  const { server } = testServer()
  const ann = new TestClient(server)
  const { ff } = ann.login('ann')
  ann.ask(new CS_GM_COMMAND(['endless', '40']))
  server.turn(() => {
    // The ids run from −1 to −1000, apart from ann's own, and each value of 1e9 is far above hers,
    // so she is pushed off both boards.
    for (let i = 0; i < 1000; i++) for (const board of [RT_FF, RT_TOWER]) rank(server, board, -1 - i, 1e9)
  })
  const { data } = ann.ask<MSG_RANK.SC_UpdateMyRank>(new MSG_RANK.CS_UpdateMyRank([RT_FF, RT_TOWER]))
  expect(data).toEqual([
    { id: RT_FF, num: 0, val: ff },
    { id: RT_TOWER, num: 0, val: 39 },
  ])
})

test('the model knows the own row of a board and the own places', async () => {
  const ann = await newPlayer()
  const model = ann.app.datamodel.Get('Ranking')
  const { pid, ff } = ann.app.datamodel.Get('Player').playerData
  // No board has been asked for yet; this entry comes from the question the model sends when it
  // starts.
  expect(model.GetMyRankData(RT_TOWER)).toMatchObject({ num: 0 })
  for (const board of [RT_TOWER, RT_FF]) {
    await ann.ask(new MSG_RANK.CS_RankingInfos(board, 100))
    expect(model.GetRankList(board)!.length).toBeGreaterThan(30)
  }
  expect(model.GetMyRankDetails(RT_FF)).toMatchObject({ rankValue: ff, rankBaseInfo: { pid } })
})

test('the board shows three on the wall, the others below and the player at the counter', async () => {
  const ann = await newPlayer()
  const model = ann.app.datamodel.Get('Ranking')
  const { server } = ann.world
  const { pid, name } = ann.app.datamodel.Get('Player').playerData
  const { OpenRank } = await import('@/ui/openRank')
  OpenRank(RT_FF)
  // Either of the two own-row states shows that the answer has been drawn.
  await ann.until('the board', () => ann.shown('noRank') || ann.shown('mine'))
  await ann.frames(2)
  // The new player stands last, so his place equals the number of rows, which the next check uses.
  expect(model.GetRankList(RT_FF)!.length).toBeGreaterThan(30)
  expect([ann.shown('noRank'), ann.shown('noData'), ann.text('mine')]).toEqual([
    false,
    false,
    String(model.GetRankList(RT_FF)!.length),
  ])
  // Leaves the player alone on the tower board with 12, so he takes the first place on the wall.
  server.turn(() => {
    clearBoard(server, RT_TOWER)
    rank(server, RT_TOWER, pid, 12)
  })
  // Until the other board is there, this one can still be read.
  const turn = ann.holdAnswers()
  // The tab changes what is chosen, but the old rows must stay usable while the answer is held
  // back.
  await ann.tap('tab2')
  ann.find('list').getComponent(ann.client.List)!.scrollTo(9)
  expect(ann.shown('list/member')).toBe(true)
  await turn()
  await ann.frames(3)
  expect(ann.text('players')).toBe('1')
  expect(ann.text('step')).toBe('Floor 12')
  expect(ann.text('playerName')).toBe(name)

  // Back on it before the other board has come.
  const [tabs] = ann.app.ui.getGroup('Box')!.node.getComponentsInChildren(ann.client.ToggleGroup)
  // The answer for the first tab arrives when the second is already chosen, so it must be dropped.
  for (const tab of [0, 1]) tabs.choose(tabs.toggles[tab], true)
  await ann.frames(3)
  expect(ann.text('step')).toBe('Floor 12')
})
