import { Text, type TextStyle, type TextStyleOptions } from 'pixi.js'
import { drawing, Picture } from './picture'

export type Align = 'left' | 'center' | 'right'
/** Anchor of a text whose lines are aligned so. */
export const ANCHOR: Record<Align, number> = { left: 0, center: 0.5, right: 1 }

/** A line round the letters, with a hard shadow below them. */
export interface Edge {
  color: string
  width: number
  shadow?: number
}

/** What plain and rich texts have in common. */
export abstract class TextPicture extends Picture {
  private _family = 'sans-serif'
  private _size = 24
  private _fill = '#ffffff'
  private _edge: Edge | null = null
  private _align: Align = 'center'
  private _lineHeight = 0

  /** Font names, the first that has a letter draws it. */
  get family() {
    return this._family
  }

  set family(value: string) {
    this._family = value
    this.refresh()
  }

  get size() {
    return this._size
  }

  set size(value: number) {
    this._size = value
    this.refresh()
  }

  /** Colour of the letters. */
  get fill() {
    return this._fill
  }

  set fill(value: string) {
    if (value === this._fill) return
    this._fill = value
    this.refresh()
  }

  get edge() {
    return this._edge
  }

  set edge(value: Edge | null) {
    this._edge = value
    this.refresh()
  }

  get align() {
    return this._align
  }

  set align(value: Align) {
    this._align = value
    this.refresh()
  }

  /** 0 takes the font's own. */
  get lineHeight() {
    return this._lineHeight
  }

  set lineHeight(value: number) {
    this._lineHeight = value
    this.refresh()
  }

  /** The texts of closed screens lose their pictures after a while. They come again one by one, like new ones. */
  override onEnable() {
    super.onEnable()
    const { object } = this
    const texts = object instanceof Text ? [object] : object?.children
    for (const text of texts ?? []) drawing.newText(text as Text)
  }

  /** A font arrived that the text may have waited for. */
  redraw() {
    this.refresh()
  }

  protected newText(text: string, style: TextStyle) {
    const made = new Text({ text, style, resolution: drawing.textResolution })
    drawing.newText(made)
    return made
  }

  protected font(size: number, fill = this._fill): TextStyleOptions {
    const edge = this._edge
    const scale = size / this._size
    return {
      fontFamily: this._family.split(',').map(f => f.trim()),
      fontSize: size,
      fill,
      padding: edge ? Math.ceil(edge.width) : 2,
      ...(edge && { stroke: { color: edge.color, width: edge.width * scale, join: 'round' } }),
      ...(edge?.shadow && {
        dropShadow: {
          color: edge.color,
          alpha: 1,
          distance: edge.shadow * scale,
          angle: Math.PI / 2,
          blur: 0,
        },
      }),
    }
  }
}
