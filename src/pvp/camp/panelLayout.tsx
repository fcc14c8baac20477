/*
 * Lays out the panels that open over the camp screen: a safe, a neighbour, scouting, the line-up,
 * the log and one log entry. Each root is bound under the name of a CampView field and starts
 * inactive, so the screen is built once and a panel appears when its component shows it. Texts,
 * lists and buttons reach the component through bind names and handler names, which have to match
 * its members. The prices on the fight buttons come from energyFor, and GuardSquad is shared by
 * four of the panels at different scales.
 */
import type { NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { Buttons, GreenButton, PieceButton, RedButton, YellowButton } from '@/ui/kit/buttons'
import { Goods } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, AmountText, LangText, LangTitle } from '@/ui/kit/labels'
import { List, ListPanel } from '@/ui/kit/lists'
import { Fill, OVER_PAGE, Page, Top } from '@/ui/kit/pages'
import { Glass, Panel } from '@/ui/kit/panels'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { GOLD, INK } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Text, Title } from '@/ui/kit/text'
import { ColumnWindow, Window } from '@/ui/kit/windows'
import { LineUpBoard } from '@/ui/squad/lineUpLayout'
import { Countdown } from '@/ui/widgets/countdown'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'
import { SwayAnim } from '@/ui/widgets/loops'
import { CampBoxChallageComponent } from './campBoxPanel'
import { CampChallageComponent } from './campChallengePanel'
import { CampFriendComponent, CampRow } from './campFriendPanel'
import { CampLineComponent } from './campLinePanel'
import { CampLogComponent, CampLogInfoBoxComponent, CampLogRow } from './campLogPanels'
import { energyFor } from './energy'
import { GuardSquad } from './layout'

/** What a fight costs, on its button. */
const Energy = ({ cost, x = 84 }: { cost: number; x?: number }) => (
  <node x={x} y={4}>
    <Picture icon="atlas-Icons:camp_energy" x={-16} w={42} h={42} />
    <Title text={String(cost)} align="left" x={6} w={44} h={34} size={25} />
  </node>
)

/** The safe of a camp, who guards it, and what can be done. */
export const BoxPanel = () => (
  <CampBoxChallageComponent bind="campBoxChallageComponent" active={false} use={<FullScreen />}>
    <ColumnWindow bindTitle="boxName" w={620} onClose="Back">
      <Panel w={580} h={136}>
        <Icon bind="safe" x={-214} w={112} h={112} />
        <Goods bind="rewardList" x={66} w={420} h={110} size={92} horizontal />
      </Panel>
      <GuardSquad bind="guards" />
      <node bind="unguarded" w={580} h={70}>
        <LangTitle langId="CampView.Unoccupied" w={420} h={50} size={34} />
      </node>
      <Piece piece="row" bindNode="TimeBar" w={220} h={54}>
        <LangText langId="empty" y={2} w={190} h={36} size={28} use={<Countdown bind="time" />} />
      </Piece>
      <Buttons bindNode="free">
        <GreenButton name="occupy" w={300} h={84} onClick="onClick_occupy">
          <Title langId="CampView.Arraying" x={-36} y={4} w={160} h={50} size={32} />
          <Energy cost={energyFor.occupy} />
        </GreenButton>
      </Buttons>
      <Buttons bindNode="taken">
        <GreenButton name="attack" w={300} h={84} onClick="onClick_occupy">
          <Title langId="CampView.attack" x={-36} y={4} w={160} h={50} size={32} />
          <Energy cost={energyFor.occupy} />
        </GreenButton>
      </Buttons>
      <Buttons bindNode="own">
        <RedButton name="giveUp" langId="CampView.giveUp" w={200} h={80} onClick="onClick_giveup" />
        <YellowButton bindNode="early" w={300} h={80} onClick="onClick_receive">
          <Title langId="CampView.early" x={-44} y={4} w={176} h={44} size={28} />
          <Picture icon="atlas-Icons:gold" x={66} y={4} w={40} h={40} />
          <Amount bind="price" align="left" x={88} y={4} w={54} h={34} size={24} />
        </YellowButton>
        <GreenButton
          bindNode="claim"
          langId="CampView.point.receive"
          w={300}
          h={80}
          onClick="onClick_receive"
        />
      </Buttons>
    </ColumnWindow>
  </CampBoxChallageComponent>
)

/**
 * CampView.onSeat opens this with the pid of the touched neighbour. The button shows
 * energyFor.attack, which is 20, where the buttons for a safe show 10 from energyFor.occupy; the
 * number is only a label, and changing it here would not change what a fight takes. GuardSquad
 * keeps its default scale of 0.84 and so takes 533 of the column's height.
 */
