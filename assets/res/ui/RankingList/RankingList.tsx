/*
 * Shows a ranking as photos of the first three, a scrolling list and the player's own line on the
 * counter at the bottom. Each of these places holds two layouts on top of each other, one for a
 * player and one for a guild, so that the same screen serves both kinds of ranking. The tabs above
 * choose which ranking is shown.
 */
import { Button } from '@/engine/widgets/button'
import { GuildPlace, PlayerPlace } from '@/social/ranking/places'
import { RankingListView, RankingRow } from '@/social/ranking/rankingListView'
import { Icon } from '@/ui/kit/icons'
import { AmountText, LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Text, Title } from '@/ui/kit/text'

/**
 * These tabs have no names, so their order is what tells them apart. Only the last can be locked,
 * and taps on it while locked go to a handler of their own.
 */
const TABS = [
  { langId: 'Public.AllServer' },
  { langId: 'Public.Skyscraper' },
  { langId: 'Public.Legion', bindLock: 'guildLock', onLock: 'OnLegionLockBtnClicked' },
]

/** The best hang on the wall: first place in the middle. */
const WALL = [
  { x: 0, y: 14, scale: 1.08 },
  { x: -238, y: -18, scale: 0.94 },
  { x: 238, y: -18, scale: 0.94 },
]

/**
 * The index picks both the spot on the WALL and the frame: i = 1 hangs at x -238 in
 * 'Diner:frame2'. Player and guild versions start inactive, so an unfilled place stays bare. All
 * three photos use the same bind names, so they must be created in order of rank.
 */
const Photo = ({ i }: { i: number }) => (
  <node {...WALL[i]}>
    <PlayerPlace bind="players" active={false}>
      <Part part={`Diner:frame${i + 1}`} />
      <Button name="head" y={14} w={150} h={130} onClick="openProfile">
        <Icon bind="head" w={118} h={118} />
      </Button>
      <Words bind="playerName" />
      <LangText bind="step" y={-115} w={178} h={26} size={18} fill={INK} />
    </PlayerPlace>
    <GuildPlace bind="guilds" active={false}>
      <Part part={`Diner:frame${i + 1}`} />
      <Icon bind="flag" y={14} w={116} h={116} />
      <Icon bind="sign" y={18} w={66} h={66} />
      <Words bind="guildName" />
    </GuildPlace>
  </node>
)

/**
 * Only the name's binding varies; rank and power keep theirs, so player and guild places can be
 * filled alike. Photo may use this const before its declaration because its body runs only once
 * the module has got further down.
 */
const Words = ({ bind }: { bind: string }) => (
  <node>
    <Title bind="rank" x={-84} y={92} w={56} h={52} size={42} />
    <Text bind={bind} y={-67} w={180} h={32} size={23} fill={INK} />
    <AmountText bind="power" y={-92} w={178} h={26} size={19} fill={INK} />
  </node>
)

/** One line of the receipt. */
const Line = ({ bind }: { bind: string }) => (
  <node>
    <Title bind="rank" x={-290} w={64} h={40} size={30} />
    <Text bind={bind} align="left" x={-144} y={18} w={240} h={34} size={25} fill={INK} />
    <AmountText bind="power" align="left" x={-144} y={-16} w={240} h={28} size={20} />
  </node>
)

/**
 * The paper defaults to that of the list, and the player's own line passes 'receipt-own' instead.
 * Only the head is a button, so a tap elsewhere on the line opens no profile.
 */
const PlayerLine = ({ bind, paper = 'receipt' }: { bind: string; paper?: string }) => (
  <PlayerPlace bind={bind}>
    <Part part={`Diner:${paper}`} w={684} h={104} />
    <Line bind="playerName" />
    <Button name="head" x={-204} w={92} h={92} onClick="openProfile">
      <Icon bind="head" w={84} h={84} />
    </Button>
    <LangText bind="step" align="right" x={316} w={210} h={60} size={20} lineHeight={24} fill={INK} />
  </PlayerPlace>
)

/**
 * Same size and text positions as PlayerLine, so the two can swap in one row. The sign lies on the
 * flag, and there is neither a button nor a step text.
 */
const GuildLine = ({ bind, paper = 'receipt' }: { bind: string; paper?: string }) => (
  <GuildPlace bind={bind}>
    <Part part={`Diner:${paper}`} w={684} h={104} />
    <Line bind="guildName" />
    <Icon bind="flag" x={-204} w={84} h={84} />
    <Icon bind="sign" x={-204} y={3} w={48} h={48} />
  </GuildPlace>
)

/**
 * A list row is 106 high for a paper of 104, and holds both kinds of line at the same spot, of
 * which one has to be hidden. The list ends 156 above the bottom while the counter's strip is 160
 * high, so rows pass behind its edge. The noRank text has the x of the rank number, -290, and so
 * takes its place for a player outside the ranking.
 */
export default (
  <RankingListView>
    <Page background="RankingList/diner" stands="top" title="SideBar.rank">
      <Top top={92} h={62}>
        <Tabs bind="tabs" w={640} tabs={TABS} onChoose="onToggleCheck" />
      </Top>
      <Top top={196} h={330}>
        {[0, 1, 2].map(i => (
          <Photo i={i} />
        ))}
      </Top>
      <Fill top={586} bottom={156} side={10}>
        <List
          bind="list"
          fill
          spacing={4}
          padding={8}
          item={
            <RankingRow w={692} h={106}>
              <PlayerLine bind="member" />
              <GuildLine bind="guildMember" />
            </RankingRow>
          }
          entrance={false}
        />
        <Piece bindNode="noData" piece="tag" w={500} h={56}>
          <Text langId="Public.NoRankData" w={470} h={40} size={24} fill="#ffffff" />
        </Piece>
      </Fill>
      <Bottom h={160}>
        <Part part="Diner:counter" w={728} h={170} />
        <node y={-14}>
          <PlayerLine bind="mine" paper="receipt-own" />
          <Text bindNode="noRank" langId="public.NotInRank" x={-290} w={76} h={48} size={18} fill={INK} />
          <GuildLine bind="myGuild" paper="receipt-own" />
        </node>
      </Bottom>
    </Page>
  </RankingListView>
)
