/*
 * Tests the radio from both ends: what the server accepts, passes on and takes back, and what the
 * client keeps and shows. The first test talks to the server through bare clients, the second
 * drives the chat screen, and the third joins and leaves guilds to see whose lines remain.
 */
import { expect, test } from 'vitest'
import { MINUTE } from '@/core/dates'
import { Code } from '../../../server/game/refusal'
import { freeze } from '../../../server/net/login'
import { say as speak } from '../../../server/social/chat'
import { newPlayer } from '../../../testing/player'
import { TestClient, testServer } from '../../../testing/server'
import { CS_AGREE_APPLY, CS_APPLY_GUILD, CS_CREATE_GUILD, CS_KICK_MEMBER } from '../guild/messages'
import * as MSG_CHAT from './messages'

const { CT_SERVER, CT_GUILD } = MSG_CHAT.CHAT_TYPE
const { CT_TEXT } = MSG_CHAT.CONTENT_TYPE
const say = (cont: string, channel = CT_SERVER) => new MSG_CHAT.CS_CHAT_SEND(channel, CT_TEXT, cont)

test('what is said reaches everybody, until the speaker is frozen', () => {
  const { server, clock } = testServer()
  const [ann, bob] = ['ann', 'bob'].map(name => {
    const client = new TestClient(server)
    client.login(name)
    return client
  })
  // Speaking is locked for a new player; the `vexp` set next opens it.
  expect(ann.ask(say('Hello')).code).toBe(Code.Locked)
  server.turn(() => {
    server.role(ann.pid)!.info.vexp = 1
  })
  // Blanks, signs that show nothing, line breaks, one letter above 50, and a guild channel without
  // a guild.
  const wrong = [
    say('  '),
    say('\u200b\u2800\u00ad'),
    say('Hello\n\nyou'),
    say('x'.repeat(51)),
    say('Hello', CT_GUILD),
  ]
  const { BadMessage, ChatTooLong, NoChannel } = Code
  expect(wrong.map(words => ann.ask(words).code)).toEqual([
    BadMessage,
    BadMessage,
    BadMessage,
    ChatTooLong,
    NoChannel,
  ])
  ann.ask(say('Hello'))
  for (const one of [ann, bob]) {
    // The speaker hears himself too. The list has this one entry, so none of the refused words got
    // through.
    expect(one.pushed(MSG_CHAT.MsgID_ChatReceiveOther)).toMatchObject([
      { data: { cont: 'Hello', pid: ann.pid } },
    ])
  }
  // Tries 40 times and counts what was accepted, as success has no code.
  const flood = () =>
    Array.from({ length: 40 }, () => ann.ask(say('Hello')).code).filter(code => !code).length
  // Thirty a minute, and the first Hello was one of them. The refused tries before it took nothing
  // from the allowance.
  expect(flood()).toBe(29)
  // Nobody speaks more because others push his words out of the channel.
  server.turn(() => {
    // Goes past the request and its limit, so Bob can fill the channel at one stroke.
    for (let i = 0; i < 100; i++) speak(server.role(bob.pid)!, CT_SERVER, 'Hi')
  })
  expect(flood()).toBe(0)
  clock.time += MINUTE
  expect(flood()).toBe(30)
  // Freezing works on the account and not on the role, so the account is found by the uid in Ann's
  // record.
  const [account] = server.records.names('account/').filter(uid => server.role(ann.pid)!.record.uid === uid)
  freeze(server, account)
  expect(bob.pushed(MSG_CHAT.MsgID_ChatRecall)).toMatchObject([{ pid: ann.pid }])
  const { data } = bob.ask<MSG_CHAT.SC_CHAT_INIT>(new MSG_CHAT.CS_CHAT_INIT(CT_SERVER))
  expect(data.filter(({ pid }) => pid === ann.pid)).toEqual([])
  // Bob's lines stay; an emptied channel would pass the check above as well.
  expect(data.length).toBeGreaterThan(3)
})

