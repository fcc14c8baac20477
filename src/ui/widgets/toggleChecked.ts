/*
 * Paints a caption, and an outline if one is set, in one of two colour pairs, depending on the
 * Toggle beside it. It paints at start and on each toggle signal, so a label assigned later keeps
 * its colours until updateState runs again.
 */
import { Component } from '@/engine/component'
import type { Label } from '@/engine/pictures/label'
import { Toggle } from '@/engine/widgets/toggle'

/** Colours the caption of a toggle by its state. */
export class ToggleChecked extends Component {
  static requires = [Toggle]

  text: Label | null = null
  textCheckedColor = '#CBBD8D'
  textUnCheckedColor = '#B9B9B9'
  /** Whose edge changes colour; mostly the caption itself. */
  textOutline: Label | null = null
  outlinecheckedColor = '#4D1B1B'
  outlineUnCheckedColor = '#000000'

  override start() {
    this.getComponent(Toggle)!.onToggle.add(this.updateState, this)
    this.updateState()
  }

  updateState() {
    if (this.getComponent(Toggle)!.isChecked) this.setChecked()
    else this.setUnChecked()
  }

  setChecked() {
    this.paint(this.textCheckedColor, this.outlinecheckedColor)
  }

  setUnChecked() {
    this.paint(this.textUnCheckedColor, this.outlineUnCheckedColor)
  }

  private paint(fill: string, color: string) {
    if (this.text) this.text.fill = fill
    // The edge is replaced by a copy, so its other settings stay and an edge object shared with
    // another label is not recoloured.
    if (this.textOutline?.edge) this.textOutline.edge = { ...this.textOutline.edge, color }
  }
}
