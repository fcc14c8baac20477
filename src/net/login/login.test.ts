/*
 * Plays the login from the title to the city and back, with a whole client and a server in the
 * same process. `openGame` stops at the title screen, while `newPlayer` goes on until the role is
 * in the game; given the same `world`, both meet the same server and its records. Failures are
 * made by replacing `fetch` or `openSocket` on the client's host, and the line comes back when the
 * old function is put back. Most tests then wait with `until` for what the player would see.
 */
import { expect, test, vi } from 'vitest'
import type { LoadNode } from '@/core/res/loadNode'
import type { HostSocket } from '@/engine/host'
import type { Skeleton } from '@/engine/skeleton/skeleton'
import { CS_RecoverTime } from '@/net/loginMessages'
import { freeze } from '../../../server/net/login'
import { newPlayer, openGame, type Player } from '../../../testing/player'
import { MsgID_OnAccountFrozen, MsgId_LoginElsewhere } from '../loginMessages'
import type { Message } from '../messages'
import { NetNode } from '../netNode'

const roleOf = (player: Player) => player.app.datamodel.Get('Player').playerData

test('a new player gets a role and finds it again', async () => {
  const ann = await newPlayer()
  expect(roleOf(ann).pid).toBeGreaterThan(0)
  // A second client in the same world logs in to the same account, so it must get the old role
  // instead of creating one.
  const again = await newPlayer({ world: ann.world })
  expect(roleOf(again).pid).toBe(roleOf(ann).pid)
})

test('the loading screen stays until the curtain hides it', async () => {
  const game = await openGame()
  await game.tap('btnEnterGame')
  await game.until('the game', () => !game.shown('Loading'))
  expect(game.shown('maskNode')).toBe(true)
  await game.until('the curtain to open', () => !game.shown('maskNode'))
  expect(game.shown('dupTitle')).toBe(true)
})

test('clouds that come after the tap close, too', async () => {
  const game = await openGame()
  const curtain = game.find('curtain').components.find(part => 'Url' in part) as LoadNode
  // Takes the clouds away before the tap, as if they were still loading. When the address is set
  // again, `onDone` finds the button already hidden and closes the curtain itself.
  curtain.Url = null
  await game.tap('btnEnterGame')
  curtain.Url = 'effect/curtain'
  await game.until('the clouds', () => curtain.attachNode)
  const clouds = curtain.attachNode!.components.find(part => 'current' in part) as Skeleton
  expect(clouds.current?.name).toBe('000')
})

test('whoever plays already sees no curtain any more', async () => {
  const game = await openGame()
  const { node } = game.app
  const create = node.CreateNode.bind(node)
  // The clouds never load here, so there is nothing to take over into the game, and no mask may be
  // left in front of the city.
  vi.spyOn(node, 'CreateNode').mockImplementation((path, callbacks) =>
    path === 'effect/curtain' ? 0 : create(path, callbacks),
  )
  await game.tap('btnEnterGame')
  await game.until('the game', () => !game.shown('Loading'))
  expect([game.shown('maskNode'), game.shown('dupTitle')]).toEqual([false, true])
})

test.each([
  ['the region is refused', { err: 900043 }, 'Tips1'],
  ['the server is closed for maintenance', { err: 0, dat: { stat: 4 } }, 'Maintenance'],
])('%s: the notice says so and offers a restart', async (_, answer, notice) => {
  const game = await openGame()
  // Replaced only after the title is there, so that loading is not disturbed. From then on every
  // request gets this answer.
  game.client.host.fetch = async () => new Response(JSON.stringify(answer))
  await game.tap('btnEnterGame')
  await game.until('the notice', () => game.shown(notice))
  await game.tap('Sure')
  expect(game.hasRestarted).toBe(true)
})

test('a refused login says so, tells where help is and offers a restart', async () => {
  const game = await openGame()
  // The login asks for server 99, which this world refuses, and the refusal leads to the general
  // error notice.
  game.client.host.query.set('sid', '99')
  await game.tap('btnEnterGame')
  await game.until('the notice', () => game.shown('err_tips'))
  await game.tap('kefu')
  // The notice is open, so the answer to its help button is written into the notice itself.
  expect(game.text('Message')).toContain('Ask whoever')
  await game.tap('Sure')
  expect(game.hasRestarted).toBe(true)
})

test('a game server that comes late lets the player in after all', async () => {
  const game = await openGame()
  const { host } = game.client
  const { openSocket } = host
  host.openSocket = () => {
    throw new Error('away')
  }
  await game.tap('btnEnterGame')
  await game.until('the notice', () => game.shown('err_tips'))
  // Nobody taps again: the connection must be tried anew by itself, and the login that was waiting
  // must then go through.
  host.openSocket = openSocket
  await game.until('a role in the game', () => !game.shown('Loading'))
})

// A rejected request and a page that is no JSON count as the same failure, so both rows expect the
// same three tries.
test.each([
  ['', () => Promise.reject(new Error('away'))],
  [' behind a proxy', async () => new Response('<h1>Bad Gateway</h1>', { status: 502 })],
])(
  'a login host that is away%s is asked three times, then lets the player in when it is back',
  async (_, away) => {
    const game = await openGame()
    const { host } = game.client
    const { fetch } = host
    host.fetch = vi.fn(away)
    await game.tap('btnEnterGame')
    await game.until('the notice', () => game.shown('err_tips'))
    // The third failure brings the notice, and the fourth try comes only after a pause of 1000 ms.
    // So the count is exactly 3 at this moment.
    expect(host.fetch).toHaveBeenCalledTimes(3)
    // The timer of the loading screen asks again and now reaches the real login host, without a
    // tap.
    host.fetch = fetch
    await game.until('a role in the game', () => !game.shown('Loading'))
  },
)

