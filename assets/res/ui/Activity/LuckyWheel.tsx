/*
 * Lays out the hub of a wheel event with five pages: the wheel itself, packs, a pass, signing in
 * and daily tasks. LuckWheel holds them and takes the taps, and the bar at the foot has a tab for
 * each page. On the wheel page two Spin buttons start one draw or ten, and a checkbox tells the
 * view whether to skip. The other four pages go through Listing, which gives them the same
 * onlooker and sheet, so only their contents differ. The clock and the darts lie outside the pages
 * and stay in view.
 */
import { ActivityGroup } from '@/activity/group'
import * as goods from '@/config/goods'
import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import { Stretch } from '@/engine/widgets/stretch'
import { Machine, MilestoneRow } from '@/shop/wheel/layout'
import { LuckWheel } from '@/shop/wheel/luckWheel'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { DayTasks } from '@/ui/kit/dayTasks'
import { Entry } from '@/ui/kit/entries'
import { ABOVE_SHEET, BAR, GroupList, HubBar, HubPage, HubSheet } from '@/ui/kit/hubs'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { PassPage } from '@/ui/kit/passes'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { Checkbox } from '@/ui/kit/toggles'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Grow } from '@/ui/widgets/grow'
import { WAR_ORDER_TYPE } from '@/welfare/rules'

/**
 * Colour of the sheet in Listing, and so of the four pages that use it.
 */
const RED = 0xe8607a

/** Activity groups of the pages; tasks have one a day, and so has the reward for all tasks of a day. */
const TASKS = [0, 1, 2, 3, 4, 5, 6].map(day => ActivityGroup.WHEEL_TASKS + day)
/**
 * Runs parallel to TASKS: the same place in both lists means the same day, so they must keep equal
 * length and order. Groups are found by adding the day, 0 to 6, to the first one, which needs
 * seven group numbers in a row for each list.
 */
const ALL_DONE = [0, 1, 2, 3, 4, 5, 6].map(day => ActivityGroup.WHEEL_ALL_DONE + day)

/**
 * What differs between the two draw buttons. The names for bind and onClick are spelled out as
 * literal types, so a misspelt one fails to compile; that the two belong together is up to the
 * caller.
 */
interface SpinProps {
  bind: 'drawOncebtn' | 'drawTenbtn'
  /**
   * Ends the name of the button's piece: green gives btn-green.
   */
  color: string
  langId: string
  /**
   * Only the number printed beside the dart; how many draws a tap makes depends on onClick.
   */
  count: number
  badge: string
  x: number
  w: number
  onClick: 'onClickDrawOne' | 'onClickDrawTen'
}

/**
 * Width is taken out of the props because the label needs it too: a button of 310 gets a label of
 * 280, which keeps 15 free at either side. What remains, bind, x and onClick, goes on to
 * PieceButton unchanged.
 */
const Spin = ({ color, langId, count, badge, w, ...props }: SpinProps) => (
  <PieceButton piece={`btn-${color}`} w={w} h={96} {...props}>
    <LangTitle langId={langId} y={20} w={w - 30} h={44} size={36} />
    <Picture icon="atlas-Icons:dart" x={-24} y={-19} w={40} h={40} />
    <Title text={`${count}`} align="left" x={4} y={-18} w={60} h={32} size={26} />
    <Badge path={badge} />
  </PieceButton>
)

/** Its master looks over the upper edge of what a page lists. */
const Listing = ({ children }: { children?: Children }) => (
  <node use={<Stretch />}>
    <node y={164} use={<Grow above={ABOVE_SHEET} zoom={0.2} />}>
      <LoadNode scale={2.3} use={<Dweller who="duke" />} />
    </node>
    <HubSheet color={RED}>{children}</HubSheet>
  </node>
)

/**
 * The tabs follow the order of the pages, so a new page needs its tab at the same place. The draw
 * buttons stand 64 above BAR, the measure of the tab bar, and move with it. Row and checkbox share
 * x 250 and y -222, since the row is only the checkbox's ground. The packs entry carries the same
 * icon and text as the second tab.
 */
export default (
  <LuckWheel>
    <Page background="Activity/tent" stands="bottom">
      <HubPage name="wheel">
        <Bottom h={0}>
          <node y={244} use={<Grow above={0.42} zoom={0.15} />}>
            <Machine />
          </node>
        </Bottom>
        <Top>
          <MilestoneRow />
          <Piece piece="row" x={250} y={-222} w={214} h={56} />
          <Checkbox
            bind="skipTog"
            langId="Activity.跳过"
            x={250}
            y={-222}
            w={200}
            onToggle="onSkipToggleChecked"
          />
          <Entry
            name="packs"
            icon="atlas-Icons:feature_welfare"
            langId="Wheel.TogTxt2"
            x={-300}
            y={-240}
            onClick="onClickedShopBtn"
          />
        </Top>
        <Bottom bottom={BAR + 64} h={0}>
          <Spin
            bind="drawOncebtn"
            color="green"
            langId="Wheel.spin"
            count={1}
            badge={RedDotConfig.WheelOnce()}
            x={-174}
            w={310}
            onClick="onClickDrawOne"
          />
          <Spin
            bind="drawTenbtn"
            color="yellow"
            langId="Wheel.spinTen"
            count={10}
            badge={RedDotConfig.WheelTen()}
            x={174}
            w={310}
            onClick="onClickDrawTen"
          />
        </Bottom>
      </HubPage>
      <HubPage name="packsPage">
        <Listing>
          <GroupList group={ActivityGroup.WHEEL_PACKS} says="Wheel.packs" />
        </Listing>
      </HubPage>
      <HubPage name="passPage">
        <Listing>
          <Fill top={10} bottom={6} side={10}>
            <PassPage warOrderType={WAR_ORDER_TYPE.WOT_WHEEL} hasLevels />
          </Fill>
        </Listing>
      </HubPage>
      <HubPage name="signInPage">
        <Listing>
          <GroupList group={ActivityGroup.WHEEL_SIGN_IN} says="Wheel.signIn" isDaily />
        </Listing>
      </HubPage>
      <HubPage name="tasksPage">
        <Listing>
          <DayTasks groups={TASKS} conditionGroups={ALL_DONE} />
        </Listing>
      </HubPage>
      <Top h={80}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
        <Piece piece="capsule" x={-110} w={300} h={44}>
          <Piece piece="clock" x={-136} w={46} h={46} />
          <LangText
            bind="completeCDLoc"
            langId="Wheel.cdTime"
            x={14}
            w={240}
            h={32}
            size={22}
            fill="#ffffff"
          />
        </Piece>
        <ItemCount name="assetBar" goodID={goods.dart} x={262} w={170} />
      </Top>
      <HubBar
        tabs={[
          { icon: 'feature_wheel', langId: 'Wheel.TogTxt1', badge: RedDotConfig.LuckWheel() },
          { icon: 'feature_welfare', langId: 'Wheel.TogTxt2', badge: RedDotConfig.WheelShop() },
          { icon: 'feature_pass', langId: 'Wheel.TogTxt3', badge: RedDotConfig.WheelWarOrder() },
          { icon: 'feature_sign_in', langId: 'Wheel.TogTxt4', badge: RedDotConfig.WheelSignIn() },
          { icon: 'feature_tasks', langId: 'Wheel.TogTxt5', badge: RedDotConfig.WheelTask() },
        ]}
      />
    </Page>
  </LuckWheel>
)
