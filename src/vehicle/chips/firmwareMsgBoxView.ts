/*
 * Shows which chips a one key composition would bring and sends the request when the player
 * confirms. The list is worked out from the kind of chip, while the request carries only the id of
 * the chip.
 */
import { app } from '@/core/app'
import { BagDataType } from '@/player/bag/goods'
import { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { RegClick } from '@/ui/utils/content'
import type { List } from '@/ui/widgets/list'
import { CS_ONE_KEY_COMPOSE_FIRMWARE } from '../messages'
import { GetAutoComposeFirmwares } from '../spareChips'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.FirmwareMsgBox]: [cid: number, id: number]
  }
}

/** Asks before spare chips, weaker ones too, become a better one. */
export class FirmwareMsgBoxView extends UIView {
  resultList!: List
  private id = 0

  override onOpen(cid: number, id: number) {
    this.id = id
    this.resultList.fill(GoodItem, GetAutoComposeFirmwares(cid), (cell, result) => {
      cell.setStyle(ITEM_STYLE.NAME)
      cell.setItem(result, 1, BagDataType.BT_FIRMWARE)
      // These chips do not exist yet, so the details are opened with a kind alone, without an id.
      RegClick(cell.node, () => app.ui.Open('MsgBox', UIID.FirmwareInfoView, false, result))
    })
  }

  onConfirmBtnClicked() {
    app.net.ask(new CS_ONE_KEY_COMPOSE_FIRMWARE(this.id))
    this.Back()
  }
}
