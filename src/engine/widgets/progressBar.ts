import { Component } from '../component'
import type { Node } from '../node'

/** Stretches a bar to a fraction of its full length. */
export class ProgressBar extends Component {
  bar: Node | null = null
  /** Shorter than this the bar would lose its shape; it is hidden below. */
  minLength = 0
  private length = 0
  private value = 0
  private upright = false

  get totalLength() {
    return this.length
  }

  set totalLength(value: number) {
    this.length = value
    this.show()
  }

  get vertical() {
    return this.upright
  }

  set vertical(value: boolean) {
    this.upright = value
    this.show()
  }

  /** Kept as set, also above 1; drawn between empty and full. 0 / 0 is empty. */
  get progress() {
    return this.value
  }

  set progress(value: number) {
    this.value = Number.isNaN(value) ? 0 : value
    this.show()
  }

  override onLoad() {
    this.show()
  }

  private show() {
    if (!this.bar) return
    const length = this.length * Math.min(1, Math.max(0, this.value))
    this.bar.active = length > 0
    const shown = Math.max(this.minLength, length)
    if (this.upright) this.bar.height = shown
    else this.bar.width = shown
  }
}
