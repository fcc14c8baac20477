/*
 * Offers the chips that sit in no car and asks the server to put the selected one into the slot
 * the screen was opened for. onOpen stores slot and car and fills the list, the selection handler
 * remembers the index, and the equip button looks the chip up by it. The bag is not changed here;
 * the screen closes once the request is sent.
 */
import { app, tables } from '@/core/app'
import { getSortValue } from '@/core/lists'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { BagDataType } from '@/player/bag/goods'
import { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { kit } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { CS_EQUIP_FIRMWARE } from '../messages'
import type { FirmwareData, VehicleData } from '../vehicleData'
import { FirmViewType } from './firmViewType'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.FirmwareBagView]: [slot: number, car: VehicleData]
  }
}

/** The free chips, of which one goes into a slot of a car. */
export class FirmwareBagView extends UIView {
  firmwareList!: List
  empty!: Node
  equipBtn!: LocalizationLable
  private pos = 0
  private carData!: VehicleData
  private chips: FirmwareData[] = []
  private lastSelectID = -1

  override onOpen(pos: number, car: VehicleData) {
    this.pos = pos
    this.carData = car
    const isTaken = !!app.datamodel.Get('BaseVehicle').GetFirmwareByPos(car, pos)
    this.equipBtn.SetLangId(isTaken ? 'Firmware.replace' : 'Firmware.equip')
    // filter makes a new array, so sorting does not reorder the bag's own data.
    this.chips = app.datamodel
      .Get('Bag')
      .GetBagDataByDataType<FirmwareData>(BagDataType.BT_FIRMWARE)
      .filter(({ car_id }) => !car_id)
      .sort(byQuality)
    const { firmwareList, chips } = this
    firmwareList.fill(GoodItem, chips, (cell, { cid }) => {
      cell.setStyle(ITEM_STYLE.NAME)
      cell.setItem(cid, 1, BagDataType.BT_FIRMWARE)
    })
    // Forgets the selection of an earlier opening. If 0 were left here, the first tap on chip 0
    // would count as a second one and open its details.
    this.lastSelectID = -1
    firmwareList.selectedId = -1
    if (chips.length) firmwareList.selectedId = 0
    firmwareList.scrollTo(0)
    this.empty.active = !chips.length
    this.equipBtn.node.parent!.getComponent(Sprite)!.image = kit(chips.length ? 'btn-green' : 'btn-grey')
  }

  /** A second tap tells about the chip. */
  onFirmwareListItemSelected(_: Node | null, index: number) {
    const { cid, id } = this.chips[index]
    if (index === this.lastSelectID)
      app.ui.Open('MsgBox', UIID.FirmwareInfoView, false, cid, id, FirmViewType.FT_VIEW)
    this.lastSelectID = index
  }

  onEquipBtnClicked() {
    // With nothing selected the index is -1, which finds no chip and leads to the tip.
    const chip = this.chips[this.lastSelectID]
    if (!chip) return tip('Firmware.BagSelectWarn')
    app.net.ask(new CS_EQUIP_FIRMWARE(this.carData.id, chip.id, this.pos))
    this.Close()
  }
}

/**
 * Needs a table row for the cid; a chip of an unknown kind would break the sorting.
 */
const qualityOf = ({ cid }: FirmwareData) => tables.firmware.get(cid)!.quality

const byQuality = (a: FirmwareData, b: FirmwareData) =>
  getSortValue([
    { a: qualityOf(a), b: qualityOf(b), p: 2000 },
    { a: a.cid, b: b.cid, p: 0 },
  ])
