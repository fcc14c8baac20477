/*
 * Runs the page where gold is exchanged for cash. A press leads to exchange(), which checks the
 * daily count and the gold, hides the controls and asks the server; paid() then redraws the
 * counts, rolls up the gain and shows the rewards 1.6 seconds after the answer. The visible state
 * of infoBox doubles as the lock: while it is hidden, neither another exchange nor the close
 * button works. Rewards not yet seen wait in showRewards, and closing the view shows them at once.
 */
import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import { addDays, midnight } from '@/core/dates'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { Node } from '@/engine/node'
import { Skeleton } from '@/engine/skeleton/skeleton'
import type { Button } from '@/engine/widgets/button'
import type { Drop } from '@/net/messages'
import { watchItem } from '@/ui/items/watchItem'
import { showRewards } from '@/ui/reward/showRewards'
import { UIView } from '@/ui/uiView'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { rollNumber } from '@/ui/utils/rollNumber'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import { CS_BUY_MONEY, CS_BUY_MONEY_INFO } from './messages'
import { exchangePrice, exchangesADay } from './rules'

const MOST_AT_ONCE = 10
/** When the gain starts to count up, and when the rewards follow, in ms. */
const [GAIN, REWARDS] = [100, 1600]

/** The cash machine: gold goes in, cash comes out, some times a day. */
export class ExchangeMoneyView extends UIView {
  spine!: LoadNode
  todayRemain!: LocalizationLable
  exchangeNum!: LocalizationCurrency
  freeExchange!: Node
  goldExchange!: Node
  payButtons: Button[] = []
  goldOnceCostNum!: LocalizationCurrency
  goldTenCostNum!: LocalizationCurrency
  goldTenTitle!: LocalizationLable
  progNode!: Node
  progLabel!: LocalizationCurrency
  /** Holds the controls; gone while the machine works. */
  infoBox!: Node
  private midnightTimer = 0
  /** Shows what came out; the player hasn't seen it yet. */
  private showRewards: (() => void) | null = null

  override onOpen() {
    this.infoBox.active = true
    // Covers a model that arrives later, while the direct call of hum() below covers one already
    // attached. Without a node that call does nothing.
    this.spine.onDone = () => this.hum()
    this.spine.Url = 'model/cash_machine'
    this.hum()
    this.SetExchangeMoney()
    // The squad got further since.
    app.net.ask(new CS_BUY_MONEY_INFO(), () => this.showYield())
    watchItem(goods.gold, this.showPrices, this)
  }

  override onClose() {
    this.clearTimer()
    // Null once the rewards have been shown, so they don't appear a second time.
    this.showRewards?.()
  }

  private get buyMoney() {
    return app.datamodel.Get('Shop').GetBuyMoneyData() ?? { ExchangeTime: 0, BaseAmount: 0, freeTotal: 0 }
  }

  private get player() {
    return app.datamodel.Get('Player').playerData
  }

  private get exchangeTotal() {
    return exchangesADay(this.player.vip)
  }

  /** What the large button exchanges. */
  private get batch() {
    const left = this.exchangeTotal - this.buyMoney.ExchangeTime
    // With 20 exchanges a day and 17 made this is 3. With none left it goes back to 10, so that
    // the grayed button still shows a title and price for a full batch instead of for 0.
    return left > 0 ? Math.min(MOST_AT_ONCE, left) : MOST_AT_ONCE
  }

  private SetExchangeMoney() {
    const { buyMoney, exchangeTotal, batch } = this
    const { ExchangeTime, freeTotal } = buyMoney
    // Free exchanges come first in the day's count: with 2 free ones, the page shows free at 0 and
    // 1 made, and gold from 2 on.
    const isFree = freeTotal > ExchangeTime
    this.progNode.active = false
    this.freeExchange.active = isFree
    this.goldExchange.active = !isFree
    for (const button of this.payButtons) button.gray = ExchangeTime >= exchangeTotal
    if (isFree) this.todayRemain.SetLangId('Cash.FreeRemainTime', ExchangeTime, freeTotal)
    else this.todayRemain.SetLangId('Cash.RemainTime', ExchangeTime, exchangeTotal)
    this.showPrices()
    this.goldTenTitle.SetParams(batch)
    this.showYield()
    this.watchForMidnight()
  }

