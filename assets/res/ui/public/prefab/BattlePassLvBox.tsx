/*
 * Sells battle pass levels: the counter picks how many, the list shows the rewards and the button
 * carries the price.
 */
import { GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Counter } from '@/ui/kit/inputs'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { Picture } from '@/ui/kit/pictures'
import { Window } from '@/ui/kit/windows'
import { PurchaseWarOrderLvView } from '@/ui/passes/purchaseWarOrderLvView'

/**
 * Each pick calls `SetPrice`, so the price can follow the amount; buying happens through
 * `purchase` alone. The price text starts from an empty entry and depends on the view to fill it.
 */
export default (
  <PurchaseWarOrderLvView>
    <Window title="Welfare.BuyLevels" h={700} onClose="Back">
      <LangText bind="purchaseInfo" langId="Welfare.NewLevel" y={270} w={560} h={40} size={26} />
      <ListPanel
        bind="rewardItemList"
        y={90}
        w={600}
        h={290}
        item={<ItemCell />}
        across={5}
        spacing={14}
        padding={12}
        centered
      />
      <Counter bind="purchaseNum" y={-110} onPick="SetPrice" />
      <GreenButton bind="btnPurchase" y={-238} w={300} h={100} onClick="purchase">
        <Picture icon="atlas-Icons:gold" x={-60} y={5} w={52} h={52} />
        <LangTitle bind="priceLabel" langId="empty" x={30} y={5} w={130} h={44} size={34} />
      </GreenButton>
    </Window>
  </PurchaseWarOrderLvView>
)
