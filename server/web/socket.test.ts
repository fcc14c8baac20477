/*
 * Checks the request budgets by themselves, and the game's sockets over real connections to a
 * server on this machine. `listen` starts a server for each socket test and hands out `connect`;
 * the test ends its clients and that server. Where time matters just `performance` is faked, so
 * timers and the network go on as usual.
 */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterEach, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { MsgId_NotifyServerClose } from '@/net/loginMessages'
import { MsgId_Heartbeat } from '@/net/messages'
import { testServer } from '../../testing/server'
import { Budgets } from './budget'
import { serveSockets } from './socket'

afterEach(() => {
  vi.useRealTimers()
})

test('an account may ask 200 times at once, then ten times a second', () => {
  vi.useFakeTimers({ toFake: ['performance'] })
  const budgets = new Budgets<string>()
  const asked = (account: string) => {
    // Spends until `wait` names a delay, so the count is what the account had left at this moment.
    let count = 0
    for (; !budgets.wait(account); count++) budgets.spend(account)
    return count
  }
  expect([asked('ann'), asked('ann'), asked('bob')]).toEqual([200, 0, 200])
  expect(budgets.wait('ann')).toBe(100)
  vi.advanceTimersByTime(1000)
  // Tidying must keep whoever is still short: a forgotten ann would have 200 again instead of the
  // ten that one second brought.
  budgets.tidy()
  expect(asked('ann')).toBe(10)
  // A minute would bring 600, but no more than 200 gather.
  vi.advanceTimersByTime(60_000)
  budgets.tidy()
  expect(asked('ann')).toBe(200)
})

/** A server of build "new". */
async function listen() {
  const http = createServer()
  const { server } = testServer()
  serveSockets(http, server, 'new')
  http.listen(0, '127.0.0.1')
  await once(http, 'listening')
  const heartbeat = server.protocol.serialize({ mi: MsgId_Heartbeat })
  const connect = (query = '') =>
    new WebSocket(`ws://127.0.0.1:${(http.address() as AddressInfo).port}/ws${query}`)
  return { http, server, connect, heartbeat }
}

test('a flood ends its connection and no other', async () => {
  const { http, connect, heartbeat } = await listen()
  const [calm, wild] = [connect(), connect()]
  await Promise.all([once(calm, 'open'), once(wild, 'open')])
  const end = once(wild, 'close')
  // However slowly it comes, it stays a flood.
  vi.useFakeTimers({ toFake: ['performance'] })
  // With `performance` at a standstill nothing is earned back: 200 are read, the rest queue up,
  // and the 301st that waits ends the connection.
  for (let i = 0; i < 600; i++) wild.send(heartbeat)
  await end
  calm.send(heartbeat)
  expect(String(...(await once(calm, 'message')))).toBe(heartbeat)
  calm.terminate()
  http.close()
})

test('what many hear is read like any other message, and in its turn', async () => {
  const { http, server, connect } = await listen()
  const begin = vi.spyOn(server, 'connect')
  const client = connect()
  await once(client, 'open')
  // The lengths fall on either side of 125 and 65,535 bytes, where a WebSocket frame changes how
  // it writes its length.
  const words = ['你好', 'x'.repeat(125), 'x'.repeat(300), 'x'.repeat(70_000), 'an answer']
  // The last word can't wait: it takes the held ones along, and they still have to come first.
  for (const word of words) begin.mock.calls[0][0].send(word, word !== 'an answer')
  const heard: string[] = []
  client.on('message', text => heard.push(String(text)))
  await vi.waitFor(() => expect(heard).toEqual(words))
  client.terminate()
  http.close()
})

test('a page from before an update is told to begin anew', async () => {
  const { http, server, connect, heartbeat } = await listen()
  const firstWord = async (query: string) => {
    const socket = connect(query)
    socket.once('open', () => socket.send(heartbeat))
    const [frame] = await once(socket, 'message')
    socket.terminate()
    return server.protocol.deserialize(String(frame)).mi
  }
  expect(await firstWord('?build=new')).toBe(MsgId_Heartbeat)
  expect(await firstWord('?build=old')).toBe(MsgId_NotifyServerClose)
  http.close()
})
