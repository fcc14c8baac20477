import { tables } from '@/core/app'
import { attributeList } from '../attributes'
import type { DroneData } from './dronesDataModel'

/** The highest level there is. */
export const maxDroneLevel = () => tables.player_level.last.id

/** The price from a level to the next. */
export const droneLevelCost = (level: number) => tables.player_level.get(level)?.upgradeCosts

/** The breakthrough that is due at a level. */
export const droneBreakAt = (level: number) =>
  tables.player_level_break.getDataList().find(({ breakLevel }) => breakLevel === level) ?? null

/** The next breakthrough above a level. */
export const nextDroneBreak = (level: number) =>
  tables.player_level_break.getDataList().find(({ breakLevel }) => breakLevel > level) ?? null

/** From which level to which the drone is on the way to its next breakthrough. */
export function droneBand({ lv, break: isDone }: Pick<DroneData, 'lv' | 'break'>) {
  const due = isDone ? null : droneBreakAt(lv)
  const to = Math.min((due ?? nextDroneBreak(lv))?.breakLevel ?? Infinity, maxDroneLevel())
  const last = tables.player_level_break.getDataList().findLast(({ breakLevel }) => breakLevel < to)
  return { from: last?.breakLevel ?? 0, to }
}

/** What a level gives to the drone and the squad. */
export function droneAttributes(level: number) {
  const row = tables.player_level.get(level)
  return row ? attributeList(row.attribute, row.value) : []
}

/** Milliseconds that a battery lasts on. */
export const batteryTimeLeft = (duration: number, usedAt: number, now: number) =>
  usedAt > 0 ? Math.max(0, duration - (now - usedAt)) : 0
