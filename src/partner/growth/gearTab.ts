/*
 * Shows what a partner wears and what it adds, and lets the owner enhance or reset it. The growth
 * screen calls show first, which keeps the partner and whether he is the player's own; the tap
 * handlers work on these two. The rules and requests live in the equipment modules, and onEnhanced
 * tells listeners when enhancing has gone through. Showing the partner again then lets the bonuses
 * count up from the values seen before.
 */
import { app, tables } from '@/core/app'
import { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import { Handlers } from '@/engine/handlers'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import type { AttributeCfgData } from '@/gear/attributes'
import { canEnhance, checkPiece, enhanceAll, isTopLevel, resetGear } from '@/gear/equipment/enhance'
import { openPiece } from '@/gear/equipment/equipData'
import { gearBonuses } from '@/gear/equipment/rules'
import type { HolyComp } from '@/ui/growth/holyComp'
import type { MedicineComp } from '@/ui/growth/medicineComp'
import { RedDotConfig } from '@/ui/redDotConfig'
import { colorButton, SetChildSprite } from '@/ui/utils/content'
import { AttributeIcon } from '@/ui/utils/looks'
import { EquipQualityBkImg } from '@/ui/utils/quality'
import { rollNumber } from '@/ui/utils/rollNumber'
import type { PartnerData } from '../partnerData'
import { isInFormation } from '../rules'
import { GrowthTab } from './growthTab'

/** What a partner wears: four pieces of gear, medicine and a relic. */
export class GearTab extends GrowthTab {
  /** By part; slots have the children "frame", "icon" and "level". */
  pieces: Node[] = []
  medicine!: MedicineComp
  relic!: HolyComp
  /** What the gear adds: cards with the children "icon" and "value". */
  gains: Node[] = []
  buttons!: Node
  enhanceBtn!: Node
  enhanceLabel!: LocalizationLable
  enhanceBadge!: Node
  /** All pieces grew. */
  readonly onEnhanced = new Handlers()
  private partner!: PartnerData
  private isOwn = false
  /**
   * What the cards showed last and for whom, which is the start of the next count.
   */
  private shown?: { id: number; gains: AttributeCfgData[] }

  show(partner: PartnerData, isOwn: boolean) {
    this.partner = partner
    this.isOwn = isOwn
    for (const piece of partner.equi) {
      const { part, icon, quality } = tables.equipment.get(piece.cid)!
      const slot = this.pieces[part - 1]
      SetChildSprite(slot, 'frame', EquipQualityBkImg[quality])
      SetChildSprite(slot, 'icon', icon)
      slot.getChildByPathComponent('level', LocalizationLable)!.SetParams(piece.lv)
      // A piece that fails the check ends the drawing here, so whatever follows keeps its earlier
      // state.
      if (!checkPiece(piece)) return
    }
    this.medicine.SetMedicine(partner, isOwn)
    this.relic.SetHoly(partner, isOwn)
    // The panel has captions of its own under these two slots.
    for (const { label } of [this.medicine, this.relic]) label.node.active = false
    this.showGains()
    const { i = -1 } = partner
    // Badges are kept by slot of the player's own squad. Without the first two conditions,
    // somebody else's partner in slot 2 would show the badge of the player's own slot 2.
    const calls = (badge: string) => isOwn && isInFormation(partner) && app.reddot.getValue(badge) > 0
    this.medicine.reddot.active = calls(RedDotConfig.EquipMedicine(i))
    this.relic.reddot.active = calls(RedDotConfig.EquipHoly(i))
    this.enhanceBadge.active = calls(RedDotConfig.EquipEquip(i))
    colorButton(this.enhanceBtn, canEnhance(partner) ? 'green' : 'grey')
    // The label speaks of the top level only if every piece is there. A grey button under the
    // usual label means that enhancing is not possible for another reason.
    this.enhanceLabel.SetLangId(partner.equi.every(isTopLevel) ? 'pView.MaxLv' : 'Equip.EnhanceAll')
    this.buttons.active = isOwn
  }

  OnEquipClick(slot: Touch) {
    const index = this.pieces.indexOf(slot.target!)
    // The pieces of a partner may come in any order, so the part is looked up: the slot at index 2
    // stands for part 3.
    const piece = this.partner.equi.find(({ cid }) => tables.equipment.get(cid)!.part === index + 1)
    // The last argument is true for a partner who is not the player's own.
    if (piece) openPiece(this.partner, piece, !this.isOwn)
  }

  onEnhanceAll() {
    enhanceAll(this.partner, () => this.onEnhanced.emit())
  }

  onClickEquipReset() {
    resetGear(this.partner)
  }

  /** They count up while the same partner stays. */
  private showGains() {
    const { id } = this.partner
    // For another partner the old values are dropped, or his numbers would seem to grow out of
    // somebody else's.
    const before = this.shown?.id === id ? this.shown.gains : []
    const gains = gearBonuses(this.partner)
    this.shown = { id, gains }
    this.gains.forEach((card, k) => {
      // There must be at least as many bonuses as cards.
      const { attType, attValue } = gains[k]
      SetChildSprite(card, 'icon', AttributeIcon[attType])
      const label = card.getChildByPathComponent('value', LocalizationCurrency)!
      // From 500 to 620 the same partner's number rolls. With nothing from before, it starts at
      // 620 and stands still. Old and new are matched by place, not by kind of bonus.
      const was = before[k]?.attValue ?? attValue
      rollNumber(label.node, was, attValue, value => label.SetAttVal(value, 'Public.attVal1'))
    })
  }
}
