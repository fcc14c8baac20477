import { tables } from '@/core/app'
import { deleteItem } from '@/core/lists'
import type { Id, Message, SC_Base } from '@/net/messages'
import { CS_APPLY_LIST, GuildPos, type GuildSettings, msgID_ApplierDelete } from '@/social/guild/messages'
import { roomOf } from '@/social/guild/rules'
import { RANKING_TYPE } from '@/social/ranking/messages'
import type { GameServer } from '../../game/gameServer'
import type { Fields } from '../../game/handlers'
import { everyDay } from '../../game/moments'
import { Code, refuse } from '../../game/refusal'
import { kept, part, type Role } from '../../game/role'
import { counts, rank } from '../places'
import type { Boss } from './boss'
import type { LogEntry } from './log'

export interface Guild extends GuildSettings {
  id: number
  lv: number
  /** Within the level. */
  exp: number
  members: { pid: number; pos: GuildPos }[]
  /** They would like to join. */
  applicants: number[]
  log: LogEntry[]
  boss: Boss
}

const newGuild = (): Guild => ({
  id: 0,
  logo: 0,
  bg: 0,
  notice: '',
  legion_name: '',
  lv: 1,
  exp: 0,
  members: [],
  applicants: [],
  log: [],
  boss: { beaten: 0, hp: 0, damage: {} },
})

export const guilds = kept('guild', newGuild)
/** Guilds by their names, which nobody else may take. */
export const guildNames = kept<{ id: number }>('guildName')

/** What the player does in any guild. It stays his when he leaves. */
export const guildLife = part('guild', () => ({
  /** Today's sign-in, donations and fights. */
  signed: 0,
  gold: 0,
  clips: 0,
  fights: 0,
  /** Guilds that he asked. */
  asked: [] as number[],
  /** Levels of technologies. */
  learned: {} as Record<number, number>,
  resets: 0,
}))

everyDay(role => {
  Object.assign(guildLife(role), { signed: 0, gold: 0, clips: 0, fights: 0 })
})

/** Clients name guilds too, and not always by a number. */
export const findGuild = (server: GameServer, id: number) =>
  Number.isSafeInteger(id) ? guilds.find(server, id) : undefined

export const isMember = ({ info }: Role) => info.legion > 0

export const guildOf = ({ server, info }: Role) => findGuild(server, info.legion) ?? refuse(Code.NoGuild)

export const positionOf = ({ members }: Guild, pid: number) => members.find(member => member.pid === pid)?.pos

/** Refuses those who are not at least of this rank. */
export function guildRunBy(role: Role, lowest: GuildPos) {
  const guild = guildOf(role)
  if (positionOf(guild, role.pid)! > lowest) refuse(Code.RankTooLow)
  return guild
}

export const isFull = (guild: Guild) => guild.members.length >= roomOf(guild)

/** Tells members of at least this rank, but not him who did it. */
export function tellOthers<Push extends SC_Base>(
  server: GameServer,
  guild: Guild,
  except: number,
  mi: Id<Push>,
  fields: Fields<Push>,
  lowest = GuildPos.GP_MEMBER,
) {
  for (const { pid, pos } of guild.members) {
    if (pid !== except && pos <= lowest) server.listener(pid)?.push(mi, fields)
  }
}

/** Where no push tells of a change, members of at least this rank get the answer that shows it. */
export function showOthers(
  server: GameServer,
  guild: Guild,
  except: number[],
  request: Message,
  lowest = GuildPos.GP_MEMBER,
) {
  for (const { pid, pos } of guild.members) {
    if (!except.includes(pid) && pos <= lowest) server.listener(pid)?.pushAnswer(request)
  }
}

/** As strong as its members together. */
export function measureGuild(server: GameServer, guild: Guild) {
  const force = guild.members.reduce((sum, { pid }) => sum + server.faces.of(pid)!.ff, 0)
  rank(server, RANKING_TYPE.RT_LEGION, guild.id, force)
  return force
}

counts(RANKING_TYPE.RT_LEGION, role => (isMember(role) ? measureGuild(role.server, guildOf(role)) : 0))

/** Donations make a guild grow, up to its last level. */
export function addExperience(guild: Guild, amount: number) {
  const needed = () => tables.legion_level.get(guild.lv)!.exp
  guild.exp += amount
  while (needed() && guild.exp >= needed()) {
    guild.exp -= needed()
    guild.lv++
  }
  if (!needed()) guild.exp = 0
}

// ---- applications

export function apply(role: Role, guild: Guild) {
  guild.applicants.push(role.pid)
  guildLife(role).asked.push(guild.id)
  showOthers(role.server, guild, [], new CS_APPLY_LIST(), GuildPos.GP_VICE_PRESIDENT)
}

/** Somebody dealt with an application; the other officers hear of it. */
export function removeApplicant(server: GameServer, guild: Guild, pid: number, officer = 0) {
  deleteItem(guild.applicants, pid)
  deleteItem(guildLife(server.role(pid)!).asked, guild.id)
  const { GP_VICE_PRESIDENT } = GuildPos
  tellOthers(server, guild, officer, msgID_ApplierDelete, { data: pid }, GP_VICE_PRESIDENT)
}

/** Whoever has a guild needs no other. */
export function dropApplications(role: Role, officer = 0) {
  for (const id of [...guildLife(role).asked]) {
    const guild = findGuild(role.server, id)
    if (guild) removeApplicant(role.server, guild, role.pid, officer)
  }
  guildLife(role).asked = []
}
