import { tables } from '@/core/app'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'

/** Shows the entries of a drop, as far as there are cells. */
export function showDrop(cells: GoodItem[], dropId: number) {
  const { item } = tables.drop_c.get(dropId)!
  cells.forEach((cell, k) => {
    cell.node.active = k < item.length
    if (!cell.node.active) return
    cell.setStyle(ITEM_STYLE.NUM)
    cell.setDropID(dropId, k)
  })
}
