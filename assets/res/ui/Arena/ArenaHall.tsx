/*
 * Builds the arena hall: a pool scene with the champions, the group's standing, the challenge
 * button and a row of entries. The windows that belong to it are siblings after the page, so they
 * are drawn over it, and ArenaHallView around them is the one place their bind names and click
 * handlers lead to. The challenger panel starts inactive; it holds the rivals, the refresh button
 * and the switch for skipping battles, and both of its ways back call Hide. Bind names must match
 * the view letter for letter, odd spellings such as chanllengeList and goupList included.
 */
import { ArenaLoseBox, ArenaWinBox } from '@/battle/replay/resultLayout'
import { Statistics } from '@/battle/replay/statisticLayout'
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { ArenaHallView } from '@/pvp/arena/arenaHallView'
import {
  AirBed,
  Basin,
  Cabin,
  Gains,
  LogPanel,
  RankingPanel,
  RewardPanel,
  TicketBar,
} from '@/pvp/arena/layout'
import { Dweller } from '@/ui/figures/dweller'
import { GreenButton, PieceButton, YellowButton } from '@/ui/kit/buttons'
import { Entry } from '@/ui/kit/entries'
import { HelpButton } from '@/ui/kit/help'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, OVER_PAGE, Page, Top } from '@/ui/kit/pages'
import { Picture } from '@/ui/kit/pictures'
import { GOLD } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { Checkbox } from '@/ui/kit/toggles'
import { TitlePlate } from '@/ui/kit/windows'
import { Countdown } from '@/ui/widgets/countdown'
import { FullScreen } from '@/ui/widgets/fullScreen'

/**
 * Used by the ticket bar of the hall and by the one of the challenger panel, so both show the same
 * currency. In that panel a full-screen node with BlockInput comes before the bars and the list:
 * it catches touches meant for the hall behind, yet leaves the panel's own buttons, which lie
 * above it, in reach. The refresh button there holds the free label and the cost row at the same
 * height, so the view has to show one of the two at a time.
 */
const TICKET = 'atlas-Icons:arena_ticket'

/** The three best stand on the starting blocks of the picture. */
const Champion = (props: NodeProps) => (
  <node {...props}>
    <LoadNode bind="champions" />
  </node>
)

/** Who wants some? The challengers wait in the bathing cabins. */
const ChallengePanel = () => (
  <node bind="chanllengeList" active={false} use={OVER_PAGE}>
    <Page background="Arena/cabins" stands="top" onBack="Hide">
      <node use={[<FullScreen />, <BlockInput />]} />
      <Top h={80}>
        <PieceButton name="leave" piece="back" x={-316} w={60} h={60} onClick="Hide" />
        <TicketBar icon={TICKET} x={236} />
      </Top>
      <Top top={92} h={74}>
        <TitlePlate title="Arena.ChallengeList" w={420} />
      </Top>
      <Fill top={176} bottom={120} side={14}>
        <List bind="rivals" fill centered across={3} spacing={6} item={Cabin} />
      </Fill>
      <Bottom bottom={24} h={92}>
        <Checkbox bind="skipBattle" langId="Battle.跳过战斗" x={-200} w={260} />
        <YellowButton bind="refreshBtn" x={196} w={264} h={76} onClick="OnRefreshButtonClicked">
          <Title bindNode="free" langId="Shop.FreeRefresh" y={4} w={240} h={40} size={27} />
          <node bind="cost" y={4}>
            <Title langId="Guild.Refresh" x={-46} w={130} h={40} size={25} />
            <Picture icon="atlas-Icons:gold" x={42} w={42} h={42} />
            <Amount bind="costNum" align="left" x={66} w={60} h={36} size={25} />
          </node>
        </YellowButton>
      </Bottom>
    </Page>
  </node>
)

/**
 * Three nodes share the bind name champions, so their order here matters: first the middle one,
 * highest and largest at scale 1.06, then the left, then the right, which stands lowest. The
 * figure beside them is mirrored by its negative scaleX. The group list is active at the start and
 * the notice for having no group is not; the view switches between them. The list ends 268 above
 * the lower edge, 6 clear of the air bed, whose strip reaches from 150 to 262. Entries at 210 and
 * 308 leave the middle to the challenge button.
 */
export default (
  <ArenaHallView>
    <Page background="Arena/pool" stands="top" title="jump.name.5">
      <Top h={80}>
        <HelpButton langId="Help.Arena" x={92} />
        <TicketBar icon={TICKET} x={236} />
      </Top>
      <Top top={78} h={112}>
        <Sprite image="res/ui/atlas/atlas-Arena:sign" w={436} h={112} sizeMode="fill" />
        <LangTitle bind="areneGroup" langId="empty" y={6} w={380} h={38} size={32} fill={GOLD} />
        <LangTitle langId="empty" y={-27} w={384} h={32} size={23} use={<Countdown bind="cdTime" />} />
      </Top>
      <Top h={0}>
        <Champion x={-111} y={-414} scale={1.06} />
        <Champion x={-262} y={-446} scale={0.94} />
        <Champion x={40} y={-462} scale={0.94} />
        <node x={272} y={-352} scale={0.92} scaleX={-0.92}>
          <LoadNode use={<Dweller who="kai" />} />
        </node>
      </Top>
      <node bind="hasGroup" use={<FullScreen />}>
        <Basin bind="goupList" top={536} bottom={268} />
      </node>
      <node bind="noGroup" active={false} y={-120}>
        <TitlePlate bindTitle="noGroupText" w={460} />
      </node>
      <Bottom bottom={150} h={112}>
        <AirBed />
      </Bottom>
      <Bottom bottom={22} h={116}>
        <Entry
          name="reward"
          icon="atlas-Icons:feature_welfare"
          langId="Arena.RewardView"
          x={-308}
          onClick="onRewardClicked"
        />
        <Entry
          name="log"
          icon="atlas-Icons:feature_tasks"
          langId="Arena.Record"
          x={-210}
          onClick="onLogClicked"
        />
        <GreenButton bind="chanllengBtn" w={316} h={106} onClick="OnChanllengeBtnClicked">
          <Picture icon="atlas-City:g_anniu006" x={-96} y={5} w={80} h={80} />
          <Title langId="Arena.challenge" x={40} y={5} w={196} h={70} size={46} />
        </GreenButton>
        <Entry
          name="ranking"
          icon="atlas-Icons:feature_ranking"
          langId="Arena.Ranking"
          x={210}
          onClick="onRankingClicked"
        />
        <Entry
          name="battlePass"
          icon="atlas-Icons:feature_pass"
          langId="Welfare.BattlePass"
          x={308}
          onClick="OnArenaWarOrderClicked"
        />
      </Bottom>
    </Page>
    <ChallengePanel />
    <RewardPanel season="Arena.WeeklyReward" groups />
    <LogPanel>
      <Statistics />
    </LogPanel>
    <RankingPanel />
    <ArenaWinBox />
    <ArenaLoseBox />
    <Gains />
  </ArenaHallView>
)
