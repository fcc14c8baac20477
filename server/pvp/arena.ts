/*
 * Runs an arena whose players are split by fighting force into groups, with one league per group.
 * The first request in a new season picks the group and stores it on the player; league name, size
 * and answers are then derived from it. The contest module does the fighting and ranking through
 * the arena object below, which it asks for these values by role. Handlers that show or change a
 * standing call enter first, while the two that read old fights go straight to the log.
 */
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import * as MSG_ARENA from '@/pvp/arena/messages'
import { on } from '../game/handlers'
import { everyDay } from '../game/moments'
import { part, type Role } from '../game/role'
import {
  type Arena,
  arenaPlayer,
  attack,
  awaitRivals,
  enter,
  logOf,
  offer,
  ranking,
  stateOf,
  statisticsOf,
} from './contest'
import { addLeague, hasRoom, leagueOf, leave } from './league'
import { season } from './season'

/** Fighting force from which on a player belongs to the next group. */
const GROUPS = [0, 100_000, 1_000_000, 10_000_000, 60_000_000]
const SECTIONS = GROUPS.map((_, i) => i + 1)
/**
 * The index found is one less than the section: 99_999 gives index 0 and so section 1, 100_000
 * gives section 2.
 */
const sectionFor = (ff: number) => GROUPS.findLastIndex(least => ff >= least) + 1
const FREE_REFRESHES = 3

const prizesOf = (section: number) =>
  tables.arena_prize.getDataList().filter(({ sectionType }) => sectionType === section)

/** A group holds for the season in which it was given. */
const contestant = part('arena', () => ({ section: 0, season: 0, refreshed: 0 }))
// Section and season are left alone, since they outlive the day.
everyDay(role => {
  contestant(role).refreshed = 0
})

const leagueFor = (section: number) => `cross${section}`
/**
 * Takes the last prize row of a section as its size limit, so the rows must stay in order and no
 * section may be without one.
 */
const mostIn = (section: number) => prizesOf(section).at(-1)!.over

/** The group of a player's strength, or the next one that has room. */
function assign(role: Role) {
  const { server, pid, info } = role
  const isOpen = (section: number) =>
    hasRoom(server, leagueOf(server, leagueFor(section)), mostIn(section), pid)
  // SECTIONS ascends, so the lowest open group at or above his strength wins. If none has room he
  // lands in the last one, full or not.
  const section = SECTIONS.find(one => one >= sectionFor(info.ff) && isOpen(one)) ?? SECTIONS.length
  // In older saves a rival may have taken him along to another one.
  for (const other of SECTIONS) if (other !== section) leave(leagueOf(server, leagueFor(other)), pid)
  return section
}

function sectionOf(role: Role) {
  const mine = contestant(role)
  const { t } = season(role.server.now)
  // The group is given lazily. As assign runs before anything is stored, an error in it leaves the
  // old season in place and the next request tries again.
  if (mine.season !== t) Object.assign(mine, { section: assign(role), season: t })
  return mine.section
}

const most = (role: Role) => mostIn(sectionOf(role))

const arena: Arena = {
  name: 'cross',
  // Asking for the league can itself assign a group and leave other leagues, because it passes
  // through sectionOf.
  league: role => leagueFor(sectionOf(role)),
  most,
  server: ({ server }) => 1 + Math.floor(server.random() * 3),
  ticket: 'arena_times',
  freeFights: 9000741,
  drop: 8140120,
}
awaitRivals(arena)

for (const section of SECTIONS) {
  addLeague(leagueFor(section), {
    isMember: ({ info }) => sectionFor(info.ff) === section,
    prizes: () => prizesOf(section),
    mails: { day: 9430100, season: 9430101 },
  })
}

on(MSG_ARENA.CS_ARENA_INFO, role => {
  enter(role, arena)
  offer(role, arena)
  const { refreshed } = contestant(role)
  // One counter feeds both numbers: after 5 refreshes free is 0 and num is 2, after 1 they are 2
  // and 0.
  return {
    ...season(role.server.now),
    stat: 1,
    section: sectionOf(role),
    data: ranking(role, arena, most(role)),
    me: arenaPlayer(role, arena),
    free: Math.max(0, FREE_REFRESHES - refreshed),
    num: Math.max(0, refreshed - FREE_REFRESHES),
    fight_free: stateOf(role, arena).fought,
  }
})

on(MSG_ARENA.CS_CHANLLENGE_LIST, role => {
  enter(role, arena)
  return { data: offer(role, arena) }
})

on(MSG_ARENA.CS_REFRESH_CHANLLENGE_LIST, role => {
  enter(role, arena)
  const mine = contestant(role)
  // The fourth refresh of a day finds refreshed at 3, so paid is 0 and the first price applies.
  // Beyond the end of the table the last price stays in force.
  const paid = mine.refreshed - FREE_REFRESHES
  const prices = tables.buy_arena_times_cost.getDataList()
  if (paid >= 0) role.bag.pay([goods.gold, prices[Math.min(paid, prices.length - 1)].cost[1]])
  // Counted after the payment, so a payment that throws uses up no refresh.
  mine.refreshed++
  return { data: offer(role, arena, true) }
})

on(MSG_ARENA.CS_BATTLE, (role, { t_pid }) => {
  enter(role, arena)
  return { ...attack(role, arena, t_pid), fight_free: stateOf(role, arena).fought }
})

on(MSG_ARENA.CS_BATTLE_Log, role => ({ data: logOf(role, arena) }))
on(MSG_ARENA.CS_BATTLE_STATISTICS, (role, { rec_id }) => statisticsOf(role, arena, rec_id))
on(MSG_ARENA.CS_ARENA_RANKING, role => {
  enter(role, arena)
  // No limit is passed to ranking here, unlike in the info answer.
  return { section: sectionOf(role), data: ranking(role, arena), me: arenaPlayer(role, arena) }
})
