/*
 * Lists the charge_money rows of the listed type and starts a payment for the one that is tapped.
 * The bonus on a row depends on how often it was bought, so the list is filled again after a
 * successful charge and whenever the purchase counts arrive.
 */
import type { TableRecord } from '@/config/schema'
import { Shortcut } from '@/config/shortcut'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { LoginDataModel } from '@/net/login/loginDataModel'
import { MsgID_ChargeTimes } from '@/net/loginMessages'
import { sdk } from '@/net/sdk'
import { Jump } from '@/ui/jump'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { CHARGE_GOODS_TYPE } from './messages'
import * as RECHARGE from './recharge'

const LISTED = 1

/** An offer of the list. */
export class ChargeItem extends ListItem<TableRecord<'charge_money'>> {
  picture!: LoadSpriteAtlas
  diamond!: LocalizationLable
  price!: LocalizationLable
  /** What the next purchase brings on top. */
  bonus!: Node
  give!: LocalizationLable
  ticket!: LocalizationLable

  show({ id, icon, diamond, giveDiamond, ticket }: TableRecord<'charge_money'>) {
    this.picture.Url = icon
    this.diamond.SetParams(diamond)
    this.price.SetParams(RECHARGE.priceOf(id))
    // The purchases made so far pick the bonus of the next one. With bonuses 6480 and 1296 the
    // first purchase adds 6480, the second 1296, and from the third on the missing entry counts as
    // 0 and hides the mark.
    const bonus = giveDiamond[app.datamodel.Get('login').GetChargeTimes(id)] ?? 0
    this.bonus.active = bonus > 0
    this.give.SetParams(bonus)
    this.btnCom!.deed = `bonus ${bonus}`
    this.ticket.SetParams(ticket)
  }
}

/** Sells gold for money. */
export class ChargeMoneyView extends UIView {
  list!: List

  override onOpen() {
    app.datamodel.Get('login').on(LoginDataModel.event.CHARGE_SUCCESSFULLY, this.refresh, this)
    app.net.hear(MsgID_ChargeTimes, this.refresh, this)
    this.refresh()
    // Where the sdk offers no payment the view closes itself right after opening.
    if (!sdk.isPay()) this.Close()
  }

  onItemClick(touch: Touch) {
    const { productId, id } = ChargeItem.of(touch).data
    // The row's id goes in twice, since for normal goods the row is both the price and the offer.
    // FirstChargeView passes an offer id of its own there.
    RECHARGE.PaymentBySDK(productId, id, CHARGE_GOODS_TYPE.CGT_NORMAL, id)
  }

  onVipClick() {
    Jump.JumpTo(Shortcut.WELFARE)
  }

  private refresh() {
    const offers = tables.charge_money.getDataList().filter(({ type }) => type === LISTED)
    this.list.fill(ChargeItem, offers)
  }
}
