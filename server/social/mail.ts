import { tables } from '@/core/app'
import { DAY } from '@/core/dates'
import type { Drop } from '@/net/messages'
import * as MSG_MAIL from '@/social/mail/messages'
import { isDone, MAX_EXIST_DAY, MAX_MAIL_NUM, rewardsOf } from '@/social/mail/rules'
import { merge, roll } from '../game/drops'
import type { GameServer } from '../game/gameServer'
import { on } from '../game/handlers'
import { askedOnce } from '../game/moments'
import { Code, checkCount, refuse } from '../game/refusal'
import { kept, type Owner } from '../game/role'
import { command } from '../net/commands'

type Mail = MSG_MAIL.Mail
const { MRS_NOT_READ, MRS_READ_NOT_REWARD, MRS_READ_REWARDED } = MSG_MAIL.MAIL_READ_STATE

const WELCOME = 9430000
const LIFETIME = MAX_EXIST_DAY * DAY

const hasDrop = (mail: Mail) => rewardsOf(mail).length > 0
const mayGo = (mail: Mail) => isDone(mail, hasDrop(mail))

interface Letter {
  /** Fills the template's text. */
  para?: (string | number)[]
  /** The reward, for templates without one. */
  drop?: Drop[]
}

function write(server: GameServer, template: number, { para, drop = [] }: Letter): Mail {
  const { dropId } = tables.mail_stencil.get(template)!
  // The player would see both and get one.
  if (dropId && drop.length) throw new Error(`mail ${template} has a reward already`)
  return { id: server.newId(), t: server.now, cid: template, para, drop, read: MRS_NOT_READ }
}

/** Apart from the role: it is large and rarely opened. */
const mailboxes = kept('mail', () => ({ mails: [] as Mail[] }))

/** Everybody finds a welcome in it. */
const mailbox = ({ server, pid }: Owner) =>
  mailboxes.get(server, pid, () => ({ mails: [write(server, WELCOME, {})] }))

/** Those that have not crumbled yet. */
const fresh = (owner: Owner, lifetime = LIFETIME) =>
  mailbox(owner).mails.filter(({ t }) => t > owner.server.now - lifetime)

/**
 * Throws away the oldest that may go, above the limit. Was there something? Crumbled ones stay as long again, unseen: the clock
 * may run ahead for a moment, and nobody loses his prizes by that.
 */
function tidy(owner: Owner) {
  const box = mailbox(owner)
  const surplus = Math.max(0, fresh(owner).length - MAX_MAIL_NUM)
  const old = fresh(owner).filter(mayGo).slice(0, surplus)
  const left = fresh(owner, 2 * LIFETIME).filter(mail => !old.includes(mail))
  const isChanged = left.length < box.mails.length
  box.mails = left
  return isChanged
}

/**
 * Puts a letter into a player's mailbox, also while he is away:
 * `sendMail(server, pid, 9430100, { para: [rank], drop: roll(dropId, random) })`.
 */
export function sendMail(server: GameServer, pid: number, template: number, letter: Letter = {}) {
  // Nobody empties the mailboxes of computer players.
  if (server.faces.of(pid)?.isComputer !== false) return
  const owner = { server, pid }
  const mail = write(server, template, letter)
  mailbox(owner).mails.push(mail)
  const isTidied = tidy(owner)
  const role = server.listener(pid)
  if (isTidied) role?.pushAnswer(new MSG_MAIL.CS_GET_ALL_MAIL())
  else role?.push(MSG_MAIL.msgID_NewMailReceived, { mail })
}

/** Brings what these drops hold. */
export function sendDrops({ server, pid }: Owner, template: number, drops: number[]) {
  sendMail(server, pid, template, { drop: merge(drops.flatMap(id => roll(id, server.random))) })
}

on(MSG_MAIL.CS_GET_ALL_MAIL, role => {
  tidy(role)
  return { mail: fresh(role) }
})

askedOnce(new MSG_MAIL.CS_GET_ALL_MAIL())

on(MSG_MAIL.CS_READ_MAIL, (role, { id }) => {
  const mail = mailbox(role).mails.find(mail => mail.id === id) ?? refuse(Code.NoMail)
  if (mail.read === MRS_NOT_READ) mail.read = MRS_READ_NOT_REWARD
  return { id }
})

on(MSG_MAIL.CS_GET_MAIL_ITEM, (role, { id }) => {
  const meant = mailbox(role).mails.filter(mail => Array.isArray(id) && id.includes(mail.id))
  if (!meant.length) refuse(Code.NoMail)
  const due = meant.filter(mail => !mayGo(mail))
  if (!due.length) refuse(Code.MailClaimed)
  const rewards = due.flatMap(rewardsOf).map(({ cid, num, typ }) => ({ key: cid, val: num, typ }))
  for (const mail of due) mail.read = hasDrop(mail) ? MRS_READ_REWARDED : MRS_READ_NOT_REWARD
  return {
    id: due.map(mail => mail.id),
    drop: rewards.length ? merge(role.give(rewards)) : undefined,
  }
})

on(MSG_MAIL.CS_DELETE_MAIL, (role, { id }) => {
  const box = mailbox(role)
  const gone = box.mails.filter(mail => (id === 0 || mail.id === id) && mayGo(mail))
  if (id && !gone.length) refuse(box.mails.some(mail => mail.id === id) ? Code.MailUnclaimed : Code.NoMail)
  box.mails = box.mails.filter(mail => !gone.includes(mail))
  return { id: gone.map(mail => mail.id) }
})

command('addMail', (role, template, count) => {
  if (!tables.mail_stencil.getDataMap().has(Number(template))) refuse(Code.NotNow)
  for (let i = checkCount(Number(count), MAX_MAIL_NUM); i > 0; i--) {
    sendMail(role.server, role.pid, Number(template))
  }
})
