/*
 * Lays out a page from top to bottom: the squad on its places, the race tabs, and a sheet with the
 * roster. The `bind` names fill the fields of `LineUp`, and the handlers are named as strings, so
 * renaming a field or method there means changing it here too. `slots` and `dragSlots` are paired
 * by index in `LineUp`, so both come from the same places in the same order. The drag layer comes
 * last and shares the squad's scale.
 */
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { HeadCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { LangText } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill } from '@/ui/kit/pages'
import { Piece } from '@/ui/kit/pictures'
import { RaceTabs } from '@/ui/kit/raceTabs'
import { PLUS } from '@/ui/kit/style'
import { DragItem } from '@/ui/widgets/dragItem'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'
import { ListFit } from '@/ui/widgets/listFit'
import { FormationSlot } from './formationSlot'
import { LineUp } from './lineUp'
import { SquadPlaces } from './placeLayout'

const SCREEN = 1280
const STAGE = 548
const TABS = 62
/**
 * Counts twice in the margin of `ListFit` because `Fill` leaves it free both above and below the
 * list.
 */
const EDGE = 16
/** The roster has room for a row, also where nobody hangs. */
const LEAST = 244

interface Props {
  /** Free room above the squad and below the roster. */
  top?: number
  bottom?: number
  /** Size of the squad. */
  scale?: number
}

/** Lies in the garden, where a short roster leaves it free. */
export const Picnic = () => (
  <Bottom h={350}>
    <Sprite image="res/ui/Formation/texture/picnic" />
  </Bottom>
)

/** Fills a page. `lineUp` of the view gets the `LineUp`. */
export const LineUpBoard = ({ top = 80, bottom = 14, scale = 1 }: Props) => {
  const tabs = top + STAGE * scale
  // The sheet reaches 8 units into the strip of the tabs. By default it starts at 628 + 62 - 8 =
  // 682 and is 1280 - 14 - 682 = 584 high.
  const roster = tabs + TABS - 8
  // Turns two distances from the top edge into the y of the centre between them, counted upwards
  // from mid-screen: 80 and 628 give (1280 - 708) / 2 = 286.
  const middle = (from: number, to: number) => (SCREEN - from - to) / 2
  return (
    <LineUp bind="lineUp" use={<FullScreen />}>
      <node y={middle(top, tabs)} scale={scale} use={<Grow above={0.2} zoom={0.03} />}>
        <SquadPlaces
          of={FormationSlot}
          bind="slots"
          use={[<DragItem bind="dragSlots" />, <Lesson show={[230, 276]} />]}
          empty={<Icon name="SpriteSB" icon={PLUS} w={92} h={92} />}
        />
      </node>
      <node y={middle(tabs, tabs + TABS)} use={<Grow above={0.4} />}>
        <RaceTabs bind="raceContainer" w={664} onChoose="onRaceToggleChecked" />
      </node>
      <node
        y={middle(roster, SCREEN - bottom)}
        w={720}
        h={SCREEN - bottom - roster}
        use={<Grow above={0.4} share={0.6} />}
      >
        <Piece
          piece="window"
          name="Sheet"
          w={692}
          use={[<ListFit margin={2 * EDGE} least={LEAST} />, <BlockInput />]}
        >
          <Fill top={EDGE} bottom={EDGE} side={EDGE}>
            <List
              bind="heroList"
              fill
              item={<HeadCell size={136} named />}
              across={4}
              spacing={22}
              padding={10}
              repeat
              onSelect="onHeroListItemClick"
            />
          </Fill>
          <LangText bindNode="nobody" langId="Formation.nobody" w={560} h={60} size={26} />
        </Piece>
      </node>
      <node bind="dragLayer" scale={scale} />
    </LineUp>
  )
}
