/*
 * Builds the pieces of the arena screens: ticket bar, lanes, cabins, and the panels for log,
 * ranking and prizes. The names in `bind` and `bindNode` are the fields of the surrounding
 * component class, so renaming one side breaks the other; `bind` stands for a component and
 * `bindNode` for a plain node. The names in `onClick` are methods, found on the row itself, as
 * with `look`, or on a view further out, as with `onFight` and `onStatistics`. The panels start
 * inactive and are switched on by `Show` of their class.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Goods } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, AmountText, LangText, LangTitle } from '@/ui/kit/labels'
import { List, ListPanel } from '@/ui/kit/lists'
import { Fill, OVER_PAGE } from '@/ui/kit/pages'
import { Panel } from '@/ui/kit/panels'
import { Picture, Piece } from '@/ui/kit/pictures'
import { GOLD, INK, TEXT } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { TextTips } from '@/ui/kit/tips'
import { Window } from '@/ui/kit/windows'
import { Countdown } from '@/ui/widgets/countdown'
import { FlyerComp } from '@/ui/widgets/flyerComp'
import { FloatAnim } from '@/ui/widgets/loops'
import { ArenaLog, ArenaLogRow } from './arenaLog'
import { ArenaRanking } from './arenaRanking'
import { ArenaRewardView, PrizeRow } from './arenaRewardView'
import { ArenaRow, RivalCell } from './arenaRow'

/**
 * Completes the name of a picture in the arena's own atlas: `rope` becomes `atlas-Arena:rope`.
 * Pictures shared with other screens, such as the trophy, are named in full where they are used.
 */
const piece = (name: string) => `atlas-Arena:${name}`

/** A head that looks out of a life ring; a tap tells who it is. */
const Floating = ({ x }: { x: number }) => (
  <Button name="floating" x={x} w={104} h={95} onClick="look" use={<FloatAnim />}>
    <Picture icon={piece('ring-far')} y={-12} w={104} h={95} />
    <Icon bind="head" y={16} w={82} h={82} />
    <Picture icon={piece('ring-near')} y={-12} w={104} h={95} />
  </Button>
)

/**
 * The caller gives the icon, because each arena has its own ticket. Other props are spread after
 * the defaults, so a caller can move the bar or replace its size and name. `tickets` is a list in
 * `ArenaHall`, which writes the count to every bound bar, so a screen may have more than one. The
 * plus button calls `buyTickets` of the hall.
 */
export const TicketBar = ({ icon, ...props }: NodeProps & { icon: string }) => (
  <Piece piece="capsule" name="assetBar" w={190} h={44} {...props}>
    <Picture icon={icon} x={-80} w={54} h={54} />
    <Amount bind="tickets" x={-4} w={84} h={32} size={23} />
    <PieceButton name="add" piece="plus" x={76} y={1} w={42} h={42} onClick="buyTickets" />
  </Piece>
)

/** Who swims in a lane: rank, somebody in a life ring, name and power, score. */
const Swimmer = () => (
  <node name="swimmer">
    <Amount bind="rank" x={-290} w={64} h={44} size={36} />
    <LangTitle bindNode="unranked" langId="Arena.noRank" x={-290} w={74} h={50} size={17} lineHeight={18} />
    <Floating x={-212} />
    <LangText
      bind="playerName"
      langId="empty"
      align="left"
      x={-150}
      y={15}
      w={268}
      h={34}
      size={25}
      fill={INK}
    />
    <AmountText bind="ff" align="left" x={-150} y={-17} w={200} h={28} size={20} fill={TEXT} />
    <Picture icon="atlas-Icons:feature_arena" x={176} w={54} h={54} />
    <Amount bind="score" align="left" x={206} w={108} h={40} size={31} />
  </node>
)

/**
 * Height of a lane. The rope lies at -92 / 2 = -46, right on the lower edge, and `Basin` stacks
 * its lanes with a spacing of 0, so each rope parts two neighbours. Taking the position from this
 * value keeps the rope on the edge when the height changes.
 */
const LANE = 92
/**
 * A finished element and not a component, since a list takes it as the pattern for its items. The
 * class on the outside must be the one passed to `fill`, here `ArenaRow`. `Swimmer` brings the
 * fields that `ArenaRow.show` writes to, which is why the lanes, the blocks of the best three and
 * the air bed can share it.
 */
