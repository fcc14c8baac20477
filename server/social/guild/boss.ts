/*
 * Lets the members of a guild wear down one boss together. His health and everybody's damage live
 * in `guild.boss` between fights; each fight starts from that health and writes the rest back.
 * When it reaches zero, fall mails the shares by rank of damage and puts the next boss in his
 * place.
 */
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { Attribute, attributeOf } from '@/player/attributes'
import * as MSG_GUILD from '@/social/guild/messages'
import { fightPrice, guildConstants } from '@/social/guild/rules'
import { battle } from '../../battle/battle'
import { guardsOf, squadOf } from '../../battle/sides'
import { merge, roll } from '../../game/drops'
import type { GameServer } from '../../game/gameServer'
import { on } from '../../game/handlers'
import { askedOnce } from '../../game/moments'
import { Code, refuse } from '../../game/refusal'
import type { Role } from '../../game/role'
import { command } from '../../net/commands'
import { sendMail } from '../mail'
import { type Guild, guildLife, guildOf, isMember, showOthers } from './guilds'

const SHARE = 9430200

/** The boss that a guild fights now. */
export interface Boss {
  /** How many fell before him. */
  beaten: number
  /**
   * What is left of him; it starts at healthOf and goes down from fight to fight.
   */
  hp: number
  /** What each member has done to him. */
  damage: Record<number, number>
}

/** The last one comes again and again. */
function rowOf({ beaten }: Pick<Boss, 'beaten'>) {
  // With 10 rows, 12 beaten bosses give index 9, the last row.
  const rows = tables.legion_boss.getDataList()
  return rows[Math.min(beaten, rows.length - 1)]
}

const sideOf = (boss: Pick<Boss, 'beaten'>) => guardsOf(rowOf(boss).dupid)
/**
 * The boss is the first fighter of his side. fightBoss relies on the same place when it sets and
 * reads his health.
 */
const healthOf = (boss: Pick<Boss, 'beaten'>) =>
  Math.floor(attributeOf(sideOf(boss).fighters[0].makeup.attributes, Attribute.HP))

export const newBoss = (beaten: number): Boss => ({ beaten, hp: healthOf({ beaten }), damage: {} })

/** Members by their damage. */
const ranking = ({ damage }: Boss) =>
  Object.entries(damage)
    .map(([pid, dmg]) => ({ pid: Number(pid), dmg }))
    .sort((a, b) => b.dmg - a.dmg)

on(MSG_GUILD.CS_GET_BOSS_LIST, role => {
  const { boss } = guildOf(role)
  const rank = ranking(boss).map(({ pid, dmg }): MSG_GUILD.BossDmgRank => {
    const { name, ff, head_pic } = role.server.faces.of(pid)!
    return { pid, mem_name: name, ff, dmg, head_pic }
  })
  const beaten = tables.legion_boss.getDataList().slice(0, boss.beaten)
  return {
    data: beaten.map(({ id }) => id),
    info: { cid: rowOf(boss).id, hp: boss.hp, mhp: healthOf(boss), rank },
  }
})

askedOnce(new MSG_GUILD.CS_GET_BOSS_LIST(), isMember)

/** Everybody who hurt the boss gets his share by mail, and the next one comes. */
function fall(server: GameServer, guild: Guild) {
  const { name, rankDesc, rankReward } = rowOf(guild.boss)
  ranking(guild.boss).forEach(({ pid }, i) => {
    const place = i + 1
    // Both ends belong to a range: with [1, 1] and [2, 3], place 3 gets the reward at index 1. A
    // place outside all ranges still gets the mail, with an empty drop.
    const range = rankDesc.findIndex(([first, last]) => first <= place && place <= last)
    const drop = range < 0 ? [] : roll(rankReward[range], server.random)
    sendMail(server, pid, SHARE, { para: [name!.text, place], drop })
  })
  // Comes last, because a new boss starts without damage and the ranking would be lost.
  guild.boss = newBoss(guild.boss.beaten + 1)
}

/** Wounds stay: the next member goes on where this one stopped. */
export function fightBoss(role: Role, guild: Guild) {
  const { boss } = guild
  const side = sideOf(boss)
  // Only the boss keeps his wounds; the guards beside him come as guardsOf makes them.
  side.fighters[0].hp = boss.hp
  const { result, teams } = battle(squadOf(role), side, role.server.random)
  const { hp } = teams[1][0]
  const damage = boss.hp - hp
  // From 500 down to 380 adds 120 to what he did before. Whoever does no damage gets no entry, and
  // so no share.
  if (damage > 0) boss.damage[role.pid] = (boss.damage[role.pid] ?? 0) + damage
  boss.hp = hp
  guildLife(role).fights++
  const { dropFight } = rowOf(boss)
  // The last blow is already in the damage here, so it counts for the ranking.
  if (hp <= 0) fall(role.server, guild)
  showOthers(role.server, guild, [role.pid], new MSG_GUILD.CS_GET_BOSS_LIST())
  return { ...result, drop: merge(role.giveDrop(dropFight)) }
}

on(MSG_GUILD.CS_CHALLENGE_BOSS, role => {
  const guild = guildOf(role)
  const { fights } = guildLife(role)
  if (fights >= guildConstants().bossCost.length) refuse(Code.NoBossFights)
  // The price depends on the fights already done today, so the first asks for fightPrice(0).
  // fightBoss raises the count but neither checks nor charges.
  role.bag.pay([goods.gold, fightPrice(fights)])
  return { bd: fightBoss(role, guild) }
})

command('legionBossKill', role => fall(role.server, guildOf(role)))
