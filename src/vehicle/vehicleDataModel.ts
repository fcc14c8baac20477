import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import { BagDataType } from '@/player/bag/goods'
import { hearAssistSkills } from './assistReplies'
import { hearFirmware } from './firmwareReplies'
import * as MSG_VEHICLE from './messages'
import { assistSkill, MAX_COMPOSE_SIZE } from './rules'
import {
  type ArrangeSkill,
  ASSIST_SLOTS,
  type FirmwareData,
  MAX_ARRANGE_SKILL_COUNT,
  type VehicleData,
  type VehicleSkill,
} from './vehicleData'
import { vehicleEvent } from './vehicleEvents'

declare module '@/core/dataModel' {
  interface DataModels {
    BaseVehicle: VehicleDataModel
  }
}

/** The player's cars with their chips, whose records the bag holds, and the assist skills that all cars share. */
export class VehicleDataModel extends DataModel {
  static readonly event = vehicleEvent
  /** Chips that one composition takes. */
  static readonly MAX_COMPOSE_SIZE = MAX_COMPOSE_SIZE
  static readonly MAX_ARRANGE_SKILL_COUNT = MAX_ARRANGE_SKILL_COUNT
  static MAX_VEHICLE_LEVEL = 0
  static MAX_VEHICLE_NUM = 0

  /** Owned assist skills. */
  skillInfo: VehicleSkill[] = []
  /** Those that have a slot. */
  arrangeSkills: ArrangeSkill[] = []
  /** How often skills were re-rolled, by kind of chip. */
  firmwareSkillDebugData = new Map<number, number>()
  private level = 0
  private useID = 0

  override onInit() {
    VehicleDataModel.MAX_VEHICLE_LEVEL = tables.car_level_cost.last.id
    VehicleDataModel.MAX_VEHICLE_NUM = tables.car.getDataList().length
    this.hear(MSG_VEHICLE.msgID_VehicleInfo, this.ON_SC_VehicleInfo)
    this.hear(MSG_VEHICLE.msgID_VehicleLvUp, this.ON_SC_VehicleLvUp)
    this.hear(MSG_VEHICLE.msgID_VehicleUse, this.ON_SC_VehicleUse)
    hearFirmware(this)
    hearAssistSkills(this)
    app.net.ask(new MSG_VEHICLE.CS_VEHICLE_INFO())
    app.net.ask(new MSG_VEHICLE.CS_FIRMWARE_SKILL_DEBUG_INFO())
  }

  // ---- cars

  /** One level for all cars. */
  get Level() {
    return this.level
  }

  /** Item id of the car in use, 0 for none. */
  get usingID() {
    return this.useID
  }

  GetCar(id: number) {
    return app.datamodel.Get('Bag').GetGoodDataByID<VehicleData>(id, BagDataType.BT_VEHICLE)
  }

  /** The car in use. */
  GetEquipCar() {
    return this.useID ? this.GetCar(this.useID) : null
  }

  /** Skills of the car's chips, then the assist skills. */
  GetCarSkills(carId: number, unique = true) {
    const skills = this.GetCarEquipedFirmwares(carId)
      .flatMap(chip => this.GetFirmwareSkills(chip, unique) ?? [])
      .map(({ cid }) => cid)
    return [...(unique ? new Set(skills) : skills), ...this.GetArrageSkill()]
  }

  // ---- chips

  GetFirmware(id: number) {
    return app.datamodel.Get('Bag').GetGoodDataByID<FirmwareData>(id, BagDataType.BT_FIRMWARE)
  }

  GetFirmwareByPos({ info }: VehicleData, pos: number) {
    return info?.find(slot => slot.pos === pos) ?? null
  }

  GetFirmWareByID({ info }: VehicleData, firmwareId: number) {
    return info?.find(({ id }) => id === firmwareId) ?? null
  }

  GetCarEquipedFirmwares(carId: number) {
    return (this.GetCar(carId)?.info ?? []).flatMap(({ id }) => {
      const chip = this.GetFirmware(id)
      if (!chip) logger.error(format('not find firmware in bag with ID:{0}', id))
      return chip ?? []
    })
  }

  /** A chip may hold a skill twice; `unique` gives it once. */
  GetFirmwareSkills(firmware: number | FirmwareData, unique = true) {
    const chip = typeof firmware === 'number' ? this.GetFirmware(firmware) : firmware
    if (!chip) return null
    const { info } = chip
    return unique ? info.filter(({ cid }, i) => info.findIndex(skill => skill.cid === cid) === i) : info
  }

  /** Re-rolls of a kind of chip so far. */
  GetFirmwareDebugTimes(cid: number) {
    return this.firmwareSkillDebugData.get(cid) ?? 0
  }

  // ---- assist skills

  GetActiveSkillInBag(group: number) {
    return this.skillInfo.find(skill => skill.group === group) ?? null
  }

  GetArrangeSkillByGroup(group: number) {
    return this.arrangeSkills.find(skill => skill.group === group) ?? null
  }

  GetActiveSkillBySlot(slot: number) {
    const placed = this.arrangeSkills.find(({ pos }) => pos === slot)
    return placed ? this.GetActiveSkillInBag(placed.group) : null
  }

  /** Skill ids by slot. */
  GetArrageSkill() {
    return ASSIST_SLOTS.flatMap(slot => {
      const owned = this.GetActiveSkillBySlot(slot)
      return (owned && assistSkill(owned.group, owned.lv)?.skill) ?? []
    })
  }

  /** The first free slot, -1 when all are taken. */
  GetActiveSkillCanEquipSlotPos() {
    return ASSIST_SLOTS.find(slot => !this.arrangeSkills.some(({ pos }) => pos === slot)) ?? -1
  }

  // ---- replies

  private ON_SC_VehicleInfo({ use_car, lv, skill, info }: MSG_VEHICLE.SC_VEHICLE_INFO) {
    this.useID = use_car
    this.level = lv
    this.skillInfo = skill
    this.arrangeSkills = info
  }

  private ON_SC_VehicleLvUp({ lv }: MSG_VEHICLE.SC_VEHICLE_LVUP) {
    this.level = lv
    this.emit(vehicleEvent.VE_LEVEL_UP)
  }

  private ON_SC_VehicleUse({ car_id }: MSG_VEHICLE.SC_VEHICLE_USE) {
    this.useID = car_id
    this.emit(vehicleEvent.VE_USE)
  }
}
