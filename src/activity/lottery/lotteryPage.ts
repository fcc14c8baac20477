import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Shape } from '@/engine/pictures/shape'
import { GetArrivalTimeCDString, GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { ActivityDataModel } from '../activityDataModel'
import { CS_LotteryInfo, type LotteryBuyInfo } from '../messages'
import type { UseLottery } from './useLottery'

/** By how many tickets hold a number; none is grey. */
const COLORS = [0x999191, 0x93cc70, 0x1073df, 0x9837e6, 0xff7416, 0xdf4a4a]

/** A number from 0 to 999. */
export class NumberBall extends ListItem<LotteryBuyInfo> {
  num!: LocalizationLable
  ball!: Shape

  show({ num, count }: LotteryBuyInfo) {
    this.num.SetLangId('empty', num)
    this.ball.color = COLORS[Math.min(count, COLORS.length - 1)]
  }
}

/** What can be won, the numbers that the player holds, and those that he lacks. */
export class LotteryPage extends View {
  issue!: LocalizationLable
  pool!: LocalizationCurrency
  countdown!: LocalizationLable
  rate!: LocalizationLable
  held!: LocalizationLable
  missing!: LocalizationLable
  numbers!: List
  useLottery!: UseLottery
  private showsMissing = false

  override onEnable() {
    app.datamodel.Get('Activity').on(ActivityDataModel.event.REFRESH_LOTTERY_INFO, this.show, this)
    this.addTimer(0, 1000, () => this.showTime())
    this.useLottery.Hide()
    this.show()
    app.net.ask(new CS_LotteryInfo())
  }

  override onDisable() {
    app.datamodel.targetOff(this)
    this.clearTimer()
  }

  chooseNumbers(_: unknown, index: number) {
    this.showsMissing = index === 1
    this.show()
    this.numbers.scrollView.scrollToTop()
  }

  useTickets() {
    if (app.datamodel.Get('Player').playerData.lottery_ticket > 0) this.useLottery.Show()
    else tip('lottery_ticket_no_tips')
  }

  private show() {
    const { lotteryInfo: info, unActiveNumberList } = app.datamodel.Get('Activity')
    if (!info) return
    this.issue.SetParams(info.issue)
    this.pool.SetCurrencyNum(info.pri)
    this.rate.SetLangId('empty', `${info.rate / 100}%`)
    this.held.SetParams(info.data.length)
    this.missing.SetParams(unActiveNumberList.length)
    const missing = unActiveNumberList.map(num => ({ num, count: 0 }))
    this.numbers.fill(NumberBall, this.showsMissing ? missing : info.data)
  }

  private showTime() {
    const left = app.datamodel.Get('Activity').getLotteryOpenTime()
    if (left <= 0) return this.countdown.SetLangId('未开放')
    const pattern = `^3>${app.localization.get_text('Public.DayHour')}`
    this.countdown.SetLangId('empty', GetArrivalTimeCDString(GetServerTime() + left, pattern))
  }
}
