import { app } from '@/core/app'
import { formatTime } from '@/core/dates'

export const GetServerTime = () => app.serverData.GetTime()

/** How long it is until a moment, as `formatTime` writes it. */
export const GetArrivalTimeCDString = (moment: number, pattern: string) =>
  formatTime(moment - GetServerTime(), pattern)
