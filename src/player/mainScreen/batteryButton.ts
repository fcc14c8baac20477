/*
 * Shows the sum of all kinds of batteries in the bag and opens their box on a tap. It listens to
 * the bag only while enabled; the count on enabling makes up for changes that came in between.
 */
import { batteries } from '@/config/goods'
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { View } from '@/engine/component'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { UIID } from '@/ui/uiid'

/** How many batteries the drone has left. */
export class BatteryButton extends View {
  count!: LocalizationCurrency

  override onEnable() {
    const { INIT_BAG, REFRESH_BAG } = BagDataModel.event
    for (const event of [INIT_BAG, REFRESH_BAG]) app.datamodel.Get('Bag').on(event, this.show, this)
    this.show()
  }

  override onDisable() {
    app.datamodel.Get('Bag').targetOff(this)
  }

  onClickDrone() {
    app.ui.Open('Battery', UIID.BATTERY_BOX, false)
  }

  private show() {
    const bag = app.datamodel.Get('Bag')
    this.count.SetGoodNumber(batteries.reduce((sum, item) => sum + bag.GetGoodsNum(item), 0))
  }
}
