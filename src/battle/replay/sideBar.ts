/*
 * Shows portraits, summed ff and health of one side. showSide has to come first: it keeps the
 * units without vehicles, and their order ties each to the portrait with the same index, which
 * showHealth later turns grey for the fallen.
 */
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { View } from '@/engine/component'
import type { Label } from '@/engine/pictures/label'
import { Tween, tween } from '@/engine/tween'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { GoodItem } from '@/ui/items/goodItem'
import type { Character } from '../battleResult'
import type { VehicleCells } from '../field/vehicleCells'
import type { ActorNode } from './actorNode'
import { isVehicle, showUnit } from './units'

/** What the top of the replay tells of one side. */
export class SideBar extends View {
  portraits: GoodItem[] = []
  hpBar!: ProgressBar
  hpLabel!: Label
  ff!: LocalizationCurrency
  assists!: VehicleCells
  private fighters: Character[] = []

  showSide(units: Character[]) {
    this.fighters = units.filter(unit => !isVehicle(unit))
    this.ff.SetFF(this.fighters.reduce((sum, unit) => sum + unit.ff, 0))
    // Goes over the cells, not the units: with five cells and three fighters the last two are
    // hidden.
    this.portraits.forEach((cell, k) => {
      const unit = this.fighters[k]
      cell.node.active = !!unit
      if (unit) showUnit(cell, unit)
    })
  }

  showHealth(actors: ActorNode[]) {
    fillBar(this.hpBar, this.hpLabel, actors)
    this.fighters.forEach(({ pid }, k) => {
      this.portraits[k]?.setGray(actors.some(actor => actor.pid === pid && actor.isDeath))
    })
  }
}

/** A bar with the health of all these units. */
export function fillBar(bar: ProgressBar, label: Label, actors: ActorNode[]) {
  // Summed unrounded and rounded up only for the label, so 0.3 left still reads as 1.
  const hp = actors.reduce((sum, actor) => sum + actor.hp, 0)
  const most = actors.reduce((sum, actor) => sum + actor.maxHp, 0)
  // Room after every third digit: giants have ten of them.
  label.text = String(Math.ceil(hp)).replace(/\B(?=(\d{3})+$)/g, ' ')
  // Without units most is 0, and the bar is emptied instead of getting NaN.
  slide(bar, most > 0 ? hp / most : 0)
}

export function slide(bar: ProgressBar, progress: number) {
  // Ends a slide still under way, or two tweens would write progress at once.
  Tween.stopAll(bar)
  tween(bar).to(0.15, { progress }).start()
}
