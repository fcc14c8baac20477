/*
 * Runs one privilege card, from its offer to its daily claims and its end. `show` redraws
 * everything from the welfare model and the card's row in `vip_card`; it runs on enabling, on each
 * `msgID_PrivilegeInfo`, after a claim, and when the timer finds that the card can be bought
 * again. `press` asks the model the same questions in the same order as `showButton`, so that a
 * tap does what the caption says.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { Button } from '@/engine/widgets/button'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import * as RECHARGE from '@/shop/pay/recharge'
import type { SlotCell } from '@/ui/activities/slotCell'
import { kit } from '@/ui/kit/style'
import { showRewards } from '@/ui/reward/showRewards'
import { GetArrivalTimeCDString } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import { CS_GET_PRIVILEGE_CARD_REWARD, CS_PURCHASE_PRIVILEGE_CARD, msgID_PrivilegeInfo } from '../messages'
import { PRIVILEGE_CARD } from '../rules'

/** A card that pays every day: one button buys it, then claims, then tells how long it lasts. */
export class PrivilegeCard extends View {
  /**
   * Picks the table row and the model's data; the page sets it for each card.
   */
  card = PRIVILEGE_CARD.P_MOON_CARD
  cardName!: LocalizationLable
  perks: LocalizationLable[] = []
  /** What it gives at once, and what each day. */
  atOnce: SlotCell[] = []
  daily: SlotCell[] = []
  eachDay!: Node
  cardBtn!: Button
  caption!: LocalizationLable
  taken!: Node
  /**
   * The one timer of `watchEnd`, kept so that a redraw or disabling can stop it.
   */
  private timer = 0

  private get welfare() {
    return app.datamodel.Get('WelFare')
  }

  /**
   * Each kind of card must have a row, as nothing here handles a missing one.
   */
  private get row() {
    return tables.vip_card.get(this.card)!
  }

  override onEnable() {
    // Bought, taken, or a new day: the model asks each time.
    app.net.hear(msgID_PrivilegeInfo, this.show, this)
    this.show()
  }

  override onDisable() {
    // Drops the listener that `onEnable` added, so a hidden card is not redrawn.
    app.net.node.targetOff(this)
    this.delTimer(this.timer)
  }

  show() {
    const { card, welfare, row } = this
    // Must come before `showButton`, which may start a new timer. An old one would keep its
    // outdated `canClaim` and could write a countdown over the claim caption.
    this.delTimer(this.timer)
    this.cardName.Setl10Text(row.name)
    this.showPerks()
    const isKnown = !!welfare.GetPrivilegeCardData(card)
    // Grey marks the gift as received. Cards without a `rechargeCid` keep its colours.
    fill(this.atOnce, row.buyReward, isKnown && row.rechargeCid > 0)
    fill(this.daily, row.dailyReward, false)
    this.eachDay.active = row.dailyReward > 0
    this.showButton()
  }

  press() {
    const { card, welfare, row } = this
    if (welfare.IsPrivilegeCardCanBuy(card)) return this.buy()
    if (!welfare.IsPrivilegeCardCanReward(card))
      return tip('Vip.AlreadyRewardedInfo', new LocalizationParams(row.name))
    app.net.ask(new CS_GET_PRIVILEGE_CARD_REWARD(card), ({ drop }) => {
      showRewards(drop)
      this.show()
    })
  }

  private buy() {
    const { card, row } = this
    // No price: the server is asked directly. Either way the card changes only once
    // `msgID_PrivilegeInfo` arrives.
    if (!row.rechargeCid) return app.net.ask(new CS_PURCHASE_PRIVILEGE_CARD(card))
    const { productId, id } = tables.charge_money.get(row.rechargeCid)!
    RECHARGE.PaymentBySDK(productId, id, CHARGE_GOODS_TYPE.CGT_PRIVILEGE_CARD, card)
  }

  private showPerks() {
    const { profitAddTime, profitAddRatio, freeDraw, freeAd } = this.row
    // Rounding down can drop a perk: a `profitAddTime` of 125 shows 2, but 59 gives 0 and is left
    // out.
    const perks: [langId: string, value: number][] = [
      ['Vip.PrivilegeDesp1', Math.floor(profitAddTime / 60)],
      ['Vip.PrivilegeDesp2', Math.floor(profitAddRatio / 100)],
      ['Vip.PrivilegeDesp3', freeDraw],
      ['Vip.PrivilegeDesp4', freeAd],
    ]
    // Given perks move up without gaps: values 2, 0, 1, 0 fill the first two labels with the first
    // and third perk and hide the other two.
    const given = perks.filter(([, value]) => value > 0)
    this.perks.forEach((label, i) => {
      label.node.active = i < given.length
      if (i < given.length) label.SetLangId(...given[i])
    })
  }

  private showButton() {
    const { card, welfare, caption, row } = this
    const canBuy = welfare.IsPrivilegeCardCanBuy(card)
    const canClaim = welfare.IsPrivilegeCardCanReward(card)
    this.taken.active = !canBuy && !canClaim
    this.cardBtn.gray = this.taken.active
    // Yellow only where money is due; free, claimable and taken cards are green.
    this.cardBtn.getComponent(Sprite)!.image = kit(canBuy && row.rechargeCid ? 'btn-yellow' : 'btn-green')
    if (canBuy && !row.rechargeCid) caption.SetLangId('Welfare.free')
    else if (canBuy) caption.SetLangId('Vip.ChargePrice', RECHARGE.priceOf(row.rechargeCid))
    else if (canClaim) caption.SetLangId('Public.canClaimed')
    else caption.SetLangId('Vip.AlreadyGet')
    // Cards with a duration of 1 or less keep their plain caption and get no timer.
    if (!canBuy && row.duration > 1) this.watchEnd(canClaim)
  }

  /** A card that ends can be bought again. */
  private watchEnd(canClaim: boolean) {
    const { t } = this.welfare.GetPrivilegeCardData(this.card)!
    // Runs at once, then every 5 seconds.
    this.timer = this.addTimer(0, 5000, () => {
      if (this.welfare.IsPrivilegeCardCanBuy(this.card)) {
        // Stops this timer and starts no other, since the card can be bought now.
        this.show()
        return true
      }
      const pattern = `^1>${app.localization.get_text('Public.DayHour')}`
      // While a gift waits, its claim caption stays and the timer only looks for the end.
      if (!canClaim) this.caption.SetLangId('empty', GetArrivalTimeCDString(t, pattern))
    })
  }
}

/**
 * A drop of 2 items shows two cells and hides the third; a `dropId` of 0 hides them all.
 */
function fill(cells: SlotCell[], dropId: number, isGray: boolean) {
  const count = dropId ? tables.drop_c.get(dropId)!.item.length : 0
  cells.forEach((cell, i) => {
    cell.node.active = i < count
    if (i >= count) return
    cell.showDrop(dropId, i)
    cell.item.setGray(isGray)
  })
}
