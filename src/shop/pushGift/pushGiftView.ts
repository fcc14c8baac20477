/*
 * Shows one of the stage packs on offer, with its goods, price and remaining time, and lets the
 * player browse and buy. `gifts` is a copy of the offers as last seen and `index` is the place in
 * it; `row` and `show` read both. Buying only begins the payment. The view changes when the
 * activity data reports new offers, which leads through `refresh` back to `show`.
 */
import { activityEvent } from '@/activity/activityEvents'
import type { PushGiftItem } from '@/activity/messages'
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import * as RECHARGE from '@/shop/pay/recharge'
import { GoodItem } from '@/ui/items/goodItem'
import { UIView } from '@/ui/uiView'
import { GetServerTime } from '@/ui/utils/time'
import type { Countdown } from '@/ui/widgets/countdown'
import type { List } from '@/ui/widgets/list'

const STAGE_GIFT = 1

/** Packs for a short time, earned by clearing a stage. */
export class PushGiftView extends UIView {
  previous!: Node
  next!: Node
  dup!: LocalizationLable
  goods!: List
  buyBtn!: Button
  price!: LocalizationLable
  countdown!: Countdown
  private gifts: PushGiftItem[] = []
  private index = 0

  override onOpen({ cid }: PushGiftItem) {
    this.gifts = this.offers
    this.index = this.gifts.findIndex(gift => gift.cid === cid)
    // The pack may have ended or been bought before the view opened. Nothing can be shown then, as
    // `row` needs a valid index.
    if (this.index < 0) {
      logger.error(`未找到cid:${cid}的 关卡礼包`)
      return this.Close()
    }
    app.datamodel.Get('Activity').on(activityEvent.REFRESH_PUSH_GIFT_INFO, this.refresh, this)
    this.show()
  }

  override onClose() {
    this.countdown.stop()
    app.datamodel.Get('Activity').forgetPushGift()
  }

  /** Soonest end first. */
  private get offers() {
    return app.datamodel.Get('Activity').getTypePushGifts(STAGE_GIFT)
  }

  private get row() {
    // Needs a filled list and an index within it, so `refresh` closes the view before an empty
    // list gets here.
    return tables.push_gift.get(this.gifts[this.index].cid)!
  }

  private show() {
    const { id, para, dropId, rechargeCid } = this.row
    for (const arrow of [this.previous, this.next]) arrow.active = this.gifts.length > 1
    this.dup.SetParams(new LocalizationParams(tables.main_dup.find(para)?.name))
    this.goods.fill(GoodItem, ConfigUtil.get_drop_items([dropId]))
    this.price.Setl10Text(tables.charge_money.get(rechargeCid)!.name)
    this.buyBtn.deed = `buy ${id}`
    // The view closes when the shown pack ends, even if others are still on offer.
    this.countdown.until(this.gifts[this.index].t, () => this.Close())
  }

  showPrevious() {
    this.browse(-1)
  }

  showNext() {
    this.browse(1)
  }

  private browse(step: number) {
    const { length } = this.gifts
    // The length is added because `%` keeps the sign in JavaScript: from the first of three, a
    // step back gives (0 - 1 + 3) % 3 = 2, the last.
    this.index = (this.index + step + length) % length
    this.show()
  }

  buy() {
    const { id, rechargeCid } = this.row
    const { productId } = tables.charge_money.get(rechargeCid)!
    RECHARGE.PaymentBySDK(productId, rechargeCid, CHARGE_GOODS_TYPE.CGT_PUSH_GIFT, id)
  }

  /** What the player looks at stays. The next one takes its place when it was bought. */
  private refresh() {
    // Both are taken from the old list, since the pack may be absent from the new one.
    const { cid, t } = this.gifts[this.index]
    this.gifts = this.offers
    if (!this.gifts.length || t <= GetServerTime()) return this.Close()
    const index = this.gifts.findIndex(gift => gift.cid === cid)
    // If the second of three was bought, 1 % 2 = 1 shows the former third. If the last was bought,
    // 2 % 2 = 0 goes round to the first.
    this.index = index < 0 ? this.index % this.gifts.length : index
    this.show()
  }
}
