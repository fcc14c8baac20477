import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { UIID } from '@/ui/uiid'
import { ListItem } from '@/ui/widgets/listItem'

/** A damage that earns a chest. */
export interface Threshold {
  damage: number
  /** The one before it. */
  from: number
  /** What the player dealt at best. */
  best: number
  drop: number
  icon: string
}

/** A chest of the strip, with the piece of the bar that leads to it. */
export class BossPrize extends ListItem<Threshold> {
  box!: LoadSpriteAtlas
  damageLable!: LocalizationCurrency
  way!: ProgressBar
  /** The next one to earn shines. */
  glow!: Node
  yes!: Node

  show({ damage, from, best, icon }: Threshold) {
    this.box.Url = icon
    this.damageLable.SetCurrencyNum(damage)
    this.way.progress = (best - from) / (damage - from)
    this.yes.active = best >= damage
    this.glow.active = best >= from && best < damage
  }

  look() {
    app.ui.Open('FloatBox', UIID.DropInfoView, false, this.data.drop)
  }
}
