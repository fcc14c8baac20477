import { tables } from '@/core/app'
import * as MSG_BATTLE from '@/player/mainLine/messages'
import { nextDupReward } from '@/player/rules'
import { rollTimes } from '../game/drops'
import { on } from '../game/handlers'
import { Deed } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'

export const FIRST_STAGE = 6100000
export const lastStage = () => tables.main_dup.getDataList().at(-1)!.id

/** The stage that the squad fights. */
export const mainLine = part('mainLine', () => ({ dup: FIRST_STAGE }))

/** What clearing a stage brings. */
export const clearDrops = (role: Role, stage: number) =>
  tables.main_dup.get(stage)!.guardsdropIds.flatMap(drop => rollTimes(drop, 1, role.server.random))

/** The squad goes on; the last stage repeats for ever. */
export function advance(role: Role, stages = 1) {
  const { dup } = mainLine(role)
  const next = Math.min(dup + stages, lastStage())
  mainLine(role).dup = next
  role.did(Deed.ClearStages, stages)
  role.did(Deed.ReachStage, next - FIRST_STAGE)
}

on(MSG_BATTLE.CS_MainLineInfo, role => mainLine(role))

on(MSG_BATTLE.CS_KillMonster, (role, { cid }) => {
  const { dup } = mainLine(role)
  // A stage may be reported twice; it pays once.
  if (cid < dup) return { cid: dup, drop: [] }
  if (cid !== dup) {
    // A server that ended without saving knows less than its players: tell them where they stand.
    role.pushAnswer(new MSG_BATTLE.CS_MainLineInfo())
    refuse(Code.StageAhead)
  }
  const drop = role.give(clearDrops(role, dup))
  advance(role)
  return { cid: mainLine(role).dup, drop }
})

on(MSG_BATTLE.CS_ClickCount, (role, { num }) => {
  if (Number.isSafeInteger(num) && num > 0) role.did(Deed.TapDrone, num)
})

on(MSG_BATTLE.CS_DupReward, role => {
  const next = nextDupReward(role.info.dup_reward)
  if (!next || mainLine(role).dup <= next) refuse(Code.NotClaimable)
  role.info.dup_reward = next
  return { dup_reward: next, drop: role.giveDrop(tables.main_dup_reward.get(next)!.dupReward) }
})