const Lane = (
  <ArenaRow w={640} h={LANE}>
    <Picture icon={piece('ripple')} y={4} w={636} h={66} />
    <Swimmer />
    <Picture icon={piece('rope')} y={-LANE / 2} w={636} h={22} />
  </ArenaRow>
)

/** The water between two distances from the edges, with a lane for each player. */
export const Basin = ({ bind, top, bottom }: { bind: string; top: number; bottom: number }) => (
  <Fill top={top} bottom={bottom} side={14}>
    <Sprite image="res/ui/atlas/atlas-Arena:basin" sizeMode="fill" use={[<Stretch />, <BlockInput />]} />
    <Fill top={20} bottom={26} side={20}>
      <List bind={bind} fill spacing={0} padding={10} item={Lane} />
    </Fill>
  </Fill>
)

/** The player himself, on his air bed. */
export const AirBed = ({ bind = 'myNode', ...props }: NodeProps) => (
  <ArenaRow bind={bind} w={680} h={112} {...props}>
    <Picture icon={piece('airbed')} w={692} h={114} />
    <Swimmer />
  </ArenaRow>
)

/** A challenger stands in the door of a cabin; below it what is known about him, and the button that starts it. */
export const Cabin = (
  <RivalCell w={226} h={470}>
    <Button y={74} w={226} h={320} onClick="look">
      {['cabin0', 'cabin1', 'cabin2'].map(name => (
        <Picture bindNode="cabins" name={name} icon={piece(name)} w={226} h={320} />
      ))}
    </Button>
    <Piece piece="capsule" bindNode="plate" y={170} w={104} h={38}>
      <LangTitle bind="rank" langId="public.RankNum" w={92} h={28} size={20} />
    </Piece>
    <node y={-70} scale={1.16}>
      <LoadNode bind="figure" />
    </node>
    <Piece piece="row" y={-124} w={222} h={76}>
      <LangText bind="playerName" langId="empty" y={15} w={206} h={30} size={22} fill={INK} />
      <AmountText bind="ff" x={-46} y={-14} w={112} h={24} size={17} />
      <Picture icon="atlas-Icons:feature_arena" x={28} y={-14} w={28} h={28} />
      <AmountText bind="score" align="left" x={44} y={-14} w={60} h={24} size={18} fill={INK} />
    </Piece>
    <GreenButton bind="fight" y={-198} w={204} h={68} onClick="onFight">
      <LangTitle bind="price" langId="Arena.challenge" y={3} w={184} h={44} size={28} />
      <Piece piece="badge" bindNode="reddot" x={96} y={28} w={30} h={30} />
    </GreenButton>
  </RivalCell>
)

/** Trophies and numbers that fly after a fight. */
export const Gains = () => (
  <node y={80}>
    <FlyerComp bind="flyer" flyer={<Picture icon="atlas-Icons:feature_arena" w={64} h={64} />} />
    <TextTips bind="scoreTips" />
  </node>
)

// ---- panels

const LogRow = (
  <ArenaLogRow w={600} h={112}>
    <Piece piece="row" w={600} h={108} />
    <Icon bindNode="g_jingong" icon="atlas-Icons:g_xioatubiao_gongji" x={-265} w={50} h={50} />
    <Icon bindNode="g_fangshou" icon="atlas-Icons:g_xioatubiao_fangyu" x={-265} w={50} h={50} />
    <Button x={-194} w={84} h={84} onClick="look">
      <Icon bind="head" w={82} h={82} />
    </Button>
    <LangText
      bind="playerName"
      langId="empty"
      align="left"
      x={-140}
      y={20}
      w={270}
      h={34}
      size={24}
      fill={INK}
    />
    <LangText bind="score" langId="Arena.ScoreLabel" align="left" x={-140} y={-20} w={270} h={30} size={22} />
    <GreenButton name="statistics" langId="Arena.Statistics" x={216} w={152} h={66} onClick="onStatistics" />
  </ArenaLogRow>
)

/** `children` is the sheet with the numbers of a fight. */
export const LogPanel = ({ children }: { children?: Children }) => (
  <ArenaLog bind="battleLog" active={false} use={OVER_PAGE}>
    <Window title="Arena.LogTitle" h={960} onClose="Hide">
      <ListPanel bind="logList" y={-6} w={612} h={860} item={LogRow} />
      <LangText bindNode="nothing" langId="Arena.noLog" w={500} h={80} size={24} />
    </Window>
    {children}
  </ArenaLog>
)

