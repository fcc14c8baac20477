import type { Label } from '@/engine/pictures/label'
import { UIView } from '@/ui/uiView'

const SHOWN = 1500

/** Cheers for a new level and goes by itself. */
export class UpgradeBoxView extends UIView {
  level!: Label

  override onOpen(level: number) {
    this.level.text = String(level)
    this.addTimer(SHOWN, 0, () => this.Close())
  }
}
