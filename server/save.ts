import { spawn } from 'node:child_process'
import { once } from 'node:events'
import {
  accessSync,
  constants,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
} from 'node:fs'
import { connect, createServer } from 'node:net'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { diskStore } from './game/diskStore'
import { addFaces } from './game/faces'
import { WHAT_TO_DO } from './game/records'
import type { Store } from './game/store'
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
  // Else the socket in it would fail first, and seem to be about the network.
  accessSync(folder, constants.R_OK | constants.W_OK | constants.X_OK)
  await claim(folder)
  await check(folder)
  const store = diskStore(folder)
  await takeOver(store, join(folder, 'world.json'))
  await addFaces(store)
  return store
}

/** Longest path of the folder: that of the socket in it is 20 longer, and systems cut it off after 103 without a word. */
const LONGEST = 83

/**
 * Two servers on one folder would overwrite each other. A socket in it keeps others out, also those of other containers,
 * and only while its server lives.
 */
async function claim(folder: string) {
  if (Buffer.byteLength(folder) > LONGEST)
    throw new Error('SAVE_DIR is too long: a relative path may be shorter')
  const place = join(folder, 'claim')
  const others = existsSync(place) ? readdirSync(place).map(name => join(place, name)) : []
  // Older servers have it here.
  for (const other of [join(folder, 'lock'), ...others]) {
    if (await isAnswered(other)) throw new Error(`Another server already keeps its world in ${folder}`)
    rmSync(other, { force: true })
  }
  const own = mkdtempSync(`${place}-`)
  const server = createServer(socket => socket.destroy()).listen(join(own, own.slice(-6)))
  await once(server, 'listening')
  server.unref()
  try {
    // Only an empty place can be taken: of two who begin at once one comes too late.
    renameSync(own, place)
  } catch {
    rmSync(own, { recursive: true })
    throw new Error(`Another server has just begun to keep its world in ${folder}`)
  }
}

/** Is there a server behind a socket? */
async function isAnswered(path: string) {
  const client = connect(path)
  try {
    await once(client, 'connect')
    return true
  } catch (error) {
    if (['ENOENT', 'ECONNREFUSED'].includes((error as NodeJS.ErrnoException).code!)) return false
    throw error
  } finally {
    client.destroy()
  }
}

/**
 * Reads all that is kept, or begins a world, in a process of its own: a damaged database can end it, and so can a full
 * disk.
 */
async function check(folder: string) {
  const world = join(folder, 'world')
  const files = existsSync(world) ? readdirSync(world) : []
  for (const file of files) accessSync(join(world, file), constants.R_OK | constants.W_OK)
  const isNew = !files.includes('data.mdb')
  const reader = fileURLToPath(new URL('./game/readWorld.mjs', import.meta.url))
  const args = [reader, world, ...(isNew ? ['new'] : [])]
  const [status] = await once(spawn(process.execPath, args, { stdio: 'ignore' }), 'exit')
  if (status === 0) return
  if (!isNew) throw new Error(`The save in ${folder} is cut off or damaged: ${WHAT_TO_DO}`)
  // What it left would seem to be a damaged one.
  rmSync(join(world, 'data.mdb'), { force: true })
  throw new Error(`No world can begin in ${folder}: its disk may be full`)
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
