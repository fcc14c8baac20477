import { app } from '@/core/app'
import { formatTime } from '@/core/dates'
import { LocalizationLable } from '@/core/localizationLable'
import { Component } from '@/engine/component'

/** Says on its label when the next draw is free. */
export class FreeCountdown extends Component {
  static requires = [LocalizationLable]
  private timer = 0

  /** `ended` hears that the draw is free now. */
  watch(id: number, ended?: () => void) {
    this.delTimer(this.timer)
    this.timer = this.addTimer(0, 300, () => {
      const wait = app.datamodel.Get('Recruit').GetFreeRecruitRemainTime(id)
      const text = wait ? 'Public.FreeCD' : 'Public.CanFreeRecruit'
      this.getComponent(LocalizationLable)!.SetLangId(text, formatTime(wait))
      if (wait) return
      ended?.()
      return true
    })
  }
}
