/*
 * Handles how people come into a guild, change rank in it and leave it, down to the end of the
 * guild itself. A handler first finds the guild through guildRunBy or guildOf, refuses what does
 * not fit, and changes things after that. Membership is held twice, in guild.members and in
 * info.legion of the player, and both have to change together. Changes of rank and departures also
 * go into the guild's log and to the other members.
 */
import { deleteItem } from '@/core/lists'
import * as MSG_GUILD from '@/social/guild/messages'
import { MAX_VICE_NUM } from '@/social/guild/rules'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { on } from '../../game/handlers'
import { Code, refuse } from '../../game/refusal'
import type { Role } from '../../game/role'
import { silence } from '../chat'
import { sendMail } from '../mail'
import { rank } from '../places'
import {
  type Guild,
  guildNames,
  guildOf,
  guildRunBy,
  guilds,
  isFull,
  measureGuild,
  positionOf,
  removeApplicant,
  showOthers,
  tellOthers,
} from './guilds'
import { memberRow } from './hall'
import { join } from './joining'
import { note } from './log'

const { GP_LEADER, GP_VICE_PRESIDENT, GP_MEMBER } = MSG_GUILD.GuildPos
const { GT_QUIT, GT_TRANSFER, GT_DEMOTION, GT_PROMOTION } = MSG_GUILD.GUILD_LOG_TYPE

const SENT_AWAY = 9430201

// ---- applicants

on(MSG_GUILD.CS_APPLY_LIST, role => {
  const { applicants } = guildRunBy(role, GP_VICE_PRESIDENT)
  return { data: applicants.map(pid => memberRow(role.server, pid)) }
})

/** Lets somebody in who asked for it. */
export function accept(applicant: Role, guild: Guild, officer: number) {
  join(applicant, guild, officer)
  applicant.info.legion = guild.id
  showOthers(applicant.server, guild, [officer, applicant.pid], new MSG_GUILD.CS_GUILD_INFO())
}

on(MSG_GUILD.CS_AGREE_APPLY, (role, { pid }) => {
  const guild = guildRunBy(role, GP_VICE_PRESIDENT)
  const applicant = role.server.role(pid) ?? refuse(Code.NoPlayer)
  // Asked before the list of applicants, so that the officer hears the real reason when somebody
  // has joined elsewhere and his application is gone as well.
  if (applicant.info.legion) refuse(Code.InAnotherGuild)
  if (!guild.applicants.includes(pid)) refuse(Code.ApplicationHandled)
  if (isFull(guild)) refuse(Code.GuildFull)
  accept(applicant, guild, role.pid)
  return { pid }
})

/** The applicant hears that he may ask again. */
function decline({ server, pid: officer }: Role, guild: Guild, pid: number) {
  removeApplicant(server, guild, pid, officer)
  server.role(pid)!.push(MSG_GUILD.msgID_ApplierDelete, { data: pid, id: guild.id })
}

on(MSG_GUILD.CS_REJECT_APPLY, (role, { pid }) => {
  const guild = guildRunBy(role, GP_VICE_PRESIDENT)
  // Two officers may answer the same application; the second ends here. decline takes the player's
  // role for granted, so it should get a pid from this list.
  if (!guild.applicants.includes(pid)) refuse(Code.ApplicationHandled)
  decline(role, guild, pid)
  return { pid }
})

// ---- ranks

/** Another member, as the leader names him. */
function othersOf(role: Role, pid: number) {
  const guild = guildRunBy(role, GP_LEADER)
  // Without this the leader could make himself a plain member through CS_CHANGE_POS, and the guild
  // would have no leader.
  if (pid === role.pid) refuse(Code.Oneself)
  const member = guild.members.find(member => member.pid === pid) ?? refuse(Code.NoMember)
  return { guild, member }
}

on(MSG_GUILD.CS_CHANGE_POS, (role, { pid, pos }) => {
  const { guild, member } = othersOf(role, pid)
  // The lead cannot be given here, as that would make two leaders. CS_Transfer raises one and
  // lowers the other in one go.
  if (pos !== GP_VICE_PRESIDENT && pos !== GP_MEMBER) refuse(Code.BadMessage)
  // Nothing changes, so it counts as done, without a line in the log or a message to the others.
  if (member.pos === pos) return { pid, pos }
  // The member himself is not among them when he is to be promoted, since his position differs
  // from the one asked for. With a limit of 2, two others in office mean a refusal.
  const officers = guild.members.filter(({ pos }) => pos === GP_VICE_PRESIDENT)
  if (pos === GP_VICE_PRESIDENT && officers.length >= MAX_VICE_NUM) refuse(Code.PostTaken)
  member.pos = pos
  note(role.server, guild, pos === GP_MEMBER ? GT_DEMOTION : GT_PROMOTION, pid)
  tellOthers(role.server, guild, role.pid, MSG_GUILD.msgID_BeenChangePos, { data: [{ pid, pos }] })
  return { pid, pos }
})

