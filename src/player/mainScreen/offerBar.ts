import { director } from '@/engine/director'
import type { Node } from '@/engine/node'
import { EntryColumn } from './entryColumn'

/** From one entry of the bar to the next. */
export const OFFER_HEIGHT = 95

/** Badges and notes stick out of the bar this far, at both ends. */
export const OFFER_MARGIN = 10

/** A drop-down of entries: folded, it shows the first one. */
export class OfferBar extends EntryColumn {
  activeLayout!: Node
  /** Lies behind the entries while they cover others. */
  plate!: Node
  /** Clips the entries that are folded away. */
  mask!: Node
  /** Folds and unfolds. */
  arrow!: Node
  pointer!: Node
  /** One of them calls for the player. */
  activityBarReddot!: Node
  private isExpanded = false

  onClick_activeBar() {
    this.isExpanded = !this.isExpanded
    this.pointer.angle *= -1
  }

  // Offers and badges change with many events. A look at these few is cheaper than hearing of them all.
  override update() {
    const shown = this.entries.filter(({ place }) => place.active)
    const isFolded = shown.length > 1 && !this.isExpanded
    this.activeLayout.active = shown.length > 0
    this.arrow.active = shown.length > 1
    this.activityBarReddot.active = isFolded && shown.slice(1).some(({ redDot }) => redDot.active)
    const height = 2 * OFFER_MARGIN + OFFER_HEIGHT * (this.isExpanded ? shown.length : 1)
    this.mask.height += (height - this.mask.height) * Math.min(1, 20 * director.realDeltaTime)
    this.plate.active = this.mask.height > 2 * OFFER_MARGIN + 1.02 * OFFER_HEIGHT
    this.plate.height = this.mask.height
    for (const [i, { node }] of shown.entries()) node.opacity = i && !this.plate.active ? 0 : 255
  }
}
