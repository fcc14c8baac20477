/*
 * Runs a real NetHelper against fake sockets and a fake clock, and checks order of delivery,
 * reconnection, heartbeat and closing. Before each test host.openSocket is replaced, so each
 * connection attempt adds a FakeSocket to sockets, and the first one is opened. A test then plays
 * the server through last(), the newest socket, and moves time with wait. What callbacks and node
 * events report lands in heard in the order in which it happened.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { type HostSocket, host } from '@/engine/host'
import { CS_LoginRole, CS_ReName, MsgId_LoginRole, MsgId_ReName } from './loginMessages'
import { type Message, MsgId_Heartbeat, MsgId_Recheck } from './messages'
import { NetHelper } from './netHelper'
import { NetNode } from './netNode'
import { StringProtocol } from './stringProtocol'

/**
 * Plays the server's side: it decodes what the client sends and encodes the answers, apart from
 * the protocol object inside NetHelper.
 */
const protocol = new StringProtocol()
let sockets: FakeSocket[]

/** The server's end of a connection. */
class FakeSocket implements HostSocket {
  /**
   * Numbers as in the browser's WebSocket: 0 connecting, 1 open, 2 closing, 3 closed.
   */
  readyState = 0
  sent: Message[] = []
  onopen: HostSocket['onopen'] = null
  onmessage: HostSocket['onmessage'] = null
  onerror: HostSocket['onerror'] = null
  onclose: HostSocket['onclose'] = null

  send(frame: string) {
    this.sent.push(protocol.deserialize(frame))
  }

  /** The close event comes later, as in a browser. */
  close() {
    this.readyState = 2
  }

  open() {
    this.readyState = 1
    this.onopen?.({} as Event)
  }

  drop() {
    this.readyState = 3
    this.onclose?.({} as CloseEvent)
  }

  frame(data: string) {
    this.onmessage?.({ data } as MessageEvent)
  }

  reply(message: Message & Record<string, unknown>) {
    this.frame(protocol.serialize(message))
  }

  ids() {
    return this.sent.map(message => message.mi)
  }
}

let net: NetHelper
let heard: unknown[]
const last = () => sockets.at(-1)!
const wait = (ms: number) => vi.advanceTimersByTime(ms)
const hears = (name: string) => ({ callback: (_: 0, reply: Message) => heard.push([name, reply.mi]) })

beforeEach(() => {
  vi.useFakeTimers()
  sockets = []
  heard = []
  host.openSocket = () => {
    sockets.push(new FakeSocket())
    return last()
  }
  net = new NetHelper()
  for (const [name, event] of Object.entries(NetNode.event)) {
    // REQUEST is left out because it would add an entry for each question asked. Events with an id
    // are noted as a pair, the others by name alone.
    if (name !== 'REQUEST') net.node.on(event, (...[id]) => heard.push(id ? [name, id] : name))
  }
  net.connect('ws://game/ws')
  // No reconnect key is set yet, so no check goes out and the node works at once.
  last().open()
})
afterEach(() => {
  vi.useRealTimers()
})

test('a reply goes to all handlers, then to the oldest request, then to the overlay', () => {
  const broken = () => {
    throw new Error('a broken screen')
  }
  net.node.addResponeHandler(MsgId_ReName, broken)
  const model = hears('model')
  net.node.addResponeHandler(MsgId_ReName, model.callback)
  // The same callback registered twice is heard once, as the single 'model' entry below shows.
  net.node.addResponeHandler(MsgId_ReName, model.callback)
  net.node.request(new CS_ReName('你好'), MsgId_ReName, hears('first'))
  net.node.request(new CS_ReName('b'), MsgId_ReName, hears('second'))
  // Without a reconnect key the request has number 0, so neither seq nor open is added to the
  // frame.
  expect(JSON.stringify(last().sent[0])).toBe('{"mi":101045,"name":"你好"}')
  last().reply({ mi: MsgId_ReName, code: 0 })
  expect(heard).toEqual([
    ['model', MsgId_ReName],
    ['first', MsgId_ReName],
    ['RECEIVE', MsgId_ReName],
  ])
  expect(net.checkWait()).toBe(true)
  last().reply({ mi: MsgId_ReName, code: 0 })
  expect(heard).toContainEqual(['second', MsgId_ReName])
  expect(net.checkWait()).toBe(false)
})

