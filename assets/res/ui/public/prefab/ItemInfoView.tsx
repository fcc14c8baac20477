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
      <node name="goods" bind="goodsNode" w={512} h={390}>
        <LangText name="listDesp" bind="listDesp" y={156} w={480} size={23} />
        <Panel y={-40} w={512} h={310}>
          <List
            bind="goodsList"
            w={500}
            h={290}
            item={<ItemCell named />}
            across={4}
            spacing={22}
            padding={8}
            centered
            onRender="onGoodsListRender"
          />
        </Panel>
      </node>
    </ColumnWindow>
  </ItemInfoView>
)
