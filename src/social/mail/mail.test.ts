/*
 * Tests the mailbox against the server's own code. The first two tests talk to it with bare
 * clients and look at the answers; the last two run a whole player and look at the mail model, the
 * badges and the open view. A new player already has a welcome letter with a present in it, and
 * the counts include it.
 */
import { expect, test } from 'vitest'
import * as goods from '@/config/goods'
import { DAY } from '@/core/dates'
import { Code } from '../../../server/game/refusal'
import { sendMail } from '../../../server/social/mail'
import { newPlayer } from '../../../testing/player'
import { TestClient, testServer } from '../../../testing/server'
import * as MSG_MAIL from './messages'

const WELCOME = 9430000
const PRIZE = 9430100
const NEWS = 9430700
const gold = (val: number) => [{ key: goods.gold, val, typ: 11 }]

const mailsOf = (client: TestClient) =>
  client.ask<MSG_MAIL.SC_GET_ALL_MAIL>(new MSG_MAIL.CS_GET_ALL_MAIL()).mail

test('a letter reaches a player who is away and pays once', () => {
  const { server } = testServer()
  const away = new TestClient(server)
  const { pid } = away.login('ann')
  away.leave()
  // Ann has left by now, so the letter is addressed by pid alone and has to wait for her next
  // login.
  server.turn(() => sendMail(server, pid, PRIZE, { para: [3], drop: gold(70) }))
  const ann = new TestClient(server)
  ann.login('ann')
  const { id } = mailsOf(ann).find(({ cid }) => cid === PRIZE)!
  expect(ann.ask(new MSG_MAIL.CS_DELETE_MAIL(id)).code).toBe(Code.MailUnclaimed)
  // The same id twice in one claim: the answer names it once and the gold is 70, not 140.
  const claim = new MSG_MAIL.CS_GET_MAIL_ITEM([id, id])
  expect(ann.ask(claim)).toMatchObject({ code: 0, id: [id], drop: gold(70) })
  expect(ann.ask(claim).code).toBe(Code.MailClaimed)
  expect(server.role(pid)!.info.tre).toBe(70)
  // The welcome letter still wants something, so deleting with 0 names the emptied letter alone.
  expect(ann.ask(new MSG_MAIL.CS_DELETE_MAIL(0))).toMatchObject({ id: [id] })
  expect(ann.ask(claim).code).toBe(Code.NoMail)
})

test('a full mailbox loses the oldest that are done with, an old one everything', () => {
  const { server, clock } = testServer()
  const ann = new TestClient(server)
  const { pid } = ann.login('ann')
  const [welcome] = mailsOf(ann)
  const send = (count: number) =>
    server.turn(() => {
      for (let i = 0; i < count; i++) sendMail(server, pid, NEWS, { para: [i] })
    })
  send(100)
  // None of them is done with, so nothing gives way: the welcome letter and 100 more make 101.
  expect(mailsOf(ann)).toHaveLength(101)
  const [, first, second, third] = mailsOf(ann)
  // Read from the newest to the oldest, so the order of reading can't pass for the order of age.
  // One more letter makes 102, which are cut to 100: `first` and `second` go, `third` stays
  // although it was read before them, and the still older welcome letter stays because it is
  // unread.
  for (const { id } of [third, second, first]) ann.ask(new MSG_MAIL.CS_READ_MAIL(id))
  send(1)
  const left = mailsOf(ann).map(({ id }) => id)
  expect(left).toHaveLength(100)
  expect(left).toEqual(expect.arrayContaining([welcome.id, third.id]))
  clock.time += 30 * DAY
  expect(mailsOf(ann).filter(({ id }) => left.includes(id))).toEqual([])
  // It was the clock that ran ahead.
  clock.setBack(30 * DAY)
  // Age alone didn't erase the unread letters: they are listed again once the clock is set back.
  // `third` is the one read letter among those left, so nothing is expected of it.
  const unread = left.filter(id => id !== third.id)
  expect(mailsOf(ann).map(({ id }) => id)).toEqual(expect.arrayContaining(unread))
})

