import { screen } from '@/engine/screen'
import { Fitted } from './fitted'

/** How much taller than the design the common tall phone is. */
export const TALL = 280

/** Gives its node a part of what the screen is taller than 1280. The node's parent fills the screen. */
export class Grow extends Fitted {
  /** Share of the extra height above the node: 0 keeps it at the upper edge, 1 at the lower one. */
  above = 0
  /** Share that the node itself gets. */
  share = 0
  /** How much larger it is on a screen of 1560: 0.1 for a tenth. */
  zoom = 0
  /** Shows only when there is so much extra height. */
  from = 0
  /** How far below its place it is on a screen of 1280; on one of 1560 it has risen to it. */
  sinks = 0
  private design?: { y: number; height: number; scale: number }

  protected align() {
    const { node, above, share, zoom, from, sinks } = this
    this.design ??= { y: node.y, height: node.height, scale: node.scale }
    const extra = Math.max(0, screen.height - screen.designHeight)
    node.y = this.design.y + extra * (0.5 - above - share * (1 - node.anchorY))
    node.y -= sinks * Math.max(0, 1 - extra / TALL)
    if (share) node.height = this.design.height + extra * share
    if (zoom) node.scale = this.design.scale * (1 + (zoom * extra) / TALL)
    if (from) node.opacity = extra >= from ? 255 : 0
  }
}
