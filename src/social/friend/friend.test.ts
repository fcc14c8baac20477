/*
 * Tests friendship from the messages up to the screens. Most tests let TestClients talk to a test
 * server and move its clock by hand; the two with newPlayer tap through the app itself. Where a
 * situation would take long to reach, the server's lists are changed directly inside server.turn.
 * What is expected is then read from answers, from pushed messages or from those same lists.
 */
import { expect, test, vi } from 'vitest'
import { DAY, MINUTE } from '@/core/dates'
import { CS_ExploreCamp } from '@/pvp/camp/messages'
import { computerPlayers } from '../../../server/computerPlayers/neighbours'
import { Code } from '../../../server/game/refusal'
import { advance } from '../../../server/player/mainLine'
import { apply, befriend, friends, give } from '../../../server/social/friend'
import { newPlayer } from '../../../testing/player'
import { TestClient, testServer } from '../../../testing/server'
import * as MSG_FRIEND from './messages'

/**
 * Every call builds its own server, so no test sees the friends of another. Both players are
 * logged in when it returns.
 */
function meet() {
  const world = testServer()
  const [ann, bob] = ['ann', 'bob'].map(name => {
    const client = new TestClient(world.server)
    client.login(name)
    return client
  })
  return { ...world, ann, bob }
}
/**
 * Asks anew at each call, so the result is what the server holds at that moment.
 */
const listsOf = (client: TestClient) => client.ask<MSG_FRIEND.SC_FriendInfo>(new MSG_FRIEND.CS_FriendInfo())
const pids = (list: MSG_FRIEND.FriendItem[]) => list.map(({ pid }) => pid)

test('two players become friends, swap one gift a day and part', () => {
  const { ann, bob, clock } = meet()
  // Before there is any friendship, asking oneself and giving to a stranger are both refused.
  expect(ann.ask(new MSG_FRIEND.CS_ApplyFriend(ann.pid)).code).toBe(Code.OneselfAsFriend)
  expect(ann.ask(new MSG_FRIEND.CS_GiveGift(bob.pid)).code).toBe(Code.NoFriend)
  ann.ask(new MSG_FRIEND.CS_ApplyFriend(bob.pid))
  expect(bob.pushed(MSG_FRIEND.MsgId_NotifyFriendApply)).toMatchObject([{ data: { pid: ann.pid, stat: 1 } }])
  // The code says that the request was accepted, stat 1 that the friendship came about.
  expect(bob.ask(new MSG_FRIEND.CS_AgreeToApply(ann.pid))).toMatchObject({ code: 0, stat: 1 })
  expect([pids(listsOf(ann).data), pids(listsOf(bob).data), listsOf(ann).request]).toEqual([
    [bob.pid],
    [ann.pid],
    [],
  ])
  const gift = new MSG_FRIEND.CS_GiveGift(bob.pid)
  // The same gift twice on one day: the first passes, the second is refused. Taking it works
  // likewise, once only.
  expect([ann.ask(gift).code, ann.ask(gift).code]).toEqual([0, Code.GiftSent])
  const take = new MSG_FRIEND.CS_ReceivingGift(ann.pid)
  expect([bob.ask(take).code, bob.ask(take).code]).toEqual([0, Code.NoGift])
  // A day later Ann may give again. Bob does not take this gift, so the empty receive_gold below
  // shows that parting removes a waiting gift as well.
  clock.time += DAY
  expect(ann.ask(gift).code).toBe(0)
  bob.ask(new MSG_FRIEND.CS_DeleteFriend(ann.pid))
  expect([listsOf(ann).data, listsOf(bob).receive_gold]).toEqual([[], []])
  expect(bob.ask(new MSG_FRIEND.CS_AgreeToApply(ann.pid)).code).toBe(Code.NoApplication)
  // The two become friends again by asking each other. Ann's gift of this day still counts, so
  // parting and meeting again does not earn a second one.
  ann.ask(new MSG_FRIEND.CS_ApplyFriend(bob.pid))
  bob.ask(new MSG_FRIEND.CS_ApplyFriend(ann.pid))
  expect(ann.ask(gift).code).toBe(Code.GiftSent)
})