export const ChallengePanel = () => (
  <CampChallageComponent bind="campChallageComponent" active={false} use={<FullScreen />}>
    <ColumnWindow title="CampView.neighbour" w={620} onClose="Hide">
      <GuardSquad bind="guards" />
      <GreenButton name="challenge" w={320} h={88} onClick="onClick_Challage">
        <Title langId="CampView.attack" x={-36} y={4} w={170} h={54} size={34} />
        <Energy cost={energyFor.attack} />
      </GreenButton>
    </ColumnWindow>
  </CampChallageComponent>
)

// ---- scouting

const CampBoard = (
  <CampRow w={692} h={128}>
    <Part part="Campfire:board" w={692} h={128} />
    <node bind="rankNode" x={-300} y={6}>
      <Icon bind="medal" w={58} h={58} />
      <Amount bind="rank" w={62} h={40} size={30} />
    </node>
    <Button x={-222} y={6} w={88} h={88} onClick="onProfile">
      <Icon bind="playerIcon" w={84} h={84} />
    </Button>
    <LangText
      bind="playerName"
      langId="empty"
      align="left"
      x={-166}
      y={32}
      w={300}
      h={34}
      size={26}
      fill={INK}
    />
    <AmountText bind="ff_lb" align="left" x={-166} y={1} w={200} h={28} size={21} fill={INK} />
    <AmountText bind="stat_lb" align="left" x={-166} y={-28} w={200} h={26} size={19} fill={INK} />
    <Button name="Box" x={238} y={6} w={170} h={116} onClick="onSafe">
      <Icon bind="safe" y={14} w={84} h={84} />
      <Piece piece="capsule" y={-40} w={160} h={38}>
        <LangTitle langId="empty" use={<Countdown bind="state" />} w={140} h={30} size={21} />
      </Piece>
    </Button>
  </CampRow>
)

/**
 * Both tabs share one list and one row template, CampBoard, so a row has to suit friends as well
 * as the ranking; medal and rank sit together in rankNode, which lets a row hide both at once. The
 * tab strip starts at 92 and is 62 high, so it ends at 154, and the list begins at 160: a taller
 * strip needs a larger top on Fill. The text for an empty list lies outside Fill and starts
 * inactive, so the component has to switch it on.
 */
export const ScoutPanel = () => (
  <CampFriendComponent bind="campFriend" active={false} use={<FullScreen />}>
    <Page background="Camp/meadow" stands="top" title="CampView.Find" onBack="Hide">
      <Top top={92} h={62}>
        <Tabs
          bind="toggleContainer"
          tabs={[
            { name: 'tag01', langId: 'CampView.friend' },
            { name: 'tag02', langId: 'CampView.ranking' },
          ]}
          chosen={1}
          w={560}
          onChoose="Toggle_Selectd_Callback"
        />
      </Top>
      <Fill top={160} bottom={20} side={14}>
        <List bind="playerList" fill spacing={6} item={CampBoard} />
      </Fill>
      <Piece piece="row" bindNode="nobody" w={480} h={100} active={false}>
        <Text langId="CampView.noFriends" w={440} h={70} size={24} />
      </Piece>
    </Page>
  </CampFriendComponent>
)

// ---- who is sent

/** The place of a node so far below the upper edge of the screen. */
const down = (y: number) => 640 - y

/**
 * bind is taken out of the props and goes to the number, while the rest, such as x, y and
 * bindNode, lands on the glass plate. That lets the enemy's plate be reached as enemyHealth and
 * its number as enemy_hp. If bind stayed in the spread, plate and number would claim the same
 * name. The spread comes after w and h, so a caller may override 170 by 40.
 */
const Health = ({ bind, ...props }: NodeProps) => (
  <Glass w={170} h={40} {...props}>
    <Picture icon="atlas-Icons:g_xioatubiao_shenming" x={-62} w={32} h={32} />
    <Amount bind={bind} x={16} w={116} h={30} size={22} />
  </Glass>
)

/**
 * Rows are placed by their distance from the upper edge: down(186) gives 454, down(356) gives 284
 * and down(1220) gives -580. On a screen 1280 high the large button covers 1174 to 1266, and the
 * board's bottom of 112 ends it at 1168, just above; move one and the other has to follow. The
 * enemy squad and the swinging safe share one spot, so they would overlap if both were active. The
 * squad is drawn at 0.5 and bare, which makes Guards switch off the slotInfo of each place.
 */
