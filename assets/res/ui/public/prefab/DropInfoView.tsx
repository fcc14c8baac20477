import { DropInfoView } from '@/ui/items/dropInfoView'
import { ItemCell } from '@/ui/kit/cells'
import { List } from '@/ui/kit/lists'
import { Panel } from '@/ui/kit/panels'
import { Window } from '@/ui/kit/windows'

export default (
  <DropInfoView>
    <Window title="Dropinfoview.奖励详情" w={600} h={450}>
      <Panel y={-14} w={552} h={348}>
        <List
          bind="itemList"
          w={540}
          h={330}
          item={<ItemCell named />}
          across={4}
          spacing={26}
          padding={10}
          centered
          onRender="onItemListRender"
        />
      </Panel>
    </Window>
  </DropInfoView>
)
