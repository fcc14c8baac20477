/*
 * Turns the state of cars, chips and assist skills into badge values. `keepVehicleBadges`
 * subscribes once to the server, the vehicle model, the story progress and the bag, and each
 * signal leads to one or more of three functions that work out their badges from scratch. Nothing
 * is remembered between runs, so a badge that no longer applies is set back to 0 by the same call
 * that would raise it.
 */
import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { RedDotConfig } from '@/ui/redDotConfig'
import { IsArrangeSlotUnlock, IsCarSkillCanActive, IsCarSkillCanLvUp } from './assists'
import { msgID_VehicleInfo } from './messages'
import { GetAutoComposeFirmwares } from './spareChips'
import { ASSIST_SLOTS, type FirmwareData } from './vehicleData'
import { VehicleDataModel } from './vehicleDataModel'
import { vehicleEvent } from './vehicleEvents'

const { BT_FIRMWARE, BT_GOODS, BT_VEHICLE } = BagDataType
const MAX_FIRMWARE_SLOT_SIZE = 4

/**
 * Takes any value: a count, a flag or null. Callers can pass a list's length or a chain of `&&` as
 * it is.
 */
const call = (path: string, calls: unknown) => app.reddot.setValue(path, calls ? 1 : 0)

/** Keeps the badges current that say what can be done in the garage. */
export function keepVehicleBadges() {
  const vehicle = app.datamodel.Get('BaseVehicle')
  const bag = app.datamodel.Get('Bag')
  app.net.hear(msgID_VehicleInfo, showAll)
  // `VE_SELECT_SKILL` is taken out, so it sets off no recount.
  const { VE_SELECT_SKILL, ...changes } = vehicleEvent
  for (const event of Object.values(changes)) vehicle.on(event, showAll)
  app.datamodel.Get('MainLine').on(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO, showAssists)
  bag.on(BagDataModel.event.INIT_BAG, showAll)
  bag.on(BagDataModel.event.REFRESH_ITEM, (kind: BagDataType, cids: Set<number>) => {
    if (kind === BT_VEHICLE) showCars()
    if (kind === BT_FIRMWARE) showChips()
    if (kind !== BT_GOODS) return
    if (cids.has(goods.vehiclePart)) showCars()
    // `upgradeCosts` holds kind, item and count, so index 1 is the item that a skill costs.
    if (tables.car_skill.getDataList().some(({ upgradeCosts }) => cids.has(upgradeCosts[1]))) showAssists()
  })
}

function showAll() {
  showCars()
  showChips()
  showAssists()
}

function showCars() {
  const vehicle = app.datamodel.Get('BaseVehicle')
  const bag = app.datamodel.Get('Bag')
  const car = vehicle.GetEquipCar()
  // Calls when cars are owned but none is in use.
  call(RedDotConfig.UseCar(), !car && bag.GetBagDataByDataType(BT_VEHICLE).length)
  const canGrow = car && vehicle.Level < VehicleDataModel.MAX_VEHICLE_LEVEL
  // The cost row is that of the current level. Without a car or at the top level the three names
  // stay undefined, and `canGrow` stops the check below before they are used.
  const [kind, item, count] = canGrow ? tables.car_level_cost.get(vehicle.Level)!.upgradeCosts : []
  call(RedDotConfig.CarLvUp(), canGrow && bag.GetGoodsNum(item, kind) >= count)
}

/** An empty slot calls for any chip, a filled one for a better chip. */
function showChips() {
  const vehicle = app.datamodel.Get('BaseVehicle')
  const car = vehicle.GetEquipCar()
  const slots = car ? tables.car.get(car.cid)!.holeSize : 0
  // Locked chips count here, as they may still be put into a car; `GetAutoComposeFirmwares` leaves
  // them out.
  const free = app.datamodel
    .Get('Bag')
    .GetBagDataByDataType<FirmwareData>(BT_FIRMWARE)
    .filter(({ car_id }) => !car_id)
  const quality = ({ cid }: FirmwareData) => tables.firmware.get(cid)!.quality
  // Runs through all four slots even for a car with two, or slots 3 and 4 would keep badges from a
  // bigger car.
  for (let slot = 1; slot <= MAX_FIRMWARE_SLOT_SIZE; slot++) {
    const held = car && vehicle.GetFirmwareByPos(car, slot)
    const chip = held && vehicle.GetFirmware(held.id)
    call(RedDotConfig.FirmwareSlot(slot), slot <= slots && !held && free.length)
    // A held chip of quality 3 calls for one of 4, but not for another of 3.
    call(RedDotConfig.FirmwareSlotReplace(slot), chip && free.some(other => quality(other) > quality(chip)))
    call(RedDotConfig.FirmwareSlotCompose(slot), chip && GetAutoComposeFirmwares(chip.cid).length)
  }
}

function showAssists() {
  const vehicle = app.datamodel.Get('BaseVehicle')
  for (const { group, level } of tables.car_skill.getDataList()) {
    // The table has a row per level; taking level 1 handles a group once.
    if (level === 1)
      call(RedDotConfig.AssistSkillBagGroup(group), IsCarSkillCanActive(group) || IsCarSkillCanLvUp(group))
  }
  // An empty slot calls only while some owned skill lies in no slot.
  const isOneIdle = vehicle.skillInfo.some(({ group }) => !vehicle.GetArrangeSkillByGroup(group))
  for (const slot of ASSIST_SLOTS) {
    const isFree = IsArrangeSlotUnlock(slot) && !vehicle.GetActiveSkillBySlot(slot)
    call(RedDotConfig.AssistSkillSlot(slot), isFree && isOneIdle)
  }
}
