/*
 * Turns one offer of a trader into a place on the shelves or a dressing booth. The offer's gcid
 * leads to a shop_goods row and from there to the item; the price comes from the shop rules and is
 * held against the player's purse. Sold out, too expensive and reduced each change the pictures,
 * and a list may hand in null for a place without goods.
 */
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationDiscount } from '@/core/localizationDiscount'
import { logger } from '@/core/logger'
import type { LoadNode } from '@/core/res/loadNode'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { ShopItemData } from '@/shop/messages'
import { unitPrice } from '@/shop/rules'
import { showFigure } from '@/ui/figures/showFigure'
import type { GoodItem } from '@/ui/items/goodItem'
import { itemConfig } from '@/ui/items/goodsRecord'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { INK } from '@/ui/kit/style'
import { ListItem } from '@/ui/widgets/listItem'

const SHORT = '#c42a1c'
const piece = (name: string) => `res/ui/atlas/atlas-Market:${name}`

/**
 * ShopView builds these as copies of the server's offers. Clothes the player already owns come
 * with num 0, so num is not always what the server sent.
 */
interface Offer extends ShopItemData {
  /** Whose truck: "black". */
  trader: string
}

/** A place on the shelves. The end of the last row may stay empty. */
export class ShopSlot extends ListItem<Offer | null> {
  niche!: Sprite
  /** All but the wall. */
  offer!: Node
  /** Who wears the costume, in a dressing booth. */
  figure: LoadNode | null = null
  item!: GoodItem
  tag!: Sprite
  coin!: LoadSpriteAtlas
  price!: LocalizationCurrency
  burst!: Sprite
  discount!: LocalizationDiscount

  show(offer: Offer | null) {
    const goods = offer && tables.shop_goods.get(offer.gcid)
    const item = goods && itemConfig(goods.itemCid)
    // A gap in the tables is logged and the place then looks empty, so one bad row does not stop
    // the rest of the list from being drawn.
    if (offer && !goods) logger.error('shop_goods 表找不到ID: ', offer.gcid)
    else if (goods && !item) logger.error('商店配置表错误！ 不存在的商品ID: ', goods.itemCid)
    this.offer.active = !!item
    if (!offer || !goods || !item) return this.light('niche-empty')
    const isSoldOut = offer.num === 0
    this.light(isSoldOut ? 'niche-off' : `niche-${offer.trader}`)
    this.item.setStyle(ITEM_STYLE.NAME | ITEM_STYLE.NUM)
    this.item.setItem(goods.itemCid, goods.itemNum, goods.itemType)
    this.item.setGray(isSoldOut)
    this.dress(goods.itemCid)
    this.showPrice(offer, isSoldOut)
  }

  private light(name: string) {
    // A booth has a figure and keeps its own background, so the niche picture changes on plain
    // shelves alone.
    if (!this.figure) this.niche.image = piece(name)
  }

  private dress(looks: number) {
    // The costume is found by the item it is sold as: skinBag has to equal the item's cid. Without
    // a match the figure is left as it is.
    const look = this.figure && tables.pet_skin.getDataList().find(({ skinBag }) => skinBag === looks)
    if (look) showFigure(this.figure!, look)
  }

  private showPrice(offer: ShopItemData, isSoldOut: boolean) {
    const { currency, price } = unitPrice(offer)!
    const bag = app.datamodel.Get('Bag')
    const isShort = bag.GetCurrencyNum(currency) < price
    this.coin.Url = ConfigUtil.get_icon(bag.GetCurrencyConfig(currency)!)
    this.coin.getComponent(Sprite)!.gray = isSoldOut
    this.price.SetCurrencyNum(Math.floor(price))
    // Sold out outranks too expensive: an offer with num 0 keeps the normal ink and the price-off
    // tag, however little the player has.
    this.price.lable!.fill = isShort && !isSoldOut ? SHORT : INK
    this.tag.image = piece(isSoldOut ? 'price-off' : isShort ? 'price-short' : 'price')
    // An absent reb counts as 100, the full price, and hides the burst. A reb of 80 is passed on
    // as 8, and 85 is rounded down to 8 as well.
    const { reb = 100 } = offer
    this.burst.node.active = reb !== 100
    this.burst.image = piece(isSoldOut ? 'burst-off' : 'burst')
    this.discount.SetDiscount(Math.floor(reb / 10))
  }
}
