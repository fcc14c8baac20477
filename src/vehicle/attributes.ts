import { app, tables } from '@/core/app'
import { AMOUNT, type AttributeCfgData, bonuses, sumUp } from '@/gear/attributes'
import { BagDataType } from '@/player/bag/goods'
import type { FirmwareData } from './vehicleData'

/** What the level of the vehicles gives. */
function GetCarBaseAttribute(): AttributeCfgData[] {
  const { attribute, value, upattribute, upattValues } = tables.car_level.getDataList()[0]
  const levels = Math.max(0, app.datamodel.Get('BaseVehicle').Level - 1)
  const flat = (types: number[], values: number[]) =>
    bonuses(
      types,
      values,
      types.map(() => AMOUNT),
    )
  return [
    ...flat(attribute, value),
    ...flat(
      upattribute,
      upattValues.map(gain => gain * levels),
    ),
  ]
}

/** What a kind of chip gives. */
export function chipBonuses(cid: number) {
  const { attTypes, attValues, attValueTypes } = tables.firmware.get(cid)!
  return bonuses(attTypes, attValues, attValueTypes)
}

/** What level and chips give together. The chips of all cars count, not only of the one in use. */
export function GetAllVehicleAttibute(): AttributeCfgData[] {
  const chips = app.datamodel.Get('Bag').GetBagDataByDataType<FirmwareData>(BagDataType.BT_FIRMWARE)
  const fitted = chips.filter(({ car_id }) => car_id)
  const all = [...GetCarBaseAttribute(), ...fitted.flatMap(({ cid }) => chipBonuses(cid))]
  return sumUp(all).map(sum => ({ ...sum, attValue: Math.round(sum.attValue) }))
}
