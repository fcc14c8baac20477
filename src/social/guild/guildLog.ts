import { app } from '@/core/app'
import { formatDate } from '@/core/dates'
import { logger } from '@/core/logger'
import { GUILD_LOG_TYPE, type GuildLog } from './messages'

const { GT_JOIN, GT_QUIT, GT_TRANSFER, GT_DEMOTION, GT_PROMOTION } = GUILD_LOG_TYPE

const words = {
  [GT_JOIN]: 'Guild.JoinLog',
  [GT_QUIT]: 'Guild.QuitLog',
  [GT_TRANSFER]: 'Guild.TransferLog',
  [GT_DEMOTION]: 'Guild.DemoteLog',
  [GT_PROMOTION]: 'Guild.PromoteLog',
}

/** What happened, by day. Days and lines run from the newest on. */
export function tellLog(log: GuildLog[]) {
  const days = new Map<string, string[]>()
  const pattern = app.localization.get_text('Guild.LogDate')
  for (const entry of [...log].sort((a, b) => b.t - a.t)) {
    const text = words[entry.type]
    if (!text) {
      logger.error('unknown guild log tyoe!')
      continue
    }
    const date = new Date(entry.t)
    const people = entry.type === GT_TRANSFER ? [entry.from, entry.to] : [entry.data]
    const line = app.localization.get_text(
      text,
      formatDate(date, 'hh:mm:ss'),
      ...people.map(({ name }) => name),
    )
    const day = formatDate(date, pattern)
    days.set(day, [...(days.get(day) ?? []), line])
  }
  return days
}