on(MSG_GUILD.CS_Transfer, (role, { pid }) => {
  const { guild, member } = othersOf(role, pid)
  // Has to be looked up before the member is raised. Afterwards two would match, and the search
  // could find the new leader and lower him again.
  const former = guild.members.find(({ pos }) => pos === GP_LEADER)!
  former.pos = GP_MEMBER
  member.pos = GP_LEADER
  // The order counts: the log reads the first pid as the one who gave and the second as the one
  // who got.
  note(role.server, guild, GT_TRANSFER, role.pid, pid)
  // The former leader first: whoever hears that he leads now makes the old one a member.
  const data = [former, member].map(({ pid, pos }) => ({ pid, pos }))
  tellOthers(role.server, guild, role.pid, MSG_GUILD.msgID_BeenChangePos, { data })
  return { from_pid: role.pid, to_pid: pid }
})

// ---- leaving

/** Takes a member out of the guild; his own record is for the caller. */
function remove({ server, pid }: Role, guild: Guild, officer = 0) {
  // Callers have made sure that he is a member. The officer is 0 for somebody who quits, else the
  // pid of whoever sent him away. The guild is measured after he is off the list, so that he no
  // longer counts.
  const { members, boss } = guild
  deleteItem(members, members.find(member => member.pid === pid)!)
  delete boss.damage[pid]
  note(server, guild, GT_QUIT, pid)
  measureGuild(server, guild)
  tellOthers(server, guild, officer, MSG_GUILD.msgID_MemberExit, { data: pid })
}

/** Whoever goes by himself has to wait before he joins again. His client hears of it after the reply. */
const goodbye = (role: Role) =>
  role.afterReply(() => Object.assign(role.info, { legion: 0, lgcd: role.server.now }))

on(MSG_GUILD.CS_QUIT_GUILD, role => {
  const guild = guildOf(role)
  // He has to hand over the lead or disband, so a guild with members left does not lose its leader
  // this way.
  if (positionOf(guild, role.pid) === GP_LEADER) refuse(Code.LeaderStays)
  remove(role, guild)
  goodbye(role)
})

on(MSG_GUILD.CS_KICK_MEMBER, (role, { pid }) => {
  const { server } = role
  const guild = guildRunBy(role, GP_VICE_PRESIDENT)
  if (pid === role.pid) refuse(Code.Oneself)
  // No position means no member, so this one lookup checks both.
  const position = positionOf(guild, pid) ?? refuse(Code.NoMember)
  // A vice president may send away plain members but not another vice president; the leader may
  // send away either.
  if (position !== GP_MEMBER && positionOf(guild, role.pid) !== GP_LEADER) refuse(Code.OnlyMembersGo)
  const member = server.role(pid)!
  remove(member, guild, role.pid)
  // Unlike in goodbye, the time is 0, so he need not wait before he joins another guild. It is set
  // at once because the reply goes to the officer, not to him.
  Object.assign(member.info, { legion: 0, lgcd: 0 })
  sendMail(server, pid, SENT_AWAY, { para: [guild.legion_name] })
  return { pid }
})

on(MSG_GUILD.CS_DISBAND, role => {
  const { server } = role
  const guild = guildRunBy(role, GP_LEADER)
  if (guild.members.length > 1) refuse(Code.NotAlone)
  // Goes through a copy, because decline takes applicants off the list on the way and the loop
  // could skip some.
  for (const pid of [...guild.applicants]) decline(role, guild, pid)
  // A value of 0 takes the guild off the board. If it had no place there, rank turns the 0 away
  // and nothing happens.
  rank(server, RANKING_TYPE.RT_LEGION, guild.id, 0)
  guildNames.remove(server, guild.legion_name)
  guilds.remove(server, guild.id)
  silence(server, guild.id)
  goodbye(role)
})
