/*
 * Fills a window with one row of `gem_stone`: icon, name in the colour of its quality, level and
 * bonuses. It reads the tables alone, so the gem need not be in the bag or in a socket.
 */
import { tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { BagDataType } from '@/player/bag/goods'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { UIView } from '@/ui/uiView'
import { showEach } from '@/ui/utils/content'
import { EquipQualityColor } from '@/ui/utils/quality'
import { bonuses } from '../attributes'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.GemInfo]: [gem: number]
  }
}

/** Tells about a gem. */
export class GemInfoView extends UIView {
  gemItem!: GoodItem
  gemName!: LocalizationLable
  gemLevel!: LocalizationCurrency
  gemAttList: AttributeLine[] = []

  override onOpen(gem: number) {
    // The id must have a row: without one the destructuring throws before anything is shown.
    const { name, quality, gemLevel, attTypes, attValues, attValueTypes } = tables.gem_stone.get(gem)!
    this.gemName.Setl10Text(name)
    this.gemName.lable!.fill = EquipQualityColor[quality]
    this.gemLevel.SetParams(gemLevel)
    this.gemItem.setStyle(ITEM_STYLE.DEFAULT)
    this.gemItem.setItem(gem, 1, BagDataType.BT_GEM)
    // The three lists belong together by index, so they go to `bonuses` as a set.
    showEach(this.gemAttList, bonuses(attTypes, attValues, attValueTypes))
  }
}
