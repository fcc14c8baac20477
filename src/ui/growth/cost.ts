import { ConfigUtil } from '@/config/config'
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { BagDataType } from '@/player/bag/goods'
import { watchItem } from '@/ui/items/watchItem'
import { SetProgGoodNumber } from '@/ui/utils/amounts'

/** One of the goods that something costs: how many there are and how many it takes, red while they are too few. */
export class Cost extends View {
  icon!: LoadSpriteAtlas
  amounts!: LocalizationLable
  cid = 0
  private needed = 0
  private kind?: BagDataType

  /** Tells whether they are enough. */
  show(cid: number, needed: number, kind?: BagDataType) {
    Object.assign(this, { cid, needed, kind })
    this.icon.Url = ConfigUtil.get_icon(cid)
    app.datamodel.targetOff(this)
    watchItem(cid, this.count, this)
    return this.count()
  }

  override onDisable() {
    app.datamodel.targetOff(this)
  }

  private count() {
    const { cid, needed, kind } = this
    const owned = app.datamodel.Get('Bag').GetGoodsNum(cid, kind)
    SetProgGoodNumber(this.amounts.node, owned, needed, true)
    return owned >= needed
  }

  /** Fills as many as there are prices, hides the others, and tells whether all can be paid. */
  static fill(costs: Cost[], prices: [cid: number, needed: number, kind?: BagDataType][]) {
    return costs
      .map((cost, i) => {
        cost.node.active = i < prices.length
        return !prices[i] || cost.show(...prices[i])
      })
      .every(isEnough => isEnough)
  }
}
