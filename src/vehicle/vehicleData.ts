import type { BagRecord } from '@/player/bag/goods'

/** Assist skills in use at once. */
export const MAX_ARRANGE_SKILL_COUNT = 4
export const ASSIST_SLOTS = Array.from({ length: MAX_ARRANGE_SKILL_COUNT }, (_, i) => i + 1)

/**
 * What the skills of all chips raise Toughness by, at most, in hundredths of a percent. Other things keep off nearly
 * half of all damage already.
 */
export const MOST_CHIP_TOUGHNESS = 1500

/** A skill of a chip. */
export interface FirmwareSkill {
  quality: number
  cid: number
}

/** A chip in the bag. */
export interface FirmwareData extends BagRecord {
  id: number
  /** The car that holds it, 0 for none. */
  car_id: number
  /** 1 for a chip that is never composed. */
  lock: number
  info: FirmwareSkill[]
}

/** A chip in a slot of a car. */
export interface Firmware {
  id: number
  /** Slot, from 1. */
  pos: number
  /** Look of the slot, 1 to 7. */
  quality: number
}

/** An owned car. */
export interface VehicleData extends BagRecord {
  id: number
  /** Its chips in no fixed order; absent while it never had one. */
  info?: Firmware[]
}

/** An owned assist skill. */
export interface VehicleSkill {
  group: number
  lv: number
}

/** An assist skill in its slot, 1 to 4; in replies -1 takes it out. */
export interface ArrangeSkill {
  group: number
  pos: number
}
