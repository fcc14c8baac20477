/*
 * Draws a shop's stage as a list row with its prizes, and starts the fight or the sweep. `show`
 * takes what is cleared, what is next and what is left from the `ResourceGrab` model. The click
 * handlers ask the model again and answer with a tip, so they don't rely on a button merely
 * looking grey.
 */
import { ConfigUtil } from '@/config/config'
import type { TableRecord } from '@/config/schema'
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import type { Button } from '@/engine/widgets/button'
import type { Drop } from '@/net/messages'
import { askFight, watchFight } from '@/ui/fights'
import type { GoodItem } from '@/ui/items/goodItem'
import { showRewards } from '@/ui/reward/showRewards'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { CS_ChallageResouceGrab, CS_MopUpResouceGrab } from './messages'

const TINTS = 9000900

/** Something that a stage holds; what is there only once is marked. */
export class RaidPrize extends ListItem<{ drop: Drop; isFirst: boolean }> {
  item!: GoodItem
  first!: Node

  show({ drop, isFirst }: { drop: Drop; isFirst: boolean }) {
    this.item.show(drop)
    this.first.active = isFirst
  }
}

/** A stage of a shop: to be fought, to be swept, or not yet. */
export class RaidStage extends ListItem<TableRecord<'resource_grab'>> {
  stageName!: LocalizationLable
  emblem!: Sprite
  /** What the shop is known for. */
  loot!: LoadSpriteAtlas
  prizes!: List
  fight!: Button
  lock!: Node
  sweep!: Button

  private get raids() {
    return app.datamodel.Get('ResourceGrab')
  }

  show({ id, name, firstPass, drops }: TableRecord<'resource_grab'>) {
    const isCleared = this.raids.has_finish_dup(id)
    // Also true while the server hasn't told yet, so both buttons start out grey.
    const isSpent = !this.raids.data?.remain
    const tints = ConfigUtil.get_discrete_data_to_strings(TINTS)
    this.node.name = `stage${this.listId + 1}`
    this.stageName.Setl10Text(name)
    // Tints repeat down the list: with 3 of them, row 4 takes index 1. The first character is cut
    // off and the rest read as hex, so `#ff8000` becomes 0xff8000.
    this.emblem.color = Number.parseInt(tints[this.listId % tints.length].slice(1), 16)
    this.sweep.node.active = isCleared
    this.fight.node.active = !isCleared
    // Only the next stage to be cleared in its group goes without a lock.
    this.lock.active = !this.raids.has_challage_dup(id)
    this.fight.gray = this.lock.active || isSpent
    this.sweep.gray = isSpent
    const prizes = (dropIds: number[], isFirst: boolean) =>
      ConfigUtil.get_drop_items(dropIds).map(drop => ({ drop, isFirst }))
    const usual = prizes(drops, false)
    // Needs at least one usual drop, since the first one lends the shop its icon.
    this.loot.Url = ConfigUtil.get_icon(usual[0].drop.key)
    // Prizes for the first win lead the list and are left out once the stage is cleared.
    this.prizes.fill(RaidPrize, [...(isCleared ? [] : prizes(firstPass, true)), ...usual])
  }

  onFight() {
    const { id } = this.data
    // Order is checked before tries, so a locked stage gives the reason that matters even when no
    // tries are left.
    if (!this.raids.has_challage_dup(id)) return tip('ResourceGrab.inOrder')
    if (!this.hasTries()) return
    askFight(new CS_ChallageResouceGrab(id), ({ bd, drop }) =>
      watchFight({ ...bd, drop }, { title: '勇者擂台' }),
    )
  }

  /**
   * Doesn't check that the stage is cleared; `show` offers this button only on cleared ones.
   */
  onSweep() {
    if (!this.hasTries()) return
    app.net.ask(new CS_MopUpResouceGrab(this.data.id), ({ drop }) => showRewards(drop))
  }

  /**
   * Shows the tip itself when nothing is left, so callers just return. Missing data counts as no
   * tries.
   */
  private hasTries() {
    const hasOne = (this.raids.data?.remain ?? 0) > 0
    if (!hasOne) tip('今日已无剩余挑战次数,请明日继续')
    return hasOne
  }
}