test('the mailbox shows unread letters first, the newest at the top, and counts what still wants something', async () => {
  const ann = await newPlayer()
  const model = ann.app.datamodel.Get('Mail')
  const { server } = ann.world
  const { pid } = ann.app.datamodel.Get('Player').playerData
  const badges = () => ann.app.reddot.getActiveCount('SideRoot/Mail/*')
  server.turn(() => sendMail(server, pid, NEWS, { para: ['Hello'] }))
  // Gives PRIZE a later time than NEWS, so their order is certain.
  await ann.seconds(1)
  server.turn(() => sendMail(server, pid, PRIZE, { para: [1], drop: gold(5) }))
  await ann.frames()
  const ids = () => model.GetMailList().map(({ mailData }) => mailData.cid)
  expect(ids()).toEqual([PRIZE, NEWS, WELCOME])
  ann.app.reddot.addCondition('SideRoot/Mail', () => true, null)
  expect(badges()).toBe(3)
  const [news, prize] = [NEWS, PRIZE].map(cid => model.mails.find(({ mailData }) => mailData.cid === cid)!)
  await ann.ask(new MSG_MAIL.CS_READ_MAIL(prize.mailData.id))
  // Reading PRIZE moves it behind the unread letters, but its present is still there, so it keeps
  // its badge.
  expect([ids().at(-1), badges()]).toEqual([PRIZE, 3])
  await ann.ask(new MSG_MAIL.CS_READ_MAIL(news.mailData.id))
  // NEWS brings nothing, so reading is enough to finish it: its badge goes and it may be deleted.
  expect([badges(), model.GetAllCanDelete()]).toEqual([2, [news.mailData.id]])
  await ann.ask(new MSG_MAIL.CS_GET_MAIL_ITEM(model.GetAllCanReward()))
  // This claims PRIZE and the welcome letter. The latter was never read, yet it counts as done
  // afterwards.
  expect([badges(), model.GetAllCanDelete()]).toEqual([0, expect.objectContaining({ length: 3 })])
})

test('a letter is opened, emptied and thrown away; the others are claimed at once', async () => {
  const ann = await newPlayer()
  const { server } = ann.world
  const { pid } = ann.app.datamodel.Get('Player').playerData
  // This is the array of the moment. The model puts a new one in its place when the whole mailbox
  // arrives or a letter is deleted, so later steps ask the model again.
  const { mails } = ann.app.datamodel.Get('Mail')
  const closeReward = async () => {
    await ann.tap('closeTips')
    await ann.seconds(1)
  }
  server.turn(() => {
    sendMail(server, pid, PRIZE, { para: [1], drop: gold(5) })
    sendMail(server, pid, NEWS, { para: ['Hello'] })
  })
  await ann.frames()
  expect(mails).toHaveLength(3)
  await ann.open('Mail')
  // Both letters were sent in the same turn, so the row is looked up instead of assumed.
  const row = ann.app.datamodel.Get('Mail').mails.findIndex(({ mailData }) => mailData.cid === PRIZE)
  await ann.tapRow('mailList', row)
  await ann.seconds(1)
  expect(ann.text('detailsAttachment')).toBe(
    'You finished the day at No. 1. Here is your prize. Same time tomorrow?',
  )
  await ann.tap('btnReward')
  await ann.until('the reward', () => ann.shown('closeTips'))
  await closeReward()
  expect(server.role(pid)!.info.tre).toBe(5)
  await ann.tap('btnDelete')
  await ann.frames(5)
  expect(ann.shown('detailsNode')).toBe(false)
  await ann.tap('claimAll')
  await ann.until('the rewards', () => ann.shown('closeTips'))
  await closeReward()
  // NEWS and the welcome letter are left; claiming all has finished both, though NEWS held
  // nothing.
  expect(ann.app.datamodel.Get('Mail').GetAllCanDelete()).toHaveLength(2)
})
