import { randomUUID } from 'node:crypto'
import type { ServerData } from '@/net/login/loginDataModel'
import { serve } from '../game/endpoints'
import type { GameServer } from '../game/gameServer'
import { Code, refuse } from '../game/refusal'
import { type AccountRecord, accountKey, platformKey } from '../game/world'

const OPEN = 1
export const servers = [
  { id: 1, name: 'Sunny Side', stat: OPEN, regstat: 1, level: 1 },
  { id: 2, name: 'Upper Crust', stat: OPEN, regstat: 1, level: 1 },
]

/** No account and no player of the platform has a longer id. */
const LONGEST_ID = 200

/** Only ids that the login gave out name an account. */
export const accountOf = ({ records, newcomers }: GameServer, uid: unknown) =>
  typeof uid === 'string' && uid.length <= LONGEST_ID
    ? (records.find<AccountRecord>(accountKey(uid)) ?? newcomers.get(uid))
    : undefined

/** The role of an account on one server, if it has one there. */
export const roleOn = (server: GameServer, account: AccountRecord | undefined, sid: number) =>
  server.role(account?.roles[sid] as number)

/** More than ever look at the title at one time. */
const MOST_NEWCOMERS = 100_000

/** The id of the account that a player of the platform has. It is saved with his first role, or anybody could fill the disk. */
function open({ records, newcomers }: GameServer, platform: string) {
  const known = records.find<{ uid: string }>(platformKey(platform))
  if (known) return known.uid
  const uid = randomUUID()
  newcomers.set(uid, { platform, sid: servers[0].id, roles: {} })
  if (newcomers.size > MOST_NEWCOMERS) newcomers.delete(newcomers.keys().next().value!)
  return uid
}

/** The account as it is saved, from now on. */
export function settle({ records, newcomers }: GameServer, uid: string) {
  return records.get<AccountRecord>(accountKey(uid), () => {
    const { platform, sid } = newcomers.get(uid)!
    // He came in by another page meanwhile.
    if (records.find(platformKey(platform))) refuse(Code.NotLoggedIn)
    records.set(platformKey(platform), { uid })
    return { platform, sid, roles: {} }
  })
}

serve('/login', (server, { searchParams }) => {
  const platform = searchParams.get('uid')
  if (!platform || platform.length > LONGEST_ID) return { err: 1 }
  const uid = open(server, platform)
  const { sid } = accountOf(server, uid)!
  const game = servers.find(({ id }) => id === sid)!
  return { err: 0, dat: { uid, ...game, pt: 0 } }
})

/** The game server is where the client asks. Only he knows where that is: a proxy may stand between. */
serve('/gate/get', () => ({ dat: { domain: '', ip: '', port: '' } }))

serve('/serverList', (server, { searchParams }) => {
  const account = accountOf(server, searchParams.get('account'))
  const details = servers.map((game): ServerData => {
    const role = roleOn(server, account, game.id)
    if (!role) return { server: game, loginPlayerLevel: null }
    const { head_pic, name, ff } = role.info
    return { server: game, loginPlayerLevel: { headPic: head_pic, playerName: name, fightForce: ff } }
  })
  return { dat: [{ tag: 'All servers', details }] }
})

serve('/login/switchServer', (server, { searchParams }) => {
  const account = accountOf(server, searchParams.get('account'))
  const game = servers.find(({ id }) => id === Number(searchParams.get('serverId')))
  if (!account || !game) return { dat: { stat: 1 } }
  account.sid = game.id
  return { dat: { stat: 0 } }
})

serve('/notice/notice', () => ({
  dat: [
    {
      title: 'Welcome, survivor!',
      content: 'The monsters are outside, the beans are inside. Tap to shoot, and bring a snack.',
    },
  ],
}))

serve('/remote/notice.txt', () => 'The server is in the workshop. It will be back soon!')
