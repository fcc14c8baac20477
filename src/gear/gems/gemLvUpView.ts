/*
 * Compares a worn gem with the one that its `nextCid` leads to and asks the server for that level.
 * `onOpen` keeps the ids that the click needs later and hears when the bag is refreshed, so that
 * the button follows the stock. Whether the bag suffices is decided by `canGemOneKeyLvUp`, both
 * for the look of the button and for the click.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import type { Button } from '@/engine/widgets/button'
import type { GemStone } from '@/partner/partnerData'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { bonusChanges, type ChangeLine } from '@/ui/growth/changeLine'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { UIView } from '@/ui/uiView'
import { showEach } from '@/ui/utils/content'
import { tip } from '@/ui/utils/tip'
import { CS_GEM_LV_UP } from '../messages'
import { canGemOneKeyLvUp } from './choice'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.GemLvUp]: [partnerId: number, gem: GemStone]
  }
}

/** Makes a worn gem better with others of its colour. */
export class GemLvUpView extends UIView {
  gemItem!: GoodItem
  curLV!: LocalizationCurrency
  nextLV!: LocalizationCurrency
  attNode: ChangeLine[] = []
  upgrade!: Button
  private partnerId = 0
  private gem = 0

  override onOpen(partnerId: number, { cid }: GemStone) {
    this.partnerId = partnerId
    this.gem = cid
    const gems = tables.gem_stone.getDataMap()
    const gem = gems.get(cid)
    const next = gem && gems.get(gem.nextCid)
    // Covers an unknown gem as well as one whose `nextCid` leads to no row. Closing comes before
    // the listener is added and before `next` is read.
    if (!next) {
      logger.error(gem ? 'error! 宝石已经满级' : format('error! 宝石配置表找不到 cid: {0}', cid))
      return this.Close()
    }
    this.curLV.SetParams(gem.gemLevel)
    this.nextLV.SetParams(next.gemLevel)
    this.gemItem.setStyle(ITEM_STYLE.LEVEL)
    this.gemItem.setItem(next.id, 1, BagDataType.BT_GEM)
    this.gemItem.Level = next.gemLevel
    showEach(this.attNode, bonusChanges(gem, next))
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_BAG, this.showButton, this)
    this.showButton()
  }

  private showButton() {
    // Merging counts: with one gem of a kind missing and a smaller kind whose `costCount` is 2,
    // three smaller ones (1 × (2 + 1)) will do.
    this.upgrade.gray = !canGemOneKeyLvUp(this.gem)
  }

  onOneKeyLvUpClicked() {
    // Asked anew, so the click doesn't rely on the button being grey. The tip names `costItem`,
    // even if smaller gems could have filled the gap.
    if (!canGemOneKeyLvUp(this.gem)) {
      const { costItem } = tables.gem_stone.get(this.gem)!
      return tip('Public.NotEnoughItem', new LocalizationParams(tables.gem_stone.get(costItem)!.name))
    }
    app.net.ask(new CS_GEM_LV_UP(this.gem, 1, this.partnerId))
    this.Close()
  }
}
