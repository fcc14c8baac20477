import type { HandlerName, NodeProps } from '@/engine/layout'
import type { SHOP_TYPE } from '@/shop/messages'
import { GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Counter } from '@/ui/kit/inputs'
import { Amount, LangText } from '@/ui/kit/labels'
import { Panel } from '@/ui/kit/panels'
import { Window } from '@/ui/kit/windows'
import { Till } from './till'

interface PurchaseProps extends NodeProps {
  shop?: SHOP_TYPE
  most?: number
  /** Called when something was bought, and by the close button. */
  onClose: HandlerName
}

/** A window that sells one item. `bind` gives its `Till`. */
export const PurchaseWindow = ({ onClose, ...props }: PurchaseProps) => (
  <Till onBuy={onClose} {...props}>
    <Window title="Public.PurchaseTitle" onClose={onClose} w={600} h={580}>
      <Panel y={116} w={552} h={208}>
        <ItemCell bind="goodsItem" x={-186} size={124} named />
        <LangText name="desp" bind="goodsDesp" align="left" x={-92} w={344} size={23} />
      </Panel>
      <Counter bind="purchaseNum" y={-44} onPick="SetPrice" />
      <Icon bind="priceIcon" x={-46} y={-118} w={50} h={50} />
      <Amount name="price" bind="priceLabel" align="left" x={-12} y={-118} w={220} h={40} size={32} />
      <GreenButton bindNode="btnPurchase" langId="Public.Purchase" y={-202} w={260} h={84} />
    </Window>
  </Till>
)
