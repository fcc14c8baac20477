/*
 * Limits both what can be seen of a node and where it can be touched. Setters and size changes ask
 * for a rebuild, which redraws one white shape and gives it to the view as its mask. Touches never
 * look at that shape: they pass through a clip function with its own arithmetic, so a change to
 * one area has to be made to the other too.
 */
import { Graphics } from 'pixi.js'
import type { Point } from '../math'
import { Picture } from './picture'

/** Shows and lets touch only what lies in the node's content box, or in its ellipse. */
export class Mask extends Picture {
  private _round = false
  private _inverted = false

  get round() {
    return this._round
  }

  set round(value: boolean) {
    this._round = value
    this.refresh()
  }

  /** Cuts a hole instead: everything outside the box stays. */
  get inverted() {
    return this._inverted
  }

  set inverted(value: boolean) {
    this._inverted = value
    this.refresh()
  }

  override onEnable() {
    super.onEnable()
    this.node.clip = point => this.isInside(point) !== this._inverted
    this.refresh()
  }

  override onDisable() {
    super.onDisable()
    this.node.clip = null
    this.node.view.mask = null
  }

  protected build() {
    if (!(this.object instanceof Graphics)) this.object = new Graphics()
    const graphics = this.object as Graphics
    const { width, height, anchorX, anchorY } = this.node
    const left = -anchorX * width
    const top = -(1 - anchorY) * height
    graphics.clear()
    if (this._round)
      graphics.ellipse(left + width / 2, top + height / 2, width / 2, height / 2).fill(0xffffff)
    else graphics.rect(left, top, width, height).fill(0xffffff)
    // A build may come after onDisable, and must not put back the mask that was removed there.
    if (this.isRunning) this.node.view.setMask({ mask: graphics, inverse: this._inverted })
  }

  protected place() {
    this.refresh()
  }

  private isInside(world: Point) {
    const { node } = this
    if (!this._round) return node.contains(world)
    const { x, y } = node.toLocal(world)
    // Distance from the centre in half widths, so the edge is at 1. With width 100 and anchorX 0,
    // x = 75 gives 0.5.
    const dx = (x + (node.anchorX - 0.5) * node.width) / (node.width / 2)
    const dy = (y + (node.anchorY - 0.5) * node.height) / (node.height / 2)
    return dx * dx + dy * dy <= 1
  }
}
