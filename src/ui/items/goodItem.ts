/*
 * Paints one item cell from whatever the caller has: ready values, an item id, a table row, a drop
 * entry or a relic. The ways in narrow down to a few field setters, which look up child nodes by
 * name and do nothing where the layout lacks them. Style and content are separate: a setter fills
 * a part but doesn't show it, so callers choose the style as well. Cells can be filled again, and
 * some setters keep the old content when given nothing.
 */
import { ConfigUtil } from '@/config/config'
import type { L10n, TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { Sprite } from '@/engine/pictures/sprite'
import { Toggle } from '@/engine/widgets/toggle'
import type { Drop } from '@/net/messages'
import { BagDataType, type GoodsData } from '@/player/bag/goods'
import type { GroupName } from '@/ui/groups'
import { RegClick, SetSprite } from '@/ui/utils/content'
import {
  EquipQualityColor,
  ItemQualityBKImg,
  PartnerQualityColor,
  PartnerQualityImgURL,
  QualityFragImgURL,
} from '@/ui/utils/quality'
import { SetStarText } from '@/ui/utils/stars'
import { type GoodsRecord, goodsRecord, type ItemConfig, isFragment, itemConfig } from './goodsRecord'
import { ITEM_STYLE } from './itemStyle'
import { OpenItemInfoBox } from './openItemInfo'

/** What `setData` shows. */
interface ItemShow {
  icon: string
  quality: number
  name?: L10n | null
  num?: number
  level?: number
  star?: number
  bPartner?: boolean
  /** A fragment of a partner. */
  isChip?: boolean
  /** Multiplier on the badge. */
  times?: number | string
  cid?: number
}

/** Children that a style shows or hides. */
const STYLED: [ITEM_STYLE, string][] = [
  [ITEM_STYLE.TOGGLE, 'ToggleBtn'],
  [ITEM_STYLE.NAME, 'name'],
  [ITEM_STYLE.NUM, 'num'],
  [ITEM_STYLE.TIMES, 'times'],
  [ITEM_STYLE.SYNTHESIS, 'synthesis'],
  [ITEM_STYLE.REDDOT, 'reddot'],
  [ITEM_STYLE.LEVEL, 'level'],
  [ITEM_STYLE.STAR, 'star'],
]

/** The square that shows one item, reward or cost. A layout may lack any of its parts. */
export class GoodItem extends Component {
  private parts = new Map<string, Node | null>()

  get toggleNode() {
    return this.part('ToggleBtn')
  }

  get nameNode() {
    return this.part('name')
  }

  get numNode() {
    return this.part('num')
  }

  get iconNode() {
    return this.part('icon')
  }

  get qualityNode() {
    return this.part('quality')
  }

  get timesNode() {
    return this.part('times')
  }

  get synthesisNode() {
    return this.part('synthesis')
  }

  get redDotNode() {
    return this.part('reddot')
  }

  get levelNode() {
    return this.part('level')
  }

  get starNode() {
    return this.part('star')
  }

  get selectedNode() {
    return this.part('selected')
  }

  /** Looked up once: lists fill cells by the hundred. */
  private part(name: string) {
    // Null is a remembered answer too, meaning that the layout lacks the part; undefined means
    // that nobody has asked yet. Children added or renamed after the first lookup go unnoticed.
    const known = this.parts.get(name)
    if (known !== undefined) return known
    const node = this.node.getChildByName(name)
    this.parts.set(name, node)
    return node
  }

  // ---- style and state

  setStyle(style: number) {
    for (const [flag, name] of STYLED) {
      const node = this.part(name)
      // NAME | NUM is 12: 12 & 8 gives 8 and shows the count, 12 & 128 gives 0 and hides the
      // level. Each call decides on all the styled parts, so flags of an earlier call don't
      // linger.
      if (node) node.active = (style & flag) !== 0
    }
  }

  setGray(gray: boolean) {
    for (const node of [this.iconNode, this.qualityNode]) {
      const sprite = node?.getComponent(Sprite)
      if (sprite) sprite.gray = gray
    }
  }

  setCheck(on: boolean) {
    const toggle = this.toggleNode?.getComponent(Toggle)
    if (toggle) toggle.isChecked = on
  }

  getCheck() {
    // A cell without a toggle counts as not checked.
    return !!this.toggleNode?.getComponent(Toggle)?.isChecked
  }

  // ---- single fields

  set ItemName(name: L10n | null) {
    this.nameNode?.getChildByName('title')?.getComponent(LocalizationLable)?.Setl10Text(name)
  }

  set ItemNum(count: number) {
    this.numNode?.getComponent(LocalizationCurrency)?.SetGoodNumber(count)
  }

  set ItemIcon(reference: string) {
    // An empty reference leaves the picture that is already there.
    if (reference) SetSprite(this.iconNode, reference)
  }

  set ItemTimes(times: number | string) {
    this.timesNode?.getChildByName('label')?.getComponent(LocalizationLable)?.SetParams(times)
  }

  set Star(stars: number) {
    SetStarText(this.starNode, stars)
  }

  set Level(level: number) {
    this.levelNode?.getComponent(LocalizationLable)?.SetParams(level)
  }

  /**
   * Picks frame and name colour by the same quality, so the two stay in step.
   */
  ItemQuality(quality: number, isFragment = false) {
    this.dress((isFragment ? QualityFragImgURL : ItemQualityBKImg)[quality], EquipQualityColor[quality])
  }

  PartnerQuality(quality: number, isFragment = false) {
    // Fragments of partners wear the fragment frame and the equipment colours, not those of whole
    // partners.
    if (isFragment) this.ItemQuality(quality, true)
    else this.dress(PartnerQualityImgURL[quality], PartnerQualityColor[quality])
  }

  private dress(frame: string | undefined, color: string | undefined) {
    // A quality without an entry in the tables leaves frame or colour as it was.
    if (frame) SetSprite(this.qualityNode, frame)
    const label = this.nameNode?.getChildByName('title')?.getComponent(Label)
    if (label && color) label.fill = color
  }

  // ---- whole things

  /** One entry of a reward with its count. A tap tells about it. */
  show(drop: Drop) {
    // The style comes first because the call below only fills the parts; it wouldn't hide a name
    // left visible by earlier use.
    this.setStyle(ITEM_STYLE.NUM)
    this.SetDropItems([drop], 0)
  }

  setData({ name, num, level, star, icon, quality, bPartner, isChip, times }: ItemShow) {
    // Fields that are left out keep what the cell showed before. Count, level and star are
    // compared with undefined, so 0 is written, while a `times` of 0 is skipped.
    if (name) this.ItemName = name
    if (num !== undefined) this.ItemNum = num
    if (level !== undefined) this.Level = level
    if (star !== undefined) this.Star = star
    this.ItemIcon = icon
    if (bPartner) this.PartnerQuality(quality, isChip)
    else this.ItemQuality(quality, isChip)
    if (times) this.ItemTimes = times
  }

  setItem(cid: number, count: number, kind: BagDataType) {
    const item = itemConfig(cid)
    // An id without a row leaves the whole cell untouched.
    if (item) this.showItem(item, count, kind)
  }

  setProp(prop: TableRecord<'prop_stencil'>, count: number) {
    this.showItem(prop, count, BagDataType.BT_GOODS)
  }

  setPartner(pet: TableRecord<'pet'>, count: number) {
    this.ItemName = pet.name
    this.ItemNum = count
    // The portrait is two steps away: the partner's first skin names a model, and the model's row
    // names the icon.
    const model = tables.pet_skin.get(pet.initSkin)?.model
    const icon = model === undefined ? undefined : tables.model_stencil.get(model)?.icon
    // Name and count are already written at this point; icon and frame stay as they were.
    if (!icon) return logger.error('找不到模型ID: ', model)
    this.ItemIcon = icon
    this.PartnerQuality(pet.quality)
  }

  /** One entry of a drop. */
  setDropID(dropId: number, index = 0, count?: number) {
    const drop = tables.drop_c.get(dropId)
    if (!drop) return logger.error('drop_c can not find cid: ', dropId)
    // Item, count and type are parallel lists, so one index must serve all three. A given count of
    // 0 wins over the table, as only a missing one falls back.
    this.setItem(drop.item[index], count ?? drop.num[index], drop.type[index])
  }

  SetDropItems(drops: Drop[], index: number, clickable = true, group: GroupName = 'FloatBox') {
    // An index past the end isn't caught here: the entry itself has to exist, though its item may
    // be unknown.
    const goods = goodsRecord(drops[index])
    if (goods) this.SetGoodInfo(goods, clickable, group)
  }

  SetGoodInfo(goods: GoodsRecord, clickable = true, group: GroupName = 'FloatBox') {
    const { config, data } = goods
    this.showItem(config, data.num, data.typ)
    if (clickable) this.setClick(goods, group)
  }

  /** A relic. */
  setHoly(cid: number, count = 0, hasRedDot = false) {
    const relic = tables.holy.get(cid)
    if (!relic) return
    const { NAME, STAR, NUM, REDDOT } = ITEM_STYLE
    // With a count of 3 and no red dot this is 4 | 256 | 8 = 268; with a count of 0 the NUM flag
    // falls away and 260 remains.
    this.setStyle(NAME | STAR | (count && NUM) | (hasRedDot ? REDDOT : 0))
    this.ItemName = relic.name
    this.ItemIcon = relic.icon
    this.ItemQuality(relic.quality)
    this.Star = relic.star
    this.ItemNum = count
  }

  /** A tap tells about the item: goods, or one entry of a drop. */
  setClick(target: GoodsRecord<GoodsData> | number, group: GroupName = 'FloatBox', index = 0) {
    // The card is resolved at the time of the tap, so its layer depends on what is open then.
    RegClick(this.node, () => OpenItemInfoBox(target, group, index))
  }

  private showItem(item: ItemConfig, count: number, kind: BagDataType) {
    this.ItemName = item.name
    this.ItemNum = count
    this.ItemIcon = ConfigUtil.get_icon(item)
    // The kind decides before the row does: fragments are looked for only among things that aren't
    // whole partners.
    if (kind === BagDataType.BT_PET) this.PartnerQuality(item.quality)
    else this.ItemQuality(item.quality, isFragment(item, kind))
  }
}
