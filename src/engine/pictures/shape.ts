import { Graphics } from 'pixi.js'
import { Picture } from './picture'

/** Fills the content box with one colour: shades, lines, plain boxes. */
export class Shape extends Picture {
  #radius = 0
  #strength = 1

  /** Of the corners; half the height makes a pill, half of a square's side a circle. */
  get radius() {
    return this.#radius
  }

  set radius(value: number) {
    this.#radius = value
    this.refresh()
  }

  /** 0 is clear, 1 solid. */
  get strength() {
    return this.#strength
  }

  set strength(value: number) {
    this.#strength = value
    this.refresh()
  }

  protected build() {
    if (!(this.object instanceof Graphics)) this.object = new Graphics()
    const graphics = this.object as Graphics
    const { width, height, anchorX, anchorY } = this.node
    graphics.clear()
    if (!width || !height) return
    graphics
      .roundRect(-anchorX * width, -(1 - anchorY) * height, width, height, this.#radius)
      .fill({ color: 0xffffff, alpha: this.#strength })
  }

  protected place() {
    this.refresh()
  }
}
