import { tables } from '@/core/app'
import type { ShopItemData } from './messages'

/** Currency type and price of one piece, which may be a fraction; null for an unknown offer. */
export function unitPrice({ gcid, reb = 100 }: ShopItemData) {
  const goods = tables.shop_goods.get(gcid)
  return goods ? { currency: goods.priceType[0], price: (goods.priceValue[0][0] * reb) / 100 } : null
}
