import type { Component } from './component'
import { AFTER_UPDATE, director, RESTART } from './director'
import { host } from './host'
import { NodeEvent } from './node'

/** What it gives back, also false and 0, ends the timer; without a value the timer goes on. */
export type TimerCallback = () => unknown

/** Unique over all timers of a run, so 0 can stand for "no timer". */
let lastId = 0

/** Delayed and repeated calls in real time. They end with the component that they are made for. */
export class timer {
  /** Host timeouts by timer id; 0 while the timer waits for the end of a frame. */
  private pending = new Map<number, number>()

  constructor(private owner?: Component) {
    director.once(RESTART, this.clearTimer, this)
    owner?.node.once(NodeEvent.DESTROYED, this.retire, this)
  }

  /** A delay of 0 calls after the next update. Without an interval there is one call. */
  addTimer(delayMs: number, intervalMs: number, callback?: TimerCallback | null, target?: unknown) {
    const id = ++lastId
    const fire = () => this.fire(id, intervalMs, fire, callback, target)
    if (delayMs > 0) {
      this.pending.set(id, host.setTimeout(fire, delayMs))
    } else {
      this.pending.set(id, 0)
      director.once(AFTER_UPDATE, fire)
    }
    return id
  }

  delTimer(id: number) {
    const timeout = this.pending.get(id)
    if (timeout) host.clearTimeout(timeout)
    this.pending.delete(id)
  }

  clearTimer() {
    for (const id of [...this.pending.keys()]) this.delTimer(id)
  }

  private fire(
    id: number,
    intervalMs: number,
    again: () => void,
    callback?: TimerCallback | null,
    target?: unknown,
  ) {
    if (!this.pending.has(id) || this.owner?.isValid === false) return
    const result = callback?.call(target)
    if (!this.pending.has(id)) return
    const goesOn = (result === undefined || result === null) && intervalMs > 0
    if (goesOn) this.pending.set(id, host.setTimeout(again, intervalMs))
    else this.pending.delete(id)
  }

  private retire() {
    this.clearTimer()
    director.off(RESTART, this.clearTimer, this)
  }
}
