import { tables } from '@/core/app'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { OpenItemInfoBox } from '@/ui/items/openItemInfo'
import { RegClick } from '@/ui/utils/content'
import type { Slot } from './offers'

/** One thing in a pack, or an empty slot that waits for a choice. */
export class SlotCell extends View {
  item!: GoodItem
  empty!: Node

  /** One entry of a drop; a tap tells about it. */
  showDrop(dropId: number, index: number) {
    this.fill(dropId, index)
    this.item.setClick(dropId, 'FloatBox', index)
  }

  showSlot({ drop, choice, choose }: Slot) {
    const index = choice ? tables.drop_c.get(drop)!.item.indexOf(choice.opt_drop_cid) : -1
    this.fill(drop, index)
    const press = choose ?? (() => OpenItemInfoBox(drop, 'FloatBox', Math.max(0, index)))
    for (const node of [this.node, this.item.node]) RegClick(node, press)
  }

  private fill(dropId: number, index: number) {
    this.item.setStyle(ITEM_STYLE.NUM)
    this.item.node.active = index !== -1
    this.empty.active = index === -1
    if (index !== -1) this.item.setDropID(dropId, index)
  }
}
