/*
 * Fills a list with the contents of one drop, a cell for each entry, and makes each described cell
 * open its item card on a tap.
 */
import { ConfigUtil } from '@/config/config'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { GoodItem } from './goodItem'
import { goodsRecord } from './goodsRecord'
import { ITEM_STYLE } from './itemStyle'

/** Lists all that a reward holds. */
export class DropInfoView extends UIView {
  itemList!: List

  override onOpen(dropId: number) {
    this.itemList.fill(GoodItem, ConfigUtil.get_drop_items([dropId]), (cell, drop) => {
      const goods = goodsRecord(drop)
      if (!goods) return
      const { name, quality } = goods.config
      cell.setStyle(ITEM_STYLE.NAME | ITEM_STYLE.NUM)
      cell.setData({
        name,
        num: drop.val,
        icon: ConfigUtil.get_icon(goods.config),
        quality,
        bPartner: ConfigUtil.hasPetConfig(drop.key),
      })
      // The group is the lowest place for the card; if a higher card layer is open, it goes in
      // front of that.
      cell.setClick(goods, 'RewardBox')
    })
    this.itemList.scrollTo(0)
  }
}
