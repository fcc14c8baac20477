import { Text, type TextStyle, type TextStyleOptions } from 'pixi.js'
import { drawing, Picture } from './picture'

export type Align = 'left' | 'center' | 'right'

/** A line round the letters, with a hard shadow below them. */
export interface Edge {
  color: string
  width: number
  shadow?: number
}

/** What plain and rich texts have in common. */
export abstract class TextPicture extends Picture {
  #family = 'sans-serif'
  #size = 24
  #fill = '#ffffff'
  #edge: Edge | null = null
  #align: Align = 'center'
  #lineHeight = 0

  /** Font names, the first that has a letter draws it. */
  get family() {
    return this.#family
  }

  set family(value: string) {
    this.#family = value
    this.refresh()
  }

  get size() {
    return this.#size
  }

  set size(value: number) {
    this.#size = value
    this.refresh()
  }

  /** Colour of the letters. */
  get fill() {
    return this.#fill
  }

  set fill(value: string) {
    if (value === this.#fill) return
    this.#fill = value
    this.refresh()
  }

  get edge() {
    return this.#edge
  }

  set edge(value: Edge | null) {
    this.#edge = value
    this.refresh()
  }

  get align() {
    return this.#align
  }

  set align(value: Align) {
    this.#align = value
    this.refresh()
  }

  /** 0 takes the font's own. */
  get lineHeight() {
    return this.#lineHeight
  }

  set lineHeight(value: number) {
    this.#lineHeight = value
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

  protected font(size: number, fill = this.#fill): TextStyleOptions {
    const edge = this.#edge
    const scale = size / this.#size
    return {
      fontFamily: this.#family.split(',').map(f => f.trim()),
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
