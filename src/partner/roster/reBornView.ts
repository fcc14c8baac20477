import { app } from '@/core/app'
import type { Node } from '@/engine/node'
import type { Drop } from '@/net/messages'
import { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { CS_PARTNER_REBORN, MsgID_ReBorn, type SC_PARTNER_REBORN } from '../messages'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    /** What a fresh start returns, and what sends the partner out of the formation. */
    [UIID.PartnerReborn]: [partnerId: number, goods: Drop[], leave: () => void]
  }
}

/** Offers a partner who leaves the formation a fresh start, for all that his growth has cost. */
export class ReBornView extends UIView {
  goodsList!: List
  private petID = 0
  private costGoods: Drop[] = []
  private leave!: () => void

  override onOpen(petID: number, costGoods: Drop[], leave: () => void) {
    Object.assign(this, { petID, costGoods, leave })
    this.goodsList.numItems = costGoods.length
  }

  onGoodsListRender(node: Node, index: number) {
    const cell = node.getComponent(GoodItem)!
    cell.setStyle(ITEM_STYLE.NUM)
    cell.SetDropItems(this.costGoods, index)
  }

  OnRebornClicked() {
    app.net.send(MsgID_ReBorn, new CS_PARTNER_REBORN(this.petID), {
      callback: (_: 0, { code, drop }: SC_PARTNER_REBORN) => {
        if (code === 0) app.ui.Open('RewardBox', UIID.REWARD_BOX, true, drop)
      },
    })
    this.OnDirectQuitClicked()
  }

  OnDirectQuitClicked() {
    this.Back()
    this.leave()
  }
}
