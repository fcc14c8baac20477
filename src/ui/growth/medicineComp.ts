/*
 * Shows one partner's medicine, or what could be started in its place, and reacts to a tap by the
 * same distinction. `SetMedicine` stores the partner that `press` later reads, so it has to come
 * first. Nothing is redrawn here after the server's answer: the owner of this view must call
 * `SetMedicine` again.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { canStartMedicine, firstMedicine } from '@/gear/medicine/rules'
import { CS_MedicineActivation } from '@/gear/messages'
import type { PartnerData } from '@/partner/partnerData'
import { UIID } from '@/ui/uiid'
import { ItemQualityBKImg } from '@/ui/utils/quality'
import { tip } from '@/ui/utils/tip'

/** The medicine of a partner. A tap starts it or opens its screen. */
export class MedicineComp extends View {
  quality!: LoadSpriteAtlas
  icon!: LoadSpriteAtlas
  level!: LocalizationLable
  label!: LocalizationLable
  reddot!: Node
  private partner!: PartnerData
  private isOwn = true

  SetMedicine(partner: PartnerData, isOwn = true) {
    this.partner = partner
    this.isOwn = isOwn
    const { medicine } = partner
    // Without a medicine the first one lends its row, so the frame already has its quality.
    const row = medicine ? tables.medicine.get(medicine.cid)! : firstMedicine().row
    this.quality.Url = ItemQualityBKImg[row.quality]
    this.icon.Url = medicine ? row.icon : 'atlas-City:g_datubiao002'
    this.level.node.active = !!medicine
    this.level.SetParams(row.level)
    // The label doubles as the invitation to start, and is hidden while the partner doesn't
    // qualify.
    this.label.node.active = !!medicine || canStartMedicine(partner)
    this.label.SetLangId(medicine ? row.name : 'Medicine.canActivate')
  }

  press() {
    const { partner, isOwn } = this
    const { id, medicine } = partner
    // Somebody else's medicine can be viewed but never started from here.
    if (!isOwn) {
      if (medicine) app.ui.Open('FloatBox', UIID.MEDICINE_INFO_BOX, false, medicine)
    } else if (medicine) app.ui.Open('FloatBox', UIID.MEDICINE_BOX, false, partner)
    else if (canStartMedicine(partner)) app.net.ask(new CS_MedicineActivation(id))
    else tip('Medicine.NoActivated', firstMedicine().level)
  }
}
