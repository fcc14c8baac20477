import type { Active } from '@/activity/messages'
import { isClaimable, type Prize } from '@/activity/rules'
import { tables } from '@/core/app'
import type { Deed } from '@/player/task/deed'
import type { ActivityRun } from './runs'

export const rowsOf = (oaid: number) =>
  tables.operating_activities_prize.getDataList().filter(prize => prize.oaid === oaid)

/** In a new round counts what the last one had no use for. */
export function progress({ done, round }: ActivityRun, { type, numb, oaid }: Prize) {
  const spent = round && round * Math.max(...rowsOf(oaid).map(prize => prize.numb))
  return Math.max(0, Math.min((done[type as Deed] ?? 0) - spent, numb))
}

export function activeOf(run: ActivityRun, prize: Prize): Active {
  const { id, costCid, numb, singleBuy } = prize
  const left = singleBuy - (run.bought[id] ?? 0)
  if (costCid.length) return { cid: id, tgt: numb, rwd: left > 0 ? 0 : 1, single_buy: left }
  return { cid: id, tgt: progress(run, prize), rwd: run.claimed.includes(id) ? 1 : 0, single_buy: singleBuy }
}

/** An activity may begin again once all of its rewards are taken. */
export function beginRound(run: ActivityRun, oaid: number) {
  // An update may have taken the activity away.
  const isLast = run.round + 1 >= (tables.operating_activities.find(oaid)?.round ?? 0)
  if (isLast || run.claimed.length < rowsOf(oaid).length) return false
  run.round++
  run.claimed = []
  return true
}

/** Takes all that the player earned and did not claim. */
export function takeRest(run: ActivityRun, oaid: number) {
  const tasks = rowsOf(oaid).filter(({ costCid }) => !costCid.length)
  const drops: number[] = []
  do {
    const due = tasks.filter(prize => isClaimable(activeOf(run, prize), prize))
    run.claimed.push(...due.map(({ id }) => id))
    drops.push(...due.map(({ dropId }) => dropId))
  } while (beginRound(run, oaid))
  return drops
}
