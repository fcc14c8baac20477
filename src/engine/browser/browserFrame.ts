/*
 * Holds at most one iframe, laid over the box of the page's node. It stays hidden until its `load`
 * event, which also tells the page's listeners.
 */
import type { PageFrame, WebPage } from '../widgets/webPage'
import { cover, pageBox } from './pageBox'

/** Shows a page of the web in a frame above the game. */
export class BrowserFrame implements PageFrame {
  private frame: HTMLIFrameElement | null = null

  constructor(private readonly canvas: HTMLCanvasElement) {}

  open(page: WebPage) {
    this.close()
    const frame = document.createElement('iframe')
    this.frame = frame
    frame.style.cssText = 'position:fixed;border:0;background:#fff;visibility:hidden'
    frame.allow = 'payment'
    frame.src = page.url
    frame.addEventListener('load', () => {
      frame.style.visibility = 'visible'
      page.onLoaded.emit()
    })
    this.place(page)
    document.body.append(frame)
  }

  /**
   * The frame has a fixed position and doesn't follow the node by itself: each call measures the
   * node anew. Without an open frame it does nothing.
   */
  place({ node }: WebPage) {
    if (this.frame) cover(this.frame, pageBox(node, this.canvas))
  }

  close() {
    this.frame?.remove()
    this.frame = null
  }
}
