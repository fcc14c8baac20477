/*
 * Lets the player turn lottery tickets into numbers. `UseLottery` asks for an amount, sends it,
 * and on the answer closes its question and hands the drawn numbers to `LotteryRewardBox`. Both
 * read the data model afresh and keep no copy of tickets or numbers.
 */
import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { tip } from '@/ui/utils/tip'
import type { CountPicker } from '@/ui/widgets/countPicker'
import type { List } from '@/ui/widgets/list'
import { CS_BuyLottery } from '../messages'
import { NumberBall } from './numberBall'

/** Lists the numbers that tickets drew. */
export class LotteryRewardBox extends View {
  itemList!: List

  Show(numbers: number[]) {
    this.node.active = true
    const held = app.datamodel.Get('Activity').lotteryInfo?.data ?? []
    // A number the player holds brings its full count, which sets the ball's colour; one not found
    // there counts as 1. A number drawn twice gets two balls.
    this.itemList.fill(
      NumberBall,
      numbers.map(num => held.find(one => one.num === num) ?? { num, count: 1 }),
    )
  }

  Hide() {
    this.node.active = false
  }
}

/** Asks how many tickets to use. */
export class UseLottery extends View {
  question!: Node
  counter!: CountPicker
  descText!: LocalizationLable
  lotteryRewardBox!: LotteryRewardBox

  Show() {
    if (!this.tickets) return tip('lottery_ticket_no_tips')
    this.question.active = true
    this.descText.Setl10Text(tables.currency.get(goods.lotteryTicket)!.intro)
    this.counter.max = this.tickets
    this.counter.pick(1)
  }

  Hide() {
    this.question.active = false
    this.lotteryRewardBox.Hide()
  }

  onMaxClick() {
    this.counter.pick(this.tickets)
  }

  onUseClick() {
    // Closes the question alone, whereas `Hide` would close the box of drawn numbers too.
    const hide = () => {
      this.question.active = false
    }
    // Looks again, since the tickets may have gone while the question was open.
    if (!this.tickets) return hide()
    app.net.ask(
      new CS_BuyLottery(this.counter.value),
      ({ lottery_ticket }) => {
        hide()
        this.lotteryRewardBox.Show(lottery_ticket)
      },
      hide,
    )
  }

  private get tickets() {
    return app.datamodel.Get('Player').playerData.lottery_ticket
  }
}

export { UseLottery as useLottery }
