import { createHash, randomUUID } from 'node:crypto'
import * as MSG_LOGIN from '@/net/loginMessages'
import { MsgId_Recheck } from '@/net/messages'
import { type Connection, greet } from '../game/connection'
import type { GameServer } from '../game/gameServer'
import { on } from '../game/handlers'
import { Deed, onEnter } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import type { RoleRecord } from '../game/world'
import { purchases } from '../shop/pay/purchases'
import { accountOf, rolesOf, servers } from './accounts'
import { createRole } from './newRole'

/** Only a digest of the key is kept. */
const digest = (key: string) => createHash('sha256').update(key).digest('hex')

const newKey = (role: Role) => {
  const key = randomUUID()
  role.record.key = digest(key)
  return key
}

greet(MSG_LOGIN.MsgId_Login, (connection, { uid, sid }: MSG_LOGIN.CS_Login) => {
  const { server } = connection
  const account = accountOf(server, uid) ?? refuse(Code.NotLoggedIn)
  if (account.frozen) {
    connection.dismiss(MSG_LOGIN.MsgID_OnAccountFrozen)
    refuse(Code.Frozen)
  }
  if (!servers.some(({ id }) => id === sid)) refuse(Code.ServerUnknown)
  Object.assign(connection, { uid, sid })
  return {
    pvo: rolesOf(server, uid, sid).map(({ info: { pid, name, lv, vip, ff } }) => ({
      pid,
      name,
      lv,
      vip,
      ff,
    })),
  }
})

/** The account that logged in here, unless it was frozen since. */
function loggedIn({ server, uid, sid }: Connection) {
  if (!uid || !sid || accountOf(server, uid)?.frozen) return refuse(Code.NotLoggedIn)
  return { server, uid, sid }
}

greet(MSG_LOGIN.MsgId_CreateRole, (connection, request: MSG_LOGIN.CS_CreateRole) => {
  const { server, uid, sid } = loggedIn(connection)
  if (rolesOf(server, uid, sid).length) refuse(Code.RoleExists)
  const role = createRole(server, uid, sid)
  const inviter = server.role(request.share_player_pid)
  invited(role).by = inviter?.pid ?? 0
  inviter?.did(Deed.Invite)
  return enter(connection, role)
})

greet(MSG_LOGIN.MsgId_LoginRole, (connection, { pid }: MSG_LOGIN.CS_LoginRole) => {
  const { server, uid, sid } = loggedIn(connection)
  const role = server.role(pid)
  if (role?.record.uid !== uid || role.record.sid !== sid) return refuse(Code.NoRole)
  return enter(connection, role)
})

/** A client that lost its connection takes its login over to this one. */
greet(MsgId_Recheck, (connection, { key }: { mi: number; key: unknown }) => {
  const { server } = connection
  const known = typeof key === 'string' && digest(key)
  const record = Object.values(server.world.roles).find(role => role.key === known)
  const role = record && server.role(record.info.pid)
  if (!role) return refuse(Code.BadReconnectKey)
  connection.resume(role)
  return {}
})

/** Locks an account and shows its player out. */
export function freeze(server: GameServer, uid: string) {
  const account = accountOf(server, uid)
  if (!account) return
  account.frozen = true
  for (const role of Object.values(server.world.roles)) if (role.uid === uid) role.key = ''
  for (const { record, connection } of server.present) {
    if (record.uid === uid) connection?.dismiss(MSG_LOGIN.MsgID_OnAccountFrozen)
  }
  server.save()
}

/** The player who brought this one, 0 for none. */
export const invited = part('invited', () => ({ by: 0 }))

function enter(connection: Connection, role: Role) {
  if (role.connection !== connection) role.connection?.dismiss(MSG_LOGIN.MsgId_LoginElsewhere)
  connection.role?.leave(connection)
  const { now } = role.server
  onEnter.run(role, now - role.record.seen)
  role.record.seen = now
  connection.role = role
  role.enter(connection)
  return { pvo: { ...atLogin(role.record), key: newKey(role) } }
}

/** Battle passes announce themselves by updates only. */
const atLogin = ({ info }: RoleRecord) =>
  Object.fromEntries(
    Object.entries(info).filter(([field]) => !/_(exp|lv)$/.test(field)),
  ) as unknown as MSG_LOGIN.PlayerInfo

/** How often each product was bought. */
on(MSG_LOGIN.CS_ChargeTimes, role => ({
  info: Object.entries(purchases(role).times).map(([cid, times]) => ({ cid: Number(cid), times })),
}))
