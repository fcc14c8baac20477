import { tables } from '@/core/app'
import * as MSG_BATTLE from '@/player/mainLine/messages'
import { nextDupReward } from '@/player/rules'
import { Deed } from '@/player/task/deed'
import { guardsOf, powerOf } from '../battle/sides'
import { rollTimes } from '../game/drops'
import { on } from '../game/handlers'
import { onEnter, onReturn } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { punch } from '../partner/strength'
import { isCredible, PER_SHOT } from './odds'

export const FIRST_STAGE = 6100000
export const lastStage = () => tables.main_dup.last.id

/** The stage that the squad fights, and since when. */
export const mainLine = part('mainLine', role => ({ dup: FIRST_STAGE, since: role.info.ct }))

/** Since when those who are here fight, in time of this run. */
const begun = new WeakMap<Role, number>()
const begin = (role: Role) => {
  begun.set(role, role.server.uptime)
}
onEnter(begin)
// While a line is broken the fight goes on.
onReturn(role => {
  if (!begun.has(role)) begin(role)
})

/** Milliseconds since the last stage. Nobody loses a victory because the clock was set back meanwhile. */
function timeOnStage(role: Role) {
  const { now, uptime } = role.server
  return Math.max(now - mainLine(role).since, uptime - (begun.get(role) ?? uptime))
}

/** What clearing a stage brings. */
export const clearDrops = (role: Role, stage: number) =>
  tables.main_dup.get(stage)!.guardsdropIds.flatMap(drop => rollTimes(drop, 1, role.server.random))

/** The squad goes on; the last stage repeats for ever. */
export function advance(role: Role, stages = 1) {
  const { dup } = mainLine(role)
  const next = Math.min(dup + stages, lastStage())
  Object.assign(mainLine(role), { dup: next, since: role.server.now })
  begin(role)
  punch(role).most = punch(role).now
  role.did(Deed.ClearStages, stages)
  role.did(Deed.ReachStage, next - FIRST_STAGE)
}

on(MSG_BATTLE.CS_MainLineInfo, role => ({ dup: mainLine(role).dup }))

on(MSG_BATTLE.CS_KillMonster, (role, { cid }) => {
  const { dup } = mainLine(role)
  // A stage may be reported twice; it pays once.
  if (Number.isSafeInteger(cid) && cid < dup) return { cid: dup, drop: [] }
  if (cid !== dup || !isCredible(role, dup, timeOnStage(role))) {
    // A server that ended without saving knows less than its players: tell them where they stand.
    role.pushAnswer(new MSG_BATTLE.CS_MainLineInfo())
    refuse(Code.StageAhead)
  }
  const drop = role.give(clearDrops(role, dup))
  advance(role)
  return { cid: mainLine(role).dup, drop }
})

/** Until when all shots are counted. A lost line may bring those of several waves at once. */
const shots = part('shots', () => ({ until: 0 }))
onEnter(role => {
  shots(role).until = role.server.now
})

on(MSG_BATTLE.CS_ClickCount, (role, { num }) => {
  if (!Number.isSafeInteger(num) || num < 1) return
  const { server } = role
  const record = shots(role)
  record.until = server.noted(record.until)
  const counted = Math.min(num, Math.floor((server.now - record.until) / PER_SHOT))
  if (counted < 1) return
  record.until += counted * PER_SHOT
  role.did(Deed.TapDrone, counted)
})

on(MSG_BATTLE.CS_FF, (_, { cid }) => {
  if (!tables.duplication_stencil.getDataMap().has(cid)) refuse(Code.BadChoice)
  return { cid, ff: powerOf(guardsOf(cid)) }
})

on(MSG_BATTLE.CS_DupReward, role => {
  const next = nextDupReward(role.info.dup_reward)
  if (!next || mainLine(role).dup <= next) refuse(Code.NotClaimable)
  role.info.dup_reward = next
  return { dup_reward: next, drop: role.giveDrop(tables.main_dup_reward.get(next)!.dupReward) }
})
