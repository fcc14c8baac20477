/*
 * Puts a purchase window, bound as `till`, into its view.
 */
import { PurchaseBox } from '@/ui/purchase/purchaseBox'
import { PurchaseWindow } from '@/ui/purchase/purchaseLayout'

export default (
  <PurchaseBox>
    <PurchaseWindow bind="till" onClose="Back" />
  </PurchaseBox>
)
