/*
 * Runs a wheel of two rings for as long as its activity lasts, and pays milestones for the number
 * of spins. The handlers reach the saved state through `wheelOf`, which refuses when no run is on
 * and starts afresh when a new one began. A draw raises `spins` and `hits`; milestones follow from
 * the distance between `spins` and `paid`, and are taken by request or, when the state is renewed,
 * by `owe`.
 */
import * as MSG_ACTIVITY from '@/activity/messages'
import { dueMilestone } from '@/activity/rules'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { Deed } from '@/player/task/deed'
import { activitiesOf, isSameRun } from '../activity/calendar'
import { owe } from '../activity/leftovers'
import { pick, roll } from '../game/drops'
import { on } from '../game/handlers'
import { everyDay } from '../game/moments'
import { Code, checkCount, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { hasClothes } from '../partner/skins'

const MOST_SPINS = 10
const [INNER, OUTER] = [0, 1]

const wheels = part('wheel', () => ({
  /** When the activity began that this belongs to. */
  start: 0,
  spins: 0,
  /** Spins whose milestones are paid. */
  paid: 0,
  /** How often each place of the inner ring was hit. */
  hits: [] as number[],
}))

type Wheel = ReturnType<typeof wheels>

const row = () => tables.wheel_award_cfg.getDataList()[0]

/** With each run of the activity all begins anew. Milestones that were reached and not taken come by mail. */
function renew(role: Role, start = 0) {
  const wheel = wheels(role)
  if (isSameRun(wheel.start, start)) return wheel
  // This must come before the reset, as it reads the old `spins` and `paid`.
  owe(role, takeMilestones(wheel))
  return Object.assign(wheel, { start, spins: 0, paid: 0, hits: row().rewardInner.map(() => 0) })
}

const startOf = (role: Role) => activitiesOf(role).get(row().oaid)?.[0]
const wheelOf = (role: Role) => renew(role, startOf(role) ?? refuse(Code.EventOver))
everyDay(role => {
  // Outside a run this passes undefined, which becomes a start of 0, where `wheelOf` would refuse.
  renew(role, startOf(role))
})

on(MSG_ACTIVITY.CS_LuckyWheelInfo, role => {
  const { spins, paid, hits } = wheelOf(role)
  const data = row().rewardInner.map(([, most], i) => ({ i, times: most - hits[i] }))
  return { cid: row().id, times: spins, cost: paid, data }
})

/** A place that has taken all its hits isn't drawn any more, nor are clothes that the player has. */
function spin(role: Role, hits: number[]): MSG_ACTIVITY.WheelReward {
  const { random } = role.server
  const { probability, rewardInner, rewardOuter } = row()
  const isOwned = (drop: number) => hasClothes(role, tables.drop_c.get(drop)!.item[0])
  // A place that is out gets weight 0 instead of being removed, so indexes still match `hits` and
  // `rewardInner`.
  const inner = rewardInner.map(([drop, most, weight], i) => (hits[i] < most && !isOwned(drop) ? weight : 0))
  // Once no inner place has any weight, the outer ring is taken without asking `probability`.
  const isInner = inner.some(Boolean) && pick(probability, random) === INNER
  const outer = rewardOuter.map(([, weight]) => weight)
  if (!isInner) return { idx: OUTER, i: pick(outer, random) }
  const i = pick(inner, random)
  // Counted at once in the wheel's own list, so later spins of the same request already see the
  // limit.
  hits[i]++
  return { idx: INNER, i }
}

on(MSG_ACTIVITY.CS_WheelDraw, (role, { times }) => {
  const wheel = wheelOf(role)
  const count = checkCount(times, MOST_SPINS)
  role.bag.pay([goods.dart, count])
  const data = Array.from({ length: count }, () => spin(role, wheel.hits))
  wheel.spins += count
  const { rewardInner, rewardOuter } = row()
  const found = data.flatMap(({ idx, i }) =>
    roll((idx === INNER ? rewardInner : rewardOuter)[i][0], role.server.random),
  )
  const drop = role.give(found)
  role.did(Deed.SpinWheel, count)
  return { times: count, data, drop }
})

/** Takes the milestones that were reached. */
function takeMilestones(wheel: Wheel) {
  const steps = row().rewardQualify.map(([, step]) => step)
  const found: number[] = []
  const due = () => dueMilestone(steps, wheel.paid, wheel.spins)
  for (let next = due(); next; next = due()) {
    found.push(milestoneDrop(next))
    // `due` looks at `paid`, so moving it on is what brings up the next milestone and ends the
    // loop.
    wheel.paid = next
  }
  return found
}

on(MSG_ACTIVITY.CS_WheelGetTimeReward, role => {
  const wheel = wheelOf(role)
  const found = takeMilestones(wheel)
  if (!found.length) refuse(Code.NotClaimable)
  return { times: wheel.paid, drop: role.give(found.flatMap(drop => roll(drop, role.server.random))) }
})

function milestoneDrop(spins: number) {
  const { rewardQualify } = row()
  const cycle = rewardQualify.reduce((sum, [, step]) => sum + step, 0)
  // The rewards repeat after the sum of their steps. With steps of 10, 20 and 30 the cycle is 60:
  // spin 70 leaves 10 and finds the first reward, spin 60 stays 60 and finds the third. Without
  // taking 1 off and adding it again, 60 would become 0 and find the first.
  let left = ((spins - 1) % cycle) + 1
  return rewardQualify.find(([, step]) => {
    left -= step
    return left <= 0
  })![0]
}
