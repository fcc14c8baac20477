import { tables } from '@/core/app'
import { logger } from '@/core/logger'
import { UIView } from '@/ui/uiView'
import type { Till } from './till'

/** Buys a chosen number of one item of which the player is short. */
export class PurchaseBox extends UIView {
  till!: Till

  /** The goods only name the item; the common shop's own offer sells it. */
  override onOpen(goodsId: number, count = 1) {
    const goods = tables.shop_goods.get(goodsId)
    if (goods) return this.till.sell(goods.itemCid, goods.itemType, count)
    logger.error('shop_goods 表找不到：', goodsId)
    this.till.clear()
  }
}