export const LinePanel = () => (
  <CampLineComponent bind="campLineComponent" active={false} use={OVER_PAGE}>
    <Page background="Camp/meadow" stands="top">
      <Top h={80}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="onClick_Back" />
      </Top>
      <node y={down(186)} use={<Grow above={0.05} zoom={0.04} />}>
        <GuardSquad bind="enemy" scale={0.5} bare />
        <Health bind="enemy_hp" bindNode="enemyHealth" x={250} y={56} />
        <node bind="unguarded" use={<SwayAnim swing={2} />}>
          <Icon bind="safe" w={190} h={190} />
        </node>
      </node>
      <node y={down(356)} use={<Grow above={0.12} />}>
        <Glass x={-246} w={190} h={46}>
          <Piece piece="power" x={-70} w={42} h={42} />
          <Amount bind="player_ff" x={16} w={120} h={36} size={26} fill={GOLD} />
        </Glass>
        <Health bind="player_hp" x={252} />
      </node>
      <node y={down(1220)} use={<Grow above={1} />}>
        <YellowButton
          name="auto"
          langId="CampView.ready"
          x={-196}
          w={220}
          h={84}
          onClick="onClick_autoLineUp"
        />
        <GreenButton name="arrayingBtn" x={124} w={380} h={92} onClick="onClick_Arraying">
          <LangTitle bind="go" langId="CampView.Arraying" x={-40} y={4} w={220} h={60} size={38} />
          <Energy cost={energyFor.occupy} x={118} />
        </GreenButton>
      </node>
      <LineUpBoard top={368} bottom={112} scale={0.82} />
    </Page>
  </CampLineComponent>
)

// ---- the log

const LogRow = (
  <CampLogRow w={600} h={118}>
    <Piece piece="row" bind="paper" w={600} h={114} />
    <Icon bindNode="won" icon="atlas-Icons:g_xioatubiao_gongji" x={-264} w={54} h={54} />
    <Icon bindNode="lost" icon="atlas-Icons:g_xioatubiao_fangyu" x={-264} w={54} h={54} />
    <LangText bind="text" langId="empty" align="left" x={-224} y={18} w={350} h={62} size={22} fill={INK} />
    <LangText bind="readState" langId="empty" align="left" x={-224} y={-36} w={90} h={26} size={19} />
    <AmountText bind="remain" align="left" x={-124} y={-36} w={180} h={26} size={19} />
    <GreenButton name="entry" langId="CampView.Log.look" x={218} w={150} h={66} onClick="onEntry" />
  </CampLogRow>
)

/**
 * The parts are placed by hand inside a height of 980, unlike the column windows. The list is 764
 * high around 18, so it runs from 400 to -364, between the description, which ends at 408, and the
 * buttons centred at -418. A taller list needs all of these moved. In a row the won and lost icons
 * lie on the same spot, so only one of them may be active at a time.
 */
export const LogPanel = () => (
  <CampLogComponent bind="campLogComponent" active={false} use={<FullScreen />}>
    <Window title="CampView.Log.Title" h={980} onClose="Hide">
      <LangText bind="mailDesc" langId="CampView.Log.Desc" y={424} w={560} h={32} size={22} />
      <ListPanel bind="mailList" y={18} w={612} h={764} item={LogRow} />
      <LangText bindNode="nothing" langId="CampView.Log.nothing" w={500} h={80} size={25} />
      <Buttons y={-418}>
        <RedButton name="oneKeyDel" langId="Mail.DeleteAllRead" w={240} onClick="onClick_OnDel" />
        <GreenButton name="oneKeyGet" langId="CampView.Log.一键已读" w={240} onClick="onClick_OnRead" />
      </Buttons>
    </Window>
  </CampLogComponent>
)

/**
 * CampView holds this panel but has no handler that opens it; another panel can reach it through
 * the screen getter of CampPanel. The children carry no y, so their order here is their order in
 * the column. The guards take a BoxOwner, the same type that SC_CampLogDesc brings for the other
 * player. Closing calls Back, where the log itself calls Hide.
 */
export const LogDetailPanel = () => (
  <CampLogInfoBoxComponent bind="campLogInfoBoxComponent" active={false} use={<FullScreen />}>
    <ColumnWindow title="CampView.LogInfo.title" w={620} onClose="Back">
      <node w={580} h={74}>
        <LangText bind="desc" langId="empty" y={12} w={560} h={40} size={25} fill={INK} />
        <AmountText bind="day" y={-24} w={300} h={26} size={20} />
      </node>
      <GuardSquad bind="guards" />
      <Buttons>
        <RedButton name="delete" langId="CampView.LogInfo.delBtn.title" w={200} onClick="onClick_Del" />
        <GreenButton name="replay" langId="CampView.LogInfo.recBtn.title" w={280} onClick="onClick_Rec" />
      </Buttons>
    </ColumnWindow>
  </CampLogInfoBoxComponent>
)
