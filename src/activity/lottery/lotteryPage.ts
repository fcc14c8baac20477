/*
 * Shows the state of the lottery from the activity data model, which it only reads. On being
 * enabled it draws what is already known and then asks for news; the refresh event draws it again.
 * The tabs only switch which numbers fill the list, while a timer keeps the countdown going apart
 * from the rest.
 */
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import { GetArrivalTimeCDString, GetServerTime } from '@/ui/utils/time'
import type { List } from '@/ui/widgets/list'
import { ActivityDataModel } from '../activityDataModel'
import { CS_LotteryInfo } from '../messages'
import { NumberBall } from './numberBall'

/** In the cartons that are always there. */
const PLACES = 21

/** What can be won, the numbers that the player holds, and those that he lacks. */
export class LotteryPage extends View {
  issue!: LocalizationLable
  pool!: LocalizationCurrency
  countdown!: LocalizationLable
  rate!: LocalizationLable
  held!: LocalizationLable
  missing!: LocalizationLable
  numbers!: List
  private showsMissing = false

  override onEnable() {
    app.datamodel.Get('Activity').on(ActivityDataModel.event.REFRESH_LOTTERY_INFO, this.show, this)
    this.addTimer(0, 1000, () => this.showTime())
    this.show()
    app.net.ask(new CS_LotteryInfo())
  }

  /**
   * Undoes what `onEnable` set up; otherwise each return to the page would add another listener
   * and timer.
   */
  override onDisable() {
    app.datamodel.targetOff(this)
    this.clearTimer()
  }

  chooseNumbers(_: unknown, index: number) {
    this.showsMissing = index === 1
    this.show()
    this.numbers.scrollView.scrollToTop()
  }

  private show() {
    const { lotteryInfo: info, unActiveNumberList } = app.datamodel.Get('Activity')
    if (!info) return
    this.issue.SetParams(info.issue)
    this.pool.SetCurrencyNum(info.pri)
    // The rate is in hundredths of a percent: 125 reads as 1.25%.
    this.rate.SetLangId('empty', `${info.rate / 100}%`)
    this.held.SetParams(info.data.length)
    this.missing.SetParams(unActiveNumberList.length)
    const missing = unActiveNumberList.map(num => ({ num, count: 0 }))
    const numbers = this.showsMissing ? missing : info.data
    // Five numbers get 16 free places, 30 get none. An empty list gets none either, so that it
    // stays empty and its notice can show.
    const free = numbers.length ? Math.max(0, PLACES - numbers.length) : 0
    this.numbers.fill(NumberBall, [...numbers, ...Array<null>(free).fill(null)])
  }

  private showTime() {
    const left = app.datamodel.Get('Activity').getLotteryOpenTime()
    if (left <= 0) return this.countdown.SetLangId('未开放')
    const pattern = `^3>${app.localization.get_text('Public.DayHour')}`
    // `left` is a span of time, but the formatter takes the moment of arrival, so the server's
    // time is added.
    this.countdown.SetLangId('empty', GetArrivalTimeCDString(GetServerTime() + left, pattern))
  }
}
