/*
 * Tells players how their activities stand, counts deeds toward the rows of these, and hands out
 * rewards. A deed goes through count, which pushes the rows that moved and remembers the one
 * nearest to its goal until the whenDue handler tells the player. A reward request ends in buy or
 * claim, and a claim may also raise a pass, move a wheel's tasks and begin the next round. All of
 * them read and change the run of a player's activity, which holds what is done, bought and
 * claimed.
 */
import * as MSG_ACTIVITY from '@/activity/messages'
import { isClaimable, type Prize } from '@/activity/rules'
import { tables } from '@/core/app'
import { Deed } from '@/player/task/deed'
import { WAR_ORDER_TYPE } from '@/welfare/rules'
import { on } from '../game/handlers'
import { askedOnce, onDeed, whenDue } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { command } from '../net/commands'
import { countDeed } from '../player/task'
import { gainPassExp } from '../welfare/passes'
import { activitiesOf } from './calendar'
import { activeOf, beginRound, progress, rowsOf } from './rows'
import { type ActivityRun, runOf, wheelDays } from './runs'

/** What is done in the first week counts for its pass: one level a task. */
const firstWeek = [10000, 10001, 10002, 10003, 10004, 10005, 10006, 10007]
const PASS_EXP = 40

on(MSG_ACTIVITY.CS_ActivityInfo, role => {
  const activities = activitiesOf(role)
  const act: MSG_ACTIVITY.Active[] = []
  const round: Record<string, number> = {}
  for (const [oaid, period] of activities) {
    const run = runOf(role, oaid, period)!
    act.push(...rowsOf(oaid).map(prize => activeOf(run, prize)))
    round[oaid] = run.round
  }
  return { act, t: Object.fromEntries(activities), round }
})

askedOnce(new MSG_ACTIVITY.CS_ActivityInfo())

// ---- progress

/** Of all that moved lately the row that is nearest to its goal. The player is told of this one only. */
const nearest = new WeakMap<Role, { cid: number; share: number }>()

whenDue(role => {
  const row = nearest.get(role)
  if (row) role.push(MSG_ACTIVITY.MsgId_NotifyPushActivity, { cid: row.cid })
  nearest.delete(role)
})

/** Counts a deed for the tasks of some activities. */
function count(role: Role, deed: Deed, amount: number, activities: Iterable<number>) {
  const counted = tables.operating_activities_prize.getDataList().filter(({ type }) => type === deed)
  for (const oaid of activities) {
    const rows = counted.filter(prize => prize.oaid === oaid)
    if (!rows.length) continue
    const run = runOf(role, oaid)!
    // Must be read before countDeed changes run.done, or no row would seem to have moved.
    const before = rows.map(prize => progress(run, prize))
    countDeed(run.done, deed, amount)
    rows.forEach((prize, i) => {
      const act = activeOf(run, prize)
      if (act.tgt === before[i]) return
      role.push(MSG_ACTIVITY.MsgId_NotifyActivityUpdateData, { act })
      // With 3 of 10 done the share is 0.3 and displaces a row at 0.2. On a tie the earlier row
      // stays.
      const share = act.tgt / prize.numb
      if (share > (nearest.get(role)?.share ?? 0)) nearest.set(role, { cid: act.cid, share })
    })
  }
}

onDeed((role, deed, amount) => {
  // Only the wheel asks to finish tasks, and means its own.
  if (deed !== Deed.FinishTasks) count(role, deed, amount, activitiesOf(role).keys())
})

// ---- rewards

on(MSG_ACTIVITY.CS_ActivityGetReward, (role, { cid }) => {
  const prize = tables.operating_activities_prize.find(cid) ?? refuse(Code.NoEvent)
  const run = runOf(role, prize.oaid) ?? refuse(Code.EventOver)
  // A row with a price is bought, as long as single_buy leaves some; any other is claimed once its
  // goal is reached.
  return prize.costCid.length ? buy(role, run, prize) : claim(role, run, prize)
})

function buy(role: Role, run: ActivityRun, prize: Prize) {
  const { id, costCid, costVal, dropId } = prize
  if (activeOf(run, prize).single_buy < 1) refuse(Code.BoughtAll)
  // Payment comes before the count and the drop, so an error in it leaves both untouched.
  role.bag.pay([costCid[0], costVal[0]])
  run.bought[id] = (run.bought[id] ?? 0) + 1
  return { cid: id, drop: role.giveDrop(dropId), act: activeOf(run, prize) }
}

function claim(role: Role, run: ActivityRun, prize: Prize) {
  const row = activeOf(run, prize)
  if (row.rwd) refuse(Code.EventPaid)
  if (!isClaimable(row, prize)) refuse(Code.EventUnfinished)
  run.claimed.push(prize.id)
  const drop = role.giveDrop(prize.dropId)
  if (firstWeek.includes(prize.oaid)) gainPassExp(role, WAR_ORDER_TYPE.WOT_SEVENDAY, PASS_EXP)
  const whole = wheelDays.get(prize.oaid)
  // A claim here is one finished task for the wheel's activity. The onDeed handler above leaves
  // this deed out, so it isn't counted there as well.
  if (whole) count(role, Deed.FinishTasks, 1, [whole])
  // The fields are evaluated in order: act shows the row before nextRound may begin another round,
  // whose rows then come in new_round.
  return { cid: prize.id, drop, act: activeOf(run, prize), ...nextRound(role, run, prize.oaid) }
}

function nextRound(role: Role, run: ActivityRun, oaid: number) {
  // Without a new round the result is undefined, and spreading that in claim adds no field.
  if (!beginRound(run, oaid)) return
  const data = rowsOf(oaid).map(prize => activeOf(run, prize))
  // The client gives badges to rows that move.
  role.afterReply(() => {
    for (const act of data) if (act.tgt) role.push(MSG_ACTIVITY.MsgId_NotifyActivityUpdateData, { act })
  })
  return { new_round: { cid: oaid, round: run.round, data, t: activitiesOf(role).get(oaid)! } }
}

command('activityComplete', (role, activity) => {
  const oaid = Number(activity)
  const { round } = runOf(role, oaid) ?? refuse(Code.EventOver)
  // Counts the goal once for each round up to the present one: in round 1 a goal of 5 adds 10.
  for (const { type, numb } of rowsOf(oaid)) count(role, type, (round + 1) * numb, [oaid])
})
