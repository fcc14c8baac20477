import { execFileSync, fork } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { openTables } from '@/config/pack'
import { setTables } from '@/core/app'
import { MINUTE } from '@/core/dates'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import { CS_CreateRole, CS_Login } from '@/net/loginMessages'
import { diskStore } from '../../server/game/diskStore'
import { GameServer } from '../../server/game/gameServer'
import { memoryStore } from '../../server/game/store'
import { serve } from '../serve'

/** Accounts in the save are named so, with a number behind. */
const VISITOR = 'visitor'
const ROLES = 10_000
const PLAYERS = 1000
/** They share so many processes, or one that is busy would seem to be a slow server. */
const PROCESSES = 4
/** Until all of them are there. */
const ARRIVAL = 2 * MINUTE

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
    // Whoever has paid may chat.
    line.receive(protocol.serialize(new CS_GM_COMMAND(['setProp', 'vexp', '1'])))
    // Whoever plays wins on and on.
    if (i < PLAYERS) line.receive(protocol.serialize(new CS_GM_COMMAND(['superMan'])))
    line.closed()
  }
  const store = diskStore(folder)
  await store.write(new Map(memory.keys('').map(key => [key, memory.get(key)])))
  server.close()
  store.close()
}

const megabytes = (pid: number) =>
  Number(execFileSync('ps', ['-o', 'rss=', '-p', String(pid)], { encoding: 'utf8' })) / 1024

/** What players waited for in a minute. Times are milliseconds, `memory` megabytes of the server. */
interface Minute {
  requests: number
  median: number
  /** 99 of 100 waited no longer. */
  most: number
  longest: number
  memory: number
}

/**
 * How long players wait for answers while a thousand of them ask for something every three seconds, minute by minute.
 * Midnight comes in the middle.
 */
export async function measureCrowd(minutes: number, told: (minute: Minute) => void) {
  const folder = mkdtempSync(join(tmpdir(), 'crowd-'))
  try {
    await populate(folder)
    const midnight = new Date().setHours(24, 0, 0, 0)
    const ahead = midnight - ARRIVAL - (minutes / 2) * MINUTE - Date.now()
    const server = await serve({ saves: folder, ahead })
    const share = PLAYERS / PROCESSES
    /** What each process told about each minute. */
    const heard: number[][][] = Array.from({ length: minutes }, () => [])
    const visitors = Array.from({ length: PROCESSES }, (_, i) => {
      const numbers = [i * share, share, ARRIVAL / share, minutes].map(String)
      const process = fork('scripts/measure/visitors.ts', [server.address, VISITOR, ...numbers])
      let minute = 0
      process.on('message', (waits: number[]) => {
        const all = heard[minute++]
        if (all.push(waits) < PROCESSES) return
        const sorted = all.flat().sort((a, b) => a - b)
        const at = (part: number) => sorted[Math.ceil(part * sorted.length) - 1]
        const times = { median: at(0.5), most: at(0.99), longest: at(1) }
        told({ requests: sorted.length, ...times, memory: megabytes(server.pid) })
      })
      return once(process, 'exit')
    })
    await Promise.all(visitors)
    await server.stop()
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
}
