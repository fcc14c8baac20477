import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { LocalizationParams } from '@/core/localization'
import type { EventId } from '@/engine/events'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { itemConfig } from '@/ui/items/goodsRecord'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'
import { tip } from '@/ui/utils/tip'
import * as MSG_BUY_MONEY from './cash/messages'
import * as MSG_SHOP from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    Shop: ShopDataModel
  }
}

export interface ShopData {
  scid: MSG_SHOP.SHOP_TYPE
  /** In the order of their rows. */
  itemList: MSG_SHOP.ShopItemData[]
  /** Server time of the next goods. */
  autoRefreshTime: number
  purchaseTimes: number
  /** How often the player restocked today. */
  refreshTimes: number
}

/** The cash machine, which turns gold into cash. */
export interface BuyMoneyInfo {
  /** Exchanges made today. */
  ExchangeTime: number
  /** Cash that one brings. */
  BaseAmount: number
  /** Free exchanges a day. */
  freeTotal: number
}

/** What each shop sells and how often the player may still buy it. */
export class ShopDataModel extends DataModel {
  static readonly event = {
    /** Other goods, or fewer. */
    Refresh: 0 as EventId,
  }

  /** Absent until the cash machine has told. */
  private buyMoneyData?: BuyMoneyInfo
  private readonly shopData = new Map<MSG_SHOP.SHOP_TYPE, ShopData>()

  override onInit() {
    this.hear(MSG_SHOP.MsgId_ShopInfo, this.stock)
    this.hear(MSG_SHOP.MsgID_BuyShopItem, this.onBought)
    this.hear(MSG_SHOP.MsgID_RefreshShop, this.onRestocked)
    this.hear(MSG_BUY_MONEY.MsgId_BuyMoneyInfo, this.onExchanges)
    this.hear(MSG_BUY_MONEY.MsgId_BuyMoney, this.onExchanged)
    this.hear(MsgID_ZeroUpdate, this.askForAll)
    this.askForAll()
  }

  /** Null until the shop has told what it has. */
  GetShopData(shop: MSG_SHOP.SHOP_TYPE) {
    return this.shopData.get(shop) ?? null
  }

  /** The first offer of the shop that sells an item. */
  GetShopItemData(shop: MSG_SHOP.SHOP_TYPE, itemCid: number) {
    const sells = ({ gcid }: MSG_SHOP.ShopItemData) => tables.shop_goods.get(gcid)?.itemCid === itemCid
    return this.GetShopData(shop)?.itemList.find(sells) ?? null
  }

  private askForAll() {
    for (const { id } of tables.shop_stencil.getDataList()) {
      if (id === MSG_SHOP.SHOP_TYPE.ST_GUILD && !app.datamodel.Get('Player').HasGuild()) continue
      app.net.ask(new MSG_SHOP.CS_SHOP_INFO(id))
    }
    app.net.ask(new MSG_BUY_MONEY.CS_BUY_MONEY_INFO())
  }

  private stock({ scid, gd = [], nrt, num, times }: MSG_SHOP.SC_SHOP_INFO) {
    this.shopData.set(scid, {
      scid,
      itemList: gd.sort((a, b) => a.gcid - b.gcid),
      autoRefreshTime: nrt,
      purchaseTimes: num,
      refreshTimes: times,
    })
  }

  private onBought({ scid, id, num, drop }: MSG_SHOP.SC_SHOP_BUY) {
    const offer = this.GetShopData(scid)?.itemList.find(item => item.id === id)
    if (!offer) return
    offer.num = num
    this.emit(ShopDataModel.event.Refresh)
    if (!app.ui.hasGroupOpen('RewardBox')) return showRewards(drop)
    // What is missing for another try is bought in front of the rewards of the last one.
    for (const { key, val } of drop) {
      tip('Shop.gained', new LocalizationParams(itemConfig(key)?.name), val)
    }
  }

  private onRestocked(reply: MSG_SHOP.SC_SHOP_REFRESH) {
    if (!this.GetShopData(reply.scid)) return
    this.stock(reply)
    this.emit(ShopDataModel.event.Refresh)
  }

  // ---- the cash machine

  GetBuyMoneyData() {
    return this.buyMoneyData
  }

  private onExchanges({ num, drop }: MSG_BUY_MONEY.SC_BUY_MONEY_INFO) {
    const BaseAmount = drop.find(({ key }) => key === goods.cash)?.val ?? 0
    const freeTotal = tables.gold_exchange.getDataList().filter(({ costNum }) => costNum === 0).length
    this.buyMoneyData = { ExchangeTime: num, BaseAmount, freeTotal }
    this.showFreeExchanges()
  }

  private onExchanged({ num }: MSG_BUY_MONEY.SC_BUY_MONEY) {
    if (!this.buyMoneyData) return
    this.buyMoneyData.ExchangeTime = num
    this.showFreeExchanges()
  }

  showFreeExchanges() {
    if (!this.buyMoneyData) return
    const { freeTotal, ExchangeTime } = this.buyMoneyData
    app.reddot.setValue(RedDotConfig.ExchangeMoney(), freeTotal > ExchangeTime ? 1 : 0)
  }
}
