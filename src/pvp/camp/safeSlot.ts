/*
 * Draws one hanging place for a camp safe. show() stores the held box, sets count and colour, and
 * starts a countdown if the box is still closed; when that ends, showState() runs again and
 * switches the nodes by isOpen. The badge is set last and depends on `held` too, so show() has to
 * come before any call of showBadge().
 */
import type { TableRecord } from '@/config/schema'
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { RedDotConfig } from '@/ui/redDotConfig'
import { GetServerTime } from '@/ui/utils/time'
import type { Countdown } from '@/ui/widgets/countdown'
import type { CampOccupyBox } from './messages'

const COLD = 0x858585
const WARM = 0xffffff

/** Where a safe of one kind hangs: over the fire while the player holds one, cold otherwise. */
export class SafeSlot extends View {
  safe!: Sprite
  flame!: Node
  shine!: Node
  num!: LocalizationCurrency
  timeBar!: Node
  time!: Countdown
  receive!: Node
  redDot!: Node
  held?: CampOccupyBox

  get isOpen() {
    return !!this.held && this.held.camp_box_open <= GetServerTime()
  }

  show({ id, dailyDrawLimit }: TableRecord<'camp_box'>, held?: CampOccupyBox) {
    this.held = held
    this.num.SetProgressNumber(app.datamodel.Get('camp').get_box_count(id), dailyDrawLimit)
    this.safe.color = held ? WARM : COLD
    this.flame.active = !!held
    this.showState()
    // Stopped even when no new countdown follows, so that the one of an earlier box can't run on
    // in an emptied slot.
    this.time.stop()
    if (held && !this.isOpen) this.time.until(held.camp_box_open, () => this.showState())
  }

  private showState() {
    this.timeBar.active = !!this.held && !this.isOpen
    for (const node of [this.shine, this.receive]) node.active = this.isOpen
    this.showBadge()
  }

  /**
   * An empty slot has no path, which puts the dot out.
   */
  showBadge() {
    const path = this.held && RedDotConfig.CampBoxGet(this.held.camp_pid)
    this.redDot.active = !!path && app.reddot.getAllValue(path) > 0
  }
}
