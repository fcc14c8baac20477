/*
 * Lists the details of a reward as named item cells, four across and centred, with `itemList` as
 * the only bound part.
 */
import { DropInfoView } from '@/ui/items/dropInfoView'
import { ItemCell } from '@/ui/kit/cells'
import { ListPanel } from '@/ui/kit/lists'
import { Window } from '@/ui/kit/windows'

export default (
  <DropInfoView>
    <Window title="Dropinfoview.奖励详情" w={600} h={450}>
      <ListPanel
        y={-14}
        w={552}
        h={348}
        bind="itemList"
        item={<ItemCell named />}
        across={4}
        spacing={26}
        padding={10}
        centered
      />
    </Window>
  </DropInfoView>
)
