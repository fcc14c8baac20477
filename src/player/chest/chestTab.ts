/*
 * Draws the tab of one kind of chest from its count alone: at 0 the chest turns gray, and the red
 * dot and the guide go off.
 */
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Toggle } from '@/engine/widgets/toggle'
import type { ChestFigure } from '@/ui/figures/chestFigure'
import { GuideItem } from '@/ui/guide/guideItem'

/** One kind of chest, to be chosen. The chosen one hops. */
export class ChestTab extends View {
  /**
   * The code below reads both components without a null check.
   */
  static requires = [Toggle, GuideItem]

  LabelNum!: LocalizationCurrency
  redDot!: Node
  chest!: ChestFigure

  get toggle() {
    return this.getComponent(Toggle)!
  }

  show(count: number) {
    this.LabelNum.SetGoodNumber(count)
    this.redDot.active = count > 0
    this.getComponent(GuideItem)!.hasValid = count > 0
    this.chest.isGray = count === 0
  }
}
