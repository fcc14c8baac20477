/*
 * Shows a guild to its members and handles what they do for it every day: signing in and donating
 * gold or clips. What a member did is counted in his own guildLife, while the experience goes to
 * the guild, so an answer often joins both. Donations of either kind go through donate, which
 * shows the whole record to the other members when the level rises.
 */
import * as goods from '@/config/goods'
import * as MSG_GUILD from '@/social/guild/messages'
import { guildConstants } from '@/social/guild/rules'
import { signInGift } from '../../../content/tables/guild'
import { presence } from '../../computerPlayers/presence'
import type { GameServer } from '../../game/gameServer'
import { type Fields, on } from '../../game/handlers'
import { askedOnce, onClip } from '../../game/moments'
import { Code, refuse } from '../../game/refusal'
import type { Role } from '../../game/role'
import { showGuilds } from '../ranking'
import {
  addExperience,
  findGuild,
  type Guild,
  guildLife,
  guildOf,
  guilds,
  isMember,
  measureGuild,
  showOthers,
} from './guilds'

const DONATION_CLIP = 6

export function memberRow(
  server: GameServer,
  member: number,
  pos?: MSG_GUILD.GuildPos,
): MSG_GUILD.GuildMember {
  const face = server.faces.of(member)!
  const { pid, name, ff, head_pic } = face
  return { pid, mem_name: name, ff, pos, head_pic, ...presence(server, face) }
}

/**
 * Joins the guild's data with what the asking player did himself, so two members get different
 * records. It must not be sent on to somebody else.
 */
export function guildRecord(role: Role, guild: Guild): Fields<MSG_GUILD.GuildRecord> {
  const { id, logo, bg, legion_name, notice, lv, exp, members } = guild
  const life = guildLife(role)
  return {
    id,
    logo,
    bg,
    legion_name,
    notice,
    lv,
    exp,
    stat: life.signed,
    data: members.map(({ pid, pos }) => memberRow(role.server, pid, pos)),
    donation_tre: life.gold,
    donation_adv: life.clips,
    boss_times: life.fights,
    skill_reset: life.resets,
  }
}

on(MSG_GUILD.CS_GUILD_INFO, role => {
  const guild = guildOf(role)
  // Called for its effect on the ranking, which thus follows the members' present strength.
  measureGuild(role.server, guild)
  return guildRecord(role, guild)
})

askedOnce(new MSG_GUILD.CS_GUILD_INFO(), isMember)

showGuilds((server, id) => {
  const { logo, bg, legion_name, lv } = guilds.find(server, id)!
  return { logo, bg, legion_name, lv, ff: 0, val: 0 }
})

// ---- what members do every day

on(MSG_GUILD.CS_GUILD_SIGN, role => {
  // Only refuses those without a guild; the gift doesn't depend on which guild it is.
  guildOf(role)
  const life = guildLife(role)
  if (life.signed) refuse(Code.SignedInGuild)
  life.signed = 1
  return { drop: role.giveDrop(signInGift.id) }
})

/** A guild with another level has room for more, which only its whole record tells. */
function donate({ server, pid }: Role, guild: Guild, exp: number) {
  // Copied first, because addExperience changes the guild itself.
  const { lv } = guild
  addExperience(guild, exp)
  if (guild.lv > lv) showOthers(server, guild, [pid], new MSG_GUILD.CS_GUILD_INFO())
}

on(MSG_GUILD.CS_GUILD_GOLD_DONATE, role => {
  const guild = guildOf(role)
  const life = guildLife(role)
  const { donationCost, donationTimes, donationReward, donationExp } = guildConstants()
  if (life.gold >= donationTimes) refuse(Code.DonatedToday)
  role.bag.pay([goods.gold, donationCost])
  life.gold++
  donate(role, guild, donationExp)
  // Level and experience are read after donate, so the donor sees the new state without a push.
  return { drop: role.giveDrop(donationReward), lv: guild.lv, exp: guild.exp }
})

/** The clip has paid the player; this is the guild's part. */
onClip((role, clip) => {
  // Players without a guild watch clips too. guildOf would refuse them here, findGuild just finds
  // nothing.
  const guild = findGuild(role.server, role.info.legion)
  if (clip !== DONATION_CLIP || !guild) return
  guildLife(role).clips++
  donate(role, guild, guildConstants().advExp)
  role.push(MSG_GUILD.msgID_AdvDonate, { drop: [], lv: guild.lv, exp: guild.exp })
})
