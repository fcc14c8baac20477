import { ConfigUtil } from '@/config/config'
import { tables } from '@/core/app'
import { addDays, HOUR } from '@/core/dates'

const SUNDAY = 7
const TRIES = 9000730

/** Fights and sweeps of a day. */
export const triesOfDay = () => ConfigUtil.get_discrete_data_to_numbers(TRIES)[0]

/** Monday 1 to Sunday 7, as the group's days are written. */
const weekday = (day: number) => day || SUNDAY

/** The weekday of a moment where the reader lives, when the group is open on it; else 0. */
export function openWeekday(group: number, time: number) {
  const day = weekday(new Date(time).getDay())
  return tables.resource_grab_group.get(group)!.openTime.includes(day) ? day : 0
}

export const CLOSED = -1
const ALWAYS = -2

/** When the group closes: the first midnight that begins a day on which it is shut. */
export function endOfOpening(group: number, now: number) {
  if (!openWeekday(group, now)) return CLOSED
  for (let k = 1; k <= 7; k++) {
    const day = addDays(now, k)
    if (!openWeekday(group, day)) return day
  }
  return ALWAYS
}

/** Players go by their own calendar: is the group open today anywhere on earth? */
export const isOpenSomewhere = (group: number, now: number) =>
  [-12, 0, 14].some(hours => {
    const day = weekday(new Date(now + hours * HOUR).getUTCDay())
    return tables.resource_grab_group.get(group)!.openTime.includes(day)
  })

/** The first stage of a group that isn't cleared yet. */
export const nextStage = (group: number, cleared: readonly number[]) =>
  ConfigUtil.get_resouce_grab_by_group(group)?.find(({ id }) => !cleared.includes(id))
