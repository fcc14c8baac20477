/*
 * Runs the market screen for one trader at a time. Choosing a tab sets the trader, and everything
 * drawn or asked for afterwards is looked up through him. The shop model's refresh event redraws
 * goods, prices and countdown, while a change of money redraws goods and prices. New goods arrive
 * behind a shutter: it closes, the request goes out, and it opens again once there is an answer to
 * show; the restock button is locked meanwhile. A countdown that runs out starts the same round by
 * itself.
 */
import { app, tables } from '@/core/app'
import { DAY, formatTime } from '@/core/dates'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import type { Touch } from '@/engine/touch'
import { Tween, tween } from '@/engine/tween'
import type { Button } from '@/engine/widgets/button'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { BagDataType } from '@/player/bag/goods'
import { playerEvent } from '@/player/playerEvents'
import { CS_SHOP_BUY, CS_SHOP_INFO, CS_SHOP_REFRESH, SHOP_TYPE, type ShopItemData } from '@/shop/messages'
import { unitPrice } from '@/shop/rules'
import { ShopDataModel } from '@/shop/shopDataModel'
import type { Dweller } from '@/ui/figures/dweller'
import { itemConfig } from '@/ui/items/goodsRecord'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { SetProgGoodNumber } from '@/ui/utils/amounts'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ShopSlot } from './shopSlot'

const { ST_BLACK, ST_MYSTERY, ST_SKIN } = SHOP_TYPE
/** Who sells in which truck. */
const TRADERS = [
  { shop: ST_BLACK, place: 'black', keeper: 'cheesy', size: 2.4, title: 'Shop.BlackMarket' },
  { shop: ST_MYSTERY, place: 'mystery', keeper: 'luna', size: 2.1, title: 'Shop.MysteryShop' },
  { shop: ST_SKIN, place: 'skin', keeper: 'gala', size: 2.2, title: 'Shop.SkinShop' },
]
const COUNTER = -352
/** The neck stays a little above the counter. */
const NECK = 60
/**
 * Goods in one row of the shelves; the padding in showGoods rests on it.
 */
const ACROSS = 3

/** The night market: three traders sell from their trucks. */
export class ShopView extends UIView {
  tabs!: ToggleGroup
  back!: Sprite
  front!: Sprite
  keeper!: Dweller
  bubble!: Node
  restock!: Button
  free!: Node
  costNode!: Node
  costIcon!: LoadSpriteAtlas
  cost!: LocalizationCurrency
  clock!: Node
  countdown!: LocalizationLable
  heading!: LocalizationLable
  goldCount!: Node
  chocolateCount!: Node
  /** Where the goods are, and the door that hides it during a delivery. */
  hold!: Node
  shutter!: Node
  shelves!: List
  booths!: List
  private trader = TRADERS[0]
  /**
   * Holds either the countdown or the pause before asking again. Both delete the old timer before
   * they set a new one, so the two never run side by side.
   */
  private timer = 0

  override onOpen() {
    const { MONEY_UPDATE, CHOCOLATE_UPDATE } = playerEvent
    app.datamodel.Get('Shop').on(ShopDataModel.event.Refresh, this.draw, this)
    for (const event of [MONEY_UPDATE, CHOCOLATE_UPDATE]) {
      app.datamodel.Get('Player').on(event, this.showPrices, this)
    }
    this.bubble.opacity = 0
    this.tabs.choose(this.tabs.toggles[0], true)
  }

  override onClose() {
    this.delTimer(this.timer)
  }

  /**
   * The index is the place of the tab, so the tabs must stand in the order of TRADERS.
   */
  choose(_: unknown, index: number) {
    this.trader = TRADERS[index]
    const { place, keeper, size, title, shop } = this.trader
    this.back.image = `res/ui/Shop/texture/${place}-back`
    this.front.image = `res/ui/Shop/texture/${place}-front`
    this.keeper.who = keeper
    this.keeper.node.scale = size
    // A larger keeper has to stand lower for his neck to end at the same height. Size 2.4 gives
    // -352 - 144 = -496, size 2.1 gives -352 - 126 = -478.
    this.popUp(COUNTER - size * NECK)
    this.heading.SetLangId(title)
    this.goldCount.active = shop === ST_BLACK
    this.chocolateCount.active = shop !== ST_BLACK
    // This stops a shutter that is still closing for the former trader, together with the request
    // that would have followed it, and unlocks the restock button.
    this.openShutter(0)
    this.draw()
    this.shelves.scrollTo(0)
  }

