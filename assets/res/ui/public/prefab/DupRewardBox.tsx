/*
 * Layout of a window for a set of items: `PreviewRewardView` takes an `ItemCell` as its
 * `itemPrefab`, while the grid bound as `itemRoot` starts out empty inside a scrolling panel.
 */
import { Arrange } from '@/engine/widgets/arrange'
import { PreviewRewardView } from '@/ui/items/previewRewardView'
import { ItemCell } from '@/ui/kit/cells'
import { ScrollPanel } from '@/ui/kit/lists'
import { ColumnWindow } from '@/ui/kit/windows'

export default (
  <PreviewRewardView itemPrefab={<ItemCell />}>
    <ColumnWindow title="Battle.DupReward.Title" bindTitle="titleLable">
      <ScrollPanel h={600} padding={14}>
        <Arrange bindNode="itemRoot" w={486} direction="grid" spacingX={34} spacingY={20} />
      </ScrollPanel>
    </ColumnWindow>
  </PreviewRewardView>
)
