import { expect, test } from 'vitest'
import { Code } from '../../../server/game/refusal'
import { freeze } from '../../../server/net/login'
import { newPlayer } from '../../../testing/player'
import { TestClient, testServer } from '../../../testing/server'
import * as MSG_CHAT from './messages'

const { CT_SERVER, CT_GUILD } = MSG_CHAT.CHAT_TYPE
const { CT_TEXT } = MSG_CHAT.CONTENT_TYPE
const say = (cont: string, channel = CT_SERVER) => new MSG_CHAT.CS_CHAT_SEND(channel, CT_TEXT, cont)

test('what is said reaches everybody, until the speaker is frozen', () => {
  const { server } = testServer()
  const [ann, bob] = ['ann', 'bob'].map(name => {
    const client = new TestClient(server)
    client.login(name)
    return client
  })
  const refused = [say('  '), say('x'.repeat(51)), say('Hello', CT_GUILD)].map(words => ann.ask(words).code)
  expect(refused).toEqual([Code.BadMessage, Code.ChatTooLong, Code.NoChannel])
  ann.ask(say('Hello'))
  for (const one of [ann, bob]) {
    expect(one.pushed(MSG_CHAT.MsgID_ChatReceiveOther)).toMatchObject([
      { data: { cont: 'Hello', pid: ann.pid } },
    ])
  }
  const [account] = server.records.names('account/').filter(uid => server.role(ann.pid)!.record.uid === uid)
  freeze(server, account)
  expect(bob.pushed(MSG_CHAT.MsgID_ChatRecall)).toMatchObject([{ pid: ann.pid }])
  const { data } = bob.ask<MSG_CHAT.SC_CHAT_INIT>(new MSG_CHAT.CS_CHAT_INIT(CT_SERVER))
  expect(data.filter(({ pid }) => pid === ann.pid)).toEqual([])
  expect(data.length).toBeGreaterThan(3)
})

test('a player reads, writes, and hears what he missed once', async () => {
  const ann = await newPlayer()
  const chat = ann.app.datamodel.Get('Chat')
  const before = chat.GetChatContent(CT_SERVER)!.length
  await ann.open('ChatView')
  expect(ann.shown('guild')).toBe(false)
  await ann.tap('send')
  await ann.command('setProp', 'vexp', 1)
  await ann.type('words', 'a b'.repeat(30))
  expect(ann.text('words')).toBe('ab'.repeat(25))
  await ann.type('words', 'Who ate my sandwich?')
  await ann.tap('faces')
  await ann.tap('face')
  await ann.tap('outside')
  await ann.tap('send')
  await ann.seconds(0.5)
  expect(ann.text('words')).toBe('')
  const said = chat.GetChatContent(CT_SERVER)!
  expect([said.length, said.at(-1)!.cont.slice(0, 20)]).toEqual([before + 1, 'Who ate my sandwich?'])
  await ann.ask(new MSG_CHAT.CS_CHAT_INIT(CT_SERVER))
  expect(chat.GetChatContent(CT_SERVER)).toHaveLength(before + 1)
  expect(ann.shown('Self')).toBe(true)
})
