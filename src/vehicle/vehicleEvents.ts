import type { EventId } from '@/engine/events'
import type { FirmwareSkill, VehicleSkill } from './vehicleData'

/** Events of the vehicle model. */
export const vehicleEvent = {
  VE_LEVEL_UP: 1 as EventId,
  /** Another car is in use. */
  VE_USE: 2 as EventId,
  /** A chip went into an empty slot. */
  VE_EQUIP_FIRMWARE: 3 as EventId,
  /** A chip took the place of another one. */
  VE_REPLACE_FIRMWARE: 4 as EventId,
  /** A slot is empty now. */
  VE_REMOVE_FIRMWARE: 5 as EventId<[pos: number]>,
  VE_COMPOSE_FIRMWARE: 6 as EventId,
  VE_ONE_KEY_COMPOSE_FIRMWARE: 7 as EventId,
  VE_LOCK_CHANGE: 8 as EventId<[lock: number]>,
  /** The server changed a slot. */
  VE_UPDATE_FIRMWARE: 9 as EventId,
  /** The player chose skills in the skill box, which sends this itself. */
  VE_SELECT_SKILL: 10 as EventId<[skills: FirmwareSkill[]]>,
  VE_UPDATA_SELF_SKILL_SELECT: 11 as EventId,
  VE_FIRMWARE_SKILL_DEBUG: 12 as EventId,
  /** An assist skill is new. */
  VE_SKILL_ACTIVED: 13 as EventId<[group: number]>,
  VE_SKILL_LVUP: 14 as EventId<[skill: VehicleSkill]>,
  /** An assist skill left its slot. */
  VE_SKILL_REMOVE: 15 as EventId<[group: number]>,
  /** Assist skills took their slots. */
  VE_SKILL_EQUIPED: 16 as EventId,
}
