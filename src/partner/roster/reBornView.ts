import { app } from '@/core/app'
import type { Drop } from '@/net/messages'
import { GoodItem } from '@/ui/items/goodItem'
import { showRewards } from '@/ui/reward/showRewards'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { CS_PARTNER_REBORN } from '../messages'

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
  private leave!: () => void

  override onOpen(petID: number, costGoods: Drop[], leave: () => void) {
    Object.assign(this, { petID, leave })
    this.goodsList.fill(GoodItem, costGoods)
  }

  OnRebornClicked() {
    app.net.ask(new CS_PARTNER_REBORN(this.petID), ({ drop }) => showRewards(drop))
    this.OnDirectQuitClicked()
  }

  OnDirectQuitClicked() {
    this.Back()
    this.leave()
  }
}
