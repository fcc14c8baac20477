/*
 * Shows how long idle profit can gather now and how long it could after one more clip. Show
 * subscribes to the profit model and fills the labels at once; each later update renews the limits
 * and the one-second timer, until Hide ends both.
 */
import { app, tables } from '@/core/app'
import { formatTime, MINUTE } from '@/core/dates'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Label } from '@/engine/pictures/label'
import type { ADButton } from '@/ui/ad/adButton'
import { ProfitDataModel } from './profitDataModel'

/** The panel of the idle profit box that makes it gather for longer. */
export class FriendHelp extends View {
  tips!: LocalizationLable
  /** The longest time that counts, now and after one more clip. */
  before!: Label
  after!: Label
  shareBtn!: ADButton
  private _timerId = 0

  private get profit() {
    return app.datamodel.Get('Profit')
  }

  Show() {
    this.node.active = true
    this.profit.on(ProfitDataModel.event.PROFIT_INFO_UPDATE, this.on_profit_info_update, this)
    this.on_profit_info_update()
  }

  Hide() {
    this.node.active = false
    this.profit.targetOff(this)
    this.delTimer(this._timerId)
  }

  private on_profit_info_update() {
    // An update can come while the timer of the last one still runs; without this two would tick
    // side by side.
    this.delTimer(this._timerId)
    this._timerId = this.addTimer(0, 1000, () => this.tips.SetParams(formatTime(this.profit.GetProfitTime())))
    const { max } = this.profit.profitInfo ?? { max: 0 }
    const { param } = tables.advertise.get(this.shareBtn.ad_cid)!
    const pattern = `^2>${app.localization.get_text('Public.DayHour')}`
    this.before.text = formatTime(max, pattern)
    // With 4 hours and a param of 30 it reads 4h 30m; at the button's maximum both labels show the
    // same.
    const longer = this.shareBtn.hasMax() ? max : max + param * MINUTE
    this.after.text = formatTime(longer, pattern)
  }
}
