/*
 * Presents the one pack that belongs to an activity group. Opening the page starts the clock,
 * finds the pack through the group's oaid and draws its contents once. The price and the button
 * are drawn separately, since they alone change with each purchase update. Contents come from the
 * pack's drop: its first entry is the clothes, which lead to the figure and its attributes, and
 * the others fill the smaller cells.
 */
import { isSoldOut, type Pack } from '@/activity/rules'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Button } from '@/engine/widgets/button'
import * as RECHARGE from '@/shop/pay/recharge'
import { showFigure } from '@/ui/figures/showFigure'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { UIID } from '@/ui/uiid'
import { RegClick } from '@/ui/utils/content'
import { welfareEvent } from '@/welfare/welfareEvents'
import type { GroupClock } from './groupClock'
import { buyPack } from './offers'

/** A pack whose best part is a partner's new look. */
export class ActivitySkinGiftComp extends View {
  groupID = 0
  /** Who wears it. */
  figure!: LoadNode
  skinItem!: GoodItem
  OtherItems: GoodItem[] = []
  attNode: AttributeLine[] = []
  clock!: GroupClock
  purchaseBtn!: Button
  price!: LocalizationLable
  /**
   * Stays undefined if no row matches. Then nothing is drawn and purchase does nothing.
   */
  private pack?: Pack

  override onEnable() {
    app.datamodel.Get('WelFare').on(welfareEvent.BUY_UPDATE, this.showPrice, this)
    this.clock.ended = () => app.ui.Close('Box')
    this.clock.group = this.groupID
    const oaid = app.datamodel.Get('Activity').getGroupByOaid(this.groupID)
    this.pack = tables.activity_buy.getDataList().find(({ orderID }) => orderID === oaid)
    if (!this.pack) return
    this.showContents(this.pack)
    this.showPrice()
  }

  override onDisable() {
    app.datamodel.targetOff(this)
  }

  purchase() {
    if (this.pack) buyPack(this.pack)
  }

  private showContents({ dropId }: Pack) {
    const { item } = tables.drop_c.get(dropId)!
    this.skinItem.setStyle(ITEM_STYLE.NAME)
    this.skinItem.setDropID(dropId, 0)
    // By convention the first entry of the drop is the set of clothes. If it isn't in this table,
    // there is no preview to open, no figure and no attribute line.
    const set = tables.pet_skin_bag.get(item[0])
    if (set) RegClick(this.skinItem.node, () => app.ui.Open('FloatBox', UIID.HandBookSkinView, false, set))
    this.OtherItems.forEach((cell, i) => {
      // Cell i shows entry i + 1, as entry 0 has its own place. A drop of three entries fills
      // cells 0 and 1 and hides the others.
      cell.node.active = i + 1 < item.length
      if (!cell.node.active) return
      cell.setStyle(ITEM_STYLE.NUM)
      cell.setDropID(dropId, i + 1)
      cell.setClick(dropId, 'FloatBox', i + 1)
    })
    // A missing set and a shopShow of 0 both lead to no skin.
    const skin = set?.shopShow ? tables.pet_skin.get(set.shopShow) : undefined
    if (skin) showFigure(this.figure, skin)
    this.attNode.forEach((line, i) => {
      // The three attribute arrays are read at the same index, and attTypes decides how many lines
      // show. Lines beyond its end are hidden, and all of them if there is no skin.
      line.node.active = !!skin && i < skin.attTypes.length
      if (!line.node.active) return
      const { attTypes, attValues, attValueTypes } = skin!
      line.show({ attType: attTypes[i], attValue: attValues[i], attValueType: attValueTypes[i] })
    })
  }

  private showPrice() {
    const { pack } = this
    if (!pack) return
    // Sold out is judged by how often this pack was bought.
    const isSold = isSoldOut(pack, app.datamodel.Get('WelFare').GetDailyGiftData(pack.id).num)
    // The skin shop has the same clothes.
    const [set] = tables.drop_c.get(pack.dropId)!.item
    const isOwned = app.datamodel.Get('Partner').ownsClothes(set)
    this.purchaseBtn.gray = isSold || isOwned
    this.purchaseBtn.interactable = !isSold && !isOwned
    // If the pack is sold out and the clothes are owned as well, the text says purchased. Owned
    // appears only for clothes that came some other way while the pack is still on sale.
    if (isSold) this.price.SetLangId('Welfare.Purchased')
    else if (isOwned) this.price.SetLangId('Public.Owned')
    else this.price.SetLangId('Vip.ChargePrice', RECHARGE.priceOf(pack.rechargeCid))
  }
}
