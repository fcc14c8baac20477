import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { ActivityGroupComp } from '@/ui/activities/activityGroupComp'
import { ActivityOpenCheckComp } from '@/ui/activities/activityOpenCheckComp'
import { Entrance } from '@/ui/widgets/entrance'
import { Grow } from '@/ui/widgets/grow'
import { Badge } from './badges'
import { LangText } from './labels'
import { ActivityClock, OfferList } from './offers'
import { Bottom, Fill, Top } from './pages'
import { Picture, Piece } from './pictures'
import { Title } from './text'

/** Height of the bar along the lower edge. */
export const BAR = 132

interface BarTabProps extends NodeProps {
  icon: string
  langId: string
  isChecked?: boolean
  children?: Children
}

/** A picture on the bar; the chosen one is larger. */
export const BarTab = ({ icon, langId, w = 120, isChecked = false, children, ...props }: BarTabProps) => (
  <Toggle w={w} h={BAR} checkMark="@on" background="@off" isChecked={isChecked} {...props}>
    <node name="off" active={!isChecked}>
      <Piece piece="nav-off" y={-12} w={w - 14} h={96} />
      <Picture icon={icon} y={-1} w={64} h={64} />
      <Title langId={langId} y={-42} w={w - 22} h={28} size={20} />
    </node>
    <node name="on" active={isChecked}>
      <Piece piece="nav-on" y={9} w={w + 4} h={150} />
      <Picture icon={icon} y={28} w={94} h={94} use={<Entrance way="up" distance={16} />} />
      <Title langId={langId} y={-36} w={w - 8} h={34} size={25} />
    </node>
    {children}
  </Toggle>
)

interface HubTab {
  icon: string
  langId: string
  /** Path of its red dot. */
  badge?: string
  /** The tab is there while this activity group runs. */
  group?: number
}

/** The tabs of an `EventHub`, one for each of its `pages`. */
export const HubBar = ({ tabs }: { tabs: HubTab[] }) => (
  <Bottom h={BAR}>
    <Piece piece="nav-bar" w={720} h={BAR} use={<BlockInput />} />
    <Arrange
      fit={false}
      centered
      w={720}
      h={BAR}
      use={[
        <ToggleGroup bind="tabs" onChoose="onToggleCheck" />,
        ...tabs.flatMap(({ group }, i) =>
          group ? <ActivityOpenCheckComp bind="checks" groupId={group} owner={`@page${i + 1}`} /> : [],
        ),
      ]}
    >
      {tabs.map(({ icon, langId, badge }, i) => (
        <BarTab
          name={`page${i + 1}`}
          icon={`atlas-Icons:${icon}`}
          langId={langId}
          w={720 / tabs.length}
          isChecked={i === 0}
        >
          {badge ? <Badge path={badge} x={360 / tabs.length - 20} y={30} /> : null}
        </BarTab>
      ))}
    </Arrange>
  </Bottom>
)

/** A page of an `EventHub`; the first one belongs to the first tab. */
export const HubPage = ({ children, ...props }: NodeProps & { children?: Children }) => (
  <node bind="pages" active={false} {...props} use={<Stretch />}>
    {children}
  </node>
)

/** Where the panel of a page lies on a screen of 1280. Tall phones give a third of their height to who looks over it. */
const SHEET = { top: 350, h: 1280 - 350 - BAR - 12 }
export const ABOVE_SHEET = 0.34

interface SheetProps {
  /** Picture of somebody who looks over its upper edge. */
  onlooker?: string
  color: number
  children?: Children
}

/** What a page lists. */
export const HubSheet = ({ onlooker, color, children }: SheetProps) => (
  <node use={<Stretch />}>
    {onlooker ? (
      <Sprite image={onlooker} ay={1} y={556} w={520} h={547} sizeMode="fill" use={<Grow zoom={0.2} />} />
    ) : null}
    <Piece
      piece="panel"
      name="Sheet"
      y={640 - SHEET.top - SHEET.h / 2}
      w={704}
      h={SHEET.h}
      use={[<Sprite color={color} />, <Grow above={ABOVE_SHEET} share={1 - ABOVE_SHEET} />, <BlockInput />]}
    >
      {children}
    </Piece>
  </node>
)

/** What the onlooker says, beside his face; `bind` gives the words. */
export const Saying = ({ langId, bind }: { langId: string; bind?: string }) => (
  <Top top={-206} h={110}>
    <node use={<Grow above={0.2} />}>
      <Piece piece="bubble" x={226} w={252} h={110} use={<Entrance delay={0.25} />}>
        <LangText bind={bind} langId={langId} y={9} w={216} h={70} size={21} />
      </Piece>
    </node>
  </Top>
)

interface GroupListProps {
  group: number
  /** What the onlooker says while there is something to do. */
  says: string
  /** Each day brings something. */
  isDaily?: boolean
}

/** The rows and packs of an activity group and the time that it has left, in all the room of their parent. */
export const GroupList = ({ group, says, isDaily }: GroupListProps) => (
  <ActivityGroupComp group={group} says={says} isDaily={isDaily} use={<Stretch />}>
    <Saying bind="saying" langId={says} />
    <Fill top={30} bottom={16} side={16}>
      <OfferList bind="renderList" w={672} />
    </Fill>
    <Top top={-20} h={44}>
      <ActivityClock bind="clock" units="^3" w={230} />
    </Top>
  </ActivityGroupComp>
)
