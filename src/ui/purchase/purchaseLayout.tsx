/*
 * Lays out a window inside a `Till`, which holds the logic; the `bind` names tie the widgets to
 * its fields. A picked count goes to its `SetPrice`, which fills in price, icon and button again.
 * Both links are plain strings, so renaming a field or that method in `Till` means changing them
 * here too.
 */
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Arrange } from '@/engine/widgets/arrange'
import type { SHOP_TYPE } from '@/shop/messages'
import { GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Counter } from '@/ui/kit/inputs'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Window } from '@/ui/kit/windows'
import { Till } from './till'

interface PurchaseProps extends NodeProps {
  /**
   * The shop in which the offer is looked up and which the order names. Left out, the `Till` keeps
   * ST_COMMON.
   */
  shop?: SHOP_TYPE
  /**
   * Replaces the limit worked out from the balance. With 5, five can be picked even if the money
   * pays for three; the buy button then answers with a tip.
   */
  most?: number
  /** Called when something was bought, and by the close button. */
  onClose: HandlerName
}

/** A window that sells one item. `bind` gives its `Till`. */
export const PurchaseWindow = ({ onClose, ...props }: PurchaseProps) => (
  <Till onBuy={onClose} {...props}>
    <Window title="Public.PurchaseTitle" host="tilly" onClose={onClose} w={600} h={584}>
      <Panel y={112} w={552} h={234}>
        <Piece piece="rays" x={-170} w={230} h={230} />
        <ItemCell bind="goodsItem" x={-170} size={144} named />
        <LangText name="desp" bind="goodsDesp" align="left" x={-62} w={316} size={26} />
      </Panel>
      <Counter bind="purchaseNum" y={-56} onPick="SetPrice" />
      <GreenButton bind="btnPurchase" w={420} h={124} y={-190}>
        <LangTitle langId="Public.Purchase" y={28} w={300} h={48} size={36} />
        <Piece piece="capsule" y={-20} w={220} h={48}>
          <Arrange w={210} h={48} fit={false} centered spacingX={6}>
            <Icon bind="priceIcon" w={48} h={48} />
            <Amount name="price" bind="priceLabel" size={30} />
          </Arrange>
        </Piece>
      </GreenButton>
    </Window>
  </Till>
)
