import { tables } from '@/core/app'
import { addDays, HOUR } from '@/core/dates'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { MAX_FORMATION_SLOT } from '@/partner/partnerData'
import { maxStar } from '@/partner/rules'
import { maxDroneLevel } from '@/player/drone/rules'
import { train, trainDrone } from '../computerPlayers/train'
import { kindOf } from '../game/bag'
import { on } from '../game/handlers'
import { Code, checkCount, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { partnersOf } from '../partner/partners'
import { strengthen } from '../partner/strength'
import { setLevel } from '../player/drone'
import { offline } from '../player/idle/offline'
import { profit } from '../player/idle/profit'
import { advance, mainLine } from '../player/mainLine'
import { purchase } from '../shop/pay/purchases'

type Command = (role: Role, ...parameters: string[]) => void
const commands = new Map<string, Command>()

/** A developer command. They run in development mode only. */
export const command = (word: string, run: Command) => {
  commands.set(word, run)
}

on(CS_GM_COMMAND, (role, { gm }) => {
  if (!role.server.isDevelopment || !Array.isArray(gm)) refuse(Code.NotNow)
  const [word, ...parameters] = gm.map(String)
  const run = commands.get(word) ?? refuse(Code.NotNow)
  run(role, ...parameters)
})

const echoes = new Map<string, (role: Role, amount: number) => void>()

/** A field of the role that only repeats what a feature keeps: `setProp` has to change it there. */
export const echo = (field: string, change: (role: Role, amount: number) => void) => {
  echoes.set(field, change)
}

command('setProp', (role, field, value, kind, id) => {
  if (field === 'depo') return purchase(role, Number(value), Number(kind), Number(id))
  const info = role.info as unknown as Record<string, unknown>
  const amount = Number(value)
  const change = echoes.get(field)
  if (change) return change(role, checkCount(amount))
  if (field === 'pid' || typeof info[field] !== 'number' || !Number.isSafeInteger(amount)) refuse(Code.NotNow)
  if (field === 'lv') setLevel(role, Math.min(checkCount(amount), maxDroneLevel()))
  else info[field] = amount
})

/** Some goods are made one by one: a slip of the finger must not keep the server busy for ever. */
const MOST_ITEMS = 100_000

command('addItem', (role, item, count) => {
  const cid = Number(item)
  const typ = kindOf(cid) ?? refuse(Code.NoSuchItem)
  role.give([{ key: cid, val: checkCount(Number(count), MOST_ITEMS), typ }])
})

command('dup', (role, stage) => {
  if (!tables.main_dup.getDataMap().has(Number(stage))) refuse(Code.NotNow)
  advance(role, Number(stage) - mainLine(role).dup)
})

/** Everybody at his best; without `all` only a squad of five. */
const best = (role: Role, all: boolean) => {
  trainDrone(role, maxDroneLevel())
  const missing = tables.pet.getDataList().filter(({ id }) => !role.bag.count(id))
  for (const { id } of missing.slice(all ? 0 : -MAX_FORMATION_SLOT)) role.bag.add(id, 1)
  for (const partner of partnersOf(role)) train(partner, maxDroneLevel(), maxStar(partner.quality))
  strengthen(role)
}
command('superMan', role => best(role, false))
command('superMan2', role => best(role, true))

/** As if server and role were so many days old: other activities run. */
command('setAge', (role, days) => {
  const { server, info } = role
  const age = checkCount(Number(days), 10_000)
  server.world.opened = addDays(server.now, -age)
  Object.assign(info, { ct: server.world.opened, day: age + 1 })
  role.push(MsgID_ZeroUpdate, {})
})

command('setOffline', (role, hours) => {
  const time = checkCount(Number(hours)) * HOUR
  offline(role).time += time
  profit(role).t -= time
})

/** Shows the popup of a rise, which the next real change corrects. */
command('popFF', role => {
  role.info.ff += 1000
})
