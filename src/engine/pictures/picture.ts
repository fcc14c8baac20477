import type { Container, ContainerChild, Filter, Text, Texture } from 'pixi.js'
import { Component } from '../component'
import { director } from '../director'
import { measureLater } from '../measure'
import { NodeEvent } from '../node'

/** What only a real screen has. Without one everything works but nothing is drawn. */
export const drawing = {
  grayFilter: null as Filter | null,
  textResolution: 1,
  /** Makes ahead what the first grey picture would wait for. */
  warmUp: () => {},
  /** Hears of each text that has to be drawn, also of those that are shown again. */
  newText: (_text: Text) => {},
  /** Draws this part of a view into a texture. */
  still: (_view: Container, _x: number, _y: number, _width: number, _height: number): Texture | null => null,
}

/** A component that draws one PixiJS object, behind the node's children. */
export abstract class Picture extends Component {
  private _object: ContainerChild | null = null
  private _gray = false
  private _tint = 0xffffff
  /** The frame in which it came into sight. */
  private shownAt = 0
  /** What it draws is from before it was hidden, and means something else now. */
  private isOutdated = false

  protected get object() {
    return this._object
  }

  /** Shows another object in place of the last one. */
  protected set object(object: ContainerChild | null) {
    const last = this._object
    if (last === object) return
    this._object = object
    this.node.changePicture(last, object)
    last?.destroy({ children: true, context: true })
    if (!object) return
    this.showObject()
    object.tint = this._tint
    if (this._gray) this.showGray()
  }

  /** Colour that everything is multiplied with. */
  get color() {
    return this._tint
  }

  set color(value: number) {
    this._tint = value
    if (this._object) this._object.tint = value
  }

  get gray() {
    return this._gray
  }

  set gray(value: boolean) {
    if (this._gray === value) return
    this._gray = value
    this.showGray()
  }

  override attached() {
    this.node.on(NodeEvent.SIZE_CHANGED, this.resized, this)
    this.refresh()
  }

  override onEnable() {
    this.shownAt = director.totalFrames
    this.showObject()
  }

  override onDisable() {
    this.showObject()
  }

  override detached() {
    this.node.off(NodeEvent.SIZE_CHANGED, this.resized, this)
    this.object = null
  }

  private showObject() {
    if (this._object) this._object.visible = this.isRunning && !this.isOutdated
  }

  /** Nobody has seen it yet since it was hidden. */
  protected get isNew() {
    return !this.isRunning || this.shownAt === director.totalFrames
  }

  /** It shows something else from now on. What is in sight stays until there is time for that. */
  protected change() {
    if (this.isNew) this.isOutdated = true
    this.showObject()
    this.refresh()
  }

  /** Something changed: brings the picture up to date when somebody needs it. */
  protected refresh() {
    measureLater(this.node, this.buildNow)
  }

  /** The node has another size or anchor. */
  protected resized() {
    this.place()
  }

  private buildNow = () => {
    if (this.isGone) return
    this.build()
    this.isOutdated = false
    this.showObject()
  }

  /** Makes the object fit the fields. */
  protected abstract build(): void
  /** Puts the object into the node's content box. */
  protected abstract place(): void

  protected showGray() {
    const { grayFilter } = drawing
    if (this._object && grayFilter) this._object.filters = this._gray ? [grayFilter] : []
  }
}
