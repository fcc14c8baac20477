import { Arrange } from '@/engine/widgets/arrange'
import { PreviewRewardView } from '@/ui/items/previewRewardView'
import { ItemCell } from '@/ui/kit/cells'
import { Panel } from '@/ui/kit/panels'
import { Window } from '@/ui/kit/windows'

export default (
  <PreviewRewardView itemPrefab={<ItemCell />}>
    <Window title="Battle.DupReward.Title" bindTitle="titleLable" w={600} h={420}>
      <Panel y={-14} w={552} h={316} />
      <Arrange bindNode="itemRoot" y={124} w={488} ay={1} direction="grid" spacingX={34} spacingY={20} />
    </Window>
  </PreviewRewardView>
)
