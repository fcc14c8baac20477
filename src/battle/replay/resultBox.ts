import { isComing } from '@/engine/coming'
import { Component, View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Drop } from '@/net/messages'
import { results } from '@/ui/fights'
import { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import type { List } from '@/ui/widgets/list'
import type { BattleResult } from '../battleResult'
import type { BattleStatistic } from './battleStatistic'
import type { Souvenir } from './souvenir'

/** What ends a battle: its photo, and the way to what everybody did. */
export class ResultBox extends View {
  souvenir!: Souvenir
  battleStatisticBox!: BattleStatistic
  protected battle: BattleResult | null = null

  override onEnable() {
    results.add(this)
  }

  override onDisable() {
    results.delete(this)
  }

  get isSeen() {
    return !isComing(this.node)
  }

  protected open(battle: BattleResult, pose: 'won' | 'lost' | 'boss') {
    this.battle = battle
    this.node.active = true
    this.battleStatisticBox.Hide()
    this.souvenir.take(battle.bd, pose)
  }

  onClick_Statistic() {
    const { rc, bd } = this.battle!
    this.battleStatisticBox.Show(rc, bd.cs, bd.statistics)
  }
}

/** Height of the panel of rewards with its margin. */
const LOOT_HEIGHT = 180

/** Lists what a battle brought. Without anything its room goes to the photo, and what stood `above` moves down. */
export function showLoot(itemList: List, souvenir: Souvenir, drops: Drop[] = [], above?: Node | null) {
  itemList.fill(Loot, drops)
  const panel = itemList.node.parent!
  const hasLoot = drops.length > 0
  if (panel.active === hasLoot) return
  panel.active = hasLoot
  const room = hasLoot ? LOOT_HEIGHT : -LOOT_HEIGHT
  souvenir.below += room
  if (above) above.y += room
}

/** Lets a cell show a reward with its name. */
export class Loot extends Component {
  show(drop: Drop) {
    const cell = this.getComponent(GoodItem)!
    cell.setStyle(ITEM_STYLE.NAME | ITEM_STYLE.NUM)
    cell.SetDropItems([drop], 0)
  }
}

const damageOf = ({ bd }: BattleResult) => bd.statistics[0].data.reduce((sum, { damage }) => sum + damage, 0)

export class WinResultBox extends ResultBox {
  itemList!: List
  /** Ends the battle; in the tower the way on is the main one. */
  confirm!: Node
  later!: Node
  next!: Node

  /** Style 1 is the tower's. A guild comes here too while its boss still stands. */
  Show(result: BattleResult, style = 0) {
    const hasWon = result.rc === 0
    this.open(result, hasWon ? 'won' : 'boss')
    if (!hasWon) this.souvenir.praise(damageOf(result))
    showLoot(this.itemList, this.souvenir, result.drop)
    this.confirm.active = style === 0
    this.later.active = this.next.active = style === 1
  }
}

export class LoseResultBox extends ResultBox {
  Show(result: BattleResult) {
    this.open(result, 'lost')
  }
}
