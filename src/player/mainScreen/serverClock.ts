import { formatDate } from '@/core/dates'
import { View } from '@/engine/component'
import type { Label } from '@/engine/pictures/label'
import { GetServerTime } from '@/ui/utils/time'

/** The server's time of day, by which events begin and end. */
export class ServerClock extends View {
  ServerTime!: Label

  override onEnable() {
    this.addTimer(0, 1000, () => {
      this.ServerTime.text = formatDate(new Date(GetServerTime()), 'M/d hh:mm:ss', true)
    })
  }

  override onDisable() {
    this.clearTimer()
  }
}
