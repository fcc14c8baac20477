import { HOUR, midnight } from '@/core/dates'

/** Arena seasons are weeks; fights count until an hour before midnight, when the day is settled. */
export function season(now: number) {
  const start_time = midnight(now)
  const end = new Date(start_time)
  end.setDate(end.getDate() + 1)
  const today_reward_time = end.getTime() - HOUR
  end.setDate(end.getDate() + ((8 - end.getDay()) % 7))
  return { t: end.getTime(), start_time, today_reward_time }
}
