/*
 * Plays through the message box, the tips and the waiting overlay on their real layouts, with a
 * fake server that answers when told to. Time moves on by pass, in seconds, so the steps are
 * chosen to fall just before or after the delays of the views. Each test starts with a new server.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { GameEvent, MsgStyle } from '@/core/gameEvent'
import { host } from '@/engine/host'
import { HttpClient } from '@/net/httpClient'
import type { Id, SC_Base } from '@/net/messages'
import msgBox from '../../../assets/res/ui/public/prefab/MsgBox'
import tipsUI from '../../../assets/res/ui/public/prefab/TipsUI'
import waitingLayout from '../../../assets/res/ui/Waiting'
import { FakeServer } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { ScreenTest } from '../../../testing/screenTest'
import { MessageBox, type MsgBoxView } from './messageBox'
import type { TipsView } from './tipsView'
import type { Waiting } from './waiting'

let server: FakeServer

beforeEach(() => {
  server = new FakeServer(sampleTables({}))
})

test('messages are shown one by one, and those that an answer raises come last', () => {
  const box = new ScreenTest<MsgBoxView>(msgBox)
  box.open()
  box.pass(0.1)
  const shown = () => [box.text('txtMsg'), !!box.find('btnNo')]
  // Raised from within an answer, while the second and third messages still wait, so it has to
  // queue behind them.
  const again = vi.fn(() => MessageBox({ style: MsgStyle.OK }, 'fourth'))
  MessageBox({ style: MsgStyle.YES_NO, yesCB: again }, 'first {0}', 7)
  MessageBox({ style: MsgStyle.OK }, 'second')
  MessageBox({ style: MsgStyle.YES_NO, noCB: again }, 'third')
  expect(shown()).toEqual(['first 7', true])
  box.pass(0.5)
  box.tap('btnOK')
  expect(shown()).toEqual(['second', false])
  box.view.YesButton_onClick()
  expect(shown()).toEqual(['third', true])
  // The third message is answered with yes, though its callback hangs on no. That is why again has
  // run once at the end, for the first message.
  box.view.YesButton_onClick()
  expect(shown()).toEqual(['fourth', false])
  box.view.YesButton_onClick()
  expect([box.find('msgWindow'), again.mock.calls.length]).toEqual([null, 1])
})

test('tips push each other up and fade, the oldest first', () => {
  const tips = new ScreenTest<TipsView>(tipsUI)
  tips.open()
  // Adding 0 turns a -0 from rounding into 0, since toEqual tells the two apart.
  const heights = () => tips.node.getActiveChildren().map(({ y }) => Math.round(y) + 0)
  for (const text of ['a', 'b', 'c']) app.gameEvent.emit(GameEvent.TIPS, text)
  expect(heights()).toEqual([100, 50, 0])
  tips.pass(1)
  // A short tip lives 0.06 + 0.1 + 1 + 0.4 = 1.56 seconds. After 1 + 0.7 the first three are gone,
  // while this one is 0.7 old and stands alone at the bottom.
  app.gameEvent.emit(GameEvent.TIPS, 'd')
  tips.pass(0.7)
  expect(heights()).toEqual([0])
  tips.pass(1)
  expect(heights()).toEqual([])
})

test('the game blocks only while the game server or a screen makes the player wait', () => {
  app.http = new HttpClient()
  const waiting = new ScreenTest<Waiting>(waitingLayout)
  const box = { name: 'Box', isAwaited: false, awaitedSince: 0, giveUp: vi.fn() }
  Object.assign(app.ui, { groups: [box] })
  waiting.open()
  const isBlocked = () => !!waiting.find('background')
  app.net.ask({ mi: 1 as Id<SC_Base> })
  waiting.pass(0.2)
  // A request or an answer starts the 0.3 seconds of patience anew. So nothing blocks after 0.4
  // seconds in all, although the second request is still open.
  app.net.ask({ mi: 2 as Id<SC_Base> })
  server.tell(1)
  waiting.pass(0.2)
  expect(isBlocked()).toBe(false)
  server.tell(2)
  waiting.pass(0.5)
  expect(isBlocked()).toBe(false)
  app.net.ask({ mi: 1 as Id<SC_Base> })
  waiting.pass(0.4)
  expect(isBlocked()).toBe(true)
  server.tell(1)
  expect(isBlocked()).toBe(false)
  // One HTTP call under way starts the same timer, but when it fires no request to the game server
  // is open, and the screen stays free.
  app.http.requestCount = 1
  app.http.emit(HttpClient.event.Request, '')
  waiting.pass(0.4)
  expect(isBlocked()).toBe(false)

  // A screen that loads for long lets him go back.
  Object.assign(box, { isAwaited: true, awaitedSince: host.now() })
  waiting.pass(0.4)
  expect(isBlocked()).toBe(false)
  waiting.pass(0.2)
  waiting.tap('giveUp')
  // Giving up calls the group once but does not lift the block by itself: the overlay stays until
  // the group is no longer awaited.
  expect([isBlocked(), box.giveUp.mock.calls.length]).toEqual([true, 1])
  box.isAwaited = false
  waiting.pass(0.1)
  expect(isBlocked()).toBe(false)
})
