/*
 * Plays whole sessions against a server in memory and checks what a player may rely on: who gets
 * in, that a turn counts only once it is saved, and that a request runs once however often it
 * comes. Test clients send requests and collect what is pushed to them, while the test moves the
 * clock and swaps the store's write for one that fails or waits. After a refused write, role,
 * connections and answers must be as if the turn had never run.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { type HostSocket, host } from '@/engine/host'
import * as MSG_LOGIN from '@/net/loginMessages'
import { MsgID_ZeroUpdate, MsgId_Heartbeat } from '@/net/messages'
import { NetHelper } from '@/net/netHelper'
import { MsgId_BagInfo, MsgId_BagUpdate, type SC_BAG_INFO } from '@/player/bag/messages'
import { CS_KillMonster, type SC_KillMonster } from '@/player/mainLine/messages'
import { CS_SHOP_INFO } from '@/shop/messages'
import { CHAT_TYPE, CONTENT_TYPE, CS_CHAT_SEND, MsgID_ChatReceiveOther } from '@/social/chat/messages'
import { CS_CREATE_GUILD } from '@/social/guild/messages'
import { failOnFaults } from '../../testing/faults'
import { TestClient, testServer } from '../../testing/server'
import { memorySocket } from '../memorySocket'
import { freeze } from '../net/login'
import { on } from './handlers'
import { whenDue } from './moments'
import { Code } from './refusal'
import { memoryStore } from './store'

const FIRST_STAGE = 6100000
const { openSocket } = host
// A socket factory or a silenced console left behind would reach the next test.
afterEach(() => {
  host.openSocket = openSocket
  vi.restoreAllMocks()
})

test('a player gets a role and finds it again; the older of two logins has to go', () => {
  const { server } = testServer()
  const first = new TestClient(server)
  const { pid } = first.login('ann')
  expect(new TestClient(server).login('bob').pid).not.toBe(pid)
  const second = new TestClient(server)
  expect(second.login('ann').pid).toBe(pid)
  expect(first.pushed(MSG_LOGIN.MsgId_LoginElsewhere)).toHaveLength(1)
  expect([first.isOpen, second.isOpen]).toEqual([false, true])
  // The newer login gave the role another key, so the one that the first client holds opens
  // nothing any more.
  expect(first.reconnect().answer.code).toBe(Code.BadReconnectKey)
})

test('whoever begins anew with an empty save is somebody else, also to his browser', () => {
  // Both saves are empty and the name is the same. Only the server's chance differs, and the pid
  // has to follow it.
  const pidBy = (chance: number) =>
    new TestClient(testServer({ random: () => chance }).server).login('ann').pid
  expect(pidBy(0.2)).not.toBe(pidBy(0.7))
})

test('only who plays is kept', () => {
  const { server } = testServer()
  const login = () => JSON.parse(server.http(new URL('http://game/login?uid=ann'))!).dat.uid
  // Nobody has entered yet, so the same name gets a different uid each time, and neither is
  // stored.
  const [one, other] = [login(), login()]
  expect(server.records.names('account/')).toEqual([])
  const enter = (uid: string) => {
    const client = new TestClient(server)
    client.ask(new MSG_LOGIN.CS_Login(1, uid))
    return client.ask(new MSG_LOGIN.CS_CreateRole(0, uid)).code
  }
  // The first to create a role makes his uid the account of that name: the other uid is worth
  // nothing from then on, and a further login yields the first one again.
  expect([enter(one), enter(other), login()]).toEqual([0, Code.NotLoggedIn, one])
  // He looked at the title in two windows.
  expect(enter(one)).toBe(Code.RoleExists)
})

test('nobody gets in with what the login did not give him', () => {
  const { server } = testServer()
  const ann = new TestClient(server)
  const { pid } = ann.login('ann')
  const stranger = new TestClient(server)
  expect(stranger.ask(new MSG_LOGIN.CS_RecoverTime()).code).toBe(Code.NotLoggedIn)
  expect(stranger.ask(new MSG_LOGIN.CS_LoginRole(pid)).code).toBe(Code.NotLoggedIn)
  // A name alone is no uid, and neither a property that every object inherits nor an empty text
  // may pass for an account.
  for (const uid of ['ann', '__proto__', '']) {
    expect(stranger.ask(new MSG_LOGIN.CS_Login(1, uid)).code).toBe(Code.NotLoggedIn)
  }
  // As part of a text key, `String(pid)` and `[pid]` look just like the number, so a lookup that
  // only joined texts would find the role.
  for (const odd of [undefined, '__proto__', String(pid), [pid]]) {
    expect(server.role(odd as never)).toBeUndefined()
  }
  stranger.login('bob')
  // Bob is logged in by now, so the refusal changes: the role exists, but it is not one of his.
  expect(stranger.ask(new MSG_LOGIN.CS_LoginRole(pid)).code).toBe(Code.NoRole)

  const [account] = server.records.names('account/')
  const waiting = new TestClient(server)
  waiting.ask(new MSG_LOGIN.CS_Login(1, account))
  // The freeze falls between the two requests of a login. Having passed the first must not carry
  // him through the second.
  freeze(server, account)
  expect(waiting.ask(new MSG_LOGIN.CS_LoginRole(pid)).code).toBe(Code.NotLoggedIn)
  expect(ann.pushed(MSG_LOGIN.MsgID_OnAccountFrozen)).toMatchObject([{ code: 0 }])
  const { client, answer } = ann.reconnect()
  expect(answer.code).toBe(Code.BadReconnectKey)
  expect(client.ask(new MSG_LOGIN.CS_Login(1, account)).code).toBe(Code.Frozen)
  expect(client.pushed(MSG_LOGIN.MsgID_OnAccountFrozen)).toHaveLength(1)
  expect(client.isOpen).toBe(false)
})

test('neither a broken frame nor a broken feature ends the game', () => {
  const { server, clock } = testServer()
  const ann = new TestClient(server)
  ann.login('ann')
  const { protocol } = server
  const line = server.connect({ send() {}, close() {} })
  // The last two are made by the protocol itself, around JSON that is null or breaks off. There is
  // nothing to expect here: an error thrown out of `receive` would fail the test.
  for (const frame of ['', '%%%', protocol.aes('null'), protocol.aes('{"mi":')]) line.receive(frame)

  // All three features fail through this one function. `report` tells faults apart by the line
  // they come from, so its five runs below, two by request and three by the clock, make a single
  // line in the log.
  const fail = () => {
    throw new Error('a fault')
  }
  class Broken {
    mi = 199998
  }
  class BrokenAfterwards {
    mi = 199997
  }
  let seconds = 0
  on(Broken, fail)
  on(BrokenAfterwards, role => role.afterReply(fail))
  whenDue(({ server: at }) => {
    // Other servers may run this as well, so only the one of this test counts and fails. Counting
    // comes before failing, which shows that a fault in one second does not stop the next.
    if (at === server && ++seconds) fail()
  })
  const log = vi.spyOn(console, 'error').mockReturnValue()
  // A handler that fails has no reply to give, so the client hears Busy. Below, the reply was
  // already made when the fault came, and it stands.
  expect(ann.ask(new Broken()).code).toBe(Code.Busy)
  expect(ann.ask(new BrokenAfterwards()).code).toBe(0)
  clock.move(3000)
  expect(seconds).toBe(3)
  // Nobody can fill the disk with a fault.
  expect(log).toHaveBeenCalledOnce()
})

test('whoever looks at a player who is away wakes nobody else', () => {
  const { server, clock } = testServer()
  const ann = new TestClient(server)
  ann.login('ann')
  ann.leave()
  // One day in milliseconds: a new day is due for everybody, but only the role that is looked up
  // may begin it.
  clock.time += 86_400_000
  const changed = server.turn(() => {
    server.role(ann.pid)
    return [...server.records.changes]
  })
  expect(changed.filter(key => key.startsWith('role/'))).toEqual([`role/${ann.pid}`])
})

test('whoever has gone is soon away, also when the clock is set back', () => {
  const { server, clock } = testServer()
  const ann = new TestClient(server)
  ann.login('ann')
  ann.leave()
  // Reckoned by the time of day alone, she would have left a day in the future and would seem near
  // until the clock had caught up.
  clock.setBack(86_400_000)
  clock.time += 60_000
  expect(server.role(ann.pid)!.isNear()).toBe(false)
})

test('players hear of a new day one after the other, each once', () => {
  const { server, clock } = testServer()
  const players = Array.from({ length: 20 }, (_, i) => {
    const player = new TestClient(server)
    player.login(`player${i}`)
    return player
  })
  // Half a second or more past midnight is reached by the move of 1500 below. `setHours` leaves
  // the milliseconds as they were, so it may be up to a second more.
  clock.time = new Date(clock.time).setHours(23, 59, 59)
  const days = () => players.map(player => player.pushed(MsgID_ZeroUpdate).length)
  expect(days()).toEqual(players.map(() => 0))
  clock.move(1500)
  // A request begins the day of whoever sends it, but must not bring the news forward: the
  // twentieth still waits for his turn.
  for (const player of players) player.ask(new MSG_LOGIN.CS_RecoverTime())
  const early = days()
  expect([early[0], early[19]]).toEqual([1, 0])
  clock.move(7000)
  // `pushed` hands out each message once, so what came early has to be added to what came since.
  expect(days().map((count, i) => count + early[i])).toEqual(players.map(() => 1))
})

test('a morning that the disk refuses comes again', async () => {
  const store = memoryStore()
  const { server, clock } = testServer({ store })
  const [ann, bob] = ['ann', 'bob'].map(name => {
    const client = new TestClient(server)
    client.login(name)
    return client
  })
  clock.time = new Date(clock.time).setHours(24)
  // Each has begun his day, but only the first has heard of it.
  for (const client of [ann, bob]) client.ask(new MSG_LOGIN.CS_RecoverTime())
  const { write } = store
  store.write = async () => {
    throw new Error('no space left on device')
  }
  vi.spyOn(console, 'error').mockReturnValue()
  clock.move(400)
  // The write fails by a rejected promise. `setImmediate` comes after the promise callbacks that
  // are already waiting, so the server has dealt with the failure before the old write returns.
  await new Promise(setImmediate)
  store.write = write
  expect(bob.pushed(MsgID_ZeroUpdate)).toEqual([])
  clock.move(1000)
  expect([ann, bob].map(client => client.pushed(MsgID_ZeroUpdate).length)).toEqual([1, 1])
})

test('who only looks gets his answer also when the disk is full', () => {
  let isFull = false
  const store = memoryStore()
  const write: typeof store.write = changes => {
    if (isFull) throw new Error('no space left on device')
    store.write(changes)
  }
  const { server } = testServer({ store: { ...store, write } })
  const ann = new TestClient(server)
  ann.login('ann')
  isFull = true
  // `seen` is set anew only when the minute changes, and the clock has not been moved since the
  // login, so looking leaves the record as it was.
  expect(ann.ask(new MSG_LOGIN.CS_RecoverTime()).code).toBe(0)
  expect(ann.ask(new CS_KillMonster(FIRST_STAGE)).code).not.toBe(0)
})

test('while the disk is full nobody comes in, and nobody has to go for it', async () => {
  let isFull = false
  const store = memoryStore()
  const { write } = store
  store.write = async changes => {
    if (isFull) throw new Error('no space left on device')
    write(changes)
  }
  const { server } = testServer({ store })
  // Logs in step by step, because the last answer waits for the store: it is read from what was
  // pushed after the write has ended, not from what `ask` returns.
  const enter = async (name: string, client = new TestClient(server)) => {
    const { dat } = JSON.parse(server.http(new URL(`http://game/login?uid=${name}`))!)
    const { pvo } = client.ask<MSG_LOGIN.SC_Login>(new MSG_LOGIN.CS_Login(1, dat.uid))
    // An account that has a role enters with it; a new one has to create its first.
    const request = pvo[0] ? new MSG_LOGIN.CS_LoginRole(pvo[0].pid) : new MSG_LOGIN.CS_CreateRole(0, dat.uid)
    client.ask(request)
    await new Promise(setImmediate)
    return { client, code: client.pushed(request.mi)[0].code }
  }
  const { client: ann } = await enter('ann')
  const says = async (client: TestClient) => {
    server.turn(() => {
      for (const { info } of server.present) info.vexp = 1
    })
    client.ask(new CS_CHAT_SEND(CHAT_TYPE.CT_SERVER, CONTENT_TYPE.CT_TEXT, 'Hello'))
    await new Promise(setImmediate)
    // Counts what Ann has heard since the last look, whoever spoke. It is how the test sees that
    // she is still connected.
    return ann.pushed(MsgID_ChatReceiveOther).length
  }
  vi.spyOn(console, 'error').mockReturnValue()
  isFull = true
  const newcomer = await enter('bob')
  const other = await enter('ann')
  expect([newcomer.code, other.code]).toEqual([Code.Busy, Code.Busy])
  // Nor is anybody proposed as a friend who never came in.
  expect(server.faces.some(2, ({ isComputer }) => !isComputer)).toHaveLength(1)
  isFull = false
  // A connection gets its role only after the save, so the refused one left this client without
  // any.
  expect(newcomer.client.ask(new MSG_LOGIN.CS_RecoverTime()).code).toBe(Code.NotLoggedIn)
  expect(await says(ann)).toBe(1)
  expect((await enter('bob', newcomer.client)).code).toBe(0)
  expect([ann.isOpen, await says(newcomer.client)]).toEqual([true, 1])
  // The same login that failed above now succeeds, and only now does the older connection have to
  // go.
  expect((await enter('ann', other.client)).code).toBe(0)
  expect([ann.isOpen, ann.pushed(MSG_LOGIN.MsgId_LoginElsewhere).length]).toEqual([false, 1])
})

test('answers wait until the disk has what they speak of; what it refuses never happened', async () => {
  const store = memoryStore()
  const { server, clock } = testServer({ store })
  const ann = new TestClient(server)
  ann.login('ann')
  // Right after the login nobody can have won yet, and the victory would be refused for that
  // reason.
  clock.move(10_000)
  let finish = (_: boolean) => {}
  // The write stays open until the test calls `finish`, so it can look at the time in between.
  store.write = () =>
    new Promise((done, fail) => {
      finish = isKept => (isKept ? done() : fail(new Error('no space left on device')))
    })
  vi.spyOn(console, 'error').mockReturnValue()
  const { mny } = server.role(ann.pid)!.info
  const clear = new CS_KillMonster(FIRST_STAGE)
  // The same victory is refused by the disk first and kept afterwards. If the first try left a
  // trace, the second would be a stage already cleared and would not pay.
  for (const [isKept, code] of [
    [false, Code.Busy],
    [true, 0],
  ] as const) {
    // The second request changes nothing, yet it waits too: its answer could speak of a victory
    // that is not saved yet.
    expect([ann.ask(clear), ann.ask(new MSG_LOGIN.CS_RecoverTime())]).toEqual([undefined, undefined])
    finish(isKept)
    await new Promise(setImmediate)
    expect(ann.pushed(clear.mi)).toMatchObject([{ code }])
    expect(server.role(ann.pid)!.info.mny > mny).toBe(isKept)
  }
})

test.each(['at once', 'later'])('nobody is told to leave a guild that the disk refused %s', async when => {
  const store = memoryStore()
  const { server } = testServer({ store })
  const ann = new TestClient(server)
  ann.login('ann')
  server.turn(() => {
    server.role(ann.pid)!.info.tre = 1000
  })
  const { write } = store
  const full = new Error('no space left on device')
  store.write = () => {
    // A store may fail in two ways, by a rejected promise or by throwing before there is one, and
    // both must undo the turn.
    if (when === 'later') return Promise.reject(full)
    throw full
  }
  vi.spyOn(console, 'error').mockReturnValue()
  const request = new CS_CREATE_GUILD(1, 1, 'Pancake', 'Hi')
  const reply = ann.ask(request)
  await new Promise(setImmediate)
  // Thrown at once, the failure reaches the client as the return of `ask`; rejected later, it
  // comes among the pushes. Either place will do.
  expect([reply, ...ann.pushed(request.mi)]).toContainEqual({ mi: request.mi, code: Code.Busy })
  store.write = write
  ann.pushes = []
  // Any next request brings the role as it really is: the gold is back and there is no guild.
  // Without that push the line below would have nothing to take apart.
  ann.ask(new CS_SHOP_INFO(1))
  const [{ pvo }] = ann.pushed<MSG_LOGIN.SC_UpdateRole>(MSG_LOGIN.MsgId_UpdateRole)
  expect([pvo.tre, pvo.legion]).toEqual([1000, undefined])
})

test('what has no answer yet gets an empty one, and silence is broken by heartbeats', () => {
  const { server } = testServer()
  const ann = new TestClient(server)
  // Heartbeats are answered before anybody asks for a role, so this works without a login.
  expect(ann.ask({ mi: MsgId_Heartbeat })).toEqual({ mi: MsgId_Heartbeat })
  ann.login('ann')
  expect(ann.ask({ mi: 199999 })).toEqual({ mi: 199999, code: 0 })
  // The empty answer keeps the client going, while the number that lacks a handler is still noted
  // for the tests.
  expect(failOnFaults).toThrow('nobody answers 199999')
})

test('a request that failed is done when it comes again, also behind a later one', () => {
  const { server } = testServer()
  const ann = new TestClient(server)
  ann.login('ann')
  let times = 0
  let isFull = true
  class Fragile {
    mi = 199996
    /**
     * `seq` numbers the request. `open` is the lowest number still without an answer at the
     * client: 4 says that whatever came before 4 is settled and never has to run again.
     */
    constructor(
      public seq: number,
      public open: number,
    ) {}
  }
  on(Fragile, ({ info }) => {
    if (isFull) throw new Error('a fault')
    info.mny++
    times++
    return {}
  })
  vi.spyOn(console, 'error').mockReturnValue()
  expect(ann.ask(new Fragile(1, 1)).code).toBe(Code.Busy)
  isFull = false
  ann.ask(new Fragile(2, 1))
  const { client } = ann.reconnect()
  // Request 2 ran before the line was lost, so its answer is only repeated. Request 1 had failed:
  // it runs at its first return and is repeated at its second, which makes two runs in all.
  const answers = [1, 1, 2].map(seq => client.ask(new Fragile(seq, 1))?.code)
  expect([answers, times]).toEqual([[0, 0, 0], 2])
  // It comes late, when nobody waits for it any more.
  client.ask(new Fragile(4, 4))
  client.ask(new Fragile(1, 1))
  expect(times).toBe(3)
})

