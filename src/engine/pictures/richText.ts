import { CanvasTextMetrics, Container, Text, TextStyle } from 'pixi.js'
import { Handlers } from '../handlers'
import { TOUCH_END, type Touch } from '../touch'
import { parseMarkup, type Style } from './markup'
import { drawing } from './picture'
import { TextPicture } from './textPicture'

interface Piece {
  text: string
  style: Style
  x: number
  width: number
  line: number
}

/** Shows text with colours, sizes, bold words and links. A width of 0 never wraps. */
export class RichText extends TextPicture {
  /** Gets the link's name and its parameter. */
  readonly onLink = new Handlers()
  #text = ''
  #maxWidth = 0
  #pieces: Piece[] = []
  #starts: number[] = []

  get text() {
    return this.#text
  }

  set text(value: string) {
    if (value === this.#text) return
    this.#text = value
    this.refresh()
  }

  get maxWidth() {
    return this.#maxWidth
  }

  set maxWidth(value: number) {
    this.#maxWidth = value
    this.refresh()
  }

  private get rowHeight() {
    return this.lineHeight || this.size * 1.3
  }

  private styleOf(style: Style) {
    return new TextStyle({
      ...this.font(style.size ?? this.size, style.color),
      fontWeight: style.bold ? 'bold' : 'normal',
    })
  }

  protected build() {
    const { node } = this
    const lines = this.breakLines()
    const width = this.#maxWidth || Math.max(0, ...lines)
    const side = { left: 0, center: 0.5, right: 1 }[this.align]
    this.#starts = lines.map(w => (width - w) * side)
    const box = new Container()
    for (const piece of this.#pieces) {
      const text = new Text({
        text: piece.text,
        style: this.styleOf(piece.style),
        resolution: drawing.textResolution,
      })
      text.anchor.set(0, 0.5)
      text.position.set(this.#starts[piece.line] + piece.x, (piece.line + 0.5) * this.rowHeight)
      box.addChild(text)
    }
    this.object = box
    if (this.#pieces.some(p => p.style.link)) this.node.on(TOUCH_END, this.tapped, this)
    else this.node.off(TOUCH_END, this.tapped, this)
    node.setContentSize(width, lines.length * this.rowHeight)
    this.place()
  }

  protected place() {
    const { node, object } = this
    object?.position.set(-node.anchorX * node.width, -(1 - node.anchorY) * node.height)
  }

  /** Fills the pieces and gives the width of each line. */
  private breakLines() {
    const lines = [0]
    this.#pieces = []
    for (const run of parseMarkup(this.#text)) {
      if (run === 'break') {
        lines.push(0)
        continue
      }
      const style = this.styleOf(run.style)
      const measure = (text: string) =>
        CanvasTextMetrics.measureText(text, style).width - (this.edge?.width ?? 0)
      let part = ''
      let partWidth = 0
      const flush = () => {
        if (part) {
          const line = lines.length - 1
          this.#pieces.push({ text: part, style: run.style, x: lines[line], width: partWidth, line })
          lines[line] += partWidth
        }
        part = ''
        partWidth = 0
      }
      // Words break at blanks, Chinese at every sign.
      for (const word of run.text.match(/[\u2e80-\uffff]|[^\s\u2e80-\uffff]+\s*|\s+/g) ?? []) {
        const width = measure(part + word)
        if (this.#maxWidth && (lines.at(-1) ?? 0) + width > this.#maxWidth && (part || lines.at(-1))) {
          flush()
          lines.push(0)
          part = word
          partWidth = measure(word)
        } else {
          part += word
          partWidth = width
        }
      }
      flush()
    }
    return lines
  }

  private tapped(touch: Touch) {
    const { node } = this
    const local = node.toLocal(touch.point)
    const x = local.x + node.anchorX * node.width
    const line = Math.floor(((1 - node.anchorY) * node.height - local.y) / this.rowHeight)
    const hit = this.#pieces.find(p => {
      const from = this.#starts[p.line] + p.x
      return p.line === line && x >= from && x <= from + p.width
    })
    if (hit?.style.link) this.onLink.emit(hit.style.link, hit.style.param)
  }
}
