import { Component } from '../component'
import { Handlers } from '../handlers'
import type { Node } from '../node'
import type { Label } from '../pictures/label'
import { cutToWidth } from '../textWidth'
import { addTouchDispatcher, removeTouchDispatcher, TOUCH_END, type TouchDispatcher } from '../touch'

/** Where the player types: a page's input field, or a test. */
export interface TextEditor {
  open(box: EditBox): void
  /** The box being edited got another text. */
  update(box: EditBox): void
  /** The box may have moved. */
  place(box: EditBox): void
  close(box: EditBox): void
}

/** A field for text. Its maximum length is a display width: wide letters count two. */
export class EditBox extends Component {
  static editor: TextEditor | null = null
  private static focused: EditBox | null = null

  label: Label | null = null
  placeholder: Node | null = null
  multiline = false
  digitsOnly = false
  /** Negative for none. */
  maxLength = -1
  /** Gets the text and this box. */
  readonly onChange = new Handlers()
  readonly onEnd = new Handlers()
  private value = ''
  /** A tap elsewhere first ends the typing, so that it acts on what was typed. */
  private readonly elsewhere: TouchDispatcher = {
    priority: 0,
    dispatchEvent: ({ type, owner }) => {
      if (type === TOUCH_END && !owner) this.blur()
      return true
    },
  }

  get isFocused() {
    return EditBox.focused === this
  }

  get string() {
    return this.value
  }

  set string(text: string) {
    const cut = cutToWidth(text, this.maxLength)
    if (cut === this.value) return
    this.value = cut
    this.show()
    if (this.isFocused) EditBox.editor?.update(this)
  }

  override onLoad() {
    this.show()
  }

  override onEnable() {
    this.node.on(TOUCH_END, this.focus, this)
  }

  override update() {
    if (this.isFocused) EditBox.editor?.place(this)
  }

  override onDisable() {
    this.node.off(TOUCH_END, this.focus, this)
    this.blur()
  }

  focus() {
    if (this.isFocused) return
    EditBox.focused?.blur()
    EditBox.focused = this
    addTouchDispatcher(this.elsewhere)
    EditBox.editor?.open(this)
  }

  blur() {
    if (!this.isFocused) return
    EditBox.focused = null
    removeTouchDispatcher(this.elsewhere)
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
