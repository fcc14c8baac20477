import { Component } from '../component'
import { Handlers } from '../handlers'
import type { Node } from '../node'
import type { Label } from '../pictures/label'
import { TOUCH_END } from '../touch'

/** Where the player types: a page's input field, or a test. */
export interface TextEditor {
  open(box: EditBox): void
  close(box: EditBox): void
}

/** A field for text. Its maximum length is a display width: wide letters count two. */
export class EditBox extends Component {
  static editor: TextEditor | null = null

  label: Label | null = null
  placeholder: Node | null = null
  multiline = false
  digitsOnly = false
  /** Negative for none. */
  maxLength = -1
  isFocused = false
  readonly onBegin = new Handlers()
  /** Gets the text and this box. */
  readonly onChange = new Handlers()
  readonly onEnd = new Handlers()
  private value = ''

  get string() {
    return this.value
  }

  set string(text: string) {
    const cut = cutToWidth(text, this.maxLength)
    if (cut === this.value) return
    this.value = cut
    this.show()
  }

  override onLoad() {
    this.node.on(TOUCH_END, this.focus, this)
    this.show()
  }

  override onDisable() {
    this.blur()
  }

  focus() {
    if (this.isFocused) return
    this.isFocused = true
    this.onBegin.emit(this)
    EditBox.editor?.open(this)
  }

  blur() {
    if (!this.isFocused) return
    this.isFocused = false
    EditBox.editor?.close(this)
    this.onEnd.emit(this)
  }

  /** What the player's keys made of the text. Handlers may write the text again. */
  typed(text: string) {
    const before = this.value
    this.string = this.digitsOnly ? text.replace(/\D/g, '') : text
    if (this.value !== before) this.onChange.emit(this.value, this)
  }

  private show() {
    if (this.label) this.label.text = this.value
    if (this.placeholder) this.placeholder.active = !this.value
  }
}

const isWide = (char: string) => char.charCodeAt(0) > 127 || char === '^'
const widthOf = (cluster: string) => cluster.split('').reduce((sum, unit) => sum + (isWide(unit) ? 2 : 1), 0)

/** Cuts whole characters from the end, never half an emoji. */
export function cutToWidth(text: string, max: number) {
  if (max < 0 || widthOf(text) <= max) return text
  let width = 0
  let cut = ''
  for (const { segment } of new Intl.Segmenter().segment(text)) {
    width += widthOf(segment)
    if (width > max) break
    cut += segment
  }
  return cut
}
