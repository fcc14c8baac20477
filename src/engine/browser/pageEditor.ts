import { screen } from '../screen'
import type { EditBox, TextEditor } from '../widgets/editBox'
import { cover } from './pageBox'

/** Lays a page's input field over the text that is being edited. */
export class PageEditor implements TextEditor {
  private field: HTMLInputElement | HTMLTextAreaElement | null = null

  constructor(private readonly canvas: HTMLCanvasElement) {}

  open(box: EditBox) {
    const field = document.createElement(box.multiline ? 'textarea' : 'input')
    this.field = field
    field.value = box.string
    if (box.digitsOnly) field.inputMode = 'numeric'
    field.style.cssText = 'position:fixed;border:0;padding:0;background:none;outline:none;resize:none'
    this.place(box)
    let composing = false
    const changed = () => {
      if (composing) return
      box.typed(field.value)
      this.update(box)
    }
    field.addEventListener('compositionstart', () => {
      composing = true
    })
    field.addEventListener('compositionend', () => {
      composing = false
      changed()
    })
    field.addEventListener('input', changed)
    field.addEventListener('keydown', event => {
      if ((event as KeyboardEvent).key === 'Enter' && !box.multiline) field.blur()
    })
    field.addEventListener('blur', () => box.blur())
    document.body.append(field)
    if (box.label) box.label.enabled = false
    field.focus()
  }

  /** Writing the same text again would move the cursor. */
  update({ string }: EditBox) {
    if (this.field && this.field.value !== string) this.field.value = string
  }

  close(box: EditBox) {
    const { field } = this
    this.field = null
    if (box.label?.isValid) box.label.enabled = true
    field?.remove()
  }

  place({ node, label }: EditBox) {
    if (!this.field) return
    cover(this.field, label?.node ?? node, this.canvas)
    Object.assign(this.field.style, {
      font: `${(label?.size ?? 24) * screen.pixels}px ${label?.family ?? 'sans-serif'}`,
      color: label?.fill ?? '#000',
      textAlign: label?.align ?? 'left',
    })
  }
}
