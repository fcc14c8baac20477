/*
 * Shows the goods of one tab at a time in a grid of pockets and decides what a tap on them opens.
 * Opening the screen or checking a toggle enters a tab, which sorts its goods into curBagData and
 * sets the number of pockets. The list then renders pockets by index, and taps come back with the
 * same index, so both rely on curBagData being in the order shown. When the bag reports a change,
 * the current tab is built again.
 */
import { app, tables } from '@/core/app'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import type { Touch } from '@/engine/touch'
import { Button } from '@/engine/widgets/button'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { HolyPageType } from '@/gear/relics/pageType'
import { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { OpenItemInfoBox } from '@/ui/items/openItemInfo'
import { INK } from '@/ui/kit/style'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { BagDataModel } from './bagDataModel'
import { BagDataType, BagTabType, type GoodsInfo, PropType, useModes } from './goods'
import { CS_BAG_USE_ITEM } from './messages'
import { sortGoods } from './order'

const { BT_GIFT, BT_MATERIAL, BT_FRAGMENT, BT_HOLY, BT_GEM } = BagTabType
const { NAME, NUM, SYNTHESIS, REDDOT, LEVEL } = ITEM_STYLE

/** Tabs by the names of their toggles. */
const tabs: Record<string, BagTabType> = {
  libao: BT_GIFT,
  cailiao: BT_MATERIAL,
  suipian: BT_FRAGMENT,
  shengwu: BT_HOLY,
  baoshi: BT_GEM,
}

const ACROSS = 4
/** The empty pocket in which somebody lives. */
const LODGER = 1
/** Height of a pocket and the seam below it. */
const ROW = 179

/** All that the player has gathered. A tap uses it or tells about it. */
export class BagView extends UIView {
  bagContainer!: List
  toggles!: ToggleGroup
  locks: Node[] = []
  noItem!: Node
  private curBagType = BT_GIFT
  private curBagData: GoodsInfo[] = []

  private get bag() {
    return app.datamodel.Get('Bag')
  }

  override onOpen() {
    // Checked without notice, because enter at the end of onOpen fills the tab; a notice would
    // fill it a second time.
    this.toggles.toggles[0].setIsCheckedWithoutNotify(true)
    for (const { name, enable } of this.bag.bagTabEnable) {
      // A lock is found by the name of its parent, which has to match the name in bagTabEnable.
      const lock = this.locks.find(({ parent }) => parent?.name === name)
      if (lock) lock.active = !enable
    }
    this.bag.on(BagDataModel.event.REFRESH_BAG, this.onBagChanged, this)
    this.enter(BT_GIFT)
  }

  /** What was looked at is no longer new. */
  override onClose() {
    for (const { data } of this.bag.GetBagDatasByTab(BT_GIFT) ?? []) {
      app.reddot.removeNode(RedDotConfig.BagLibaoItemCid(data.cid))
    }
  }

  // ---- tabs

  onToggleCheck({ node: { name } }: Toggle) {
    // A name that is missing from tabs gives undefined, and the default parameter of
    // RefreshBagTabShow then keeps the current tab.
    this.enter(tabs[name])
  }

  onLockBtnClick({ target }: Touch) {
    tip(`Bag.Lock.${target?.parent?.name}`)
  }

  private enter(tab: BagTabType) {
    this.bagContainer.openAnew()
    this.RefreshBagTabShow(tab)
  }

  private onBagChanged(kind: BagDataType) {
    // These names hide the tab constants above, whose numbers differ: BT_HOLY is 3 as a kind but 4
    // as a tab, and BT_GEM is 8 against 5. Comparing a kind with a tab constant would pick the
    // wrong updates.
    const { BT_GOODS, BT_HOLY, BT_GEM } = BagDataType
    if ([BT_GOODS, BT_HOLY, BT_GEM].includes(kind)) this.RefreshBagTabShow()
  }

  private RefreshBagTabShow(tab = this.curBagType) {
    this.curBagType = tab
    const goods = this.bag.GetBagDatasByTab(tab) ?? []
    sortGoods(tab, goods)
    // Set before numItems, since rendering looks up its goods here and takes an index past the end
    // for an empty pocket.
    this.curBagData = goods
    this.bagContainer.numItems = this.pocketsFor(goods.length)
    this.noItem.active = !goods.length
  }

  /** Whole rows, and enough of them to line the bag. */
  private pocketsFor(count: number) {
    // With a height of 900, 6 rows line the bag, so 5 goods get 24 pockets, while 30 goods need 8
    // rows and get 32.
    const rows = Math.ceil(this.bagContainer.node.height / ROW)
    return ACROSS * Math.max(rows, Math.ceil(count / ACROSS))
  }

  // ---- cells

  onBagListRender(node: Node, index: number) {
    const cell = node.getComponent(GoodItem)!
    const isFull = index < this.curBagData.length
    for (const part of [cell.iconNode, cell.qualityNode]) part!.active = isFull
    // Counts the empty pockets from 0 and is negative for full ones. With 5 goods, index 5 gives 0
    // and index 6 gives 1, the lodger's.
    const empty = index - this.curBagData.length
    // Put out at every render, as only fill lights it again; otherwise a glow could outlast the
    // fragments it was for.
    node.getChildByName('glow')!.active = false
    node.getChildByName('eyes')!.active = empty === LODGER
    // The three looks take turns by index. As a row holds four, the pocket below another has a
    // different look: index 0 takes 0 and index 4 takes 1.
    for (const kind of [0, 1, 2]) {
      node.getChildByName(`shut${kind}`)!.active = empty >= 0 && empty !== LODGER && index % 3 === kind
    }
    if (!isFull) return cell.setStyle(0)
    // What is used up leaves its pocket to the next item.
    node.getComponent(Button)!.deed = String(this.curBagData[index].data.cid)
    this.fill(cell, index)
    // Comes after fill, so that ink is the last colour the title is given.
    cell.nameNode!.getChildByName('title')!.getComponent(Label)!.fill = INK
  }

  private fill(cell: GoodItem, index: number) {
    const { cid, num } = this.curBagData[index].data
    const { reddot } = app
    // Leaves early, because setHoly takes the red dot itself and the cid belongs to another table
    // than prop_stencil.
    if (this.curBagType === BT_HOLY) {
      return cell.setHoly(cid, num, reddot.getValue(RedDotConfig.BagHolyCid(cid)) > 0)
    }
    const isNew = reddot.getValue(RedDotConfig.BagLibaoItemCid(cid)) > 0
    let style = NAME | NUM | (isNew ? REDDOT : 0)
    if (this.curBagType === BT_GEM) {
      style |= LEVEL
      cell.setItem(cid, num, BagDataType.BT_GEM)
      cell.Level = tables.gem_stone.get(cid)!.gemLevel
    } else {
      if (this.canCompose(cid)) {
        style |= SYNTHESIS
        cell.node.getChildByName('glow')!.active = true
      }
      cell.setProp(tables.prop_stencil.get(cid)!, num)
    }
    cell.setStyle(style)
  }

  onBagItemSelected(_: Node | null, index: number) {
    this.bagContainer.selectedId = -1
    const goods = this.curBagData[index]
    // Taps on empty pockets end here, as their index lies past the goods.
    if (!goods) return
    const { cid } = goods.data
    if (this.curBagType === BT_HOLY)
      return app.ui.Open('Box', UIID.Holy, false, HolyPageType.PT_WEAR_STARUP, null, cid)
    if (this.curBagType === BT_GEM) return app.ui.Open('Box', UIID.GemInfo, false, cid)
    // Only props get this far; relics and gems have left above, since their cids are looked up in
    // tables of their own. A pack or a box of choice has a mode and opens the use screen. The
    // other types have null: a fragment is composed or described, and the rest just show their
    // information.
    const { type } = tables.prop_stencil.get(cid)!
    const mode = useModes[type]
    if (mode) app.ui.Open('Box', UIID.USE_ITEM, true, mode, goods)
    else if (type !== PropType.FRAGMENT) app.ui.Open('Box', UIID.ITEM_INFO_BOX, false, goods)
    else if (this.canCompose(cid)) app.net.ask(new CS_BAG_USE_ITEM(cid, 1))
    else OpenItemInfoBox(goods)
  }

  /** Enough fragments become their partner. */
  private canCompose(cid: number) {
    // The tab is checked first, so other goods never reach the partner model. Both the glow and
    // the tap ask here, which keeps what is shown and what happens in step.
    return this.curBagType === BT_FRAGMENT && app.datamodel.Get('Partner').IsChipCanSynthesis(cid)
  }
}
