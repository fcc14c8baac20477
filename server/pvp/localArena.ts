/*
 * Runs the arena in which roles with the same `sid` fight each other, and answers its messages.
 * One `arena` object goes into every call of the contest, which thereby finds the league of the
 * role. Handlers that show rivals or ranks, or begin a fight, call `enter` first; the log and the
 * statistics only look back and do without.
 */
import { tables } from '@/core/app'
import * as MSG_LOCAL_ARENA from '@/pvp/localArena/messages'
import { on } from '../game/handlers'
import { servers } from '../net/accounts'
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
import { addLeague } from './league'
import { season } from './season'

const arena: Arena = {
  name: 'local',
  // Must be spelled as in `addLeague` below: a role with `sid` 3 belongs to `local3`.
  league: role => `local${role.record.sid}`,
  server: role => role.record.sid,
  ticket: 'local_arena_times',
  freeFights: 9000740,
  drop: 8140121,
}
awaitRivals(arena)

for (const { id } of servers) {
  addLeague(`local${id}`, {
    isMember: ({ record }) => record.sid === id,
    // A function, so the table is read when prizes are asked for, not while this module loads.
    prizes: () => tables.local_arena_prize.getDataList(),
    mails: { day: 9430102, season: 9430103 },
  })
}

on(MSG_LOCAL_ARENA.CS_ARENA_INFO, role => {
  enter(role, arena)
  const data = offer(role, arena)
  return { ...season(role.server.now), data, me: arenaPlayer(role, arena), free: stateOf(role, arena).fought }
})

on(MSG_LOCAL_ARENA.CS_CHANLLENGE_LIST, role => {
  enter(role, arena)
  return { data: offer(role, arena) }
})

on(MSG_LOCAL_ARENA.CS_REFRESH_CHANLLENGE_LIST, role => {
  enter(role, arena)
  return { data: offer(role, arena, true) }
})

on(MSG_LOCAL_ARENA.CS_LOCAL_ARENA_BATTLE, (role, { t_pid }) => {
  enter(role, arena)
  // `fought` is read after `attack` has run, so the reply shows the state that the fight left.
  return { ...attack(role, arena, t_pid), free: stateOf(role, arena).fought }
})

on(MSG_LOCAL_ARENA.CS_LOCAL_BATTLE_LOG, role => ({ data: logOf(role, arena) }))
on(MSG_LOCAL_ARENA.CS_BATTLE_STATISTICS, (role, { rec_id }) => statisticsOf(role, arena, rec_id))
on(MSG_LOCAL_ARENA.CS_RANKING, role => {
  enter(role, arena)
  return { data: ranking(role, arena), me: arenaPlayer(role, arena) }
})
