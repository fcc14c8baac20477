/*
 * Sells a chosen number of one item. `sell` takes item and count and describes the item, then
 * `SetPrice` looks up the shop's offer and works out price, limit and button state. `SetPrice`
 * runs again when a count is picked or the watched currency changes, and each run that finds an
 * offer gives the button a new handler with the values just shown. A click then sends the order or
 * tells what is missing. Without an offer or a price, `clear` hides goods and price and takes the
 * handler away.
 */
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { Handlers } from '@/engine/handlers'
import { clamp } from '@/engine/math'
import type { Button } from '@/engine/widgets/button'
import { CS_SHOP_BUY, SHOP_TYPE, type ShopItemData } from '@/shop/messages'
import { unitPrice } from '@/shop/rules'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { watchItem } from '@/ui/items/watchItem'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { tip } from '@/ui/utils/tip'
import type { CountPicker } from '@/ui/widgets/countPicker'

const MaxNum = 9999
const PROP = 1

/**
 * What the price was worked out from, held by the click handler until `SetPrice` replaces it.
 * `currency` is null where the bag knows no config for it; the tip then has no name to show.
 */
interface Offer {
  entry: ShopItemData
  currency: TableRecord<'currency'> | null
  balance: number
  price: number
}

/** Where the player buys a chosen number of one item. */
export class Till extends View {
  shop = SHOP_TYPE.ST_COMMON
  /** The most at once; 0 for as many as there is money for. */
  most = 0
  /** Something was ordered. */
  readonly onBuy = new Handlers()
  purchaseNum!: CountPicker
  btnPurchase!: Button
  goodsItem!: GoodItem
  goodsDesp!: LocalizationLable
  priceLabel!: LocalizationCurrency
  priceIcon!: LoadSpriteAtlas
  private goodCid = 0

  override onDisable() {
    // Ends the watch on the currency that `SetPrice` began, so a hidden view is not priced again.
    app.datamodel.targetOff(this)
  }

  /** Of a kind as the shop's goods name it. */
  sell(cid: number, kind: number, count = 1) {
    // The order matters: `describe` and `SetPrice` both read `goodCid`, and `SetPrice` needs the
    // new count. It comes last because its `clear` must be able to hide the goods that `describe`
    // has just shown.
    this.goodCid = cid
    this.purchaseNum.value = count
    this.describe(kind)
    this.SetPrice()
  }

  SetPrice() {
    const entry = app.datamodel.Get('Shop').GetShopItemData(this.shop, this.goodCid)
    const unit = entry && unitPrice(entry)
    if (!unit) {
      const shop = this.shop === SHOP_TYPE.ST_COMMON ? '通用商店' : '商店'
      logger.error(`${shop}数据找不到 道具ID: `, this.goodCid)
      return this.clear()
    }
    const bag = app.datamodel.Get('Bag')
    const price = this.purchaseNum.value * unit.price
    const balance = bag.GetCurrencyNum(unit.currency)
    // With 100 in hand and a unit price of 8 the limit is 12. It stays at least 1 when the money
    // pays for none, so the price of one can still be shown.
    this.purchaseNum.max = this.most || clamp(Math.floor(balance / unit.price), 1, MaxNum)
    this.showPrice(true)
    SetGoodNumber(this.priceLabel.node, balance, price, true)
    const currency = bag.GetCurrencyConfig(unit.currency)
    this.priceIcon.Url = currency?.icon ?? null
    // This method runs many times for one item. Dropping the old watch first keeps a single one,
    // also when the currency differs from the last.
    app.datamodel.targetOff(this)
    if (currency) watchItem(currency.id, this.SetPrice, this)
    // Gray changes the look while the handler stays set, so a tap can still say what is missing.
    this.btnPurchase.gray = balance < price
    this.btnPurchase.onClick.set(() => this.buy({ entry, currency, balance, price }))
  }

  /** It is used again and again: it must never sell what it showed before. */
  clear() {
    this.goodsItem.node.active = false
    this.goodsDesp.node.active = false
    this.showPrice(false)
    this.purchaseNum.max = 1
    this.btnPurchase.onClick.clear()
  }

  private describe(kind: number) {
    const { goodCid, goodsItem } = this
    // Kinds other than `PROP` are looked up as currencies. A missing row or intro hides the
    // description, but the item is shown all the same.
    const intro = (kind === PROP ? tables.prop_stencil.get(goodCid) : tables.currency.get(goodCid))?.intro
    this.goodsDesp.node.active = !!intro
    if (intro) this.goodsDesp.SetLangId(intro)
    goodsItem.node.active = true
    goodsItem.setStyle(ITEM_STYLE.NAME)
    goodsItem.setItem(goodCid, 0, kind)
  }

  private showPrice(visible: boolean) {
    this.priceLabel.node.active = visible
    this.priceIcon.node.active = visible
  }

  private buy({ entry, currency, balance, price }: Offer) {
    if (balance < price) return tip('Public.NotEnoughItem', new LocalizationParams(currency?.name))
    // The count is read at the click, while the price dates from the last `SetPrice`; a change of
    // the count must therefore go through `SetPrice`. `onBuy` follows at once, without waiting for
    // the shop's answer.
    app.net.ask(new CS_SHOP_BUY(this.shop, entry.id, this.purchaseNum.value))
    this.onBuy.emit()
  }
}
