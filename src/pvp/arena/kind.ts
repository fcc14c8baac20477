/*
 * Describes the two arenas as two objects of the same shape, so that halls, panels and cells can
 * work without knowing which one they serve. Requests are built anew at each call, and state is
 * read from the data models at the moment of asking, so nothing here grows stale. `hasFight` joins
 * both sources: free fights from the arena's model and tickets from the player data.
 */
import * as goods from '@/config/goods'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { EventId } from '@/engine/events'
import type { Id, SC_Base } from '@/net/messages'
import { playerEvent } from '@/player/playerEvents'
import * as MSG_LOCAL_ARENA from '../localArena/messages'
import { ARENA_GROUP } from './arenaDataModel'
import type { ArenaBattle, ArenaLog, ArenaPlayer, ArenaPlayers, ArenaStatistics } from './arenaPlayer'
import * as MSG_ARENA from './messages'

/**
 * `Reply` ties a request to the type of its answer, so callers of `app.net.ask` get typed fields
 * without casts.
 */
type Ask<Reply> = { mi: Id<Reply> }
/**
 * The fields that the prize tables of both arenas have in common; `prizes` may return rows of
 * either.
 */
type Prize = Pick<TableRecord<'local_arena_prize'>, 'id' | 'start' | 'over' | 'boxShow'>

/** What differs between the arena across servers and that of the player's own. */
export interface ArenaKind {
  /** Where its fights take place. */
  place: 'pool' | 'boardwalk'
  /**
   * `item` names the ticket in the currency table, `goods` is handed to the purchase box, `field`
   * holds the count in the player data, and `event` makes the hall show that count again. All four
   * must belong to the same ticket.
   */
  ticket: {
    item: number
    goods: number
    field: 'arena_times' | 'local_arena_times'
    event: EventId<[number]>
  }
  info: () => Ask<SC_Base>
  fight: (pid: number) => Ask<ArenaBattle>
  refresh: () => Ask<ArenaPlayers>
  log: () => Ask<ArenaLog>
  statistics: (record: number) => Ask<ArenaStatistics>
  ranking: () => Ask<ArenaPlayers & { me: ArenaPlayer | null }>
  /**
   * Null or undefined when there is no standing to tell; callers put a placeholder or rank 0 in
   * its place.
   */
  me: () => ArenaPlayer | null | undefined
  /** The player's group, 0 for none. The own server is one. */
  group: () => number
  freeFights: () => number
  /** Do fights count now? */
  isOpen: () => boolean
  /**
   * This and `seasonEnd` are compared with `GetServerTime`, so they must be moments on the same
   * clock and in the same unit, not durations.
   */
  dayEnd: () => number
  seasonEnd: () => number
  prizes: (period: ArenaPeriod, group: number) => Prize[]
}

/** `timeType` of a prize. */
export enum ArenaPeriod {
  ART_DAILY = 1,
  ART_SEASON = 2,
}

/** Is there a free fight, or a ticket? */
export const hasFight = ({ freeFights, ticket }: ArenaKind) =>
  freeFights() > 0 || app.datamodel.Get('Player').playerData[ticket.field] > 0

/**
 * A function and not a constant, so the model is looked up when needed and not while the modules
 * load.
 */
const cross = () => app.datamodel.Get('Arena')
const local = () => app.datamodel.Get('ArenaLocal')

export const crossServer: ArenaKind = {
  place: 'pool',
  ticket: {
    item: goods.arenaTicket,
    goods: 1300407,
    field: 'arena_times',
    event: playerEvent.ARENA_TIMES_UPDATE,
  },
  info: () => new MSG_ARENA.CS_ARENA_INFO(),
  fight: pid => new MSG_ARENA.CS_BATTLE(pid),
  refresh: () => new MSG_ARENA.CS_REFRESH_CHANLLENGE_LIST(),
  log: () => new MSG_ARENA.CS_BATTLE_Log(),
  statistics: record => new MSG_ARENA.CS_BATTLE_STATISTICS(record),
  ranking: () => new MSG_ARENA.CS_ARENA_RANKING(),
  me: () => cross().GroupInfo?.me,
  // Gives 0 as long as there is no `GroupInfo`, which the prize panel takes as having no group.
  group: () => cross().GroupInfo?.section ?? 0,
  freeFights: () => cross().FightFreeTime,
  isOpen: () => cross().IsCrossServerArenaTodayInTimeRange(),
  dayEnd: () => cross().TodayRewardCD,
  seasonEnd: () => cross().SeasonCD,
  // A prize must fit both the period and the group.
  prizes: (period, group) =>
    tables.arena_prize
      .getDataList()
      .filter(({ timeType, sectionType }) => timeType === period && sectionType === group),
}

export const ownServer: ArenaKind = {
  place: 'boardwalk',
  ticket: {
    item: goods.localArenaTicket,
    goods: 1300411,
    field: 'local_arena_times',
    event: playerEvent.LOCAL_ARENA_TIMES_UPDATE,
  },
  info: () => new MSG_LOCAL_ARENA.CS_ARENA_INFO(),
  fight: pid => new MSG_LOCAL_ARENA.CS_LOCAL_ARENA_BATTLE(pid),
  refresh: () => new MSG_LOCAL_ARENA.CS_REFRESH_CHANLLENGE_LIST(),
  log: () => new MSG_LOCAL_ARENA.CS_LOCAL_BATTLE_LOG(),
  statistics: record => new MSG_LOCAL_ARENA.CS_BATTLE_STATISTICS(record),
  ranking: () => new MSG_LOCAL_ARENA.CS_RANKING(),
  me: () => local().MySelf,
  // A constant, so the prize panel opens on this group and treats it as the player's own.
  group: () => ARENA_GROUP.AG_FOOL_BIRD,
  freeFights: () => local().FreeChanllengeTime,
  isOpen: () => local().IsLocalArenaTodayInTimeRange(),
  dayEnd: () => local().TodayRewardCD,
  seasonEnd: () => local().FinishTime,
  // The group is ignored here, since this table is filtered by period alone.
  prizes: period => tables.local_arena_prize.getDataList().filter(({ timeType }) => timeType === period),
}
