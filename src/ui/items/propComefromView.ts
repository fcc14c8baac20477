/*
 * Shows an item and gives each of its ways a prepared button that jumps there. If a way can't be
 * resolved, the box closes and a tip takes its place.
 */
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { BagDataType } from '@/player/bag/goods'
import { Jump } from '@/ui/jump'
import { UIView } from '@/ui/uiView'
import { RegClick } from '@/ui/utils/content'
import { tip } from '@/ui/utils/tip'
import type { GoodItem } from './goodItem'
import { ITEM_STYLE } from './itemStyle'

/** Tells where an item can be found: one button for each way to it. */
export class PropComefromView extends UIView {
  goodItem!: GoodItem
  srcFather!: Node

  override onOpen(item?: TableRecord<'prop_stencil'> | TableRecord<'currency'>) {
    if (!item) return this.Close()
    this.goodItem.setStyle(ITEM_STYLE.NAME)
    this.goodItem.setItem(item.id, 1, BagDataType.BT_GOODS)
    // An id of 0 means no way, and so does an id without a row; both become undefined.
    const ways = item.jumpId.map(id => (id ? tables.jumpto_ui.get(id) : undefined))
    // A single unresolved way is enough to give up the whole box.
    if (ways.some(way => !way)) {
      this.Close()
      return tip('Public.NotEnoughItem', new LocalizationParams(item.name))
    }
    this.srcFather.children.forEach((button, i) => {
      const way = ways[i]
      // With two ways and four buttons, the last two are hidden.
      button.active = !!way
      if (!way) return
      button.getChildByPathComponent('Label', LocalizationLable)?.SetLangId(way.name)
      RegClick(button, () => Jump.leave(this, way.id, item))
    })
  }
}
