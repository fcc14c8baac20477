/*
 * Replays the health changes of a record to put a side's survivors first. Health starts at `ch`,
 * is capped at `hm`, and follows each round's `ads` before its `eds`.
 */
import { clamp } from '@/engine/math'
import { type ActionData, ActionType, type BattleData, type RoundData } from '../battleResult'
import { isVehicle } from './units'

/** The fighters of a side, those first who still stand when the record ends. */
export function survivorsFirst({ cs, rs }: BattleData, side: number) {
  const health = new Map(cs.map(({ pid, ch }) => [pid, ch]))
  const most = new Map(cs.map(({ pid, hm }) => [pid, hm]))
  // Clamped at each step, not at the end: 90 of 100, healed by 30 and then hurt by 50, leaves 50,
  // not 70.
  const change = (pid: number, by: number) =>
    health.set(pid, clamp((health.get(pid) ?? 0) + by, 0, most.get(pid) ?? 0))
  const happen = (action: ActionData) => {
    if (action.at === ActionType.HP) change(action.pid, -action.nhp)
    if (action.at !== ActionType.BUFF_EFFECT) return
    const { e, v, d } = action.ed
    if (e === 1) change(action.pid, v)
    // Comes after the change by `v`, so 0 stands even if the same effect healed.
    if (d === 1) health.set(action.pid, 0)
  }
  for (const text of rs) {
    const { ads, eds = [] } = roundOf(text)
    for (const { actions } of ads) actions.forEach(happen)
    eds.forEach(happen)
  }
  const fighters = cs.filter(unit => unit.tid === side && !isVehicle(unit))
  const all = fighters.map(unit => ({ unit, stands: health.get(unit.pid)! > 0 }))
  // The sort is stable: within both groups the order of `cs` remains.
  return all.sort((a, b) => Number(b.stands) - Number(a.stands))
}

/** A round that can't be read changes nothing. */
function roundOf(text: string): RoundData {
  try {
    return JSON.parse(text)
  } catch {
    return { r: 0, ads: [] }
  }
}
