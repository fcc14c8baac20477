import type { BattleData } from '@/battle/battleResult'
import { ConfigUtil } from '@/config/config'
import type { ArenaPlayer, ArenaRecord } from '@/pvp/arena/arenaPlayer'
import { battle } from '../battle/battle'
import { squadOf } from '../battle/sides'
import { Deed, everyDay } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { fightRecords } from './fightRecords'
import { leagueOf, opponents, rankIn, scoreIn, settleFight } from './league'
import { season } from './season'

/** What differs between the two arenas. */
export interface Arena {
  name: string
  /** The league that a player fights in. */
  league: (role: Role) => string
  /** Most players of his league. */
  most?: (role: Role) => number
  /** Where somebody who is missing comes from. */
  server: (role: Role) => number
  ticket: 'arena_times' | 'local_arena_times'
  /** Constant with the free fights of a day. */
  freeFights: number
  /** What a won fight pays. */
  drop: number
}

interface State {
  /** Fights of today. */
  fought: number
  offered: number[]
  log: Omit<ArenaRecord, 'pvo'>[]
  others: Record<number, number>
}

const states = part('contests', () => ({}) as Record<string, State>)
export function stateOf(role: Role, { name }: Arena) {
  const all = states(role)
  all[name] ??= { fought: 0, offered: [], log: [], others: {} }
  return all[name]
}
everyDay(role => {
  for (const state of Object.values(states(role))) state.fought = 0
})

/** How others see a player in a league, by default his own. */
export function arenaPlayer(role: Role, arena: Arena, leagueName = arena.league(role)): ArenaPlayer {
  const { pid, info, record, server } = role
  const { lv, ff, name, head_pic } = info
  const league = leagueOf(server, leagueName)
  return {
    ...{ idx: rankIn(league, pid), pid, lv, ff, name },
    ...{ sid: record.sid, score: scoreIn(league, pid), head_pic },
  }
}

/** The same ones until a fight or a refresh. */
export function offer(role: Role, arena: Arena, isFresh = false) {
  const state = stateOf(role, arena)
  if (isFresh || !state.offered.length) {
    state.offered = opponents(role, arena.league(role), () => arena.server(role), arena.most?.(role))
  }
  return state.offered.flatMap(pid => {
    const other = role.server.role(pid)
    return other ? arenaPlayer(other, arena, arena.league(role)) : []
  })
}

/** Everybody of a player's league, best first. */
export const ranking = (role: Role, arena: Arena, most = 100) =>
  leagueOf(role.server, arena.league(role))
    .players.slice(0, most)
    .flatMap(({ pid }) => {
      const player = role.server.role(pid)
      return player ? arenaPlayer(player, arena, arena.league(role)) : []
    })

// ---- fights

const MOST_ENTRIES = 50
const records = fightRecords<Pick<BattleData, 'cs' | 'statistics'> & { rc: number }>('arenaFight')

function remember(role: Role, arena: Arena, entry: State['log'][number], other: Role) {
  const state = stateOf(role, arena)
  state.log.push(entry)
  state.others[entry.rec_id] = other.pid
  if (state.log.length <= MOST_ENTRIES) return
  const { rec_id } = state.log.shift()!
  delete state.others[rec_id]
  records.forget(role.server, rec_id)
}

function payFight(role: Role, { ticket, freeFights }: Arena, state: State) {
  const [free] = ConfigUtil.get_discrete_data_to_numbers(freeFights)
  if (state.fought >= free) {
    if (role.info[ticket] < 1) refuse(Code.NoArenaTickets)
    role.info[ticket]--
  }
  state.fought++
}

/** Attacks one of those who were offered. */
export function attack(role: Role, arena: Arena, pid: number) {
  const { server } = role
  const { start_time, today_reward_time } = season(server.now)
  if (server.now < start_time || server.now >= today_reward_time) refuse(Code.NotNow)
  const state = stateOf(role, arena)
  const other = (state.offered.includes(pid) && server.role(pid)) || refuse(Code.BadChoice)
  const squad = squadOf(role)
  payFight(role, arena, state)
  const { result, isWon } = battle(squad, squadOf(other), server.random)
  const league = leagueOf(server, arena.league(role))
  const [gain, loss] = settleFight(league, role.pid, pid, isWon)
  const rec_id = server.newId()
  const { cs, statistics } = result.bd
  const isRealOther = !!other.record.uid
  records.keep(server, rec_id, { cs, statistics, rc: result.rc }, isRealOther ? 2 : 1)
  remember(role, arena, { rec_id, typ: 1, score: gain }, other)
  if (isRealOther) remember(other, arena, { rec_id, typ: 2, score: loss }, role)
  state.offered = []
  role.did(Deed.FightInArena)
  const board = (one: Role, score: number) => {
    const { name, head_pic } = one.info
    return { pid: one.pid, name, score, head_pic }
  }
  return {
    bd: result,
    board_info: [board(role, gain), board(other, loss)],
    drop: isWon ? role.giveDrop(arena.drop) : [],
  }
}

export function logOf(role: Role, arena: Arena): ArenaRecord[] {
  const { log, others } = stateOf(role, arena)
  return log.flatMap(entry => {
    const other = role.server.role(others[entry.rec_id])
    if (!other) return []
    const { name, head_pic } = other.info
    return { ...entry, pvo: { pid: other.pid, head_pic, name } }
  })
}

/** Only fights of the player's own log. */
export function statisticsOf(role: Role, arena: Arena, id: number) {
  const isOwn = stateOf(role, arena).log.some(({ rec_id }) => rec_id === id)
  const { rc, cs, statistics } = (isOwn && records.find(role.server, id)) || refuse(Code.BadChoice)
  return { rc, cs, statistics }
}
