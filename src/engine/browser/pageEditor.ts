import { screen } from '../screen'
import type { EditBox, TextEditor } from '../widgets/editBox'
import { cover, pageBox } from './pageBox'

/** Lays a page's input field over the text that is being edited. */
export class PageEditor implements TextEditor {
  private field: HTMLInputElement | HTMLTextAreaElement | null = null
  /** The keyboard still works on a word; writing it again would spoil it. */
  private isComposing = false

  constructor(private readonly canvas: HTMLCanvasElement) {}

  open(box: EditBox) {
    const field = document.createElement(box.multiline ? 'textarea' : 'input')
    this.field = field
    field.value = box.string
    if (box.digitsOnly) field.inputMode = 'numeric'
    field.style.cssText =
      'position:fixed;box-sizing:border-box;border:0;background:none;outline:none;resize:none'
    this.place(box)
    this.isComposing = false
    const take = () => {
      if (this.field !== field) return
      box.typed(field.value)
      this.update(box)
    }
    field.addEventListener('compositionstart', () => {
      this.isComposing = true
    })
    field.addEventListener('compositionend', () => {
      this.isComposing = false
      take()
    })
    field.addEventListener('input', take)
    field.addEventListener('keydown', event => {
      const { key, keyCode } = event as KeyboardEvent
      // 229 is a key that the keyboard needs itself, such as to end a word.
      if (key === 'Enter' && keyCode !== 229 && !box.multiline) field.blur()
    })
    // Whoever fetches a code from another window goes on where he was.
    field.addEventListener('blur', () => document.activeElement !== field && box.blur())
    document.body.append(field)
    if (box.label) box.label.enabled = false
    field.focus()
  }

  /** The keys may have made a text that is too long, or has what doesn't belong there. The cursor stays where it was. */
  update({ string }: EditBox) {
    const { field, isComposing } = this
    if (!field || isComposing || field.value === string) return
    const before = field.value.slice(0, field.selectionEnd!)
    let cursor = 0
    for (const sign of before) if (string.startsWith(sign, cursor)) cursor += sign.length
    field.value = string
    field.setSelectionRange(cursor, cursor)
  }

  close(box: EditBox) {
    const { field } = this
    this.field = null
    if (box.label?.isValid) box.label.enabled = true
    field?.remove()
  }

  /** Over the whole box, so that every touch on it goes to the field, with the words where the label has them. */
  place({ node, label }: EditBox) {
    if (!this.field) return
    const box = pageBox(node, this.canvas)
    const text = pageBox(label?.node ?? node, this.canvas)
    cover(this.field, box)
    Object.assign(this.field.style, {
      padding: `${text.top - box.top}px ${box.right - text.right}px ${box.bottom - text.bottom}px ${text.left - box.left}px`,
      font: `${(label?.size ?? 24) * screen.pixels}px ${label?.family ?? 'sans-serif'}`,
      color: label?.fill ?? '#000',
      textAlign: label?.align ?? 'left',
    })
  }
}
