/*
 * Shows what the guild's current boss pays: the drop for each fight, the drops by range of places,
 * and the player's own share. All of it is worked out once on opening, from the boss table and the
 * ranking in the data model.
 */
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { Node } from '@/engine/node'
import { GoodItem } from '@/ui/items/goodItem'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import type { PlaceMark } from './placeMark'

interface Range {
  first: number
  last: number
  drop: number
}

const showDrop = (list: List, drop: number) => list.fill(GoodItem, ConfigUtil.get_drop_items([drop]))

/** What some places of the ranking get. */
export class RangeRow extends ListItem<Range> {
  place!: PlaceMark
  goods!: List

  show({ first, last, drop }: Range) {
    // A range of one place is written as the bare number.
    const range = first === last ? String(first) : app.localization.get_text('Arena.rankRange', first, last)
    this.place.show(first, range)
    showDrop(this.goods, drop)
  }
}

/** What the boss pays: for each fight, and by rank when he falls. */
export class GuildBossRewardView extends UIView {
  once!: List
  ranked!: Node
  unranked!: Node
  myPlace!: PlaceMark
  mine!: List
  ranges!: List

  override onOpen() {
    const boss = app.datamodel.Get('Guild').GetGuildBoss()?.fighting
    // With no boss being fought there is nothing to look up, and the page stays as it was laid
    // out.
    if (!boss) return
    const { dropFight, rankDesc, rankReward } = tables.legion_boss.get(boss.cid)!
    // rankDesc and rankReward run in parallel: [2, 3] at index 1 gets the drop at index 1.
    const ranges = rankDesc.map(([first, last], i): Range => ({ first, last, drop: rankReward[i] }))
    showDrop(this.once, dropFight)
    this.ranges.fill(RangeRow, ranges)
    const { pid } = app.datamodel.Get('Player').playerData
    // Index 2 makes place 3, which falls into a range [2, 3]. Somebody without a row gets 0, which
    // lies below any range that starts at 1, so he counts as unranked.
    const place = boss.rank.findIndex(row => row.pid === pid) + 1
    const own = ranges.find(({ first, last }) => first <= place && place <= last)
    this.ranked.active = !!own
    this.unranked.active = !own
    if (!own) return
    this.myPlace.show(place)
    showDrop(this.mine, own.drop)
  }
}