test('a lost connection proves its login and sends again what was not answered', () => {
  net.Protocol.key = 'secret'
  net.node.request(new CS_ReName('a'), MsgId_ReName, hears('answered'))
  net.node.request(new CS_LoginRole(7), MsgId_LoginRole, hears('late'))
  last().reply({ mi: MsgId_ReName, code: 0 })
  last().drop()
  // Asked while the connection is down, this becomes number 3 and waits in the queue behind number
  // 2.
  net.ask(new CS_ReName('b'))
  wait(1000)
  last().open()
  expect(last().sent).toEqual([{ mi: MsgId_Recheck, key: 'secret' }])
  expect(net.checkWait()).toBe(true)
  last().reply({ mi: MsgId_Recheck, code: 0 })
  // Number 1 was answered, so the oldest open request is now 2. The frames are built anew for
  // this: LoginRole first went out with open 1.
  expect(last().sent.slice(1)).toEqual([
    { mi: MsgId_LoginRole, pid: 7, seq: 2, open: 2 },
    { mi: MsgId_ReName, name: 'b', seq: 3, open: 2 },
  ])
  last().reply({ mi: MsgId_LoginRole, code: 0 })
  last().reply({ mi: MsgId_ReName, code: 0 })
  expect(heard).toContainEqual(['late', MsgId_LoginRole])
  expect(net.checkWait()).toBe(false)
})

test('a refused login never works again and ends after the last attempt', () => {
  net.Protocol.key = 'old'
  net.ask(new CS_LoginRole(7))
  last().drop()
  for (let attempt = 1; attempt <= 5; attempt++) {
    wait(1000)
    expect(sockets).toHaveLength(attempt + 1)
    last().open()
    last().reply({ mi: MsgId_Recheck, code: 1 })
    // The refusal restarts the silence timers. The heartbeat due after 5 s is queued, not sent,
    // since the node is still checking; after 10 s the connection counts as lost.
    wait(10_000)
    expect(last().ids()).toEqual([MsgId_Recheck])
    expect(last().readyState).toBe(2)
    last().drop()
  }
  wait(60_000)
  // The first socket and five reconnections.
  expect(sockets).toHaveLength(6)
  expect(heard.filter(event => event === 'CLOSED')).toHaveLength(1)
  expect(net.checkWait()).toBe(false)
})

test('a player without a network finds his login when it is back', () => {
  const { isCutOff } = host
  // With a key set and the host cut off, reconnect does not use up an attempt. Otherwise the five
  // attempts would run out long before the sixty losses end.
  host.isCutOff = () => true
  net.Protocol.key = 'secret'
  for (let second = 0; second < 60; second++) {
    last().drop()
    wait(1000)
  }
  host.isCutOff = isCutOff
  last().open()
  expect(last().ids()).toEqual([MsgId_Recheck])
  expect(heard).toEqual([])
})

test('an error and its close are one loss, and a replaced socket is not heard', () => {
  const old = last()
  old.onerror?.({} as Event)
  old.drop()
  wait(1000)
  expect(sockets).toHaveLength(2)
  last().open()
  old.drop()
  old.reply({ mi: MsgId_ReName, code: 0 })
  // Longer than the reconnect delay of 1 s, so a close wrongly heard from the old socket would
  // show as a third one, yet shorter than the 5 s to a heartbeat.
  wait(4000)
  expect(sockets).toHaveLength(2)
  expect(heard).toEqual(['CONNECT_ERROR'])
})

test('silence brings a heartbeat, then a new connection', () => {
  wait(5000)
  expect(last().ids()).toEqual([MsgId_Heartbeat])
  last().reply({ mi: MsgId_Heartbeat })
  // The answer restarted both timers, so the 10 s of silence count from it and not from the
  // opening.
  wait(10_000)
  expect(last().readyState).toBe(2)
  last().drop()
  wait(1000)
  expect(sockets).toHaveLength(2)
})

test.each([
  ['no Base64', '%%%'],
  ['another key', new StringProtocol('another key 1234').serialize({ mi: MsgId_ReName })],
  ['no message', protocol.aes('null')],
  ['no JSON', protocol.aes('{"mi":')],
])('a frame of %s is dropped and the connection goes on', (_, frame) => {
  // The decoding error is caught before a listener or RECEIVE is reached, so heard stays empty.
  last().frame(frame)
  expect(heard).toEqual([])
  last().reply({ mi: MsgId_ReName, code: 0 })
  expect(heard).toEqual([['RECEIVE', MsgId_ReName]])
})

test('an address that the browser refuses is a failed connection', () => {
  host.openSocket = () => {
    throw new Error('refused')
  }
  const refused = new NetHelper()
  for (const event of [NetNode.event.CONNECT_ERROR, NetNode.event.CLOSED]) {
    refused.node.on(event, () => heard.push(event))
  }
  refused.connect('ws://')
  // One attempt at once and five more a second apart give six errors after about 5 s; CLOSED
  // follows the last.
  wait(5500)
  expect(heard).toEqual([...Array(6).fill(NetNode.event.CONNECT_ERROR), NetNode.event.CLOSED])
})

test('after an orderly close nothing is heard and nothing comes back', () => {
  net.ask(new CS_LoginRole(7))
  net.close()
  last().drop()
  net.node.see(false)
  // Ten minutes outlast the five-minute absence timer that see(false) starts. Neither it nor
  // see(true) reconnects, because close() dropped the connection options.
  wait(600_000)
  net.node.see(true)
  expect(sockets).toHaveLength(1)
  expect(heard).toEqual([])
  expect(net.checkWait()).toBe(false)
})
