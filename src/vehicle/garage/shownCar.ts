import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { BagDataType } from '@/player/bag/goods'
import type { VehicleData } from '../vehicleData'

/** The car on the lift. */
export interface ShownCar {
  config: TableRecord<'car'>
  /** None for a car that the player doesn't own. */
  data: VehicleData | null
}

/** One of all cars there are, by its place in the table. */
export function carAt(index: number): ShownCar {
  const config = tables.car.getDataList()[index]
  const data = app.datamodel.Get('Bag').GetGoodDataByCid<VehicleData>(config.id, BagDataType.BT_VEHICLE)
  return { config, data }
}

/** The grade of the chip in a slot, 1 for none: looks up to it are open. */
export function chipQuality({ data }: ShownCar, slot: number) {
  const vehicle = app.datamodel.Get('BaseVehicle')
  const held = data && vehicle.GetFirmwareByPos(data, slot)
  const chip = held && vehicle.GetFirmware(held.id)
  return chip ? tables.firmware.get(chip.cid)!.quality : 1
}
