import { ConfigUtil } from '@/config/config'
import type { Node } from '@/engine/node'
import type { Drop } from '@/net/messages'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { GoodItem } from './goodItem'
import { goodsRecord } from './goodsRecord'
import { ITEM_STYLE } from './itemStyle'

/** Lists all that a reward holds. */
export class DropInfoView extends UIView {
  itemList!: List
  private items: Drop[] = []

  override onOpen(dropId: number) {
    this.items = ConfigUtil.get_drop_items([dropId])
    this.itemList.numItems = this.items.length
  }

  onItemListRender(node: Node, index: number) {
    const drop = this.items[index]
    const goods = goodsRecord(drop)
    const cell = node.getComponent(GoodItem)!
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
    cell.setClick(goods, 'RewardBox')
  }
}
