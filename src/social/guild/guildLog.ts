/*
 * Turns raw guild log entries into lines of text for display, newest first, and groups those texts
 * by day. `readLog` sorts a copy, so the caller's array keeps its order. `byDay` keeps the order
 * it is given, since a Map holds its keys as they were first inserted.
 */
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

export interface LogLine {
  day: string
  text: string
  type: GUILD_LOG_TYPE
  /** Whom it is about: of a transfer the new leader. */
  pid: number
}

/** What happened, from the newest on. */
export function readLog(log: GuildLog[]): LogLine[] {
  const pattern = app.localization.get_text('Guild.LogDate')
  return [...log]
    .sort((a, b) => b.t - a.t)
    .flatMap(entry => {
      const { type, t } = entry
      // An unknown type yields an empty array, which `flatMap` drops, so the other entries still
      // show.
      if (!words[type]) {
        logger.error('unknown guild log tyoe!')
        return []
      }
      const date = new Date(t)
      // `to` comes last, so `people.at(-1)` is right for one person or two.
      const people = entry.type === GT_TRANSFER ? [entry.from, entry.to] : [entry.data]
      const names = people.map(({ name }) => name)
      const text = app.localization.get_text(words[type], formatDate(date, 'hh:mm:ss'), ...names)
      return [{ day: formatDate(date, pattern), text, type, pid: people.at(-1)!.pid }]
    })
}

/** The texts of each day, in the same order. */
export function byDay(lines: LogLine[]) {
  const days = new Map<string, string[]>()
  for (const { day, text } of lines) days.set(day, [...(days.get(day) ?? []), text])
  return days
}