  /** What one exchange brings. */
  private showYield() {
    this.exchangeNum.SetCurrencyNum(this.buyMoney.BaseAmount)
  }

  private showPrices() {
    const { buyMoney, batch, player } = this
    const priceOf = (count: number) => exchangePrice(buyMoney.ExchangeTime, count)
    SetGoodNumber(this.goldOnceCostNum.node, player.tre, priceOf(1), true)
    SetGoodNumber(this.goldTenCostNum.node, player.tre, priceOf(batch), true)
  }

  /** Tomorrow has counts of its own. */
  private watchForMidnight() {
    // Fixed when the page is drawn. Worked out inside the timer, the next midnight would lie ahead
    // at every check and the page would never close.
    const tomorrow = addDays(midnight(GetServerTime()), 1)
    // SetExchangeMoney() comes here again after an exchange, so the earlier timer has to go first.
    this.delTimer(this.midnightTimer)
    this.midnightTimer = this.addTimer(0, 500, () => {
      if (GetServerTime() < tomorrow) return
      this.Close()
      return true
    })
  }

  OnExchangeOnce() {
    this.exchange(1)
  }

  OnExchangeTen() {
    this.exchange(this.batch)
  }

  OnCloseClicked() {
    if (this.infoBox.active) this.Back()
  }

  private exchange(count: number) {
    const { ExchangeTime } = this.buyMoney
    if (ExchangeTime >= this.exchangeTotal) return tip('Cash.TimesOut')
    // The gold must cover the whole batch; the count isn't cut down to what the player can afford.
    if (this.player.tre < exchangePrice(ExchangeTime, count)) {
      return tip('Public.NotEnoughItem', new LocalizationParams(tables.currency.get(goods.gold)!.name))
    }
    if (!this.infoBox.active) return
    this.infoBox.active = false
    this.machine?.setAnimation('attack01')
    this.machine?.addAnimation('idle01', true)
    // The gain is the difference in the player's cash and isn't read from the drop, so it is right
    // only if the balance is up to date by the time the answer is handled.
    const before = this.player.mny
    app.net.ask(
      new CS_BUY_MONEY(count),
      ({ drop }) => this.paid(drop, this.player.mny - before),
      () => {
        // After a failed request the controls must come back, or the page would stay locked, its
        // close button included.
        this.infoBox.active = true
      },
    )
  }

  private paid(drop: Drop[], gain: number) {
    const showControls = () => {
      this.infoBox.active = true
    }
    // Clears itself before it shows anything, so that the timer below and onClose() can't both
    // show the same rewards.
    this.showRewards = () => {
      this.showRewards = null
      showRewards(drop, showControls)
    }
    // If the page closed before the answer came, onClose() had nothing to show yet. The rewards
    // then appear here, without the animation.
    if (!this.isRunning) return this.showRewards()
    this.SetExchangeMoney()
    this.addTimer(GAIN, 0, () => {
      this.progNode.active = true
      const count = (value: number) => this.progLabel.SetAttVal(value, 'Public.attVal1')
      rollNumber(this.progNode, 0, gain, count, 1)
    })
    // Runs on after the gain has begun to roll. The optional call matters if the rewards were
    // shown by then.
    this.addTimer(REWARDS, 0, () => {
      this.progNode.active = false
      this.showRewards?.()
    })
  }

  private get machine() {
    return this.spine.attachNode?.getComponent(Skeleton)
  }

  private hum() {
    this.machine?.setAnimation('idle01', true)
  }
}
