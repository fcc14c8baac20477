/*
 * Turns one recorded unit action into a staged turn: a Cast poses, approaches and strikes the
 * targets, and their recorded changes are applied as each group is hit. Changes for units outside
 * the targets are applied before the pose. The promise resolves once the actor is back and no
 * target still waits for its hit.
 */
import { tables } from '@/core/app'
import type { ActionData, UnitActionData } from '../battleResult'
import { SkillGroup } from '../rules/skill'
import { Cast } from '../skills/cast'
import type { ActorNode } from './actorNode'
import { isVehicle } from './units'

const APPROACH = 0.1

/** A target with what the hit does to it. */
interface Target {
  figure: ActorNode
  actions: ActionData[]
}

/** Plays what one unit does in its turn, until the last of its hits has landed. */
export async function playAction(actors: ReadonlyMap<number, ActorNode>, action: UnitActionData) {
  const { pid, sid, selectTargets, weapon, a, aa, actions } = action
  const actor = actors.get(pid)!
  const row = tables.skill_stencil.get(sid)!
  const drivesUp = isVehicle(actor.character) && row.group !== SkillGroup.PASSIVE
  if (weapon) actor.setWeapon(weapon)
  // The Set drops repeated ids, so nobody gets his actions twice and inFlight counts each figure
  // once.
  const targets = [...new Set(selectTargets)].map(
    (id): Target => ({ figure: actors.get(id)!, actions: actions.filter(one => one.pid === id) }),
  )
  if (drivesUp) actor.appear(true)
  for (const one of actions) if (!selectTargets.includes(one.pid)) actors.get(one.pid)!.exec_action(one)

  const cast = new Cast(actor, row)
  await cast.pose()
  actor.anger = a
  await cast.approach(
    targets.map(({ figure }) => figure),
    APPROACH,
  )
  const left = await cast.play()
  // Three targets hit in groups of 1 and 2 take this from 3 to 2 to 0. Without targets it starts
  // at 0 and holds nothing up.
  let inFlight = targets.length
  cast.strike(targets, group => {
    inFlight -= group.length
    for (const target of group) for (const one of target.actions) target.figure.exec_action(one, sid)
  })
  await actor.asyncUtil.deleyTime(Math.floor(1000 * left))
  actor.Move(actor.BornPoint, { turn: false, run: false, seconds: APPROACH })
  actor.anger = aa
  if (drivesUp) actor.appear(false)
  await actor.asyncUtil.check(() => !actor.isMoving && !inFlight)
  actor.Ready()
}
