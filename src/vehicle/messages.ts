import type { Drop, Id, SC_Base } from '@/net/messages'
import type { ArrangeSkill, Firmware, FirmwareSkill, VehicleSkill } from './vehicleData'

// ---- cars

export const msgID_VehicleInfo = 110001 as Id<SC_VEHICLE_INFO>
export class CS_VEHICLE_INFO {
  mi = msgID_VehicleInfo
}
export interface SC_VEHICLE_INFO extends SC_Base {
  /** Level of all cars. */
  lv: number
  /** The car in use, 0 for none. */
  use_car: number
  info: ArrangeSkill[]
  skill: VehicleSkill[]
}

export const msgID_VehicleLvUp = 110003 as Id<SC_VEHICLE_LVUP>
export class CS_VEHICLE_LVUP {
  mi = msgID_VehicleLvUp
  /** Levels to gain. */
  lv = 1
}
export interface SC_VEHICLE_LVUP extends SC_Base {
  /** The new level. */
  lv: number
}

export const msgID_VehicleUse = 110007 as Id<SC_VEHICLE_USE>
export class CS_VEHICLE_USE {
  mi = msgID_VehicleUse
  constructor(public car_id: number) {}
}
export interface SC_VEHICLE_USE extends SC_Base {
  car_id: number
}

/** Chooses the look of a slot with a chip. */
export const msgID_VehicleSetSkin = 110031 as Id<SC_VEHICLE_SET_SKIN>
export class CS_VEHICLE_SET_SKIN {
  mi = msgID_VehicleSetSkin
  constructor(
    public car_id: number,
    public pos: number,
    public qual: number,
  ) {}
}
export interface SC_VEHICLE_SET_SKIN extends SC_Base {
  car_id: number
  pos: number
  qual: number
}

// ---- chips

/** Puts a chip into a slot; one that is there comes out. */
export const msgID_EquipFirmware = 110005 as Id<SC_EQUIP_FIRMWARE>
export class CS_EQUIP_FIRMWARE {
  mi = msgID_EquipFirmware
  constructor(
    public car_id: number,
    public firmware_id: number,
    public pos: number,
  ) {}
}
export interface SC_EQUIP_FIRMWARE extends SC_Base {
  car_id: number
  firmware_id: number
  pos: number
}

export const msgID_FirmwareLockSwitch = 110009 as Id<SC_LOCK_SWITCH>
export class CS_LOCK_SWITCH {
  mi = msgID_FirmwareLockSwitch
  constructor(public firmware_id: number) {}
}
export interface SC_LOCK_SWITCH extends SC_Base {
  firmware_id: number
  lock: number
}

export const msgID_RemoveFirmware = 110011 as Id<SC_REMOVE_FIRMWARE>
export class CS_REMOVE_FIRMWARE {
  mi = msgID_RemoveFirmware
  constructor(public firmware_id: number) {}
}
export interface SC_REMOVE_FIRMWARE extends SC_Base {
  car_id: number
  firmware_id: number
}

/** Makes a better chip of several. */
export const msgID_FirmwareCompose = 110013 as Id<SC_COMPOSE_FIREWARE>
export class CS_COMPOSE_FIRMWARE {
  mi = msgID_FirmwareCompose
  constructor(
    /** The chips, the one to improve first. */
    public cost: number[],
    /** Skills to keep. */
    public skill: number[],
  ) {}
}
export interface SC_COMPOSE_FIREWARE extends SC_Base {
  drop: Drop[]
  firmware_id: number
}

/** A slot of a car changed. */
export const msgID_VehicleFirmareUpdate = 110014 as Id<SC_VEHICLE_FIRMWARE_UPDATE>
export interface SC_VEHICLE_FIRMWARE_UPDATE extends SC_Base {
  car_id: number
  info: Firmware
}

