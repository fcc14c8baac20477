import { LocalizationLable } from '@/core/localizationLable'
import { Component } from '@/engine/component'
import { GetArrivalTimeCDString, GetServerTime } from '@/ui/utils/time'

/** Counts down on the label of its node, in the text that the label has bound. */
export class Countdown extends Component {
  /** As `formatTime` takes it. */
  pattern = '{hh}:{mm}:{ss}'
  private timerId = 0

  /** Runs until a moment of the server's clock, then calls `ended` once. */
  until(moment: number, ended?: () => void) {
    this.stop()
    this.timerId = this.addTimer(0, 1000, () => {
      const isOver = moment <= GetServerTime()
      const left = GetArrivalTimeCDString(Math.max(moment, GetServerTime()), this.pattern)
      this.getComponent(LocalizationLable)!.SetParams(left)
      if (!isOver) return
      ended?.()
      return true
    })
  }

  stop() {
    this.delTimer(this.timerId)
  }
}
