import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { LoginDataModel } from '@/net/login/loginDataModel'
import { sdk } from '@/net/sdk'
import { Jump } from '@/ui/jump'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { CHARGE_GOODS_TYPE } from './messages'
import * as RECHARGE from './recharge'

const LISTED = 1
const VIP_PERKS = 21

export class ChargeItem extends ListItem {
  picture!: LoadSpriteAtlas
  diamond!: LocalizationLable
  price!: LocalizationLable
  /** What the next purchase brings on top. */
  bonus!: Node
  give!: LocalizationLable
  ticket!: LocalizationLable
}

/** Sells gold for money. */
export class ChargeMoneyView extends UIView {
  list!: List

  private get offers() {
    return tables.charge_money.getDataList().filter(({ type }) => type === LISTED)
  }

  override onOpen() {
    app.datamodel.Get('login').on(LoginDataModel.event.CHARGE_SUCCESSFULLY, this.refresh, this)
    this.refresh()
    if (!sdk.isPay()) this.Close()
  }

  onItemRender(node: Node, index: number) {
    const { id, icon, diamond, giveDiamond, rmb, ticket } = this.offers[index]
    const item = node.getComponent(ChargeItem)!
    item.picture.Url = icon
    item.diamond.SetParams(diamond)
    item.price.SetParams((rmb / 100).toFixed(2))
    const bonus = giveDiamond[app.datamodel.Get('login').GetChargeTimes(id)] ?? 0
    item.bonus.active = bonus > 0
    item.give.SetParams(bonus)
    item.ticket.SetParams(ticket)
  }

  onItemClick(touch: Touch) {
    const { productId, id } = this.offers[ListItem.of(touch)!.listId]
    RECHARGE.PaymentBySDK(productId, id, CHARGE_GOODS_TYPE.CGT_NORMAL, id)
  }

  onVipClick() {
    Jump.JumpTo(VIP_PERKS)
  }

  private refresh() {
    this.list.numItems = this.offers.length
  }
}
