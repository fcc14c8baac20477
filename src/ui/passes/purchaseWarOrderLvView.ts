/*
 * Lets the player choose how many levels to buy and shows what they bring and cost before the
 * request is sent. onOpen sets the limit of the picker, SetPrice redraws rewards, target level and
 * price for the chosen count, and purchase checks everything again before it asks the server. The
 * pass and the price are read afresh at each use, because both may change while the screen is
 * open.
 */
import { ConfigUtil } from '@/config/config'
import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Button } from '@/engine/widgets/button'
import { GoodItem } from '@/ui/items/goodItem'
import { watchItem } from '@/ui/items/watchItem'
import { UIView } from '@/ui/uiView'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { tip } from '@/ui/utils/tip'
import type { CountPicker } from '@/ui/widgets/countPicker'
import type { List } from '@/ui/widgets/list'
import { CS_PURCHASE_WARORDER_LV } from '@/welfare/messages'
import { levelsForSale, levelsOf, passLevelsPrice, WAR_ORDER_TYPE } from '@/welfare/rules'

/**
 * Gives the arguments of onOpen a type under this screen's id.
 */
declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.PurchaseWarOrderLvView]: [type: WAR_ORDER_TYPE, count?: number]
  }
}

/** Sells levels of a battle pass for gold, each dearer than the one before. */
export class PurchaseWarOrderLvView extends UIView {
  rewardItemList!: List
  purchaseNum!: CountPicker
  priceLabel!: LocalizationLable
  btnPurchase!: Button
  /** The level that the pass will have. */
  purchaseInfo!: LocalizationLable
  private type = WAR_ORDER_TYPE.WOT_SEVENDAY

  private get pass() {
    return app.datamodel.Get('WelFare').GetWarOrderData(this.type)
  }

  override onOpen(type: WAR_ORDER_TYPE, count = 1) {
    // Comes first, since the pass and the price are looked up by it.
    this.type = type
    // With no pass or nothing left for sale the limit is 0. The count then becomes 0 too, whatever
    // was asked for.
    this.purchaseNum.max = this.pass ? Math.max(0, levelsForSale(type, this.pass)) : 0
    this.purchaseNum.value = Math.min(count, this.purchaseNum.max)
    this.SetPrice()
    // The price is drawn against the gold in the bag, so it is redrawn when that changes.
    watchItem(goods.gold, this.SetPrice, this)
  }

  SetPrice() {
    const { pass, type } = this
    const count = this.purchaseNum.value
    if (!pass) return
    // From level 10 a count of 3 gives the levels 11, 12 and 13: the current one is left out, the
    // last one is included.
    const levels = levelsOf(type).filter(({ level }) => level > pass.lv && level <= pass.lv + count)
    // The paid rewards count only if pass.stat is set. Levels without a reward on a track have a 0
    // there, which is dropped.
    const drops = levels.flatMap(({ drop1, drop2 }) => [drop1, pass.stat ? drop2 : 0]).filter(drop => drop)
    this.rewardItemList.fill(GoodItem, ConfigUtil.get_drop_items(drops))
    this.purchaseInfo.SetParams(pass.lv + count)
    const gold = app.datamodel.Get('Bag').GetGoodsNum(goods.gold)
    SetGoodNumber(this.priceLabel.node, gold, this.price)
    this.btnPurchase.gray = this.purchaseNum.max < 1
  }

  purchase() {
    const { pass, type } = this
    const { activityId } = tables.zhan_cfg.get(type)!
    const group = tables.operating_activities.get(activityId)?.group
    // A pass whose activity has no entry in the table has no group, and is sold without regard to
    // time.
    if (group !== undefined && !app.datamodel.Get('Activity').hasActivityOpenTime(group)) {
      tip('Activity.Expired', '')
      return this.Back()
    }
    const { max, value } = this.purchaseNum
    if (!pass || max < 1 || value > max) return
    if (app.datamodel.Get('Bag').GetGoodsNum(goods.gold) < this.price) {
      return tip('Public.NotEnoughItem', new LocalizationParams(tables.currency.get(goods.gold)!.name))
    }
    // The screen closes without waiting for the answer; the tip comes with the reply.
    app.net.ask(new CS_PURCHASE_WARORDER_LV(type, value), () => tip('Welfare.WarOrderLevelPurchasedOK'))
    this.Back()
  }

  /**
   * Depends on the earlier purchases as well as on the count; without a pass these are taken as 0.
   */
  private get price() {
    return passLevelsPrice(this.type, this.pass?.lv_buy_times ?? 0, this.purchaseNum.value)
  }
}
