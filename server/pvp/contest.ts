import type { BattleData } from '@/battle/battleResult'
import { ConfigUtil } from '@/config/config'
import { HOUR } from '@/core/dates'
import { Deed } from '@/player/task/deed'
import type { ArenaRecord } from '@/pvp/arena/arenaPlayer'
import { battle } from '../battle/battle'
import { squadOf } from '../battle/sides'
import { isComputer } from '../computerPlayers/presence'
import type { GameServer } from '../game/gameServer'
import { everyDay, onEnter, whenDue } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { entry, part, type Role } from '../game/role'
import { fightRecords } from './fightRecords'
import { belongs, join, leagueOf, ranked, settleFight, standing } from './league'
import { isRival, opponents } from './opponents'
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
  /** Who came into the world as his rival. Only these train when he has outgrown them. */
  made: number[]
  log: Omit<ArenaRecord, 'pvo'>[]
  others: Record<number, number>
  /** When a rival comes next. */
  visit?: number
}

const states = part('contests', () => ({}) as Record<string, State>)
export function stateOf(role: Role, { name }: Arena) {
  return entry(states(role), name, () => ({ fought: 0, offered: [], made: [], log: [], others: {} }))
}
everyDay(role => {
  for (const state of Object.values(states(role))) state.fought = 0
})

/** How others see a player in his league. */
export const arenaPlayer = (role: Role, arena: Arena) =>
  standing(role.server, leagueOf(role.server, arena.league(role)), role.pid)

/** Whoever looks at an arena takes part. */
export const enter = (role: Role, arena: Arena) =>
  join(role.server, leagueOf(role.server, arena.league(role)), role.pid, arena.most?.(role))

const rivalsOf = (role: Role, arena: Arena, known: number[] = []) =>
  opponents(role, arena, stateOf(role, arena).made, known)

/** The same ones until a fight or a refresh, as long as they are a match for him in his league. */
export function offer(role: Role, arena: Arena, isFresh = false) {
  const state = stateOf(role, arena)
  const league = leagueOf(role.server, arena.league(role))
  const known = isFresh ? [] : state.offered.filter(pid => isRival(role, pid) && belongs(league, pid))
  if (!known.length || known.length < state.offered.length) state.offered = rivalsOf(role, arena, known)
  return state.offered.map(pid => standing(role.server, league, pid))
}

/** Everybody of a player's league, best first. */
export const ranking = (role: Role, arena: Arena, most = 100) =>
  ranked(role.server, leagueOf(role.server, arena.league(role)), most)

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

const isOpen = ({ now }: GameServer) => {
  const { start_time, today_reward_time } = season(now)
  return now >= start_time && now < today_reward_time
}

/** Moves both in their league. Whoever really plays finds it in his log. */
function fight(role: Role, other: Role, arena: Arena, leagueName: string) {
  const { server } = role
  const { result, isWon } = battle(squadOf(role), squadOf(other), server.random)
  const [gain, loss] = settleFight(leagueOf(server, leagueName), role.pid, other.pid, isWon)
  const rec_id = server.newId()
  const { cs, statistics } = result.bd
  const readers = [role, other].filter(one => !isComputer(one))
  records.keep(server, rec_id, { cs, statistics, rc: result.rc }, readers.length)
  if (readers.includes(role)) remember(role, arena, { rec_id, typ: 1, score: gain }, other)
  if (readers.includes(other)) remember(other, arena, { rec_id, typ: 2, score: loss }, role)
  return { result, isWon, gain, loss }
}

/** Attacks one of those who were offered. */
export function attack(role: Role, arena: Arena, pid: number) {
  const { server } = role
  if (!isOpen(server)) refuse(Code.NotNow)
  const state = stateOf(role, arena)
  // Nobody sends his best partners away only while his rivals are chosen, and they may have trained since. Whoever is no match
  // any more is refused after this change, for the player is shown the new list.
  offer(role, arena)
  const other = (state.offered.includes(pid) && server.role(pid)) || refuse(Code.NoRival)
  payFight(role, arena, state)
  const { result, isWon, gain, loss } = fight(role, other, arena, arena.league(role))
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

/** A rival comes about so often, in ms. */
const PEACE = 6 * HOUR
/** Nobody finds more than so many visits when he returns. */
const MOST_VISITS = 3

/** Computer players come for whoever has fought in an arena, also while he is away. */
export function awaitRivals(arena: Arena) {
  const visit = (role: Role) => {
    const { server } = role
    if (!role.record.parts.contests) return
    const state = states(role)[arena.name]
    if (!state?.log.length) return
    const next = () => server.now + Math.round(PEACE * (0.5 + server.random()))
    state.visit = server.noted(state.visit ?? next(), 1.5 * PEACE)
    if (!isOpen(server)) return
    if (state.visit > server.now) return state.visit
    const visits = Math.min(MOST_VISITS, 1 + Math.floor((server.now - state.visit) / PEACE))
    state.visit = next()
    const rivals = rivalsOf(role, arena).filter(pid => server.faces.of(pid)!.isComputer)
    for (const pid of rivals.slice(0, visits)) fight(server.role(pid)!, role, arena, arena.league(role))
    return state.visit
  }
  whenDue(visit)
  onEnter(visit)
}

export function logOf(role: Role, arena: Arena): ArenaRecord[] {
  const { log, others } = stateOf(role, arena)
  return log.flatMap(entry => {
    const other = role.server.faces.of(others[entry.rec_id])
    if (!other) return []
    const { pid, head_pic, name } = other
    return { ...entry, pvo: { pid, head_pic, name } }
  })
}

/** Only fights of the player's own log. */
export function statisticsOf(role: Role, arena: Arena, id: number) {
  const isOwn = stateOf(role, arena).log.some(({ rec_id }) => rec_id === id)
  const { rc, cs, statistics } = (isOwn && records.find(role.server, id)) || refuse(Code.BadChoice)
  return { rc, cs, statistics }
}
