/*
 * Fills a box with one row for each threshold of a boss: the damage on one side, the goods it
 * earns on the other. `Show` builds the rows from a `world_boss` row, and the list hands each to a
 * `DamageReward`.
 */
import { ConfigUtil } from '@/config/config'
import type { TableRecord } from '@/config/schema'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { View } from '@/engine/component'
import type { Drop } from '@/net/messages'
import { GoodItem } from '@/ui/items/goodItem'
import type { List } from '@/ui/widgets/list'

/** One threshold of damage and what it brings. */
export class DamageReward extends View {
  Damage!: LocalizationCurrency
  RewardLayout!: List

  show({ damage, drops }: { damage: number; drops: Drop[] }) {
    this.Damage.SetCurrencyNum(damage)
    this.RewardLayout.fill(GoodItem, drops)
  }
}

/** Lists what every threshold of a boss brings. */
export class WorldBossRewardBoxView extends View {
  itemList!: List

  Show({ damages, rewards }: Pick<TableRecord<'world_boss'>, 'damages' | 'rewards'>) {
    this.node.active = true
    // Damages and rewards belong together by index, so both columns need the same order and
    // length.
    const rows = rewards.map((reward, i) => ({
      damage: damages[i],
      drops: ConfigUtil.get_drop_items([reward]),
    }))
    this.itemList.fill(DamageReward, rows)
  }

  Hide() {
    this.node.active = false
  }
}
