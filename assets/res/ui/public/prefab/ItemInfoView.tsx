/*
 * Layout of the window about one item: its cell and description, then a list of further items,
 * four across. The list and its caption `listDesp` share the parent `goodsNode`, so the view can
 * treat both as one block.
 */
import { Arrange } from '@/engine/widgets/arrange'
import { ItemInfoView } from '@/ui/items/itemInfoView'
import { ItemCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { ColumnWindow } from '@/ui/kit/windows'

export default (
  <ItemInfoView>
    <ColumnWindow w={560}>
      <ItemCell bind="item" size={128} named />
      <LangText bind="desp" w={470} size={25} />
      <Arrange name="goods" bindNode="goodsNode" w={512} direction="column" spacingY={16}>
        <LangText bind="listDesp" w={470} size={25} />
        <ListPanel
          w={512}
          h={350}
          bind="goodsList"
          item={<ItemCell named />}
          across={4}
          spacing={24}
          padding={8}
          centered
        />
      </Arrange>
    </ColumnWindow>
  </ItemInfoView>
)
