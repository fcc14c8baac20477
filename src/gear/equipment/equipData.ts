import { app } from '@/core/app'
import type { Equip, PartnerData } from '@/partner/partnerData'
import { UIID } from '@/ui/uiid'

/** Which piece the box shows. */
export class EquipData {
  constructor(
    /** Who wears it. */
    public Partner: PartnerData,
    public Equip: Equip,
    /** Without the button that makes it better. */
    public onlyView: boolean,
  ) {}
}

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.EQUIP_INFO_BOX]: [piece: EquipData]
  }
}

export const openPiece = (partner: PartnerData, piece: Equip, onlyView: boolean) =>
  app.ui.Open('FloatBox', UIID.EQUIP_INFO_BOX, false, new EquipData(partner, piece, onlyView))