test('whoever makes friends for their gifts alone gets no more than two days of a full list bring', () => {
  const { ann, server, clock } = meet()
  // Puts 120 waiting gifts into Ann's list, from the senders 0 to 119.
  server.turn(() => friends(server.role(ann.pid)!).gifts.push(...Array(120).keys()))
  const left = () => ann.ask<MSG_FRIEND.SC_OneGiveGift>(new MSG_FRIEND.CS_OneGiveGift()).receive_gold.length
  // The first sweep takes 100 gifts, two days of a full list of 50, and leaves 20. The second
  // takes none, and a single gift is refused too. After a day the last 20 can be taken.
  expect([left(), left(), ann.ask(new MSG_FRIEND.CS_ReceivingGift(119)).code]).toEqual([20, 20, Code.NotNow])
  clock.time += DAY
  expect(left()).toBe(0)
})

test('who asks each other at once is friends', () => {
  const { ann, bob } = meet()
  ann.ask(new MSG_FRIEND.CS_ApplyFriend(bob.pid))
  bob.ask(new MSG_FRIEND.CS_ApplyFriend(ann.pid))
  // The second application works as consent. Each side must hear of it exactly once, and no
  // application may be left on either; the data must hold exactly one entry.
  for (const one of [ann, bob]) {
    expect(one.pushed(MSG_FRIEND.MsgId_NotifyAgreeApply)).toHaveLength(1)
    expect(listsOf(one)).toMatchObject({ apply: [], request: [], data: [{}] })
  }
})

test('nobody has to go for one who asks later', () => {
  const { ann, bob, server } = meet()
  // This is the server's own list and no copy, so the expectations below see what the application
  // did to it.
  const { applied } = friends(server.role(ann.pid)!)
  server.turn(() => applied.push(...Array(50).keys()))
  expect(bob.ask(new MSG_FRIEND.CS_ApplyFriend(ann.pid)).code).toBe(Code.TooManyApplications)
  // The first of the 50 is still 0: the late application was turned away and did not push out the
  // oldest. Bob's list of requests stays empty too.
  expect([applied.length, applied[0], listsOf(bob).request]).toEqual([50, 0, []])
})

test('computer players say yes within a minute', () => {
  const { ann, server, clock } = meet()
  clock.move(1000)
  const [stranger] = server.turn(() => computerPlayers(server).map(({ pid }) => pid))
  ann.ask(new MSG_FRIEND.CS_ApplyFriend(stranger))
  // One second more than the minute they have for an answer.
  clock.move(61_000)
  expect(pids(listsOf(ann).data)).toEqual([stranger])
})

test('nobody is a new face who has no room for friends', () => {
  const { ann, bob, server } = meet()
  // With 50 friends each, all computer players are full, which leaves Bob as the only one to
  // recommend.
  server.turn(() => {
    for (const one of computerPlayers(server)) friends(one).friends.push(...Array(50).keys())
  })
  expect(pids(listsOf(ann).recommend)).toEqual([bob.pid])
})

test('whoever is away sleeps on while others find him, wait for his answer, leave him gifts and see his camp', () => {
  const { ann, bob, server, clock } = meet()
  const [cid, dan] = ['cid', 'dan'].map(name => {
    const client = new TestClient(server)
    client.login(name)
    return client
  })
  // Each of the three stands for one case: Bob is a friend, Cid has been asked, Dan is a stranger.
  server.turn(() => befriend(server.role(ann.pid)!, server.role(bob.pid)!))
  ann.ask(new MSG_FRIEND.CS_ApplyFriend(cid.pid))
  const away = [bob, cid, dan]
  for (const one of away) one.leave()
  clock.move(MINUTE)
  // The spy comes after the preparations, which call role for Bob themselves. It records the calls
  // and still lets them through.
  const woken = vi.spyOn(server, 'role')
  const { recommend } = ann.ask<MSG_FRIEND.SC_Refresh>(new MSG_FRIEND.CS_Refresh())
  ann.ask(new MSG_FRIEND.CS_OneGiveGift())
  ann.ask(new CS_ExploreCamp())
  clock.move(MINUTE)
  // The arguments of all calls are joined into one list. None may be the pid of somebody away, so
  // neither the new faces nor the gifts nor the camp fetched his role.
  expect(woken.mock.calls.flat().filter(pid => away.some(one => one.pid === pid))).toEqual([])
  expect(pids(recommend)).toContain(dan.pid)
  expect(listsOf(bob.reconnect().client).receive_gold).toEqual([ann.pid])
})

