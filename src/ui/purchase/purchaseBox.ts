import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { clamp } from '@/engine/math'
import type { Node } from '@/engine/node'
import { CS_SHOP_BUY, SHOP_TYPE, type ShopItemData } from '@/shop/messages'
import { unitPrice } from '@/shop/rules'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { UIView } from '@/ui/uiView'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { ClearClickEvent, RegClick } from '@/ui/utils/content'
import { tip } from '@/ui/utils/tip'
import type { CountPicker } from '@/ui/widgets/countPicker'

const MaxNum = 9999
const PROP = 1

interface Offer {
  entry: ShopItemData
  currency: TableRecord<'currency'> | null
  balance: number
  price: number
}

/** Buys a chosen number of one item of which the player is short. */
export class PurchaseBox extends UIView {
  purchaseNum!: CountPicker
  btnPurchase!: Node
  goodsItem!: GoodItem
  goodsDesp!: LocalizationLable
  priceLabel!: LocalizationCurrency
  priceIcon!: LoadSpriteAtlas
  private goodCid = 0
  private goodType = 0

  /** The goods only name the item; the common shop's own offer sells it. */
  override onOpen(goodsId: number, count = 1) {
    const goods = tables.shop_goods.get(goodsId)
    this.goodCid = goods?.itemCid ?? 0
    this.goodType = goods?.itemType ?? 0
    this.purchaseNum.value = count
    if (goods) return this.SetPrice()
    logger.error('shop_goods 表找不到：', goodsId)
    this.showNothing()
  }

  SetPrice() {
    const entry = app.datamodel.Get('Shop').GetShopItemData(SHOP_TYPE.ST_COMMON, this.goodCid)
    const unit = entry && unitPrice(entry)
    if (!unit) {
      logger.error('通用商店数据找不到 道具ID: ', this.goodCid)
      return this.showNothing()
    }
    this.describe()
    const bag = app.datamodel.Get('Bag')
    const price = this.purchaseNum.value * unit.price
    const balance = bag.GetCurrencyNum(unit.currency)
    this.purchaseNum.max = clamp(Math.floor(balance / unit.price), 1, MaxNum)
    this.showPrice(true)
    SetGoodNumber(this.priceLabel.node, balance, price, true)
    const currency = bag.GetCurrencyConfig(unit.currency)
    this.priceIcon.Url = currency?.icon ?? null
    RegClick(this.btnPurchase, () => this.buy({ entry, currency, balance, price }))
  }

  private describe() {
    const { goodCid, goodType, goodsItem } = this
    const intro = (goodType === PROP ? tables.prop_stencil.get(goodCid) : tables.currency.get(goodCid))?.intro
    this.goodsDesp.node.active = !!intro
    if (intro) this.goodsDesp.SetLangId(intro)
    goodsItem.node.active = true
    goodsItem.setStyle(ITEM_STYLE.NAME)
    goodsItem.setItem(goodCid, 0, goodType)
  }

  /** The box is used again and again: it must never sell what it showed before. */
  private showNothing() {
    this.goodsItem.node.active = false
    this.goodsDesp.node.active = false
    this.showPrice(false)
    this.purchaseNum.max = 1
    ClearClickEvent(this.btnPurchase)
  }

  private showPrice(visible: boolean) {
    this.priceLabel.node.active = visible
    this.priceIcon.node.active = visible
  }

  private buy({ entry, currency, balance, price }: Offer) {
    if (balance < price) return tip('Public.NotEnoughItem', new LocalizationParams(currency?.name))
    app.net.ask(new CS_SHOP_BUY(SHOP_TYPE.ST_COMMON, entry.id, this.purchaseNum.value))
    this.Back()
  }
}
