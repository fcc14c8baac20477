import { Container, RenderTexture, Sprite, type WebGLRenderer } from 'pixi.js'
import { bindFor } from './insidePixi'

/** Pixels of the page that the phone covers above and below. */
export function covered(page: HTMLElement) {
  const { scrollPaddingTop, scrollPaddingBottom } = getComputedStyle(page)
  return {
    above: Number.parseFloat(scrollPaddingTop) || 0,
    below: Number.parseFloat(scrollPaddingBottom) || 0,
  }
}

/** Where the phone covers the page there is nothing to read or tap: the outermost colours of the game go on there. */
export class Margins {
  private readonly container = new Container()
  private rows: { y: number; row: RenderTexture }[] = []

  constructor(private readonly renderer: WebGLRenderer) {}

  /** After a change of the window. */
  fit(above: number, below: number) {
    for (const { row } of this.rows) row.destroy(true)
    this.container.removeChildren()
    this.rows = []
    const { canvas, resolution, screen } = this.renderer
    const add = (height: number, top: number, y: number) => {
      if (!height) return
      const row = RenderTexture.create({ width: canvas.width, height: 1 })
      const band = new Sprite(row)
      band.y = top
      band.setSize(screen.width, height)
      this.container.addChild(band)
      this.rows.push({ y: Math.round(y * resolution), row })
    }
    // The graphics card counts its rows from below. Of the bar that stands there the last ones are half see-through.
    add(above, 0, screen.height - above - 1)
    add(below, screen.height - below, below + 4)
  }

  /** After the game was drawn. */
  refresh() {
    if (!this.rows.length) return
    const { canvas, gl } = this.renderer
    for (const { y, row } of this.rows) {
      // The page's canvas has no alpha, which PixiJS's own copy would need.
      const copy = () => gl.copyTexImage2D(gl.TEXTURE_2D, 0, gl.RGB, 0, y, canvas.width, 1, 0)
      bindFor(this.renderer, row.source, copy)
    }
    this.renderer.render({ container: this.container, clear: false })
  }
}
