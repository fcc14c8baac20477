/*
 * Lists the tasks of the can fund and sells the fund itself. The view listens while it is enabled:
 * a claimed reward refills the list, while fresh fund data or a purchase also renews the button.
 * Ownership is asked from the player's data each time and never kept here.
 */
import { app, tables } from '@/core/app'
import { midnight } from '@/core/dates'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Button } from '@/engine/widgets/button'
import { playerEvent } from '@/player/playerEvents'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import * as RECHARGE from '@/shop/pay/recharge'
import { RedDotConfig } from '@/ui/redDotConfig'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { msgID_FundInfo, msgID_GetFundReward } from '../messages'
import { CAN_FUND_PRICE, FUND_TYPE, type FundInfo } from '../rules'
import { fundMuteKey } from '../welfareDataModel'
import { FundRow } from './fundRow'

const { FT_CAN_FUND } = FUND_TYPE

/** Tasks that pay cans to whoever bought the fund. */
export class FundComp extends View {
  fundList!: List
  btnPurchase!: Button
  btnLabel!: LocalizationLable
  /** All that the fund pays. */
  canRewardNum!: LocalizationCurrency
  /**
   * The tasks last shown, kept because `onDisable` needs their ids to silence them.
   */
  private funds: FundInfo[] = []

  private get isOwned() {
    return app.datamodel.Get('Player').IsFundOwned(FT_CAN_FUND)
  }

  override onEnable() {
    app.datamodel.Get('Player').on(playerEvent.FUND_UPDATE, this.OnCanFundPurchased, this)
    app.net.hear(msgID_GetFundReward, this.FillFundList, this)
    app.net.hear(msgID_FundInfo, this.show, this)
    const total = app.datamodel.Get('WelFare').GetFundCanRewardTotal(FT_CAN_FUND)
    this.canRewardNum.SetCurrencyNum(total)
    this.show()
  }

  /** Whoever doesn't buy the fund hears no more of it until tomorrow. */
  override onDisable() {
    // Listeners on the data models and on the network are held apart, so each needs its own
    // removal.
    app.datamodel.targetOff(this)
    app.net.node.targetOff(this)
    // Owners keep their red dots, since these point at rewards they can claim.
    if (this.isOwned) return
    for (const { config } of this.funds) {
      // Removing the node clears the dot now; the stored time is what remembers the silence
      // afterwards.
      app.reddot.removeNode(RedDotConfig.CanFundCid(config.id))
      app.storage.set(fundMuteKey(config.id), { t: midnight(GetServerTime()) })
    }
  }

  private show() {
    this.FillFundList()
    this.SetPurchaseButton()
  }

  private FillFundList() {
    this.funds = app.datamodel.Get('WelFare').GetFundsByGroup(FT_CAN_FUND)
    this.fundList.fill(FundRow, this.funds)
  }

  purchase() {
    // Stops a second payment if this is called after the fund became owned, even though the button
    // is hidden by then.
    if (this.isOwned) return tip('Welfare.Purchased')
    const { productId, id } = tables.charge_money.get(CAN_FUND_PRICE)!
    RECHARGE.PaymentBySDK(productId, id, CHARGE_GOODS_TYPE.CGT_FUND_CAN, id)
  }

  private OnCanFundPurchased() {
    tip('Welfare.canFundPurchaseTip')
    // The rows must be filled again too, because their claim buttons are grey until the fund is
    // owned.
    this.show()
  }

  private SetPurchaseButton() {
    this.btnPurchase.node.active = !this.isOwned
    this.btnLabel.SetLangId('Welfare.UnlockPrice', RECHARGE.priceOf(CAN_FUND_PRICE))
  }
}
