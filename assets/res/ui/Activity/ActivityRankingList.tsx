import { ActivityRankView, contests } from '@/activity/ranking/activityRankView'
import { RankLine, TierLine } from '@/activity/ranking/rankLine'
import { BlockInput } from '@/engine/widgets/blockInput'
import { BlueButton, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { List, ListPanel } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Sheet, Top } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { QUIET } from '@/ui/kit/style'
import { STAGE_HEIGHT, Stage, Tickets } from '@/ui/kit/theatre'
import { Window } from '@/ui/kit/windows'

const BAR = 80
const SHEET = BAR + STAGE_HEIGHT + 106

const Prizes = ({ bind, x }: { bind: string; x: number }) => (
  <node x={x}>
    {[0, 1, 2].map(i => (
      <ItemCell bind={bind} x={i * 78} size={72} />
    ))}
  </node>
)

const Line = ({ bind }: { bind?: string }) => (
  <Row of={RankLine} bind={bind} w={660} h={100}>
    <LangTitle bind="rank" x={-284} w={76} h={44} size={34} />
    <LangText bindNode="unranked" langId="Activity.NoRank" x={-284} w={84} h={28} size={18} fill={QUIET} />
    <Piece piece="inner" x={-200} w={78} h={78}>
      <Icon bind="head" w={66} h={66} />
    </Piece>
    <LangText bind="player" align="left" x={-150} y={17} w={230} h={32} size={23} />
    <LangText bind="score" align="left" x={-150} y={-17} w={230} h={28} size={20} fill={QUIET} />
    <Prizes bind="prizes" x={132} />
  </Row>
)

const Preview = () => (
  <node bind="preview" active={false}>
    <Window bindTitle="previewTitle" h={900} onClose="onHideRewardShow">
      <ListPanel
        bind="tiers"
        y={62}
        w={606}
        h={680}
        item={
          <Row of={TierLine} w={580} h={92}>
            <LangTitle bind="places" x={-190} w={160} h={40} size={29} />
            <Prizes bind="prizes" x={60} />
          </Row>
        }
      />
      <Piece piece="row-on" y={-352} w={606} h={96}>
        <LangTitle bind="ownPlace" x={-200} w={160} h={40} size={29} />
        <Prizes bind="ownPrizes" x={60} />
      </Piece>
    </Window>
  </node>
)

export default (
  <ActivityRankView>
    <Page background="Activity/fair" stands="bottom" title="battleUI001.活动排行榜" onBack="Close">
      <Top top={BAR} h={STAGE_HEIGHT}>
        <Stage bind="stage" />
      </Top>
      <Top top={BAR + STAGE_HEIGHT + 2} h={104}>
        <Tickets bind="tickets" plays={contests.map(({ play }) => play)} />
        <YellowButton name="rewards" x={290} w={96} h={88} onClick="SetRankRewardShow">
          <Picture icon="atlas-Icons:gift" y={4} w={60} h={60} />
        </YellowButton>
      </Top>
      <Sheet top={SHEET} bottom={232} use={<BlockInput />}>
        <Fill top={12} bottom={12} side={14}>
          <List bind="ranks" fill item={<Line />} />
        </Fill>
      </Sheet>
      <Bottom bottom={118} h={104}>
        <Line bind="own" />
      </Bottom>
      <Bottom bottom={16} h={92}>
        <BlueButton
          name="shop"
          langId="Activity.排行礼包"
          x={-160}
          w={300}
          h={88}
          onClick="onJumpToBuyGift"
        />
        <GreenButton name="go" bindText="goLabel" x={160} w={300} h={88} onClick="OnJumpClicked" />
      </Bottom>
      <Preview />
    </Page>
  </ActivityRankView>
)
