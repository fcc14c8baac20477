import type { EventId, EventTarget } from '@/engine/events'
import type { Fighter } from './fighter'
import type { Random } from './random'

export enum PlayerState {
  /** Skips its actions. */
  VERTIGO = 4,
  PROHIBIT_CURE = 8,
  PROHIBIT_WOUND = 16,
}

/** Bits of a unit's side. */
export enum TEAM_TYPE {
  LEFT = 1,
  RIGHT = 2,
  /** Added to its side for a vehicle. */
  MCV = 4,
}

/** Number of the round, from 1 in each wave. */
export const BATTLE_ROUND_START = 'battle_round_start'
export const BATTLE_ROUND_END = 'battle_round_end'

/** What a unit tells. */
export const unitEvent = {
  REFRESH_HP: 'refresh_player_hp' as EventId<[value: number, last: number]>,
  REFRESH_ANGER: 'refresh_player_anger' as EventId<[value: number, last: number]>,
  /** Before each skill of an action. */
  PLAYER_ATTACK: 'player_attack' as EventId,
  /** Who struck, none for a shot of the drone. */
  PLAYER_HURT: 'player_hurt' as EventId<[attacker: Fighter | null]>,
  PLAYER_DEATH: 'player_death' as EventId,
  KILL_TARGET: 'kill_target' as EventId<[target: Fighter]>,
}

/** The battle as its units see it. Fallen units stay in their team. */
export interface Arena {
  /** Tells of the rounds. */
  readonly events: EventTarget
  readonly random: Random
  readonly team1: ReadonlyMap<number, Fighter>
  readonly team2: ReadonlyMap<number, Fighter>
}
