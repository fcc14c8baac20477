import { addDays, dayOf, HOUR, midnight } from '@/core/dates'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { MsgId_FriendInfo } from '@/social/friend/messages'
import { msgID_GuildInfo } from '@/social/guild/messages'
import { everyDay } from './moments'
import type { Role } from './role'

const monday = (day: number) => addDays(day, -((new Date(day).getDay() + 6) % 7))
const firstOfMonth = (day: number) => addDays(day, 1 - new Date(day).getDate())

export const isNewDay = ({ record, server }: Role) => dayOf(record.day) < midnight(server.now)

/** Begins the new day for a role, if there is one. */
export function passDays(role: Role) {
  const { record } = role
  const { now } = role.server
  const today = midnight(now)
  const last = dayOf(record.day)
  // The clock ran ahead and was put right: today has begun already. At midnight it may only stumble.
  if (record.day > now + HOUR) record.day = today
  if (today <= last) return
  // What began while the clock ran ahead has had its first day. This waits for a midnight: a clock may also be wrong for a
  // moment, and nobody's first week ends by that.
  const { world } = role.server
  if (role.info.ct > now) role.info.ct = last
  if (world.opened > now) world.opened = last
  record.day = today
  everyDay.run(role, { week: monday(today) > last, month: firstOfMonth(today) > last })
  role.server.queueMorning(role)
}

/** The player hears that a new day has begun. */
export function goodMorning(role: Role) {
  role.push(MsgID_ZeroUpdate, {})
  // A client asks for these once, though they change overnight.
  role.pushAnswer({ mi: MsgId_FriendInfo })
  if (role.info.legion) role.pushAnswer({ mi: msgID_GuildInfo })
}
