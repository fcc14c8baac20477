import { CS_GUILD_LOG, type GUILD_LOG_TYPE, type GuildLog } from '@/social/guild/messages'
import type { GameServer } from '../../game/gameServer'
import { on } from '../../game/handlers'
import { type Guild, guildOf } from './guilds'

/** Nobody reads further back. */
const LONGEST = 100

/** Names may change, so it keeps who it was: one player, or the old leader and the new. */
export interface LogEntry {
  type: GUILD_LOG_TYPE
  t: number
  pids: number[]
}

export function note({ now }: GameServer, guild: Guild, type: GUILD_LOG_TYPE, ...pids: number[]) {
  guild.log = [...guild.log, { type, t: now, pids }].slice(-LONGEST)
}

on(CS_GUILD_LOG, role => {
  const { server } = role
  const who = (pid: number) => ({ pid, name: server.faces.of(pid)!.name })
  return {
    data: guildOf(role).log.map(({ type, t, pids }) => {
      const [data, to] = pids.map(who)
      return (to ? { type, t, from: data, to } : { type, t, data }) as GuildLog
    }),
  }
})
