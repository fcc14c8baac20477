import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import { GetArrivalTimeCDString } from '@/ui/utils/time'

/** Counts down to the end of an activity. One without an end shows nothing. */
export class GroupClock extends View {
  label!: LocalizationLable
  /** How `formatTime` picks the units. */
  units = '^2>'
  /** Text around the time. */
  langId = 'empty'
  /** Called once when the time is over. */
  ended?: () => void
  private shown = 0
  private timer = 0

  override onEnable() {
    this.group = this.shown
  }

  /** What nobody sees ends without a word. */
  override onDisable() {
    this.delTimer(this.timer)
  }

  get group() {
    return this.shown
  }

  set group(group: number) {
    this.shown = group
    this.delTimer(this.timer)
    if (!group || !this.isRunning) return
    this.tick()
    this.timer = this.addTimer(1000, 1000, () => this.tick())
  }

  private tick() {
    const activity = app.datamodel.Get('Activity')
    const end = activity.getActivityOpenTime(this.shown)?.[1]
    const isOpen = activity.hasActivityOpenTime(this.shown)
    this.node.opacity = isOpen && end === -1 ? 0 : 255
    if (isOpen && end !== undefined) {
      const pattern = this.units + app.localization.get_text('Public.DayHour')
      this.label.SetLangId(this.langId, GetArrivalTimeCDString(end, pattern))
      return
    }
    this.label.SetLangId('Activity.未开放')
    this.ended?.()
    return true
  }
}
