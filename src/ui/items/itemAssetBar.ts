/*
 * Keeps a counter in step with the bag while the component is enabled. Gains roll up from the last
 * amount with a bounce of the icon; losses are written at once.
 */
import { ConfigUtil } from '@/config/config'
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { Tween } from '@/engine/tween'
import { rollNumber } from '@/ui/utils/rollNumber'
import { bounce } from '@/ui/widgets/motions'
import { watchItem } from './watchItem'

/** Always shows how many of an item the player has, and counts up what comes in. */
export class ItemAssetBarComp extends View {
  goodID = 0
  icon: LoadSpriteAtlas | null = null
  num: LocalizationCurrency | null = null
  /**
   * Infinity stands for nothing shown yet: any first amount is below it and so appears without
   * rolling.
   */
  private shown = Number.POSITIVE_INFINITY

  override onEnable() {
    if (this.icon) this.icon.Url = ConfigUtil.get_icon(this.goodID)
    if (!this.num) return
    this.show()
    watchItem(this.goodID, this.show, this)
  }

  override onDisable() {
    this.shown = Number.POSITIVE_INFINITY
    app.datamodel.targetOff(this)
  }

  private show() {
    const { num, icon } = this
    const owned = app.datamodel.Get('Bag').GetGoodsNum(this.goodID)
    const last = this.shown
    this.shown = owned
    if (!num || owned === last) return
    // A roll still under way would otherwise go on writing its own amounts. From 5 to 70 a new
    // roll starts; from 70 to 40 the number just changes.
    Tween.stopAll(num.node)
    if (owned <= last) return num.SetCurrencyNum(owned)
    rollNumber(num.node, last, owned, amount => num.SetCurrencyNum(amount))
    if (icon) bounce(icon.node)
  }
}
