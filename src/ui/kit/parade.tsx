/*
 * Lays out a page of events as a street: a backdrop, a panel, a float that stands on the panel's
 * upper edge, and a strip of tabs below. The parts are listed from back to front, so the barrier
 * covers the edge of the panel. `floats` feeds only the tabs; the truck, its load and its texts
 * are bound parts that get their content when the `ParadeFloat` is told to `show` one. A tap on a
 * tab reaches the page's view through `onChoose`, and the view has `tabs`, `parade` and `panel` at
 * hand to bring the rest in line.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { BlockInput } from '@/engine/widgets/blockInput'
import { ScrollView } from '@/engine/widgets/scrollView'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { type FloatShow, ParadeFloat } from '@/ui/activities/paradeFloat'
import { Dweller } from '@/ui/figures/dweller'
import { Guest } from '@/ui/figures/guestLayout'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Cover } from '@/ui/sight/cover'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'
import { AlphaAnim, BreatheAnim, FloatAnim } from '@/ui/widgets/loops'
import { Badge } from './badges'
import { PieceButton } from './buttons'
import { Icon } from './icons'
import { LangTitle } from './labels'
import { ActivityClock } from './offers'
import { Bottom, Top } from './pages'
import { Part, Picture, Piece } from './pictures'
import { GOLD } from './style'
import { Title } from './text'

/** The street goes on so far below the wheels. */
const ROAD = 180

/**
 * The float itself, made to stand inside a `ParadeFloat`, to which its bound names belong. Fan,
 * lamps, load and rider share a node that swells a little, as if an engine ran; wheels, cloth,
 * rail and title stay outside it and keep still. Fan and cloth are both bound as `painted`, so one
 * colour can reach the two of them. The load icons have no `x` here, whereas the wheels are fixed
 * at 136 to either side.
 */
const Truck = () => (
  <node bindNode="truck">
    <Piece piece="shadow" y={16} w={680} h={56} />
    <node use={<BreatheAnim duration={0.3} swell={0.006} />}>
      <Part part="Parade:fan" bind="painted" ay={0} y={110} />
      <Part part="Parade:lamps" ay={0} y={110} use={<AlphaAnim alphaMin={120} duration3={0.2} />} />
      <node y={150}>
        {Array.from({ length: 6 }, () => (
          <Icon bind="load" />
        ))}
      </node>
      <node x={-176} y={86} scale={2.1}>
        <LoadNode use={<Dweller bind="rider" action="idel06" holds="mike" />} />
      </node>
    </node>
    {[-136, 136].map(x => (
      <Icon bind="wheels" x={x} y={56} w={96} h={96} />
    ))}
    <Part part="Parade:cloth" bind="painted" y={108} />
    <Part part="Parade:rail" y={154} />
    <LangTitle bind="title" y={110} w={480} h={56} size={42} />
  </node>
)

/** The middle of its barrier is where the street ends. `bind` gives the `ParadeFloat`: call `show`. */
const Parade = ({ units, ...props }: NodeProps & { units: string }) => (
  <ParadeFloat {...props}>
    <node use={<Grow above={0.5} zoom={0.15} />}>
      <node bind="leftovers" active={false}>
        <Part part="Parade:board" ay={0} x={146} y={24}>
          <Title langId="Activity.allDone" y={146} w={280} h={48} size={40} fill={GOLD} />
          <LangTitle bind="farewell" y={100} w={280} h={36} size={25} />
        </Part>
        <Guest who="dot" action="attack01" holds="plunger" size={2} x={-234} y={30} />
        <Part part="Parade:heap" ay={0} x={-96} y={4} />
      </node>
      <Truck />
      <node bind="audience">
        <Part part="Parade:crowd" ay={0} y={6} use={<FloatAnim duration={0.28} height={5} />} />
      </node>
    </node>
    <Part part="Parade:barrier" />
    <ActivityClock bind="clock" w={222} units={units} />
    <Piece piece="capsule" x={-240} w={170} h={44}>
      <LangTitle bind="rounds" langId="Activity.轮次" w={146} h={30} size={21} />
    </Piece>
  </ParadeFloat>
)

/**
 * Height of the strip's background. It is lower than `ROOM`, so it is moved by (136 - 168) / 2 =
 * -16, which puts both lower edges on one line and leaves 32 above it for the chosen tab.
 */
const BAR = 136
/**
 * Width of a tab, whatever their number. Five take 680 of the 720 before any spacing; six take
 * 816, which is why the strip scrolls sideways.
 */
const TAB = 136
/** The chosen tab is taller than the bar. */
const ROOM = 168

/**
 * A small float for a tab: an icon that sits in a tinted wagon. All measures derive from `size`,
 * so both states of a tab keep the same proportions. With 50 the icon reaches from -4 to 46 and
 * the wagon from -22 to 8; the wagon comes second and hides the lowest 12 of the icon.
 */
