import type { Feature } from '@/config/feature'
import { app } from '@/core/app'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { SystemOpenCheck } from '@/ui/systemOpenCheck'
import { watchBadge } from '@/ui/watchBadge'

/** A way from the main screen into a feature. */
export interface Entry {
  /** Of its button. */
  name: string
  icon: string
  title: string
  open: () => void
  /** Row of `system_open_limit` that must be open. */
  feature?: Feature
  /** Path of the badges that it gathers. */
  badge?: string
  /** For what comes and goes. */
  isThere?: () => boolean
  /** A word below the title: mostly how long it is still there. */
  note?: () => string | undefined
  /** Path that marks it as a hot offer. */
  hot?: string
}

/** The button of one entry. */
export class MainEntry extends View {
  entry!: Entry
  redDot!: Node
  cd!: Label
  hot!: Node

  override onEnable() {
    const { badge, hot } = this.entry
    if (badge) watchBadge(this, this.redDot, badge)
    if (hot) watchBadge(this, this.hot, hot)
    this.showNote()
  }

  override onDisable() {
    app.reddot.targetOff(this)
  }

  tap() {
    this.entry.open()
  }

  /** What comes and goes: its node, or the one with the lock of its feature. */
  get place() {
    return this.gate?.node ?? this.node
  }

  private get gate() {
    return this.node.parent?.getComponent(SystemOpenCheck)
  }

  check() {
    const { gate } = this
    const { isThere } = this.entry
    if (!isThere) return
    gate?.setCustomCheck(isThere)
    if (gate) gate.check()
    else this.node.active = isThere()
  }

  showNote() {
    this.cd.text = this.entry.note?.() ?? ''
  }
}
