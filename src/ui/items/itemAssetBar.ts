import { ConfigUtil } from '@/config/config'
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { Tween } from '@/engine/tween'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { currencyFields } from '@/player/currencies'
import { fieldEvents } from '@/player/playerEvents'
import { rollNumber } from '@/ui/utils/rollNumber'
import { bounce } from '@/ui/widgets/motions'

/** Always shows how many of an item the player has, and counts up what comes in. */
export class ItemAssetBarComp extends View {
  goodID = 0
  icon: LoadSpriteAtlas | null = null
  num: LocalizationCurrency | null = null
  private shown = Number.POSITIVE_INFINITY

  override onEnable() {
    if (this.icon) this.icon.Url = ConfigUtil.get_icon(this.goodID)
    if (!this.num) return
    this.show()
    const field = currencyFields[this.goodID]
    if (field) app.datamodel.Get('Player').on(fieldEvents[field]!, this.show, this)
    else app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.refresh, this)
  }

  override onDisable() {
    this.shown = Number.POSITIVE_INFINITY
    app.datamodel.Get('Player')?.targetOff(this)
    app.datamodel.Get('Bag')?.targetOff(this)
  }

  private refresh(_kind: number, changed: Set<number>) {
    if (changed.has(this.goodID)) this.show()
  }

  private show() {
    const { num, icon } = this
    const owned = app.datamodel.Get('Bag').GetGoodsNum(this.goodID)
    const last = this.shown
    this.shown = owned
    if (!num || owned === last) return
    Tween.stopAll(num.node)
    if (owned <= last) return num.SetCurrencyNum(owned)
    rollNumber(num.node, last, owned, amount => num.SetCurrencyNum(amount))
    if (icon) bounce(icon.node)
  }
}
