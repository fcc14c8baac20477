/** Events of the vehicle model. */
export const vehicleEvent = {
  VE_LEVEL_UP: 1,
  /** Another car is in use. */
  VE_USE: 2,
  /** A chip went into an empty slot. */
  VE_EQUIP_FIRMWARE: 3,
  /** A chip took the place of another one. */
  VE_REPLACE_FIRMWARE: 4,
  /** The slot that is empty now. */
  VE_REMOVE_FIRMWARE: 5,
  VE_COMPOSE_FIRMWARE: 6,
  VE_ONE_KEY_COMPOSE_FIRMWARE: 7,
  /** The new lock. */
  VE_LOCK_CHANGE: 8,
  /** The server changed a slot. */
  VE_UPDATE_FIRMWARE: 9,
  /** The player chose skills in the skill box, which sends this itself: the list. */
  VE_SELECT_SKILL: 10,
  VE_UPDATA_SELF_SKILL_SELECT: 11,
  VE_FIRMWARE_SKILL_DEBUG: 12,
  /** An assist skill is new: its group. */
  VE_SKILL_ACTIVED: 13,
  /** The assist skill. */
  VE_SKILL_LVUP: 14,
  /** An assist skill left its slot: its group. */
  VE_SKILL_REMOVE: 15,
  /** Assist skills took their slots. */
  VE_SKILL_EQUIPED: 16,
} as const
