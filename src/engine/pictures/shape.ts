import { Graphics } from 'pixi.js'
import { Picture } from './picture'

/** Fills the content box with one colour: shades, lines, plain boxes. */
export class Shape extends Picture {
  private _radius = 0
  private _strength = 1

  /** Of the corners; half the height makes a pill, half of a square's side a circle. */
  get radius() {
    return this._radius
  }

  set radius(value: number) {
    this._radius = value
    this.refresh()
  }

  /** 0 is clear, 1 solid. */
  get strength() {
    return this._strength
  }

  set strength(value: number) {
    this._strength = value
    this.refresh()
  }

  protected build() {
    if (!(this.object instanceof Graphics)) this.object = new Graphics()
    const graphics = this.object as Graphics
    const { width, height, anchorX, anchorY } = this.node
    graphics.clear()
    if (!width || !height) return
    graphics
      .roundRect(-anchorX * width, -(1 - anchorY) * height, width, height, this._radius)
      .fill({ color: 0xffffff, alpha: this._strength })
  }

  protected place() {
    this.refresh()
  }
}