  /** The keeper was busy below his counter. */
  private popUp(y: number) {
    const { node } = this.keeper
    // Changing tabs quickly would otherwise leave an older tween moving the same keeper to another
    // height.
    Tween.stopAll(node)
    node.y = y - 130
    tween(node).delay(0.1).to(0.3, { y }, { easing: 'backOut' }).unTimeScale().start()
  }

  /**
   * May be absent until the shop's data has come; the getters and drawing methods that use it cope
   * with that.
   */
  private get data() {
    return app.datamodel.Get('Shop').GetShopData(this.trader.shop)
  }

  // ---- what it shows

  private draw() {
    this.showPrices()
    this.countDown()
  }

  /** The player may have more to pay with by now. */
  private showPrices() {
    // The goods are drawn again too, because each slot colours its price by what the player can
    // afford.
    this.showGoods()
    this.showRestocking()
  }

  private showGoods() {
    const { shop, place } = this.trader
    // Copies leave the model's own offers untouched. Owned clothes get num 0 and so look sold out;
    // buy tells the two cases apart again.
    const offers = (this.data?.itemList ?? []).map(offer => ({
      ...offer,
      num: this.isOwned(offer) ? 0 : offer.num,
      trader: place,
    }))
    const isWardrobe = shop === ST_SKIN
    this.shelves.node.active = !isWardrobe
    this.booths.node.active = isWardrobe
    // Fills the last row with nulls: 7 offers make ceil(7 / 3) * 3 = 9 places, the last two empty.
    // No offers make no places. Booths are not padded.
    const room = Math.ceil(offers.length / ACROSS) * ACROSS
    if (isWardrobe) this.booths.fill(ShopSlot, offers)
    else
      this.shelves.fill(
        ShopSlot,
        Array.from({ length: room }, (_, i) => offers[i] ?? null),
      )
  }

  /** What new goods cost now; null when there are none today. */
  private get restocking() {
    const { refreshTimes, refreshCostType, refreshCostValue } = tables.shop_stencil.get(this.trader.shop)!
    const used = this.data?.refreshTimes ?? 0
    // The number of restocks already used picks the price. With prices 0 and 100 the first restock
    // is free and the second costs 100. Once used reaches refreshTimes the result is null.
    return used < refreshTimes ? { currency: refreshCostType, price: refreshCostValue[used] } : null
  }

  private showRestocking() {
    const { restocking } = this
    const isThere = this.trader.shop === ST_BLACK
    this.restock.node.active = isThere
    this.clock.x = isThere ? -146 : 0
    this.restock.gray = !restocking
    this.restock.deed = `pay ${restocking?.price}`
    // Three cases share the button: price 0 shows the free label, a higher price shows the cost,
    // and null shows neither and leaves the button grey.
    this.free.active = restocking?.price === 0
    this.costNode.active = !!restocking?.price
    if (!restocking?.price) return
    const { currency, price } = restocking
    const bag = app.datamodel.Get('Bag')
    this.costIcon.Url = bag.GetCurrencyConfig(currency)!.icon
    SetProgGoodNumber(this.cost.node, bag.GetCurrencyNum(currency), price, true)
  }

  /** Until the next delivery. A shop that gets none names a day far away. */
  private countDown() {
    this.delTimer(this.timer)
    const { data } = this
    // A delivery time that has already passed also counts as within a day, so the clock shows and
    // its first tick sends for the goods.
    this.clock.active = !!data && data.autoRefreshTime - GetServerTime() <= DAY
    if (!this.clock.active) return
    this.timer = this.addTimer(0, 500, () => {
      // The time is read from the data this countdown started with. A later delivery counts from
      // the moment draw starts a new countdown.
      const left = data!.autoRefreshTime - GetServerTime()
      this.countdown.SetParams(formatTime(Math.max(0, left)))
      if (left > 0) return
      this.closeShutter(() => this.askForGoods())
      return true
    })
  }

  /**
   * An answer alone is not enough: the next delivery has to lie in the future, otherwise these are
   * still the old goods.
   */
  private get isDelivered() {
    return !!this.data && this.data.autoRefreshTime > GetServerTime()
  }

  /** Behind the door. A server whose clock is behind is asked again, but not without a pause. */
  private askForGoods() {
    const show = () => {
      // The answer may come after the view was closed. Going on would set a new timer that onClose
      // can no longer delete.
      if (!this.isRunning) return
      if (this.isDelivered) {
        this.draw()
        this.openShutter(0.35)
      } else {
        this.delTimer(this.timer)
        this.timer = this.addTimer(1000, 0, () => this.askForGoods())
      }
    }
    // A failed request takes the same way as an answered one. If the known data is still current
    // the shutter opens, otherwise the question is repeated after the pause.
    app.net.ask(new CS_SHOP_INFO(this.trader.shop), show, show)
  }

