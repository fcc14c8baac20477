import { Arrange } from '@/engine/widgets/arrange'
import { ItemInfoView } from '@/ui/items/itemInfoView'
import { ItemCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Panel } from '@/ui/kit/panels'
import { ColumnWindow } from '@/ui/kit/windows'

export default (
  <ItemInfoView>
    <ColumnWindow w={560}>
      <ItemCell bind="item" size={128} named />
      <LangText name="desp" bind="desp" w={470} size={25} />
      <Arrange name="goods" bindNode="goodsNode" w={512} direction="column" spacingY={16}>
        <LangText name="listDesp" bind="listDesp" w={470} size={25} />
        <Panel w={512} h={350}>
          <List
            bind="goodsList"
            w={500}
            h={334}
            item={<ItemCell named />}
            across={4}
            spacing={24}
            padding={8}
            centered
            onRender="onGoodsListRender"
          />
        </Panel>
      </Arrange>
    </ColumnWindow>
  </ItemInfoView>
)
