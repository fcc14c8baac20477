import { app } from '@/core/app'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'

/** The hub of the Halloween event. */
export class HalloweenView extends UIView {
  onAddGold() {
    app.ui.Open('Box', UIID.ChargeMoneyView, true)
  }
}