test('new faces are free again after ten minutes, also when the clock ran ahead', () => {
  const { ann, clock } = meet()
  ann.ask(new MSG_FRIEND.CS_Refresh())
  // The refresh set the next free time ten minutes ahead of the old clock. Set back by 30 days,
  // the wait would be 30 days and ten minutes; the server has to bring it down to ten minutes.
  clock.setBack(30 * DAY)
  expect(listsOf(ann).t - clock.time).toBe(10 * MINUTE)
})

test('on the friends screen a new face is asked, a guest accepted and all gifts are swapped', async () => {
  const ann = await newPlayer()
  const { server } = ann.world
  const me = ann.role
  // Prepares both tabs at once: one computer player is a friend whose gift waits, another has
  // applied.
  const [guest, friend] = server.turn(() => {
    const [guest, friend] = computerPlayers(server)
    befriend(me, friend)
    give(friend, me)
    apply(guest, me)
    return [guest.pid, friend.pid]
  })
  await ann.open('Friend')
  expect(ann.text('num_max_lable')).toBe('1/50')
  await ann.tap('one_give_gift_btn')
  await ann.until('the gifts', () => ann.shown('closeTips'))
  await ann.tap('closeTips')
  await ann.seconds(1)
  const lists = friends(me)
  // One tap did both halves: the friend is among those given to, and his own gift is no longer
  // waiting.
  expect([lists.given, lists.gifts]).toEqual([[friend], []])
  expect(me.info.tre).toBeGreaterThan(0)
  await ann.tap('tag03')
  await ann.tap('agree')
  await ann.frames(3)
  // The only guest has moved to the friends, so the tab of applications is empty and says so.
  expect([lists.friends, ann.shown('nobody')]).toEqual([[friend, guest], true])
  await ann.tap('tag02')
  await ann.tap('add')
  await ann.frames(3)
  expect(friends(me).asked).toHaveLength(1)
  await ann.tap('free_refresh_btn')
  await ann.seconds(1)
  // A little of the ten minutes has passed, so the countdown stands at nine and some seconds.
  expect(ann.text('countdown')).toMatch(/^00:09:/)
})

test('whoever brings friends is paid, and ranked', async () => {
  const ann = await newPlayer()
  const { server } = ann.world
  const { pid } = ann.app.datamodel.Get('Player').playerData
  const guest = new TestClient(server)
  // The second argument names Ann as the one who invited the guest.
  guest.login('guest', pid)
  await ann.open('InviteFrien')
  // The guest counts at once, but there is nothing to claim until he has got further in the game.
  expect([ann.text('number'), ann.shown('claim')]).toEqual(['Friends invited: 1', false])
  server.turn(() => advance(server.role(guest.pid)!, 60))
  await ann.frames(3)
  // The prize comes when she looks at other tasks already.
  const pay = ann.holdAnswers()
  await ann.tap('claim')
  await ann.tap('tag02')
  const task = ann.text('taskList')
  await pay()
  // The late answer must not redraw the list of the tab she has moved to.
  expect(ann.text('taskList')).toBe(task)
  await ann.until('the prize', () => ann.shown('closeTips'))
  await ann.tap('closeTips')
  await ann.seconds(1)
  expect(ann.shown('claim')).toBe(true)
  await ann.tap('tag04')
  await ann.frames(3)
  expect(ann.text('score')).toBe('Friends past Stage 10: 1')
  await ann.tap('rewards')
  expect(ann.text('preview')).toBe('Most Popular Survivor')
  await ann.tap('preview/close')
  await ann.tap('ranks/profile')
  await ann.until('the profile', () => ann.shown('playerId'))
})
