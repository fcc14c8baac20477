/*
 * Takes a connection from an account to a role in play. The login handler leaves uid and sid on
 * the connection, and creating or choosing a role reads them back through loggedIn, so a login has
 * to come first. Both then end in enter, which runs the entry moments, hands out a fresh reconnect
 * key and attaches the role. A reconnect goes past those steps: its key alone leads to the role.
 * Freezing therefore has to mark the account and change the keys of its roles.
 */
import { createHash, randomUUID } from 'node:crypto'
import * as MSG_LOGIN from '@/net/loginMessages'
import { MsgId_Recheck } from '@/net/messages'
import { forgetAnswers } from '../game/answers'
import { type Connection, greet } from '../game/connection'
import type { GameServer } from '../game/gameServer'
import { onEnter } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { loginKey, type RoleRecord } from '../game/world'
import { recall } from '../social/chat'
import { welcome } from '../social/invitations'
import { accountOf, roleOn, servers, settle } from './accounts'
import { createRole } from './newRole'

/** Only a digest of the key is kept. */
const digest = (key: string) => createHash('sha256').update(key).digest('hex')

/** A key opens the login again; the one before opens nothing any more. */
function changeKey({ record, pid, server: { records } }: Role, key: string) {
  // The old entry is found by the digest still in the record, so it has to be dealt with before
  // the next line overwrites that digest.
  if (record.key) records.set(loginKey(record.key))
  record.key = key && digest(key)
  if (key) records.set(loginKey(record.key), { pid })
}

greet(MSG_LOGIN.MsgId_Login, (connection, { uid, sid }: MSG_LOGIN.CS_Login) => {
  const { server } = connection
  const account = accountOf(server, uid) ?? refuse(Code.NotLoggedIn)
  if (account.frozen) {
    connection.dismiss(MSG_LOGIN.MsgID_OnAccountFrozen)
    refuse(Code.Frozen)
  }
  if (!servers.some(({ id }) => id === sid)) refuse(Code.ServerUnknown)
  // Set before the role is looked up: an account without a role here gets an empty list and needs
  // both values to create one.
  Object.assign(connection, { uid, sid })
  const role = roleOn(server, account, sid)
  if (!role) return { pvo: [] }
  const { pid, name, lv, vip, ff } = role.info
  return { pvo: [{ pid, name, lv, vip, ff }] }
})

/** The account that logged in here, unless it was frozen since. */
function loggedIn({ server, uid, sid }: Connection) {
  const account = accountOf(server, uid)
  if (!uid || !sid || !account || account.frozen) return refuse(Code.NotLoggedIn)
  return { server, uid, sid }
}

greet(MSG_LOGIN.MsgId_CreateRole, (connection, request: MSG_LOGIN.CS_CreateRole) => {
  const { server, uid, sid } = loggedIn(connection)
  const account = settle(server, uid)
  if (account.roles[sid]) refuse(Code.RoleExists)
  const role = createRole(server, uid, sid)
  account.roles[sid] = role.pid
  const host = server.role(request.share_player_pid)
  if (host) welcome(role, host)
  return enter(connection, role)
})

greet(MSG_LOGIN.MsgId_LoginRole, (connection, { pid }: MSG_LOGIN.CS_LoginRole) => {
  const { server, uid, sid } = loggedIn(connection)
  const role = server.role(pid)
  // The pid is the client's word, so the role must belong to this account and this sid. Without a
  // role the first comparison already differs, since loggedIn lets no empty uid through, and
  // role.record is not touched.
  if (role?.record.uid !== uid || role.record.sid !== sid) return refuse(Code.NoRole)
  return enter(connection, role)
})

interface Recheck {
  mi: number
  key: unknown
  unseen?: unknown
  legion?: unknown
}

/** A client that lost its connection takes its login over to this one. */
greet(MsgId_Recheck, (connection, { key, unseen, legion }: Recheck) => {
  const { server } = connection
  const known = typeof key === 'string' && server.records.find<{ pid: number }>(loginKey(digest(key)))
  const role = known ? server.role(known.pid) : undefined
  if (!role) return refuse(Code.BadReconnectKey)
  // A legion that is missing or no number becomes NaN, and then 0.
  connection.resume(role, Number(unseen), Number(legion) || 0)
  return {}
})

/** Locks an account and shows its player out. */
export function freeze(server: GameServer, uid: string) {
  server.turn(() => {
    const account = accountOf(server, uid)
    if (!account) return
    account.frozen = true
    for (const pid of Object.values(account.roles)) {
      const role = server.role(pid)!
      // The reconnect handler asks for no account, so the frozen mark alone would not stop it.
      changeKey(role, '')
      recall(role)
      role.connection?.dismiss(MSG_LOGIN.MsgID_OnAccountFrozen)
    }
  })
}

function enter(connection: Connection, role: Role) {
  onEnter.run(role, role.timeAway)
  // Changed after the entry moments, which can still find the earlier time in the record.
  role.record.seen = role.server.now
  forgetAnswers(role)
  const key = randomUUID()
  changeKey(role, key)
  connection.enter(role)
  return { pvo: { ...atLogin(role.record), key } }
}

/** Battle passes announce themselves by updates only. */
const atLogin = ({ info }: RoleRecord) =>
  Object.fromEntries(
    Object.entries(info).filter(([field]) => !/_(exp|lv)$/.test(field)),
  ) as unknown as MSG_LOGIN.PlayerInfo
