import { addDays, HOUR, midnight } from '@/core/dates'

/** Arena seasons are weeks; fights count until an hour before midnight, when the day is settled. */
export function season(now: number) {
  const start_time = midnight(now)
  const tomorrow = addDays(start_time, 1)
  const t = addDays(tomorrow, (8 - new Date(tomorrow).getDay()) % 7)
  return { t, start_time, today_reward_time: tomorrow - HOUR }
}
