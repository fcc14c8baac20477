/*
 * Lays out the tab for looks: a horizontal list of cells, two lines for bonuses and the button to
 * wear. It holds no logic; SkinTab fills it, reaching nodes by the names and bindings given here,
 * so both have to be changed together.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { GreenButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Card, Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { SkinTab } from './skinTab'

/**
 * SkinTab.showCell finds these children by name, the figure by the path "figure/Role". Renaming or
 * nesting one breaks the cell.
 */
const Skin = () => (
  <node name="skin" w={156} h={206}>
    <Icon name="quality" sizeMode="fill" w={150} h={200} />
    <node name="figure" y={-58} scale={1.1}>
      <LoadNode name="Role" />
    </node>
    <LangTitle name="name" y={-80} w={134} h={30} size={20} />
    <Piece piece="check" name="weared" x={50} y={74} w={46} h={40} />
    <Piece piece="lock" name="lock" x={52} y={70} w={38} h={44} />
    <Piece piece="cell-on" name="selected" w={162} h={210} active={false} />
  </node>
)

/**
 * Used twice with the same binding, which is why SkinTab holds `skinAtts` as an array.
 */
const Bonus = (props: NodeProps) => (
  <Card bindNode="skinAtts" w={300} h={58} {...props}>
    <Icon name="attIcon" x={-118} y={2} w={40} h={40} />
    <LangText name="attName" align="left" x={-88} y={2} w={120} h={30} size={21} />
    <Amount name="attVal" align="right" x={132} y={2} w={96} h={34} size={26} fill="#8df06a" />
  </Card>
)

/**
 * The two strings name the handlers for a look that is chosen and for one that was put on.
 */
export const SkinPanel = (props: NodeProps & { onPreview: string; onWear: string }) => (
  <SkinTab name="SkinNode" {...props}>
    <Panel y={95} w={640} h={230} />
    <List
      bind="skinList"
      y={95}
      w={626}
      h={218}
      item={<Skin />}
      horizontal
      centered
      onSelect="onSkinListItemSelected"
    />
    <Bonus x={-160} y={-60} />
    <Bonus x={160} y={-60} />
    <GreenButton
      name="wear"
      bindNode="wearBtn"
      langId="pView.SkinWear"
      y={-160}
      w={380}
      h={104}
      size={38}
      onClick="onSkinWearBtnClicked"
    />
  </SkinTab>
)