test.each([
  ['the account is frozen', MsgID_OnAccountFrozen, 'on ice'],
  ['the account logs in elsewhere', MsgId_LoginElsewhere, 'elsewhere'],
])('%s: the loading screen says so and offers a restart', async (_, mi, words) => {
  const game = await openGame()
  // A socket that claims to be open and swallows what is sent, so the login gets no answer and the
  // pushed message is the only one that arrives.
  const socket = { readyState: 1, send() {}, close() {} } as unknown as HostSocket
  game.client.host.openSocket = () => socket
  await game.tap('btnEnterGame')
  await game.until('the socket', () => socket.onopen)
  // The fake never opens by itself, so the test calls the handler as soon as the client has set
  // it.
  socket.onopen!({} as Event)
  const push = { mi, code: 0 } as Message
  // Written by the server's own protocol, so the client reads it just as it would a real message.
  socket.onmessage!({ data: game.world.server.protocol.serialize(push) } as MessageEvent)
  expect(game.text('Message')).toContain(words)
  await game.tap('Sure')
  expect(game.hasRestarted).toBe(true)
})

test('a frozen account is told so at the login', async () => {
  const { world } = await newPlayer()
  // The world is new and has had one player, so the first name is that player's account.
  const [account] = world.server.records.names('account/')
  freeze(world.server, account)
  const game = await openGame({ world })
  await game.tap('btnEnterGame')
  await game.until('the notice', () => game.shown('Message'))
  expect(game.text('Message')).toContain('on ice')
})

test('a message between the loading screen and the first overlays waits for its box', async () => {
  const game = await openGame()
  const { app } = game
  // At this event the loading screen gives up its listeners, while the overlays that show message
  // boxes are not there yet. The message must be kept until they are.
  app.datamodel.Get('login').once('Login.enter_role_ok', () => {
    app.gameEvent.emit('MessageBox', { style: 0 }, 'Psst!')
  })
  await game.enter()
  await game.until('the message', () => game.shown('txtMsg'))
  expect(game.text('txtMsg')).toBe('Psst!')
})

// A closed socket is noticed at once, but one that falls silent sends no event and still looks
// open, so that row waits much longer.
test.each<[how: string, away: number, lose: (socket: HostSocket) => void]>([
  ['is dropped', 2, socket => socket.close()],
  ['falls silent', 13, socket => Object.assign(socket, { send() {} })],
])('a connection that %s comes back by itself and loses nothing', async (_, away, lose) => {
  const ann = await openGame()
  const { host } = ann.client
  const { openSocket } = host
  // Calls through to the real function, but remembers the socket it returned, which the test needs
  // later to break it.
  const opened = vi.fn(openSocket)
  host.openSocket = opened
  await ann.enter()
  // Has to come before the loss, or the client could reconnect at once and the question would not
  // have to wait.
  host.openSocket = () => {
    throw new Error('away')
  }
  lose(opened.mock.results[0].value)
  const answered = vi.fn()
  ann.app.net.ask(new CS_RecoverTime(), answered)
  await ann.seconds(away)
  expect(answered).not.toHaveBeenCalled()
  host.openSocket = openSocket
  await ann.until('the answer', () => answered.mock.calls.length, 10)
  // Leaves time for a second answer, which would come if the question were sent and answered
  // twice.
  await ann.seconds(2)
  expect(answered).toHaveBeenCalledTimes(1)
  expect(ann.hasRestarted).toBe(false)
})

test('a server that stays away brings the player back to the start', async () => {
  const ann = await newPlayer()
  ann.client.host.openSocket = () => {
    throw new Error('away')
  }
  // Closes the line while no new one can be opened, so each try fails until the client gives up
  // and restarts.
  ann.app.net.node.closeSocket()
  await ann.until('the restart', () => ann.hasRestarted, 10)
})

test('a line that is lost for good before the city is there does the same', async () => {
  const game = await openGame()
  const { net, datamodel } = game.app
  // Stands for a line given up right when the role is in. The loading screen has dropped its other
  // listeners by then, but listens for CLOSED once more until the city does.
  datamodel.Get('login').once('Login.enter_role_ok', () => net.node.emit(NetNode.event.CLOSED))
  await game.tap('btnEnterGame')
  await game.until('the restart', () => game.hasRestarted)
})

test('whoever comes back after a login elsewhere begins anew at once', async () => {
  const ann = await newPlayer()
  const { host } = ann.client
  const { openSocket } = host
  host.openSocket = () => {
    throw new Error('away')
  }
  ann.app.net.node.closeSocket()
  // The same account logs in while the first client is cut off, so that client can't hear of it
  // until it reconnects.
  await newPlayer({ world: ann.world })
  host.openSocket = openSocket
  // The short limit matters: the restart must follow from the server's answer to the reconnect,
  // not from running out of tries.
  await ann.until('the restart', () => ann.hasRestarted, 3)
})

test('a login elsewhere ends the game here', async () => {
  const ann = await newPlayer()
  await newPlayer({ world: ann.world })
  await ann.until('the message', () => ann.shown('MsgBox'))
  expect(ann.text('MsgBox')).not.toBe('')
  // The connection must be at rest too, or the client would reconnect and push out the other one
  // in turn.
  expect(ann.app.net.node.state).toBe(0)
  // The tip that says it too leaves the words of the message in sight.
  const heightOf = (name: string) => ann.find(name).toWorld({ x: 0, y: 0 }).y
  // Heights grow upwards, so the tip has to be more than 200 above the message.
  expect(heightOf('tip') - heightOf('txtMsg')).toBeGreaterThan(200)
})
