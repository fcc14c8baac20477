import { EventTarget } from './events'
import { setRoot } from './lifecycle'
import type { Point } from './math'
import { Node } from './node'
import { setTouchRoot } from './touch'

export const RESIZE = 'resize'

/**
 * The window onto the scene. World coordinates are design units with the origin in its lower left corner.
 * A taller window shows more height; a wider one keeps the design's width in its middle.
 */
class Screen extends EventTarget {
  readonly designWidth = 720
  readonly designHeight = 1280
  width = this.designWidth
  height = this.designHeight
  /** Screen pixels of one design unit. */
  pixels = 1
  /** Pixels over the game that the phone covers with its clock and camera. */
  above = 0
  /** The scene: all that is drawn, touched and updated stands below it. */
  scene = this.newScene()

  get center(): Point {
    return { x: this.width / 2, y: this.height / 2 }
  }

  /** Fits the design into a window of so many pixels, below those that the phone covers. */
  resize(pixelWidth: number, pixelHeight: number, above = 0) {
    this.above = above
    this.pixels = Math.min(pixelWidth / this.designWidth, pixelHeight / this.designHeight)
    this.height = pixelHeight / this.pixels
    this.scene.setContentSize(this.width, this.height)
    this.emit(RESIZE)
  }

  /** Drops every node and begins anew. */
  clear() {
    setRoot(null)
    this.scene = this.newScene()
  }

  /** A world point in pixels from the upper left corner. */
  toPixels(world: Point): Point {
    return { x: world.x * this.pixels, y: this.above + (this.height - world.y) * this.pixels }
  }

  toWorld(pixels: Point): Point {
    return { x: pixels.x / this.pixels, y: this.height - (pixels.y - this.above) / this.pixels }
  }

  private newScene() {
    const scene = new Node('scene')
    scene.setAnchor(0, 0)
    scene.setContentSize(this.width, this.height)
    setRoot(scene)
    setTouchRoot(scene)
    return scene
  }
}

export const screen = new Screen()
