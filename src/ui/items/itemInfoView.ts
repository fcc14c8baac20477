/*
 * Opens on some goods or on one entry of a drop and brings both to the same record before
 * painting. Then it takes one of two shapes: a description alone, or for a gift a list of the
 * contents with the description above or beside it in its own label. Things without a description
 * may name their wearers instead. Taps in the list lead on to further cards.
 */
import { ConfigUtil } from '@/config/config'
import { DropKind } from '@/config/dropKind'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import type { Drop } from '@/net/messages'
import { BagDataType, PropType } from '@/player/bag/goods'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { RegClick } from '@/ui/utils/content'
import type { List } from '@/ui/widgets/list'
import { GoodItem } from './goodItem'
import { type GoodsRecord, goodsRecord, type ItemConfig } from './goodsRecord'
import { ITEM_STYLE } from './itemStyle'
import { OpenItemInfoBox } from './openItemInfo'

const { NAME, NUM } = ITEM_STYLE

/** Gifts name the drop that they hold. */
const giftOf = ({ type, value }: ItemConfig) =>
  (type === PropType.PACK || type === PropType.CHOICE) && value ? value : null

/** Who can wear a costume; nobody wears other things. */
function wearersOf({ id }: ItemConfig) {
  // Goes through the whole skin table, so it is asked only for items without a description.
  const looks = tables.pet_skin.getDataList().filter(({ skinBag }) => skinBag === id)
  return looks.map(({ petId }) => String(new LocalizationParams(tables.pet.get(petId)!.name))).join(', ')
}

/** Tells what an item is; of a gift also what it may hold. */
export class ItemInfoView extends UIView {
  item!: GoodItem
  desp!: LocalizationLable
  goodsNode!: Node
  listDesp!: LocalizationLable
  goodsList!: List

  override onOpen(target: GoodsRecord | number, index = 0) {
    const goods = typeof target === 'number' ? goodsOfDrop(target, index) : target
    // An unknown drop or item leaves nothing to tell, so the box closes itself.
    if (!goods) return this.Close()
    const { config, data } = goods
    this.item.setStyle(NAME | NUM)
    this.item.setData({
      name: config.name,
      num: data.num,
      icon: ConfigUtil.get_icon(config),
      quality: config.quality,
    })
    const gift = giftOf(config)
    const wearers = config.intro ? '' : wearersOf(config)
    // For a gift this label stays hidden even if there is a text, because the list has a label of
    // its own.
    this.desp.node.active = !!(config.intro || wearers) && !gift
    this.goodsNode.active = !!gift
    // The text goes to the label that the two lines above left visible.
    if (config.intro) (gift ? this.listDesp : this.desp).SetLangId(config.intro)
    if (wearers) this.desp.SetLangId('Item.costume', wearers)
    if (!gift) return
    // The counts of the contents are shown only where the player chooses; other gifts show names
    // alone.
    const style = tables.drop_c.get(gift)?.rateType === DropKind.CHOICE ? NAME | NUM : NAME
    this.goodsList.fill(GoodItem, ConfigUtil.get_drop_items([gift]), (cell, drop) => {
      cell.setStyle(style)
      // The cell fills its count in any case; the style set before decides whether it can be seen.
      cell.setItem(drop.key, drop.val, drop.typ)
      const name = cell.nameNode?.getComponentInChildren(Label)
      if (name) name.size = 19
      RegClick(cell.node, () => this.open(drop))
    })
    this.goodsList.scrollTo(0, 0.1)
  }

  private open(drop: Drop) {
    const goods = goodsRecord(drop)
    if (!goods) return
    // Anything but a nested gift opens in front, and this box stays open behind it.
    if (drop.typ !== BagDataType.BT_GOODS || !giftOf(goods.config)) return OpenItemInfoBox(goods, 'MsgBox')
    // A gift inside a gift takes this one's place.
    const { groupName } = this
    // The group was read beforehand, so the inner gift opens in the same layer.
    this.Close()
    app.ui.Open(groupName, UIID.ITEM_INFO_BOX, true, goods)
  }
}

function goodsOfDrop(dropId: number, index: number) {
  const drop = tables.drop_c.get(dropId)
  // An unknown drop yields undefined, which the caller treats like an unknown item.
  return drop && goodsRecord({ key: drop.item[index], val: drop.num[index], typ: drop.type[index] })
}
