import { app } from '@/core/app'
import { formatTime } from '@/core/dates'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { systemOpenCheck } from '@/ui/systemOpenCheck'
import { watchBadge } from '@/ui/watchBadge'

/** A way from the main screen into a feature. */
export interface Entry {
  /** Of its button. */
  name: string
  icon: string
  title: string
  open: () => void
  /** Row of `system_open_limit` that must be open. */
  feature?: number
  /** Path of the badges that it gathers. */
  badge?: string
  /** For what comes and goes. */
  isThere?: () => boolean
  /** Milliseconds until it ends; nothing for an open end. */
  timeLeft?: () => number | undefined
}

/** The button of one entry. */
export class MainEntry extends View {
  entry!: Entry
  redDot!: Node
  /** How long it is still there. */
  cd!: LocalizationLable

  override onEnable() {
    const { badge } = this.entry
    if (badge) watchBadge(this, this.redDot, badge)
    this.countDown()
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
    return this.node.parent?.getComponent(systemOpenCheck)
  }

  check() {
    const { gate } = this
    const { isThere } = this.entry
    if (!isThere) return
    gate?.setCustomCheck(isThere)
    if (gate) gate.check()
    else this.node.active = isThere()
  }

  countDown() {
    const left = this.entry.timeLeft?.()
    this.cd.node.active = left !== undefined
    if (left === undefined) return
    const pattern = `^2${app.localization.get_text('Public.DayHour')}`
    this.cd.SetLangId('empty', formatTime(Math.max(0, left), pattern))
  }
}
