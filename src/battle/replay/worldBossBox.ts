import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { View } from '@/engine/component'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { Drop } from '@/net/messages'
import type { List } from '@/ui/widgets/list'
import type { BattleResult } from '../battleResult'
import { showLoot } from './resultBox'
import type { Souvenir } from './souvenir'

/** Celebrates more damage than ever before. */
export class WorldBossNewRecordBoxView extends View {
  damageLable!: LocalizationCurrency
  souvenir!: Souvenir
  private callBack: (() => void) | null = null

  /** `model` is the path of the boss's figure. */
  Show(damage: number, model: string, callback: (() => void) | null = null) {
    this.node.active = true
    this.damageLable.SetCurrencyNum(damage)
    this.callBack = callback
    this.souvenir.show(model)
  }

  onClick_Close() {
    this.Hide()
  }

  /** Makes way for the result, as soon as that can be seen. */
  Hide() {
    this.callBack?.()
  }
}

/** Ends a battle with a world boss: the damage on its way to the next reward, and what it brought. */
export class WorldBossResultBoxView extends View {
  itemList!: List
  damageProgress!: ProgressBar
  damageLabel!: LocalizationCurrency
  souvenir!: Souvenir

  Show(damage: number, nextDamage: number, drops: Drop[] | undefined, { bd }: Pick<BattleResult, 'bd'>) {
    this.node.active = true
    showLoot(this.itemList, this.souvenir, drops, this.damageProgress.node.parent)
    this.damageProgress.progress = damage / nextDamage
    this.damageLabel.SetProgressNumber(damage, nextDamage)
    this.souvenir.take(bd, 'boss')
    this.souvenir.praise(damage)
  }
}
