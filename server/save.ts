import { createHash } from 'node:crypto'
import { once } from 'node:events'
import { existsSync, mkdirSync, readFileSync, realpathSync, renameSync, rmSync } from 'node:fs'
import { connect, createServer } from 'node:net'
import { join } from 'node:path'
import { diskStore } from './game/diskStore'
import { WHAT_TO_DO } from './game/records'
import type { Store } from './game/store'
import { isWhole } from './game/wholeFile'
import {
  type AccountRecord,
  accountKey,
  loginKey,
  nameKey,
  platformKey,
  type RoleRecord,
  roleKey,
} from './game/world'

/** The world in a folder, for this server alone. */
export async function openSave(folder: string) {
  mkdirSync(folder, { recursive: true, mode: 0o700 })
  await claim(folder)
  if (!isWhole(join(folder, 'world/data.mdb')))
    throw new Error(`The save in ${folder} is cut off or damaged: ${WHAT_TO_DO}`)
  const store = diskStore(folder)
  await takeOver(store, join(folder, 'world.json'))
  return store
}

/** What says that nobody answers to a name. */
const FREE = ['ENOENT', 'ECONNREFUSED']

/**
 * Two servers on one folder would overwrite each other. A socket in it keeps others out, also those of other containers,
 * and only while its server lives.
 */
async function claim(folder: string) {
  const id = createHash('sha256').update(realpathSync(folder)).digest('hex').slice(0, 16)
  // The path stays as it was given, for that of a socket must be short.
  const name = process.platform === 'win32' ? `\\\\.\\pipe\\game-${id}` : join(folder, 'lock')
  const client = connect(name)
  const isFree = await once(client, 'connect').then(
    () => false,
    ({ code }) => FREE.includes(code),
  )
  client.destroy()
  if (!isFree) throw new Error(`Another server already keeps its world in ${folder}`)
  rmSync(name, { force: true })
  const claimed = createServer(socket => socket.destroy()).listen(name)
  await once(claimed, 'listening')
  claimed.unref()
}

// ---- worlds of the first version, which were one file

interface OldWorld {
  opened: number
  lastId: number
  accounts: Record<string, Omit<AccountRecord, 'roles'>>
  roles: Record<string, RoleRecord & { answered?: unknown }>
}

async function takeOver(store: Store, file: string) {
  if (!existsSync(file) || store.get('world') !== undefined) return
  let old: OldWorld
  try {
    old = JSON.parse(readFileSync(file, 'utf8'))
  } catch {
    throw new Error(`${file} is damaged: mend it or move it away`)
  }
  const { opened, lastId, accounts, roles } = old
  const all = new Map<string, unknown>([['world', { opened, lastId }]])
  for (const [uid, account] of Object.entries(accounts)) {
    const own = Object.values(roles).filter(role => role.uid === uid)
    all.set(accountKey(uid), {
      ...account,
      roles: Object.fromEntries(own.map(({ sid, info }) => [sid, info.pid])),
    })
    all.set(platformKey(account.platform), { uid })
  }
  for (const { answered: _, ...role } of Object.values(roles)) {
    const { pid, name } = role.info
    all.set(roleKey(pid), role)
    all.set(nameKey(name), { pid })
    if (role.key) all.set(loginKey(role.key), { pid })
  }
  await store.write(new Map([...all].map(([key, value]) => [key, JSON.stringify(value)])))
  renameSync(file, `${file}.taken-over`)
}
