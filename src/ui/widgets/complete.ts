import { isComplete, QUIET, UNSEEN } from '@/engine/complete'
import { Component } from '@/engine/component'
import { host } from '@/engine/host'
import { seeAnew } from '../taps'
import { isDue } from './cover'

/** Nobody sees its node before all of it is there, whenever that is shown. */
export class Complete extends Component {
  /** The player hasn't asked for it. */
  isSurprise = false
  private since = 0
  private quiet = 0

  override onEnable() {
    this.node.opacity = UNSEEN
    this.since = host.now()
    this.quiet = 0
  }

  override update() {
    if (this.node.opacity !== UNSEEN) return
    this.quiet = isComplete() ? this.quiet + 1 : 0
    if (this.quiet < QUIET && !isDue(this.node, host.now() - this.since)) return
    this.node.opacity = 255
    seeAnew(this.isSurprise)
  }
}