test('whoever never says what arrived is shown out, and paid once all the same', () => {
  const { server } = testServer()
  const ann = new TestClient(server)
  ann.login('ann')
  class Paid {
    mi = 199995
    constructor(
      public seq: number,
      public open: number,
    ) {}
  }
  on(Paid, ({ info }) => {
    info.tre++
  })
  // `open` stays at 1, so the server may forget no answer. It bears 300 of them; the 301st request
  // is not carried out and ends the connection.
  for (let i = 1; i <= 301; i++) ann.ask(new Paid(i, 1))
  expect([ann.isOpen, server.role(ann.pid)!.info.tre]).toEqual([false, 300])
  const { client } = ann.reconnect()
  // The first is a repetition and pays nothing. The other says that all before it has arrived, so
  // it runs: 300 + 1 = 301.
  expect([client.ask(new Paid(1, 1)).code, client.ask(new Paid(301, 301)).code]).toEqual([0, 0])
  expect(server.role(ann.pid)!.info.tre).toBe(301)
})

test('a frame that is sent again after a lost connection runs once, also over a restart of the server', () => {
  const store = memoryStore()
  const { server, clock } = testServer({ store })
  const ann = new TestClient(server)
  ann.login('ann')
  clock.move(10_000)
  const clear = new CS_KillMonster(FIRST_STAGE)
  const won = ann.ask<SC_KillMonster>(clear)
  const cash = () => server.role(ann.pid)!.info.mny
  const paid = cash()

  // Ann has not been told of these when her line is lost. On her return the whole bag contains
  // them, and an update on top of it would make her count 8 instead of 4.
  server.role(ann.pid)!.bag.add(2001000, 4)
  const { client, answer } = ann.reconnect()
  expect(answer.code).toBe(0)
  expect(client.pushed(MsgId_BagUpdate)).toEqual([])
  const [{ goods }] = client.pushed<SC_BAG_INFO>(MsgId_BagInfo)
  expect(goods).toContainEqual({ cid: 2001000, num: 4, typ: 1 })
  const [update] = client.pushed<MSG_LOGIN.SC_UpdateRole>(MSG_LOGIN.MsgId_UpdateRole)
  expect(update.pvo.mny).toBe(paid)
  expect(client.ask(clear)).toEqual(won)
  // Only so many as ran before: the next one is a new report, of a stage long cleared.
  expect(client.ask<SC_KillMonster>(clear).drop).toEqual([])
  expect(cash()).toBe(paid)

  clock.move(1000)
  const { server: next } = testServer({ store })
  const back = new TestClient(next)
  // The key is all that the client brings along. The new server has to find the role and the
  // answers already given in the store.
  back.key = ann.key
  const { client: again } = back.reconnect()
  expect(again.ask<SC_KillMonster>(clear).cid).toBe(FIRST_STAGE + 1)
  expect(next.role(ann.pid)!.info.mny).toBe(paid)
})

