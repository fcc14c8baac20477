import { midnight } from '@/core/dates'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { MsgId_FriendInfo } from '@/social/friend/messages'
import { msgID_GuildInfo } from '@/social/guild/messages'
import { everyDay } from './moments'
import type { Role } from './role'

const monday = (day: number) => {
  const date = new Date(day)
  return date.setDate(date.getDate() - ((date.getDay() + 6) % 7))
}
const firstOfMonth = (day: number) => new Date(day).setDate(1)

/** Begins the new day for a role, if there is one. */
export function passDays(role: Role) {
  const { record } = role
  const today = midnight(role.server.now)
  const last = record.day
  if (today <= last) return
  record.day = today
  role.push(MsgID_ZeroUpdate, {})
  everyDay.run(role, { week: monday(today) > last, month: firstOfMonth(today) > last })
  // A client asks for these once, though they change overnight.
  role.pushAnswer({ mi: MsgId_FriendInfo })
  if (role.info.legion) role.pushAnswer({ mi: msgID_GuildInfo })
}
