import { Arrange } from '@/engine/widgets/arrange'
import { UseItemView } from '@/player/bag/useItemView'
import { BlueButton, GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Counter } from '@/ui/kit/inputs'
import { LangText } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { QUIET } from '@/ui/kit/style'
import { ColumnWindow } from '@/ui/kit/windows'

export default (
  <UseItemView>
    <ColumnWindow title="useItem.批量使用" w={620} spacing={20}>
      <Arrange name="useBox" bindNode="useBox" w={560} direction="column" spacingY={16}>
        <ItemCell bind="Item" size={132} named />
        <LangText bind="Tips" w={500} size={24} />
      </Arrange>
      <Arrange name="selectPropBox" bindNode="selectPropBox" w={564} direction="column" spacingY={10}>
        <ListPanel
          w={564}
          h={340}
          bind="GoodsList"
          item={<ItemCell size={100} named />}
          across={4}
          spacing={18}
          padding={14}
          centered
          repeat
          onSelect="onListItemSelect"
        />
        <LangText name="tips" langId="useItem.tips" w={500} size={20} fill={QUIET} />
      </Arrange>
      <Counter bind="count" />
      <node name="buttons" w={560} h={88}>
        <BlueButton name="max" text="MAX" x={-150} w={160} h={84} onClick="onMaxClick" />
        <GreenButton name="use" langId="useItem.Use" x={90} w={280} h={84} size={32} onClick="onUseClick" />
      </node>
    </ColumnWindow>
  </UseItemView>
)
