import { isComplete, QUIET } from '@/engine/coming'
import { director } from '@/engine/director'
import { host } from '@/engine/host'
import type { Node } from '@/engine/node'
import { hasHoles } from './cover'

/** Milliseconds until something is seen before all of it is there, and frames: a slow phone gets longer. */
const PATIENCE = 1200
const FRAMES = 12
/** Milliseconds that it waits as long as it has holes. */
const LONGEST = 10_000
/** The same where nobody waits for it: by then each download has come or failed. */
const LONGEST_EARLY = 60_000
/** Of these, how many a frame counts at most: a page that nobody sees runs none, and nothing gets there. */
const LONGEST_FRAME = 500

/** A new screen, or something new on one, on its way into sight. */
export class Arrival {
  private readonly frame = director.totalFrames
  private askedAt = host.now()
  private quiet = 0
  /** Milliseconds. */
  waited = 0

  constructor(private readonly node: Node) {}

  /** Can it be seen? To be asked in each frame. In that in which it came, only drawing tells what is missing. */
  isOver(isAsking = false, isEarly = false) {
    const now = host.now()
    this.waited += Math.min(now - this.askedAt, LONGEST_FRAME)
    this.askedAt = now
    const frames = director.totalFrames - this.frame
    if (!frames) return false
    this.quiet = isAsking || !isComplete() ? 0 : this.quiet + 1
    const { waited } = this
    if (this.quiet >= QUIET || waited >= (isEarly ? LONGEST_EARLY : LONGEST)) return true
    return !isEarly && waited >= PATIENCE && frames >= FRAMES && !hasHoles(this.node)
  }
}
