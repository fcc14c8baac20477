/*
 * Brings players and guilds together: it recommends and searches guilds, takes applications and
 * founds new ones. Both ways into a guild start with checkFree, and found ends in join, which
 * enters the member and updates log and ranking. The request that founds a guild sets the player's
 * `legion` itself, after its reply.
 */
import * as goods from '@/config/goods'
import * as MSG_GUILD from '@/social/guild/messages'
import { guildConstants, mayJoin, roomOf } from '@/social/guild/rules'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { whoIsAround } from '../../computerPlayers/presence'
import type { GameServer } from '../../game/gameServer'
import { on } from '../../game/handlers'
import { Code, refuse } from '../../game/refusal'
import type { Role } from '../../game/role'
import { placesOf } from '../places'
import { newBoss } from './boss'
import {
  apply,
  dropApplications,
  findGuild,
  type Guild,
  guildNames,
  guilds,
  isFull,
  measureGuild,
} from './guilds'
import { guildRecord } from './hall'
import { note } from './log'
import { checkSettings, nameGuild } from './settings'

const { GP_LEADER, GP_MEMBER } = MSG_GUILD.GuildPos
const { GT_JOIN } = MSG_GUILD.GUILD_LOG_TYPE

/** Guilds that a list shows. */
const MOST_SHOWN = 10
const MOST_APPLICANTS = 50
const LONGEST_SEARCH = 40

/**
 * Takes the player first, so that the result can be mapped over guilds. `stat` is 1 where his
 * application waits already.
 */
const flagOf =
  ({ pid }: Role) =>
  (guild: Guild): MSG_GUILD.GuildData => {
    const { id, logo, bg, legion_name, members, applicants } = guild
    const stat = applicants.includes(pid) ? 1 : 0
    return { id, logo, bg, legion_name, mem_size: members.length, mem_max_size: roomOf(guild), stat }
  }

/** Any that have room for him and for his letter, first those with an officer who may soon read it. */
on(MSG_GUILD.CS_RECOMMAND_GUILDS, role => {
  const { server } = role
  const isAround = whoIsAround(server)
  const isRun = ({ members }: Guild) =>
    members.some(({ pid, pos }) => pos !== GP_MEMBER && isAround(server.faces.of(pid)!))
  // Guilds with an officer around draw a number from 0 to 1, the others from 1 to 2. So 0.9 with
  // an officer comes before 1.1 without one, and within each group the order changes from request
  // to request.
  const open = placesOf(server, RANKING_TYPE.RT_LEGION)
    .map(({ id }) => guilds.find(server, id)!)
    .filter(guild => !isFull(guild) && guild.applicants.length < MOST_APPLICANTS)
    .map(guild => ({ guild, at: server.random() + (isRun(guild) ? 0 : 1) }))
    .sort((a, b) => a.at - b.at)
  return { data: open.slice(0, MOST_SHOWN).map(({ guild }) => flagOf(role)(guild)) }
})

on(MSG_GUILD.CS_SEARCH_GUILD, (role, { legion_name }) => {
  const { server } = role
  // The text comes from a client and may be anything. What can't be a name gets an empty answer
  // instead of a refusal.
  if (typeof legion_name !== 'string' || legion_name.length > LONGEST_SEARCH) return {}
  const text = legion_name.trim().toLowerCase()
  // Every name includes the empty text, so without the first condition a blank search would list
  // all guilds.
  const names = guildNames.ids(server).filter(name => text && name.toLowerCase().includes(text))
  // The one that is called so comes first, however many have the word in their names.
  const found = names
    .sort((a, b) => a.length - b.length)
    .slice(0, MOST_SHOWN)
    .map(name => guilds.find(server, guildNames.find(server, name)!.id)!)
  return { data: found.map(flagOf(role)) }
})

/**
 * Keeps out those who have a guild and those who left one too recently, for applying and founding
 * alike.
 */
function checkFree({ info, server }: Role) {
  if (info.legion) refuse(Code.InGuild)
  if (!mayJoin(info.lgcd, server.now)) refuse(Code.JustLeftGuild)
}

on(MSG_GUILD.CS_APPLY_GUILD, (role, { id }) => {
  checkFree(role)
  const guild = findGuild(role.server, id) ?? refuse(Code.GuildGone)
  if (guild.applicants.includes(role.pid)) refuse(Code.AlreadyApplied)
  if (isFull(guild)) refuse(Code.GuildFull)
  if (guild.applicants.length >= MOST_APPLICANTS) refuse(Code.TooManyApplications)
  apply(role, guild)
  return { id }
})

/** The officer who let him in knows it already. */
export function join(role: Role, guild: Guild, officer = 0) {
  // Withdraws his applications everywhere, including the one to this guild, so no officer can
  // accept him a second time.
  dropApplications(role, officer)
  // The first member of an empty guild becomes its leader, which is how found makes one.
  guild.members.push({ pid: role.pid, pos: guild.members.length ? GP_MEMBER : GP_LEADER })
  note(role.server, guild, GT_JOIN, role.pid)
  // Comes after the push to `members`, so that the newcomer's strength counts.
  measureGuild(role.server, guild)
}

export function found(server: GameServer, leader: Role, settings: MSG_GUILD.GuildSettings) {
  const { logo, bg, legion_name, notice } = settings
  const id = server.newId()
  const guild = guilds.get(server, id)
  // The name is left out on purpose: nameGuild sets it in the next step.
  Object.assign(guild, { id, logo, bg, notice, boss: newBoss(0) })
  nameGuild(server, guild, legion_name)
  join(leader, guild)
  return guild
}

on(MSG_GUILD.CS_CREATE_GUILD, (role, { logo, bg, legion_name, notice }) => {
  checkFree(role)
  // All of them must be there.
  const settings = { logo: logo ?? -1, bg: bg ?? -1, legion_name: legion_name ?? '', notice: notice ?? '' }
  // Comes before the payment, so bad settings cost nothing. A field that the client left out
  // arrives here as -1 or as an empty text.
  checkSettings(role.server, settings)
  role.bag.pay([goods.gold, guildConstants().createCost])
  const guild = found(role.server, role, settings)
  // The client shows the hall before it hears that it has a guild.
  role.afterReply(() => {
    role.info.legion = guild.id
  })
  // Works from the guild at hand, since guildOf would still refuse the player before `legion` is
  // set.
  return guildRecord(role, guild)
})
