import { Component } from '@/engine/component'
import { host } from '@/engine/host'
import { Arrival } from './arrival'
import { awaitedParts, seeAnew } from './taps'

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
    this.node.isUnseen = true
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
    this.node.isUnseen = false
    this.node.clip = null
    seeAnew(this.isSurprise)
  }
}
