import { createHash } from 'node:crypto'
import { once } from 'node:events'
import { existsSync, mkdirSync, readFileSync, realpathSync, renameSync, rmSync } from 'node:fs'
import { connect, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { diskStore, type Store } from './game/store'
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
  await claim(realpathSync(folder))
  const store = diskStore(folder)
  takeOver(store, join(folder, 'world.json'))
  readable(store)
  return store
}

/** Two servers on one folder would overwrite each other. A name that only a running server answers to keeps others out. */
async function claim(folder: string) {
  const id = createHash('sha256').update(folder).digest('hex').slice(0, 16)
  const name = process.platform === 'win32' ? `\\\\.\\pipe\\game-${id}` : join(tmpdir(), `game-${id}.sock`)
  const client = connect(name)
  const isRunning = await once(client, 'connect').then(
    () => true,
    () => false,
  )
  client.destroy()
  if (isRunning) throw new Error(`Another server already keeps its world in ${folder}`)
  rmSync(name, { force: true })
  const claimed = createServer(socket => socket.destroy()).listen(name)
  await once(claimed, 'listening')
  claimed.unref()
}

function readable(store: Store) {
  const text = store.get('world')
  try {
    if (text !== undefined) JSON.parse(text)
  } catch {
    throw new Error('The saved world is damaged: bring a copy back, or start with another SAVE_DIR')
  }
}

// ---- worlds of the first version, which were one file

interface OldWorld {
  opened: number
  lastId: number
  accounts: Record<string, Omit<AccountRecord, 'roles'>>
  roles: Record<string, RoleRecord & { answered?: unknown }>
}

function takeOver(store: Store, file: string) {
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
  store.write(new Map([...all].map(([key, value]) => [key, JSON.stringify(value)])))
  renameSync(file, `${file}.taken-over`)
}