/** Lanes of the best three, on dry land. */
const Best = ({ i }: { i: number }) => (
  <ArenaRow bind="TopThree" name={`top${i + 1}`} y={318 - i * 102} w={640} h={98}>
    <Piece piece={i ? 'row' : 'row-on'} w={640} h={98} />
    <Swimmer />
  </ArenaRow>
)

/**
 * The three blocks bind to the same name and so form the list `TopThree`, whose order has to match
 * the ranks. They stand at y 318, 216 and 114, each 102 below the one before. `ArenaRanking` takes
 * the length of that list as the place where the basin begins, so adding a block here moves the
 * split without a change there. The air bed gets the name `Myself` instead of its default
 * `myNode`, because it belongs to this panel and not to the hall.
 */
export const RankingPanel = () => (
  <ArenaRanking bind="rangking" active={false} use={OVER_PAGE}>
    <Window title="Arena.Ranking" h={1080} onClose="Hide">
      <node y={112} scale={0.94}>
        {[0, 1, 2].map(i => (
          <Best i={i} />
        ))}
      </node>
      <node y={-121} w={720} h={587} scale={0.88}>
        <Basin bind="RankingList" top={0} bottom={0} />
      </node>
      <AirBed bind="Myself" y={-442} scale={0.88} />
    </Window>
  </ArenaRanking>
)

/**
 * Pattern for the rows of `RewardList`. The two labels lie on the same spot, which works because
 * `PrizeRow.show` leaves just one of them active: the first for a single rank, the second for a
 * range.
 */
const Prize = (
  <PrizeRow w={600} h={104}>
    <Piece piece="row" w={600} h={100} />
    <LangTitle bind="rankingNum" langId="empty" x={-220} w={120} h={44} size={36} />
    <LangTitle bind="rangeLabel" langId="Arena.rankRange" x={-220} w={140} h={40} size={26} />
    <Goods bind="RewardLayout" x={72} w={400} h={90} size={84} horizontal />
  </PrizeRow>
)

/**
 * The order carries meaning: `ArenaRewardView` turns tab index 0 into group 1 and so on, and
 * compares the crowns with the player's group in the same way, so a new name must stand at the
 * place of its number. The crowns sit 124 apart, from (0 - 2) * 124 + 48 = -200 for the first to
 * 296 for the fifth. An arena without groups gets neither tabs nor crowns, and its prize list
 * takes the room: 664 high instead of 600.
 */
const GROUPS = ['Arena.foolbrid', 'Arena.ultra', 'Arena.elite', 'Arena.hero', 'Arena.legend']

/** `groups` for the arena that has them; `season` names its longer prizes. */
export const RewardPanel = ({ season, groups = false }: { season: string; groups?: boolean }) => (
  <ArenaRewardView bind="rewardView" active={false} use={OVER_PAGE}>
    <Window title="Arena.RewardView" h={1080} onClose="Hide">
      <Tabs
        bind="rewardTypeTogContainer"
        tabs={[{ langId: 'Arena.DailyReward' }, { langId: season }]}
        y={433}
        w={612}
        onChoose="onSectionTabSelected"
      />
      <Tabs
        bind="groupTogContainer"
        tabs={groups ? GROUPS.map(langId => ({ langId })) : []}
        y={366}
        w={612}
        h={56}
        onChoose="onGroupTabSelected"
      />
      {groups
        ? GROUPS.map((_, i) => (
            <Piece piece="crown" bindNode="marks" x={(i - 2) * 124 + 48} y={392} w={34} h={30} />
          ))
        : null}
      <ListPanel bind="RewardList" y={groups ? 38 : 70} w={612} h={groups ? 600 : 664} item={Prize} />
      <Panel bindNode="myReward" y={-382} w={612} h={200}>
        <LangText bind="rewardDesp" langId="empty" align="left" x={-288} y={70} w={300} h={32} size={23} />
        <LangTitle bind="rankingNum" langId="empty" x={-216} y={4} w={170} h={48} size={32} fill={GOLD} />
        <Goods bind="RewardFather" x={92} y={-4} w={400} h={92} size={86} horizontal />
        <LangText langId="empty" y={-74} w={480} h={30} size={21} use={<Countdown bind="TimeLabel" />} />
      </Panel>
    </Window>
  </ArenaRewardView>
)
