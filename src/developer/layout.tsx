/*
 * Lays out the developers' page: one node per demo, all stretched over the same area, with a row
 * of tabs that shows one at a time. `DEMOS` feeds both the tabs and the nodes, so a tab's index is
 * also the index of its node. Texts given to `bind`, `bindNode`, `onRender` and the like name
 * members of the view around them, so they have to change together with those classes.
 */
import { LoadNode } from '@/core/res/loadNode'
import { type ComponentClass, View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Shape } from '@/engine/pictures/shape'
import { TileLayer } from '@/engine/tileLayer'
import { Stretch } from '@/engine/widgets/stretch'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { Tabs } from '@/ui/kit/tabs'
import { Text, Title } from '@/ui/kit/text'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { test as DissolveTest } from './dissolveTest'
import { FigurePicker } from './figurePicker'
import { ListDemo } from './listDemo'
import { SpineViewer } from './spineViewer'
import { TiledMapTest } from './tiledMapTest'
import { test as WeaponTest } from './weaponTest'

class DeveloperPage extends View {
  /**
   * Filled through `bindNode="demos"`, in the order of `DEMOS`; `onChoose` depends on that order.
   */
  demos: Node[] = []

  onChoose(_: unknown, index: number) {
    this.demos.forEach((demo, i) => {
      demo.active = i === index
    })
  }
}

/** Room for the figure above the lists. */
const STAGE = 620
/**
 * Four columns fill the width of 720 with a margin of 14 on both sides: 14 + 4 * 173 = 706.
 */
const COLUMN = 173

/**
 * The child must be called `Label`, since `FigurePicker` writes its text by that name. The 7 taken
 * from the width is the gap between columns.
 */
const Name = () => (
  <Row w={COLUMN - 7} h={46}>
    <Text name="Label" y={3} w={COLUMN - 24} h={34} size={18} />
  </Row>
)

/**
 * Everything but `place` and `text` is handed on to the `List`.
 */
interface ColumnProps {
  place: number
  text: string
  bind: string
  onRender: string
  onSelect?: string
}

/**
 * Column 1 starts at 14 + 173 = 187 and keeps 720 - 187 - 173 = 360 free on its right, which
 * leaves it 173 wide.
 */
const Column = ({ place, text, ...list }: ColumnProps) => {
  const left = 14 + place * COLUMN
  return (
    <node use={<Stretch left={left} right={720 - left - COLUMN} top={STAGE} bottom={14} />}>
      <Top h={36}>
        <Title text={text} size={22} />
      </Top>
      <Fill top={40}>
        <Panel w={1} h={1} use={<Stretch right={7} />} />
        <List fill item={<Name />} spacing={4} entrance={false} {...list} />
      </Fill>
    </node>
  )
}

/**
 * The nesting decides who owns which list: the first column belongs to the picker, the other three
 * to the viewer inside it.
 */
const Figures = () => (
  <FigurePicker use={<Stretch />}>
    <Column place={0} text="Figure" bind="figures" onRender="onFigureRender" onSelect="onFigureSelect" />
    <SpineViewer bind="viewer" use={<Stretch />}>
      <Top top={90} h={STAGE - 100}>
        <Piece piece="podium" y={-196} w={300} h={96} />
        <node bindNode="spineFather" y={-180} scale={2.2} />
      </Top>
      <Column place={1} text="Animation" bind="actionUIList" onRender="onActionListRender" />
      <Column place={2} text="Head" bind="headUIList" onRender="onHeadListRender" />
      <Column place={3} text="Clothes" bind="clothUIList" onRender="onClothListRender" />
    </SpineViewer>
  </FigurePicker>
)

/** A figure with a component that does something to it. */
const Acting = ({ does }: { does: ComponentClass }) => (
  <LoadNode
    scale={2.4}
    y={-200}
    onDone={({ attachNode }) => attachNode!.addComponent(does)}
    Url="model/rosa"
  />
)

const Hint = ({ text }: { text: string }) => (
  <Bottom bottom={60} h={60}>
    <Title text={text} w={640} h={40} />
  </Bottom>
)

/**
 * A `demo` is one element or an array of them, and `text` is the caption of its tab.
 */
const DEMOS = [
  { text: 'Figures', demo: <Figures /> },
  { text: 'Weapons', demo: [<Acting does={WeaponTest} />, <Hint text="Press A or B" />] },
  { text: 'Dissolve', demo: <Acting does={DissolveTest} /> },
  {
    text: 'Tiles',
    demo: (
      <TiledMapTest>
        <TileLayer bind="tiledLayer" x={-144} y={48} tileSet="res/map/tiles" tileWidth={96} tileHeight={96} />
      </TiledMapTest>
    ),
  },
  {
    text: 'List',
    demo: (
      <ListDemo use={<Stretch />}>
        <Fill top={100} bottom={14} side={14}>
          <List fill bind="list" item={<Name />} across={0} onRender="onListGridRender" />
        </Fill>
      </ListDemo>
    ),
  },
]

export const developerPage = (
  <DeveloperPage use={<FullScreen />}>
    <Shape color={0xa2dcc8} use={<Stretch />} />
    {DEMOS.map(({ demo }, i) => (
      <node bindNode="demos" active={i === 0} use={<Stretch />}>
        {demo}
      </node>
    ))}
    <Top top={10} h={62}>
      <Tabs w={692} tabs={DEMOS} onChoose="onChoose" />
    </Top>
  </DeveloperPage>
)
