import { CanvasTextMetrics, Text, type TextStyle } from 'pixi.js'
import { measure } from '../measure'
import { drawing } from './picture'
import { ANCHOR, TextPicture } from './textPicture'
import { textStyle } from './textStyle'

/**
 * What happens when text and node differ in size: the node grows with the text, a fixed width wraps it and
 * only the height grows, or the text takes more lines and then shrinks until it fits its box.
 */
export type Overflow = 'grow' | 'wrap' | 'shrink'

const SMALLEST = 0.4
const CHINESE = /[\u3000-\u9fff]/

// Lines may break anywhere in Chinese, but no stop begins one, and a number stays whole, unless it is far too long.
CanvasTextMetrics.canBreakChars = (char, next, word) =>
  !'、。》」』】！），：；？'.includes(next) &&
  (!/\d[\d.%万亿]|\.\d/.test(char + next) || /[\d.]{13}/.test(word))

/** Shows plain text; no markup in it ever counts. */
export class Label extends TextPicture {
  private _text = ''
  private _overflow: Overflow = 'grow'
  private _letterSpacing = 0
  private fitted = ''

  get text() {
    return this._text
  }

  set text(value: string) {
    const text = String(value ?? '')
    if (text === this._text) return
    this._text = text
    this.change()
  }

  get overflow() {
    return this._overflow
  }

  set overflow(value: Overflow) {
    this._overflow = value
    this.refresh()
  }

  get letterSpacing() {
    return this._letterSpacing
  }

  set letterSpacing(value: number) {
    this._letterSpacing = value
    this.refresh()
  }

  /** Of all lines, at the size that fits. */
  get drawnHeight() {
    measure(this.node)
    return this._text && this.object instanceof Text ? this.object.height : 0
  }

  /** In one line, or in lines that are no longer than `room`. Words that are longer stay whole unless `breaks` is set. */
  private style(scale = 1, room?: number, breaks = false) {
    return textStyle({
      ...this.font(this.size * scale),
      align: this.align,
      letterSpacing: this._letterSpacing,
      lineHeight: this.lineHeight * scale || undefined,
      ...(room !== undefined && {
        wordWrap: true,
        wordWrapWidth: Math.max(1, room),
        breakWords: CHINESE.test(this._text) || breaks,
      }),
    })
  }

  /** What the text has to fit into. */
  private get room() {
    if (this._overflow === 'grow') return ''
    const { width, height } = this.node
    return this._overflow === 'wrap' ? `${width}` : `${width} ${height}`
  }

  protected build() {
    const { node } = this
    this.fitted = this.room
    let style = this._overflow === 'wrap' ? this.style(1, node.width, true) : this.style()
    const { width, height, lineHeight } = CanvasTextMetrics.measureText(this._text || ' ', style)
    if (this._overflow === 'grow') node.setContentSize(this._text ? width : 0, height)
    if (this._overflow === 'wrap') {
      node.height = height
      style = this.even(style)
    }
    if (this._overflow === 'shrink' && node.width && node.height) {
      const scale = Math.min(1, node.width / width, node.height / height)
      const hasLines = scale < 1 && node.height >= 2 * lineHeight * scale
      if (scale < 1) style = (hasLines && this.wrapped(scale)) || this.style(Math.max(SMALLEST, scale))
    }
    if (this.object instanceof Text) {
      Object.assign(this.object, { text: this._text, style, resolution: drawing.textResolution })
    } else {
      this.object = this.newText(this._text, style)
    }
    this.place()
  }

  /** Several lines, if they leave the letters larger than one line would. A word that nobody could read so is broken. */
  private wrapped(worst: number, breaks = false): TextStyle | undefined {
    for (let scale = 1; scale > (breaks ? worst : Math.max(worst, SMALLEST)); scale -= 0.05) {
      const style = this.style(scale, this.node.width, breaks)
      const { width, height } = CanvasTextMetrics.measureText(this._text, style)
      if (height <= this.node.height && width <= this.node.width) return this.even(style, scale)
    }
    if (!breaks && worst < SMALLEST) return this.wrapped(worst, true)
  }

  /** Centred lines share their words, so that none is left alone in the last one. */
  private even(style: TextStyle, scale = 1) {
    const { lines, lineWidths, height } = CanvasTextMetrics.measureText(this._text, style)
    if (this.align !== 'center' || lines.length === 1) return style
    const all = lineWidths.reduce((sum, width) => sum + width)
    for (let room = all / lines.length; room < this.node.width; room *= 1.1) {
      const shorter = this.style(scale, room)
      const needed = CanvasTextMetrics.measureText(this._text, shorter)
      if (needed.height <= height && needed.width <= this.node.width) return shorter
    }
    return style
  }

  protected override resized() {
    if (this.room === this.fitted) this.place()
    else this.refresh()
  }

  protected place() {
    const { node, object } = this
    if (!(object instanceof Text)) return
    const side = ANCHOR[this.align]
    object.anchor.set(side, 0.5)
    object.position.set((side - node.anchorX) * node.width, (node.anchorY - 0.5) * node.height)
  }
}
