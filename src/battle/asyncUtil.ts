import type { Component } from '@/engine/component'
import { BEFORE_UPDATE, director } from '@/engine/director'
import { host } from '@/engine/host'

interface Wait {
  /** Stops what the wait looks at, and lets its routine go on. */
  end(): void
  failure: Error | null
}

/** No time limit. */
export const FOREVER = -1

/** Waits that end with their owner. Clearing them makes the routines that wait fail with the reason. */
export class AsyncUtil {
  private readonly waits = new Set<Wait>()

  constructor(private readonly owner: Component) {}

  /** Until a condition holds, looked at before each frame. After the time limit, in real time, it goes on as well. */
  check(condition: () => boolean = () => true, timeoutMs = 5000) {
    const begin = host.now()
    const isOver = () => condition() || (timeoutMs !== FOREVER && host.now() - begin >= timeoutMs)
    return this.until(done => {
      const poll = () => {
        if (!this.owner.isValid) director.off(BEFORE_UPDATE, poll)
        else if (isOver()) done()
      }
      director.on(BEFORE_UPDATE, poll)
      return () => director.off(BEFORE_UPDATE, poll)
    })
  }

  /** So many milliseconds of game time, at the speed that the game has now. */
  deleyTime(ms: number) {
    return this.until(done => {
      const timer = this.owner.addTimer(Math.floor(ms / director.timeScale), 0, done)
      return () => this.owner.delTimer(timer)
    })
  }

  /** Until somebody calls `done`. `begin` gives what stops the waiting. */
  async until(begin: (done: () => void) => () => void) {
    const wait: Wait = { end() {}, failure: null }
    this.waits.add(wait)
    await new Promise<void>(resolve => {
      const stop = begin(() => wait.end())
      wait.end = () => {
        stop()
        resolve()
      }
    })
    this.waits.delete(wait)
    // Also set when the owner fell after the end of the wait, but in the same frame.
    if (wait.failure) throw wait.failure
  }

  Clear(reason = 'cancel') {
    for (const wait of this.waits) {
      wait.failure = new Error(reason)
      wait.end()
    }
    this.waits.clear()
  }
}
