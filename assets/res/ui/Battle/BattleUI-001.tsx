/*
 * Lays out the main screen: the battlefield behind, columns of entries along both sides, and the
 * profit pot, squad and battery at the lower edge. The entries come as data from the lists
 * company, events, offers and places, and EntryButton turns each into a button, behind a feature
 * gate where it names a feature. Column and Offers stack these buttons, measuring down from TOP
 * and in steps of OFFER_HEIGHT, so that neighbouring columns line up. Clicks and changing values
 * go through the bound names to the view component around each part.
 */
import { Backdrop } from '@/battle/field/backdrop'
import { BattleField } from '@/battle/field/battleFieldLayout'
import { Feature } from '@/config/feature'
import { LoadNode } from '@/core/res/loadNode'
import { Mask } from '@/engine/pictures/mask'
import { Arrange } from '@/engine/widgets/arrange'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { BatteryButton } from '@/player/mainScreen/batteryButton'
import { BattleView } from '@/player/mainScreen/battleView'
import { ChatBubble } from '@/player/mainScreen/chatBubble'
import { company, events, offers, places } from '@/player/mainScreen/entries'
import { EntryColumn } from '@/player/mainScreen/entryColumn'
import { type Entry as EntryData, MainEntry } from '@/player/mainScreen/mainEntry'
import { OFFER_HEIGHT, OFFER_MARGIN, OfferBar } from '@/player/mainScreen/offerBar'
import { ProfitPot } from '@/player/mainScreen/profitPot'
import { PushBoxes } from '@/player/mainScreen/pushBoxes'
import { ServerClock } from '@/player/mainScreen/serverClock'
import { SquadHead } from '@/player/mainScreen/squadHead'
import { SquadRow } from '@/player/mainScreen/squadRow'
import { Badge } from '@/ui/kit/badges'
import { PieceButton } from '@/ui/kit/buttons'
import { Entry } from '@/ui/kit/entries'
import { Gate } from '@/ui/kit/gates'
import { Icon } from '@/ui/kit/icons'
import { Amount } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { Bottom, Top } from '@/ui/kit/pages'
import { Glass } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Text, Title } from '@/ui/kit/text'
import { Entrance } from '@/ui/widgets/entrance'
import { FullScreen } from '@/ui/widgets/fullScreen'

/**
 * Width of an entry, its gate and its column alike, so a button fills its column exactly.
 */
const SIZE = 74
/** From the upper edge of the screen to the entries. */
const TOP = 124

/** Locked features show what comes next; what comes and goes stays away. */
const EntryButton = ({ entry }: { entry: EntryData }) => {
  // The whole entry is also handed to MainEntry; the fields taken out here serve the static look
  // and the gate.
  const { feature, name, icon, title, isThere } = entry
  const button = (
    <MainEntry name={name} bind="entries" entry={entry} w={SIZE} h={OFFER_HEIGHT}>
      <Entry icon={`atlas-Icons:${icon}`} langId={title} size={SIZE} y={2} onClick="tap" />
      {/* Low enough for the note of the entry above. */}
      <Badge bindNode="redDot" x={33} y={22} active={false} />
      <Title bind="cd" y={-47} w={100} h={26} size={17} />
      <Piece piece="btn-red" bindNode="hot" x={30} y={-12} w={56} h={32} active={false}>
        <Title langId="battleUI001.热卖" y={2} w={50} h={28} size={17} edge={3} />
      </Piece>
    </MainEntry>
  )
  // Without a feature there is nothing to unlock, so the button stands without a gate.
  if (!feature) return button
  // An entry that has isThere is hidden while its feature is locked; one without it shows the
  // "next" state. The gate has the same size as the button, so gated and ungated entries take
  // equal room in a column.
  return (
    <Gate feature={feature} locked={isThere ? 'hidden' : 'next'} w={SIZE} h={OFFER_HEIGHT}>
      {button}
    </Gate>
  )
}

/**
 * The sign of x decides the side: the column at -310 enters with way "right", the one at 310 with
 * "left". ay 1 hangs the stack from its upper edge, so top is the distance of the first entry from
 * the top of the screen however many follow.
 */
const Column = ({ entries, x, top }: { entries: EntryData[]; x: number; top: number }) => (
  <EntryColumn x={x} use={<Entrance way={x < 0 ? 'right' : 'left'} />}>
    <Arrange direction="column" ay={1} y={-top} w={SIZE}>
      {entries.map(entry => (
        <EntryButton entry={entry} />
      ))}
    </Arrange>
  </EntryColumn>
)

/**
 * The mask is raised by OFFER_MARGIN and the stack inside it lowered by the same amount. The two
 * cancel out, so the first offer stands level with TOP like the other columns, while the margin
 * above it stays unclipped for whatever sticks out of the entry. Changing one offset alone would
 * shift the offers. Plate and mask start at the height of a single entry.
 */
const Offers = () => (
  <OfferBar x={-310} y={-TOP} use={<Entrance way="right" />}>
    <node bind="activeLayout">
      <Piece piece="capsule" bindNode="plate" ay={1} y={OFFER_MARGIN} w={98} h={OFFER_HEIGHT} />
      <node bind="mask" ay={1} y={OFFER_MARGIN} w={110} h={OFFER_HEIGHT} use={<Mask />}>
        <Arrange name="root" direction="column" ay={1} y={-OFFER_MARGIN} w={SIZE}>
          {offers.map(entry => (
            <EntryButton entry={entry} />
          ))}
        </Arrange>
      </node>
      <Button name="g_datubiao001" bindNode="arrow" x={61} y={-40} w={44} h={60} onClick="onClick_activeBar">
        <Piece piece="arrow" bindNode="pointer" angle={-90} w={24} h={26} />
        <Badge name="activityBarReddot" bindNode="activityBarReddot" x={6} y={22} scale={0.7} />
      </Button>
    </node>
  </OfferBar>
)

