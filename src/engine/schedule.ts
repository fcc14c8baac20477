/*
 * Calls a component's callback once after some seconds of update time, counted down by each
 * frame's dt, and drops it when the owner is no longer valid.
 */
import type { Component } from './component'
import { director } from './director'

interface Schedule {
  owner: Component
  callback: () => void
  left: number
}

let schedules: Schedule[] = []

export function addSchedule(owner: Component, callback: () => void, seconds: number) {
  schedules.push({ owner, callback, left: seconds })
}

director.inPhase('update', dt => {
  if (!schedules.length) return
  const running = schedules
  // Emptied before the loop, so what a callback schedules starts counting in the next frame.
  schedules = []
  for (const schedule of running) {
    if (!schedule.owner.isValid) continue
    schedule.left -= dt
    if (schedule.left > 0) schedules.push(schedule)
    else director.guard(() => schedule.callback.call(schedule.owner))
  }
})
