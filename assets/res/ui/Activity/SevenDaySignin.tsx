/*
 * Lays out the event of a player's first week as a yard with washing lines. Tabs on the left
 * choose among five pages bound to pages: signing in, packs, top-ups, stages and a gift of one's
 * choice. SevenDaySignin switches between them, starting with the first. The login page hangs
 * seven days on three lines and has one button to sign in; the other four put a list on a sheet
 * made by Linen, and the component around the sheet fills its clock and list.
 */
import { LoginDay } from '@/activity/firstWeek/loginDay'
import { SevenDaySignin, WEEK_GROUPS } from '@/activity/firstWeek/sevenDaySigninView'
import { CumulativeCharge, SuperSell } from '@/activity/firstWeek/weekPages'
import { ActivityGroup } from '@/activity/group'
import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Arrange } from '@/engine/widgets/arrange'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { ActivityGroupComp } from '@/ui/activities/activityGroupComp'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { GreenButton } from '@/ui/kit/buttons'
import { Halo, ItemCell } from '@/ui/kit/cells'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { ActivityClock, OfferList, Slot } from '@/ui/kit/offers'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Grow } from '@/ui/widgets/grow'
import { ListFit } from '@/ui/widgets/listFit'
import { BreatheAnim, RotateAnim } from '@/ui/widgets/loops'

/**
 * Icon and text of each tab, in the order of the pages. The place also picks the group from
 * WEEK_GROUPS for the red dot, so a row moved here alone would show the dot of another page. The
 * first one starts checked.
 */
const TABS = [
  ['feature_sign_in', 'SevenDay.登录'],
  ['feature_limited_packs', 'SevenDay.特卖'],
  ['piggy', 'SevenDay.充值'],
  ['feature_explore', 'SevenDay.关卡'],
  ['feature_welfare', 'SevenDay.自选'],
]

/** Patches on the left edge; the chosen one is larger and yellow. */
const Tabs = () => (
  <Top h={0}>
    <Arrange
      x={-290}
      y={-84}
      ay={1}
      direction="column"
      spacingY={4}
      use={<ToggleGroup bind="tabs" onChoose="Toggle_Selectd_Callback" />}
    >
      {TABS.map(([icon, langId], i) => (
        <Toggle name={`tab${i + 1}`} w={136} h={120} checkMark="@on" background="@off" isChecked={i === 0}>
          <Part part="Laundry:patch-off" name="off" w={128} h={113} active={i !== 0} />
          <Part part="Laundry:patch-on" name="on" w={144} h={127} active={i === 0} />
          <Picture icon={`atlas-Icons:${icon}`} y={16} w={62} h={62} />
          <Title langId={langId} y={-32} w={116} h={28} size={20} />
          <Badge path={RedDotConfig.ActivityGroup(WEEK_GROUPS[i])} x={52} y={46} />
        </Toggle>
      ))}
    </Arrange>
  </Top>
)

/**
 * One day as a pair of trousers on the line. LoginDay fills the heading and the item, and has
 * nodes for the shine, the frame and the check mark. The duration grows with the day, from 1.47 to
 * 1.89, so that neighbours don't breathe in step.
 */
