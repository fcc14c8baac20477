import { app } from '@/core/app'
import { BagDataType } from '@/player/bag/goods'
import { GetNextComposeCid, isSpare, materialFor } from './rules'
import type { FirmwareData } from './vehicleData'

const spareChips = () =>
  app.datamodel.Get('Bag').GetBagDataByDataType<FirmwareData>(BagDataType.BT_FIRMWARE).filter(isSpare)

/** Chips of a kind that may be combined with one of them. */
export const GetAllCanComposeFirmwares = (cid: number, source: number) =>
  spareChips().filter(chip => chip.cid === cid && chip.id !== source)

/** What the player's spare chips make of one in a car: the next kind, or nothing. */
export const GetAutoComposeFirmwares = (cid: number) =>
  materialFor(cid, spareChips()) ? [GetNextComposeCid(cid)] : []
