/*
 * Lets the player set how many of an item to use and, for a box of choice, which entry to take.
 * onOpen prepares the limit, the starting count and one of two layouts by mode, and onUseClick
 * later reads the count and selection to send the request. A caller that passes its own function
 * gets the count instead, and nothing is sent from here. The screen closes without waiting for an
 * answer.
 */
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { OpenItemInfoBox } from '@/ui/items/openItemInfo'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { CountPicker } from '@/ui/widgets/countPicker'
import type { List } from '@/ui/widgets/list'
import { type GoodsInfo, mostAtOnce, UseMode } from './goods'
import { CS_BAG_USE_ITEM } from './messages'
import { takeFromBox } from './takeFromBox'

/**
 * Types what is passed along when this screen is opened; the tuple has to keep the order of
 * onOpen's parameters.
 */
declare module '@/ui/uiid' {
  interface ScreenArguments {
    /** Somebody who only wants to know how many hands over a function, and a count that is also the limit. */
    [UIID.USE_ITEM]: [mode: UseMode, goods: GoodsInfo, use?: (count: number) => void, count?: number]
  }
}

const { NAME, NUM } = ITEM_STYLE

/** Uses several of an item at once. */
export class UseItemView extends UIView {
  useBox!: Node
  Item!: GoodItem
  Tips!: LocalizationLable
  selectPropBox!: Node
  GoodsList!: List
  count!: CountPicker
  useButton!: Button
  private mode = UseMode.USE
  private goodInfo!: GoodsInfo
  private useItemCustomFun?: (count: number) => void
  /** Drop from which the player chooses. */
  private choice = 0
  private lastSelectID = -1

  override onOpen(mode: UseMode, goods: GoodsInfo, use?: (count: number) => void, count?: number) {
    const { cid, num } = goods.data
    const prop = tables.prop_stencil.get(cid)!
    this.mode = mode
    this.goodInfo = goods
    this.useItemCustomFun = use
    // Without a count from the caller, the item's own limit holds: 30 held with a numLimit of 20
    // gives 20, and with 0 gives 30. A caller's count replaces that limit but not the number held,
    // so 5 asked of 3 gives 3.
    this.count.max = count === undefined ? mostAtOnce(prop, num) : Math.min(num, count)
    this.lastSelectID = -1
    this.count.pick(count ?? 1)
    this.useBox.active = mode === UseMode.USE
    // Gray until an entry is selected. The button can still report a tap, so onUseClick checks the
    // selection as well.
    this.selectPropBox.active = this.useButton.gray = mode === UseMode.CHOOSE
    if (mode === UseMode.USE) this.showItem(prop)
    else if (mode === UseMode.CHOOSE) this.showChoice(prop)
    else {
      logger.error('无效的使用类型！！')
      app.ui.Close('Box')
    }
  }

  private showItem(prop: TableRecord<'prop_stencil'>) {
    this.Item.setStyle(NAME | NUM)
    this.Item.setProp(prop, 1)
    this.Tips.node.active = !!prop.intro
    if (prop.intro) this.Tips.Setl10Text(prop.intro)
  }

  private showChoice({ value }: TableRecord<'prop_stencil'>) {
    this.choice = value
    this.GoodsList.selectedId = -1
    // item, num and type run in parallel, so one index reads all three. That index is also what
    // onListItemSelect stores and what is sent as the position in the drop.
    const { item, num, type } = tables.drop_c.get(value)!
    this.GoodsList.fill(GoodItem, item, (cell, cid, i) => {
      cell.setStyle(NAME | NUM)
      cell.setItem(cid, num[i], type[i])
    })
  }

  // ---- what is in the box

  /** The first tap selects, the next one tells more. */
  onListItemSelect(_: Node | null, index: number) {
    // Compared before lastSelectID is overwritten, or every tap would count as a second one.
    // Tapping 1 and then 2 only moves the choice; tapping 2 again opens its information.
    if (index === this.lastSelectID) OpenItemInfoBox(this.choice, 'UserInfo', index)
    this.lastSelectID = index
    this.useButton.gray = false
  }

  // ---- how many

  onMaxClick() {
    this.count.pick(this.count.max)
  }

  // ---- using it

  onUseClick() {
    // The caller's function goes before the mode, so it is called even if no entry is selected.
    if (this.useItemCustomFun) this.useItemCustomFun(this.count.value)
    else if (this.mode === UseMode.USE) this.use()
    else if (this.lastSelectID < 0) return tip('Bag.NoSelected')
    else takeFromBox(this.goodInfo.data.cid, this.lastSelectID, this.count.value)
    // Not reached when a choice is still lacking: that branch returns after its tip, and the
    // screen stays open.
    this.Close()
  }

  private use() {
    const { cid } = this.goodInfo.data
    const { jumpId } = tables.prop_stencil.get(cid)!
    if (jumpId.some(id => id !== 0)) tip('需要跳转到ID: {0}', jumpId.join())
    else app.net.ask(new CS_BAG_USE_ITEM(cid, this.count.value))
  }
}