test('a player reads, writes, and hears what he missed once', async () => {
  const ann = await newPlayer()
  await ann.command('setProp', 'vexp', 1)
  // Enough lines that the list has something to scroll. Then `vexp` goes back to 0, so the screen
  // opens for somebody who may not speak yet.
  for (let i = 0; i < 9; i++) await ann.ask(say('Knock'))
  await ann.command('setProp', 'vexp', 0)
  const chat = ann.app.datamodel.Get('Chat')
  const before = chat.GetChatContent(CT_SERVER)!.length
  const { screen } = ann.client
  screen.resize(720, 1600)
  await ann.open('ChatView')
  const list = ann.find('lists').getComponent(ann.client.List)!
  const showsNewest = () => list.hasDisplayItem(list.numItems - 1)
  expect(showsNewest()).toBe(true)
  // A shorter window still shows it.
  screen.resize(720, 1280)
  await ann.frames(3)
  expect(showsNewest()).toBe(true)
  // Leaves the end of the list, so the last check holds only if speaking brings it back there.
  list.scrollTo(0)
  expect(ann.shown('guild')).toBe(false)
  // Nothing may go out: the count below allows for one new line, the one typed later.
  await ann.tap('send')
  await ann.command('setProp', 'vexp', 1)
  await ann.type('words', 'a b'.repeat(30))
  // Ninety signs are cut to 75. Fifty of these are letters, so the spaces don't count towards the
  // limit.
  expect(ann.text('words')).toBe('a b'.repeat(25))
  await ann.type('words', 'Who ate my sandwich?')
  await ann.tap('faces')
  await ann.tap('face')
  await ann.tap('outside')
  await ann.tap('send')
  await ann.seconds(0.5)
  expect(ann.text('words')).toBe('')
  const said = chat.GetChatContent(CT_SERVER)!
  // The question has exactly 20 signs; the slice cuts off the face that follows it.
  expect([said.length, said.at(-1)!.cont.slice(0, 20)]).toEqual([before + 1, 'Who ate my sandwich?'])
  // Asks for the history once more, as after a lost connection; known lines must not double.
  await ann.ask(new MSG_CHAT.CS_CHAT_INIT(CT_SERVER))
  expect(chat.GetChatContent(CT_SERVER)).toHaveLength(before + 1)
  expect(showsNewest()).toBe(true)
})

test('the guild tab shows each line of the own guild once, whatever happened while the radio was off', async () => {
  const ann = await newPlayer()
  const { server } = ann.world
  const { pid } = ann.app.datamodel.Get('Player').playerData
  // A guild with a leader of its own, who can let Ann in, speak and throw her out.
  const found = (name: string) => {
    const leader = new TestClient(server)
    leader.login(name)
    server.turn(() => Object.assign(server.role(leader.pid)!.info, { tre: 1000, vexp: 1 }))
    const { id } = leader.ask<{ id: number }>(new CS_CREATE_GUILD(1, 2, name, 'Hello'))
    return { leader, id }
  }
  const [waffle, scone] = ['Waffle', 'Scone'].map(found)
  // Ann applies and the leader agrees; the second gives the news time to reach her client.
  const join = async ({ leader, id }: typeof waffle) => {
    await ann.ask(new CS_APPLY_GUILD(id))
    leader.ask(new CS_AGREE_APPLY(pid))
    await ann.seconds(1)
  }
  const leave = async ({ leader }: typeof waffle) => {
    leader.ask(new CS_KICK_MEMBER(pid))
    await ann.seconds(1)
  }
  const read = async () => {
    await ann.open('ChatView')
    await ann.tap('guild')
    await ann.seconds(0.5)
    const lines = ann.find('lists').getComponent(ann.client.List)!.numItems
    ann.app.ui.Close('Box')
    return lines
  }
  await join(waffle)
  waffle.leader.ask(say('Batter', CT_GUILD))
  expect(await read()).toBe(1)
  await leave(waffle)
  waffle.leader.ask(say('Syrup', CT_GUILD))
  await join(waffle)
  // Syrup was said while she was out and comes with the history. Batter is in there too, but
  // counts once, since leaving had emptied the channel.
  expect(await read()).toBe(2)
  await leave(waffle)
  await join(scone)
  scone.leader.ask(say('Jam', CT_GUILD))
  // Jam alone: no line of the former guild may remain.
  expect(await read()).toBe(1)
})
