/*
 * Draws one level of a battle pass as a list row with a free and a paid track of reward cells. The
 * row works out from the welfare data whether its level is reached, claimed or locked, and fill
 * hands that state to the cells of each track. The cells keep no state of their own, so a change
 * shows once the row is filled again.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { kit } from '@/ui/kit/style'
import { ListItem } from '@/ui/widgets/listItem'
import type { PassLevel } from '@/welfare/rules'

interface RewardState {
  isReached: boolean
  isTaken: boolean
  isLocked: boolean
}

/** A reward on one of the tracks. */
export class PassCell extends View {
  item!: GoodItem
  taken!: Node
  waiting!: Node
  lock!: Node

  show(dropId: number, index: number, { isReached, isTaken, isLocked }: RewardState) {
    const { item } = this
    item.setStyle(ITEM_STYLE.NUM)
    item.setDropID(dropId, index)
    item.setClick(dropId, 'FloatBox', index)
    item.setGray(isTaken)
    // Of the two marks at most one shows: taken needs a claimed reward, waiting an unclaimed one
    // that is reached and not locked.
    this.taken.active = isTaken && isReached
    this.waiting.active = isReached && !isTaken && !isLocked
    this.lock.active = isLocked
  }
}

/** A level of a pass with what it gives to everybody and to its owners. */
export class PassRow extends ListItem<PassLevel> {
  level!: LocalizationLable
  pin!: Sprite
  freePlate!: Sprite
  paidPlate!: Sprite
  free: PassCell[] = []
  paid: PassCell[] = []

  show({ level, showlv, drop1, drop2, zhanId }: PassLevel) {
    const welfare = app.datamodel.Get('WelFare')
    // Without data for the pass the level counts as -1, below the first one.
    const now = welfare.GetWarOrderData(zhanId)?.lv ?? -1
    const isReached = now >= level
    this.level.Setl10Text(showlv)
    // For a pass at level 5, row 5 gets pin-now, row 4 pin-on and row 6 pin-off.
    this.pin.image = kit(now === level ? 'pin-now' : isReached ? 'pin-on' : 'pin-off')
    this.freePlate.node.active = drop1 > 0
    for (const plate of [this.freePlate, this.paidPlate]) plate.gray = !isReached
    // The tracks are claimed separately, each up to a last level of its own.
    const isTaken = (isPaid: boolean) => level <= welfare.GetWarOrderLastRewardLv(zhanId, isPaid)
    fill(this.free, drop1, { isReached, isTaken: isTaken(false), isLocked: false })
    fill(this.paid, drop2, {
      isReached,
      isTaken: isTaken(true),
      isLocked: !welfare.IsWarOrderOwned(zhanId),
    })
  }
}

/** Some levels give nothing on a track. */
function fill(cells: PassCell[], dropId: number, state: RewardState) {
  // A dropId of 0 hides all cells. Otherwise a cell shows the item at its own index, so a drop of
  // one item leaves the second cell hidden.
  const count = dropId ? tables.drop_c.get(dropId)!.item.length : 0
  cells.forEach((cell, i) => {
    cell.node.active = i < count
    if (i < count) cell.show(dropId, i, state)
  })
}
