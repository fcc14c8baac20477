/*
 * Window for using several of an item at once, with a counter for the amount and a list for items
 * that offer a choice. Both the plain item box and the choice box are bound separately, so the
 * view can show or hide either, and the counter and buttons below serve both.
 */
import { Arrange } from '@/engine/widgets/arrange'
import { UseItemView } from '@/player/bag/useItemView'
import { BlueButton, GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Counter } from '@/ui/kit/inputs'
import { LangText } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { ColumnWindow } from '@/ui/kit/windows'

/**
 * The column stacks its children with a spacing of 20, so they carry no y of their own. Four cells
 * need 4 * 100 + 3 * 18 + 2 * 14 = 482 of the list's 564.
 */
export default (
  <UseItemView>
    <ColumnWindow title="useItem.批量使用" host="pip" w={620} spacing={20}>
      <Panel name="useBox" bindNode="useBox" w={564} h={234}>
        <Piece piece="rays" x={-176} w={230} h={230} />
        <ItemCell bind="Item" x={-176} size={144} named />
        <LangText bind="Tips" align="left" x={-66} w={324} size={26} />
      </Panel>
      <Arrange name="selectPropBox" bindNode="selectPropBox" w={564} direction="column" spacingY={10}>
        <ListPanel
          w={564}
          h={410}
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
      <node name="buttons" w={560} h={96}>
        <BlueButton name="max" text="MAX" x={-186} w={150} h={92} onClick="onMaxClick" />
        <GreenButton
          bind="useButton"
          name="use"
          langId="useItem.Use"
          x={81}
          w={360}
          h={92}
          size={38}
          onClick="onUseClick"
        />
      </node>
    </ColumnWindow>
  </UseItemView>
)
