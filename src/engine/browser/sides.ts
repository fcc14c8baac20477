import type { Renderer } from 'pixi.js'
import { screen } from '../screen'

/** A few pixels are enough: the page shows them large and blurred. */
const SIZE = { width: 36, height: 64 }
/** Milliseconds from one look to the next, and how much of the last one remains. */
const PERIOD = 400
const NEW_PART = 0.5

/** Fills the page beside the game with a dim copy of it, where the window is wider than the game. */
export class Sides {
  private readonly copy = Object.assign(document.createElement('canvas'), { id: 'sides', ...SIZE })
  private readonly context = this.copy.getContext('2d')!
  private next = 0

  constructor(private readonly page: HTMLElement) {
    page.prepend(this.copy)
  }

  /** After a change of the window. */
  fit() {
    this.copy.hidden = this.page.clientWidth - screen.width * screen.pixels <= 1
  }

  /** In the frame that was just drawn: later the game's canvas is empty. */
  refresh({ canvas }: Renderer) {
    const now = performance.now()
    if (this.copy.hidden || now < this.next) return
    // While the page still shows its own title, there may be nothing but black below.
    if (document.querySelector('#first:not(.gone)')) return
    this.context.globalAlpha = this.next ? NEW_PART : 1
    this.next = now + PERIOD
    this.context.drawImage(canvas, 0, 0, SIZE.width, SIZE.height)
  }
}