const Day = ({ day, x, y }: { day: number; x: number; y: number }) => {
  // The seventh day hangs alone on the lowest line, which is why it may be wider than the 190
  // between the others.
  const isLast = day === 7
  // Width and height of the trousers, then the size of the item on them.
  const [w, h, size] = isLast ? [440, 330, 148] : [188, 165, 88]
  // Counted down from the rope, since the trousers hang by their upper edge: -92.4 for a small
  // pair, -184.8 for the last. Shine, halo and item share it and so stay centred on each other.
  const middle = -h * 0.56
  return (
    <LoginDay
      bind="days"
      name={`day${day}`}
      x={x}
      y={y}
      use={<BreatheAnim duration={1.4 + day * 0.07} swell={0.014} />}
    >
      {isLast ? <Piece piece="glow-gold" y={-h * 0.5} w={700} h={620} /> : null}
      <node bind="shine" y={middle}>
        <Piece piece="glow-gold" w={w * 1.9} h={w * 1.9} />
        <Piece piece="rays-white" w={w * 1.8} h={w * 1.8} use={<RotateAnim duration={20} />} />
      </node>
      <Part part={`Laundry:pants-${day}`} ay={1} w={w} h={h}>
        <LangTitle
          bind="heading"
          langId="Activity.ActDay"
          y={-h * (isLast ? 0.16 : 0.185)}
          w={w * 0.6}
          h={isLast ? 50 : 28}
          size={isLast ? 40 : 23}
        />
        <Halo bindNode="frame" y={middle} size={size} />
        <ItemCell bind="item" y={middle} size={size} />
        <Piece piece="check" bindNode="taken" x={size * 0.44} y={-h * 0.36} w={54} h={48} />
      </Part>
    </LoginDay>
  )
}

/** Hangs lower on tall phones. */
const Line = ({ y, days, above }: { y: number; days: number[]; above: number }) => (
  <node y={y} use={<Grow above={above} />}>
    <Part part="Laundry:rope" y={-10} w={720} h={40} />
    {days.map((day, i) => (
      <Day day={day} x={days.length === 1 ? 72 : -118 + i * 190} y={[2, -4, 0][i]} />
    ))}
  </node>
)

/** From the washing machine up to the line. */
const BUBBLES = [
  [-262, 416, 40],
  [-306, 470, 60],
  [-232, 500, 30],
  [-120, 452, 46],
  [-150, 372, 28],
  [330, 470, 34],
]

/**
 * Bound to pages like the other four, but without active={false}, because it matches the tab that
 * is checked at the start. The lines hang 208 apart (544, 336, 128), which leaves 43 under a small
 * pair of 165. The button's badge follows the same group as the first tab.
 */
const LoginPage = () => (
  <node name="login" bind="pages" use={<Stretch />}>
    <Line y={544} days={[1, 2, 3]} above={0.1} />
    <Line y={336} days={[4, 5, 6]} above={0.24} />
    <Line y={128} days={[7]} above={0.38} />
    <Bottom h={0}>
      <Part part="Laundry:basket" ay={0} x={20} y={140} w={220} h={210} />
      {BUBBLES.map(([x, y, size], i) => (
        <Part
          part="Laundry:bubble"
          x={x}
          y={y}
          w={size}
          h={size}
          use={<BreatheAnim duration={0.9 + i * 0.1} swell={0.12} />}
        />
      ))}
      <node x={236} y={150} scaleX={-1.74} scaleY={1.74}>
        <Piece piece="shadow" w={96} h={24} />
        <LoadNode use={<Dweller who="mabel" />} />
      </node>
      <GreenButton
        bind="signin"
        name="signin"
        langId="Public.canClaimed"
        y={78}
        w={380}
        h={104}
        size={42}
        onClick="onClick_Signin"
      >
        <Badge path={RedDotConfig.ActivityGroup(WEEK_GROUPS[0])} />
      </GreenButton>
    </Bottom>
  </node>
)

/**
 * Leaves room for the tabs: the sheet begins at 68 - 283 = -215, while the chosen patch, the
 * widest, ends at -290 + 72 = -218. The list in it is 538 wide, the sheet less 14 at either side.
 */
const SHEET = { x: 68, w: 566 }
/**
 * Height kept for title and clock. A page with more above its list passes a larger top to Linen,
 * which moves the start of the list and the margin of the sheet together.
 */
const HEADER = 150

/** A bed sheet on the line with the list of an activity. */
const Linen = ({ title, children, top = HEADER }: { title: string; children?: Children; top?: number }) => (
  <Fill top={96} bottom={26}>
    <Top h={0}>
      <Part part="Laundry:rope" y={-14} w={720} h={40} />
    </Top>
    <Part part="Laundry:linen" x={SHEET.x} w={SHEET.w} h={1} use={<ListFit margin={top + 40} />}>
      <Top w={SHEET.w} h={HEADER}>
        <LangTitle langId={title} x={128} y={-2} w={270} h={46} size={36} />
        <ActivityClock bind="clock" x={128} y={-50} />
      </Top>
      {children}
      <Fill top={top + 12} bottom={18} side={14}>
        <OfferList bind="renderList" w={538} />
      </Fill>
    </Part>
  </Fill>
)

