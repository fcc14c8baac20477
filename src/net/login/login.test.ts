import { afterEach, expect, test, vi } from 'vitest'
import type { HostSocket } from '@/engine/host'
import { loginTrouble } from '../../../server/net/accounts'
import { newPlayer, openGame, type Player } from '../../../testing/player'
import { MsgID_OnAccountFrozen, MsgId_LoginElsewhere } from '../loginMessages'
import type { Message } from '../messages'

const roleOf = (player: Player) => player.app.datamodel.Get('Player').playerData

afterEach(() => {
  loginTrouble.err = undefined
  loginTrouble.stat = undefined
})

test('a new player gets a role and finds it again', async () => {
  const ann = await newPlayer()
  expect(roleOf(ann).pid).toBeGreaterThan(0)
  const again = await newPlayer({ world: ann.world })
  expect(roleOf(again).pid).toBe(roleOf(ann).pid)
})

test.each([
  ['the region is refused', { err: 900043 }, 'Tips1'],
  ['the server is closed for maintenance', { stat: 4 }, 'Maintenance'],
])('%s: the notice says so and offers a restart', async (_, trouble, notice) => {
  const game = await openGame()
  Object.assign(loginTrouble, trouble)
  await game.tap('btnEnterGame')
  await game.until('the notice', () => game.shown(notice))
  await game.tap('Sure')
  expect(game.hasRestarted).toBe(true)
})

test('a login host that is away is asked three times', async () => {
  const game = await openGame()
  const { host } = game.client
  host.fetch = vi.fn(async () => {
    throw new Error('away')
  })
  await game.tap('btnEnterGame')
  await game.until('the notice', () => game.shown('err_tips'))
  expect(host.fetch).toHaveBeenCalledTimes(3)
})

test.each([
  ['the account is frozen', MsgID_OnAccountFrozen, 'on ice'],
  ['the account logs in elsewhere', MsgId_LoginElsewhere, 'elsewhere'],
])('%s: the loading screen says so and offers a restart', async (_, mi, words) => {
  const game = await openGame()
  const socket = { readyState: 1, send() {}, close() {} } as unknown as HostSocket
  game.client.host.openSocket = () => socket
  await game.tap('btnEnterGame')
  await game.until('the socket', () => socket.onopen)
  socket.onopen!({} as Event)
  const push = { mi, code: 0 } as Message
  socket.onmessage!({ data: game.world.server.protocol.serialize(push) } as MessageEvent)
  expect(game.text('Message')).toContain(words)
  await game.tap('Sure')
  expect(game.hasRestarted).toBe(true)
})

test('a dropped connection comes back by itself and loses nothing', async () => {
  const ann = await newPlayer()
  const { net } = ann.app
  const { openSocket } = ann.client.host
  ann.client.host.openSocket = () => {
    throw new Error('away')
  }
  net.node.closeSocket()
  const answered = vi.fn()
  net.send(101039, { mi: 101039 }, { callback: answered })
  await ann.seconds(2)
  expect(answered).not.toHaveBeenCalled()
  ann.client.host.openSocket = openSocket
  await ann.until('the answer', () => answered.mock.calls.length, 10)
  await ann.seconds(2)
  expect(answered).toHaveBeenCalledTimes(1)
  expect(ann.hasRestarted).toBe(false)
})

test('a login elsewhere ends the game here', async () => {
  const ann = await newPlayer()
  await newPlayer({ world: ann.world })
  await ann.until('the message', () => ann.shown('MsgBox'))
  expect(ann.text('MsgBox')).not.toBe('')
  expect(ann.app.net.node.state).toBe(0)
})
