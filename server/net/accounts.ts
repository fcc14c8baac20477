import { randomUUID } from 'node:crypto'
import type { ServerData } from '@/net/login/loginDataModel'
import { serve } from '../game/endpoints'
import type { GameServer } from '../game/gameServer'
import type { AccountRecord } from '../game/world'

const OPEN = 1
export const servers = [
  { id: 1, name: 'Sunny Side', stat: OPEN, regstat: 1, level: 1 },
  { id: 2, name: 'Upper Crust', stat: OPEN, regstat: 1, level: 1 },
]

/** Only ids that the login gave out name an account. */
export const accountOf = ({ world }: GameServer, uid: unknown): AccountRecord | undefined =>
  typeof uid === 'string' && Object.hasOwn(world.accounts, uid) ? world.accounts[uid] : undefined

/** Roles of an account on one server. */
export const rolesOf = ({ world }: GameServer, uid: string, sid: number) =>
  Object.values(world.roles).filter(role => role.uid === uid && role.sid === sid)

/** The account of a player of the platform; his first login makes it. */
function open({ world }: GameServer, platform: string) {
  const known = Object.entries(world.accounts).find(([, account]) => account.platform === platform)
  if (known) return known
  const uid = randomUUID()
  world.accounts[uid] = { platform, sid: servers[0].id }
  return [uid, world.accounts[uid]] as const
}

serve('/login', (server, { searchParams }) => {
  const platform = searchParams.get('uid')
  if (!platform || platform.length > 200) return { err: 1 }
  const [uid, { sid }] = open(server, platform)
  const game = servers.find(({ id }) => id === sid)!
  return { err: 0, dat: { uid, ...game, pt: 0 } }
})

/** The socket is where the page is; without a port it is the usual one, also behind HTTPS. */
serve('/gate/get', (_, { hostname, port }) => ({ dat: { domain: '', ip: hostname, port } }))

serve('/serverList', (server, { searchParams }) => {
  const uid = searchParams.get('account')
  const details = servers.map((game): ServerData => {
    const [role] = uid && accountOf(server, uid) ? rolesOf(server, uid, game.id) : []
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