/**
 * Common props of the four pages behind the login page. They start inactive, so that only one page
 * is seen before the view has chosen. As a function it builds a new Stretch for each page instead
 * of sharing one.
 */
const page = (name: string): NodeProps => ({ name, bindNode: 'pages', use: <Stretch />, active: false })

/**
 * Five shelves fit the row: 5 × 100 + 4 × 6 = 524 of 530. No shelf starts checked here, so the
 * choice has to come from the view. The lock covers its whole toggle with a button of its own, so
 * while it is active a tap calls tellDay with the shelf's number, counted from 1, instead of
 * choosing the shelf.
 */
const Shelves = () => (
  <Top top={HEADER - 4} h={70}>
    <Arrange
      fit={false}
      centered
      spacingX={6}
      w={530}
      h={70}
      use={<ToggleGroup bind="shelves" onChoose="chooseShelf" />}
    >
      {['canned_food', 'wrench', 'mushroom', 'relic_ticket', 'fragment_pack_orange'].map((icon, i) => (
        <Toggle name={`shelf${i + 1}`} w={100} h={66} checkMark="@on" background="@off">
          <Piece piece="tab-off" name="off" w={100} h={66} />
          <Piece piece="tab-on" name="on" w={100} h={66} active={false} />
          <Picture icon={`atlas-Icons:${icon}`} w={52} h={52} />
          <node name="lock" w={100} h={66} active={false} use={<Button onClick={['tellDay', i + 1]} />}>
            <Piece piece="lock" x={34} y={16} w={30} h={35} />
          </node>
        </Toggle>
      ))}
    </Arrange>
  </Top>
)

/**
 * The washer stands outside the pages and stays when they change. Tabs come last, so that the
 * stretched pages don't lie over them. The larger tops make room for what is added to a sheet: the
 * shelves end at 146 + 70 = 216 and their list begins at 220 + 12 = 232; the grand prize ends at
 * 34 + 200 = 234 and its list begins at 252. Stages and the gift of choice add nothing and keep
 * the plain header.
 */
export default (
  <SevenDaySignin>
    <Page background="Activity/yard" stands="bottom" title="SevenDay.title" onBack="Close">
      <Bottom h={0}>
        <node x={-226} y={150} scale={1.78}>
          <Piece piece="shadow" w={110} h={26} />
          <LoadNode use={<Dweller who="washer" />} />
        </node>
      </Bottom>
      <LoginPage />
      <SuperSell {...page('SuperSell')}>
        <Linen title="SevenDay.特卖" top={HEADER + 70}>
          <Shelves />
        </Linen>
      </SuperSell>
      <CumulativeCharge {...page('CumulativeCharge')} group={ActivityGroup.FIRST_WEEK_TOP_UPS}>
        <Linen title="SevenDay.充值" top={HEADER + 90}>
          <Top top={34} h={200}>
            <Piece piece="glow-gold" x={-140} w={420} h={320} />
            <Part part="Laundry:pants-7" x={-140} w={264} h={198}>
              <Slot bind="grandPrize" y={-16} size={100} />
            </Part>
            <LangText bind="goal" x={128} y={-56} w={260} h={30} size={22} />
          </Top>
        </Linen>
      </CumulativeCharge>
      <ActivityGroupComp {...page('DupMission')} group={ActivityGroup.FIRST_WEEK_STAGES}>
        <Linen title="SevenDay.关卡" />
      </ActivityGroupComp>
      <ActivityGroupComp {...page('ChoiceGift')} group={ActivityGroup.FIRST_WEEK_CHOICE}>
        <Linen title="SevenDay.自选" />
      </ActivityGroupComp>
      <Tabs />
    </Page>
  </SevenDaySignin>
)
