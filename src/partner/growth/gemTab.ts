/*
 * Fills four sockets with a partner's gems and shows, for the chosen socket, the gem's bonuses and
 * the buttons that act on it. `show` stores the partner and settles the choice before it draws,
 * because the drawing helpers and tap handlers read both from the fields. Gems are looked up by
 * colour at each use and not kept, so a redraw follows what the partner wears now. Changing or
 * composing a gem is left to floating boxes, which are just opened from here.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { Toggle, type ToggleGroup } from '@/engine/widgets/toggle'
import { bonuses } from '@/gear/attributes'
import { GetGemByPartner } from '@/gear/gems/choice'
import { BagDataType } from '@/player/bag/goods'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { showEach } from '@/ui/utils/content'
import { AttributeViewMode } from '../info/attributeViewMode'
import { GemType, type PartnerData } from '../partnerData'
import { isInFormation } from '../rules'
import { GrowthTab } from './growthTab'

const { GT_RED, GT_YELLOW, GT_BLUE, GT_GREEN } = GemType
/** Colours by socket. */
const SOCKETS = [GT_RED, GT_YELLOW, GT_BLUE, GT_GREEN]

/** The four gems of a partner. */
export class GemTab extends GrowthTab {
  gemsTC!: ToggleGroup
  noGemEquiped!: LocalizationLable
  /** What the chosen gem adds. */
  gemAtts: AttributeLine[] = []
  gemEquip!: Node
  reddotReplace!: Node
  gemOneKeyCompose!: Node
  reddotOneKey!: Node
  private partner!: PartnerData
  private isOwn = false
  /**
   * Index into `SOCKETS`, or -1 when no socket holds a gem.
   */
  private gemSelectIdx = -1

  show(partner: PartnerData, isOwn: boolean) {
    const isSame = partner.id === this.partner?.id
    this.partner = partner
    this.isOwn = isOwn
    // The choice survives a refresh of the same partner as long as its socket still holds a gem.
    // With yellow and blue filled and blue chosen, it stays 2; once the blue gem is gone, the
    // search gives 1.
    if (!isSame || !this.gemOf(SOCKETS[this.gemSelectIdx])) {
      this.gemSelectIdx = SOCKETS.findIndex(color => this.gemOf(color))
    }
    this.gemsTC.node.children.forEach((socket, i) => {
      // Set silently: a notification could run the tap handler, which takes a repeated index for a
      // second tap and opens the gem's box.
      socket.getComponent(Toggle)!.setIsCheckedWithoutNotify(i === this.gemSelectIdx)
      this.fillSocket(socket, SOCKETS[i])
    })
    this.noGemEquiped.SetLangId(isOwn ? 'pGrow.gem.tips' : 'pGrow.gem.none')
    this.SetGemButton()
  }

  /** A second tap on a gem tells about it; an empty socket asks for one. */
  OnGemToggleChecked(_: unknown, index: number) {
    // Compared before the index is overwritten; afterwards the two would be equal at each tap.
    const isAgain = index === this.gemSelectIdx
    const gem = this.gemOf(SOCKETS[index])
    this.gemSelectIdx = index
    this.SetGemButton()
    if (gem && isAgain) app.ui.Open('FloatBox', UIID.GemInfo, false, gem.cid)
    else if (!gem && this.isOwn) this.onReplace()
  }

  OnGemAttViewClicked() {
    app.ui.Open('FloatBox', UIID.GemAttView, false, this.partner, AttributeViewMode.AT_GEM)
  }

  onReplace() {
    app.ui.Open('FloatBox', UIID.GemBag, false, this.partner, SOCKETS[this.gemSelectIdx])
  }

  onCompose() {
    const gem = this.gemOf(SOCKETS[this.gemSelectIdx])
    if (gem) app.ui.Open('FloatBox', UIID.GemLvUp, false, this.partner.id, gem)
  }

  private gemOf(color: GemType) {
    return GetGemByPartner(this.partner, color)
  }

  private fillSocket(socket: Node, color: GemType) {
    const gem = this.gemOf(color)
    const cell = socket.getChildByPathComponent('GoodsItem', GoodItem)!
    cell.node.active = !!gem
    const empty = socket.getChildByName('empty')!
    empty.active = !gem
    empty.getChildByName('plus')!.active = this.isOwn
    if (gem) {
      cell.setStyle(ITEM_STYLE.LEVEL)
      cell.setItem(gem.cid, 1, BagDataType.BT_GEM)
      cell.Level = tables.gem_stone.get(gem.cid)!.gemLevel
    }
    const { GemSlot, GemSlotLvUp, GemSlotReplace } = RedDotConfig
    const badges = [GemSlot, GemSlotLvUp, GemSlotReplace]
    // One badge sums up three counters and lights when at least one is above zero. The two buttons
    // below ask for one counter each.
    socket.getChildByName('reddot')!.active = badges.some(badge => this.counts(badge, color))
  }

  private SetGemButton() {
    const color = SOCKETS[this.gemSelectIdx]
    const gem = this.gemOf(color)
    // Without a gem the row is falsy too, which clears the bonus lines and hides both buttons.
    const row = gem && tables.gem_stone.get(gem.cid)
    showEach(this.gemAtts, row ? bonuses(row.attTypes, row.attValues, row.attValueTypes) : [])
    this.noGemEquiped.node.active = !gem
    this.gemEquip.active = this.isOwn && !!row
    // A gem without a `nextCid` has nothing to be composed into, so the button goes although the
    // gem is there.
    this.gemOneKeyCompose.active = this.isOwn && !!row?.nextCid
    this.reddotReplace.active = this.counts(RedDotConfig.GemSlotReplace, color)
    this.reddotOneKey.active = this.counts(RedDotConfig.GemSlotLvUp, color)
  }

  private counts(badge: (slot: number, color: number) => string, color: GemType) {
    const { partner } = this
    // The formation check has to come before the key is built, since the `!` on `partner.i` relies
    // on it.
    return this.isOwn && isInFormation(partner) && app.reddot.getValue(badge(partner.i!, color)) > 0
  }
}