test('the client itself reconnects and gets the reply that was lost', async () => {
  const { server, clock } = testServer()
  const ann = new TestClient(server)
  ann.login('ann')
  clock.move(10_000)
  const sockets: HostSocket[] = []
  host.openSocket = () => {
    sockets.push(memorySocket(server))
    return sockets.at(-1)!
  }
  // The client waits by timers of its own before it connects again. `restoreAllMocks` does not end
  // fake timers, so the test has to do that itself.
  vi.useFakeTimers()
  const net = new NetHelper()
  // With a key at hand the client resumes the role instead of logging in.
  net.Protocol.key = ann.key
  net.connect('ws://game/ws')
  await vi.advanceTimersByTimeAsync(1)

  const replies: SC_KillMonster[] = []
  net.ask(new CS_KillMonster(FIRST_STAGE), reply => replies.push(reply))
  await Promise.resolve()
  sockets[0].close()
  await vi.advanceTimersByTimeAsync(2000)
  vi.useRealTimers()
  expect(sockets).toHaveLength(2)
  // A victory that ran a second time would come with an empty `drop`, so the one entry shows that
  // the reply belongs to the first.
  expect(replies).toMatchObject([{ code: 0, cid: FIRST_STAGE + 1, drop: [{ val: expect.any(Number) }] }])
})
