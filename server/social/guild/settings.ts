/*
 * Checks and stores the flag, name and notice of a guild. A request is first cut down to the
 * fields that differ from the guild's own, then checkSettings refuses bad values without changing
 * anything, and last the price is paid and the rest written. Names also stand in guildNames, so
 * they have to go through nameGuild.
 */
import * as goods from '@/config/goods'
import { gblen } from '@/core/text'
import { isBlank } from '@/social/chat/rules'
import { CS_GUILD_SETTING, GuildPos, type GuildSettings } from '@/social/guild/messages'
import { GUILD_NAME_MAX_LEN, GUILD_SUMMARY_MAX_LEN, guildConstants } from '@/social/guild/rules'
import { GuildBkImgURL, GuildIconImgURL } from '@/ui/utils/looks'
import type { GameServer } from '../../game/gameServer'
import { on } from '../../game/handlers'
import { isName, isOneLine } from '../../game/names'
import { Code, refuse } from '../../game/refusal'
import { type Guild, guildNames, guildRunBy } from './guilds'

/**
 * The test for an integer is needed because `in` also takes strings: "length" is in every array.
 * Of three pictures, 2 passes while 3 and -1 fail.
 */
const isIn = (list: readonly string[], index: unknown) => Number.isInteger(index) && (index as number) in list

/** Refuses what may not stand on a flag or on the board below it. */
export function checkSettings(server: GameServer, settings: Partial<GuildSettings>) {
  const { legion_name: name, notice, logo = 0, bg = 0 } = settings
  if (!isIn(GuildIconImgURL, logo) || !isIn(GuildBkImgURL, bg)) refuse(Code.BadFlag)
  if (name !== undefined) {
    if (!isName(name)) return refuse(Code.BadGuildName)
    if (gblen(name) > GUILD_NAME_MAX_LEN) refuse(Code.GuildNameTooLong)
    // This finds the guild's own name too. The handler has dropped an unchanged name before.
    if (guildNames.find(server, name)) refuse(Code.GuildNameTaken)
  }
  if (notice === undefined) return
  if (typeof notice !== 'string' || isBlank(notice) || !isOneLine(notice)) refuse(Code.BadMessage)
  if (gblen(notice) > GUILD_SUMMARY_MAX_LEN) refuse(Code.NoticeTooLong)
}

export function nameGuild(server: GameServer, guild: Guild, name: string) {
  // A new guild may have no name yet. The old entry goes first, or setting the same name again
  // would end with none.
  if (guild.legion_name) guildNames.remove(server, guild.legion_name)
  guildNames.set(server, name, { id: guild.id })
  guild.legion_name = name
}

on(CS_GUILD_SETTING, (role, request) => {
  const { server } = role
  const guild = guildRunBy(role, GuildPos.GP_LEADER)
  // Nothing else from the request gets into the guild, since Object.assign below writes what is
  // picked here.
  const fields = ['logo', 'bg', 'legion_name', 'notice'] as const
  const wishes = request as Partial<GuildSettings>
  const changed = fields.filter(field => wishes[field] !== undefined && wishes[field] !== guild[field])
  const changes: Partial<GuildSettings> = Object.fromEntries(changed.map(field => [field, wishes[field]]))
  checkSettings(server, changes)
  const { legion_name, ...others } = changes
  if (legion_name) {
    role.bag.pay([goods.gold, guildConstants().editNameCost])
    nameGuild(server, guild, legion_name)
  }
  Object.assign(guild, others)
  return changes
})
