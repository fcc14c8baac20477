/*
 * Shows the offers of the guild shop, sells them one at a time and renews them when their time is
 * up. `refresh` fills the list and starts the countdown; at its end `askForGoods` waits, requests
 * new goods and calls `refresh` again, which closes the circle. Changes of the guild coins or of
 * the shop data lead to `refresh` as well, so prices and stock are redrawn without `buy` doing it.
 */
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationDiscount } from '@/core/localizationDiscount'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { Sprite } from '@/engine/pictures/sprite'
import type { Touch } from '@/engine/touch'
import { BagDataType } from '@/player/bag/goods'
import { playerEvent } from '@/player/playerEvents'
import { CS_SHOP_BUY, CS_SHOP_INFO, SHOP_TYPE, type ShopItemData } from '@/shop/messages'
import { unitPrice } from '@/shop/rules'
import { ShopDataModel } from '@/shop/shopDataModel'
import type { GoodItem } from '@/ui/items/goodItem'
import { itemConfig } from '@/ui/items/goodsRecord'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { INK } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { Countdown } from '@/ui/widgets/countdown'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'

const { ST_GUILD } = SHOP_TYPE
const SHORT = '#b0200f'
/** Between two requests for new goods, in ms. */
const PAUSE = 1000

/** One offer on the counter. */
export class OfferRow extends ListItem<ShopItemData> {
  paper!: Sprite
  item!: GoodItem
  left!: LocalizationLable
  coin!: LoadSpriteAtlas
  price!: LocalizationCurrency
  burst!: Sprite
  discount!: LocalizationDiscount

  show(offer: ShopItemData) {
    // Both config lookups come before any widget is touched, so an offer without a record is
    // logged and not drawn by halves.
    const goods = tables.shop_goods.get(offer.gcid)
    if (!goods) return logger.error('shop_goods 表找不到ID: ', offer.gcid)
    if (!itemConfig(goods.itemCid)) {
      return logger.error('商店配置表错误！ 不存在的商品ID: ', goods.itemCid)
    }
    const isSoldOut = offer.num === 0
    this.item.setStyle(ITEM_STYLE.NAME | ITEM_STYLE.NUM)
    this.item.setItem(goods.itemCid, goods.itemNum, goods.itemType)
    this.left.SetParams(offer.num, goods.timesPeriod)
    this.left.lable!.fill = isSoldOut ? SHORT : INK
    this.showPrice(offer)
    // `reb` is a percentage of the full price, and a missing one counts as 100, which hides the
    // burst. The label gets whole tenths: 85 gives floor(8.5), so 8.
    const { reb = 100 } = offer
    this.burst.node.active = reb !== 100
    this.discount.SetDiscount(Math.floor(reb / 10))
    for (const picture of [this.paper, this.burst, this.coin.getComponent(Sprite)!]) picture.gray = isSoldOut
  }

  private showPrice(offer: ShopItemData) {
    const { currency, price } = unitPrice(offer)!
    const bag = app.datamodel.Get('Bag')
    this.coin.Url = ConfigUtil.get_icon(bag.GetCurrencyConfig(currency)!)
    this.price.SetCurrencyNum(Math.floor(price))
    // Compares the unrounded price, as `buy` does, so the colour and the refusal agree. Rounding
    // down is for the label alone.
    this.price.lable!.fill = bag.GetCurrencyNum(currency) < price ? SHORT : INK
  }
}

/** Sells for guild coins. */
export class GuildShopView extends UIView {
  countdown!: Countdown
  offers!: List
  /**
   * Handle of the delayed request, kept so that `refresh` and `onClose` can cancel it.
   */
  private timer = 0

  override onOpen() {
    app.datamodel.Get('Player').on(playerEvent.GUILD_COIN, this.refresh, this)
    app.datamodel.Get('Shop').on(ShopDataModel.event.Refresh, this.refresh, this)
    this.refresh()
  }

  /**
   * Both must stop here: the countdown would otherwise start a new timer, and the timer would send
   * a request for a closed shop.
   */
  override onClose() {
    this.countdown.stop()
    this.delTimer(this.timer)
  }

  private get shop() {
    return app.datamodel.Get('Shop').GetShopData(ST_GUILD)
  }

  private refresh() {
    const { shop } = this
    // Fresh data makes a waiting request needless. Without this, several refreshes within the
    // pause could each leave a request behind.
    this.delTimer(this.timer)
    this.offers.fill(OfferRow, shop?.itemList ?? [])
    // Without shop data the list is empty and no countdown starts; the Refresh event then brings
    // the goods.
    if (shop) this.countdown.until(shop.autoRefreshTime, () => this.askForGoods())
  }

  /** A server whose clock is behind is asked again, but not without a pause. */
  private askForGoods() {
    this.timer = this.addTimer(PAUSE, 0, () => {
      app.net.ask(new CS_SHOP_INFO(ST_GUILD), () => {
        if (this.isRunning) this.refresh()
      })
    })
  }

  buy(touch: Touch) {
    const offer = OfferRow.of(touch).data
    const { currency, price } = unitPrice(offer)!
    const bag = app.datamodel.Get('Bag')
    const { itemCid } = tables.shop_goods.get(offer.gcid)!
    // Stock is checked before coins, so a sold out offer is reported as such even to a player who
    // could not pay for it.
    if (!offer.num) return tip('Shop.SoldOut', new LocalizationParams(itemConfig(itemCid)?.name))
    if (bag.GetCurrencyNum(currency) < price) {
      return tip('Shop.NotEnough', new LocalizationParams(bag.GetCurrencyConfig(currency)?.name))
    }
    // No callback is passed: the list changes through the events that `onOpen` listens to.
    app.net.ask(new CS_SHOP_BUY(ST_GUILD, offer.id, 1))
  }

  tellMore(touch: Touch) {
    const { itemCid, itemNum, itemType } = tables.shop_goods.get(OfferRow.of(touch).data.gcid)!
    // Goods of this type have a box of their own, which needs no more than the id.
    if (itemType === BagDataType.BT_HOLY) return app.ui.Open('FloatBox', UIID.HolyInfoBox, false, itemCid)
    const data = { cid: itemCid, num: itemNum, typ: itemType }
    app.ui.Open('FloatBox', UIID.ITEM_INFO_BOX, false, { config: itemConfig(itemCid), data })
  }
}
