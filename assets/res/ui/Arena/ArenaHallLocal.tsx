/*
 * Builds the hall of the local arena from the same panels as the other arena hall, under its own
 * view and with its own ticket icon. Here the rivals are part of the page itself, so no separate
 * challenger panel has to be opened first. The view fills the list, and the refresh button asks it
 * for other opponents through onRefreshArenePlayers. Rewards, log, ranking and battle results
 * follow the page as siblings and so lie above it.
 */
import { ArenaLoseBox, ArenaWinBox } from '@/battle/replay/resultLayout'
import { Statistics } from '@/battle/replay/statisticLayout'
import { AirBed, Cabin, Gains, LogPanel, RankingPanel, RewardPanel, TicketBar } from '@/pvp/arena/layout'
import { AreanLocalHallView } from '@/pvp/localArena/arenaLocalHallView'
import { YellowButton } from '@/ui/kit/buttons'
import { Entry } from '@/ui/kit/entries'
import { HelpButton } from '@/ui/kit/help'
import { LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Piece } from '@/ui/kit/pictures'
import { Checkbox } from '@/ui/kit/toggles'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Countdown } from '@/ui/widgets/countdown'

/**
 * The strips are stacked by hand from the lower edge: entries from 22 to 138, the controls from
 * 156 to 240, the air bed from 250 to 362, and the rivals from 366 upwards. A change to one height
 * means moving the strips above it. At the top the clock ends at 152, 8 before the list. The four
 * entries stand 160 apart around the centre, from -240 to 240.
 */
export default (
  <AreanLocalHallView>
    <Page background="Arena/cabins" stands="top" title="ArenaHallLocal.title">
      <Top h={80}>
        <HelpButton langId="Help.ArenaLocal" x={92} />
        <TicketBar icon="atlas-Icons:athletic_ticket" x={236} />
      </Top>
      <Top top={92} h={60}>
        <Piece piece="capsule" w={420} h={50}>
          <LangTitle langId="empty" w={396} h={34} size={23} use={<Countdown bind="cdTime" />} />
        </Piece>
      </Top>
      <Fill top={160} bottom={366} side={14}>
        <List bind="rivals" fill centered across={3} spacing={6} item={Cabin} />
      </Fill>
      <Bottom bottom={250} h={112}>
        <AirBed />
      </Bottom>
      <Bottom bottom={156} h={84}>
        <Checkbox bind="skipBattle" langId="Battle.跳过战斗" x={-200} w={260} />
        <YellowButton
          bind="refreshBtn"
          langId="ArenaLocal.更换对手"
          x={176}
          w={304}
          h={76}
          size={28}
          onClick="onRefreshArenePlayers"
        />
      </Bottom>
      <Bottom bottom={22} h={116}>
        <Entry
          name="reward"
          icon="atlas-Icons:feature_welfare"
          langId="Arena.RewardView"
          x={-240}
          onClick="onRewardClicked"
        />
        <Entry
          name="log"
          icon="atlas-Icons:feature_tasks"
          langId="Arena.Record"
          x={-80}
          onClick="onLogClicked"
        />
        <Entry
          name="ranking"
          icon="atlas-Icons:feature_ranking"
          langId="Arena.Ranking"
          x={80}
          onClick="onRankingClicked"
        />
        <Entry
          name="battlePass"
          icon="atlas-Icons:feature_pass"
          langId="Welfare.BattlePass"
          badge={RedDotConfig.ArenaLocalWarOrder()}
          x={240}
          onClick="OnArenaWarOrderClicked"
        />
      </Bottom>
    </Page>
    <RewardPanel season="Arena.SeasonReward" />
    <LogPanel>
      <Statistics />
    </LogPanel>
    <RankingPanel />
    <ArenaWinBox />
    <ArenaLoseBox />
    <Gains />
  </AreanLocalHallView>
)
