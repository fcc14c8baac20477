import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { addDays, DAY, dayOf, midnight } from '@/core/dates'
import * as MSG_WORLD_BOSS from '@/explore/worldBoss/messages'
import { FIGHTS_A_DAY } from '@/explore/worldBoss/rules'
import { Attribute, attributeOf } from '@/player/attributes'
import { Deed } from '@/player/task/deed'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { activitiesOf, isSameRun } from '../activity/calendar'
import { battle } from '../battle/battle'
import { guardsOf, powerOf, type Side, squadOf } from '../battle/sides'
import { computerPlayers } from '../computerPlayers/neighbours'
import { merge } from '../game/drops'
import type { GameServer } from '../game/gameServer'
import { on } from '../game/handlers'
import { everyDay, whilePlayed } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { kept, part, type Role } from '../game/role'
import { clearBoard, counts, rank } from '../social/places'

type Boss = TableRecord<'world_boss'>

/** Fights of today and the best damage in them. */
const today = part('worldBoss', () => ({ times: 0, best: 0 }))
everyDay(role => {
  Object.assign(today(role), { times: 0, best: 0 })
})

counts(RANKING_TYPE.RT_WORLD_BOSS, role => today(role).best)

/** The day whose damage the board ranks. */
const bossDay = kept('bossDay', () => ({ day: 0 }))

/** Computer players hurt the boss by so many times their power, up to twice that. */
const HURT = 4

/** The bosses take turns, a day each. */
function bossOfDay(server: GameServer) {
  const day = midnight(server.now)
  const ranked = bossDay.get(server, 'now')
  if (dayOf(ranked.day) !== day) {
    ranked.day = day
    clearBoard(server, RANKING_TYPE.RT_WORLD_BOSS)
    for (const { pid, info } of computerPlayers(server)) {
      rank(server, RANKING_TYPE.RT_WORLD_BOSS, pid, Math.round(HURT * info.ff * (1 + server.random())))
    }
  }
  const bosses = tables.world_boss.getDataList().filter(({ oaid }) => oaid === 0)
  return bosses.at(Math.round(day / DAY) % bosses.length)!
}

// Its board is new in the morning, whether or not somebody asks for the boss.
whilePlayed(bossOfDay)

/** It is so large that every blow lands several times. */
const SOFT = -40_000
/** Share of a partner's health that a blow of the boss takes. */
const BLOW = 0.14

/** Blows of each partner that it outlasts: more than a battle has time for. */
const BLOWS = 500

/** Whoever comes, the boss is a little too strong for him, and never falls. */
function giant({ dupid, damages }: Boss, { fighters }: Side, best: number): Side {
  const { fighters: guards } = guardsOf(dupid)
  const mean = (key: Attribute) =>
    fighters.reduce((sum, { makeup }) => sum + attributeOf(makeup.attributes, key), 0) / fighters.length
  const next = damages.find(damage => damage > best) ?? damages.at(-1)!
  const hp = Math.max(20 * next, Math.ceil(BLOWS * fighters.length * mean(Attribute.ATTACK)))
  for (const { makeup } of guards) {
    makeup.attributes = [
      { key: Attribute.ATTACK, val: Math.ceil(BLOW * mean(Attribute.HP) + mean(Attribute.ARMOR)) },
      { key: Attribute.HP, val: hp },
      { key: Attribute.SPEED, val: 1 },
      { key: Attribute.HIT, val: 10_000 },
      { key: Attribute.INJURY_REDUCTION_RATE, val: SOFT },
    ]
  }
  return { fighters: guards }
}

/** Fights a boss. The first time that the damage passes a threshold, it pays. */
function fightBoss(role: Role, boss: Boss, mine: { times: number; best: number }) {
  if (mine.times >= FIGHTS_A_DAY) refuse(Code.NoMoreTries)
  const squad = squadOf(role)
  const { result, teams } = battle(squad, giant(boss, squad, mine.best), role.server.random)
  const dmg = teams[1].reduce((sum, { totals }) => sum + totals.take_damage, 0)
  const earned = boss.rewards.filter((_, i) => boss.damages[i] <= dmg && boss.damages[i] > mine.best)
  const drop = merge(earned.flatMap(id => role.giveDrop(id)))
  mine.times++
  mine.best = Math.max(mine.best, dmg)
  return { bd: { ...result, drop }, dmg }
}

on(MSG_WORLD_BOSS.CS_WorldBossInfo, role => {
  const { server } = role
  const boss = bossOfDay(server)
  const { times, best } = today(role)
  const ff = powerOf(guardsOf(boss.dupid))
  return { cid: boss.id, hp: 1, ff, dmg: best, t: addDays(server.now, 1), times }
})

on(MSG_WORLD_BOSS.CS_ChallageWorldBoss, role => {
  const { server, pid } = role
  const fought = fightBoss(role, bossOfDay(server), today(role))
  role.did(Deed.FightBoss)
  rank(server, RANKING_TYPE.RT_WORLD_BOSS, pid, today(role).best)
  return fought
})

// ---- the boss of an activity

/** Fights of today, and the best damage since the activity began. */
const challenge = part('heroChallenge', () => ({ start: 0, times: 0, best: 0 }))
everyDay(role => {
  challenge(role).times = 0
})

function challengeOf(role: Role, oaid: number) {
  const [start, end] = activitiesOf(role).get(oaid) ?? refuse(Code.EventOver)
  const boss = tables.world_boss.getDataList().find(row => row.oaid === oaid) ?? refuse(Code.BadChoice)
  const mine = challenge(role)
  if (!isSameRun(mine.start, start)) Object.assign(mine, { start, times: 0, best: 0 })
  return { boss, mine, end }
}

on(MSG_WORLD_BOSS.CS_HeroChallengeInfo, (role, { cid }) => {
  const { boss, mine, end } = challengeOf(role, cid)
  return { cid: boss.id, dmg: mine.best, t: end, times: mine.times }
})

on(MSG_WORLD_BOSS.CS_ActivityChallengeHero, (role, { cid }) => {
  const { boss, mine } = challengeOf(role, cid)
  const fought = fightBoss(role, boss, mine)
  role.did(Deed.HurtBoss, fought.dmg)
  return fought
})