/**
 * The effect comes before the icon, so it lies behind it. The lesson frame of 112 by 140 is larger
 * than the button of 104 by 120 and leaves room around it.
 */
const Pot = () => (
  <ProfitPot x={-304} use={<Entrance way="up" />}>
    <Button
      name="profit"
      y={4}
      w={104}
      h={120}
      onClick="TimeBar_onClick"
      use={<Lesson tag="battleui001_profit_01" show={[112, 140]} />}
    >
      <node bind="ProfitEffect" use={<LoadNode Url="effect/fullPot" />} />
      <Picture bind="ProfitIcon" icon="atlas-MainLine:g_diban_guajijiangli001A" y={20} w={108} h={108} />
      <Glass y={-40} w={104} h={30} />
      <Title bind="ProfitTime" y={-40} w={94} h={26} size={18} />
      <Badge name="ProfitMax" bindNode="ProfitMax" x={34} y={52} />
    </Button>
  </ProfitPot>
)

/**
 * Five heads 88 apart, from x -176 to 176, each 82 wide, so 6 remain between them. BlockInput on
 * the plate keeps touches in those gaps from reaching the battlefield behind. Each head contains
 * both an empty and a filled look for SquadHead to switch between, and all five buttons call
 * openPartners.
 */
const Squad = () => (
  <SquadRow use={<Entrance way="up" />}>
    <Piece piece="window" w={484} h={112} use={<BlockInput />} />
    {[0, 1, 2, 3, 4].map(slot => (
      <SquadHead bind="heads" x={(slot - 2) * 88}>
        <Button name={`partner${slot + 1}`} w={82} h={82} onClick="openPartners">
          <Piece piece="cell-add" bindNode="empty" w={80} h={80} />
          <node bind="filled">
            <Icon bind="frame" w={82} h={82} />
            <Icon bind="portrait" y={3} w={70} h={70} />
            <Glass y={-32} w={58} h={24} />
            <Title bind="level" y={-32} w={56} h={30} size={18} />
          </node>
          <Badge bindNode="redDot" x={34} y={34} />
        </Button>
      </SquadHead>
    ))}
  </SquadRow>
)

/**
 * The position belongs to the gate, so the button inside stays at the origin. While locked it
 * turns grey instead of hiding. At x 304 its left edge is at 255, just outside the squad plate,
 * which ends at 242.
 */
const Battery = () => (
  <Gate feature={Feature.BATTERIES} locked="grey" x={304} w={98} h={108}>
    <BatteryButton>
      <PieceButton name="battery" piece="btn-yellow" w={98} h={108} onClick="onClickDrone">
        <Picture icon="atlas-Icons:battery" y={18} w={58} h={58} />
        <Amount bind="count" y={-26} w={84} h={30} size={23} />
      </PieceButton>
    </BatteryButton>
  </Gate>
)

/**
 * Hangs 20 below the third step of OFFER_HEIGHT counted from TOP, so it moves along when either
 * constant changes.
 */
const Chat = () => (
  <ChatBubble x={-170} y={-TOP - 3 * OFFER_HEIGHT - 20}>
    <node bind="talk">
      <Piece piece="bubble" w={170} h={70} />
      <Text name="Label" bind="words" y={9} w={142} h={30} size={19} />
    </node>
  </ChatBubble>
)

/**
 * The time is centred at y -113 with a height of 28 and so reaches 127 down, just past TOP at 124.
 * That is why the events column at x -214 has to start one OFFER_HEIGHT lower.
 */
const Clock = () => (
  <ServerClock name="Timetips" x={-186} y={-94}>
    <Title langId="ServerTime.tips" w={130} h={28} size={17} />
    <Title bind="ServerTime" y={-19} w={130} h={28} size={17} />
  </ServerClock>
)

/**
 * Order gives depth: the backdrop, then battle_point for the fight, then the controls. The company
 * column starts one entry lower than TOP because the offers bar takes the first place at x -310.
 * The first four events go right and the rest left; with four or fewer the left column is simply
 * empty. guideExplore starts inactive.
 */
export default (
  <BattleView BattlePrefab={<BattleField />}>
    <node name="Screen" use={[<FullScreen />, <PushBoxes />]}>
      <node name="background" use={<Backdrop bind="background" />} />
      <node bind="battle_point" layer />
      <Top ay={1}>
        <Clock />
        <Column entries={company} x={-310} top={TOP + OFFER_HEIGHT} />
        <Column entries={events.slice(0, 4)} x={214} top={TOP} />
        <Column entries={events.slice(4)} x={-214} top={TOP + OFFER_HEIGHT} />
        <Offers />
        <Column entries={places} x={310} top={TOP} />
        <Chat />
        <Entry
          name="guideExplore"
          bindNode="guideExplore"
          icon="atlas-Icons:map"
          langId="battleUI001.剧情"
          x={214}
          y={-330}
          active={false}
          onClick="onClick_guideExpore"
          use={<Lesson tag="battleui-001_plot_001" show={[110, 116]} />}
        />
      </Top>
      <Bottom bottom={144} h={112}>
        <Pot />
        <Squad />
        <Battery />
      </Bottom>
    </node>
  </BattleView>
)
