/*
 * Runs the garage screen from two pieces of state: the index of the shown car and the open page.
 * Tabs, arrows and most chip events end in `OnCarChanged`, which redraws the lift, the name and
 * the open page. Lighter paths redraw less: assist skill events touch the skill page alone, and a
 * reply about a look touches the lift alone. A look chosen in the workshop is held back there, so
 * this view calls `save` when the tab changes or the view closes.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { playSound } from '@/core/sounds'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { UIView } from '@/ui/uiView'
import { msgID_VehicleSetSkin } from '../messages'
import { VehicleDataModel } from '../vehicleDataModel'
import { vehicleEvent } from '../vehicleEvents'
import type { AssistPage } from './assistPage'
import type { GaragePage } from './garagePage'
import type { Lift } from './lift'
import { carAt } from './shownCar'
import type { WorkshopPage } from './workshopPage'

/**
 * The values serve as indexes into `carTC.toggles` and into `pages` in `onBottomToggleChecked`, so
 * all three must keep the same order.
 */
enum PageType {
  VPT_GARAGE,
  VPT_MODIFY,
  VPT_ASSIST,
}

const { VE_LEVEL_UP, VE_USE, VE_UPDATE_FIRMWARE } = vehicleEvent
const { VE_EQUIP_FIRMWARE, VE_REPLACE_FIRMWARE, VE_REMOVE_FIRMWARE } = vehicleEvent
const { VE_SKILL_ACTIVED, VE_SKILL_LVUP, VE_SKILL_EQUIPED, VE_SKILL_REMOVE } = vehicleEvent

/** The lift rises by as much as the assist skills are taller than this. */
const BELOW_LIFT = 562

/** The garage: all cars with their chips, the looks of their parts, and the assist skills. */
export class VehicleView extends UIView {
  nameLoc!: LocalizationLable
  previousBtn!: Node
  nextBtn!: Node
  lift!: Lift
  carTC!: ToggleGroup
  garageNode!: GaragePage
  modifyNode!: WorkshopPage
  skillNode!: AssistPage
  private carIdx = 0
  private pageType = PageType.VPT_GARAGE

  override onOpen() {
    const vehicle = app.datamodel.Get('BaseVehicle')
    const inUse = vehicle.GetEquipCar()?.cid
    // `findIndex` gives -1 while no car is in use; the first car of the table is shown then.
    this.carIdx = Math.max(
      0,
      tables.car.getDataList().findIndex(({ id }) => id === inUse),
    )
    // The workshop previews a tapped look on this lift, so it must have it before the first tap.
    this.modifyNode.lift = this.lift
    this.carTC.choose(this.carTC.toggles[PageType.VPT_GARAGE], true)
    vehicle.on(VE_LEVEL_UP, this.onLevelUp, this)
    for (const event of [
      VE_USE,
      VE_EQUIP_FIRMWARE,
      VE_REPLACE_FIRMWARE,
      VE_REMOVE_FIRMWARE,
      VE_UPDATE_FIRMWARE,
    ])
      vehicle.on(event, this.OnCarChanged, this)
    for (const event of [VE_SKILL_ACTIVED, VE_SKILL_LVUP, VE_SKILL_EQUIPED, VE_SKILL_REMOVE])
      vehicle.on(event, this.refreshSkills, this)
    app.net.hear(msgID_VehicleSetSkin, this.showCar, this)
    const bag = app.datamodel.Get('Bag')
    bag.on(BagDataModel.event.REFRESH_ITEM, this.showPrices, this)
    bag.on(BagDataModel.event.INIT_BAG, this.onBagTold, this)
  }

  override onClose() {
    // A look chosen last would otherwise never be sent.
    this.modifyNode.save()
  }

  onBottomToggleChecked(_: unknown, index: number) {
    // `modifyNode.show` saves too, but it doesn't run when the player leaves for another page.
    this.modifyNode.save()
    this.pageType = index
    const pages = [this.garageNode, this.modifyNode, this.skillNode]
    pages.forEach((page, i) => {
      page.node.active = i === this.pageType
    })
    // The skills need more room than the rest, and the lift stands on them.
    const [scale, y] =
      this.pageType === PageType.VPT_ASSIST ? [0.74, this.skillNode.node.height - BELOW_LIFT] : [1, 0]
    // A skill page 700 high gives y = 700 - 562 = 138 at scale 0.74; the other pages bring the
    // lift back to 0 and full size.
    tween(this.lift.node).to(0.25, { scale, y }, { easing: 'quadOut' }).start()
    this.OnCarChanged()
  }

  onPreviousClicked() {
    // The range is kept by `OnCarChanged`, which turns this button off at index 0 and the next one
    // at the last car.
    this.carIdx--
    this.OnCarChanged()
  }

  onNextClicked() {
    this.carIdx++
    this.OnCarChanged()
  }

  private OnCarChanged() {
    this.previousBtn.active = this.carIdx > 0
    this.nextBtn.active = this.carIdx < VehicleDataModel.MAX_VEHICLE_NUM - 1
    this.showCar()
    const car = carAt(this.carIdx)
    this.nameLoc.Setl10Text(car.config.name)
    // Hidden pages may go stale here, since choosing a tab draws its page anew.
    if (this.pageType === PageType.VPT_GARAGE) this.garageNode.show(car)
    if (this.pageType === PageType.VPT_MODIFY) this.modifyNode.show(car)
    if (this.pageType === PageType.VPT_ASSIST) this.skillNode.show()
  }

  private showCar() {
    this.lift.show(carAt(this.carIdx))
  }

  /** After a lost line the chips may lie elsewhere. */
  private onBagTold(kind: BagDataType) {
    if (kind === BagDataType.BT_VEHICLE) this.refresh()
  }

  /**
   * Leaves the workshop alone: its `show` would send the pending look and go back to the first
   * part.
   */
  private refresh() {
    this.showCar()
    this.garageNode.show(carAt(this.carIdx))
  }

  private onLevelUp() {
    this.refresh()
    this.lift.toss()
    playSound('ui_upstar')
    const { upattribute, upattValues } = tables.car_level.getDataList()[0]
    const { Level } = app.datamodel.Get('BaseVehicle')
    // Whole numbers are shown, so a level of 4.8 adds four or five.
    const grown = (gain: number) => Math.round(gain * (Level - 1)) - Math.round(gain * (Level - 2))
    // With a gain of 4.8, level 3 shows 10 - 5 = 5 and level 4 shows 14 - 10 = 4, so the tips add
    // up to the rounded total.
    this.lift.attTip.Tips(upattribute.map((key, k) => ({ key, val: grown(upattValues[k]) })))
  }

  private showPrices() {
    this.garageNode.showPrice()
    this.refreshSkills()
  }

  private refreshSkills() {
    if (this.pageType === PageType.VPT_ASSIST) this.skillNode.refresh()
  }
}
