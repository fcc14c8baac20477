/*
 * Plays the real client against a server over a line that delays and breaks, and checks the sum in
 * the end. The purchases run on a clock that the test moves, with seeded chance, so a run can be
 * repeated. Between them the line is cut, the server is replaced over the same store, or writes
 * fail for a while. Each purchase must still end as bought or refused, and coins and tickets must
 * agree with those counts.
 */
import { expect, test } from 'vitest'
import { seeded } from '@/battle/rules/random'
import * as goods from '@/config/goods'
import { app } from '@/core/app'
import { EventTarget } from '@/engine/events'
import { type HostSocket, host } from '@/engine/host'
import { CS_Login, CS_LoginRole } from '@/net/loginMessages'
import { NetHelper } from '@/net/netHelper'
import { NetNodeState } from '@/net/netNode'
import { CS_SHOP_BUY, SHOP_TYPE } from '@/shop/messages'
import { TestClient, testServer } from '../../testing/server'
import { memoryStore, type Store } from './store'

const PRICE = 100
const TICKET = 1300400
const PURCHASES = 300

/** A line of up to two seconds each way. Whatever is on it when it breaks is lost. */
function slowSocket(world: ReturnType<typeof testServer>, opensAt: number, random: () => number) {
  const { clock, server } = world
  let line: ReturnType<typeof server.connect>
  const later = (arrive: () => void) => {
    // One time serves both directions and never runs backwards, so nothing overtakes: after a
    // frame due at 2800, one sent at 1200 with a delay of 300 arrives at 2800 too, not at 1500.
    at = Math.max(at, clock.time + 2000 * random())
    clock.setTimeout(() => socket.readyState !== 3 && arrive(), at - clock.time)
  }
  let at = opensAt
  const socket = {
    readyState: 0,
    onopen: null,
    onmessage: null,
    onerror: null,
    onclose: null,
    send: (frame: string) => later(() => line.receive(frame)),
    close() {},
    cut() {
      // Before the socket has opened there is no line that the server could lose.
      if (socket.readyState === 1) line.closed()
      socket.readyState = 3
      socket.onclose?.({} as CloseEvent)
    },
  } as HostSocket & { readyState: number; cut(): void }
  later(() => {
    socket.readyState = 1
    line = server.connect({
      send: data => later(() => socket.onmessage?.({ data } as MessageEvent)),
      close: () => later(socket.cut),
    })
    socket.onopen?.({} as Event)
  })
  return socket
}

test('cut lines, a dying server and a full disk neither lose nor double a coin', () => {
  const random = seeded(5)
  const kept = memoryStore()
  let isFull = false
  const store: Store = {
    ...kept,
    write(changes) {
      if (isFull) throw new Error('no space left on device')
      kept.write(changes)
    },
  }
  let world = testServer({ store })
  const { clock } = world
  const { pid } = new TestClient(world.server).login('ann')
  world.server.turn(() => {
    world.server.role(pid)!.info.tre = PRICE * PURCHASES
  })

  clock.rule(host)
  app.gameEvent = new EventTarget()
  app.localization = { get_text: String } as never
  let socket: ReturnType<typeof slowSocket>
  let awayUntil = 0
  host.openSocket = () => {
    socket = slowSocket(world, awayUntil, random)
    return socket
  }
  const net = new NetHelper()
  const [uid] = world.server.records.names('account/')
  const until = (isSo: () => unknown) => {
    for (let i = 0; !isSo(); i++) {
      if (i > 600) throw new Error('no answer within ten minutes')
      clock.move(1000)
    }
  }
  net.connect('')
  net.ask(new CS_Login(1, uid), () =>
    net.ask(new CS_LoginRole(pid), ({ pvo }) => {
      net.Protocol.key = pvo.key
    }),
  )
  until(() => net.Protocol.key)

  const disturb = [
    () => socket.cut(),
    () => {
      awayUntil = clock.time + 120_000
      socket.cut()
    },
    () => {
      // The new server has to stand before the cut, since the socket that opens next takes its
      // server from `world`.
      const { server } = world
      world = testServer({ store }, clock)
      socket.cut()
      server.close()
    },
    () => {
      isFull = true
      clock.setTimeout(() => {
        isFull = false
      }, 5000)
    },
  ]
  let [bought, refused] = [0, 0]
  for (let i = 0; i < PURCHASES; i++) {
    const count = () => bought++
    net.ask(new CS_SHOP_BUY(SHOP_TYPE.ST_COMMON, TICKET, 1), count, () => refused++)
    clock.move(3000 * random())
    // While the client is connected, each of the four follows 0.7 / 4 = 17.5% of the purchases on
    // average.
    if (net.node.state === NetNodeState.Working && random() < 0.7)
      disturb[Math.floor(random() * disturb.length)]()
  }
  until(() => bought + refused === PURCHASES)

  const { info, bag } = world.server.role(pid)!
  // The 30000 coins pay for all 300 purchases: with 290 bought, 1000 coins and 290 tickets must be
  // there.
  expect([info.tre, bag.count(goods.recruitTicket)]).toEqual([PRICE * (PURCHASES - bought), bought])
  // A server that refused everything would keep the sum as well.
  expect(bought).toBeGreaterThan(PURCHASES / 2)
})
