import { CanvasTextMetrics, Container } from 'pixi.js'
import { Handlers } from '../handlers'
import { TOUCH_END, type Touch } from '../touch'
import { parseMarkup, type Style } from './markup'
import { ANCHOR, TextPicture } from './textPicture'
import { textStyle } from './textStyle'

interface Line {
  /** Left upper corner in the content box, counted downwards. */
  x: number
  y: number
  width: number
  height: number
}

/** Text of one style in one line. */
interface Piece {
  text: string
  style: Style
  line: Line
  /** Distance from the line's left end. */
  x: number
  width: number
}

/** Words break at blanks, Chinese and what is longer than a line at every sign, but no stop begins a line. */
const WORD = /[\u2e80-\u{10ffff}][、。》」』】！），：；？]*|[^\s\u2e80-\u{10ffff}]+\s*|\s+/gu

/** Shows text with colours, sizes, bold words and links. A width of 0 never wraps. */
export class RichText extends TextPicture {
  /** Gets the link's name and its parameter. */
  readonly onLink = new Handlers()
  private _text = ''
  private _maxWidth = 0
  private pieces: Piece[] = []

  get text() {
    return this._text
  }

  set text(value: string) {
    if (value === this._text) return
    this._text = value
    this.change()
  }

  get maxWidth() {
    return this._maxWidth
  }

  set maxWidth(value: number) {
    this._maxWidth = value
    this.refresh()
  }

  /** The same text with a break wherever one of its lines would be too long. */
  broken(text: string) {
    const { breaks } = this.breakLines(text)
    return breaks.reduceRight((broken, at) => `${broken.slice(0, at)}\n${broken.slice(at)}`, text)
  }

  private styleOf(style: Style) {
    return textStyle({
      ...this.font(style.size ?? this.size, style.color),
      fontWeight: style.bold ? 'bold' : 'normal',
    })
  }

  protected build() {
    const { node } = this
    const { lines, pieces } = this.breakLines(this._text)
    this.pieces = pieces
    const width = this._maxWidth || Math.max(...lines.map(line => line.width))
    const side = ANCHOR[this.align]
    let height = 0
    for (const line of lines) {
      line.x = (width - line.width) * side
      line.y = height
      height += line.height
    }
    const box = new Container()
    for (const { text, style, line, x } of pieces) {
      const shown = this.newText(text, this.styleOf(style))
      shown.anchor.set(0, 0.5)
      shown.position.set(line.x + x, line.y + line.height / 2)
      box.addChild(shown)
    }
    this.object = box
    if (pieces.some(({ style }) => style.link)) node.on(TOUCH_END, this.tapped, this)
    else node.off(TOUCH_END, this.tapped, this)
    node.setContentSize(width, height)
    this.place()
  }

  protected place() {
    const { node, object } = this
    object?.position.set(-node.anchorX * node.width, -(1 - node.anchorY) * node.height)
  }

  /** The lines of a text, each as high as its largest piece, and the places where they were too long. */
  private breakLines(source: string) {
    const newLine = (): Line => ({ x: 0, y: 0, width: 0, height: this.lineHeight || this.size * 1.3 })
    const lines = [newLine()]
    const pieces: Piece[] = []
    const breaks: number[] = []
    for (const run of parseMarkup(source)) {
      if (run === 'break') {
        lines.push(newLine())
        continue
      }
      const { style } = run
      let at = run.from
      const font = this.styleOf(style)
      const measure = (text: string) =>
        CanvasTextMetrics.measureText(text, font).width - (this.edge?.width ?? 0)
      let text = ''
      let width = 0
      const flush = () => {
        const line = lines[lines.length - 1]
        if (text) pieces.push({ text, style, line, x: line.width, width })
        line.width += width
        if (!this.lineHeight) line.height = Math.max(line.height, (style.size ?? 0) * 1.3)
        text = ''
        width = 0
      }
      const fits = (word: string) => !this._maxWidth || measure(word.trimEnd()) <= this._maxWidth
      const words = run.text.match(WORD) ?? []
      for (const word of words.flatMap(w => (fits(w) ? w : [...w]))) {
        const longer = measure(text + word)
        const begun = lines[lines.length - 1].width
        if (this._maxWidth && begun + longer > this._maxWidth && (text || begun)) {
          flush()
          lines.push(newLine())
          breaks.push(at)
          text = word
          width = measure(word)
        } else {
          text += word
          width = longer
        }
        at += word.length
      }
      flush()
    }
    return { lines, pieces, breaks }
  }

  private tapped(touch: Touch) {
    const { node } = this
    const local = node.toLocal(touch.point)
    const x = local.x + node.anchorX * node.width
    const y = (1 - node.anchorY) * node.height - local.y
    const hit = this.pieces.find(
      ({ line, ...piece }) =>
        y >= line.y &&
        y <= line.y + line.height &&
        x >= line.x + piece.x &&
        x <= line.x + piece.x + piece.width,
    )
    if (hit?.style.link) this.onLink.emit(hit.style.link, hit.style.param)
  }
}
