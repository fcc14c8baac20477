/*
 * Lets a role raid stages for rewards, by a battle or by mopping up a stage already won. Both ways
 * pass the same entry check and draw on one count of tries for the day. A won battle adds the
 * stage to the cleared list, which is what mopping up asks for.
 */
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import * as MSG_RESOURCE_GRAB from '@/explore/resourceGrab/messages'
import { isOpenSomewhere, nextStage, triesOfDay } from '@/explore/resourceGrab/rules'
import { Deed } from '@/player/task/deed'
import { battle } from '../battle/battle'
import { guardsOf, squadOf } from '../battle/sides'
import { rollTimes } from '../game/drops'
import { on } from '../game/handlers'
import { everyDay } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'

/** Stages that were cleared, and the tries of today. */
const raids = part('raids', () => ({ cleared: [] as number[], used: 0 }))

everyDay(role => {
  // Only the tries start again; cleared stages stay, so they can still be mopped up the next day.
  raids(role).used = 0
})

/**
 * Derived on each call, not stored: with 3 tries a day and 1 used, 2 remain.
 */
const remain = (role: Role) => triesOfDay() - raids(role).used

/** The stage of a request, with a try for it. */
function enter(role: Role, id: number) {
  const stage = tables.resource_grab.find(id) ?? refuse(Code.BadChoice)
  if (!isOpenSomewhere(stage.groupId, role.server.now)) refuse(Code.NotNow)
  if (remain(role) < 1) refuse(Code.NoMoreTries)
  return stage
}

function pay(role: Role, drops: TableRecord<'resource_grab'>['drops']) {
  const { random } = role.server
  return role.give(drops.flatMap(id => rollTimes(id, 1, random)))
}

on(MSG_RESOURCE_GRAB.CS_ResouceGrabInfo, role => ({ cids: raids(role).cleared, remain: remain(role) }))

on(MSG_RESOURCE_GRAB.CS_ChallageResouceGrab, (role, { cid }) => {
  const { groupId, dupId, firstPass, drops } = enter(role, cid)
  const { cleared } = raids(role)
  // Within a group, only the stage that follows from those cleared can be fought.
  if (nextStage(groupId, cleared)?.id !== cid) refuse(Code.BadChoice)
  const { result, isWon } = battle(squadOf(role), guardsOf(dupId), role.server.random)
  // Counted whether the battle is won or lost, but after every check, so a refused request costs
  // no try.
  raids(role).used++
  role.did(Deed.RaidDungeons)
  if (isWon) cleared.push(cid)
  // The first victory pays `firstPass` on top of the usual drops; mopping up pays the usual drops
  // alone.
  const drop = isWon ? pay(role, [...firstPass, ...drops]) : []
  return { bd: result, drop, remain: remain(role), cid }
})

on(MSG_RESOURCE_GRAB.CS_MopUpResouceGrab, (role, { cid }) => {
  const { drops } = enter(role, cid)
  if (!raids(role).cleared.includes(cid)) refuse(Code.BadChoice)
  raids(role).used++
  role.did(Deed.RaidDungeons)
  return { drop: pay(role, drops), remain: remain(role) }
})
