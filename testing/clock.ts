import type { Host } from '@/engine/host'

interface Timeout {
  id: number
  at: number
  callback: () => void
}

/** Time that only a test moves. */
export class TestClock {
  /** Milliseconds since 1970. */
  time: number
  private wasAhead = 0
  private timeouts: Timeout[] = []
  private lastId = 0

  constructor(start = Date.parse('2026-03-02T10:00:00')) {
    this.time = start
  }

  date = () => this.time
  now = () => this.time + this.wasAhead

  /** Puts the date right and lets no time pass. */
  setBack(ms: number) {
    this.time -= ms
    this.wasAhead += ms
    for (const timeout of this.timeouts) timeout.at -= ms
  }

  setTimeout = (callback: () => void, ms = 0) => {
    const id = ++this.lastId
    this.timeouts.push({ id, at: this.time + Math.max(0, ms), callback })
    return id
  }

  clearTimeout = (id: number) => {
    this.timeouts = this.timeouts.filter(t => t.id !== id)
  }

  /** From now on the client of this host lives by it. */
  rule(host: Host) {
    const { now, date, setTimeout, clearTimeout } = this
    Object.assign(host, { now, date, setTimeout, clearTimeout })
  }

  /** Runs everything that is due on the way, in its order. */
  move(ms: number) {
    const end = this.time + ms
    for (;;) {
      const due = this.timeouts.filter(t => t.at <= end).sort((a, b) => a.at - b.at || a.id - b.id)[0]
      if (!due) break
      this.clearTimeout(due.id)
      this.time = Math.max(this.time, due.at)
      due.callback()
    }
    this.time = end
  }
}
