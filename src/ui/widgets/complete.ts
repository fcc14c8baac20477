import { isComing, UNSEEN } from '@/engine/complete'
import { Component } from '@/engine/component'
import { BEFORE_DRAW, director } from '@/engine/director'
import { host } from '@/engine/host'
import { Arrival } from '../arrival'
import { awaitedParts, seeAnew } from '../taps'

/** What begins as soon as the player sees its part of a screen. */
const beginnings = new Map<Component, () => void>()

/** Each part waits for one at a time. If it goes before it was seen, that never begins. */
export function whenSeen(part: Component, begin: () => void) {
  beginnings.set(part, begin)
}

director.on(BEFORE_DRAW, () => {
  for (const [part, begin] of beginnings) {
    const isShown = part.isRunning
    if (isShown && isComing(part.node)) continue
    beginnings.delete(part)
    if (isShown) begin()
  }
})

/** Nobody sees its node before all of it is there, whenever that is shown. */
export class Complete extends Component {
  /** The player hasn't asked for it. */
  isSurprise = false
  /** It gets ready before its time. Until then nobody waits for it, and taps go to what lies below. */
  isEarly = false
  isThere = false
  awaitedSince = 0
  private arrival: Arrival | null = null

  override onEnable() {
    this.arrival = new Arrival(this.node)
    this.isThere = false
    this.node.opacity = UNSEEN
    this.node.clip = () => !this.isEarly
    this.update()
  }

  override onDisable() {
    awaitedParts.delete(this)
  }

  override update() {
    if (!this.arrival) return
    if (this.isEarly) awaitedParts.delete(this)
    else if (!awaitedParts.has(this)) {
      awaitedParts.add(this)
      this.awaitedSince = host.now()
    }
    this.isThere ||= this.arrival.isOver()
    if (this.isThere && !this.isEarly) this.show()
  }

  /** The player waits no longer for what is missing. */
  giveUp() {
    this.isThere = true
  }

  private show() {
    this.arrival = null
    awaitedParts.delete(this)
    this.node.opacity = 255
    this.node.clip = null
    seeAnew(this.isSurprise)
  }
}
