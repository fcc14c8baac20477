import { execFileSync, fork } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { openTables } from '@/config/pack'
import { setTables } from '@/core/app'
import { MINUTE } from '@/core/dates'
import { CS_CreateRole, CS_Login } from '@/net/loginMessages'
import type { Message } from '@/net/messages'
import * as MSG_ARENA from '@/pvp/arena/messages'
import { CS_CampInfo } from '@/pvp/camp/messages'
import * as MSG_LOCAL_ARENA from '@/pvp/localArena/messages'
import { train, trainDrone } from '../../server/computerPlayers/train'
import { diskStore } from '../../server/game/diskStore'
import { GameServer } from '../../server/game/gameServer'
import { answer } from '../../server/game/handlers'
import type { Role } from '../../server/game/role'
import { memoryStore } from '../../server/game/store'
import { partnersOf } from '../../server/partner/partners'
import { strengthen } from '../../server/partner/strength'
import { found, join as joinGuild } from '../../server/social/guild/joining'
import { serve } from '../serve'

/** Accounts in the save are named so, with a number behind. */
const VISITOR = 'visitor'
const ROLES = 10_000
/** They share so many processes, or one that is busy would seem to be a slow server. */
const PROCESSES = 4
/** Until all of them are there. */
const ARRIVAL = 2 * MINUTE

/** Whoever looks at these takes part. */
const CONTESTS: Message[] = [
  new MSG_ARENA.CS_ARENA_INFO(),
  new MSG_LOCAL_ARENA.CS_ARENA_INFO(),
  new CS_CampInfo(),
]
/** Members of a guild. */
const GUILD = 20

/** Some have played for months, most came a few days ago. */
function grow(role: Role, progress: number) {
  const level = 1 + Math.floor(400 * progress ** 3)
  trainDrone(role, level)
  for (const partner of partnersOf(role)) train(partner, level, Math.floor(level / 40))
  // Whoever has paid may chat.
  role.info.vexp = 1
  strengthen(role)
}

/** Whoever plays now is so far at least, and wins his first stages in a moment. */
const ADVANCED = 0.6

/**
 * A world of thousands who were there before. Everybody has a guild, a camp, and a place in both arenas. So many of them will
 * play.
 */
async function populate(folder: string, players: number) {
  setTables(openTables(readFileSync('build/data/tables.txt')))
  const memory = memoryStore()
  const server = new GameServer({ store: memory })
  const { protocol } = server
  const pids = Array.from({ length: ROLES }, (_, i) => {
    const { dat } = JSON.parse(server.http(new URL(`http://game/login?uid=${VISITOR}${i}`))!)
    const line = server.connect({ send() {}, close() {} })
    line.receive(protocol.serialize(new CS_Login(dat.id, dat.uid)))
    line.receive(protocol.serialize(new CS_CreateRole(0, dat.uid)))
    const [{ pid }] = server.present
    line.closed()
    const least = i < players ? ADVANCED : 0
    server.turn(() => grow(server.role(pid)!, least + (1 - least) * server.random()))
    return pid
  })
  for (let i = 0; i < ROLES; i += GUILD) {
    server.turn(() => {
      const [leader, ...members] = pids.slice(i, i + GUILD).map(pid => server.role(pid)!)
      const guild = found(server, leader, { legion_name: `Crowd${i}`, notice: '', logo: 0, bg: 0 })
      for (const member of members) joinGuild(member, guild)
      for (const { info } of [leader, ...members]) info.legion = guild.id
    })
  }
  for (const pid of pids) {
    for (const request of CONTESTS) server.turn(() => answer(server.role(pid)!, request))
  }
  const store = diskStore(folder)
  await store.write(new Map(memory.keys('').map(key => [key, memory.get(key)])))
  server.close()
  store.close()
}

const megabytes = (pid: number) =>
  Number(execFileSync('ps', ['-o', 'rss=', '-p', String(pid)], { encoding: 'utf8' })) / 1024

/** What players waited for in a minute. Times are milliseconds, `memory` the most megabytes that the server took. */
interface Minute {
  requests: number
  median: number
  /** 99 of 100 waited no longer. */
  most: number
  longest: number
  memory: number
}

/**
 * How long players wait for answers while so many of them ask for something every three seconds, minute by minute.
 * Midnight comes in the middle.
 */
export async function measureCrowd(players: number, minutes: number, told: (minute: Minute) => void) {
  const folder = mkdtempSync(join(tmpdir(), 'crowd-'))
  try {
    await populate(folder, players)
    const midnight = new Date().setHours(24, 0, 0, 0)
    const ahead = midnight - ARRIVAL - (minutes / 2) * MINUTE - Date.now()
    const server = await serve({ saves: folder, ahead })
    let memory = 0
    const watch = setInterval(() => {
      memory = Math.max(memory, megabytes(server.pid))
    }, 1000)
    const share = players / PROCESSES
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
        told({ requests: sorted.length, ...times, memory })
        memory = 0
      })
      return once(process, 'exit')
    })
    await Promise.all(visitors)
    clearInterval(watch)
    await server.stop()
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
}
