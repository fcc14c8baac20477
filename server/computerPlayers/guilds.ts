/*
 * Founds guilds of computer players when a world is populated, and later lets them act around a
 * real player. Founding fills each guild with members, a level and a boss that is partly beaten.
 * After that a call per minute answers the player's requests, sends applicants to his guild and
 * makes a member fight or talk. Whether a guild takes somebody in by itself depends on its leader
 * being a computer player.
 */
import { CHAT_TYPE } from '@/social/chat/messages'
import { GuildPos, type GuildSettings } from '@/social/guild/messages'
import { RANKING_TYPE } from '@/social/ranking/messages'
import type { GameServer } from '../game/gameServer'
import type { Role } from '../game/role'
import { say } from '../social/chat'
import { fightBoss, newBoss } from '../social/guild/boss'
import {
  apply,
  findGuild,
  type Guild,
  guildLife,
  guildNames,
  guilds,
  isFull,
  positionOf,
} from '../social/guild/guilds'
import { found } from '../social/guild/joining'
import { accept } from '../social/guild/members'
import { placesOf } from '../social/places'
import { guildTalk, isChinese } from './smallTalk'

const { GP_LEADER, GP_VICE_PRESIDENT } = GuildPos

/** From the weakest to the strongest. */
const homes: [name: string, notice: string, logo: number, bg: number][] = [
  ['LostSocks', 'Found a left one? Bring it here.', 1, 0],
  ['NapCommittee', 'Meetings at noon. Pillows are provided.', 5, 3],
  ['KettleClub', 'Tea first, boss second.', 2, 5],
  ['夜宵突击队', '先吃饱，再打首领。', 7, 1],
  ['TeamToaster', 'We pop up when nobody expects it.', 4, 7],
  ['MopSquadron', 'The floor is clean. The boss is next.', 6, 2],
  ['WastelandWaffle', 'Ring the bell, feed the pig, mind the dog.', 3, 4],
]
/** Of so many neighbours in strength one stays on his own. */
const GROUP = 7

const settingsOf = ([legion_name, notice, logo, bg]: (typeof homes)[number]): GuildSettings => ({
  legion_name,
  notice,
  logo,
  bg,
})

/** Gives computer players, the weakest first, their guilds, once. */
export function settle(server: GameServer, players: Role[]) {
  // The name of the first guild stands for all of them: once it is taken, nothing is founded
  // again.
  if (guildNames.find(server, homes[0][0])) return
  homes.forEach((home, i) => {
    // Of each seven the first leads, five follow and the last is left out: players 0 to 5, then 7
    // to 12, and so on.
    const [leader, ...others] = players.slice(i * GROUP, (i + 1) * GROUP - 1)
    if (!leader) return
    const guild = found(server, leader, settingsOf(home))
    leader.info.legion = guild.id
    for (const member of others) accept(member, guild, 0)
    if (guild.members[1]) guild.members[1].pos = GP_VICE_PRESIDENT
    guild.lv = i + 1
    guild.boss = halfBeaten(guild, 2 * i * i)
  })
}

/** A boss that everybody has hurt already, some more than others. */
function halfBeaten({ members }: Guild, beaten: number) {
  const boss = newBoss(beaten)
  // Member i takes i + 1 parts, which adds up to half the boss: six members take 1 to 6 of 42
  // parts, 21 in all. It is worked out before the loop, because `boss.hp` shrinks in there.
  const part = boss.hp / (members.length * (members.length + 1))
  members.forEach(({ pid }, i) => {
    boss.damage[pid] = Math.floor(part * (i + 1))
    boss.hp -= boss.damage[pid]
  })
  return boss
}

/** Takes over the guild of the strongest; three others would like to come too. */
export function leadGuild(role: Role, others: Role[]) {
  const { server } = role
  const guild = placesOf(server, RANKING_TYPE.RT_LEGION)
    .map(({ id }) => guilds.find(server, id)!)
    .find(guild => hasComputerLeader(server, guild))!
  // The newcomer has to be in the list before the posts change, as he is then found at its end.
  // The old leader steps down so that only one holds the post.
  accept(role, guild, 0)
  const [leader] = guild.members
  leader.pos = GP_VICE_PRESIDENT
  guild.members.at(-1)!.pos = GP_LEADER
  for (const stranger of others.filter(({ info }) => !info.legion).slice(-3)) apply(stranger, guild)
}

/** One of these players, if there is any. */
export const anyOf = (server: GameServer, pids: number[]) =>
  server.role(pids[Math.floor(server.random() * pids.length)])

/** What computer players do about the guild of somebody who plays, once a minute. `here` are those who are online. */
export function liveInGuilds(role: Role, here: number[]) {
  const { server } = role
  const { random } = server
  // Goes through a copy, so that an answer may change the list. The guild is looked up afterwards
  // and can be one that has just accepted him.
  for (const id of [...guildLife(role).asked]) answer(role, findGuild(server, id))
  const guild = findGuild(server, role.info.legion)
  if (!guild) return
  if (!isFull(guild) && guild.applicants.length < 3 && random() < 0.2) {
    const strangers = here.filter(pid => !server.role(pid)!.info.legion)
    const stranger = anyOf(server, strangers)
    if (stranger && !guild.applicants.includes(stranger.pid)) apply(stranger, guild)
  }
  // Compared with undefined, because a position of 0 would be a member too.
  const members = here.filter(pid => positionOf(guild, pid) !== undefined)
  const member = anyOf(server, members)
  if (!member) return
  if (!guildLife(member).fights && random() < 0.3) fightBoss(member, guild)
  if (random() < 0.1) chat(member)
}

/**
 * Relies on every guild having a leader; without one the lookup would throw.
 */
const hasComputerLeader = (server: GameServer, { members }: Guild) =>
  server.faces.of(members.find(({ pos }) => pos === GP_LEADER)!.pid)!.isComputer

/** Leaders like company. */
function answer(applicant: Role, guild?: Guild) {
  if (!guild || applicant.info.legion || isFull(guild)) return
  if (hasComputerLeader(applicant.server, guild)) accept(applicant, guild, 0)
}

function chat(member: Role) {
  // Lines exist in both languages, so a member of either finds something to say.
  const lines = guildTalk.filter(line => isChinese(line) === isChinese(member.info.name))
  say(member, CHAT_TYPE.CT_GUILD, lines[Math.floor(member.server.random() * lines.length)])
}
