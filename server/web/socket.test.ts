import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterEach, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { testServer } from '../../testing/server'
import { Budgets } from './budget'
import { serveSockets } from './socket'

afterEach(() => {
  vi.useRealTimers()
})

test('an account may ask 200 times at once, then ten times a second', () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  const budgets = new Budgets<string>()
  const asked = (account: string) => {
    let count = 0
    for (; !budgets.wait(account); count++) budgets.spend(account)
    return count
  }
  expect([asked('ann'), asked('ann'), asked('bob')]).toEqual([200, 0, 200])
  expect(budgets.wait('ann')).toBe(100)
  vi.setSystemTime(Date.now() + 1000)
  budgets.tidy()
  expect(asked('ann')).toBe(10)
  vi.setSystemTime(Date.now() + 60_000)
  budgets.tidy()
  expect(asked('ann')).toBe(200)
})

test('a flood ends its connection and no other', async () => {
  const http = createServer()
  const { server } = testServer()
  serveSockets(http, server)
  http.listen(0, '127.0.0.1')
  await once(http, 'listening')
  const connect = async () => {
    const socket = new WebSocket(`ws://127.0.0.1:${(http.address() as AddressInfo).port}/ws`)
    await once(socket, 'open')
    return socket
  }
  const [calm, wild] = [await connect(), await connect()]
  const heartbeat = server.protocol.serialize({ mi: 100001 })
  const end = once(wild, 'close')
  for (let i = 0; i < 600; i++) wild.send(heartbeat)
  await end
  calm.send(heartbeat)
  expect(String(...(await once(calm, 'message')))).toBe(heartbeat)
  calm.terminate()
  http.close()
})