const Wagon = ({
  color,
  icon,
  size,
  ...props
}: NodeProps & { color: number; icon: string; size: number }) => (
  <node {...props}>
    <Picture icon={`atlas-Icons:${icon}`} y={size * 0.42} w={size} h={size} />
    <Part part="Parade:wagon" y={-size * 0.14} w={size * 1.3} h={size * 0.6} use={<Sprite color={color} />} />
  </node>
)

/** The rest of the parade: a tab for each float. `bind` gives the `ToggleGroup`. */
const Floats = ({ floats, ...props }: NodeProps & { floats: FloatShow[] }) => (
  <Bottom h={ROOM}>
    <Piece piece="nav-bar" y={(BAR - ROOM) / 2} w={720} h={BAR} use={<BlockInput />} />
    <ScrollView w={720} h={ROOM} content="@content" horizontal vertical={false} use={<Mask />}>
      <Arrange
        name="content"
        fit={false}
        centered
        w={720}
        h={ROOM}
        use={<ToggleGroup bind={props.bind as never} onChoose="onChoose" />}
      >
        {floats.map(({ group, icon, title, color }, i) => (
          <Toggle name={`float${i + 1}`} w={TAB} h={ROOM} checkMark="@on" background="@off">
            <node name="off">
              <Piece piece="nav-off" y={-24} w={TAB - 8} h={112} />
              <Wagon color={color} icon={icon} size={50} y={0} />
              <Title langId={title} y={-52} w={TAB - 18} h={54} size={20} lineHeight={20} />
            </node>
            <node name="on" active={false}>
              <Piece piece="nav-on" y={0} w={TAB + 4} h={ROOM} />
              <Wagon color={color} icon={icon} size={74} y={18} />
              <Title langId={title} y={-48} w={TAB - 8} h={62} size={24} lineHeight={23} />
            </node>
            <Badge path={RedDotConfig.ActivityGroup(group)} x={TAB / 2 - 18} y={26} />
          </Toggle>
        ))}
      </Arrange>
    </ScrollView>
  </Bottom>
)

/** What lies below the float on a screen of 1280. Tall phones give a third of their height to the street above it. */
const SHEET = { top: 486, h: 656 }
/**
 * Share of a tall screen's extra height that goes to the street; the panel takes the rest, 0.66.
 * Of 200 more, 68 go above and 132 to the panel. Backdrop, panel and float are all placed from the
 * panel's upper edge, at 640 - 486 = 154, so they need the same share or they drift apart on tall
 * phones.
 */
const ABOVE_SHEET = 0.34

/**
 * What a page of events passes in; the float's own content is not among it, since that arrives
 * later through `parade`.
 */
interface PageProps {
  /**
   * One tab for each entry, in this order: the first is named `float1`. `group` picks the red dot,
   * while `icon`, `title` and `color` dress both states of the tab.
   */
  floats: FloatShow[]
  /**
   * A text id, not the words themselves.
   */
  title: string
  /**
   * Unlike in `Page`, the back arrow is there even if this is an empty text.
   */
  onBack?: HandlerName
  /** How its clock picks them. */
  units?: string
  /** Beside the title. */
  counts?: Children
  /** On the panel below the float. */
  children?: Children
}

/** A page of events. It binds the `tabs`, the `parade`, and the `panel` that takes the colour of the float. */
export const ParadePage = ({
  floats,
  title,
  onBack = 'Back',
  units = '^3>',
  counts,
  children,
}: PageProps) => (
  <node name="Page" use={<FullScreen />}>
    <Shape color={0x8d86b4} w={900} h={2000} use={[<BlockInput />, <Cover />]} />
    <Sprite
      image="res/ui/Activity/texture/parade"
      ay={0}
      y={640 - SHEET.top - ROAD}
      w={720}
      h={860}
      sizeMode="fill"
      use={<Grow above={ABOVE_SHEET} />}
    />
    <Piece piece="shade-top" y={596} w={720} h={88} use={<Grow />} />
    <Piece
      piece="panel"
      bind="panel"
      y={640 - SHEET.top - SHEET.h / 2}
      w={716}
      h={SHEET.h}
      use={[<Grow above={ABOVE_SHEET} share={1 - ABOVE_SHEET} />, <BlockInput />]}
    >
      {children}
    </Piece>
    <Parade bind="parade" units={units} y={640 - SHEET.top} use={<Grow above={ABOVE_SHEET} />} />
    <Floats bind="tabs" floats={floats} />
    <Top h={80}>
      <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick={onBack} />
      <LangTitle name="title" langId={title} align="left" x={-276} w={270} h={46} size={33} />
      {counts}
    </Top>
  </node>
)