  // ---- buying

  buy(touch: Touch) {
    const offer = ShopSlot.of(touch).data!
    const { currency, price } = unitPrice(offer)!
    // Tested before the money, so a player who is also short learns that the goods are gone or
    // already his.
    if (!offer.num) {
      const text = this.isOwned(offer) ? 'Shop.Owned' : 'Shop.SoldOut'
      return tip(text, new LocalizationParams(this.itemOf(offer)?.name))
    }
    if (!this.pays(currency, price)) return
    // Whoever is refused sees something else than the trader has.
    const look = () => this.closeShutter(() => this.askForGoods())
    // Success needs no callback here, as the shelves are redrawn by the model's refresh event. A
    // refusal fetches the shop's goods anew behind the shutter.
    app.net.ask(new CS_SHOP_BUY(this.trader.shop, offer.id, 1), undefined, look)
  }

  /** Clothes come from elsewhere too. */
  private isOwned({ gcid }: ShopItemData) {
    const item = tables.shop_goods.get(gcid)?.itemCid
    return !!item && app.datamodel.Get('Partner').ownsClothes(item)
  }

  /**
   * Takes nothing from the purse: it compares, shows a tip if the money is short, and leaves the
   * payment to the server.
   */
  private pays(currency: number, price: number) {
    const bag = app.datamodel.Get('Bag')
    const isEnough = bag.GetCurrencyNum(currency) >= price
    if (!isEnough) tip('Shop.NotEnough', new LocalizationParams(bag.GetCurrencyConfig(currency)?.name))
    return isEnough
  }

  private itemOf = ({ gcid }: ShopItemData) => itemConfig(tables.shop_goods.get(gcid)!.itemCid)

  tellMore(touch: Touch) {
    const { itemCid, itemNum, itemType } = tables.shop_goods.get(ShopSlot.of(touch).data!.gcid)!
    // A holy item has its own window, which takes just the cid; other goods pass their config and
    // amount along.
    if (itemType === BagDataType.BT_HOLY) app.ui.Open('FloatBox', UIID.HolyInfoBox, false, itemCid)
    else {
      const data = { cid: itemCid, num: itemNum, typ: itemType }
      app.ui.Open('FloatBox', UIID.ITEM_INFO_BOX, false, { config: itemConfig(itemCid), data })
    }
  }

  refreshGoods() {
    const { restocking, trader } = this
    if (!restocking) return tip('Shop.noRefreshTime', app.localization.get_text(trader.title))
    // A free restock passes here as well, since any balance covers a price of 0.
    if (!this.pays(restocking.currency, restocking.price)) return
    this.closeShutter(() => this.deliver(trader.shop))
  }

  /**
   * Both outcomes open the shutter, because a refusal would otherwise leave the shop shut and the
   * button locked. The keeper's bubble appears for a success alone.
   */
  private deliver(shop: SHOP_TYPE) {
    const open = () => this.openShutter(0.35)
    app.net.ask(
      new CS_SHOP_REFRESH(shop),
      () => {
        open()
        tween(this.bubble).to(0.2, { opacity: 255 }).delay(1.5).to(0.5, { opacity: 0 }).unTimeScale().start()
      },
      open,
    )
  }

  /** Nobody buys before he has seen the new goods. */
  private closeShutter(behindIt: () => void) {
    // Locked before the shutter moves, so a second tap during the slide cannot order twice. The
    // callback runs once the shutter is fully down; if the tween is stopped earlier, it does not
    // run.
    this.restock.interactable = false
    Tween.stopAll(this.shutter)
    tween(this.shutter)
      .to(0.2, { y: -this.hold.height }, { easing: 'quadIn' })
      .call(behindIt)
      .unTimeScale()
      .start()
  }

  /**
   * Restocking becomes possible again when the shutter is all the way up, not when it starts to
   * rise.
   */
  private openShutter(seconds: number) {
    Tween.stopAll(this.shutter)
    tween(this.shutter)
      .to(seconds, { y: 0 }, { easing: 'quadOut' })
      .call(() => {
        this.restock.interactable = true
      })
      .unTimeScale()
      .start()
  }

  addMoney() {
    app.ui.Open('FloatBox', UIID.ChargeMoneyView, true)
  }
}
