import type { EventId } from '@/engine/events'

/** What a battle tells on its node. */
export const BattleEvent = {
  /** 2 when every wave was won, 1 when the stage is lost. */
  RESULT: 'result' as EventId<[result: number]>,
  /** The formation or the vehicle's skills are others than those that fight. */
  UPDATE_LINEUP: 'update_lineup' as EventId,
  /** A wave is won. */
  BATTLE_GROUP_RESTULE: 'battle_group_restule' as EventId<[result: number]>,
  /** Whether the squad runs on, so that the ground should pass. */
  MARCH: 'march' as EventId<[isRunning: boolean]>,
}
