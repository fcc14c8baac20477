/*
 * Draws the medicine and the relic of the chosen partner as two boxes with a common frame. In
 * each, show keeps the partner, hands him to the slot and picks name, bonuses, button look and
 * caption by his state, which fill then puts on screen. A press looks at the state again and
 * either acts itself or leaves the matter to the slot, so show must have run before.
 */
import type { L10n } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { PartnerData } from '@/partner/partnerData'
import { BagDataType } from '@/player/bag/goods'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import type { HolyComp } from '@/ui/growth/holyComp'
import type { MedicineComp } from '@/ui/growth/medicineComp'
import { showEach } from '@/ui/utils/content'
import { tip } from '@/ui/utils/tip'
import { type AttributeCfgData, bonuses } from '../attributes'
import { canStartMedicine, firstMedicine } from '../medicine/rules'
import { CS_HOLY_REMOVE } from '../messages'
import { BUTTONS } from './buttons'

/** What comes with the package besides the gear. */
abstract class ExtraBox extends View {
  boxName!: LocalizationLable
  bonuses: AttributeLine[] = []
  button!: Button
  back!: LoadSpriteAtlas
  caption!: LocalizationLable
  badge!: Node
  /** In place of the bonuses while there is nothing in the package. */
  hint!: LocalizationLable
  protected partner!: PartnerData

  abstract show(partner: PartnerData): void
  abstract press(): void

  /**
   * An empty list of bonuses brings up the hint in their place. The caption id also becomes the
   * button's deed, so the deed changes with the state shown.
   */
  protected fill(
    name: string | L10n | null,
    added: AttributeCfgData[],
    back: keyof typeof BUTTONS,
    caption: string,
  ) {
    this.boxName.SetLangId(name)
    showEach(this.bonuses, added)
    this.hint.node.active = !added.length
    this.back.Url = BUTTONS[back]
    this.caption.SetLangId(caption)
    this.button.deed = caption
  }
}

export class MedicineBox extends ExtraBox {
  slot!: MedicineComp

  show(partner: PartnerData) {
    this.partner = partner
    this.slot.SetMedicine(partner)
    // Comes after SetMedicine; the box shows the name in a line of its own.
    this.slot.label.node.active = false
    const { medicine } = partner
    if (medicine) {
      const { name } = tables.medicine.get(medicine.cid)!
      // The name is found by cid but the bonuses by group, so both must have a row in their
      // tables.
      const { attTypes, attValues, mark } = tables.medicine_attr_group.get(medicine.group)!
      this.fill(name, bonuses(attTypes, attValues, mark), 'go', 'Medicine.OpenLvUp')
    } else if (canStartMedicine(partner)) {
      this.fill('Medicine.Att', [], 'special', 'Medicine.canActivate')
      this.hint.SetLangId('Medicine.hint')
    } else {
      this.fill('Medicine.Att', [], 'grey', 'Medicine.Locking')
      // The locked hint takes the level of the first medicine as its parameter.
      this.hint.SetLangId('Medicine.NoActivated', firstMedicine().level)
    }
  }

  press() {
    const { medicine } = this.partner
    // No nextId means the last medicine: just a tip. With none yet, or with a next one, the slot
    // handles the press.
    if (medicine && !tables.medicine.get(medicine.cid)!.nextId) tip('Medicine.MaxLv')
    else this.slot.press()
  }
}

export class RelicBox extends ExtraBox {
  slot!: HolyComp

  show(partner: PartnerData) {
    this.partner = partner
    this.slot.SetHoly(partner)
    this.slot.label.node.active = false
    const hasRelics = app.datamodel.Get('Bag').GetBagDataByDataType(BagDataType.BT_HOLY).length > 0
    // With nothing worn, the button invites only if the bag holds a relic, and stays quiet
    // otherwise.
    if (!partner.holy) return this.fill('Holy.HolyAddition', [], hasRelics ? 'go' : 'quiet', 'Holy.Wear')
    const { name, attTypes, attValues, attValueTypes } = tables.holy.get(partner.holy)!
    const added = bonuses(attTypes, attValues, attValueTypes)
    if (this.canGainStar) this.fill(name, added, 'special', 'Holy.GoStarUp')
    else this.fill(name, added, 'quiet', 'Holy.TakeOff')
  }

  press() {
    const { id, holy } = this.partner
    // Takes the relic off only when one is worn that can't gain a star, the same case in which
    // show writes Holy.TakeOff. Nothing is redrawn here; EquipmentView refreshes on HolyRemove.
    if (holy && !this.canGainStar) app.net.ask(new CS_HOLY_REMOVE(id))
    else this.slot.press()
  }

  private get canGainStar() {
    return app.datamodel.Get('Partner').IsPartnerHolyCanStarUp(this.partner)
  }
}
