import { app } from '@/core/app'
import { DAY, formatTime } from '@/core/dates'
import { LocalizationLable } from '@/core/localizationLable'
import { Component } from '@/engine/component'
import { GetServerTime } from '@/ui/utils/time'

/** Counts down on the label of its node, in the text that the label has bound. */
export class Countdown extends Component {
  /** As `formatTime` takes it; by default hours, minutes and seconds, with the days before them if there are some. */
  pattern = ''
  private timerId = 0

  /** Runs until a moment of the server's clock, then calls `ended` once. */
  until(moment: number, ended?: () => void) {
    this.stop()
    this.timerId = this.addTimer(0, 1000, () => {
      const left = Math.max(0, moment - GetServerTime())
      const usual = left < DAY ? 'Public.hhmmssCD' : 'Public.CrossDayCD'
      const text = formatTime(left, this.pattern || app.localization.get_text(usual))
      this.getComponent(LocalizationLable)!.SetParams(text)
      if (left) return
      ended?.()
      return true
    })
  }

  stop() {
    this.delTimer(this.timerId)
  }
}
