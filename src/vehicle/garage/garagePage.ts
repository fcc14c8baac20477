/*
 * Presents one car: its chips in their sockets and the action open to the player, which is to
 * raise it, use it or go where it is found. `show` stores the car and sets the buttons before
 * anything else, because `showPrice` reads the state of the level-up button and `showChips` reads
 * the stored car. The tap handlers send a request or open another view, and none of them redraws
 * the page. After a change `show` has to run again, or `showPrice` if only the stock is different.
 */
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { AttributeViewMode } from '@/partner/info/attributeViewMode'
import { BagDataType } from '@/player/bag/goods'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { Jump } from '@/ui/jump'
import { PLUS } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { colorButton, RegClick } from '@/ui/utils/content'
import { FirmViewType } from '../chips/firmViewType'
import { CS_VEHICLE_LVUP, CS_VEHICLE_USE } from '../messages'
import { VehicleDataModel } from '../vehicleDataModel'
import type { ShownCar } from './shownCar'
import { SOCKETS } from './sockets'

/** The chips of the car, and what makes it stronger, puts it to use or leads to it. */
export class GaragePage extends View {
  /**
   * The cell at index i stands for chip position i + 1, as positions count from 1.
   */
  comps: GoodItem[] = []
  /** Badges of the sockets. */
  calls: Node[] = []
  unLockCond!: LocalizationLable
  lvUpBtn!: Node
  itemIcon!: LoadSpriteAtlas
  num!: LocalizationCurrency
  maxLv!: Node
  useBtn!: Node
  gotoBtn!: Node
  private car!: ShownCar

  show(car: ShownCar) {
    this.car = car
    const { config, data } = car
    const vehicle = app.datamodel.Get('BaseVehicle')
    const isInUse = !!data && data.id === vehicle.usingID
    const isGrown = vehicle.Level >= VehicleDataModel.MAX_VEHICLE_LEVEL
    // Exactly one of these four is active: `gotoBtn` without `data`, `useBtn` for a car that is
    // not in use, and for the one in use `lvUpBtn` or, from the highest level on, `maxLv`.
    this.lvUpBtn.active = isInUse && !isGrown
    this.maxLv.active = isInUse && isGrown
    this.useBtn.active = !!data && !isInUse
    this.gotoBtn.active = !data
    // The parent is switched, so that what surrounds the text disappears with it.
    this.unLockCond.node.parent!.active = !data
    this.unLockCond.Setl10Text(config.contion)
    for (const badge of this.calls) badge.active = isInUse
    this.showPrice()
    this.showChips()
  }

  showPrice() {
    // The button serves as the condition: where it is off, there is no price to show.
    if (!this.lvUpBtn.active) return
    const [item, count] = levelPrice()
    const owned = app.datamodel.Get('Bag').GetGoodsNum(item)
    this.itemIcon.Url = ConfigUtil.get_icon(item)
    SetGoodNumber(this.num.node, owned, count, true)
    colorButton(this.lvUpBtn, owned >= count ? 'green' : 'grey')
  }

  private showChips() {
    const { config, data } = this.car
    const places = SOCKETS[config.holeSize]
    this.comps.forEach((cell, i) => {
      // There can be more cells than sockets: on a car with 4 places the cells from index 4 on are
      // hidden and skipped.
      cell.node.active = !!data && i < places.length
      if (!data || !places[i]) return
      cell.node.setPosition(...places[i])
      this.showChip(cell, i + 1)
    })
  }

  private showChip(cell: GoodItem, pos: number) {
    const vehicle = app.datamodel.Get('BaseVehicle')
    const car = this.car.data!
    const slot = vehicle.GetFirmwareByPos(car, pos)
    // An entry whose chip is not in the bag yields nothing here and is drawn like an empty socket.
    const chip = slot && vehicle.GetFirmware(slot.id)
    cell.setStyle(ITEM_STYLE.DEFAULT)
    if (chip) {
      cell.setItem(chip.cid, 1, BagDataType.BT_FIRMWARE)
      // The handler holds on to this chip, so once the socket has another one the cell must be
      // drawn again.
      RegClick(cell.node, () =>
        app.ui.Open('FloatBox', UIID.FirmwareInfoView, false, chip.cid, chip.id, FirmViewType.FT_OPERATE),
      )
    } else {
      cell.ItemQuality(1)
      cell.ItemIcon = PLUS
      RegClick(cell.node, () => app.ui.Open('FloatBox', UIID.FirmwareBagView, false, pos, car))
    }
  }

  onLvUpClicked() {
    const [item, count] = levelPrice()
    // Counts the stock anew, since it may have changed after the button got its colour.
    if (app.datamodel.Get('Bag').GetGoodsNum(item) >= count) app.net.ask(new CS_VEHICLE_LVUP())
    else app.ui.Open('FloatBox', UIID.GoodsComeFromView, true, tables.prop_stencil.get(item))
  }

  onUseClicked() {
    // `data` is there whenever this button can be tapped, because `show` hides it otherwise.
    app.net.ask(new CS_VEHICLE_USE(this.car.data!.id))
  }

  onGotoClicked() {
    Jump.JumpTo(this.car.config.jumpId)
  }

  onAttributeBtnClicked() {
    app.ui.Open('FloatBox', UIID.VehicleAttributeView, true, null, AttributeViewMode.AT_VEHICLE)
  }
}

/** What leads to the next level. */
function levelPrice() {
  // The price stands in the row of the level that is left: the step from 201 to 202 is read at
  // 201. The first entry of the cost is skipped.
  const [, item, count] = tables.car_level_cost.get(app.datamodel.Get('BaseVehicle').Level)!.upgradeCosts
  return [item, count]
}
