import { HeadCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Fill, Sheet } from '@/ui/kit/pages'
import { RaceTabs } from '@/ui/kit/raceTabs'
import { PLUS } from '@/ui/kit/style'
import { DragItem } from '@/ui/widgets/dragItem'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'
import { FormationSlot } from './formationSlot'
import { LineUp } from './lineUp'
import { SquadPlaces } from './placeLayout'

const SCREEN = 1280
const STAGE = 548
const TABS = 62

interface Props {
  /** Free room above the squad and below the roster. */
  top?: number
  bottom?: number
  /** Size of the squad. */
  scale?: number
}

/** Fills a page. `lineUp` of the view gets the `LineUp`. */
export const LineUpBoard = ({ top = 80, bottom = 14, scale = 1 }: Props) => {
  const tabs = top + STAGE * scale
  const roster = tabs + TABS - 8
  const middle = (from: number, to: number) => (SCREEN - from - to) / 2
  return (
    <LineUp bind="lineUp" use={<FullScreen />}>
      <node y={middle(top, tabs)} scale={scale} use={<Grow above={0.2} zoom={0.03} />}>
        <SquadPlaces
          of={FormationSlot}
          bind="slots"
          use={<DragItem bind="dragSlots" />}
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
        <Sheet>
          <Fill top={16} bottom={16} side={16}>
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
        </Sheet>
      </node>
      <node bind="dragLayer" scale={scale} />
    </LineUp>
  )
}
