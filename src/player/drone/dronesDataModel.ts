import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { sdk } from '@/net/sdk'
import { type AttributeData, attributeOf } from '../attributes'
import { planBreak, planLevels } from '../levelPlan'
import * as MSG_DRONE from './messages'
import {
  batteryTimeLeft,
  droneAttributes,
  droneBreakAt,
  droneLevelCost,
  maxDroneLevel,
  nextDroneBreak,
} from './rules'

declare module '@/core/dataModel' {
  interface DataModels {
    Drone: DronesDataModel
  }
}

export enum DroneEvent {
  INIT = 1,
  LV_UP,
  LV_BREAK,
  /** A battery was used or lasts longer: its row. */
  BATTERY_TIME_UPDATE,
}

export interface DroneData {
  /** Also the level of the account. */
  lv: number
  /** Its look, a row of `avatar_stencil`. */
  ava: number
  /** 1 once the breakthrough due at this level is done. */
  break: number
  /** Breakthroughs done. */
  section: number
  batteryCid?: number
  /** How long the battery lasts, in ms. */
  batterryCD?: number
}

/** Levels that the badge waits for. */
const WORTH_A_BADGE = 10

/** The drone, whose level is the account's. */
export class DronesDataModel extends DataModel {
  static MAX_DRONE_LV = 0

  /** Screens keep this object; its fields change. */
  private readonly drone: DroneData = { lv: 0, ava: 9310000, break: 0, section: 0 }
  /** When the battery was used, in server ms. */
  private lastTime = 0

  override onInit() {
    this.hear(MSG_DRONE.MsgId_DroneInfo, this.DroneInfo)
    this.hear(MSG_DRONE.MsgId_DroneLvUp, this.DroneLvUp)
    this.hear(MSG_DRONE.MsgId_DroneBreakUp, this.DroneBreak)
    this.hear(MSG_DRONE.MsgId_OnBatteryUsed, this.onBatteryUsed)
    app.net.ask(new MSG_DRONE.CS_DRONE_INFO())
    DronesDataModel.MAX_DRONE_LV = maxDroneLevel()
  }

  GetDrone() {
    return this.drone
  }

  GetDroneLv() {
    return this.drone.lv
  }

  GetDroneSection() {
    return this.drone.section
  }

  // ---- battery

  GetBatteryRemainTime() {
    const now = app.serverData.GetTime()
    return batteryTimeLeft(this.drone.batterryCD ?? 0, this.lastTime, now)
  }

  UpdateBatterInfo(cid: number, duration: number, activeTime: number) {
    this.drone.batteryCid = cid
    this.drone.batterryCD = duration
    this.lastTime = activeTime
    if (duration > 0) this.emit(DroneEvent.BATTERY_TIME_UPDATE, cid)
  }

  // ---- growth

  GetLvBreakConfigByLv(level: number) {
    return droneBreakAt(level)
  }

  GetNextLvBreakConfig() {
    return nextDroneBreak(this.drone.lv)
  }

  /** The breakthrough that is due, or the largest step of levels that the player can pay. */
  GetNextCanLevelUp() {
    const { lv } = this.drone
    const due = this.drone.break ? null : droneBreakAt(lv)
    if (due) return planBreak(due, item => app.datamodel.Get('Bag').GetGoodsNum(item))
    const cash = app.datamodel.Get('Player').playerData.mny
    return planLevels(droneLevelCost, lv, DronesDataModel.MAX_DRONE_LV, nextDroneBreak(lv), cash)
  }

  /** Is there a breakthrough or a good many levels to be had? */
  IsDroneCanLvUpTenOrBreakUp() {
    if (!this.drone.lv) return false
    const plan = this.GetNextCanLevelUp()
    if (plan.isNeedBreakLv) return plan.IsItemEnough
    return plan.IsMoneyEnough && plan.NextUpLevel! - this.drone.lv >= WORTH_A_BADGE
  }

  GetPlayerLvAttributeData(level: number) {
    return droneAttributes(level)
  }

  GetAttVal(key: number, list: AttributeData[]) {
    return attributeOf(list, key)
  }

  /** What each attribute of the new list has gained. */
  GetAttributeDiff(oldList: AttributeData[], newList: AttributeData[]): AttributeData[] {
    return newList.map(({ key, val }) => ({ key, val: val - attributeOf(oldList, key) }))
  }

  // ---- replies

  private DroneInfo(reply: MSG_DRONE.SC_DRONE_INFO) {
    const { lv, _break, section, uav_battery: battery } = reply
    Object.assign(this.drone, { lv, break: _break, section, batteryCid: undefined, batterryCD: undefined })
    if (battery) this.UpdateBatterInfo(battery.cid, battery.t, battery.active_time)
    this.emit(DroneEvent.INIT)
    sdk.UpdateRoleInfo('level', lv)
  }

  private DroneLvUp(reply: MSG_DRONE.SC_DRONE_LVUP) {
    this.drone.lv = reply.lv
    this.drone.break = 0
    this.emit(DroneEvent.LV_UP)
    sdk.UpdateRoleInfo('level', reply.lv)
  }

  private DroneBreak(reply: MSG_DRONE.SC_DRONE_BREAKUP) {
    this.drone.break = 1
    this.drone.section = reply.section
    this.emit(DroneEvent.LV_BREAK)
  }

  private onBatteryUsed(reply: MSG_DRONE.SC_ON_BATTERERY_USED) {
    this.UpdateBatterInfo(reply.cid, reply.t, reply.active_time)
  }
}
