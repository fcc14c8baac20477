/*
 * Keeps each player's drone: its level, its breakthroughs and the battery that boosts it for a
 * while. Levels are bought up to the next breakthrough, which has to be paid for before any
 * further level. Both steps change the same record and then call `strengthen`, since level and
 * section feed the squad's attributes through the function given to `strengthensBy`.
 */
import { tables } from '@/core/app'
import * as MSG_DRONE from '@/player/drone/messages'
import { batteryTimeLeft, droneBreakAt, maxDroneLevel, nextDroneBreak } from '@/player/drone/rules'
import { Deed } from '@/player/task/deed'
import { on } from '../game/handlers'
import { payLevels } from '../game/levels'
import { Code, checkCount, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { strengthen, strengthensBy } from '../partner/strength'

interface DroneRecord {
  lv: number
  /**
   * 1 once the breakthrough at the present level is paid; `setLevel` puts it back to 0.
   */
  _break: number
  section: number
  battery?: MSG_DRONE.UavBattery
}

export const drone = part('drone', (): DroneRecord => ({ lv: 1, _break: 0, section: 0 }))

strengthensBy((sum, _, role) => {
  const { lv, section } = drone(role)
  const level = tables.player_level.get(lv)!
  sum.flat(level.attribute, level.value)
  // Section 0 stands for no breakthrough yet, and then no percentage is added.
  const stage = section && tables.player_level_break.get(section)
  if (stage) sum.percent(stage.attribute, stage.value)
})

/** The battery that runs, if it still does. */
function running(role: Role) {
  const { battery } = drone(role)
  return battery && batteryTimeLeft(battery.t, battery.active_time, role.server.now) ? battery : undefined
}

/** A battery of the running kind adds its time, any other takes its place. */
export function useBattery(role: Role, cid: number, count: number) {
  const t = tables.player_battery.get(cid)!.duration[0] * 1000 * count
  const old = running(role)
  // The same kind keeps its start and only `t` grows: ten minutes begun four minutes ago, plus ten
  // more, leave sixteen.
  const battery = old?.cid === cid ? { ...old, t: old.t + t } : { cid, t, active_time: role.server.now }
  drone(role).battery = battery
  role.push(MSG_DRONE.MsgId_OnBatteryUsed, { ...battery })
}

on(MSG_DRONE.CS_DRONE_INFO, role => {
  const { lv, _break, section } = drone(role)
  return { lv, _break, section, uav_battery: running(role) }
})

const breakDue = ({ lv, _break }: DroneRecord) => (_break ? null : droneBreakAt(lv))

on(MSG_DRONE.CS_DRONE_LVUP, (role, { lv }) => {
  const record = drone(role)
  if (breakDue(record)) refuse(Code.BreakFirst)
  // From level 6, a request for 500 more ends at 100 if the next breakthrough is there.
  const end = Math.min(nextDroneBreak(record.lv)?.breakLevel ?? Infinity, maxDroneLevel())
  const target = Math.min(record.lv + checkCount(lv), end)
  // Paid before the level is set, so whoever lacks the cash stays where he was.
  payLevels(role, tables.player_level.getDataMap(), record.lv, target)
  setLevel(role, target)
  return { lv: target }
})

on(MSG_DRONE.CS_DRONE_BREAKUP, role => {
  const record = drone(role)
  const due = breakDue(record) ?? refuse(Code.NoBreakDue)
  const [, item, count] = due.upgradeCosts
  role.bag.pay([item, count])
  record._break = 1
  record.section = due.section
  strengthen(role)
  return { section: due.section }
})

/** The drone's level is the level of the account. */
export function setLevel(role: Role, lv: number) {
  Object.assign(drone(role), { lv, _break: 0 })
  role.info.lv = lv
  role.did(Deed.ReachDroneLevel, lv)
  strengthen(role)
}
