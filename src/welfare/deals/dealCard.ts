/*
 * Shows a pack's contents, how often it was bought and its price, and sends the purchase on its
 * way. A pack without `rechargeCid` is free, which decides the colour, the red dot, the label and
 * the route that `buy` takes. The card doesn't update itself after a purchase; `DailyDealComp`
 * fills the list again.
 */
import type { Pack } from '@/activity/rules'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { Button } from '@/engine/widgets/button'
import * as RECHARGE from '@/shop/pay/recharge'
import { buyPack } from '@/ui/activities/offers'
import type { SlotCell } from '@/ui/activities/slotCell'
import { kit } from '@/ui/kit/style'
import { RedDotConfig } from '@/ui/redDotConfig'
import { tip } from '@/ui/utils/tip'
import { ListItem } from '@/ui/widgets/listItem'
import { CS_GIFT_PURCHASE_FREE } from '../messages'

/** A pack with its price. */
export class DealCard extends ListItem<Pack> {
  heading!: LocalizationLable
  cells: SlotCell[] = []
  counter!: LocalizationLable
  buyBtn!: Button
  price!: LocalizationLable
  reddot!: Node

  /**
   * Reads the count anew on each access. It goes by `this.data`, so that must already hold the
   * pack when `show` runs.
   */
  private get isSoldOut() {
    const { id, times } = this.data
    return app.datamodel.Get('WelFare').GetDailyGiftData(id).num >= times
  }

  show({ id, name, dropId, times, rechargeCid }: Pack) {
    this.heading.Setl10Text(name)
    const { length } = tables.drop_c.get(dropId)!.item
    this.cells.forEach((cell, i) => {
      // Cells beyond the pack's drops are hidden, since a reused card may still show them from
      // another pack.
      cell.node.active = i < length
      if (i < length) cell.showDrop(dropId, i)
    })
    this.counter.SetParams(app.datamodel.Get('WelFare').GetDailyGiftData(id).num, times)
    this.reddot.active = !rechargeCid && app.reddot.getAllValue(RedDotConfig.DailyGiftForFree(id)) > 0
    this.buyBtn.getComponent(Sprite)!.image = kit(rechargeCid ? 'btn-yellow' : 'btn-green')
    this.buyBtn.gray = this.isSoldOut
    // Free packs may be claimed one after the other, but nobody buys the next one in passing.
    this.buyBtn.deed = rechargeCid ? `buy ${id}` : 'claim'
    // Sold out is asked first, so a free pack that was taken doesn't still read as free.
    if (this.isSoldOut) this.price.SetLangId('Welfare.Purchased')
    else if (!rechargeCid) this.price.SetLangId('Welfare.free')
    else this.price.SetLangId('Vip.ChargePrice', RECHARGE.priceOf(rechargeCid))
  }

  buy() {
    const { id, name, rechargeCid } = this.data
    // A grey button still explains itself when this is called: the tip names the pack and says it
    // was purchased.
    if (this.isSoldOut) {
      return tip('empty', `${new LocalizationParams(name)} ${app.localization.get_text('Welfare.Purchased')}`)
    }
    // A paid pack goes through payment. A free one is only requested here, and its contents come
    // in a separate push.
    if (rechargeCid) buyPack(this.data)
    else app.net.ask(new CS_GIFT_PURCHASE_FREE(id))
  }
}