export const msgID_FirewareOneKeyCompose = 110015 as Id<SC_ONE_KEY_COMPOSE_FIRMWARE>
export class CS_ONE_KEY_COMPOSE_FIRMWARE {
  mi = msgID_FirewareOneKeyCompose
  constructor(public firmware_id: number) {}
}
export interface SC_ONE_KEY_COMPOSE_FIRMWARE extends SC_Base {
  drop: Drop[]
  firmware_id: number
}

// ---- skills of chips

/** Rolls a skill of a chip anew. */
export const msgID_VehicleFirmwareSkillDebug = 110017 as Id<SC_FIRMWARE_SKILL_DEBUG>
export class CS_FIRMWARE_SKILL_DEBUG {
  mi = msgID_VehicleFirmwareSkillDebug
  constructor(
    public firmware_id: number,
    public skill: number,
  ) {}
}
export interface SC_FIRMWARE_SKILL_DEBUG extends SC_Base {
  firmware_id: number
  /** New count of re-rolls of this kind of chip. */
  refine_times: number
  info: FirmwareSkill
  /** The skill that it replaces. */
  sk: number
}

export interface FirmwareRefine {
  cid: number
  refine_times: number
}

export const msgID_VehicleFirmwareSkillDebugInfo = 110019 as Id<SC_FIRMWARE_SKILL_DEBUG_INFO>
export class CS_FIRMWARE_SKILL_DEBUG_INFO {
  mi = msgID_VehicleFirmwareSkillDebugInfo
}
export interface SC_FIRMWARE_SKILL_DEBUG_INFO extends SC_Base {
  info: FirmwareRefine[]
}

/** Takes a skill of the player's choice after enough re-rolls. */
export const msgID_VehicleSkillSelfSelect = 110021 as Id<SC_FIRMWARE_SKILL_SELF_SELECT>
export class CS_FIRMWARE_SKILL_SELF_SELECT {
  mi = msgID_VehicleSkillSelfSelect
  constructor(
    public firmware_id: number,
    public skill: number,
    /** The skill that it replaces. */
    public sk: number,
  ) {}
}
export interface SC_FIRMWARE_SKILL_SELF_SELECT extends SC_Base {
  firmware_id: number
  skill: FirmwareSkill
  sk: number
  refine_times: number
}

// ---- assist skills

export const msgID_VehicleSkillActive = 110023 as Id<SC_VEHICLE_SKILLL_ACTIVE>
export class CS_VEHICLE_SKILL_ACTIVE {
  mi = msgID_VehicleSkillActive
  constructor(public group: number) {}
}
export interface SC_VEHICLE_SKILLL_ACTIVE extends SC_Base {
  group: number
}

export const msgID_VehicleSkillEquip = 110025 as Id<SC_VEHICLE_SKILL_EQUIP>
export class CS_VEHICLE_SKILL_EQUIP {
  mi = msgID_VehicleSkillEquip
  constructor(
    public group: number,
    public pos: number,
  ) {}
}
export interface SC_VEHICLE_SKILL_EQUIP extends SC_Base {
  /** Every skill that moved. */
  info: ArrangeSkill[]
}

export const msgID_VehicleSkillRemove = 110027 as Id<SC_VEHICLE_SKILL_REMOVE>
export class CS_VEHICLE_SKILL_REMOVE {
  mi = msgID_VehicleSkillRemove
  constructor(public group: number) {}
}
export interface SC_VEHICLE_SKILL_REMOVE extends SC_Base {
  group: number
}

export const msgID_VehicleSkillLvUp = 110029 as Id<SC_VEHICLE_SKILL_LV_UP>
export class CS_VEHICLE_SKILL_LV_UP {
  mi = msgID_VehicleSkillLvUp
  /** Levels to gain. */
  lv = 1
  constructor(public group: number) {}
}
export interface SC_VEHICLE_SKILL_LV_UP extends SC_Base {
  group: number
  /** The new level. */
  lv: number
}
