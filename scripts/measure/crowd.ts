import { execFileSync, fork } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { openTables } from '@/config/pack'
import { setTables } from '@/core/app'
import { CS_CreateRole, CS_Login } from '@/net/loginMessages'
import { diskStore } from '../../server/game/diskStore'
import { GameServer } from '../../server/game/gameServer'
import { memoryStore } from '../../server/game/store'
import { serve } from '../serve'
import type { Minute } from './visitors'

/** Accounts in the save are named so, with a number behind. */
const VISITOR = 'visitor'
const ROLES = 10_000
const PLAYERS = 1000

/** A world of so many players who were there before. */
async function populate(folder: string) {
  setTables(openTables(readFileSync('build/data/tables.txt')))
  const memory = memoryStore()
  const server = new GameServer({ store: memory })
  const { protocol } = server
  for (let i = 0; i < ROLES; i++) {
    const { dat } = JSON.parse(server.http(new URL(`http://game/login?uid=${VISITOR}${i}`))!)
    const line = server.connect({ send() {}, close() {} })
    line.receive(protocol.serialize(new CS_Login(dat.id, dat.uid)))
    line.receive(protocol.serialize(new CS_CreateRole(0, dat.uid)))
    line.closed()
  }
  const store = diskStore(folder)
  await store.write(new Map(memory.keys('').map(key => [key, memory.get(key)])))
  server.close()
  store.close()
}

const megabytes = (pid: number) =>
  Number(execFileSync('ps', ['-o', 'rss=', '-p', String(pid)], { encoding: 'utf8' })) / 1024

/**
 * How long players wait for answers while a thousand of them ask for something every three seconds, minute by minute.
 * Midnight comes in the middle.
 */
export async function measureCrowd(minutes: number, told: (minute: Minute & { memory: number }) => void) {
  const folder = mkdtempSync(join(tmpdir(), 'crowd-'))
  try {
    await populate(folder)
    const midnight = new Date().setHours(24, 0, 0, 0)
    const ahead = midnight - (minutes / 2) * 60_000 - Date.now()
    const server = await serve({ saves: folder, ahead })
    const players = fork('scripts/measure/visitors.ts', [
      server.address,
      VISITOR,
      String(PLAYERS),
      String(minutes),
    ])
    players.on('message', (minute: Minute) => told({ ...minute, memory: megabytes(server.pid) }))
    await new Promise(done => players.once('exit', done))
    await server.stop()
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
}
