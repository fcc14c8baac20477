import type { Id, SC_Base } from '@/net/messages'

export interface UavBattery {
  /** Row of `player_battery`. */
  cid: number
  /** How long it lasts, in ms. */
  t: number
  /** When it was used, in server ms. */
  active_time: number
}

export const MsgId_DroneInfo = 101033 as Id<SC_DRONE_INFO>
export class CS_DRONE_INFO {
  mi = MsgId_DroneInfo
}
export interface SC_DRONE_INFO extends SC_Base {
  lv: number
  /** 1 once the breakthrough due at this level is done. */
  _break: number
  section: number
  uav_battery?: UavBattery
}

export const MsgId_DroneLvUp = 101035 as Id<SC_DRONE_LVUP>
export class CS_DRONE_LVUP {
  mi = MsgId_DroneLvUp
  constructor(
    /** Levels to gain. */
    public lv: number,
  ) {}
}
export interface SC_DRONE_LVUP extends SC_Base {
  /** The new level. */
  lv: number
}

export const MsgId_DroneBreakUp = 101037 as Id<SC_DRONE_BREAKUP>
export class CS_DRONE_BREAKUP {
  mi = MsgId_DroneBreakUp
}
export interface SC_DRONE_BREAKUP extends SC_Base {
  section: number
}

/** A battery was used. */
export const MsgId_OnBatteryUsed = 102016 as Id<SC_ON_BATTERERY_USED>
export interface SC_ON_BATTERERY_USED extends SC_Base, UavBattery {}
